/*
 * Browser tests of the component galleries: one set runs axe over each group for names, states and
 * nesting, the other measures whether buttons are large enough to touch. Both sign in and go
 * through the real screens, so the group names here have to match the texts on them.
 */
import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './fixtures';

const rules = [
  'aria-allowed-attr',
  'aria-command-name',
  'aria-progressbar-name',
  'aria-required-attr',
  'aria-toggle-field-name',
  'button-name',
  'image-alt',
  'nested-interactive',
];

const pages = {
  Kit: [
    'Buttons',
    'Rows',
    'Status',
    'People',
    'Guidance',
    'Gestures',
    'Calendars',
    'Threads',
    'Rich text',
    'Maps',
  ],
  'Form kit': ['Rows', 'Containers', 'Dates, times, durations', 'Select fields', 'Pickers', 'Filters'],
};

/** The buttons that a finger has less than 44 px for, their hit slop included. */
const findSmall = (page: Page) =>
  page
    .getByRole('button')
    .or(page.getByRole('link', { name: 'Back' }))
    .evaluateAll((buttons) =>
      buttons
        .filter((button) =>
          [button, ...button.children].every((part) => {
            // A button counts as small only if it and all its direct children are: one 30 px high
            // with a child of 44 by 44 passes. Rounding lets 43.5 px pass as 44.
            const { width, height } = part.getBoundingClientRect();
            return Math.round(Math.min(width, height)) < 44;
          }),
        )
        .map((button) => button.ariaLabel ?? button.textContent),
    );

for (const [part, groups] of Object.entries(pages)) {
  test(`${part}: screen readers get names and states, and no button within a button`, async ({
    app,
    openGallery,
    signIn,
  }) => {
    // Triples the time limit, as one test walks through all groups of a part.
    test.slow();
    await signIn('emma@juniperandsalt.example');
    await openGallery(part);
    // Defines `window.axe` in the page, which the run below depends on.
    await app.evaluate(axe.source);
    const gallery = app.getByTestId('GALLERY_SCREEN').last();
    for (const group of groups) {
      await gallery.getByText(group, { exact: true }).click();
      const leave = gallery.getByRole('button', { name: 'Cancel' }).first();
      await expect(leave).toBeVisible();
      // This button joins its row a moment later.
      if (group === 'Pickers') await expect(gallery.getByLabel('Details').first()).toBeVisible();
      // The function runs in the page and can't see this file's variables, so the rules are handed
      // over as an argument.
      const { violations } = await app.evaluate(
        (runOnly) => (window as unknown as { axe: typeof axe }).axe.run({ runOnly }),
        rules,
      );
      const found = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
      // A soft expectation records the failure and goes on, so one run reports the findings of all
      // groups.
      expect.soft(found, group).toEqual([]);
      await expect.soft(gallery.getByRole('link').getByRole('button'), group).toHaveCount(0);
      // Goes back to the list, where the next group is clicked.
      await leave.click();
    }
  });
}

test('header and text buttons have 44 px to hit', async ({ app, openGallery, signIn }) => {
  await app.getByRole('button', { name: 'Sign In' }).click();
  await expect(app.getByText('Use phone number')).toBeVisible();
  // Measures again until nothing is small, as the layout may still be settling; a failure lists
  // the labels of the small buttons.
  await expect.poll(() => findSmall(app)).toEqual([]);

  await signIn('emma@juniperandsalt.example');
  await openGallery('Kit', 'Buttons');
  await expect(app.getByText('Approve all').first()).toBeVisible();
  await expect.poll(() => findSmall(app)).toEqual([]);
});
