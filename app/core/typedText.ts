/**
 * An address or a number as it is meant. Copied from a contact or a message, it carries invisible marks for the writing
 * direction, and keyboards add a blank after a suggested word.
 */
export const typedText = (text: string) => text.replace(/\p{Cf}/gu, '').trim();
