/*
 * Renders the date line for one whole day, several whole days, hours within a day and hours across
 * midnight, and looks for the exact text.
 */
import { render, screen } from '@testing-library/react-native';
import { ZonedTime } from '#/core/time/ZonedTime';
import { buildLeaveTimeInfo } from '#/features/leave_requests/buildLeaveTimeInfo';
import { KitProviders } from '#/testing/KitProviders';

/**
 * The fixed +09:00 makes '03T08:00' the same moment on any machine, eight in the morning of 3
 * March in Tokyo.
 */
const inTokyo = (time: string) =>
  ZonedTime.utcToZonedTime(new Date(`2025-03-${time}:00+09:00`), 'Asia/Tokyo');

test.each([
  ['03T00:00', '03T23:59', true, 'Mon, 03 Mar • All Day'],
  ['03T00:00', '05T23:59', true, 'Mon, 03 Mar — Wed, 05 Mar'],
  ['03T08:00', '03T17:00', false, 'Mon, 03 Mar • 8:00a — 5:00p'],
  ['03T22:00', '04T06:00', false, 'Mon, 03 Mar 10:00p — 04 Mar 6:00a'],
])('from %s to %s, all day %s: "%s"', (from, to, allDay, text) => {
  render(buildLeaveTimeInfo(inTokyo(from), inTokyo(to), allDay), { wrapper: KitProviders });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
