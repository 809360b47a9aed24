import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import type { CipherFacility } from '#/platform/cipher';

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
  const builtIn = Uint8Array as { fromBase64?: (text: string) => Bytes };
  if (builtIn.fromBase64) return builtIn.fromBase64(text);
  const characters = atob(text);
  const bytes = new Uint8Array(characters.length);
  for (let index = 0; index < bytes.length; index++) bytes[index] = characters.charCodeAt(index);
  return bytes;
}

function deriveKey(passPhrase: string, salt: Uint8Array): Aes {
  const secret = concat(new TextEncoder().encode(passPhrase), salt);
  let derived = new Uint8Array();
  let block: Uint8Array = new Uint8Array();
  while (derived.length < 48) {
    block = md5(concat(block, secret));
    derived = concat(derived, block);
  }
  return { key: derived.slice(0, 32), iv: derived.slice(32, 48) };
}

type Aes = { key: Bytes; iv: Bytes };

/** The browser's own cipher exists only on https and localhost. */
async function runAes(direction: 'encrypt' | 'decrypt', bytes: Bytes, { key, iv }: Aes): Promise<Bytes> {
  if (!globalThis.crypto.subtle) return new Uint8Array(cbc(key, iv)[direction](bytes));
  const aesKey = await crypto.subtle.importKey('raw', key, 'AES-CBC', false, [direction]);
  return new Uint8Array(await crypto.subtle[direction]({ name: 'AES-CBC', iv }, aesKey, bytes));
}

// A worker is given an address, which a text can have without a file of its own on the server.
const encryptAside = `onmessage = async ({ data: { text, key, iv }, ports: [answer] }) => {
  const aesKey = await crypto.subtle.importKey('raw', key, 'AES-CBC', false, ['encrypt']);
  const bytes = await crypto.subtle.encrypt({ name: 'AES-CBC', iv }, aesKey, new TextEncoder().encode(text));
  answer.postMessage(bytes, [bytes]);
};`;

let worker: Worker | undefined;

/** Beside the page's own thread, which draws. */
function encryptInWorker(text: string, aes: Aes): Promise<Bytes> {
  worker ??= new Worker(URL.createObjectURL(new Blob([encryptAside])));
  const { port1, port2 } = new MessageChannel();
  worker.postMessage({ text, ...aes }, [port2]);
  return new Promise((resolve, reject) => {
    worker?.addEventListener('error', reject, { once: true });
    port1.onmessage = ({ data }) => {
      port1.close();
      resolve(new Uint8Array(data));
    };
  });
}

/** So many characters would keep the page from drawing in time. */
const isLong = (text: string) => text.length > 50_000;

/** A hidden page draws nothing, and may be closed before anything that it waits for has answered. */
function encrypt(text: string, aes: Aes): Bytes | Promise<Bytes> {
  if (globalThis.document?.hidden)
    return new Uint8Array(cbc(aes.key, aes.iv).encrypt(new TextEncoder().encode(text)));
  return isLong(text) && globalThis.crypto.subtle && globalThis.Worker
    ? encryptInWorker(text, aes)
    : runAes('encrypt', new TextEncoder().encode(text), aes);
}

export const cipher: CipherFacility = {
  async encipher(text, passPhrase) {
    const salt = crypto.getRandomValues(new Uint8Array(8));
    const enciphered = await encrypt(text, deriveKey(passPhrase, salt));
    return toBase64(concat(magic, salt, enciphered));
  },
  async decipher(enciphered, passPhrase) {
    const bytes = fromBase64(enciphered);
    if (magic.some((byte, index) => bytes[index] !== byte)) throw new Error('This is no enciphered text');
    const text = await runAes('decrypt', bytes.slice(16), deriveKey(passPhrase, bytes.subarray(8, 16)));
    return new TextDecoder('utf-8', { fatal: true }).decode(text);
  },
};
