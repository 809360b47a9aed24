/*
 * Offers the deletion of a time card in a menu. A press asks for confirmation first, and an agreed
 * deletion reports its success and closes the page.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import { t } from '#/i18n/I18n';
import { useClosePage } from '#/navigation/api/useClosePage';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

export function Nork__TimeCardDetailScreen_RightButton({ timeCard }: { timeCard: FullTimeCard }) {
  const can = PolicyHooks.useNorkTimeCardPolicy(timeCard);
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const closePage = useClosePage();
  const [destroyTimeCard, destroying] = TimeCardSyncHooks.useDestroyTimeCard();

  // The menu item has keepsOpen, so the menu stays up to show the loading state. Each way out
  // therefore has to call closeMenu: cancel, error and completion. After an error the page stays
  // open, with the card still on it.
  const destroy = (closeMenu: () => void) =>
    destroyTimeCard({
      variables: { input: { timeCardId: timeCard.id } },
      onError: closeMenu,
      onCompleted() {
        closeMenu();
        FlashMessage.showSuccessMessage('deleted', 1, t('timeclock.unscheduled_shift'));
        closePage();
      },
    });

  function ask(closeMenu: () => void) {
    confirmDeletion({
      message: t('shift_details_screen.delete_confirmation'),
      onConfirm: () => void destroy(closeMenu),
      onCancel: closeMenu,
    });
  }

  // Without the 'destroy' permission the list holds false in place of the item.
  return (
    <MoreMenu
      items={[
        can('destroy') && {
          icon: <Nork__UI_Icon.Trash width={18} height={18} fill="red" stroke="none" />,
          loading: destroying,
          title: t('shift_details_screen.delete_menu_item'),
          type_: 'danger',
          keepsOpen: true,
          onPress: ask,
        },
      ]}
    />
  );
}
