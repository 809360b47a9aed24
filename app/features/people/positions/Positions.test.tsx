/*
 * Renders the position screens against a sample server and follows an edit, a creation and a
 * deletion into the lists that show positions elsewhere. Each test builds its own company with
 * withOnePosition, mounts a screen and waits for the expected texts. A fault added to the company
 * refuses a mutation once, so a test can go through the refusal first and the success after it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__GroupDetailsScreen } from '#/features/people/positions/details/Nork__GroupDetailsScreen';
import { Nork__EditGroupScreen } from '#/features/people/positions/form/Nork__EditGroupScreen';
import { Nork__NewGroupScreen } from '#/features/people/positions/form/Nork__NewGroupScreen';
import { Nork__GroupsScreen } from '#/features/people/positions/list/Nork__GroupsScreen';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import { FullGroup } from '#/graphql/fragments/groups.generated';
import { User } from '#/graphql/fragments/users.generated';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { prepareScreen } from '#server/sample/screens';
import { createServer } from '#server/start';

/** The sample company with one position, which Leo holds. */
function withOnePosition() {
  const company = createServer();
  const { params } = prepareScreen(company, {
    route: 'PROFILE_SCREEN',
    as: 'owner',
    params({ db, person, read }) {
      // Archiving and emptying the sample's own positions leaves Usher as the only one in use, so
      // the expected texts can be exact.
      for (const group of db.Group.list()) db.Group.update(group, { archived: true, userIds: [] });
      const usher = db.Group.add({
        name: 'Usher',
        color: '#CD5C5C',
        userIds: [person('contractor').id],
        archived: false,
      });
      return { group: read(FullGroup, usher), employee: read(User, person('employee')) };
    },
  });
  const { group, employee: emma } = params as { group: FullGroup; employee: User };
  // Without a birthday, the 🎂 of personCaption cannot depend on the day the tests run. Usher has a
  // single member, so the first user is Leo.
  return { company, group, emma: { ...emma, birthday: null }, leo: group.users[0]! };
}

/**
 * Missing, null and empty lists all become "-", so a list that is still loading looks like an
 * empty one. Two positions give "Usher,Guide".
 */
const names = (groups?: readonly { name: string }[] | null) => groups?.map(({ name }) => name).join() || '-';

/** What a picker and a profile show elsewhere: all positions, the person's own, and those of the profile. */
function Elsewhere({ user: { id, name } }: { user: User }) {
  const { item } = GroupsNorkQuery.use({ filter: { userId: id } });
  const { item: profile } = UserProfileNorkQuery.use({ id });
  const lists = [item?.workspaceGroups, item?.userGroups, profile?.groups];
  return <Nork__UI_Text.Body>{`${name}: ${lists.map(names).join(' | ')}`}</Nork__UI_Text.Body>;
}

/**
 * Lets a query match elements hidden from accessibility too. In a check that a text is absent,
 * this makes the check stricter.
 */
const hidden = { includeHiddenElements: true };
const route = () => navigate.ref.getCurrentRoute()?.name;

// Presses the first button of an alert as soon as it is shown, so a deletion goes ahead without a
// dialog.
beforeEach(() => {
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});

test('an edit is checked, survives a refusal, and then shows in every list', async () => {
  const { company, group, emma, leo } = withOnePosition();
  await mount(
    <>
      <Nork__EditGroupScreen />
      <Elsewhere user={emma} />
      <Elsewhere user={leo} />
    </>,
    { as: 'owner', company, params: { group } },
  );
  await screen.findByText('Leo Ferrari: Usher | Usher | Usher');
  const name = screen.getByDisplayValue('Usher');
  fireEvent.changeText(name, '');
  await press('Save');
  expect(screen.getByText('Please enter a name')).toBeOnTheScreen();

  fireEvent.changeText(name, 'Guide');
  await pick('+ Add more', [emma]);
  // Refuses the first request only. The form must keep its input, since the second Save is pressed
  // without typing "Guide" or picking Emma again.
  company.faults.add({ operation: 'UpdateGroupMutation', kind: 'refuse', message: 'Not now' });
  await press('Save');
  await screen.findByText('Not now');
  // The button is in its loading state while the form submits; waiting for the label keeps the
  // second press from coming too early.
  await screen.findByText('Save');
  await press('Save');
  await screen.findByText('Emma Castillo: Guide | Guide | Guide', hidden);
  // The pick left Emma as the only member: Leo still sees the position among all, but no longer
  // holds one.
  await screen.findByText('Leo Ferrari: Guide | - | -', hidden);
  await waitFor(() => expect(route()).toBe('COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN'));
});

