/*
 * Passes hashing, ciphers, random bytes and Base64 on to `outside`, and turns the bytes that come
 * back into buffers for the application.
 */
import { nativeModule, turboModule } from './nativeModule';
import { outside } from './outside';

/**
 * Copies into a new buffer of exactly this length, made in this context. The buffer behind the
 * given bytes may be larger than they are.
 */
const toBuffer = (bytes: Uint8Array) => new Uint8Array(bytes).buffer;

/** The objects of `react-native-quick-crypto`, which come by way of `react-native-nitro-modules`. */
const hybrids: Record<string, () => object> = {
  Hash() {
    // Bytes pile up here until `digest` hashes them all at once.
    const parts: number[] = [];
    let algorithm = '';
    return {
      createHash(name: string) {
        algorithm = name;
      },
      update: (buffer: ArrayBuffer) => void parts.push(...new Uint8Array(buffer)),
      digest: () => toBuffer(outside.hash(algorithm, new Uint8Array(parts))),
    };
  },
  Random: () => ({
    randomFillSync(buffer: ArrayBuffer) {
      // Fills the caller's own buffer in place.
      new Uint8Array(buffer).set(outside.random(buffer.byteLength));
      return buffer;
    },
  }),
  Cipher: () => ({ getCipherInfo: () => ({ keyLength: 32, ivLength: 16 }) }),
  CipherFactory: () => ({
    createCipher(settings: {
      isCipher: boolean;
      cipherType: string;
      cipherKey: ArrayBuffer;
      iv: ArrayBuffer;
    }) {
      const [key, iv] = [new Uint8Array(settings.cipherKey), new Uint8Array(settings.iv)];
      // The first argument is true for deciphering, and only an explicit false asks for that.
      const cipher = outside.cipher(settings.isCipher === false, settings.cipherType, key, iv);
      return {
        update: (buffer: ArrayBuffer) => toBuffer(cipher.update(new Uint8Array(buffer))),
        final: () => toBuffer(cipher.final()),
      };
    },
  }),
  Utils: () => ({ stringToBuffer: (text: string) => toBuffer(new TextEncoder().encode(text)) }),
};

export const NitroModulesProxy = {
  version: outside.nitroVersion,
  // The factory runs anew at each call, so two hashes don't mix their bytes. An unknown name gets
  // an empty object.
  createHybridObject: (name: string) => nativeModule(name, hybrids[name]?.() ?? {}),
};

export const cryptoModules = {
  QuickBase64: turboModule('QuickBase64', {
    install: () => true,
    base64FromArrayBuffer: (buffer: ArrayBuffer) => outside.toBase64(new Uint8Array(buffer)),
    base64ToArrayBuffer: (text: string) => toBuffer(outside.fromBase64(text)),
  }),
  RNGetRandomValues: turboModule('RNGetRandomValues', {
    // The length counts random bytes, not characters of the text.
    getRandomBase64: (length: number) => outside.toBase64(outside.random(length)),
  }),
};
