import { occurrences } from './recurrence';

test.each([
  ['Asia/Tokyo', '2025-01-06T13:00:00.000Z', 'UNTIL=20250108T145959Z'],
  ['America/New_York', '2025-01-07T03:00:00.000Z', 'UNTIL=20250109T045959Z'],
])('a night shift in %s also takes place on its last day', (timezone, start, until) => {
  const nights = occurrences(`FREQ=DAILY;${until}`, { start, timezone }, start, '2025-02-01T00:00:00.000Z');
  expect(nights).toHaveLength(3);
});
