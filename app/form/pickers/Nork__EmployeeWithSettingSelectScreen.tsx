/*
 * Offers the same single choice as Nork__EmployeeSelectScreen, but over a query whose records are
 * of the type UserWithSetting. The filter variables, the drawing of a row and usePeople are
 * borrowed from there, so both pickers search and restrict alike. useRenderPerson adds the choice
 * of leaving out the signed-in user.
 */
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { UsersWithSettingQuery } from '#/form/pickers/people.generated';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { UserWithSetting } from '#/graphql/fragments/users.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';

const { UserSelectableQuery, renderUser, usePeople } = Nork__EmployeeSelectScreen;

/**
 * Has no makeFetchMoreVariables, so further pages repeat the same variables from the last cursor
 * on.
 */
const UsersWithSettingNorkableQuery = {
  Query: UsersWithSettingQuery,
  getQueryResult: (data: UsersWithSettingQuery | undefined) => data?.users,
};

const UsersWithSettingSelectableQuery = {
  ...UsersWithSettingNorkableQuery,
  makeVariables: UserSelectableQuery.makeVariables,
  Item: Selectable.ofRecords<UserWithSetting>(({ id }) => id),
};

/**
 * Made once at module level: Make creates new component types, and calling it during a render
 * would remount the list and lose its keyword.
 */
const UserWithSettingSelectField = Nork__Form_RemoteDataSelectField.Make(UsersWithSettingSelectableQuery);

/** Draws the people of a picker, or all of them but who is signed in. */
function useRenderPerson(excludeCurrentUser = false) {
  const currentUser = CurrentUserHooks.useCurrentUser();
  return (person: Pick<UserWithSetting, 'id' | 'name' | 'avatarUrl'> | undefined) => {
    // The "none" option comes without a person, so it must be handled before the id is read.
    if (!person) return <Nork__UI_UserRow.AllUsersRow />;
    // Null takes the row out of the list, though the query still returns the person.
    if (excludeCurrentUser && person.id === currentUser.id) return null;
    return renderUser(person);
  };
}

/** Chooses one employee for a form that needs to know how long they usually work. */
function EmployeeWithSettingSelectScreen() {
  const { inputs, select } = usePickerScreen('EMPLOYEE_WITH_SETTING_SELECT_SCREEN');
  const { title, value, allowNone, excludeCurrentUser, type_ } = inputs;
  usePickerHeader(title);
  // useRenderPerson is a hook although it is called among the props, so no early return may be put
  // before this one.
  return (
    <UserWithSettingSelectField.SingleSelect
      {...usePeople({ type_ })}
      initialValue={value}
      value={value}
      allowNone={allowNone}
      renderItem={useRenderPerson(excludeCurrentUser)}
      onSelect={select}
    />
  );
}

export const Nork__EmployeeWithSettingSelectScreen = Object.assign(EmployeeWithSettingSelectScreen, {
  UsersWithSettingNorkableQuery,
  UsersWithSettingSelectableQuery,
  UserWithSettingSelectField,
  useRenderPerson,
});
