/*
 * Times the people grid of a workspace that is first filled up to 200 active members. Once the
 * grid is open, it is scrolled while its pages still arrive, then moved on until the last person
 * added is visible, and at last scrolled back with everything loaded. The two scrolls can't change
 * places, since the first one needs pages that are still to come.
 */
import type { Company } from '#server/core/company';
import { addMember, addUser } from '#server/rules/members';
import { sampleWorkspace } from '#server/sample/workspaces';
import type { Row } from '../bench';
import { withPhone } from './harness';

const people = 200;
/** Nearly to the last row. */
const distance = 7500;

/** Fills the workspace up. Every second person has one of the sample photos. */
function prepare(company: Company) {
  const { db, workspace } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const photos = company.db.User.list().flatMap(({ avatarUrl }) => avatarUrl ?? []);
  // Counting starts at the members who are there already: with 12 of them, Worker 12 is the first
  // added and Worker 199 the last, the one that `run` looks for.
  for (let number = db.Membership.list({ state: 'ACTIVE' }).length; number < people; number++) {
    const user = addUser(db, {
      firstName: 'Worker',
      lastName: `${number}`,
      name: `Worker ${number}`,
      email: `worker${number}@factory.example`,
      phoneNumber: null,
      timezone: workspace.timezone,
    });
    if (number % 2) company.db.User.update(user, { avatarUrl: photos[number % photos.length] });
    addMember({ db }, user, { scheduleIds: [] });
  }
}

export const run = (): Promise<Row[]> =>
  withPhone({ prepare }, async ({ page, signIn, time, scroll }) => {
    await signIn('owner');
    // The tour of the week may lie over it by now.
    await page.getByRole('tab', { name: 'Menu' }).dispatchEvent('click');
    const wayIn = page.getByTestId('WORKSPACE_SCREEN').getByText('My Team');
    await wayIn.waitFor();
    const screen = page.getByTestId('PEOPLE_SCREEN');
    const opening = await time(() => wayIn.click(), screen.getByText('Helen Marsh (You)'));
    // The notice about members without an e-mail address.
    await page.getByRole('dialog').getByText('Cancel').click();
    await page.waitForTimeout(3000);

    const withPages = await scroll(screen, distance);
    const last = screen.getByText(`Worker ${people - 1}`);
    // `isVisible` answers at once instead of waiting, so each turn scrolls on and leaves half a
    // second for a page to arrive.
    for (let turn = 0; turn < 60 && !(await last.isVisible()); turn++) {
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, 1000);
      await page.waitForTimeout(500);
    }
    await page.waitForTimeout(3000);
    const loaded = await scroll(screen, -distance);
    return [
      {
        name: 'The people grid, 200 people: from the tap to tiles',
        value: `${Math.round(opening.elapsed)} ms`,
      },
      { name: '  frames over 25 ms while scrolling, with pages arriving', value: withPages },
      { name: '  with all pages loaded', value: loaded },
    ];
  });
