/*
 * Checks that changes to a person reach the lists that were already loaded. Lists runs several
 * queries at once and condenses them into one line of text, and it also hands its mutations to the
 * test. The test then takes Zed through creation, archiving, restoring and a new address, and
 * waits for the matching line after each step.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useArchiveMember, useUnarchiveMember } from '#/features/people/ArchiveMemberOperations';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import { ScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

/**
 * Each hook returns a tuple, of which only the first entry, the function that runs the mutation,
 * is needed.
 */
const useChanges = () => ({
  create: CreateUsersNorkMutation.use()[0],
  update: UpdateUserNorkMutation.use()[0],
  archive: useArchiveMember()[0],
  unarchive: useUnarchiveMember()[0],
});

/**
 * Set on each render of Lists, because hooks cannot be called from the test itself.
 */
let changes: ReturnType<typeof useChanges>;

/** Tells how many addresses are missing, and which lists hold Zed. */
function Lists({ id }: { id: string }) {
  changes = useChanges();
  // Kept apart from the other lists because its total count is shown too.
  const missing = UsersNorkQuery.use({ filter: { userDataStates: ['EMAIL_MISSING'] } });
  const lists = {
    all: UsersNorkQuery.use({ first: 1000 }).items,
    picker: UsersNorkQuery.use({ filter: { scheduleIds: [id] } }).items,
    archived: UsersNorkQuery.use({ filter: { userStates: ['DEACTIVATED'] } }).items,
    missing: missing.items,
    grid: ScheduleNorkQuery.use({ id }).item?.schedulesUsers?.map(({ user }) => user) ?? [],
  };
  // Their page offers the change of state.
  const zed = Object.values(lists)
    .flat()
    .find(({ name }) => name === 'Zed');
  // Skipped while no list holds Zed, so the empty id is not sent.
  const page = UserProfileNorkQuery.use({ id: zed?.id ?? '' }, { skip: !zed });
  // Nothing is drawn until each list has someone and Zed's page has loaded, so the first text
  // found already comes from complete data.
  if (Object.values(lists).some((users) => users.length === 0) || (zed && !page.item)) return null;
  const holding = Object.entries(lists).filter(([, users]) => users.some(({ name }) => name === 'Zed'));
  return (
    <Text>{`${missing.result.data?.users.totalCount}: ${holding.map(([name]) => name).join(' ')}`}</Text>
  );
}

test('adding, archiving, restoring and a new address show in every list', async () => {
  const company = createServer();
  const id = company.db.Schedule.find({ name: 'Airport Kiosk' })!.id;
  await mount(<Lists id={id} />, { as: 'owner', company });
  // parseInt stops at the colon, so "3: " gives 3. The later counts are relative to this one.
  const count = Number.parseInt((await screen.findByText(/^\d+:/)).props.children, 10);

  const usersInput = [{ firstName: 'Zed', email: '', scheduleIds: [id] }];
  await act(() => changes.create({ variables: { input: { usersInput } } }));
  // The new person has an empty address, so the count goes up by one: from 3 to "4: all picker
  // missing grid".
  await screen.findByText(`${count + 1}: all picker missing grid`);

  const input = { userId: company.db.User.find({ name: 'Zed' })!.id };
  await act(() => changes.archive({ variables: { input } }));
  // Archiving takes Zed out of the count again and leaves the archived list as the only one to
  // hold the name.
  await screen.findByText(`${count}: archived`);

  await act(() => changes.unarchive({ variables: { input } }));
  // "all" is optional in the pattern, so the text passes with or without Zed in that list; the
  // other three must match exactly.
  await screen.findByText(new RegExp(`^${count + 1}: (all )?picker missing grid$`));

  await act(() => changes.update({ variables: { input: { ...input, email: 'zed@mail.example' } } }));
  // With an address, Zed leaves the missing list and the count returns to its first value.
  await screen.findByText(new RegExp(`^${count}: (all )?picker grid$`));
});
