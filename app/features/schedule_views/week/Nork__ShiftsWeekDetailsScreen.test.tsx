/*
 * Mounts the week screen on a sample server whose only drafts are those added here, then checks
 * its totals and its dates.
 */
import { screen } from '@testing-library/react-native';
import { addHours, differenceInCalendarDays } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import { WeekMonth } from '#/core/time/WeekMonth';
import { Nork__ShiftsWeekDetailsScreen } from '#/features/schedule_views/week/Nork__ShiftsWeekDetailsScreen';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

test("the figures count every page of the week's shifts in these states, and a day is dated once", async () => {
  const company = createServer();
  const { db } = company;
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  // Moves the existing drafts out of the way, as they would be counted too.
  for (const shift of db.Shift.list({ state: 'DRAFT' })) db.Shift.update(shift, { state: 'REJECTED' });
  const today = new Date();
  const draftAt = (hours: number) => {
    const start = addHours(CalendarDay.toWire(CalendarDay.of(today)), hours);
    const times = { startTime: start.toISOString(), endTime: addHours(start, 8).toISOString() };
    db.Shift.add({ ...model, ...times, timezone: 'UTC', breakDuration: 30, state: 'DRAFT' });
  };
  // More than the 100 of one page, so the totals are right only if the second page is loaded.
  for (let count = 0; count < 110; count++) draftAt(9);
  draftAt(9 + 7 * 24);
  // The night before the week, until its first morning.
  const weekStart = WeekMonth.Week.make(today);
  // If the week began two days ago this is -50 hours: 22:00 on the eve of the week, until 06:00 on
  // its first day.
  draftAt(differenceInCalendarDays(weekStart, today) * 24 - 2);

  await mount(<Nork__ShiftsWeekDetailsScreen />, { as: 'owner', company, params: { states: ['DRAFT'] } });
  // 110 shifts of 8 hours, less a break of 30 minutes each: 110 × 7.5.
  await screen.findByText('825.0');
  expect(screen.getByText('110')).toBeOnTheScreen();
  expect(screen.getAllByText(/^(Mon|Tue|Wed|Thu|Fri|Sat|Sun)$/)).toHaveLength(1);
});
