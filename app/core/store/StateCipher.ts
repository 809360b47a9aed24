import { buildSettings } from '#/platform/buildSettings';
import { cipher } from '#/platform/cipher';

function getPassPhrase(): string {
  const passPhrase = buildSettings.STATE_PASS_PHRASE;
  if (!passPhrase)
    throw new Error('This build has no pass phrase (EXPO_PUBLIC_STATE_PASS_PHRASE): nothing is saved');
  return passPhrase;
}

/** Enciphers what is kept on the device with the pass phrase of the build. */
export const StateCipher = {
  encipher: async (text: string) => cipher.encipher(text, getPassPhrase()),
  decipher: async (text: string) => cipher.decipher(text, getPassPhrase()),
};
