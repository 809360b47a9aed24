// biome-ignore-all lint/correctness/noComponentHookFactories: buttons are made once, when the feature's module loads
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** By the names that the policies have for them. */
const looks = {
  destroy: { label: 'delete', icon: 'Trash', color: 'red' },
  update: { label: 'edit', icon: 'PencilSquare', color: 'blue' },
  submit: { label: 'submit', icon: 'TrayAndArrowDownFillIcon', color: 'indigo' },
  withdraw: { label: 'withdraw', icon: 'ArrowUturnBackwardIcon', color: 'secondaryLabel' },
  resubmit: { label: 'resubmit', icon: 'PencilSquare', color: 'blue' },
  cancel: { label: 'cancel', icon: 'XIcon', color: 'pink' },
  reject: { label: 'reject', icon: 'XIcon', color: 'pink' },
  round: { label: 'round', icon: 'ClockOutlineIcon', color: 'blue' },
  approve: { label: 'approve', icon: 'Checkmark', color: 'indigo' },
} as const;

const verbs = {
  destroy: 'deleted',
  submit: 'submitted',
  withdraw: 'withdrawn',
  cancel: 'canceled',
  reject: 'rejected',
  approve: 'approved',
} as const;

export type SwipeAction = keyof typeof looks;
export type SwipeButton<Item> = ComponentType<ButtonProps<Item>>;
type ButtonProps<Item> = { record: Item; closeSwipe: () => void };

type Owned = { __typename: 'Timesheet' | 'LeaveRequest'; employee: { id: string } };

/** What the `use` of a mutation gives. */
export type Mutation<Input> = readonly [
  (call: {
    variables: { input: Input };
    onCompleted?: () => void;
    onError?: () => void;
    onFailure?: () => void;
  }) => unknown,
  boolean,
];

function Button({ action, ...props }: { action: SwipeAction; onPress: () => void; loading?: boolean }) {
  const palette = Theme.useColors();
  const { label, icon, color } = looks[action];
  const Icon = Nork__UI_Icon[icon];
  const size = action === 'round' ? 28 : 24;
  return (
    <Nork__UI_Button.BaseButton
      {...props}
      loadingColor={palette.white}
      style={[NorkStyles.flex, { backgroundColor: palette[color] }]}
    >
      <View style={[NorkStyles.center, styles.icon]}>
        <Icon width={size} height={size} fill="white" stroke="none" />
      </View>
      <Nork__UI_Text.Caption2 color="white" style={styles.label}>
        {t(label)}
      </Nork__UI_Text.Caption2>
    </Nork__UI_Button.BaseButton>
  );
}

function showSuccess(action: keyof typeof verbs | 'round', { __typename }: Owned) {
  if (action === 'round')
    FlashMessage.showCustomMessage({ description: t('timesheets_screen.round_success_message') });
  else
    FlashMessage.showSuccessMessage(
      verbs[action],
      1,
      t(__typename === 'Timesheet' ? 'timesheet' : 'leave_request'),
    );
}

/** A button that sends a change, after a `question` if it has one. A `warning` stands below the question. */
function change<Item extends Owned, Input>(
  action: keyof typeof verbs | 'round',
  useMutation: () => Mutation<Input>,
  inputOf: (record: Item) => NoInfer<Input>,
  { question, warning }: { question?: PlainTextKey; warning?: PlainTextKey } = {},
): SwipeButton<Item> {
  return function ChangeButton({ record, closeSwipe }) {
    const [mutate, loading] = useMutation();
    const confirm = DeviceHooks.useConfirmation();

    const send = () =>
      mutate({
        variables: { input: inputOf(record) },
        onCompleted() {
          closeSwipe();
          showSuccess(action, record);
        },
        onError: closeSwipe,
        // Without an answer the others stay in reach for another try.
        onFailure: action === 'round' ? closeSwipe : undefined,
      });

    function press() {
      if (!question) return send();
      confirm({
        ...(warning ? { title: t(question), message: t(warning) } : { message: t(question) }),
        // "Cancel" can't be both answers.
        ...(action === 'cancel' ? { cancelText: t('discard') } : { confirmText: t(looks[action].label) }),
        ...((action === 'destroy' || action === 'cancel') && {
          confirmStyle: 'destructive',
          onCancel: closeSwipe,
        }),
        onConfirm: send,
      });
    }
    return <Button action={action} loading={loading} onPress={press} />;
  };
}

/** A button that opens a form. `isOwn` says that the record is about the person who pressed. */
function open<Item extends Owned>(
  action: 'update' | 'resubmit',
  go: (record: Item, isOwn: boolean) => void,
): SwipeButton<Item> {
  return function OpenButton({ record, closeSwipe }) {
    const me = CurrentUserHooks.useCurrentUser();
    const press = () => {
      closeSwipe();
      go(record, record.employee.id === me.id);
    };
    return <Button action={action} onPress={press} />;
  };
}

const styles = StyleSheet.create({
  icon: { height: 24 },
  label: { marginTop: Spacing.s2, marginHorizontal: Spacing.s1, textAlign: 'center' },
});

/** Makes the buttons of a `SwipeRow`. Their look, their banner and when the row closes follow from the action. */
export const SwipeActions = { change, open };
