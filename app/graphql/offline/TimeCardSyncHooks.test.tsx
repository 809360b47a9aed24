/*
 * Presses a small time clock that uses the real query and punch hooks against a sample server,
 * whose faults slow down or drop the mutation. Its one line of text joins the time card's state
 * with two marks: one for a punch that still has an optimistic id, one for a call that is still
 * running. The tests read the path of a punch from that text, first through the queue, then with
 * `noRetry` as a single attempt.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import { mount } from '#/testing/mount';
import type { Company } from '#server/core/company';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));

function TimeClock({ id, noRetry }: { id: string; noRetry?: boolean }) {
  const { item: timeCard } = TimeCardOperations.TimeCardNorkQuery.use({ id });
  const [send, sending] = TimeCardSyncHooks.useSyncTimeCardPunches(noRetry);
  const punch = () =>
    send({
      variables: {
        input: { punches: [{ timeCardId: id, atTime: new Date().toISOString(), punchType: 'CLOCK_IN' }] },
      },
    });
  // The time card starts without punches, so the first in the list is the one that the press has
  // made.
  const [last] = timeCard?.punches ?? [];
  return (
    <Text onPress={punch}>
      {timeCard?.state} {last?.id.startsWith('optimistic@') && 'not sent yet'} {sending && 'sending'}
    </Text>
  );
}

function makeTimeCard(company: Company): string {
  const { id: creatorId } = person(company.db, 'employee');
  const [workspace] = company.workspacesOf(person(company.db, 'employee'));
  const { db } = company.in(workspace?.id ?? '');
  const schedule = db.Schedule.list()[0];
  return db.TimeCard.add({
    shiftId: null,
    state: 'READY',
    startTime: null,
    endTime: null,
    timezone: 'UTC',
    totalDuration: 0,
    autoDeductedUnpaidBreakDuration: 0,
    note: null,
    hasWarning: false,
    creatorId,
    groupId: null,
    scheduleId: schedule?.id ?? null,
  }).id;
}

test('a punch shows at once, and again as the server has it; two quick taps are one', async () => {
  const company = createServer();
  const id = makeTimeCard(company);
  // The delay leaves time to see the punch while its id is still optimistic.
  company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'delay', delay: 300 });
  await mount(<TimeClock id={id} />, { as: 'employee', company });
  const button = await screen.findByText(/READY/);
  fireEvent.press(button);
  // Well within the 5 seconds in which the hook takes a second punch of the same type for a double
  // tap.
  fireEvent.press(button);
  await screen.findByText('CLOCKED_IN not sent yet sending');
  // A string has to match the whole text, so this waits until both marks are gone, while a pattern
  // such as /READY/ also matches a part.
  await screen.findByText('CLOCKED_IN');
  expect(company.db.TimeCard.get(id)?.state).toBe('CLOCKED_IN');
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a punch that is sent only once is taken back when it fails', async () => {
  const company = createServer();
  const id = makeTimeCard(company);
  // For half a second the optimistic answer shows. Then the failure takes it back, and the state
  // is READY again without a retry.
  company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'drop', delay: 500 });
  await mount(<TimeClock id={id} noRetry />, { as: 'employee', company });
  fireEvent.press(await screen.findByText(/READY/));
  await screen.findByText('CLOCKED_IN not sent yet sending');
  await screen.findByText(/READY/);
  await screen.findByText(/Check your internet connection/);
});
