/*
 * Pins down which texts the ready-made checks accept, that the email check stays fast, and which
 * words a refusal gives, with the English texts in use.
 */
import { Form } from '#/form/engine/Form';
import { Validation } from '#/form/engine/Validation';

const message = Form.getError;

test('texts of addresses and numbers', () => {
  const good = ['a.b@c.d-e.fg', 'helen+1@example.co.uk', 'a@b.cd ', '\u200ea@b.cd'];
  const bad = ['', 'a@b', 'a b@c.de', 'a:b@c.de', 'a@b.c-d', 'a@@b.cd', '@b.cd', 'a@.cd'];
  // Filtering leaves the offending texts, so a failure names them.
  expect(good.filter((text) => !Validation.String.email(text).ok)).toEqual([]);
  expect(bad.filter((text) => Validation.String.email(text).ok)).toEqual([]);

  const numbers = ['912345678', '0912345678', '09123456789', '+84912345678', '+84+84912345678'];
  // In turn: 8 digits, 12 digits, spaces, and only 8 digits after the prefix, where 9 to 11 are
  // needed.
  const others = ['12345678', '091234567890', '0912 345 678', '+8491234567'];
  expect(numbers.filter((text) => !Validation.String.phone(text).ok)).toEqual([]);
  expect(others.filter((text) => Validation.String.phone(text).ok)).toEqual([]);
});

test('a long text that is no address is refused at once', () => {
  const start = performance.now();
  // Some 10,000 characters with thousands of dots to split at, and a last one that rules out a
  // match: backtracking over them all would show in the time.
  expect(Validation.String.email(`a@${'a.'.repeat(5000)}-`).ok).toBe(false);
  expect(performance.now() - start).toBeLessThan(200);
});

test('messages name the field, or are one word, or the caller’s own', () => {
  expect(message(Validation.String.email('a', 'Email'))).toBe('Please enter a valid email');
  expect(message(Validation.String.emailOrPhoneNumber('a', 'Phone Number'))).toBe(
    'Please enter a valid phone number',
  );
  expect(message(Validation.Int.greaterThan(0, 0, 'Hours'))).toBe('hours must be greater than 0');
  expect(message(Validation.Int.lessThan(11, 11))).toBe('Must be less than 11');
  expect(message(Validation.Array.nonEmpty([], 'Position'))).toBe('Please select at least a position');
  expect(message(Validation.Option.nonNone(null, 'Schedule', 'Which one?'))).toBe('Which one?');
  expect(message(Validation.String.nonEmpty(''))).toBe('Required');
  // A lone space isn't empty, and 0 isn't missing: only `null` and `undefined` are.
  expect([
    message(Validation.String.nonEmpty(' ')),
    message(Validation.Option.nonNone(0)),
    message(undefined),
  ]).toEqual([undefined, undefined, undefined]);
});
