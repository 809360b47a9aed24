import { randomBytes } from 'node:crypto';

const characters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/** Random characters to come: asking the system for a few at a time takes longer than all that is done with them. */
let stock = '';

/** Random letters and digits. */
export function randomText(length: number): string {
  while (stock.length < length) {
    // 248 is the largest multiple of 62 in a byte: above it some characters would come more often.
    for (const byte of randomBytes(4096)) if (byte < 248) stock += characters[byte % 62];
  }
  const text = stock.slice(0, length);
  stock = stock.slice(length);
  return text;
}

/** Ids are of one length, so that none is ever a part of another. */
export const newId = (): string => randomText(16);
