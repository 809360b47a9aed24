/*
 * Pins the exact text of a one-row sheet: mark, quotes, zone and guarded formula.
 */
import { sheetTime, spreadsheet } from './spreadsheet';

test('a sheet holds times on the record’s clock in a form that spreadsheets read, and no formulas', () => {
  // Tokyo is nine hours ahead, so 15:05 UTC falls on the next day.
  const row = [sheetTime('2025-01-06T15:05:00.000Z', 'Asia/Tokyo'), '=1+"1"'];
  expect(spreadsheet([row])).toBe(`\uFEFF"2025-01-07 00:05","'=1+""1"""`);
});
