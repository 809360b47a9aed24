/*
 * Browser tests drive the scheduler's week grid: building and publishing shifts, reloading leave,
 * and placing shifts from several time zones. Shifts are checked through the accessible labels in
 * one employee's row. The week on screen carries over from step to step, so swipes must be counted
 * from where the step before ended: left leads to the following week, right to the one before.
 */
import type { Page } from '@playwright/test';
import { person } from '#server/sample/people';
import { button, expect, longPress, openTab, settle, swipe, test } from './fixtures';

/**
 * Only labels with a clock time match, such as `9:00a - 5:00p` or `9:00a - CL`. A day off or an
 * empty cell's `New Shift` doesn't.
 */
const chips = (app: Page, employee: string) => button(app, new RegExp(`^${employee}, .*\\d[ap] - `));
const text = (app: Page, words: string) => app.getByText(words, { exact: true });

async function expectChips(app: Page, employee: string, ...labels: string[]) {
  // `evaluateAll` doesn't wait for elements, so the poll repeats it until the row is right. The
  // full list is compared in order: a doubled shift fails, and a call without labels demands an
  // empty row.
  await expect
    .poll(() => chips(app, employee).evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel)))
    .toEqual(labels.map((label) => `${employee}, ${label}`));
}

async function turn(app: Page, direction: 'left' | 'right') {
  const scheduler = app.getByTestId('SHIFTS_SCHEDULE_SCREEN');
  // For a moment after a screen has closed, touches are ignored.
  await scheduler.hover({ trial: true });
  await swipe(scheduler, direction);
}

async function passTour(app: Page, welcome: string, titles: string[]) {
  await button(app, welcome).tap();
  for (const title of titles) {
    await app.getByRole('dialog').getByText(title).first().waitFor();
    // The last step is told by its title, so that title mustn't occur earlier in the list.
    await button(app, title === titles.at(-1) ? 'Got it' : 'Next').tap();
  }
}

test('a manager builds, publishes and changes the coming weeks', async ({
  app,
  company: { db },
  restart,
  signInWithCode,
}) => {
  test.slow();
  // The owner works no shifts, so her row holds only what is made here.
  const helen = 'Helen Marsh';
  const stored = () => db.Shift.list({ assigneeId: person(db, 'owner').id });

  await test.step('the tours', async () => {
    await signInWithCode('manager');
    await passTour(app, 'Yay! Show me how it works', [
      'Add New Shift',
      "View Employee's Schedules",
      "View Date's Schedules",
      'Add Employees',
      'Switch Schedule',
    ]);
    await text(app, 'Share schedules instantly').waitFor();
    await button(app, 'Got it').tap();
    await settle(app);
    await restart();
    await passTour(app, 'Ok, show me', ['On Leave', 'Unavailable', 'Prefer to Work']);
  });

  await test.step('a repeating shift stands in this week and the next', async () => {
    await button(app, `${helen}, Thursday 11, New Shift`).tap();
    await button(app, /^Repeat/).tap();
    await text(app, 'Every week').tap();
    await button(app, 'Done').tap();
    await button(app, 'Add').tap();
    await expectChips(app, helen, 'Thursday 11, 9:00a - 5:00p, Draft');
    await turn(app, 'left');
    await expectChips(app, helen, 'Thursday 18, 9:00a - 5:00p, Draft');
  });

  await test.step('a copy of the week before', async () => {
    // From the week of Thursday 18, two swipes lead to the one of 29 June. The week passed over,
    // 22 to 28 June, is the source of the copy.
    await turn(app, 'left');
    await turn(app, 'left');
    // The row has to be empty first, so that a draft found in it afterwards can only come from the
    // copying.
    await expectChips(app, 'Marcus Reed');
    await button(app, 'More options').tap();
    await text(app, 'Copy Shifts').tap();
    await expect(app.getByText('from the week [Jun 22 - 28] to the week [Jun 29 - Jul 05]')).toBeVisible();
    await button(app, 'Copy').tap();
    await app.getByRole('alertdialog').getByRole('button', { name: 'Copy' }).tap();
    await expect(text(app, 'Shifts copied')).toBeVisible();
    await expect(chips(app, 'Marcus Reed').first()).toHaveAccessibleName(/Draft$/);
  });

  await test.step('publishing', async () => {
    const publish = button(app, /^Publish \d+ draft shifts$/);
    await publish.tap();
    await text(app, 'Notify only').tap();
    // The dialog's button matches the same pattern as the one that opened it, so the search is
    // narrowed to the dialog.
    await app.getByRole('dialog').locator(publish).tap();
    await expect(text(app, 'Shifts published')).toBeVisible();
    // The publishing dialog has a Cancel too, while it slides away.
    const notice = app.getByRole('dialog').filter({ hasText: 'Walter Quinn is missing email' });
    await notice.getByRole('button', { name: 'Cancel' }).tap();
    await expect(publish).toHaveCount(0);
    await expect(chips(app, 'Marcus Reed').first()).toHaveAccessibleName(/Confirmed$/);
  });

  await test.step('this and the following shifts end at closing time', async () => {
    await turn(app, 'left');
    // Publishing covered the week that was on screen: the shift of 9 July is still a draft, while
    // that of 2 July is found confirmed below.
    await expectChips(app, helen, 'Thursday 9, 9:00a - 5:00p, Draft');
    await longPress(chips(app, helen));
    await app.getByLabel('Edit', { exact: true }).tap();
    await app.getByRole('checkbox', { name: 'Close' }).tap();
    await button(app, 'Save').tap();
    // Applies to 9 July and later. The checks that follow look both ways: 2 July keeps its 5:00p,
    // and 16 July ends at `CL`.
    await text(app, 'This and future shifts').tap();
    await expectChips(app, helen, 'Thursday 9, 9:00a - CL, Draft');
    await turn(app, 'right');
    // Once: the series went on by itself, and the copied week didn't bring it along.
    await expectChips(app, helen, 'Thursday 2, 9:00a - 5:00p, Confirmed');
    await turn(app, 'left');
    await turn(app, 'left');
    await expectChips(app, helen, 'Thursday 16, 9:00a - CL, Draft');
  });

  await test.step('one of them is deleted', async () => {
    // Each occurrence is a record of its own, so deleting this one lowers the count by one and
    // leaves 23 July standing.
    const count = stored().length;
    await longPress(chips(app, helen));
    await app.getByLabel('Delete', { exact: true }).tap();
    await app.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).tap();
    await expect(text(app, 'Shift deleted')).toBeVisible();
    await expectChips(app, helen);
    await turn(app, 'left');
    await expectChips(app, helen, 'Thursday 23, 9:00a - CL, Draft');
    expect(stored()).toHaveLength(count - 1);
  });
});

