/*
 * Edits an existing position. useEditForm starts from the stored record, and on Save the input
 * goes to PositionChanges.useSave. Success closes the form and opens the details with the position
 * that came back.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { GroupForm } from '#/features/people/positions/form/GroupForm';
import { Nork__GroupFormView } from '#/features/people/positions/form/Nork__GroupFormView';
import { FullGroupsNorkQuery } from '#/features/people/positions/GroupOperations';
import { PositionChanges } from '#/features/people/positions/PositionChanges';
import { Edits } from '#/form/engine/Edits';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { FullGroup } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditGroupScreen() {
  const stored = useNewestRecord(FullGroup, useRouteParams<'COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN'>().group);
  const save = PositionChanges.useSave();
  const form = useEditForm(GroupForm, stored, {
    toInput: ({ name, color, users }) => ({ name, color, users }),
    lists: { users: Edits.byId },
    // Finds the position by its id in the full list; the result is undefined when the list is
    // missing or does not hold it.
    readNewest: (read) =>
      read(FullGroupsNorkQuery.Query, {}, ({ groups }) =>
        groups?.workspaceGroups?.find(({ id }) => id === stored.id),
      ),
    async save(_, close, { input }) {
      // A shorthand method does not bind its own name, so this calls the outer `save` and not
      // itself.
      const group = await save(stored.id, input);
      // The banner has been shown by now; returning without `close` leaves the form open.
      if (!group) return;
      close(() => navigate('COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN', { group }));
      FlashMessage.showSuccessMessage('updated', 1, t('position'));
    },
  });
  return <Nork__GroupFormView form={form} />;
}
