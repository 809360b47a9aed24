/*
 * Runs the sample company on a clock the tests control and checks that its records stay consistent
 * as time passes. The first test starts at four hours of the day and repeats the same checks after
 * a night and after gaps of one and five days. The second finishes a shift early and expects
 * another one to clock in to after a few hours. Each case creates its own server, so nothing
 * carries over between them.
 */
import { addMinutes } from '#server/core';
import { Clock } from '#server/core/clock';
import type { Shift } from '#server/records';
import { createServer } from '#server/start';
import { ask } from '#server/testing/ask';
import { person } from './people';
import { sampleWorkspace } from './workspaces';

const approve = `mutation ($input: ApproveTimesheetsInput!) {
  approveTimesheets(input: $input) { errors { fullMessage } }
}`;

// Everybody begins at another hour, and comes back another day.
test.each(['00:17', '08:17', '16:17', '22:17'])(
  'the sample company agrees with itself, from %s on',
  async (hour) => {
    const company = createServer({ clock: new Clock(`2026-06-08T${hour}`) });
    const { db, workspace } = company.in(sampleWorkspace(company.db, 'restaurants').id);
    const helen = company.contextFor(person(db, 'owner').id, workspace.id);
    // What people try first.
    db.Schedule.update(db.Schedule.find({ name: 'Harbour Street' })!, { name: 'Our own name' });

    // Time passes in 24 steps of an hour, with `keepUp` after each, as on a server that keeps
    // running.
    const runOvernight = () => {
      for (let hours = 0; hours < 24; hours += 1) {
        company.clock.advance(60);
        company.keepUp();
      }
      company.catchUpLater();
    };
    // One jump instead of many steps, as on a server that stood still. `since` has to be read
    // before the clock moves, or the gap to catch up on would be empty.
    const startAgain = (days: number) => {
      const since = company.store.now();
      company.clock.advance(days * 24 * 60);
      company.catchUp(since);
    };
    // Each step runs after the checks of its round, so there are four rounds of checks: at the
    // start, after the night, after one day and after five more. The last step is empty because no
    // check follows it.
    for (const goOn of [runOvernight, () => startAgain(1), () => startAgain(5), () => {}]) {
      company.keepUp();
      const now = company.store.now();
      const emma = db.Shift.list({ assigneeId: person(db, 'employee').id }).map(({ state }) => state);
      expect(emma).toContainEqual(expect.stringMatching(/^(READY|LATE)$/));
      // Approving everything also changes the data for the next round, which has to cope with
      // approved timesheets.
      const timesheetIds = db.Timesheet.list({ state: 'SUBMITTED' }).map(({ id }) => id);
      expect(await ask(helen, approve, { input: { timesheetIds } })).toEqual({ errors: [] });

      // Shifts that ended within the last 24 hours. The comparison is strict, so an empty list
      // fails too (0 is not less than 0), and of four shifts one at most may be absent.
      const past = db.Shift.list(({ endTime }) => endTime <= now && endTime > addMinutes(now, -24 * 60));
      expect(past.filter(({ state }) => state === 'ABSENT').length).toBeLessThan(past.length / 2);
      expect(db.Shift.list(({ scheduleId }) => !db.Schedule.get(scheduleId))).toEqual([]);
      // Taken from the whole company and not from one workspace, so somebody who works in several
      // is checked across them.
      const given = company.db.Shift.list(
        ({ assigneeId, state }) => assigneeId !== null && state !== 'REJECTED',
      );
      // Shifts that only touch do not count: one that ends at 16:00 and one that begins at 16:00
      // pass.
      const isAtOnce = (one: Shift, other: Shift) =>
        one !== other &&
        one.assigneeId === other.assigneeId &&
        one.startTime < other.endTime &&
        one.endTime > other.startTime;
      expect(given.filter((one) => given.some((other) => isAtOnce(one, other)))).toEqual([]);
      goOn();
    }
  },
);

test('who has tried the clock to its end can clock in again later that day', async () => {
  const company = createServer({ clock: new Clock('2026-06-10T10:30') });
  const { db, workspace } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const emma = person(db, 'employee').id;
  // A function, because the answer has to be looked up again after each change.
  const waiting = () => db.Shift.find({ assigneeId: emma, state: 'READY' });
  const since = company.store.now();
  const timeCardId = db.TimeCard.find({ creatorId: emma, shiftId: waiting()?.id })?.id;
  // The index serves as the minute: in at 0, out at 1, finished at 2.
  const punches = ['CLOCK_IN', 'CLOCK_OUT', 'FINISH'].map((punchType, minutes) => ({
    timeCardId,
    punchType,
    atTime: addMinutes(since, minutes),
  }));
  // Moves past the last punch, so none of them lies in the future when they are sent.
  company.clock.advance(3);
  const sync = `mutation ($input: SyncTimeCardPunchesInput!) { syncTimeCardPunches(input: $input) { errors { fullMessage } } }`;
  await ask(company.contextFor(emma, workspace.id), sync, { input: { punches } });
  expect(waiting()).toBeUndefined();
  // `since` dates from before the punches, so the span to catch up on covers the finished shift as
  // well.
  company.clock.advance(3 * 60);
  company.catchUp(since);
  expect(waiting()).toBeDefined();
});
