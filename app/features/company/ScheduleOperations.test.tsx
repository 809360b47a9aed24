import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  SchedulesNorkQuery,
  useCreateSchedule,
  useDeleteSchedule,
} from '#/features/company/ScheduleOperations';
import { SchedulesNorkQuery as SharedSchedulesNorkQuery } from '#/graphql/SharedOperations';
import { mount } from '#/testing/mount';

let create: ReturnType<typeof useCreateSchedule>[0];
let remove: ReturnType<typeof useDeleteSchedule>[0];

function Lists() {
  [create] = useCreateSchedule();
  [remove] = useDeleteSchedule();
  const lists = {
    settings: SchedulesNorkQuery.use({}),
    scheduler: SharedSchedulesNorkQuery.use({ filter: { scheduleIds: undefined } }),
    none: SharedSchedulesNorkQuery.use({ filter: { scheduleIds: [] } }),
  };
  return Object.entries(lists).map(
    ([name, { items, loading }]) =>
      !loading && <Text key={name}>{`${name}: ${items.at(-1)?.name ?? '-'}`}</Text>,
  );
}

test('a new schedule ends the lists of all schedules, and a deleted one leaves them', async () => {
  const { company } = await mount(<Lists />, { as: 'owner' });
  for (const list of [/^settings/, /^scheduler/, /^none/]) await screen.findByText(list);

  await act(() => create({ variables: { input: { name: 'Annex' } } }));
  for (const list of ['settings: Annex', 'scheduler: Annex', 'none: -']) await screen.findByText(list);

  const scheduleId = company.db.Schedule.find({ name: 'Annex' })!.id;
  await act(() => remove({ variables: { input: { scheduleId } } }));
  for (const list of [/^settings: (?!Annex)/, /^scheduler: (?!Annex)/]) await screen.findByText(list);
});
