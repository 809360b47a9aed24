import type { RichTextFrameProps } from '#/ui/rich_text/RichTextFrame';

/** A page of our own address would get at the person's session, were it given its origin. */
const permissionsOf = (address: string) =>
  new URL(address).origin === window.location.origin
    ? 'allow-scripts'
    : 'allow-scripts allow-same-origin allow-presentation';

export function RichTextFrame({ address, width, height }: RichTextFrameProps) {
  return (
    <iframe
      title={new URL(address).hostname}
      src={address}
      width={width}
      height={height}
      sandbox={permissionsOf(address)}
      allow="autoplay; fullscreen; encrypted-media"
      loading="lazy"
      style={{ border: 0 }}
    />
  );
}
