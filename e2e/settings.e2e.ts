import { expect, test } from './fixtures';

test('the chosen language and the dark theme are kept after a restart', async ({
  app,
  openGallery,
  restart,
  signIn,
}) => {
  await signIn('emma@juniperandsalt.example');
  await openGallery('Screens', 'USER_MENU_STACK');
  await app.getByText('Dark Mode').click();
  await app.getByRole('radio', { name: 'On' }).click();
  await app.keyboard.press('Escape');
  await app.getByText('Language').click();
  await app.getByRole('radio', { name: 'German' }).click();
  await app.getByRole('button', { name: 'Agree' }).click();
  await expect(app.getByRole('tab', { name: 'Meine Schichten' })).toBeVisible();

  await restart();
  await expect(app.getByRole('tab', { name: 'Meine Schichten' })).toBeVisible();
  await expect(app.getByRole('tablist')).toHaveCSS('background-color', 'rgb(22, 22, 23)');
});
