/*
 * Lets two signed-in phones work on the same records, and checks what the slower or cut-off one
 * gets to see. The server's data serves as the reference: the tests compare it with the screens to
 * tell a lost answer from a lost change. In both tests the second phone changes something while
 * the first still shows an older state, so the order of the steps is what is being tested.
 */
import type { Page } from '@playwright/test';
import { person } from '#server/sample/people';
import { button, expect, longPress, openTab, swipe, test } from './fixtures';

test('a shift is made once though its answer was lost, and stays when its employee is archived', async ({
  app: marcus,
  company,
  secondPhone,
  signIn,
}) => {
  const { db } = company;
  // A function, because the drafts are counted anew after each attempt.
  const sofias = () => db.Shift.list({ assigneeId: person(db, 'shiftPlanner').id, state: 'DRAFT' });
  const before = sofias().length;
  const chip = button(marcus, /^Sofia Lindqvist, Thursday 11, 9:00a - 5:00p, .*Draft$/);
  await signIn('manager');
  await openTab(marcus, 'Scheduler');

  await test.step('the answer is lost', async () => {
    await button(marcus, 'Sofia Lindqvist, Thursday 11, New Shift').tap();
    company.faults.add({ operation: 'CreateShiftMutation', kind: 'cut' });
    await button(marcus, 'Add').tap();
    await expect(marcus.getByRole('alert')).toContainText('Check your internet connection');
    // The request was carried out although the phone reports a connection error. From here on, a
    // plain repetition would make a second shift.
    expect(sofias()).toHaveLength(before + 1);
    await button(marcus, 'Add').tap();
    await expect(chip).toHaveCount(1);
    // The same form is sent again, and the number stays at one more than before: the second
    // attempt ends with the shift of the first.
    expect(sofias()).toHaveLength(before + 1);
  });

  await test.step('an owner archives the employee', async () => {
    const { app: helen } = await secondPhone('owner');
    await openTab(helen, 'Menu');
    await button(helen, /^My Team/).tap();
    // Somebody has no e-mail address.
    await helen.getByRole('dialog').getByRole('button', { name: 'Cancel' }).tap();
    await button(helen, /^Sofia Lindqvist/).tap();
    await button(helen, 'More options').tap();
    await helen.getByText('Archive', { exact: true }).tap();
    await helen.getByRole('alertdialog').getByRole('button', { name: 'Archive' }).tap();
    // Waits on the stored state, so the manager's refresh in the next step can't come before the
    // archiving is done.
    await expect
      .poll(() => db.Membership.find({ userId: person(db, 'shiftPlanner').id })?.state)
      .toBe('DEACTIVATED');
  });

  await test.step('the manager still sees the shift, and gives it to somebody else', async () => {
    // Pulling down loads the schedule again. The empty cells for new shifts go away with the
    // archived employee, while the draft must remain to be pressed.
    await swipe(marcus.getByTestId('SHIFTS_SCHEDULE_SCREEN'), 'down');
    await expect(button(marcus, 'Sofia Lindqvist, Wednesday 10, New Shift')).toHaveCount(0);
    await longPress(chip);
    await marcus.getByLabel('Edit', { exact: true }).tap();
    await button(marcus, /Sofia Lindqvist/).tap();
    await marcus.getByRole('radio', { name: 'Emma Castillo' }).tap();
    await button(marcus, 'Save').tap();
    await expect(button(marcus, /^Emma Castillo, Thursday 11, 9:00a - 5:00p, .*Draft$/)).toBeVisible();
  });
});

test('of two who decide about a timesheet, the slower one is told what has happened', async ({
  app: helen,
  company: { db },
  open,
  secondPhone,
  signIn,
}) => {
  const { id } = db.Timesheet.find({ state: 'SUBMITTED' })!;
  await signIn('owner');
  const grace = await secondPhone('payroll');
  await open('TIMESHEET_DETAILS_SCREEN', { id });
  await grace.open('TIMESHEET_DETAILS_SCREEN', { id });
  const approve = async (app: Page) => {
    await button(app, 'Approve').tap();
    await app.getByRole('alertdialog').getByRole('button', { name: 'Approve' }).tap();
  };
  // The second phone must have drawn its button while the timesheet was still open to a decision.
  // Otherwise it would load the approved state and have nothing to be late with.
  await button(grace.app, 'Approve').waitFor();
  await approve(helen);
  // Makes sure that the first decision is stored before the second is sent, so it's certain who is
  // the slower one.
  await expect.poll(() => db.Timesheet.get(id)?.state).toBe('APPROVED');
  await approve(grace.app);
  await expect(grace.app.getByText('This timesheet was already approved')).toBeVisible();
  await expect(button(grace.app, 'Approve')).toHaveCount(0);
});
