/*
 * Draws the answers to sign-up questions as boxes that can be selected. The exported boxes add
 * their own style and content to HalfBox, which passes everything on to ChoiceBox. None of them
 * holds state: the caller says what is selected and handles the press.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { ChoiceBox } from '#/ui/controls/ChoiceBox';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

type Answer = { label: string; selected: boolean; onPress: () => void };
type BoxProps = Answer & { role?: 'radio' | 'checkbox'; style: StyleProp<ViewStyle>; children: ReactNode };

/**
 * The style and the children travel in the rest props. The label serves as both value and text,
 * and the role is radio unless a box says otherwise.
 */
function HalfBox({ label, role = 'radio', ...props }: BoxProps) {
  return <ChoiceBox {...props} value={label} text={label} role={role} columns={3} />;
}

function Label({ label, selected }: Answer) {
  return (
    <Nork__UI_Text.Headline color={selected ? 'indigo' : 'label'} style={styles.label}>
      {label}
    </Nork__UI_Text.Headline>
  );
}

export function SizeBox(answer: Answer) {
  return (
    <HalfBox {...answer} style={styles.size}>
      <Nork__UI_Text.Body color={answer.selected ? 'indigo' : 'label'}>{answer.label}</Nork__UI_Text.Body>
    </HalfBox>
  );
}

/** One of several answers, under its picture if it has one. */
export function IndustryBox({ icon, ...answer }: Answer & { icon?: ReactNode }) {
  return (
    <HalfBox {...answer} style={[styles.card, styles.industry]}>
      {icon}
      <Label {...answer} />
    </HalfBox>
  );
}

/**
 * Overrides the radio role, so this box is announced as a checkbox.
 */
export function PurposeBox({ icon, ...answer }: Answer & { icon: ReactNode }) {
  return (
    <HalfBox {...answer} role="checkbox" style={[styles.card, styles.purpose]}>
      <View>{icon}</View>
      <Label {...answer} />
    </HalfBox>
  );
}

export function PayrollBox({ logo, ...answer }: Answer & { logo: ReactNode }) {
  return (
    <HalfBox {...answer} style={styles.card}>
      {logo}
      <Label {...answer} />
    </HalfBox>
  );
}

/**
 * In a style array the later entry wins, so purpose replaces the alignment and horizontal padding
 * of card, while industry only adds a height to it.
 */
const styles = StyleSheet.create({
  size: { minHeight: 48, borderRadius: 24 },
  card: { alignItems: 'flex-start', gap: Spacing.s1, borderRadius: 13, paddingHorizontal: Spacing.s3 },
  industry: { minHeight: 88 },
  purpose: {
    minHeight: 120,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: Spacing.s2,
  },
  label: { flexShrink: 1, maxWidth: '100%' },
});
