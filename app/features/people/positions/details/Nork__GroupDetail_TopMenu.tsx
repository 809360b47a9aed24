/*
 * Builds the menu of the details screen, with one item to edit the position and one to delete it.
 * Deleting asks first, then runs the mutation while the menu stays open with the item loading, and
 * closes the menu only on success.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { PositionChanges } from '#/features/people/positions/PositionChanges';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

/** `onDeleted` runs after the menu has closed. */
export function Nork__GroupDetail_TopMenu({ group, onDeleted }: { group: FullGroup; onDeleted: () => void }) {
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const { run, deleting, question } = PositionChanges.useDelete(group);

  // With keepsOpen set on the item, closing the menu is up to this function, through the `close`
  // it receives.
  function askToDelete(close: () => void) {
    const leave = () => {
      close();
      onDeleted();
    };
    confirmDeletion({
      message: question,
      // No onKept is passed, so after a refusal the menu stays open and the deletion can be tried
      // again.
      onConfirm: () => run({ onDeleted: leave }),
    });
  }

  return (
    <MoreMenu
      items={[
        {
          icon: <Nork__UI_Icon.PencilSquare width={20} height={20} fill="indigo" stroke="none" />,
          title: t('company_management_group_details_screen.edit_menu_item'),
          type_: 'primary',
          onPress: () => navigate('COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN', { group }),
        },
        {
          icon: <Nork__UI_Icon.Trash width={18} height={18} fill="red" stroke="none" />,
          loading: deleting,
          title: t('company_management_group_details_screen.delete_menu_item'),
          type_: 'danger',
          keepsOpen: true,
          onPress: askToDelete,
        },
      ]}
    />
  );
}
