/*
 * Holds the phone's and the browser's cipher to one format by running the same tests on each, with
 * the other as its counterpart. A fixed text from OpenSSL ties both to the outside form, and a
 * round trip across the two shows that one reads what the other wrote.
 */
import { cipher as phoneCipher } from '#/platform/cipher';
import { cipher as browserCipher } from '#/platform/cipher.web';

const passPhrase = 'a1b2c3';
const text = JSON.stringify({ name: 'Zoë 王' });
// printf '%s' '{"name":"Zoë 王"}' | openssl enc -aes-256-cbc -md md5 -a -A -pass pass:a1b2c3
const writtenByOpenssl = 'U2FsdGVkX1+e122DdG+iuI0r/ezuck9SCycTg3M72NGqwQ2Ey0QioClRT0eZbv4p';

describe.each([
  ['phone', phoneCipher, browserCipher],
  ['browser', browserCipher, phoneCipher],
])('the cipher of the %s', (_, cipher, other) => {
  test('reads and writes the common form', async () => {
    expect(await cipher.decipher(writtenByOpenssl, passPhrase)).toBe(text);
    // 16 characters times 20,000 make 320,000, past the 50,000 above which the browser's cipher
    // can turn to a worker.
    const long = text.repeat(20_000);
    expect(await other.decipher(await cipher.encipher(long, passPhrase), passPhrase)).toBe(long);
  });

  test('salts each text anew and refuses what it cannot read', async () => {
    const [first, second] = await Promise.all([
      cipher.encipher(text, passPhrase),
      cipher.encipher(text, passPhrase),
    ]);
    expect(first).not.toBe(second);
    // A wrong key mostly shows in the padding; strict UTF-8 decoding is the second net.
    await expect(cipher.decipher(first, 'another')).rejects.toThrow();
    await expect(cipher.decipher(btoa('anything else'), passPhrase)).rejects.toThrow();
  });
});
