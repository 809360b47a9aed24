import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import type { CipherFacility } from '#/platform/cipher';
import { drawing } from '#/platform/drawing';

const magic = new TextEncoder().encode('Salted__');

type Bytes = Uint8Array<ArrayBuffer>;

function concat(...parts: Uint8Array[]): Bytes {
  const bytes = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let position = 0;
  for (const part of parts) {
    bytes.set(part, position);
    position += part.length;
  }
  return bytes;
}

// A multiple of three, so that the pieces' texts can simply be joined.
const base64Step = 24_576;

function toBase64(bytes: Bytes & { toBase64?: () => string }): string {
  // Browsers have it since 2025. It takes a hundredth of the time.
  if (bytes.toBase64) return bytes.toBase64();
  let text = '';
  for (let start = 0; start < bytes.length; start += base64Step) {
    text += btoa(String.fromCharCode(...bytes.subarray(start, start + base64Step)));
  }
  return text;
}

function fromBase64(text: string): Bytes {
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}

function deriveKey(passPhrase: string, salt: Uint8Array) {
  const secret = concat(new TextEncoder().encode(passPhrase), salt);
  let derived = new Uint8Array();
  let block: Uint8Array = new Uint8Array();
  while (derived.length < 48) {
    block = md5(concat(block, secret));
    derived = concat(derived, block);
  }
  return { key: derived.slice(0, 32), iv: derived.slice(32, 48) };
}

/** The browser's own cipher works beside the page's thread, but exists only on https and localhost. */
async function runAes(direction: 'encrypt' | 'decrypt', bytes: Bytes, passPhrase: string, salt: Uint8Array) {
  const { key, iv } = deriveKey(passPhrase, salt);
  if (!globalThis.crypto.subtle) return cbc(key, iv)[direction](bytes);
  const aesKey = await crypto.subtle.importKey('raw', key, 'AES-CBC', false, [direction]);
  return new Uint8Array(await crypto.subtle[direction]({ name: 'AES-CBC', iv }, aesKey, bytes));
}

export const cipher: CipherFacility = {
  async encipher(text, passPhrase) {
    await drawing.next();
    const salt = crypto.getRandomValues(new Uint8Array(8));
    const enciphered = await runAes('encrypt', new TextEncoder().encode(text), passPhrase, salt);
    return toBase64(concat(magic, salt, enciphered));
  },
  async decipher(enciphered, passPhrase) {
    const bytes = fromBase64(enciphered);
    if (magic.some((byte, index) => bytes[index] !== byte)) throw new Error('This is no enciphered text');
    const text = await runAes('decrypt', bytes.slice(16), passPhrase, bytes.subarray(8, 16));
    return new TextDecoder('utf-8', { fatal: true }).decode(text);
  },
};