test('a new position is stored once, also when its members join only at the second try', async () => {
  const { company, emma } = withOnePosition();
  await mount(
    <>
      <Nork__NewGroupScreen />
      <Elsewhere user={emma} />
    </>,
    { as: 'owner', company },
  );
  await screen.findByText('Emma Castillo: Usher | - | -');
  fireEvent.changeText(screen.getByPlaceholderText(/name/i), 'Guide');
  await pick('+ Add', [emma]);
  // The creation passes and only the joining of Emma is refused, so the position already exists at
  // the second Save.
  company.faults.add({ operation: 'UpdateGroupMutation', kind: 'refuse', message: 'Not now' });
  await press('Save');
  await screen.findByText('Not now');
  await screen.findByText('Save');
  await press('Save');
  await screen.findByText('Position created');
  await screen.findByText('Emma Castillo: Usher,Guide | Guide | Guide');
  // toMatchObject compares the length of arrays as well, so a second "Guide" would fail here.
  expect(company.db.Group.list({ name: 'Guide' })).toMatchObject([{ userIds: [emma.id] }]);
});

test('a swiped position stays when the deletion fails, and otherwise leaves every list', async () => {
  const { company, leo } = withOnePosition();
  await mount(
    <>
      <Nork__GroupsScreen />
      <Elsewhere user={leo} />
    </>,
    { as: 'owner', company },
  );
  await screen.findByText('1 person');
  await screen.findByText('Leo Ferrari: Usher | Usher | Usher');
  company.faults.add({ operation: 'DestroyGroupMutation', kind: 'refuse', message: 'Not now' });
  fireEvent.press(screen.getByLabelText('Actions'));
  await screen.findByText('Not now');

  // The row has to come back after the refusal, hence a find, which waits, instead of a get.
  fireEvent.press(await screen.findByLabelText('Actions'));
  await screen.findByText('Position deleted');
  await screen.findByText('Leo Ferrari: - | - | -');
  expect(screen.queryByText('Usher', hidden)).not.toBeOnTheScreen();
});

test('the details delete a position, for those who may', async () => {
  const { company, group } = withOnePosition();
  await mount(<Nork__GroupDetailsScreen />, { as: 'employee', company, params: { group } });
  // Waiting for a member shows that the screen is drawn; before that, a missing menu would prove
  // nothing.
  await screen.findByText('Leo Ferrari');
  expect(screen.queryByLabelText('More options')).not.toBeOnTheScreen();
  screen.unmount();

  await mount(<Nork__GroupDetailsScreen />, { as: 'owner', company, params: { group } });
  // Puts the position into the scheduler's filter, so that the deletion has a copy to clear.
  // `void` makes the callback return undefined, so act gets no value from the dispatch.
  act(() => void AppStoreSetup.store.dispatch(AppAction.Scheduling.SetFilter({ group })));
  fireEvent.press(await screen.findByLabelText('More options'));
  await screen.findByText('Delete Position');
  await press('Delete Position');
  await waitFor(() => expect(route()).toBe('COMPANY_MANAGEMENT_GROUPS_SCREEN'));
  // The server keeps a deleted position as a record and only marks it archived.
  expect(company.db.Group.get(group.id)?.archived).toBe(true);
  // The deletion dispatches a filter whose group is undefined; with nothing else in it, the store
  // is expected to hold no filter at all.
  expect(AppStoreSetup.getAppState().scheduling.filter).toBeUndefined();
});
