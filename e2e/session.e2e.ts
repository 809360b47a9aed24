import { expect, test } from './fixtures';

test('one signs in with the code, looks round and signs out, and the next person sees nothing of it', async ({
  app,
  company,
  openGallery,
  restart,
  signIn,
}) => {
  await app.getByRole('button', { name: 'Sign In' }).click();
  await app.getByLabel('Email').fill('emma@juniperandsalt.example');
  await app.getByRole('button', { name: 'Next' }).click();
  await app.getByLabel('verification code').fill(company.db.Message.find({ kind: 'code' })?.text ?? '');
  await app.getByRole('button', { name: 'Next' }).click();
  await expect(app.getByRole('tab').first()).toBeVisible();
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

  await signIn('marcus@juniperandsalt.example');
  company.faults.add({ operation: 'UsersQuery', kind: 'drop', times: 9 });
  await openGallery('Form kit', 'Pickers', 'Employee');
  await expect(app.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(app.getByText('Helen Marsh')).toHaveCount(0);
});
