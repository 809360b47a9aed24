/*
 * Tells one story whose steps build on each other: the owner creates a job site, a schedule there
 * and a member, and makes her manager of that schedule alone. She then signs in on a second phone
 * and plans a shift. Since she also belongs to another schedule, the end checks that neither the
 * screen nor the server lets her plan that one. `tap` walks through the screens by their texts,
 * and `db` shows what was stored.
 */
import type { Page } from '@playwright/test';
import { walkthrough } from '#/features/team_schedule/week/screens.sample';
import { ask } from '#server/testing/ask';
import { button, expect, openTab, test } from './fixtures';
import { remote, takeStep } from './support/phone';

/**
 * `exact` tells "Pier" from "Pier Bar", which both occur here.
 */
const text = (app: Page, words: string | RegExp) => app.getByText(words, { exact: true });
const field = (app: Page, placeholder: string | RegExp) => app.getByPlaceholder(placeholder, { exact: true });

/**
 * One after the other, as each text may only appear once the one before has been tapped.
 */
async function tap(app: Page, ...texts: string[]) {
  for (const each of texts) await takeStep(app, each);
}

test('a new manager plans the new schedule, and no other', async ({ app, company, secondPhone, signIn }) => {
  test.slow();
  const { db } = company;
  const email = 'petra@juniperandsalt.example';
  await signIn('owner');
  await openTab(app, 'Menu');

  await test.step('a job site', async () => {
    await tap(app, 'My Company', 'Job Sites', 'Add');
    await field(app, "Job site's name").fill('Pier Bar');
    await field(app, /Physical address/).fill('7 Exchange');
    await tap(app, '7 Exchange Street');
    await expect(field(app, /Physical address/)).toHaveValue('7 Exchange Street, Portland, ME, USA');
    await tap(app, 'Save');
    await expect(text(app, 'Pier Bar')).toBeVisible();
    await tap(app, 'Back');
  });

  await test.step('a schedule there', async () => {
    await tap(app, 'Schedules', 'Add');
    await field(app, 'Schedule name').fill('Pier');
    await tap(app, 'company_management_new_schedule_screen.default_job_site', 'Pier Bar', 'Save');
    await expect(text(app, 'Pier')).toBeVisible();
    await tap(app, 'Back', 'Back');
  });

  await test.step('a member of it, and of the usual schedule', async () => {
    await tap(app, 'My Team', 'Cancel', 'Add', 'Add email manually');
    await field(app, 'Full Name').fill('Petra Novak');
    await field(app, 'Email').fill(email);
    await tap(app, 'Schedules', 'Pier', 'Done');
    // Only Pier was tapped, so Harbour Street had been chosen already. She belongs to both.
    await expect(text(app, 'Harbour Street, Pier')).toBeVisible();
    await tap(app, 'Add Member + Invite');
    await expect(text(app, 'Petra Novak')).toBeVisible();
    await tap(app, 'Done', 'Back', 'Back');
  });

  await test.step('she becomes its manager', async () => {
    await tap(app, 'My Company', 'Access Management', 'Schedule Manager', 'Edit');
    await field(app, 'Search').fill('Petra');
    await tap(app, 'Petra Novak', 'Done');
    // The role alone covers no schedule yet. Pier is given to her next, and Harbour Street is left
    // out on purpose for the last step.
    await expect(button(app, /^Petra Novak/)).toContainText('⚠️ Schedules Not Added');
    await tap(app, 'Petra Novak', 'Pier', 'Done');
    await expect(button(app, /^Petra Novak/)).toContainText('Pier');
  });

  const petra = await secondPhone();
  await test.step('she signs in and plans a shift there', async () => {
    // `signInWithCode` does not mark the tours as seen, unlike `signIn`, so their state is set
    // first.
    await remote(petra.app, 'setWalkthrough', walkthrough);
    await petra.signInWithCode(email);
    await openTab(petra.app, 'Scheduler');
    // The test's clock stands on Wednesday, 10 June 2026, so Thursday 11 is the next day.
    await tap(petra.app, 'Add Shifts', 'Petra Novak, Thursday 11, New Shift', 'Add');
    await expect(button(petra.app, 'Petra Novak, Thursday 11, 9:00a - 5:00p, Draft')).toBeVisible();
  });

  const { id: petraId } = db.User.find({ email })!;
  const pier = db.Schedule.find({ name: 'Pier' })!;
  // The array also demands that there is exactly one shift. Nobody chose its job site, which comes
  // from the schedule's default.
  expect(db.Shift.list({ assigneeId: petraId })).toMatchObject([
    { scheduleId: pier.id, jobSiteId: db.JobSite.find({ name: 'Pier Bar' })!.id },
  ]);

  await test.step('the schedule that she only belongs to is neither offered nor allowed', async () => {
    await tap(petra.app, 'Pier');
    const choices = petra.app.getByRole('radio');
    await expect(choices).toHaveText([/^Pier/]);

    // Times that were accepted before leave the schedule as the reason for a refusal.
    const { startTime, endTime, timezone } = db.Shift.find({ assigneeId: petraId })!;
    const scheduleId = db.Schedule.find({ name: 'Harbour Street' })!.id;
    // Goes past the screens, as hiding a choice does not yet show that the server refuses it.
    const answer = await ask(
      company.contextFor(petraId, pier.workspaceId!),
      'mutation ($input: CreateShiftInput!) { createShift(input: $input) { errors { type } } }',
      { input: { scheduleId, startTime, endTime, timezone, breakDuration: 0 } },
    );
    expect(answer.errors).toEqual([{ type: 'not_authorized' }]);
  });
});
