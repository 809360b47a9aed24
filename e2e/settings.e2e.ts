import { expect, test } from './fixtures';

test('the chosen language and the dark theme are kept after a restart', async ({ app, restart, signIn }) => {
  await signIn('emma@juniperandsalt.example');
  await app.getByRole('button', { name: 'Profile' }).click();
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

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a page that fills the window scrolls to its end', async ({ app, signIn }) => {
    await signIn('emma@juniperandsalt.example');
    await app.getByRole('button', { name: 'Profile' }).click();
    const signOut = app.getByText('Sign Out');
    await expect(signOut).not.toBeInViewport();
    // A click would scroll by script, and so reach what no finger can.
    await expect(async () => {
      await app.mouse.move(180, 400);
      await app.mouse.wheel(0, 1000);
      await expect(signOut).toBeInViewport({ ratio: 1, timeout: 500 });
    }).toPass({ timeout: 10_000 });
  });
});
