/*
 * Chooses one person from the approvers that the server returns for leave requests. The query
 * takes no variables here, so the list is not searched, and its rows are drawn by the renderer
 * shared with the employee-with-setting picker. A press goes straight to select.
 */
import { Nork__EmployeeWithSettingSelectScreen } from '#/form/pickers/Nork__EmployeeWithSettingSelectScreen';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { LRApproversQuery, type LRApproversQueryVariables } from '#/form/pickers/people.generated';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

/**
 * A hook, so it may be called only while a component renders.
 */
const { useRenderPerson } = Nork__EmployeeWithSettingSelectScreen;

const LRApproversNorkableQuery = {
  Query: LRApproversQuery,
  // Gives undefined as long as there is no data.
  getQueryResult: (data: LRApproversQuery | undefined) => data?.leaveRequestApprovers,
};

const LRApproverSelectableQuery = {
  ...LRApproversNorkableQuery,
  // The id serves as the label below, so two approvers of the same name still have different
  // labels.
  makeVariables: (): LRApproversQueryVariables => ({}),
  Item: Selectable.ofRecords<User>(({ id }) => id),
};

const LRApproverSelectField = Nork__Form_RemoteDataSelectField.Make(LRApproverSelectableQuery);

/** Chooses who is told of a leave request, among those who may approve it. */
function LRApproverSelectScreen() {
  const { inputs, select } = usePickerScreen('LR_APPROVER_SELECT_SCREEN');
  const { title, value, allowNone, excludeCurrentUser } = inputs;
  usePickerHeader(title);
  // useRenderPerson is called within these props; keep this return free of conditions before it,
  // or the order of hooks would change between renders.
  return (
    <LRApproverSelectField.SingleSelect
      initialValue={value}
      value={value}
      allowNone={allowNone}
      searchable={false}
      renderItem={useRenderPerson(excludeCurrentUser)}
      onSelect={select}
      emptyComponent={
        <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent
          message={t('people_search_screen.no_search_results')}
        />
      }
    />
  );
}

export const Nork__LRApproverSelectScreen = Object.assign(LRApproverSelectScreen, {
  LRApproversNorkableQuery,
  LRApproverSelectableQuery,
  LRApproverSelectField,
});
