/*
 * Mounts the address screen against the in-memory test server, as an employee. One test goes
 * through a dropped query, a retry, a failed copy and a good one; the other asks for the address
 * of the whole schedule and is refused.
 */
import { screen } from '@testing-library/react-native';
import { Nork__ShiftScheduleIcalUrlScreen } from '#/features/schedule_views/calendar_address/Nork__ShiftScheduleIcalUrlScreen';
import { clipboard } from '#/platform/clipboard';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { createServer } from '#server/start';

afterEach(() => jest.restoreAllMocks());

test("after a retry the address of one's own shifts is copied, and only then called so", async () => {
  // The first copy reports failure and the later ones success.
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValueOnce(false).mockResolvedValue(true);
  const company = createServer();
  company.faults.add({ operation: 'ScheduleIcalUrlQuery', kind: 'drop' });
  await mount(<Nork__ShiftScheduleIcalUrlScreen />, { as: 'employee', company });
  await screen.findByText('Retry');
  await press('Retry');
  const url = (await screen.findByText(/\.ics$/)).props.children;

  await press(url);
  await screen.findByText('Error');
  expect(screen.queryByText('Copied')).not.toBeOnTheScreen();
  await press(url);
  await screen.findByText('Copied');
  expect(copy).toHaveBeenLastCalledWith(url);
  // "Copied" stands for 1500 ms, longer than the second that a `find` query waits by default,
  // hence the longer timeout.
  await screen.findByText('Tap to copy', {}, { timeout: 10_000 });
});

test('only managers get the address of the whole schedule', async () => {
  const { company } = await mount(<Nork__ShiftScheduleIcalUrlScreen />, {
    as: 'employee',
    params: { smso: false },
  });
  await screen.findByText('Retry');
  // The refusal must also leave no feed behind in the database.
  expect(company.db.CalendarFeed.list()).toEqual([]);
});
