import { expect, test } from './fixtures';

test('a tapped push message opens its screen from wherever one is', async ({
  app,
  company,
  happen,
  openGallery,
  signIn,
}) => {
  const [one, other] = company.db.Shift.list();
  const push = (state: 'foreground' | 'background' | 'quit', id = '') =>
    happen('push', {
      title: 'Your shift has changed',
      body: 'Tomorrow',
      url: `norvik://shifts/${id}`,
      state,
    });
  const shift = app.getByTestId('SHIFT_DETAILS_SCREEN');

  await signIn('emma@juniperandsalt.example');
  await app.getByRole('tab', { name: 'Inbox' }).click();
  await push('background', one?.id);
  await expect(shift).toBeVisible();
  await app.keyboard.press('Escape');
  await expect(app.getByTestId('INBOX_SCREEN')).toBeVisible();

  await openGallery('Screens', 'USER_MENU_STACK');
  await push('foreground', other?.id);
  await app.getByText('Your shift has changed').click();
  await expect(shift).toBeVisible();
  await expect(app.getByTestId('USER_MENU_SCREEN')).toHaveCount(0);

  await push('quit', one?.id);
  await expect(app.getByTestId('WELCOME_SCREEN')).toHaveCount(0);
  await expect(shift).toBeVisible();
});
