/*
 * Renders the fields for a new member on top of a form owned by the caller: values and errors are
 * read from the form and each change goes back through its update functions. The position chooser
 * below the fields stays mounted and is folded to no height until a name is typed. Its height is
 * calculated from the number of positions, so that the unfolding can be animated.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Pill } from '#/features/getting_started/steps/Pill';
import type { MemberForm } from '#/features/getting_started/team/MemberForm';
import { Form } from '#/form/engine/Form';
import { TextInput } from '#/form/fields/TextInput';
import type { Group } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { useTransition } from '#/ui/theme/useTransition';

/**
 * The animation needs a number to grow to, so the open height is worked out in advance. Pills sit
 * two to a row: five positions make ceil(5 / 2) = 3 rows. The fixed part is added even for an
 * empty list.
 */
const calculateRowItemHeight = (positions: readonly Group[]) =>
  Math.ceil(positions.length / 2) * Pill.rowHeight + 24 + 2 * Spacing.s4;

type Props = { form: ReturnType<typeof MemberForm.useForm>; positions: readonly Group[] };

/** Unfolds once there is a name to ask about. */
function PositionChooser({ form, positions }: Props) {
  const { name, groupIds } = form.input;
  // A name of only spaces counts as none, as it does in the form's validation. Folding the chooser
  // does not clear the ids already chosen.
  const isOpen = name.trim() !== '';
  const progress = useTransition(isOpen);
  const height = calculateRowItemHeight(positions);
  // Progress 0 gives no height and no opacity, 0.5 gives half of both. The chooser's hidden
  // overflow clips the pills on the way.
  const unfolding = useAnimatedStyle(() => ({ height: progress.value * height, opacity: progress.value }));
  // Builds a new list rather than changing the readonly one. With ['x'] chosen, toggling 'y' gives
  // ['x', 'y'], and toggling 'x' after that gives ['y'].
  const toggle = (id: string) =>
    form.updateGroupIds(groupIds.includes(id) ? groupIds.filter((other) => other !== id) : [...groupIds, id]);
  return (
    <Animated.View {...reach.only(isOpen)} style={[styles.chooser, unfolding]}>
      <Nork__UI_Text.Body color="secondaryLabel" numberOfLines={1} style={styles.question}>
        {t('get_started_steps_screen.add_your_team_screen.positions_desc', { name: name.trim() })}
      </Nork__UI_Text.Body>
      <Pill.Rows>
        {positions.map(({ id, name: label }) => (
          <Pill key={id} half label={label} selected={groupIds.includes(id)} onPress={() => toggle(id)} />
        ))}
      </Pill.Rows>
    </Animated.View>
  );
}

/** A new member's name, address and positions. */
export function UserRow({ form, positions }: Props) {
  const field = { autoCorrect: false, clearButtonMode: 'always', editable: !form.submitting } as const;
  return (
    <>
      <TextInput
        {...field}
        placeholder={t('name')}
        autoCapitalize="words"
        value={form.input.name}
        onChangeText={form.updateName}
        error={Form.getError(form.nameResult)}
      />
      <Nork__UI_SeparatorLine />
      <TextInput
        {...field}
        placeholder={t('email')}
        autoCapitalize="none"
        keyboardType="email-address"
        value={form.input.email}
        onChangeText={form.updateEmail}
        error={Form.getError(form.emailResult)}
      />
      <Nork__UI_SeparatorLine />
      <PositionChooser form={form} positions={positions} />
    </>
  );
}

const styles = StyleSheet.create({
  chooser: { overflow: 'hidden' },
  question: {
    flexShrink: 0,
    marginHorizontal: GridMetrics.marginSize,
    marginTop: Spacing.s4,
    marginBottom: Spacing.s2,
  },
});
