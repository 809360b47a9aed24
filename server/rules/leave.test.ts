/*
 * Plays through one dentist's leave and checks what follows from it: who counts as late or absent,
 * who is told, which schedule pays and what the approver is asked. Each test opens its own café
 * through openTuesday, where Olga has already approved Emil's leave. From there the tests move the
 * clock or change the leave, then read queries, pushes, timesheets or chat messages.
 */
import { openCafe } from '#server/testing/cafe';

const timezone = 'Europe/Berlin';
/**
 * Times are written in UTC, and Berlin is an hour ahead in December: at('08:00') is 9 o'clock
 * there.
 */
const at = (time: string) => `2026-12-15T${time}:00.000Z`;

/** Emil works from 9 to 17 o'clock, and is at the dentist's until 10. */
async function openTuesday() {
  const cafe = openCafe(at('06:00'));
  const { change, company, db } = cafe;
  db.Shift.remove('shift');
  const shift = { startTime: at('08:00'), endTime: at('16:00'), timezone, breakDuration: 0 };
  const { id } = await change('olga', 'createShift', { ...shift, scheduleId: 'kitchen', assigneeId: 'emil' });
  await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' }, 'id');
  const kinds = { paidLeave: true, unpaidLeave: true, enabled: true };
  const leave = await change('emil', 'submitLeave', {
    ...{ employeeId: 'emil', approverId: 'olga', paid: true, allDay: false, timezone },
    ...{ from: at('08:00'), to: at('09:00'), days: [{ date: at('08:00'), minutes: 60 }] },
    leaveCategoryId: db.LeaveCategory.add({ name: 'Vacation', ...kinds }).id,
  });
  await change('olga', 'approveLeaves', { leaveIds: [leave.id] });
  // Subjects that don't speak of leave become empty lists, which flatMap drops, so the tests
  // compare leave news alone.
  const told = (userId: string) =>
    company.db.Message.list({ kind: 'push', userId }).flatMap(({ subject }) =>
      /leave/i.test(subject) ? subject : [],
    );
  return { ...cafe, leave, told };
}

test('nobody waits for somebody at the dentist, until that leave is over', async () => {
  const { ask, clock, company } = await openTuesday();
  const late: number[] = [];
  // The leave ends at 09:00 UTC. Emil is not late at 09:04 but is at 09:05, so the five minutes of
  // grace run from the end of the leave, not from the shift's start at 08:00.
  for (const time of ['08:30', '09:04', '09:05']) {
    clock.set(at(time));
    company.keepUp();
    late.push((await ask('olga', '{ todaySnapshot { currentlyLate } }')).currentlyLate);
  }
  expect(late).toEqual([0, 0, 1]);
  // An hour after the shift's end: Emil never came, and an hour's leave doesn't excuse the rest.
  clock.set(at('17:00'));
  company.keepUp();
  const overview = `query Q($filter: DashboardOverviewFilter) { dashboardOverview(filter: $filter) { mostAbsent { id } } }`;
  const filter = { fromTime: at('00:00'), toTime: at('23:00') };
  expect((await ask('olga', overview, { filter })).mostAbsent).toEqual({ id: 'emil' });
});

test('people are told of leave that others change or enter for them', async () => {
  const { change, db, leave, told } = await openTuesday();
  // A new reason alone is no news: it adds nothing to the list expected below.
  await change('olga', 'updateLeave', { leaveId: leave.id, reason: 'Dentist' });
  await change('olga', 'updateLeave', { leaveId: leave.id, days: [{ date: at('08:00'), minutes: 30 }] });
  await change('olga', 'updateLeave', { leaveId: leave.id, employeeId: 'erna' });
  // Of what is still a draft they hear nothing.
  db.LeaveRequest.update(leave.id, { state: 'DRAFT', requesterId: 'olga' });
  await change('olga', 'updateLeave', { leaveId: leave.id, to: at('10:00') });
  expect(told('emil')).toEqual([
    'Your leave was approved',
    'Your leave was changed',
    'Your leave was canceled',
  ]);
  expect(told('erna')).toEqual(['Leave was entered for you']);
});

test('leave that is given to a colleague is paid with their schedule', async () => {
  const { change, db, leave } = await openTuesday();
  const bar = db.Schedule.add({ name: 'Bar', default: false, defaultJobSiteId: null, timezone });
  // Erna moves away from the kitchen, so the expected schedule can't be one left over from Emil's
  // timesheet.
  db.ScheduleUser.update(db.ScheduleUser.find({ userId: 'erna' })!, { scheduleId: bar.id });
  await change('olga', 'updateLeave', { leaveId: leave.id, employeeId: 'erna' });
  const hours = db.Timesheet.find({ referenceObjectId: leave.id });
  expect(hours).toMatchObject({ employeeId: 'erna', scheduleId: bar.id });
});

test('an approver is asked anew about other days, and can’t approve the former ones', async () => {
  const { change, db, leave } = await openTuesday();
  const { id: roleId } = db.Role.find({ code: 'OWNER' })!;
  // As an owner, Erna may change a leave that Olga is to approve.
  db.RolesUser.add({ roleId, userId: 'erna', managingSchedules: null });
  db.LeaveRequest.update(leave.id, { state: 'DRAFT' });
  await change('emil', 'submitDraftLeave', { leaveId: leave.id });
  const questions = () =>
    db.ChatMessage.list().flatMap(({ blocks }) => {
      // Only messages that still have the approve button count. The pattern cuts out the text from
      // the month to the closing quote after AM or PM.
      const text = JSON.stringify(blocks);
      return text.includes('approve_leave') ? /December.*?M"/.exec(text)?.[0] : [];
    });
  expect(questions()).toEqual(['December 15, 9:00 AM – 10:00 AM"']);
  await change('erna', 'updateLeave', { leaveId: leave.id, to: at('11:00') });
  expect(questions()).toEqual(['December 15, 9:00 AM – 12:00 PM"']);
});
