/*
 * Works the page around the phone and the application in its iframe side by side. Buttons and the
 * connection box belong to page, while whatever the application shows is looked up through the
 * frame. The clock is set before the page loads, so that the application starts with the company's
 * time.
 */
import { expect, syncClock, test } from './fixtures';

test('the page with the phone signs people in, goes back and cuts the phone off', async ({
  page,
  server,
  company,
}) => {
  await syncClock(page, company);
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(server.url);
  const phone = page.frameLocator('iframe');
  for (const name of ['Helen Marsh', 'Marcus Reed', 'Emma Castillo'])
    await expect(page.getByRole('button', { name })).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Emma Castillo' }).click();
  await phone.getByRole('button', { name: 'Maybe later' }).click();
  await expect(phone.getByRole('tab', { name: 'My Shifts' })).toBeVisible();

  await page.getByRole('button', { name: 'Every component and every screen' }).click();
  await phone.getByText('Form kit').click();
  await phone.getByText('Pickers').click();
  await phone.getByText('Employee', { exact: true }).click();
  await expect(phone.getByRole('radio', { name: 'Marcus Reed' })).toBeVisible();
  // This Back is the page's own button outside the frame, and it has to reach the application
  // inside.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(phone.getByRole('radio', { name: 'Marcus Reed' })).toBeHidden();

  await page.getByLabel('Connection').uncheck();
  await phone.getByText('Schedule', { exact: true }).first().click();
  await expect(phone.getByText('Make sure that Wifi or mobile data is turned on')).toBeVisible();
  // Only the box is checked again, so the open screen has to load its shifts by itself.
  await page.getByLabel('Connection').check();
  await expect(phone.getByText('Harbour Street', { exact: true })).toBeVisible();
});
