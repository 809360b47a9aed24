/*
 * Runs the hooks for device, readings and preferences against spied platform modules, so that each
 * test decides what the phone answers. The spies on reports, permission and Wi-Fi are shared by
 * the whole file, and `beforeEach` clears the calls that are counted and grants the location
 * again. Hooks that answer late are checked twice: once right after rendering, for their starting
 * value, and again when the promise has settled.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Alert } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { PreferenceHooks } from '#/core/PreferenceHooks';
import { ReadingHooks } from '#/core/ReadingHooks';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { SessionState } from '#/core/store/SessionSlice';
import { crashReports } from '#/platform/crashReports';
import { deviceFacts } from '#/platform/deviceFacts';
import { type Permission, permissions } from '#/platform/permissions';
import { type Position, position } from '#/platform/position';
import { wifi } from '#/platform/wifi';

const report = jest.spyOn(crashReports, 'report').mockImplementation(() => {});
jest.spyOn(console, 'log').mockImplementation(() => {});
const requestLocation = jest.spyOn(permissions, 'requestLocation');
const readWifi = jest.spyOn(wifi, 'read');

// `mockClear` forgets the calls but keeps the implementation, so `report` stays silent. The
// permission must be set again because the table below leaves its last value behind.
beforeEach(() => {
  report.mockClear();
  readWifi.mockClear();
  requestLocation.mockResolvedValue('granted');
});

test.each<[permission: Permission, network: 'known' | 'none' | 'failed', kind: string]>([
  ['granted', 'known', 'Available'],
  ['limited', 'known', 'Available'],
  ['granted', 'none', 'NotAvailable'],
  ['granted', 'failed', 'NotAvailable'],
  ['denied', 'known', 'PermissionDenied'],
  ['blocked', 'known', 'PermissionDenied'],
  ['unavailable', 'known', 'NotAvailable'],
])('with the location %s and the Wi-Fi network %s the reading is %s', async (permission, network, kind) => {
  requestLocation.mockResolvedValue(permission);
  readWifi.mockImplementation(async () => {
    if (network === 'failed') throw new Error('No answer');
    return network === 'known' ? { ssid: 'Café', bssid: '3C:84:6A:10:22:9F' } : undefined;
  });
  const { result } = renderHook(() => ReadingHooks.useCurrentWifi());
  // Nothing has been awaited yet, so this sees the state before the permission is answered.
  expect(result.current[0].kind).toBe('NotReady');
  await waitFor(() => expect(result.current[0].kind).toBe(kind));
  // The network may be read only once the location is granted, fully or limited; otherwise the
  // result must come without touching the Wi-Fi.
  expect(readWifi).toHaveBeenCalledTimes(permission === 'granted' || permission === 'limited' ? 1 : 0);
});

test('a position may come late, moves with the phone, and can be asked for again', async () => {
  // Holds the callback that the hook gives to `watch`, so the test can move the phone itself.
  let move = (_: Position) => {};
  const stop = jest.fn();
  jest.spyOn(position, 'get').mockRejectedValue(new Error('No position within 20000 ms'));
  jest.spyOn(position, 'watch').mockImplementation((onPosition) => {
    move = onPosition;
    return stop;
  });
  const { result, unmount } = renderHook(() => ReadingHooks.useCurrentLocation());
  await waitFor(() => expect(result.current[0]).toEqual({ kind: 'NotAvailable' }));
  // The failed first request is reported once, yet the watch goes on and can still replace
  // `NotAvailable` with a position.
  expect(report).toHaveBeenCalledTimes(1);
  act(() => move({ lat: 1, long: 2 }));
  expect(result.current[0]).toEqual({ kind: 'Available', lat: 1, long: 2 });

  // Asking again ends the first watch and begins anew at `NotReady`; unmounting then ends the
  // second watch, which makes two stops.
  act(() => result.current[1]());
  expect([result.current[0].kind, stop.mock.calls.length]).toEqual(['NotReady', 1]);
  await waitFor(() => expect(result.current[0].kind).toBe('NotAvailable'));
  unmount();
  expect(stop).toHaveBeenCalledTimes(2);
});

test('a confirmation offers to confirm first, and going back is to cancel', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const { result } = renderHook(() => DeviceHooks.useConfirmation());
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  result.current({ message: 'Sure?', onConfirm, onCancel });
  const [title, message, buttons, options] = show.mock.calls[0] ?? [];
  expect([title, message, buttons?.map(({ text }) => text)]).toEqual(['', 'Sure?', ['Confirm', 'Cancel']]);
  buttons?.[0]?.onPress?.();
  // `confirm` passes no options itself, so this handler comes from the platform's alert, which
  // must lead going back to `onCancel`.
  options?.onDismiss?.();
  expect([onConfirm.mock.calls.length, onCancel.mock.calls.length]).toEqual([1, 1]);
});

test('a phone counts as slow up to 4 GiB, and until it has answered', async () => {
  const isSlow = async (answer: Promise<number>) => {
    jest.spyOn(deviceFacts, 'getTotalMemory').mockReturnValue(answer);
    const { result } = renderHook(() => DeviceHooks.useIsSlowDevice());
    expect(result.current).toBe(true);
    // Waits inside `act` until the answer has reached the hook's state. The rejection is swallowed
    // here, as only the hook's own handling matters.
    await act(async () => void (await answer.catch(() => {})));
    return result.current;
  };
  // 4 × 1024³ bytes are exactly 4 GiB, and the limit itself still counts as slow; 6 GiB don't. A
  // failed answer leaves the starting value, true.
  expect(await isSlow(Promise.resolve(4 * 1024 ** 3))).toBe(true);
  expect(await isSlow(Promise.resolve(6 * 1024 ** 3))).toBe(false);
  expect(await isSlow(Promise.reject(new Error('No answer')))).toBe(true);
});

test("the pull's indicator shows until what it started has ended", async () => {
  const refetch = jest.fn((): unknown => undefined);
  const { result, rerender } = renderHook(
    (loading: boolean) => DeviceHooks.usePullToRefresh(refetch, loading),
    {
      initialProps: false,
    },
  );
  // This refetch returns no promise, so only the loading flag can end the indicator: it must rise
  // to true and fall again.
  act(() => void result.current[0]());
  expect(result.current[1]).toBe(true);
  rerender(true);
  expect(result.current[1]).toBe(true);
  rerender(false);
  expect(result.current[1]).toBe(false);

  // Here the flag never changes, so the end must come from the rejected promise itself.
  refetch.mockImplementation(() => Promise.reject(new Error('Offline')));
  await act(async () => void (result.current[0]() as Promise<void>).catch(() => {}));
  expect(result.current[1]).toBe(false);
});

// Tokyo is nine hours ahead of UTC. In the first row 14:30 is 23:30 on 5 March and now is 00:30 on
// the 6th, so it is due. In the second the survey falls on the 6th at 00:10 while now is still the
// 5th, 23:50, though UTC has the same day for both. In the third both are on the 6th.
test.each([
  ['2024-03-05T14:30:00Z', '2024-03-05T15:30:00Z', true],
  ['2024-03-05T15:10:00Z', '2024-03-05T14:50:00Z', false],
  ['2024-03-05T15:10:00Z', '2024-03-06T14:50:00Z', true],
])("a survey of %s at %s, by the workspace's clock in Tokyo: %s", (surveyDate, now, isDue) => {
  // The clock must stand before the hook renders and asks for today.
  jest.useFakeTimers({ now: new Date(now) });
  const { createStore, defaultState, AppStore } = AppStoreSetup;
  const store = createStore(defaultState);
  const workspace = { id: 'workspace1', timezone: 'Asia/Tokyo' } as SessionState['workspace'];
  store.dispatch(AppAction.Session.SetWorkspace(workspace));
  store.dispatch(AppAction.Session.SetNextSurveyDate(surveyDate));
  const wrapper = ({ children }: PropsWithChildren) => (
    <AppStore.Provider store={store}>{children}</AppStore.Provider>
  );
  expect(renderHook(() => PreferenceHooks.useShouldShowSurvey(), { wrapper }).result.current).toBe(isDue);
  jest.useRealTimers();
});
