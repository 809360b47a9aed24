/*
 * Checks that settings last and that the page holding them can be reached to its end. The first
 * test compares language and theme before and after a restart, the second scrolls with a real
 * wheel. The third sets the company's switch against the stored value: `intercept` lets the server
 * do its work, then loses or delays the answer, and the switch has to end where the server is.
 */
import type { APIResponse, Route } from '@playwright/test';
import { sampleWorkspace } from '#server/sample/workspaces';
import { expect, settle, test } from './fixtures';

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
  // The computed colour shows that the dark theme is really painted, not merely stored.
  await expect(app.getByRole('tablist')).toHaveCSS('background-color', 'rgb(22, 22, 23)');
});

test('a page that fills the window scrolls to its end', async ({ app, signIn }) => {
  await signIn('emma@juniperandsalt.example');
  await app.getByRole('button', { name: 'Profile' }).click();
  const signOut = app.getByText('Sign Out');
  // If the button were in view from the start, the scrolling below would prove nothing.
  await expect(signOut).not.toBeInViewport();
  // A click would scroll by script, and so reach what no finger can.
  await expect(async () => {
    // The wheel acts on what lies under the pointer, so the pointer moves first. The short timeout
    // below lets the block turn the wheel again within its ten seconds.
    await app.mouse.move(180, 400);
    await app.mouse.wheel(0, 1000);
    await expect(signOut).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass({ timeout: 10_000 });
});

test('company settings end in what the server holds, also when answers are slow or lost', async ({
  app,
  back,
  company,
  device,
  open,
  signIn,
}) => {
  test.slow();
  await signIn('owner', 'restaurants');
  await open('COMPANY_MANAGEMENT_SCREEN');
  const photo = app.getByRole('switch', { name: 'Photo', exact: true });
  const isStored = () => sampleWorkspace(company.db, 'restaurants').settings.facialClockIn;
  /** The server handles the next request of this name at once; what becomes of its answer is up to `then`. */
  const intercept = (name: string, then: (route: Route, response: APIResponse) => Promise<void>) =>
    new Promise<void>((done) => {
      // The route stays registered after its one use, so later requests of the same name have to
      // fall through.
      let isTaken = false;
      void app.route('**/graphql*', async (route) => {
        if (isTaken || !route.request().postData()?.includes(`"${name}"`)) return route.fallback();
        // Set before the first await, or a second request could be taken while the first is being
        // fetched.
        isTaken = true;
        await then(route, await route.fetch());
        done();
      });
    });

  // Registered before the click, so that the request can't slip past. The server stores the
  // change, but the app only sees a failed request.
  const lost = intercept('UpdateWorkspaceSettingsMutation', async (route) => {
    await device({ connection: false });
    await route.abort();
  });
  await photo.click();
  await lost;
  await app.getByText(/Check your internet connection/).click();
  // App and server now disagree: the switch is back on, while the server holds false.
  await expect(photo).toBeChecked();
  expect(isStored()).toBe(false);

  // Without a connection a change fails before the next render.
  await app.getByText('Typical Work Hours').click();
  await app.locator('input:focus').pressSequentially('0630');
  await back();
  await app.getByText(/Check your internet connection/).click();
  await expect(app.getByText('8h 0m', { exact: true })).toBeVisible();

  // No tap follows: the switch has to turn off by itself once the app can ask the server again.
  await device({ connection: true });
  await expect(photo).not.toBeChecked();

  await back();
  await expect(app.getByTestId('COMPANY_MANAGEMENT_SCREEN')).toHaveCount(0);
  // The answer fetched here still says off. The click turns the switch on before that answer is
  // delivered, so the older value arrives last and must not win.
  const late = intercept('WorkspaceQuery', async (route, response) => {
    await photo.click();
    await route.fulfill({ response });
  });
  await open('COMPANY_MANAGEMENT_SCREEN');
  await late;
  await expect(photo).toBeEnabled();
  // Gives the late answer time to do damage; without the wait, the check could pass just before
  // the switch flipped back.
  await settle(app);
  await expect(photo).toBeChecked();
  expect(isStored()).toBe(true);
});
