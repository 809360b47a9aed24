import { isoTime, wallClock } from '#server/core';

/** "2024-05-01 07:30" on the clock of a zone: spreadsheets of every language take this form for a time. */
export const sheetTime = (time: string, timezone: string): string =>
  isoTime(wallClock(time, timezone)).slice(0, 16).replace('T', ' ');

const cell = (value: string | number) => {
  const text = String(value);
  // A spreadsheet would run what looks like a formula.
  const safe = /^[=+\-@\t\r]/.test(text) ? `'${text}` : text;
  return `"${safe.replaceAll('"', '""')}"`;
};

/** By this mark spreadsheets know UTF-8: without it "Zoë" opens as "ZoÃ«". */
const byteOrderMark = '\uFEFF';

/** Rows as a file that spreadsheets open. */
export const spreadsheet = (rows: (string | number)[][]): string =>
  byteOrderMark + rows.map((row) => row.map(cell).join(',')).join('\r\n');
