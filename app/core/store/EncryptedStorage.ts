import { StateCipher } from '#/core/store/StateCipher';
import { crashReports } from '#/platform/crashReports';
import { storage } from '#/platform/storage';

/** The application starts without what it can't read, and then writes over it. A busy device gets a second for it. */
async function read(key: string): Promise<string | undefined> {
  for (const pause of [100, 300, 600]) {
    try {
      return await storage.get(key);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return storage.get(key);
}

/** The text under a key. Fails when it can't be read. */
async function getText(key: string): Promise<string | undefined> {
  const enciphered = await read(key);
  return enciphered === undefined ? undefined : StateCipher.decipher(enciphered);
}

type Write = { value: unknown; done: Promise<void> };

const lastWrites = new Map<string, Promise<void>>();
const waiting = new Map<string, Write>();

/**
 * Writes to one key follow each other, however long each takes. What still waits is replaced by what comes after it, so
 * that all changes of one moment, a sign-in for example, are saved together or not at all.
 */
function write(key: string, value: unknown): Promise<void> {
  const next = waiting.get(key);
  if (next) {
    next.value = value;
    return next.done;
  }
  const before = lastWrites.get(key) ?? Promise.resolve();
  const done = before
    .catch(() => {})
    .then(async () => {
      waiting.delete(key);
      await storage.set(key, await StateCipher.encipher(JSON.stringify(own.value)));
    });
  const own: Write = { value, done };
  waiting.set(key, own);
  lastWrites.set(key, done);
  return done;
}

/** The value under a key, or an empty record when there is none or it can't be read. It never fails. */
async function getValue(key: string): Promise<unknown> {
  try {
    const text = await getText(key);
    return text === undefined ? {} : JSON.parse(text);
  } catch (error) {
    crashReports.report(error);
    return {};
  }
}

/** Takes a value that nobody changes any more. Answers whether it is on the device; it never fails. */
async function setValue(key: string, value: unknown): Promise<boolean> {
  try {
    await write(key, value);
    return true;
  } catch {
    return false;
  }
}

export const EncryptedStorage = { getValue, setValue };
