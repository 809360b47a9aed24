/*
 * Signs an owner in with the emailed code and checks the role in the very answer to that code,
 * then the tab that opens first.
 */
import { expect, test } from './fixtures';

test('an owner who signs in by code is an owner from the first screen on', async ({ app, company }) => {
  // The application asks for the user again, which would cover up a wrong answer to the code.
  const verified = app.waitForResponse(
    (answer) => answer.request().postData()?.includes('verifyOtp(') ?? false,
  );
  await app.getByRole('button', { name: 'Sign In' }).click();
  await app.getByLabel('Email').fill('helen@juniperandsalt.example');
  await app.getByRole('button', { name: 'Next' }).click();
  const code = app.getByLabel('verification code');
  await expect(code).toBeVisible();
  // The code is read from the server's own message record, which exists only once the code field
  // has been reached.
  await code.fill(company.db.Message.find({ kind: 'code' })?.text ?? '');
  await app.getByRole('button', { name: 'Next' }).click();

  const { data } = await (await verified).json();
  expect(data.verifyOtp.result.whoami.roles).toMatchObject([{ code: 'OWNER' }]);
  await expect(app.getByRole('tab', { name: 'Scheduler', selected: true })).toBeVisible();
});
