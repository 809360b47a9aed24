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

for (const [what, group, row] of [
  ['picker', 'Pickers', 'Leave category'],
  ['modal', 'Rows', 'Description'],
] as const) {
  test(`a double tap on Cancel closes the ${what}, and not the form beneath it`, async ({
    app,
    openGallery,
    signIn,
  }) => {
    await signIn('emma@juniperandsalt.example');
    await openGallery('Form kit', group);
    const opener = app.getByRole('button', { name: row }).first();
    await opener.click();
    const over =
      what === 'picker' ? app.getByTestId('LEAVE_CATEGORY_SELECT_SCREEN') : app.getByRole('dialog');
    await expect(over).toBeVisible();
    const cancel = app.getByRole('button', { name: 'Cancel' }).last();
    await cancel.hover();
    // In the page, so that the time between the taps doesn't depend on the machine's load.
    await cancel.evaluate(async (button) => {
      const { x, y, height } = button.getBoundingClientRect();
      const tap = () => (document.elementFromPoint(x + 20, y + height / 2) as HTMLElement).click();
      tap();
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 150)));
      tap();
    });
    await expect(over).toHaveCount(0);
    await opener.click();
    await expect(over).toBeVisible();
  });
}

test('an error banner leaves Save free for the next attempt', async ({ app, company, open, signIn }) => {
  await signIn('owner');
  await open('COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN');
  await app.getByRole('textbox').first().fill('Night shifts');
  company.faults.add({ operation: 'CreateScheduleMutation', kind: 'http500' });
  const save = app.getByRole('button', { name: 'Save' });
  await save.tap();
  await expect(app.getByRole('alert')).toContainText('Error');
  await save.tap();
  // The error is still fading out.
  await expect(app.getByRole('alert').filter({ hasText: 'Schedule created' })).toBeVisible();
});
