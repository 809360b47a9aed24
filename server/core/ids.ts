import { randomBytes } from 'node:crypto';

const characters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/** Random letters and digits. */
export function randomText(length: number): string {
  let text = '';
  while (text.length < length) {
    // 248 is the largest multiple of 62 in a byte: above it some characters would come more often.
    for (const byte of randomBytes(length)) if (byte < 248) text += characters[byte % 62];
  }
  return text.slice(0, length);
}

/** Ids are of one length, so that none is ever a part of another. */
export const newId = (): string => randomText(16);
