/*
 * Checks what the home screen shows when the connection, the server or the clock changes beneath
 * it. The tests let the home load, then cut the connection, silence or fail requests, or move the
 * clock, and watch the same locators change. Expected times and counts come from records that the
 * tests read or write in the server's data. Shift times are stored in UTC and shown four hours
 * earlier, so 15:30 in a record is 11:30a on the screen.
 */
import { person } from '#server/sample/people';
import { button, expect, openTab, settle, test } from './fixtures';

test('the home shows from the cache without a connection, also on the next day', async ({
  app,
  device,
  restart,
  setClock,
  signIn,
}) => {
  const home = app.getByTestId('HOME_SCREEN');
  await signIn('employee');
  await expect(home.getByText('This Week', { exact: true })).toBeVisible();
  // The restart has no connection to load from, so whatever it is to show must have arrived and
  // been stored by now.
  await settle(app);
  await device({ connection: false });
  await setClock('2026-06-11T10:30');
  await restart();
  await expect(home.getByText('Harbour Street').first()).toBeVisible();
  await expect(home.getByText('Could not be loaded.')).toBeHidden();

  const tasks = home.getByRole('button', { name: /^Today's Tasks/ });
  // The dash stands where the number of tasks would be while that can't be loaded. A digit
  // replaces it once the connection is back, without a reload by the test.
  await expect(tasks).toContainText('–');
  await device({ connection: true });
  await expect(tasks).toContainText(/\d/);
});

test('the saved home shows while the server is silent', async ({ app, restart, signIn }) => {
  const home = app.getByTestId('HOME_SCREEN');
  await signIn('employee');
  await expect(home.getByText('Clock In', { exact: true })).toBeVisible();
  await settle(app);
  // A handler that neither answers, continues nor aborts leaves the request pending. The
  // application gets no error to react to, unlike without a connection.
  await app.route('**/graphql', () => {});
  await restart();
  await expect(home.getByText('Clock In', { exact: true })).toBeVisible();
  await expect(home.getByText('Requests for You')).toBeVisible();
});

test('phones that stay in front from lunch to the next Monday follow the time', async ({
  app,
  company: { db },
  secondPhone,
  setClock,
  signIn,
}) => {
  // Splits off the id, so that the evening shift added below copies the other fields without
  // claiming the same record.
  const { id, ...lunch } = db.Shift.find({ assigneeId: person(db, 'employee').id, state: 'READY' })!;
  db.Shift.update(id, { startTime: '2026-06-10T15:30:00.000Z', endTime: '2026-06-10T18:30:00.000Z' });
  // 22:00 to 02:00 UTC is 6 PM to 10 PM on the screen, so this shift starts three and a half hours
  // after the first one ends.
  const evening = { startTime: '2026-06-10T22:00:00.000Z', endTime: '2026-06-11T02:00:00.000Z' };
  db.Shift.add({ ...lunch, ...evening, state: 'CONFIRMED' });
  const home = app.getByTestId('HOME_SCREEN');
  const clockIn = home.getByText('Clock In', { exact: true });
  const tasks = home.getByRole('button', { name: /^Today's Tasks/ });
  const manager = await secondPhone('manager');
  await openTab(manager.app, 'Scheduler');
  // The second phone is left on this week and not touched again. At the end it has to show Monday
  // 15 merely because the clock moved.
  await expect(button(manager.app, /, Monday 8,/).first()).toBeVisible();

  await signIn('employee');
  await expect(home.getByText('11:30a - 2:30p').first()).toBeVisible();
  await expect(clockIn).toBeVisible();
  await expect(tasks).toContainText('9');

  // Six minutes after the start at 11:30.
  await setClock('2026-06-10T11:36');
  await expect(home.getByText("You're 6 minutes late for your shift!")).toBeVisible();
  await setClock('2026-06-10T14:30');
  // The first shift ends at this very minute, so the home turns to the evening one, and clocking
  // in goes away while that is still far off.
  await expect(home.getByText('Your next shift is on Wed, 10 Jun')).toBeVisible();
  await expect(clockIn).toBeHidden();
  // 59 minutes before the evening shift starts, clocking in is offered again.
  await setClock('2026-06-10T17:01');
  await expect(home.getByText('Good evening')).toBeVisible();
  await expect(clockIn).toBeVisible();
  await setClock('2026-06-10T18:07');
  await expect(home.getByText("You're 7 minutes late for your shift!")).toBeVisible();

  await setClock('2026-06-11T00:00');
  // The label and its number are joined without a space in the text. The end anchor keeps a number
  // such as 05 from passing as 0.
  await expect(tasks).toContainText(/Tasks0$/);
  await setClock('2026-06-15T06:00');
  await expect(home.getByText('TODAY SHIFT')).toBeVisible();
  await expect(home.getByText('Finished')).toHaveCount(0);
  await expect(button(manager.app, /, Monday 15,/).first()).toBeVisible();
});

test('a manager approves leave on the home, where a failed section leaves the others', async ({
  app,
  company,
  open,
  signIn,
}) => {
  const home = app.getByTestId('HOME_SCREEN');
  // Asks the server's data anew on each call, so it can be compared before and after the approval.
  const waiting = () =>
    company.db.LeaveRequest.list({ state: 'SUBMITTED', approverId: person(company.db, 'manager').id }).length;
  const before = waiting();
  company.faults.add({ operation: 'TodaySnapshotQuery', kind: 'error' });
  await signIn('manager');
  await open('HOME_SCREEN');

  const approve = home.getByRole('button', { name: 'Approve', exact: true });
  await expect(approve).toHaveCount(before);
  await approve.first().tap();
  await app.getByRole('alertdialog').getByRole('button', { name: 'Approve' }).tap();
  await expect(app.getByText('Leave request approved')).toBeVisible();
  await expect(approve).toHaveCount(before - 1);
  expect(waiting()).toBe(before - 1);

  await expect(home.getByText('Currently Clocked In')).toBeHidden();
  // The fault must not hit this second request: the section is expected to load now.
  await home.getByRole('button', { name: 'Retry' }).click();
  await expect(home.getByText('Currently Clocked In')).toBeVisible();
});

test.describe('late on Sunday, with the phone in a zone where it is Monday', () => {
  // 10 PM on Sunday for the company is 2 AM on Monday in UTC and 4 PM on Monday on this phone,
  // which is 14 hours ahead of UTC. A day or week taken from the phone would be the wrong one.
  test.use({ now: '2026-06-14T22:00', timezoneId: 'Pacific/Kiritimati' });

  test('the snapshots open the day and the week that they count', async ({ app, back, open, signIn }) => {
    const home = app.getByTestId('HOME_SCREEN');
    await signIn('owner');
    await open('HOME_SCREEN');
    await home.getByText('Currently Clocked In').click();
    await expect(app.getByText('Sunday, 14 June')).toBeVisible();
    await back();

    const total = home.getByRole('button', { name: /^Total Scheduled Shifts/ });
    const count = (await total.innerText()).replace(/\D/g, '');
    await total.click();
    // The words on both sides pin the whole number: a count of 4 wouldn't match
    // "Shifts42Employees".
    await expect(app.getByTestId('SHIFTS_WEEK_DETAILS_SCREEN')).toContainText(`Shifts${count}Employees`);
  });
});

test('the first home asks for notifications', async ({ app, device, signIn }) => {
  await device({ notificationPermission: 'denied' });
  await signIn('employee');
  await expect(app.getByTestId('REQUEST_NOTIFICATION_SCREEN').getByText(/^Shift starting in/)).toBeVisible();
});
