/*
 * Two browser tests carry an employee's request through to the owner's decision, one for a
 * timesheet and one for leave. The employee acts on the first phone and the owner on a second,
 * while the test reads the database beside them to confirm what was stored. The steps of a test
 * build on one another: the record left by one is what the next opens, so they can't be reordered.
 */
import type { Page } from '@playwright/test';
import { person } from '#server/sample/people';
import { button, expect, openTab, settle, test } from './fixtures';
import { slide } from './support/timeClock';

// The phones are not in the restaurants' zone.
test.use({ timezoneId: 'America/Los_Angeles' });

/**
 * Playwright ignores `exact` for a regular expression, so a pattern needs its own anchors.
 */
const text = (app: Page, words: string | RegExp) => app.getByText(words, { exact: true });
/**
 * A confirmation can repeat the name of the button that opened it, as with Approve, so the search
 * stays inside the alert dialog.
 */
const answer = (app: Page, name: string) =>
  app.getByRole('alertdialog').getByRole('button', { name, exact: true }).tap();

async function openFromHub(app: Page, row: RegExp) {
  await openTab(app, 'Menu');
  await button(app, row).tap();
  await settle(app);
}

/** A banner lies over the header for a while. It isn't tapped away: it could go by itself just before the tap. */
async function seeBanner(app: Page, banner: string | RegExp) {
  // Waiting for it to show comes first: `toBeHidden` alone would pass before the banner had
  // appeared.
  await expect(app.getByText(banner, { exact: true })).toBeVisible();
  await expect(app.getByText(banner, { exact: true })).toBeHidden();
  await settle(app);
}

async function choose(app: Page, item: string) {
  await button(app, 'More options').tap();
  await text(app, item).last().tap();
}

test('a time card becomes a timesheet that is rejected, resubmitted, rounded, approved and exported', async ({
  app,
  company: { db },
  restart,
  secondPhone,
  setClock,
  signIn,
}) => {
  test.slow();
  const employeeId = person(db, 'employee').id;
  const card = db.TimeCard.find({ creatorId: employeeId, state: 'READY' })!;
  const shift = db.Shift.get(card.shiftId)!;
  // Asked anew at each call, since the timesheet only comes into being when the employee finishes.
  const stored = () => db.Timesheet.find({ referenceObjectId: card.id });
  const note = 'You had a break at three.';

  await test.step('the employee works a little longer than planned', async () => {
    await setClock({ minutes: 26 });
    await signIn('employee');
    await openTab(app, 'My Shifts');
    // 11:00 in New York is 8:00 on this phone's clock, so the row is found only if times are shown
    // in the restaurant's zone.
    await text(app, /^11:00.* 0?7:00/)
      .first()
      .tap();
    await button(app, 'Clock In').tap();
    await slide(app, 'Slide to clock in');
    // The clock jumps to the end of the shift below, so the clock-in has to be stored first.
    // Polling `card` without a new query relies on the store changing records in place.
    await expect.poll(() => card.state).toBe('CLOCKED_IN');
    await expect(app.getByTestId('CHECK_IN_SCREEN')).toBeHidden();
    await setClock(new Date(Date.parse(shift.endTime) + 3 * 60_000));
    await button(app, 'Finish').tap();
    await slide(app, 'Slide to finish');
    await app.getByTestId('FINISH_TIME_CARD_SCREEN').getByRole('button', { name: 'Finish' }).tap();
    await answer(app, 'Finish');
    await expect.poll(() => stored()?.state).toBe('SUBMITTED');
    // The end is three minutes late here. Were it already the planned one, the rounding further
    // down would prove nothing about it.
    expect(stored()?.to).not.toBe(shift.endTime);
  });

  const owner = await secondPhone('owner');
  // A locator is resolved at each use, so this one still serves after the owner's restart.
  const row = button(owner.app, /Emma Castillo/).first();

  await test.step('the owner comments on it and rejects it', async () => {
    await openFromHub(owner.app, /^Timesheets/);
    await row.tap();
    await button(owner.app, 'Comment').tap();
    await owner.app.getByLabel('+ Add note...').fill(note);
    // The first Send fails offline. The second goes out without the note being typed again, so the
    // comment found below also shows that the text survived the error.
    await owner.device({ connection: false });
    await button(owner.app, 'Send').tap();
    const error = owner.app.getByText(/Check your internet connection/);
    await expect(error).toBeVisible();
    await owner.device({ connection: true });
    await button(owner.app, 'Send').tap();
    await expect(error).toBeHidden();
    await expect.poll(() => db.Comment.find({ content: note })?.commentableId).toBe(stored()?.id);
    await choose(owner.app, 'Reject Timesheet');
    await answer(owner.app, 'Reject');
    await seeBanner(owner.app, 'Timesheet rejected');
    await expect(text(owner.app, 'Rejected')).toBeVisible();
  });

  await test.step('the employee reads why, adds the break and resubmits it', async () => {
    // Kept from before the resubmission: the times must stay, and the total must drop by exactly
    // the 21 minutes of the break.
    const { from, to, totalDuration } = stored()!;
    await restart();
    await openFromHub(app, /^My Timesheets/);
    await text(app, 'All').tap();
    await button(app, /Wed, 10 Jun.*Rejected/).tap();
    await expect(text(app, note)).toBeVisible();
    await button(app, 'Resubmit').tap();
    await button(app, 'Add Unpaid Break').tap();
    await button(app, /^Unpaid Break.*0h 0m/).tap();
    await app.getByTestId('RESUBMIT_TIMESHEET_SCREEN').locator('input:focus').pressSequentially('21');
    await button(app, 'Submit').tap();
    await seeBanner(app, 'Timesheet submitted');
    await expect(text(app, 'Resubmitted the timesheet')).toBeVisible();
    expect(stored()).toMatchObject({ state: 'SUBMITTED', from, to, totalDuration: totalDuration - 21 });
  });

  await test.step('the owner rounds and approves it', async () => {
    await owner.restart();
    await openFromHub(owner.app, /^Timesheets/);
    await row.tap();
    await choose(owner.app, 'Round Timesheet');
    await answer(owner.app, 'Round');
    await seeBanner(owner.app, 'Timesheet rounded');
    // 11:00 to 19:00 is 480 minutes. Less the break, rounded from 21 to 20, that leaves 460, the
    // 7h 40m in the list below.
    expect(stored()).toMatchObject({ from: shift.startTime, to: shift.endTime, totalDuration: 460 });
    await button(owner.app, 'Approve').tap();
    await answer(owner.app, 'Approve');
    await seeBanner(owner.app, 'Timesheet approved');
    await owner.back();
    await text(owner.app, 'All').tap();
    await expect(button(owner.app, /Emma Castillo.*7h 40m.*Approved/).first()).toBeVisible();
  });

  await test.step('the export holds it', async () => {
    await choose(owner.app, 'Export Timesheet');
    await button(owner.app, 'Export').tap();
    await expect(text(owner.app, /^Grab a coffee/)).toBeVisible();
    const { to, url } = db.Message.list({ kind: 'export' }).at(-1)!;
    expect(to).toBe(person(db, 'owner').email);
    // Only the path of the link is used, on the origin the phone has open, so the host written in
    // the message doesn't matter.
    const file = await owner.app.request.get(new URL(new URL(url!).pathname, owner.app.url()).href);
    expect(await file.text()).toMatch(/Emma Castillo.*2026-06-10 11:00.*2026-06-10 19:00\W+20\W+460\W/);
  });
});

