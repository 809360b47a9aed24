/*
 * Checks how typed digits become minutes and how they are laid out in the editor's two parts.
 */
import { DurationDigits } from '#/form/time/DurationDigits';

const { fromMinutes, fromText, settle, toMinutes, toShown } = DurationDigits;

test.each([
  ['7', 7],
  ['75', 75],
  ['175', 65],
  ['1750', 1070],
  ['1630', 990],
  ['2530', 330],
  ['4875', 485],
  ['0160', 120],
  ['2400', 1440],
  ['053', 53],
  ['12:45', 765],
  ['-a', 0],
])('typing %s, digit by digit, gives %d minutes', (text, minutes) => {
  // Settles after each character, as in real typing. "175" counts as 1h 5m, yet its digits stay,
  // so a further 0 makes 17h 50m, which is 1070.
  const digits = [...text].reduce((typed, character) => settle(fromText(typed + character)), '');
  expect(toMinutes(digits)).toBe(minutes);
});

test('digits fill the editor from the right', () => {
  // 1500 minutes show as 25 hours, because toShown splits the digits without correcting them.
  expect(['', '5', '45', '145', fromMinutes(90), fromMinutes(1500)].map(toShown)).toEqual([
    { hours: '', minutes: '' },
    { hours: '', minutes: '  5' },
    { hours: '', minutes: '45' },
    { hours: '  1', minutes: '45' },
    { hours: '01', minutes: '30' },
    { hours: '25', minutes: '00' },
  ]);
});
