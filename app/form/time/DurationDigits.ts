/** "5" with the width 2 is "05". */
function addLeadingZero(text: string, width: number): string {
  return text.padStart(width, '0');
}

type Parts = { hours: string; minutes: string };

const fromMinutes = (minutes: number): string =>
  addLeadingZero(String(Math.trunc(minutes / 60)), 2) + addLeadingZero(String(minutes % 60), 2);

/** What stays of a typed text: each new digit pushes the others to the left. */
const fromText = (text: string): string => text.replace(/[^0-9]/g, '').slice(-4);

function split(digits: string): Parts {
  const hourDigits = Math.min(Math.max(digits.length - 2, 0), 2);
  return { hours: digits.slice(0, hourDigits), minutes: digits.slice(hourDigits, hourDigits + 2) };
}

const lastDigit = (part: string) => addLeadingZero(part.slice(-1), 2);

/** Of a part that no clock shows only the last digit counts. Up to 24 hours and 60 minutes are accepted. */
function corrected(digits: string): Parts {
  const { hours, minutes } = split(digits);
  return {
    hours: Number(hours) > 24 ? lastDigit(hours) : addLeadingZero(hours, 2),
    // "75" may become 7h 5x with the next digit.
    minutes: Number(minutes) > 60 && Number(hours) > 0 ? lastDigit(minutes) : addLeadingZero(minutes, 2),
  };
}

function toMinutes(digits: string): number {
  const { hours, minutes } = corrected(digits);
  return Number(hours) * 60 + Number(minutes);
}

/** As long as there is room for another digit, the typed ones stay: "163" is on its way to 16h 30m. */
function settle(digits: string): string {
  if (digits.replace(/^0+/, '').length < 4) return digits;
  const { hours, minutes } = corrected(digits);
  return hours + minutes;
}

/** Digits fill the editor from the right. */
function toShown(digits: string): Parts {
  const { hours, minutes } = split(digits);
  const shown = (part: string) => (part.length === 1 ? `  ${part}` : part);
  return { hours: shown(hours), minutes: shown(minutes) };
}

/** Up to four digits that stand for hours and minutes: "0530" is 5h 30m. */
export const DurationDigits = { addLeadingZero, fromMinutes, fromText, toMinutes, settle, toShown };
