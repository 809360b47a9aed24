/*
 * Tries out shared interface parts: a paged list, popover menus, the navigator's colours and rows
 * that open sideways. A hook signs in before each test, so the tests begin with a screen or a
 * gallery section. Several of them depend on exact timing or position, which is why they hold a
 * button down, click from inside the page or compute the point of a tap.
 */
import { button, expect, settle, swipe, test } from './fixtures';
import { remote } from './support/phone';

// Reading the clipboard back from the page needs this permission.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

// Asking for app makes Playwright set up that fixture for the hook, though its value isn't used
// here.
test.beforeEach(({ app: _, signIn }) => signIn('helen@juniperandsalt.example'));

test('a list pages under the wheel, and its screen asks before back and the header button alike', async ({
  app,
  company,
  openGallery,
}) => {
  await openGallery('A list screen');
  // Pages of five don't fill the screen: the next ones come without scrolling.
  await expect(app.getByText('10', { exact: true })).toBeAttached();
  const title = app.getByRole('heading', { name: /\d+ people/ });
  // parseInt stops at the first character that isn't a digit, so "57 people" gives 57.
  const total = Number.parseInt(await title.innerText(), 10);
  const wheelTo = (text: string) =>
    expect(async () => {
      // The wheel acts on what is under the pointer, so the pointer is put over the list first.
      // Each round scrolls 600 pixels and looks for 300 ms, until the text is in view or 30
      // seconds have passed.
      await app.mouse.move(180, 400);
      await app.mouse.wheel(0, 600);
      await expect(app.getByText(text, { exact: true })).toBeInViewport({ timeout: 300 });
    }).toPass({ timeout: 30_000 });
  company.faults.add({ operation: 'UsersQuery', kind: 'http500' });
  await wheelTo('Retry');
  await app.getByText('Retry').click();
  // The last row carries the total as its number, so reaching it shows that paging went on after
  // the failed page.
  await wheelTo(String(total));

  await app.getByRole('button', { name: 'More options' }).click();
  await app.getByText('Remove the first').click();
  await expect(title).toHaveText(`${total - 1} people`);
  await app.keyboard.press('Escape');
  await app.getByRole('button', { name: 'Keep editing' }).click();
  await app.getByRole('button', { name: 'Cancel' }).last().click();
  await app.getByRole('button', { name: 'Save' }).click();
  await expect(title).toBeHidden();
  await expect(app.getByText('A list screen')).toBeVisible();
});

test('a popover menu opens by a long press, the right button and the keyboard', async ({
  app,
  openGallery,
}) => {
  await openGallery('Kit', 'Popover menus');
  // The delay holds the button down for 900 ms, which makes this click a long press.
  await app.getByTestId('GALLERY_SCREEN').getByText('Wed').click({ delay: 900 });
  await app.getByRole('button', { name: 'Edit' }).click();
  await expect(app.getByText('Edit Wed')).toBeVisible();

  const message = app.getByRole('button', { name: 'See you at nine' });
  await message.click({ button: 'right' });
  await expect(app.getByText('Delete message')).toBeVisible();
  await app.keyboard.press('Escape');
  await expect(app.getByText('Delete message')).toBeHidden();

  await message.press('Shift+F10');
  await app.getByRole('button', { name: 'Copy' }).press('Enter');
  await expect(app.getByText('Copied')).toBeVisible();
  // This reads the clipboard once and doesn't retry, so it has to come after the "Copied" message.
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe('See you at nine');
  await expect(app.getByText('Copied')).toBeHidden();
});

test("the navigator follows the device's scheme, also when screens mount at that moment", async ({ app }) => {
  const tabBar = app.getByRole('tablist');
  const colour = () => tabBar.evaluate((bar) => getComputedStyle(bar).backgroundColor);
  await settle(app);
  const light = await colour();
  // Both changes start together, so that screens are being rebuilt for the new language while the
  // scheme turns dark.
  await Promise.all([remote(app, 'setLanguage', 'de'), app.emulateMedia({ colorScheme: 'dark' })]);
  await expect(tabBar).not.toHaveCSS('background-color', light);
});

test('a row that is opened by key the moment it appears shows its actions', async ({ app, openGallery }) => {
  await app.evaluate(() => {
    const observer = new MutationObserver(() => {
      const opener = document.querySelector<HTMLElement>('[data-testid=GALLERY_SCREEN] [aria-label=Actions]');
      if (!opener) return;
      // Disconnected before the click, since the click changes the page too and would otherwise
      // call the observer again.
      observer.disconnect();
      opener.click();
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
  await openGallery('Kit', 'Gestures');
  await expect(app.getByRole('button', { name: 'Approve' })).toBeInViewport();
});

test("a finger's tap on what is left of an opened row closes it, and opens nothing", async ({
  app,
  open,
}) => {
  await open('TIMESHEETS_SCREEN');
  const list = app.getByTestId('TIMESHEETS_SCREEN');
  const row = list.getByText('Sofia Lindqvist').first();
  const approve = button(app, 'Approve');
  await swipe(row, 'left');
  await expect(approve).toBeInViewport();
  const { x, y, width, height } = (await row.boundingBox())!;
  // The opened row has moved left and may begin off the screen. The tap goes 10 pixels inside its
  // right edge, but no closer to the screen's edge than 8: from x -100 and width 200 comes 90,
  // from x -150 and width 160 comes 8 instead of 0.
  await app.touchscreen.tap(Math.max(x + width - 10, 8), y + height / 2);
  await expect(approve).toBeHidden();
  await expect(app.getByTestId('TIMESHEET_DETAILS_SCREEN')).toBeHidden();
});
