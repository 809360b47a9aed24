/*
 * Checks how a stored phone number becomes the country and national number that a form holds, how
 * that pair goes back to the server, and when it counts as valid. The table feeds the result of
 * the read into the write, so a row covers the way there and back. The last test searches the list
 * of countries by name and by calling code.
 */
import { Form } from '#/form/engine/Form';
import { Countries } from '#/form/fields/Countries';
import { PhoneField, type PhoneNumber } from '#/form/fields/PhoneField';

/**
 * It depends on the machine that runs the tests, so the rows that fall back to the device's
 * country compare with this and not with a fixed code.
 */
const here = PhoneField.getDeviceCountry();

// An old record needs three parts: "VN__84" splits into two, so even its region is dropped and the
// device's country takes its place.
test.each<[stored: string | null, phone: PhoneNumber, sent: string | undefined]>([
  [null, { countryCode: here, rawNumber: '' }, ''],
  ['+84912345678', { countryCode: 'VN', rawNumber: '912345678' }, '+84912345678'],
  // An Italian number keeps its zero.
  ['+390612345678', { countryCode: 'IT', rawNumber: '0612345678' }, '+390612345678'],
  ['VN__84__912345678', { countryCode: 'VN', rawNumber: '912345678' }, '+84912345678'],
  ['__84__5550123', { countryCode: here, rawNumber: '5550123' }, undefined],
  ['VN__84', { countryCode: here, rawNumber: '' }, ''],
  ['ask Ann', { rawNumber: '' }, ''],
])('reads and writes the stored number %p', (stored, phone, sent) => {
  const read = PhoneField.read(stored);
  expect(read).toEqual(phone);
  // Where the device's country decides how the digits are read, the row leaves the written form
  // open.
  if (sent !== undefined) expect(PhoneField.write(read)).toBe(sent);
});

test('checks a number against its country', () => {
  const check = (countryCode: string | undefined, rawNumber: string) =>
    Form.getError(PhoneField.validate({ countryCode, rawNumber })) ?? 'fine';
  expect(check('VN', '0912 345 678')).toBe('fine');
  // Copied from a contact, a number carries invisible marks for its direction.
  expect(check('VN', '\u202a0912 345 678\u202c')).toBe('fine');
  expect(check('DE', '12')).toBe('Please enter a valid phone number');
  expect(check('DE', '')).toBe('Please enter a valid phone number');
  expect(check(undefined, '912345678')).toBe('Not supported');
  // A blank number passes before the country is looked at, so a missing country does no harm here.
  expect(PhoneField.validateOptional({ rawNumber: ' ' }).ok).toBe(true);
  // Text that can't be parsed gives undefined, which differs from the empty string for a number
  // left out.
  expect(PhoneField.write({ countryCode: 'DE', rawNumber: 'x' })).toBeUndefined();
});

test('countries are found by any name, accents or not, and by calling code', () => {
  const find = (text: string) => Countries.search(text).map(({ cca2 }) => cca2);
  expect(find('aland i')).toEqual(['AX']);
  expect(find('U.K')).toEqual([]);
  expect(find('great brit')).toEqual(['GB']);
  expect(find('+84')).toEqual(['VN']);
  expect(find('84')).toEqual(['VN']);
  expect(find('').length).toBeGreaterThan(200);
});
