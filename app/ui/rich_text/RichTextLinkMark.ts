// biome-ignore lint/suspicious/noControlCharactersInRegex: a browser reads an address without them
const ignored = /[\u0000-\u0020\u00a0\u1680\u180e\u2000-\u2029\u205f\u3000]/g;
const scheme = /^(?:https?|ftps?|mailto|tel|callto|sms|cid|xmpp):/i;
const schemeless = /^(?:[^a-z]|[a-z+.-]+(?:[^a-z+.:-]|$))/i;

/** Whether a link of a document may be followed: a script or data address may not. */
function isAllowedUri(href?: string): boolean {
  const address = href?.replace(ignored, '');
  return !address || scheme.test(address) || schemeless.test(address);
}

/** What of a document may be loaded without being asked: pictures and frames. */
const isWebAddress = (src: unknown): src is string => typeof src === 'string' && /^https?:\/\//i.test(src);

export const RichTextLinkMark = { isAllowedUri, isWebAddress };
