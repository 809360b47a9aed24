import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useContext } from 'react';
import { Button } from 'react-native';
import { HomeTabRefetchContext } from '#/features/home/HomeTabRefetchContext';
import { Nork__EnhancedHomeTab } from '#/features/home/Nork__EnhancedHomeTab';
import { Nork__HomeScreen } from '#/features/home/Nork__HomeScreen';
import { deviceFacts } from '#/platform/deviceFacts';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

const shown = () => screen.findByText('My Team', {}, { timeout: 15_000 });

test.each([
  ['payroll', true],
  ['employee', false],
] as const)('%s has no snapshot of today, and one of the week: %s', async (as, hasWeek) => {
  await mount(<Nork__HomeScreen />, { as });
  await shown();
  expect(screen.queryByText("Today's Snapshot")).not.toBeOnTheScreen();
  expect(screen.queryByText("This Week's Snapshot") !== null).toBe(hasWeek);
});

test('a schedule that could not be loaded is not called empty, and can be retried', async () => {
  const company = createServer();
  for (const operation of ['MyShiftsQuery', 'NextShiftsQuery'])
    company.faults.add({ operation, kind: 'error' });
  await mount(<Nork__HomeScreen />, { as: 'employee', company });
  await shown();
  expect(screen.queryByText(/don't have any scheduled shifts|Rest up/)).not.toBeOnTheScreen();
  expect(screen.getByText("Today's Tasks")).toBeOnTheScreen();
  expect(screen.getAllByText('Could not be loaded.')).not.toHaveLength(0);
  company.faults.clear();
  fireEvent.press(screen.getAllByText('Retry')[0]!);
  await waitFor(() => expect(screen.queryAllByText('Could not be loaded.')).toHaveLength(0));
});

function TimePasses() {
  const { setLastRefetchDataAt } = useContext(HomeTabRefetchContext.context);
  return (
    <Button title="Six minutes later" onPress={() => setLastRefetchDataAt(new Date(Date.now() - 360_000))} />
  );
}

test('a focused home refetches what is more than five minutes old', async () => {
  jest.spyOn(deviceFacts, 'getTotalMemory').mockResolvedValue(8 * 1024 ** 3);
  const company = createServer();
  await mount(
    <Nork__EnhancedHomeTab>
      <Nork__HomeScreen />
      <TimePasses />
    </Nork__EnhancedHomeTab>,
    { as: 'manager', company },
  );
  await screen.findByText('Requests for You', {}, { timeout: 15_000 });
  const [leave] = company.db.LeaveRequest.list({
    state: 'SUBMITTED',
    approverId: person(company.db, 'manager').id,
  });
  company.db.LeaveRequest.update(leave!, { reason: 'Changed meanwhile' });

  fireEvent.press(screen.getByText(/Six minutes later/i));
  await screen.findByText('Changed meanwhile', {}, { timeout: 15_000 });
});
