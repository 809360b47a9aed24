/*
 * Builds the menu with which a requester cancels or deletes a trade, for offers and swaps alike.
 * `can` picks the items, the table of actions gives their texts and icons, and the mutation under
 * the same key does the sending. A press asks for confirmation first, and the page closes only
 * once the server has agreed.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import type { TradeMutation } from '#/features/shift_requests/details/useAnswer';
import type { TradeKind } from '#/features/shift_requests/TradeOverview';
import { t } from '#/i18n/I18n';
import { useClosePage } from '#/navigation/api/useClosePage';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu, type MoreMenuItem } from '#/ui/overlays/MoreMenu';

/**
 * The keys are also the names of the mutation props and the arguments of `can`. A new action needs
 * an entry here, a mutation from the callers and a place in the list at the bottom.
 */
const actions = {
  destroy: { text: 'delete', confirmText: 'delete', verb: 'deleted', icon: 'Trash', size: 18, color: 'red' },
  cancel: {
    text: 'cancel',
    confirmText: 'confirm',
    verb: 'canceled',
    icon: 'XIcon',
    size: 14,
    color: 'pink',
  },
} as const;
type Action = keyof typeof actions;

type Props<Input> = Record<Action, TradeMutation<Input>> & {
  kind: TradeKind;
  input: Input;
  can: (action: Action) => boolean;
};

/** The requester cancels an offer or a swap while it runs, and deletes it once it has come to nothing. */
export function RequesterMenu<Input>({ kind, input, can, ...mutations }: Props<Input>) {
  const closePage = useClosePage();
  const confirm = DeviceHooks.useConfirmation();

  function itemFor(action: Action): MoreMenuItem {
    const { text, confirmText, verb, icon, size, color } = actions[action];
    const [mutate, loading] = mutations[action];
    const Icon = Nork__UI_Icon[icon];
    // The menu closes after success and failure alike, but the page stays after a failure, as the
    // trade is still there.
    const send = (close: () => void) =>
      mutate({
        variables: { input },
        onCompleted() {
          FlashMessage.showSuccessMessage(verb, 1, t(`shift_${kind}`));
          close();
          closePage();
        },
        onError: close,
      });
    return {
      title: t(`shift_${kind}_details_screen.${text}_menu_item`),
      icon: <Icon width={size} height={size} fill={color} stroke="none" />,
      loading: loading,
      type_: 'danger',
      keepsOpen: true,
      onPress(close) {
        confirm({
          message: t(`shift_${kind}_details_screen.${text}_confirmation`),
          confirmText: t(confirmText),
          confirmStyle: 'destructive',
          onConfirm: () => send(close),
          onCancel: close,
        });
      },
    };
  }

  // This order is the order on screen, whatever the policy allows.
  return <MoreMenu items={(['destroy', 'cancel'] as const).filter((action) => can(action)).map(itemFor)} />;
}
