// biome-ignore-all lint/correctness/noComponentHookFactories: buttons are made once, when the feature's module loads
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type ChangeAction,
  type ChangeOptions,
  type Mutation,
  type Owned,
  useRecordChange,
} from '#/features/approvals/useRecordChange';
import { t } from '#/i18n/I18n';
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

type SwipeAction = keyof typeof looks;
export type SwipeButton<Item> = ComponentType<ButtonProps<Item>>;
type ButtonProps<Item> = { record: Item; closeSwipe: () => void };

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

/** A button that sends a change, after a `question` if it has one. A `warning` stands below the question. */
function change<Item extends Owned, Input>(
  action: ChangeAction,
  useMutation: () => Mutation<Input>,
  inputOf: (record: Item) => NoInfer<Input>,
  options?: ChangeOptions,
): SwipeButton<Item> {
  return function ChangeButton({ record, closeSwipe }) {
    const { loading, run } = useRecordChange(action, record, useMutation(), inputOf(record), options);
    return <Button action={action} loading={loading} onPress={() => run(closeSwipe)} />;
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
