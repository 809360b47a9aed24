import { useNavigation } from '@react-navigation/native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { DetailsActions } from '#/features/approvals/DetailsActions';
import type { Mutation } from '#/features/approvals/useRecordChange';
import { t } from '#/i18n/I18n';
import type { MoreMenuItem } from '#/ui/overlays/MoreMenu';

const texts = {
  message_board: 'message_board_screen',
  message: 'message_board_post_screen',
} as const;

/** The menu item that asks, deletes a board or a post, and leaves its page. */
export function useDeleteItem<Input>(
  model: keyof typeof texts,
  [destroy, loading]: Mutation<Input>,
  input: NoInfer<Input>,
): MoreMenuItem {
  const confirm = DeviceHooks.useConfirmation();
  const navigation = useNavigation();

  function run(close = () => {}) {
    if (loading) return;
    confirm({
      message: t(`${texts[model]}.menu.delete.confirmation`),
      confirmText: t('delete'),
      confirmStyle: 'destructive',
      onCancel: close,
      onConfirm: () =>
        destroy({
          variables: { input },
          onCompleted() {
            FlashMessage.showSuccessMessage('deleted', 1, t(model));
            close();
            // The person may have left while the request was on its way.
            if (navigation.isFocused()) navigation.goBack();
          },
          onError: close,
        }),
    });
  }
  return DetailsActions.menuItem({ action: 'destroy', loading, run }, `${texts[model]}.menu.delete.text`);
}
