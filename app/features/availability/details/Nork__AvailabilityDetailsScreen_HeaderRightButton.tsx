/*
 * Offers editing and deleting of one entry, as far as the policy allows each. Deletion takes one
 * of two paths: a single entry is confirmed in a dialog, and one of a series opens a sheet that
 * asks for the scope. Both end in `destroy`, which closes whichever overlay was in use and then
 * the page.
 */
import { useState } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { AvailabilityHooks } from '#/features/availability/AvailabilityHooks';
import { Nork__UI_RecurrenceActionBottomSheet } from '#/features/shifts/Nork__UI_RecurrenceActionBottomSheet';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { RecurrenceEditType } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useClosePage } from '#/navigation/api/useClosePage';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

const iconSize = { width: 18, height: 18 };

export function Nork__AvailabilityDetailsScreen_HeaderRightButton({
  availability,
}: {
  availability: Availability;
}) {
  const closePage = useClosePage();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  // A refused action leaves `false` in the menu's list in place of an item.
  const can = PolicyHooks.useNorkAvailabilityPolicy(availability);
  const [destroyAvailability, destroying] = AvailabilityHooks.useDestroyAvailability(availability.id);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const closeSheet = () => setSheetOpen(false);

  // `close` belongs to the overlay that asked, the menu for a single entry and the sheet for a
  // series. Without a series there is no scope to send.
  const destroy = (close: () => void, scope?: RecurrenceEditType) =>
    destroyAvailability({
      scope,
      onDeleted() {
        // The overlay goes first, while the page that holds it is still there.
        close();
        closePage();
      },
      onKept: closeSheet,
    });

  function askToDelete(closeMenu: () => void) {
    // The sheet takes over here and `closeMenu` isn't called. That matches `keepsOpen`, which is
    // false for a series. For a single entry it is true, so the dialog's cancel and a finished
    // deletion have to close the menu themselves.
    if (availability.recurrence) return setSheetOpen(true);
    confirmDeletion({
      onConfirm: () => destroy(closeMenu),
      onCancel: closeMenu,
      message: t('my_availability_screen.delete_confirmation'),
    });
  }

  return (
    <>
      <MoreMenu
        items={[
          can('update') && {
            title: t('availability_details_screen.edit_menu_item'),
            icon: <Nork__UI_Icon.PencilSquare {...iconSize} fill="indigo" stroke="none" />,
            // The whole record travels with the route, so the form can be filled from it without a
            // query first.
            onPress: () => navigate('EDIT_AVAILABILITY_SCREEN', { availability }),
          },
          can('destroy') && {
            title: t('availability_details_screen.delete_menu_item'),
            icon: <Nork__UI_Icon.Trash {...iconSize} fill="red" stroke="none" />,
            loading: destroying,
            type_: 'danger',
            keepsOpen: !availability.recurrence,
            onPress: askToDelete,
          },
        ]}
      />
      <Nork__UI_RecurrenceActionBottomSheet
        action="delete"
        recordI18n="my_availability_screen.preference"
        isOpen={isSheetOpen}
        performingAction={destroying}
        performAction={(scope) => destroy(closeSheet, scope)}
        onCancel={closeSheet}
      />
    </>
  );
}
