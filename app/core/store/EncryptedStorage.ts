import { RecordJson } from '#/core/store/RecordJson';
import { StateCipher } from '#/core/store/StateCipher';
import { crashReports } from '#/platform/crashReports';
import { storage } from '#/platform/storage';

/** The text under a key. Fails when it can't be read. */
async function getText(key: string): Promise<string | undefined> {
  const enciphered = await storage.get(key).catch(() => storage.get(key));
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
      const enciphered = await StateCipher.encipher(await RecordJson.stringify(own.value));
      if (unread.has(key)) await setAside(key);
      await storage.set(key, enciphered);
    });
  const own: Write = { value, done };
  waiting.set(key, own);
  lastWrites.set(key, done);
  return done;
}

/** Keys with a text that could not be read. It may hold what exists nowhere else, so nothing replaces it uncopied. */
const unread = new Set<string>();

const asideKey = (key: string) => `${key}.unreadable`;

async function getAsideTexts(key: string): Promise<string[]> {
  return JSON.parse((await storage.get(asideKey(key))) ?? '[]');
}

async function setAside(key: string) {
  const text = await storage.get(key);
  const texts = await getAsideTexts(key);
  if (text !== undefined && !texts.includes(text)) {
    await storage.set(asideKey(key), JSON.stringify([...texts, text]));
  }
  unread.delete(key);
}

/** The value under a key, or an empty record when there is none or it can't be read. It never fails. */
async function getValue(key: string): Promise<unknown> {
  try {
    const text = await getText(key);
    return text === undefined ? {} : JSON.parse(text);
  } catch (error) {
    crashReports.report(error);
    unread.add(key);
    await setAside(key).catch(() => {});
    return {};
  }
}

/** The value of a key whose loss is no loss: what can't be read is neither reported nor set aside. */
async function getCopy(key: string): Promise<unknown> {
  try {
    return JSON.parse((await getText(key)) ?? '{}');
  } catch {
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

/** The values that were set aside unread and can be read by now, and the way to forget them once they are safe. */
async function getRecovered(key: string): Promise<{ values: unknown[]; forget: () => Promise<void> }> {
  const values: unknown[] = [];
  const stillUnreadable: string[] = [];
  for (const text of await getAsideTexts(key).catch(() => [])) {
    try {
      values.push(JSON.parse(await StateCipher.decipher(text)));
    } catch {
      stillUnreadable.push(text);
    }
  }
  const forget = () => storage.set(asideKey(key), JSON.stringify(stillUnreadable));
  return { values, forget };
}

/** Whether the device holds a text of this key that nobody has been able to read. */
const hasUnread = async (key: string) => unread.has(key) || (await getAsideTexts(key)).length > 0;

export const EncryptedStorage = { getValue, getCopy, setValue, getRecovered, hasUnread };
