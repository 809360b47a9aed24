import { person } from '#server/sample/people';
import { expect, settle, test } from './fixtures';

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
  await settle(app);
  await device({ connection: false });
  await setClock('2026-06-11T10:30');
  await restart();
  await expect(home.getByText('Harbour Street').first()).toBeVisible();
  await expect(home.getByText('Could not be loaded.')).toBeHidden();

  const tasks = home.getByRole('button', { name: /^Today's Tasks/ });
  await expect(tasks).toContainText('–');
  await device({ connection: true });
  await expect(tasks).toContainText(/\d/);
});

test('the saved home shows while the server is silent', async ({ app, restart, signIn }) => {
  const home = app.getByTestId('HOME_SCREEN');
  await signIn('employee');
  await expect(home.getByText('Clock In', { exact: true })).toBeVisible();
  await settle(app);
  await app.route('**/graphql', () => {});
  await restart();
  await expect(home.getByText('Clock In', { exact: true })).toBeVisible();
  await expect(home.getByText('Requests for You')).toBeVisible();
});

test('a manager approves leave on the home, where a failed section leaves the others', async ({
  app,
  company,
  open,
  signIn,
}) => {
  const home = app.getByTestId('HOME_SCREEN');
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
  await home.getByRole('button', { name: 'Retry' }).click();
  await expect(home.getByText('Currently Clocked In')).toBeVisible();
});

test.describe('late on Sunday, with the phone in a zone where it is Monday', () => {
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
    await expect(app.getByTestId('SHIFTS_WEEK_DETAILS_SCREEN')).toContainText(`Shifts${count}Employees`);
  });
});

test('the first home asks for notifications', async ({ app, device, signIn }) => {
  await device({ notificationPermission: 'denied' });
  await signIn('employee');
  await expect(app.getByTestId('REQUEST_NOTIFICATION_SCREEN').getByText(/^Shift starting in/)).toBeVisible();
});