test('leave of three days is requested, approved, and stands in the week grid', async ({
  app,
  company: { db },
  secondPhone,
  signIn,
}) => {
  test.slow();
  const reason = 'My sister’s wedding';
  const stored = () => db.LeaveRequest.find({ reason });
  const employeeId = person(db, 'employee').id;
  // Other leaves of hers could show up in the grid and in the owner's list beside the one made
  // here.
  for (const leave of db.LeaveRequest.list({ employeeId })) db.LeaveRequest.remove(leave);

  await test.step('the employee asks for Wednesday to Friday', async () => {
    await signIn('employee');
    await openFromHub(app, /^My Leaves/);
    await button(app, 'Add').tap();
    await button(app, /^To\b/).tap();
    const day = app.getByRole('spinbutton', { name: 'day' });
    // The end starts out on Wednesday 10, so two steps up make it Friday 12. Both ends count,
    // which gives the three days stored.
    await day.press('ArrowUp');
    await day.press('ArrowUp');
    await expect(button(app, /^To\b/)).toContainText('12');
    await button(app, /^To\b/).tap();
    await button(app, /^Notify Manager/).tap();
    await text(app, 'Helen Marsh').tap();
    await app.getByPlaceholder('Reason').fill(reason);
    await button(app, 'Submit').tap();
    await seeBanner(app, 'Leave request submitted');
    await expect(text(app, 'Awaiting Approval')).toBeVisible();
    expect(stored()?.days).toHaveLength(3);
  });

  const { app: owner, back } = await secondPhone('owner');
  const daysOff = button(owner, /^Emma Castillo, .*Time Off/);

  await test.step('the owner, who has seen the week, approves it', async () => {
    await openTab(owner, 'Scheduler');
    await button(owner, /^Emma Castillo, Wednesday 10/)
      .first()
      .waitFor();
    // Counting none means something only once Emma's row is drawn, hence the wait above. It also
    // loads the week before the approval, so the last step shows that a week already seen takes up
    // the change.
    await expect(daysOff).toHaveCount(0);
    await openFromHub(owner, /^Leaves/);
    await button(owner, /Emma Castillo/)
      .first()
      .tap();
    await expect(text(owner, reason)).toBeVisible();
    await button(owner, 'Approve').tap();
    await answer(owner, 'Approve');
    await seeBanner(owner, 'Leave request approved');
    await back();
  });

  await test.step('the week shows the three days', async () => {
    await openTab(owner, 'Scheduler');
    // The second part of a label such as `Emma Castillo, Wednesday 10, Time Off` is the day.
    await expect
      .poll(() => daysOff.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel?.split(', ')[1])))
      .toEqual(['Wednesday 10', 'Thursday 11', 'Friday 12']);
  });
});
