/*
 * Takes a new business from sign-up to its first published shift on one phone, then lets the
 * employee join and see that shift on a second one. The steps run in a fixed order, since each
 * starts on the screen where the one before it ended. The join code read from the founder's screen
 * is returned by its step and typed on the second phone. Between the two halves the test looks
 * into the server's data directly, to tell what was stored from what is merely shown.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

// The business takes the zone of the founder's phone, where it is half past five in the morning.
test.use({ now: '2026-06-10T10:30:00Z', timezoneId: 'America/Chicago', locale: 'en-US' });

/** Taps texts on a screen, one after the other. */
async function tap(app: Page, route: string, ...texts: (string | RegExp)[]) {
  // One after the other, because a text may appear or become usable only through the tap before
  // it, as when a member is chosen and then confirmed with Select.
  for (const text of texts) {
    // The route keeps the search inside one screen, and exact keeps "Next" from matching a longer
    // text. Playwright ignores exact for a regular expression, so such a pattern has to be narrow
    // by itself.
    const target = app.getByTestId(route).getByText(text, { exact: true }).last();
    // A list that still scrolls takes the touch for its own, as on a phone.
    await target.scrollIntoViewIfNeeded();
    await target.tap();
  }
}

/**
 * Fills text fields by their accessible names, in the order of the object's keys. A name also
 * matches as part of a longer one, whatever its case, so a key must fit just one field of the
 * screen: Playwright refuses to fill when it finds two.
 */
async function type(app: Page, route: string, fields: Record<string, string>) {
  for (const [name, text] of Object.entries(fields)) {
    await app.getByTestId(route).getByRole('textbox', { name }).fill(text);
  }
}

