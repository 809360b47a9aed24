/*
 * Lets two owners on two phones change the same position, job site and role. In each step both
 * open the record before either changes it, so the later save comes from a form filled with old
 * values. `tap` and `choose` drive the phones, and the rows in `db` are then checked for both
 * changes. The steps share the two phones and run in order, each starting where the one before
 * went back to.
 */
import type { Page } from '@playwright/test';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { expect, openTab, test } from './fixtures';
import { takeStep } from './support/phone';

/**
 * Exact, as a placeholder otherwise matches any that contains the text.
 */
const field = (app: Page, placeholder: string) => app.getByPlaceholder(placeholder, { exact: true });

async function tap(app: Page, ...texts: string[]) {
  // One after the other, since a text may appear only on the screen that the step before opens.
  for (const each of texts) await takeStep(app, each);
}

async function choose(app: Page, name: string) {
  await field(app, 'Search').fill(name);
  await tap(app, name, 'Done');
}

test('two owners edit the same records at the same time, and nothing that either did is lost', async ({
  app: helen,
  company,
  secondPhone,
  signIn,
}) => {
  test.slow();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const roleId = db.Role.find({ code: 'OWNER' })!.id;
  // Gives the manager the owner's role before the second phone signs in, so that both may edit the
  // same things.
  db.RolesUser.add({ roleId, userId: person(db, 'manager').id, managingSchedules: null });
  await signIn('owner');
  const { app: marcus } = await secondPhone('manager');
  const both = [helen, marcus];
  for (const app of both) await openTab(app, 'Menu');
  await Promise.all(both.map((app) => tap(app, 'My Company')));
  const lostAnswer = (operation: string) => company.faults.add({ operation, kind: 'cut' });

  await test.step('a position: one renames it, the other adds somebody and never hears whether it worked', async () => {
    const cooks = db.Group.find({ name: 'Line Cook' })!;
    // A copy, because `cooks` is the live row, whose changes are polled below.
    const before = [...cooks.userIds];
    for (const app of both) await tap(app, 'Positions', 'Line Cook', 'More options', 'Edit Position');
    await tap(marcus, '+ Add more');
    await choose(marcus, 'Emma Castillo');
    await field(helen, 'Group name').fill('Cook');
    await tap(helen, 'Save');
    await expect.poll(() => cooks.name).toBe('Cook');
    // Added only once Helen's rename is stored, so that the fault meets Marcus's save and not
    // hers.
    lostAnswer('UpdateGroupMutation');
    await tap(marcus, 'Save');
    // Marcus can't tell whether the first save worked, so he repeats it.
    await tap(marcus, 'Save');
    await expect(marcus.getByText('Position updated')).toBeVisible();
    // Arrays are compared in full here: Emma added twice by the repeated save would fail, as would
    // the old name from Marcus's form.
    expect(cooks).toMatchObject({ name: 'Cook', userIds: [...before, person(db, 'employee').id] });
    for (const app of both) await tap(app, 'Back', 'Back');
  });

  await test.step('a job site: one clears its network, the other renames it', async () => {
    const name = 'Harbour Street Restaurant';
    const site = db.JobSite.find({ name })!;
    const { address, note } = site;
    for (const app of both) await tap(app, 'Job Sites', name);
    await tap(helen, 'Clear: Wifi', 'Save');
    // Marcus saves only after this, from a form opened while the network was still set; his save
    // must not bring it back.
    await expect.poll(() => site.wifiSsid).toBeNull();
    await field(marcus, "Job site's name").fill('Old Harbour');
    await tap(marcus, 'Save');
    await expect.poll(() => site.name).toBe('Old Harbour');
    expect(site).toMatchObject({ address, note, wifiSsid: null, wifiBssid: null });
    for (const app of both) await tap(app, 'Back');
  });

  await test.step('a role: one takes a manager off it, the other adds one', async () => {
    for (const app of both) await tap(app, 'Access Management', 'Schedule Manager', 'Edit');
    // The same taps work both ways: Sofia has the role and loses it, Emma lacks it and gets it.
    await choose(helen, 'Sofia Lindqvist');
    await choose(marcus, 'Emma Castillo');
    const role = db.Role.find({ code: 'SCHEDULE_MANAGER' })!;
    const holds = (name: 'shiftPlanner' | 'employee') =>
      db.RolesUser.find({ roleId: role.id, userId: person(db, name).id }) !== undefined;
    // Neither phone waits for the other, so the pair is polled until both changes are in.
    await expect.poll(() => [holds('shiftPlanner'), holds('employee')]).toEqual([false, true]);
  });
});
