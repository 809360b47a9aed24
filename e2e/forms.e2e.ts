/*
 * Fills in forms, interrupts them with pickers, modals, a failed save and the back key, and checks
 * what the form still holds afterwards. The tests sign in first, then reach their form through a
 * gallery section or a route. The two double-tap tests come from one loop and share doubleTap,
 * which sends its own pointer events inside the page, while the other tests act through
 * Playwright's taps, clicks and keys. The last test turns the wheels of a date picker and follows
 * how the end of a shift moves.
 */
import type { Locator } from '@playwright/test';
import { expect, settle, swipe, test } from './fixtures';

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
  const schedules = app.getByTestId('SCHEDULES_SELECT_SCREEN');
  await expect(schedules).toBeVisible();
  await app.keyboard.press('Escape');
  // While a picker slides away, the form takes no taps.
  await expect(schedules).toHaveCount(0);
  await app.getByText('Employee', { exact: true }).click();
  // Two separate steps: this Escape goes to the focused search field, the next one to the page.
  await app.getByPlaceholder('Search').press('Escape');
  await app.keyboard.press('Escape');

  await expect(app.getByPlaceholder('Note')).toHaveValue('Bring the keys');
  await expect(app.getByText('Vacation')).toBeVisible();
});

/**
 * Made in the page, so that the time between the taps doesn't depend on the machine's load: the second one comes 150 ms
 * after the first, and has waited until what that opened was drawn.
 */
async function doubleTap(target: Locator) {
  // Hovering scrolls the button into view and waits until it stands still, so the rectangle
  // measured next is still right when the taps land.
  await target.hover();
  await target.evaluate(async (button) => {
    const { x, y, height } = button.getBoundingClientRect();
    const place = { clientX: x + 20, clientY: y + height / 2 };
    const tap = (timeStamp: number) => {
      // Looked up anew for each tap at the same point. The second tap therefore hits whatever the
      // first one has put there, as a finger would, and not the button beneath it.
      const touched = document.elementFromPoint(place.clientX, place.clientY);
      for (const type of ['pointerdown', 'mousedown', 'mouseup', 'click']) {
        const event = new PointerEvent(type, { bubbles: true, cancelable: true, detail: 1, ...place });
        // An event's timeStamp is read-only, so an own property covers it. With a start of 1000,
        // handlers read 1000 and 1150, however long the real wait was.
        touched?.dispatchEvent(Object.defineProperty(event, 'timeStamp', { value: timeStamp }));
      }
    };
    const start = performance.now();
    tap(start);
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 50)));
    tap(start + 150);
  });
}

for (const [what, group, row] of [
  ['picker', 'Pickers', 'Leave category'],
  ['modal', 'Rows', 'Description'],
] as const) {
  test(`a double tap opens the ${what} and chooses nothing, and on Cancel leaves the form beneath`, async ({
    app,
    openGallery,
    signIn,
  }) => {
    await signIn('emma@juniperandsalt.example');
    await openGallery('Form kit', group);
    const opener = app.getByRole('button', { name: row }).first();
    await doubleTap(opener);
    // The picker has a test id of its own; the modal is found by its dialog role.
    const over =
      what === 'picker' ? app.getByTestId('LEAVE_CATEGORY_SELECT_SCREEN') : app.getByRole('dialog');
    await settle(app);
    await expect(over).toBeVisible();
    // The first tap closes the overlay and the second may fall on the form beneath. The count of
    // zero shows that nothing was opened by it, and the click after that shows that the opener
    // still works.
    await doubleTap(app.getByRole('button', { name: 'Cancel' }).last());
    await expect(over).toHaveCount(0);
    await opener.click();
    await expect(over).toBeVisible();
  });
}

test('an error banner leaves Save free for the next attempt', async ({ app, company, open, signIn }) => {
  await signIn('owner');
  await open('COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN');
  await app.getByRole('textbox').first().fill('Night shifts');
  // The fault has to be spent on the first Save, since the second one expects success.
  company.faults.add({ operation: 'CreateScheduleMutation', kind: 'http500' });
  const save = app.getByRole('button', { name: 'Save' });
  await save.tap();
  await expect(app.getByRole('alert')).toContainText('Error');
  await save.tap();
  // The error is still fading out.
  await expect(app.getByRole('alert').filter({ hasText: 'Schedule created' })).toBeVisible();
});

test('a refused form scrolls to its first error, and the back key asks before it drops what was typed', async ({
  app,
  back,
  open,
  signIn,
}) => {
  await signIn('owner');
  await open('NEW_JOB_SITE_SCREEN');
  const form = app.getByTestId('NEW_JOB_SITE_SCREEN');
  await swipe(form, 'up');
  // The name field must be out of view before Save, or finding it in view afterwards would prove
  // no scrolling.
  await expect(app.getByPlaceholder("Job site's name")).not.toBeInViewport();
  await app.getByRole('button', { name: 'Save' }).tap();
  await expect(app.getByText('Please enter a name')).toBeInViewport();

  await app.getByText(/^\+ Add some note here/).tap();
  await app.locator('textarea:focus').pressSequentially('Ring twice');
  // The first one puts the keyboard away.
  await back();
  await back();
  await app.getByRole('button', { name: 'Keep editing' }).tap();
  await app.getByRole('button', { name: 'Done' }).tap();
  await expect(form.getByText('Ring twice')).toBeVisible();
  await back();
  await app.getByRole('button', { name: 'Discard' }).tap();
  await expect(form).toHaveCount(0);
});

test('the date wheel makes a shift from 3 to 11 in the afternoon end at midnight', async ({
  app,
  open,
  signIn,
}) => {
  await signIn('owner');
  // A date-time without an offset is read in the test process's own zone. Noon keeps a shift of a
  // few hours from moving it off 10 June.
  await open('NEW_SHIFT_SCREEN', { date: new Date('2026-06-10T12:00').toISOString() });
  const row = (name: string) => app.getByRole('button', { name: new RegExp(`^${name}`) });
  const turn = async (column: string, to: string) => {
    const wheel = app.getByRole('spinbutton', { name: column });
    // A tap on the value below the middle one brings it there.
    while ((await wheel.getAttribute('aria-valuetext')) !== to) {
      const { width = 0, height = 0 } = (await wheel.boundingBox()) ?? {};
      await wheel.tap({ position: { x: width / 2, y: height / 2 + 60 } });
      await settle(app);
    }
  };
  await row('Start Time').tap();
  await settle(app);
  await turn('Hour', '3');
  await app.getByRole('spinbutton', { name: 'AM/PM' }).press('ArrowUp');
  await expect(row('Start Time')).toContainText('3:00 PM');
  // The end hasn't been touched yet and already stands eight hours after the start.
  await expect(row('End Time')).toContainText('11:00 PM');
  await row('End Time').tap();
  await settle(app);
  await turn('Hour', '12');
  await app.getByRole('spinbutton', { name: 'AM/PM' }).press('ArrowDown');
  // Midnight comes after 3 PM on 10 June only as the start of 11 June, so the date has to move on
  // together with the hour.
  await expect(row('End Time')).toContainText('Thu, 11 Jun 2026');
  await expect(row('End Time')).toContainText('12:00 AM');
});