test('a founder publishes a first shift, and the employee who joins by the code sees it', async ({
  app,
  back,
  company,
  restart,
  secondPhone,
}) => {
  // Triples the timeout, as a single test walks through the whole sign-up twice and then uses a
  // second phone.
  test.slow();
  const checklist = 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN';
  // Works only from the checklist, so every step that begins with it relies on the previous one
  // having led back there.
  const openStep = (name: string) => app.getByTestId(checklist).getByRole('button', { name }).tap();

  await test.step('the founder signs up', async () => {
    await tap(app, 'WELCOME_SCREEN', 'Sign up for Free');
    await tap(app, 'SIGN_UP_WELCOME_SCREEN', 'Get started');
    await type(app, 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN', {
      'Full Name': 'Nora Lind',
      Email: 'nora@bakery.example',
      'Phone Number': '207 555 0188',
    });
    await tap(app, 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN', 'Next');
    await type(app, 'SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN', { 'Business name': 'Corner Bakery' });
    // The phone ends the application in the background. What was typed is still there.
    await restart();
    // Nothing is typed on this second pass. If the business name had been lost, the lookup by that
    // name further down would find no workspace.
    await tap(app, 'WELCOME_SCREEN', 'Sign up for Free');
    await tap(app, 'SIGN_UP_WELCOME_SCREEN', 'Get started');
    await tap(app, 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN', 'Next');
    await tap(app, 'SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN', 'Next');
    await tap(app, 'SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN', 'Create account');
    await tap(app, 'NEW_BUSSINESS_CONGRATS_SCREEN', 'Start from scratch');
    await tap(app, 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN', 'Next');
    await tap(app, 'NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN', "Done! Let's Get Started");
    await app.getByTestId('PRODUCT_TOUR_MODAL_SCREEN').getByRole('button', { name: 'Close' }).tap();
  });

  await test.step('positions, address and work time', async () => {
    await openStep('Customize your business');
    await tap(app, 'ADD_POSITIONS_SCREEN', 'Next');
    const address = app.getByTestId('ADD_ADDRESS_SCREEN').getByRole('textbox');
    await address.fill('7 Exchange');
    await tap(app, 'ADD_ADDRESS_SCREEN', '7 Exchange Street');
    // Waits until the chosen suggestion has filled in the city, so that Next doesn't send the
    // half-typed street.
    await expect(address).toHaveValue(/Portland/);
    await tap(app, 'ADD_ADDRESS_SCREEN', 'Next');
    await tap(app, 'ADD_WORK_TIME_SCREEN', 'Finish');
  });

  const code = await test.step('a join code, and a member without an e-mail address', async () => {
    await openStep('Add your team');
    await tap(app, 'ADD_YOUR_FIRST_MEMBERS_SCREEN', 'Share join code');
    const sharing = app.getByTestId('SHARE_MEMBERS_JOIN_CODE_SCREEN');
    await sharing.getByRole('switch').first().tap();
    // Matches a text made of four or more digits and nothing else, which leaves out labels that
    // merely contain a number.
    const shown = await sharing.getByText(/^\d{4,}$/).innerText();
    await back();
    // The screen beneath is typed into next, so the sharing screen has to be gone first.
    await expect(sharing).toBeHidden();
    await type(app, 'ADD_YOUR_FIRST_MEMBERS_SCREEN', { Name: 'Ada Okafor' });
    await tap(app, 'ADD_YOUR_FIRST_MEMBERS_SCREEN', 'Add');
    // Only a name was given, and this dialog accepts that. The stored e-mail address is expected
    // to be null later on.
    await app.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).tap();
    return shown;
  });

  await test.step('the first shift, and on to the tabs', async () => {
    await openStep('Assign your first shift');
    await tap(app, 'BUILD_YOUR_FIRST_SCHEDULE_SCREEN', 'Next');
    await tap(app, 'BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN', 'Ada Okafor', 'Select');
    await tap(app, 'BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN', 'Publish');
    await tap(app, 'BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN', 'Done');
    await tap(app, checklist, 'Maybe later');
    await expect(app.getByRole('tab', { name: 'Inbox' })).toBeVisible();
  });

  const { db } = company.in(company.db.Workspace.find({ name: 'Corner Bakery' })!.id);
  const ada = company.db.User.find({ name: 'Ada Okafor' })!;
  expect(ada.email).toBeNull();
  // Matching against an array also compares its length, so a second shift would fail here. 14:00
  // UTC is 9:00 in Chicago in June, five hours behind, which is the time that the employee's home
  // must show.
  expect(db.Shift.list()).toMatchObject([
    {
      state: 'ASSIGNED',
      assigneeId: ada.id,
      startTime: '2026-06-10T14:00:00.000Z',
      jobSiteId: db.JobSite.find({ name: 'Main' })!.id,
    },
  ]);

  await test.step('the employee joins as that member, signs in and sees the shift', async () => {
    const { app: phone } = await secondPhone();
    await tap(phone, 'WELCOME_SCREEN', /Press here/);
    await type(phone, 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN', { 'Enter Code': code });
    await tap(phone, 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN', 'Request to join');
    // Picks the member whom the founder added instead of creating another one. The count of two
    // memberships at the end, founder and employee, depends on it.
    await tap(phone, 'SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN', 'Ada Okafor', 'Next');
    await type(phone, 'SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN', { Email: 'ada@mail.example' });
    await tap(phone, 'SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN', 'Join Now');
    await tap(phone, 'SIGN_UP_EMPLOYEE_CONGRATS_SCREEN', 'Sign in now');

    await type(phone, 'SIGN_IN_SCREEN', { Email: 'ada@mail.example' });
    await tap(phone, 'SIGN_IN_SCREEN', 'Next');
    const entry = phone.getByTestId('SIGN_IN_VERIFICATION_SCREEN').getByRole('textbox');
    // The argument of fill is worked out before fill waits for its field. Without this line the
    // messages could be read before the code was sent, and the newest one would be missing.
    await entry.waitFor();
    await entry.fill(company.db.Message.list({ kind: 'code', userId: ada.id }).at(-1)?.text ?? '');
    await tap(phone, 'SIGN_IN_VERIFICATION_SCREEN', 'Next');

    await expect(
      phone
        .getByTestId('HOME_SCREEN')
        .getByText(/9:00.*5:00/)
        .first(),
    ).toBeVisible();
  });
  expect(db.Membership.list()).toHaveLength(2);
});
