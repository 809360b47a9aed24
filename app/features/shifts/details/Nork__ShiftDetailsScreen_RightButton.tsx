/*
 * Offers the actions on a shift in a menu, each shown only if the shift policy allows it. Editing,
 * reassigning and trading just navigate, while deletion happens here. A single shift is deleted
 * after a confirmation, a recurring one through a bottom sheet that supplies the scope. Both paths
 * end in the same destroy function, which a tap guard keeps from running twice.
 */
import { useState } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { useTapGuard } from '#/core/useTapGuard';
import { Nork__UI_RecurrenceActionBottomSheet } from '#/features/shifts/Nork__UI_RecurrenceActionBottomSheet';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { RecurrenceEditType } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useClosePage } from '#/navigation/api/useClosePage';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

export function Nork__ShiftDetailsScreen_RightButton({ shift }: { shift: FullShift }) {
  const { id } = shift;
  const closePage = useClosePage();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const can = PolicyHooks.useNorkShiftPolicy(shift);
  // An open shift has no assignee, so the comparison is against undefined and gives false.
  const isOwn = CurrentUserHooks.useCurrentUser().id === shift.assignee?.id;
  const [destroyShift, destroying] = ShiftHooks.useDestroyShift();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const guard = useTapGuard();

  // The scope is undefined for a shift without recurrence. The caller passes in the function that
  // closes whatever it opened, the menu or the sheet.
  function destroy(recurrenceEditType: RecurrenceEditType | undefined, close: () => void) {
    // The guard is taken before the request starts and given back only when it fails. After a
    // success it stays taken, since the page is closing and the shift is gone.
    if (!guard.take()) return;
    void destroyShift({
      variables: { input: { shiftId: id, recurrenceEditType } },
      onCompleted() {
        close();
        FlashMessage.showSuccessMessage('deleted', 1, t('shift'));
        closePage();
      },
      // Releasing the guard allows another attempt. The sheet is closed as well, which changes
      // nothing for a single shift, whose sheet was never open.
      onError() {
        guard.release();
        setSheetOpen(false);
      },
      onFailure: guard.release,
    });
  }

  function askToDelete(closeMenu: () => void) {
    // The menu closes before the sheet opens, and no separate confirmation is asked, as the sheet
    // itself can be cancelled.
    if (shift.recurrence) {
      closeMenu();
      setSheetOpen(true);
      return;
    }
    confirmDeletion({
      message: t('shift_details_screen.delete_confirmation'),
      // The menu stays open behind the confirmation, because its item sets keepsOpen, and can
      // therefore show the loading state until destroy closes it on success.
      onConfirm: () => destroy(undefined, closeMenu),
      onCancel: closeMenu,
    });
  }

  const pencil = <Nork__UI_Icon.PencilSquare width={18} height={18} fill="indigo" stroke="none" />;
  const closeSheet = () => setSheetOpen(false);
  return (
    <>
      <MoreMenu
        items={[
          can('update') && {
            icon: pencil,
            title: t('shift_details_screen.edit_menu_item'),
            onPress: () => navigate('EDIT_SHIFT_SCREEN', { id }),
          },
          // Somebody else's shift has this at the bottom of the page.
          can('reassign') &&
            isOwn && {
              icon: pencil,
              title: t('shift_details_screen.reassign_shift'),
              onPress: () => navigate('REASSIGN_SHIFT_SCREEN', { id }),
            },
          can('trade') && {
            icon: <Nork__UI_Icon.CannotWorkIcon width={24} height={18} fill="red" stroke="none" />,
            title: t('cannot_work'),
            type_: 'danger',
            onPress: () =>
              navigate('TRADE_SHIFT_STACK', { screen: 'CANNOT_WORK_SCREEN', params: { shiftId: id } }),
          },
          can('destroy') && {
            icon: <Nork__UI_Icon.Trash width={18} height={18} fill="red" stroke="none" />,
            loading: destroying,
            title: t('shift_details_screen.delete_menu_item'),
            type_: 'danger',
            keepsOpen: true,
            onPress: askToDelete,
          },
        ]}
      />
      {shift.recurrence && (
        <Nork__UI_RecurrenceActionBottomSheet
          action="delete"
          isOpen={isSheetOpen}
          recordI18n="shift"
          note={t('shift_details_screen.recurrence_delete_note')}
          performingAction={destroying}
          performAction={(scope) => destroy(scope, closeSheet)}
          onCancel={closeSheet}
        />
      )}
    </>
  );
}
