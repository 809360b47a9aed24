/*
 * Mounts the survey screen against a sample server and checks how far opening it puts off the next
 * survey, then walks through both pages up to the request for a rating.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { differenceInCalendarDays, subDays } from 'date-fns';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__OnboardingSurveyScreen } from '#/features/getting_started/survey/Nork__OnboardingSurveyScreen';
import { storeReview } from '#/platform/storeReview';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

afterEach(() => jest.restoreAllMocks());

// The ages lie on the limits: 6 is the last day of the shortest interval, 7 the first of the
// middle one and 30 the first of the longest.
test.each([
  [6, 2],
  [7, 12],
  [30, 24],
])('opened by a user of %i days, it comes again in %i', async (age, interval) => {
  const company = createServer();
  // The screen reads the clock a little later than this, so the user is at least the full number
  // of days old and never falls a day short.
  const now = new Date();
  company.db.User.update(person(company.db, 'employee'), { createdAt: subDays(now, age).toISOString() });
  await mount(<Nork__OnboardingSurveyScreen />, { as: 'employee', company });
  expect(differenceInCalendarDays(AppStoreSetup.getAppState().session.nextSurveyDate, now)).toBe(interval);
});

test('each page sends its answers once they are complete, and a happy person is asked for a rating', async () => {
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
  const request = jest.spyOn(storeReview, 'request').mockResolvedValue();
  const { company } = await mount(<Nork__OnboardingSurveyScreen />, { as: 'employee' });
  const answers = () => company.db.SurveyAnswer.list().map(({ answer }) => answer);

  await press('Submit');
  await screen.findByText('Please tell us how you feel');
  expect(screen.getByText('Please select at least one answer')).toBeOnTheScreen();
  // Schedule is pressed three times, on, off and on again, and so ends up behind Inbox in the
  // stored answer.
  for (const text of ['It was great', 'Schedule', 'Inbox', 'Schedule', 'Schedule']) await press(text);
  // The lost request proves that a failure doesn't turn the page; the second Submit then succeeds
  // without any answer being entered again.
  company.faults.add({ operation: 'AnswerSurveyMutation', kind: 'drop' });
  await press('Submit');
  await screen.findByText('Error');
  expect(screen.queryByText('Why do you feel that way?')).not.toBeOnTheScreen();
  await press('Submit');
  await screen.findByText('Why do you feel that way?');
  expect(answers()).toEqual(['good', 'inbox, schedule']);

  await press('It lacks the features I need');
  fireEvent.changeText(screen.getByPlaceholderText('Your thoughts'), 'Payroll ');
  await press('Submit');
  await screen.findByText('We appreciate your feedback!');
  // The first two entries belong to the first page. The space after 'Payroll' is kept as typed.
  expect(answers().slice(2)).toEqual(['lack_of_features', 'Payroll ']);
  // The request may come well after the thanks are shown, so this waits longer than the default
  // second.
  await waitFor(() => expect(request).toHaveBeenCalledTimes(1), { timeout: 10_000 });
});
