/*
 * Tests how schedule mutations affect lists that are already on screen. Small components mount the
 * real hooks against a sample server and hand their mutate functions to the tests through module
 * variables. One test follows a schedule through creation and deletion in mounted lists; the
 * other, run once for each way, ends a membership and checks that the shifts remain.
 */
import { act, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { useState } from 'react';
import { Text } from 'react-native';
import {
  SchedulesNorkQuery,
  useCreateSchedule,
  useDeleteSchedule,
  useUpdateSchedule,
} from '#/features/company/ScheduleOperations';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { SchedulesNorkQuery as SharedSchedulesNorkQuery } from '#/graphql/SharedOperations';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

let create: ReturnType<typeof useCreateSchedule>[0];
let remove: ReturnType<typeof useDeleteSchedule>[0];

function Lists() {
  // Assigned during render, so the tests can call them only after mount.
  [create] = useCreateSchedule();
  [remove] = useDeleteSchedule();
  const lists = {
    settings: SchedulesNorkQuery.use({}),
    scheduler: SharedSchedulesNorkQuery.use({ filter: { scheduleIds: undefined } }),
    none: SharedSchedulesNorkQuery.use({ filter: { scheduleIds: [] } }),
  };
  // Shows only the last item's name, since a new schedule is expected at the end; an empty list
  // reads '-'.
  return Object.entries(lists).map(
    ([name, { items, loading }]) =>
      !loading && <Text key={name}>{`${name}: ${items.at(-1)?.name ?? '-'}`}</Text>,
  );
}

test('a new schedule ends the lists of all schedules, and a deleted one leaves them', async () => {
  const { company } = await mount(<Lists />, { as: 'owner' });
  for (const list of [/^settings/, /^scheduler/, /^none/]) await screen.findByText(list);

  await act(() => create({ variables: { input: { name: 'Annex' } } }));
  // The list filtered by no ids has to stay empty: undefined asks for all schedules, [] for none.
  for (const list of ['settings: Annex', 'scheduler: Annex', 'none: -']) await screen.findByText(list);

  const scheduleId = company.db.Schedule.find({ name: 'Annex' })!.id;
  await act(() => remove({ variables: { input: { scheduleId } } }));
  // The lookahead accepts a last name unless it starts with Annex.
  for (const list of [/^settings: (?!Annex)/, /^scheduler: (?!Annex)/]) await screen.findByText(list);
});

const useWaysOut = () => ({ schedule: useUpdateSchedule()[0], profile: UpdateUserNorkMutation.use()[0] });
let waysOut: ReturnType<typeof useWaysOut>;

function ComingShifts({ userId, scheduleId }: { userId: string; scheduleId: string }) {
  waysOut = useWaysOut();
  // Held in state because a new time on each render would change the filter and with it the
  // query's variables, so loading would start over.
  const [fromTime] = useState(() => addDays(new Date(), 1).toISOString());
  const filter = { userIds: [userId], scheduleIds: [scheduleId], fromTime };
  const { items, loading } = ShiftsNorkQuery.use({ filter });
  return !loading && <Text>{items.length > 0 ? 'planned' : 'free'}</Text>;
}

test.each(['schedule', 'profile'] as const)(
  'a change of the %s that ends a membership leaves the shifts',
  async (way) => {
    const company = createServer();
    const userId = person(company.db, 'employee').id;
    const scheduleId = company.db.Schedule.find({ name: 'Harbour Street' })!.id;
    await mount(<ComingShifts userId={userId} scheduleId={scheduleId} />, { as: 'owner', company });
    await screen.findByText('planned');
    await act(() =>
      way === 'schedule'
        ? waysOut.schedule({
            variables: { input: { scheduleId, schedulesUsers: [{ userId, _destroy: true }] } },
          })
        : waysOut.profile({ variables: { input: { userId, scheduleIds: [] } } }),
    );
    // Proves first that the membership did end; otherwise the unchanged list would say nothing.
    expect(company.db.ScheduleUser.find({ userId, scheduleId })).toBeUndefined();
    screen.getByText('planned');
    expect(company.db.Shift.find({ assigneeId: userId, scheduleId })).toBeDefined();
  },
);
