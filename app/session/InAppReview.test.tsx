/*
 * Checks when a rating dialog is due and what asking for it leaves behind, with the store's
 * dialog, analytics and crash reports spied on. Both tests run the hooks against the one shared
 * app store, so each dispatches its own next date first. The clock stands still, which makes the
 * computed dates exact.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { analytics } from '#/platform/analytics';
import { crashReports } from '#/platform/crashReports';
import { storeReview } from '#/platform/storeReview';
import { InAppReview } from '#/session/InAppReview';
import { SessionDefaults } from '#/session/SessionDefaults';
import { KitProviders } from '#/testing/KitProviders';

const isAvailable = jest.spyOn(storeReview, 'isAvailable');
const request = jest.spyOn(storeReview, 'request');
const logEvent = jest.spyOn(analytics, 'logEvent');
const report = jest.spyOn(crashReports, 'report').mockImplementation(() => {});

const { store, getAppState } = AppStoreSetup;
const { SetNextInAppReviewDate, SetWorkspace } = AppAction.Session;
const getNextDate = () => getAppState().session.nextInAppReviewDate;

beforeEach(() => {
  // In Auckland it is the 6th already.
  jest.useFakeTimers({
    now: new Date('2024-05-05T20:00:00Z'),
    doNotFake: ['setImmediate', 'queueMicrotask'],
  });
  // This forgets calls but keeps implementations, so availability must be set again after a row
  // that made it false.
  jest.clearAllMocks();
  isAvailable.mockResolvedValue(true);
  store.dispatch(SetWorkspace({ ...SessionDefaults.defaultWorkspace, timezone: 'Pacific/Auckland' }));
});
afterEach(() => jest.useRealTimers());

// Days count, not hours: 11:00Z is 23:00 on the 6th in Auckland, still today, while 12:30Z is
// 00:30 on the 7th.
test.each([
  ['2024-05-05T01:00:00.000Z', true, true],
  ['2024-05-06T11:00:00.000Z', true, true],
  ['2024-05-06T12:30:00.000Z', true, false],
  ['2024-05-05T01:00:00.000Z', false, false],
])('a review held back until %s, possible: %s, is due: %s', async (date, possible, isDue) => {
  isAvailable.mockResolvedValue(possible);
  store.dispatch(SetNextInAppReviewDate(date));
  const { result } = renderHook(InAppReview.useShouldAskForInAppReview, { wrapper: KitProviders });
  // Availability comes from a promise, so the first render says no even when a review is due.
  expect(result.current).toBe(false);
  await act(async () => {});
  expect(result.current).toBe(isDue);
});

test('a screen that closes asks once for a review that was due, and a failure holds nothing back', async () => {
  const visit = async () => {
    const { unmount } = renderHook(InAppReview.useAskForInAppReviewOnUnmounted, { wrapper: KitProviders });
    unmount();
    await act(async () => {});
  };
  store.dispatch(SetNextInAppReviewDate('2024-05-01T00:00:00.000Z'));
  request.mockRejectedValueOnce(new Error('The store is busy'));
  await visit();
  // The failed request returns before the date is moved, so the next visit is due again.
  expect([getNextDate(), report.mock.calls.length]).toEqual(['2024-05-01T00:00:00.000Z', 1]);

  request.mockResolvedValue();
  await visit();
  await waitFor(() => expect(getNextDate()).toBe('2024-07-05T20:00:00.000Z'));
  // The date now lies two months ahead, so this third visit adds no request.
  await visit();
  expect(request).toHaveBeenCalledTimes(2);
  expect(logEvent.mock.calls.map(([event]) => event)).toEqual([
    'showInAppReviewFailed',
    'showInAppReviewSuccess',
  ]);
});