test('leave is loaded again on coming back after five minutes', async ({
  app,
  company,
  setClock,
  signIn,
}) => {
  const { db } = company;
  const dayOff = button(app, 'Sofia Lindqvist, Monday 8, Time Off, OFF');
  await signIn('manager');
  await openTab(app, 'Scheduler');
  await expect(dayOff).toBeVisible();

  await openTab(app, 'Home');
  // Changed straight in the database while another tab is open, so no action in the app itself
  // gives the change away.
  for (const leave of db.LeaveRequest.list({ employeeId: person(db, 'shiftPlanner').id }))
    db.LeaveRequest.update(leave, { state: 'CANCELED' });
  await setClock({ minutes: 6 });
  await openTab(app, 'Scheduler');
  await expect(button(app, 'Sofia Lindqvist, Monday 8, New Shift')).toBeVisible();
});

// Clocks go back on Sunday 25 October in Berlin, and a week later in Los Angeles.
for (const [timezoneId, weekStartsOn, ...weeks] of [
  ['Pacific/Auckland', 1, ['Saturday 24', 'Sunday 25'], ['Monday 26', 'Sunday 1'], ['Monday 2']],
  ['America/Los_Angeles', 0, ['Saturday 24'], ['Sunday 25', 'Monday 26'], ['Sunday 1', 'Monday 2']],
] as const) {
  test.describe(`a phone in ${timezoneId}`, () => {
    // 21 October is a Wednesday. The grid opens on 19 to 25 October if weeks start on Monday, and
    // on 18 to 24 if they start on Sunday, so Sunday 25 is in the first week of one phone and the
    // second of the other.
    test.use({ now: '2026-10-21T12:00', timezoneId });

    test(`each shift stands once, on its own clock, in weeks from day ${weekStartsOn}`, async ({
      app,
      company: { db },
      signIn,
    }) => {
      // Start, zone and expected hours by day. Each shift lasts eight hours, so Saturday's ends at
      // 6:30a and not 7:30a: Berlin's clocks go back during it. The shift's own zone decides its
      // day: 11:45p on Sunday 1 in Pago Pago is already Monday 2 in Auckland, yet must stand under
      // Sunday.
      const shifts = {
        'Saturday 24': ['2026-10-24T23:30+02:00', 'Europe/Berlin', '11:30p - 6:30a'],
        'Sunday 25': ['2026-10-25T23:30+01:00', 'Europe/Berlin', '11:30p - 7:30a'],
        'Monday 26': ['2026-10-26T00:15+14:00', 'Pacific/Kiritimati', '0:15a - 8:15a'],
        'Sunday 1': ['2026-11-01T23:45-11:00', 'Pacific/Pago_Pago', '11:45p - 7:45a'],
        'Monday 2': ['2026-11-02T00:00-08:00', 'America/Los_Angeles', '0:00a - 8:00a'],
      } as const;
      const workspace = db.Workspace.find({ name: 'Juniper & Salt' })!;
      db.Workspace.update(workspace, {
        timezone: 'Europe/Berlin',
        settings: { ...workspace.settings, weekStartsOn },
      });
      const scheduleId = db.Schedule.find({ name: 'Harbour Street' })!.id;
      // Must find at least five single shifts, one for each entry above.
      const confirmed = db.Shift.list({ scheduleId, state: 'CONFIRMED', recurrenceId: null });
      for (const shift of db.Shift.list({ state: 'DRAFT' })) db.Shift.update(shift, { state: 'ASSIGNED' });
      // They move to the owner, whose row is otherwise empty. The offset in each start fixes the
      // instant, whatever zone the tests run in.
      for (const [index, [start, timezone]] of Object.values(shifts).entries())
        db.Shift.update(confirmed[index]!, {
          assigneeId: person(db, 'owner').id,
          groupId: null,
          endType: null,
          timezone,
          startTime: new Date(start).toISOString(),
          endTime: new Date(Date.parse(start) + 8 * 3_600_000).toISOString(),
        });

      await signIn('manager');
      await openTab(app, 'Scheduler');
      const labelsOf = (days: readonly (keyof typeof shifts)[]) =>
        days.map((day) => `${day}, ${shifts[day][2]}, Confirmed`);
      for (const [index, days] of weeks.entries()) {
        if (index > 0) await turn(app, 'left');
        await expectChips(app, 'Helen Marsh', ...labelsOf(days));
      }

      // A new shift lands in the cell that was tapped.
      await button(app, 'Helen Marsh, Tuesday 3, New Shift').tap();
      await button(app, 'Add').tap();
      await expectChips(app, 'Helen Marsh', ...labelsOf(weeks[2]), 'Tuesday 3, 9:00a - 5:00p, Draft');
    });
  });
}
