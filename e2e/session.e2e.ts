/*
 * Runs three journeys through signing in and out, and checks what a device keeps and what it gives
 * up. The first loads a list as one person and then looks for it as another, with the server
 * failing so that leftovers would show. The second signs out offline and follows the push
 * registration in `company.db` until it is gone. The third reloads in the middle of signing in and
 * expects a way back.
 */
import { expect, settle, test } from './fixtures';

test('one signs in with the code, looks round and signs out, and the next person sees nothing of it', async ({
  app,
  company,
  openGallery,
  restart,
  signIn,
  signInWithCode,
}) => {
  await signInWithCode('employee');
  await expect(app.getByRole('tab').first()).toBeVisible();
  // Loads the employees into the picker, so that there is something for the sign-out to remove.
  await openGallery('Form kit', 'Pickers', 'Employee');
  await expect(app.getByText('Helen Marsh')).toBeVisible();

  await restart();
  const tabs = {
    'My Shifts': 'SHIFTS_SCHEDULE_SCREEN',
    Inbox: 'INBOX_SCREEN',
    Notifications: 'NOTIFICATION_SCREEN',
    Menu: 'WORKSPACE_SCREEN',
    Home: 'HOME_SCREEN',
  };
  for (const [name, screen] of Object.entries(tabs)) {
    await app.getByRole('tab', { name }).click();
    await expect(app.getByTestId(screen)).toBeVisible();
  }
  await app.getByRole('button', { name: 'Profile' }).click();
  await expect(app.getByTestId('USER_MENU_SCREEN').getByText('Emma Castillo')).toBeVisible();
  await app.getByText('Sign Out').click();
  await app.getByRole('button', { name: 'Agree' }).click();
  await expect(app.getByTestId('WELCOME_SCREEN')).toBeVisible();

  // From the start, so that only what Emma left could fill the list.
  company.faults.add({ operation: 'UsersQuery', kind: 'http500', times: 99 });
  // Another person on the same device: with `UsersQuery` failing 99 times, retries can't fill the
  // list either.
  await signIn('marcus@juniperandsalt.example');
  await openGallery('Form kit', 'Pickers', 'Employee');
  // Waiting for Retry comes first, because the count of zero below would also pass while the list
  // is still loading.
  await expect(app.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(app.getByText('Helen Marsh')).toHaveCount(0);
});

test('signing out without a connection leaves no push messages or banner behind, and keeps the language', async ({
  app,
  company,
  device,
  signIn,
}) => {
  const emma = company.db.User.find({ name: 'Emma Castillo' })!;
  await device({ notificationPermission: 'granted' });
  await signIn('emma@juniperandsalt.example');
  // Proves that a registration exists, without which the empty list at the end would prove
  // nothing.
  await expect.poll(() => company.db.UserDevice.list({ userId: emma.id })).toHaveLength(1);
  await app.getByRole('button', { name: 'Profile' }).click();
  await app.getByText('Language').click();
  await app.getByRole('radio', { name: 'German' }).click();
  await app.getByRole('button', { name: 'Agree' }).click();
  // By default a name matches as a substring, so without `exact` the English "Profile" would do as
  // well.
  await app.getByRole('button', { name: 'Profil', exact: true }).click();

  await device({ connection: false });
  // Changing a switch offline raises the alert that must be gone after signing out.
  await app.getByRole('switch').first().click();
  await expect(app.getByRole('alert')).toBeVisible();
  await app.getByText('Abmelden').click();
  await app.getByRole('alertdialog').getByRole('button').filter({ hasNotText: 'Abbrechen' }).click();
  await expect(app.getByTestId('WELCOME_SCREEN')).toBeVisible();
  // Soft, so that a failure here is recorded and the check of the push registration still runs.
  await expect.soft(app.getByRole('button', { name: 'Anmelden' })).toBeVisible();
  await expect.soft(app.getByRole('alert')).toHaveCount(0);

  // The reload happens while still offline, so the pending removal has to outlast it and be
  // carried out once the connection returns.
  await app.reload();
  await expect(app.getByTestId('WELCOME_SCREEN')).toBeVisible();
  await device({ connection: true });
  await expect.poll(() => company.db.UserDevice.list({ userId: emma.id })).toEqual([]);

  await signIn('emma@juniperandsalt.example');
  await expect(app.getByRole('tab', { name: 'Meine Schichten' })).toBeVisible();
});

test('the code entry that a restart opens has a way back', async ({ app }) => {
  await app.getByRole('button', { name: 'Sign In' }).click();
  await app.getByLabel('Email').fill('emma@juniperandsalt.example');
  await app.getByRole('button', { name: 'Next' }).click();
  await expect(app.getByTestId('SIGN_IN_VERIFICATION_SCREEN')).toBeVisible();
  // On a busy machine it is saved a moment later.
  await settle(app);
  await app.reload();
  await expect(app.getByTestId('SIGN_IN_VERIFICATION_SCREEN')).toBeVisible();
  await app.getByLabel('Back').click({ timeout: 10_000 });
  await expect(app.getByRole('button', { name: 'Sign In' })).toBeVisible();
});
