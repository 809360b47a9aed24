import { expect, test } from './fixtures';

test('a picker gives its answer to the form it was opened from, where everything is as it was', async ({
  app,
  openGallery,
  signIn,
}) => {
  await signIn('emma@juniperandsalt.example');
  await openGallery('Form kit', 'Pickers');
  await app.getByPlaceholder('Note').fill('Bring the keys');
  await app.getByText('Leave category').click();
  await app.getByText('Vacation').first().click();
  await app.getByText('Schedules', { exact: true }).click();
  await app.keyboard.press('Escape');
  await app.getByText('Employee', { exact: true }).click();
  await app.getByPlaceholder('Search').press('Escape');
  await app.keyboard.press('Escape');

  await expect(app.getByPlaceholder('Note')).toHaveValue('Bring the keys');
  await expect(app.getByText('Vacation')).toBeVisible();
});
