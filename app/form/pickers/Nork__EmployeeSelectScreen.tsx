/*
 * Builds the paged list of users that the pickers of people share, and the screen that picks one
 * of them. UserSelectableQuery turns a keyword and schedule ids into the query's filter, and
 * usePeople supplies those ids together with the note and the empty text. The screen passes select
 * straight to the list, so a single tap reports the choice.
 */
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import type { Pickers } from '#/form/pickers/Pickers';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { User } from '#/graphql/fragments/users.generated';
import { UsersNorkableQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';

const UserSelectableQuery = {
  ...UsersNorkableQuery,
  // The ids are copied because they arrive as a readonly array. Undefined stays undefined, while
  // an empty array is truthy and is sent as an empty list.
  makeVariables: (keyword?: string, scheduleIds?: readonly string[]) => ({
    filter: { keyword, scheduleIds: scheduleIds && [...scheduleIds] },
  }),
  Item: Selectable.ofRecords<User>(({ id }) => id),
};

/** The list of all pickers of people. */
const UserSelectField = Nork__Form_RemoteDataSelectField.Make(UserSelectableQuery);

function renderUser({ name, avatarUrl }: Pick<User, 'name' | 'avatarUrl'>) {
  return <Nork__UI_UserRow name={name} avatarUrl={avatarUrl} fluid showAccessory={false} />;
}

type Restriction = Pick<Pickers['EMPLOYEES_SELECT_SCREEN']['inputs'], 'schedule' | 'type_' | 'note'>;

/** What the pickers of people have in common: whose people are listed, and what is said about it. */
function usePeople({ schedule, type_, note }: Restriction) {
  // Called even when a schedule makes its result unnecessary, because hooks must run in the same
  // order on each render.
  const buildScheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable();
  // Undefined without a schedule; a note from the caller, even an empty one, takes precedence.
  const scheduleNote = schedule && t('form.employee_select.of_schedule', { scheduleName: schedule.name });
  return {
    extraVariables: schedule ? [schedule.id] : buildScheduleIds(type_),
    note: note ?? scheduleNote,
    emptyComponent: (
      <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent
        message={t('people_search_screen.no_search_results')}
      />
    ),
  };
}

/** Chooses one employee for a form. */
function EmployeeSelectScreen() {
  const { inputs, select } = usePickerScreen('EMPLOYEE_SELECT_SCREEN');
  const { title, value, excludedUserIds = [], schedule, type_, allowNone, noneItemType } = inputs;
  usePickerHeader(title);

  // An undefined user is the "none" option, which noneItemType can turn into a row for everybody.
  // Null for an excluded user makes the list drop the row, so exclusion happens after loading and
  // not in the query.
  const renderItem = (user: User | undefined) => {
    if (user) return excludedUserIds.includes(user.id) ? null : renderUser(user);
    return noneItemType === 'all' ? <Nork__UI_UserRow.AllUsersRow /> : <Nork__UI_UserRow.NoneUserRow />;
  };
  // The same value serves twice: as initialValue it moves to the top of a list of more than 10, as
  // value it gets the mark.
  return (
    <UserSelectField.SingleSelect
      {...usePeople({ schedule, type_ })}
      initialValue={value}
      value={value}
      allowNone={allowNone}
      renderItem={renderItem}
      onSelect={select}
    />
  );
}

export const Nork__EmployeeSelectScreen = Object.assign(EmployeeSelectScreen, {
  UserSelectField,
  UserSelectableQuery,
  renderUser,
  usePeople,
});
