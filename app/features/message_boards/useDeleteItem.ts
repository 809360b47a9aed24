/*
 * Joins a menu item, a confirmation and a mutation. The close function that run receives is passed
 * down to them and called on cancelling, on success and on an error, while the page is left on
 * success only.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { DetailsActions } from '#/features/approvals/DetailsActions';
import type { Mutation } from '#/features/approvals/useRecordChange';
import { t } from '#/i18n/I18n';
import { useClosePage } from '#/navigation/api/useClosePage';
import type { MoreMenuItem } from '#/ui/overlays/MoreMenu';

/**
 * The first part of the translation keys: 'message' gives
 * 'message_board_post_screen.menu.delete.text'. The const assertion keeps the literal types, so
 * the composed keys can be checked.
 */
const texts = {
  message_board: 'message_board_screen',
  message: 'message_board_post_screen',
} as const;

/** The menu item that asks, deletes a board, a post or a document, and leaves its page. */
export function useDeleteItem<Input>(
  model: keyof typeof texts,
  [destroy, loading]: Mutation<Input>,
  input: NoInfer<Input>,
): MoreMenuItem {
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const closePage = useClosePage();

  function run(close = () => {}) {
    // A deletion under way is not asked about a second time.
    if (loading) return;
    confirmDeletion({
      message: t(`${texts[model]}.menu.delete.confirmation`),
      onCancel: close,
      onConfirm: () =>
        destroy({
          variables: { input },
          onCompleted() {
            FlashMessage.showSuccessMessage('deleted', 1, t(model));
            close();
            closePage();
          },
          onError: close,
        }),
    });
  }
  return DetailsActions.menuItem({ action: 'destroy', loading, run }, `${texts[model]}.menu.delete.text`);
}
