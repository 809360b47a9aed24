/*
 * Works out which answer, if any, the current person can give to a request, and returns the
 * button's text, loading flag and handler. `can` and the general policy choose between approving
 * and accepting, and that choice picks both the mutation and the texts. A press asks for
 * confirmation, then sends, then flashes a message of success.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import type { TradeKind } from '#/features/shift_requests/TradeOverview';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';

/** What `use` of a mutation gives. */
export type TradeMutation<Input> = readonly [
  send: (call: { variables: { input: Input }; onCompleted: () => void; onError?: () => void }) => unknown,
  loading: boolean,
];

type Action = 'accept' | 'approve';

export type Answer = { text: string; loading: boolean; onPress: () => void };

const texts = {
  offer: {
    accept: 'shift_offer_details_screen.accept_shift_offer_request',
    approve: 'shift_offer_details_screen.approve_shift_offer_request',
  },
  swap: {
    accept: 'shift_swap_details_screen.accept_shift_swap_request',
    approve: 'shift_swap_details_screen.approve_shift_swap_request',
  },
} as const;

type Options<Input> = Record<Action, TradeMutation<Input>> & {
  kind: TradeKind;
  input: Input;
  can: (action: Action) => boolean;
  /** Those that would change hands: the approver has to manage the schedule of each. */
  shifts: readonly Shift[];
};

/** The one answer that this person can give to a request, if any. It asks before it is sent. */
export function useAnswer<Input>({
  kind,
  input,
  can,
  shifts,
  ...mutations
}: Options<Input>): Answer | undefined {
  // Both hooks have to run before the early return below, or their number would change between
  // renders.
  const confirm = DeviceHooks.useConfirmation();
  const canInGeneral = PolicyHooks.useNorkGeneralPolicy();
  // One schedule that the person doesn't manage is enough to rule out approving. With no shifts at
  // all this is true, and `can` decides alone.
  const isManager = shifts.every(({ schedule }) => canInGeneral('Shift_Manage', schedule.id));
  // Approving wins where both are possible. If neither is, the result is false and the caller gets
  // undefined.
  const action = can('approve') && isManager ? 'approve' : can('accept') && 'accept';
  if (!action) return undefined;

  const [send, loading] = mutations[action];
  const key = texts[kind][action];
  const onCompleted = () => FlashMessage.showCustomMessage({ description: t(`${key}_success`) });
  const onPress = () =>
    confirm({
      message: t(`${key}_confirmation`),
      confirmText: t(action),
      onConfirm: () => send({ variables: { input }, onCompleted }),
    });
  return { text: t(action), loading, onPress };
}
