/*
 * Mounts the row with a stored count and time of earlier showings, and checks whether the notice
 * opens and what closing it stores.
 */
import { screen } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__PeopleScreen_PeopleTab_MissingInfoEmployees as MissingInfoEmployees } from '#/features/people/Nork__PeopleScreen_PeopleTab_MissingInfoEmployees';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

/**
 * Gives null instead of throwing, since one case expects no notice.
 */
const notice = () => screen.queryByText(/^Missing Email Address/);

// The last two cases differ only in the count: after three showings it stays away.
test.each([
  [0, undefined, true],
  [1, 'no date', true],
  [2, '2020-01-01T10:00:00.000Z', true],
  [3, '2020-01-01T10:00:00.000Z', false],
])('shown %i times, last at %s: the notice comes once more: %s', async (count, lastShownAt, comes) => {
  await mount(<MissingInfoEmployees onPress={() => {}} />, {
    as: 'owner',
    before: [AppAction.Walkthrough.SetJoinCodeWalkthrough([count, lastShownAt])],
  });
  // Waits for the row first; before that, a missing notice would prove nothing.
  await screen.findByText(/^\d+ team members? (is missing an email|are missing emails)$/);
  expect(notice() !== null).toBe(comes);
  if (!comes) return;
  await press('Cancel');
  expect(notice()).not.toBeOnTheScreen();
  expect(AppStoreSetup.getAppState().walkthrough.joinCodeWalkthrough[0]).toBe(count + 1);
});
