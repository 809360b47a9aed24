import { toByteArray } from 'react-native-quick-base64';
import { Buffer, createCipheriv, createDecipheriv, createHash, randomBytes } from 'react-native-quick-crypto';

/**
 * AES-256-CBC under a pass phrase, in the Base64 of OpenSSL's salted layout: what `openssl enc -aes-256-cbc -md md5 -a`
 * writes and reads. Texts written by earlier versions depend on it.
 */
export type CipherFacility = {
  encipher: (text: string, passPhrase: string) => Promise<string>;
  /** Fails when the text was written under another pass phrase or is damaged. */
  decipher: (enciphered: string, passPhrase: string) => Promise<string>;
};

const magic = Buffer.from('Salted__');

function deriveKey(passPhrase: string, salt: Uint8Array) {
  const secret = Buffer.concat([Buffer.from(passPhrase), salt]);
  let derived = Buffer.alloc(0);
  let block = Buffer.alloc(0);
  while (derived.length < 48) {
    block = Buffer.from(
      createHash('md5')
        .update(Buffer.concat([block, secret]))
        .digest(),
    );
    derived = Buffer.concat([derived, block]);
  }
  return { key: derived.subarray(0, 32), iv: derived.subarray(32, 48) };
}

export const cipher: CipherFacility = {
  async encipher(text, passPhrase) {
    const salt = Buffer.from(randomBytes(8));
    const { key, iv } = deriveKey(passPhrase, salt);
    const aes = createCipheriv('aes-256-cbc', key, iv);
    const parts = [magic, salt, Buffer.from(aes.update(text, 'utf8')), Buffer.from(aes.final())];
    return Buffer.concat(parts).toString('base64');
  },
  async decipher(enciphered, passPhrase) {
    // By itself `Buffer` would copy a large cache byte by byte, in JavaScript.
    const bytes = Buffer.from(toByteArray(enciphered, true).buffer as ArrayBuffer);
    if (!bytes.subarray(0, 8).equals(magic)) throw new Error('This is no enciphered text');
    const { key, iv } = deriveKey(passPhrase, bytes.subarray(8, 16));
    const aes = createDecipheriv('aes-256-cbc', key, iv);
    const parts = [Buffer.from(aes.update(bytes.subarray(16))), Buffer.from(aes.final())];
    return new TextDecoder('utf-8', { fatal: true }).decode(Buffer.concat(parts));
  },
};
