/*
 * Fills a workspace with twenty more people, blocks every PNG while the list first opens, then
 * lets them through and scrolls away and back. Screenshots of three rows before and after tell
 * whether the photos were asked for again.
 */
import { addMember, addUser } from '#server/rules/members';
import { sampleWorkspace } from '#server/sample/workspaces';
import { expect, openTab, settle, swipe, test } from './fixtures';

test('photos that could not be loaded are tried again when their row comes back into sight', async ({
  app,
  company,
  signIn,
}) => {
  const { db, workspace } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  // So many that the grid reuses its rows.
  for (let number = 1; number <= 20; number++) {
    const [firstName, lastName] = ['Worker', `${number}`];
    const names = { firstName, lastName, name: `Worker ${number}`, email: `worker${number}@factory.example` };
    addMember({ db }, addUser(db, { ...names, phoneNumber: null, timezone: workspace.timezone }));
  }
  await signIn('owner');
  await openTab(app, 'Menu');
  await app.route('**/*.png', (route) => route.abort());
  await app.getByTestId('WORKSPACE_SCREEN').getByText('My Team').tap();
  await app.getByRole('dialog').getByText('Cancel').tap();

  const screen = app.getByTestId('PEOPLE_SCREEN');
  // Swipes until the whole name is in view. The short timeout of 100 ms makes a miss lead quickly
  // to the next swipe.
  const swipeTo = (name: string, direction: 'up' | 'down') =>
    expect(async () => {
      await swipe(screen, direction, 300);
      await expect(screen.getByText(name)).toBeInViewport({ ratio: 1, timeout: 100 });
    }).toPass();
  const look = () =>
    Promise.all(
      ['Helen', 'Marcus', 'Sofia'].map((name) => screen.getByRole('button', { name }).screenshot()),
    );
  // Taken while photos are blocked, these pictures are the measure: later each of the three tiles
  // has to differ from its own.
  await settle(app);
  const identicons = await look();
  await app.unroute('**/*.png');
  await swipeTo('Worker 20', 'up');
  await swipeTo('Marcus Reed', 'down');
  await expect
    .poll(async () => (await look()).map((tile, index) => tile.equals(identicons[index]!)))
    .toEqual([false, false, false]);
});
