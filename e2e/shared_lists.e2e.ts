/*
 * Follows one shift from pending to confirmed to removed, and checks two lists that were opened
 * before each change: the planner's week and the employee's own shifts. `chip` and `card` find the
 * same shift in them by its state.
 */
import { button, expect, openTab, test } from './fixtures';

test('what one person does with a shift shows in the lists that another has open', async ({
  app: marcus,
  company: { db },
  secondPhone,
  setClock,
  signIn,
}) => {
  const shift = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  await signIn('manager');
  await openTab(marcus, 'Scheduler');
  const chip = (state: string) => button(marcus, new RegExp(`^Emma Castillo, Thursday 11, .*${state}$`));
  await expect(chip('Awaiting To Confirm')).toBeVisible();
  const { app: emma, back } = await secondPhone('employee');
  await openTab(emma, 'My Shifts');
  const card = (state: string) => button(emma, new RegExp(`^11\\s*Thu.*${state}`));

  await test.step('a confirmation reaches the planner who comes back to the week', async () => {
    await card('Pending').tap();
    await button(emma, 'Confirm').tap();
    await expect.poll(() => db.Shift.get(shift.id)?.state).toBe('CONFIRMED');
    await back();
    await expect(card('Confirmed')).toBeVisible();
    // Time passes before Marcus leaves the Scheduler and returns, so his earlier view of the week
    // has aged by then.
    await setClock({ minutes: 6 });
    await openTab(marcus, 'Menu');
    await openTab(marcus, 'Scheduler');
    await expect(chip('Confirmed')).toBeVisible();
  });

  await test.step('a shift that is gone leads to its page once', async () => {
    // Removed straight from the database, so Emma's list still shows a card that leads nowhere.
    db.Shift.remove(db.Shift.get(shift.id)!);
    await card('Confirmed').tap();
    await expect(emma.getByText(/already deleted/)).toBeVisible();
    await back();
    await expect(button(emma, 'Filter')).toBeVisible();
    await expect(card('Confirmed')).toHaveCount(0);
  });
});
