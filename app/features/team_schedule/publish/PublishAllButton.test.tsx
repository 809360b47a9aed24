/*
 * Tests publishing drafts from the floating button through the dialog to what is asked afterwards.
 * The helper sets up three drafts, opens the dialog as a manager and returns a way to read from
 * the database which of them have been published. The tests then cover the selection across
 * refetches and failures, the notice about people without an e-mail address, and the rule that at
 * most one question follows.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__ShiftsScheduleScreen_AWeekView as AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { storeReview } from '#/platform/storeReview';
import { emptyWeek } from '#/testing/emptyWeek';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

const review = jest.spyOn(storeReview, 'request').mockResolvedValue();
const canReview = jest.spyOn(storeReview, 'isAvailable');
// `mockClear` forgets the recorded calls but keeps the resolved value set above. Reviews are
// unavailable by default, so that they do not displace the other questions; a test that wants one
// turns them on itself.
beforeEach(() => {
  review.mockClear();
  canReview.mockResolvedValue(false);
});

/** Emma has one draft, and Walter, who has no e-mail address, two. */
async function openDialog(...before: AppAction[]) {
  const plan = emptyWeek();
  // The order matters: `published` answers in this order, with Emma's shift first.
  const shifts = [
    plan.addShift('employee', 9),
    plan.addShift('withoutEmail', 33),
    plan.addShift('withoutEmail', 57),
  ];
  await mount(<AWeekView week={plan.week} />, {
    ...plan,
    as: 'manager',
    before: [...plan.before, ...before],
  });
  await screen.findByText('Publish 3 draft shifts');
  // The same text stands on the floating button and, once the dialog is open, on the dialog's own
  // button.
  await press('Publish 3 draft shifts');
  return {
    ...plan,
    shifts,
    // Reads the database at the time of the call, so it can be used both before and after
    // publishing.
    published: () => shifts.map(({ id }) => plan.db.Shift.get(id)?.state !== 'DRAFT'),
  };
}

test('an unticked shift stays unticked through a refetch and a refusal, and stays a draft', async () => {
  const { company, addShift, published } = await openDialog();
  await press('Emma Castillo');
  await press('Notify only');
  // A fourth draft arrives while the dialog is open. Of four drafts all but Emma's are ticked, so
  // the dialog's button again says 3.
  addShift('withoutEmail', 81);
  await act(() => GraphqlClientSetup.client.refetchQueries({ include: ['ShiftsQuery'] }));
  // The heading of the new shift's day shows that the refetched list has reached the dialog.
  await screen.findByText('Thu, 10 Jun 2021');

  company.faults.add({ operation: 'PublishShiftsMutation', kind: 'refuse', message: 'Not today' });
  await press('Publish 3 draft shifts');
  await screen.findByText('Not today');
  expect(published()).toEqual([false, false, false]);
  // A refused attempt does not store the chosen type, though the dialog itself still remembers it.
  expect(AppStoreSetup.getAppState().scheduling.publishShiftType).toBe('NOTIFY_AND_REQUIRE_CONFIRMATION');

  // The floating button counts all four drafts. It shows a loading state while the request runs,
  // so the test waits until it is enabled.
  await waitFor(() => expect(screen.getByText('Publish 4 draft shifts')).toBeEnabled());
  await press('Publish 4 draft shifts');
  // Emma's shift is still unticked after reopening: three of the four are sent, and one draft
  // remains.
  await press('Publish 3 draft shifts');
  await screen.findByText('Shifts published');
  await screen.findByText('Publish 1 draft shift');
  expect(published()).toEqual([false, true, true]);
  expect(AppStoreSetup.getAppState().scheduling.publishShiftType).toBe('NOTIFY_ONLY');

  // Once, for all his shifts.
  await screen.findByText(/noticed that Walter Quinn is missing/);
  await press('Share Now');
  expect(navigate.ref.getCurrentRoute()?.name).toBe('SHARE_JOIN_CODE_SCREEN');
});

test('those whom no notification reaches are named also when a filter hides what was published', async () => {
  // With only drafts let through, the published shifts drop out of the list. The names must
  // therefore come from the answer to the mutation.
  await openDialog(AppAction.Scheduling.SetFilter({ shiftStates: ['DRAFT'] }));
  await press('Publish 3 draft shifts');
  await screen.findByText(/noticed that Walter Quinn is missing/);
});

test('after "Deselect all" only what is ticked counts, until the dialog is left', async () => {
  const { addShift } = await openDialog();
  await press('Deselect all');
  expect(screen.getByText('Publish 0 draft shifts')).toBeDisabled();
  await press('Emma Castillo');
  addShift('withoutEmail', 81);
  await act(() => GraphqlClientSetup.client.refetchQueries({ include: ['ShiftsQuery'] }));
  await screen.findByText('Thu, 10 Jun 2021');
  // The shift that arrived after "Deselect all" is not ticked, so Emma's remains the only one.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  await press('Cancel');
  await press('Publish 4 draft shifts');
  // Cancelling resets the selection, and on reopening all four drafts are ticked.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(4);
});

// In the first case Walter also lacks an address, yet the review goes first. The other two send no
// notification, so nobody is named, and the survey date decides: in 2999 it is not yet due and the
// permission is asked for, in 2020 it is due.
test.each([
  { type: 'Notify only', isReviewDue: true, surveyDate: '2020-01-01', followUp: 'review' },
  { type: 'No notification', isReviewDue: false, surveyDate: '2999-01-01', followUp: 'notifications' },
  { type: 'No notification', isReviewDue: false, surveyDate: '2020-01-01', followUp: 'survey' },
])(
  'publishing is followed by one question: $followUp',
  async ({ type, isReviewDue, surveyDate, followUp }) => {
    canReview.mockResolvedValue(isReviewDue);
    await openDialog(
      AppAction.Session.SetNextSurveyDate(surveyDate),
      AppAction.Session.SetNextInAppReviewDate('2020-01-01'),
    );
    await press(type);
    await press('Publish 3 draft shifts');
    // Collects the names of everything that has been asked, so that a second question would fail
    // the comparison as well as a wrong one.
    const asked = () =>
      Object.entries({
        review: review.mock.calls.length > 0,
        joinCode: screen.queryByText('Share Now'),
        notifications:
          AppStoreSetup.getAppState().notificationPermission.requestedEvents?.includes('publishShift'),
        survey: navigate.ref.getCurrentRoute()?.name === 'ONBOARDING_SURVEY_SCREEN',
      }).flatMap(([name, isAsked]) => (isAsked ? [name] : []));
    await waitFor(() => expect(asked()).toEqual([followUp]), { timeout: 10_000 });
  },
);
