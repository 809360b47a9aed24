/*
 * Gives the screens of a trade their common frame: content that fills the space above a bottom bar
 * with one main button. The heading and the note that go inside it hang on the same export, so a
 * screen imports one name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Title2, Caption1 } = Nork__UI_Text;

/**
 * Everything except `children` is spread onto the button, so a prop added here reaches it too.
 */
type Props = {
  children: ReactNode;
  text: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
};

/** A step of giving a shift away: its content, over a button that always shows. */
function Step({ children, ...button }: Props) {
  return (
    <>
      <View style={NorkStyles.flex}>{children}</View>
      <BottomBar>
        <Nork__UI_Button.PrimaryButton {...button} />
      </BottomBar>
    </>
  );
}

function Note({ text }: { text: string }) {
  return (
    <View style={styles.note}>
      <Nork__UI_Icon.InformationIcon width={16} height={16} fill="secondaryLabel" stroke="none" />
      <Caption1 color="secondaryLabel" style={styles.noteText}>
        {text}
      </Caption1>
    </View>
  );
}

function Heading({ text, note }: { text: string; note: string }) {
  return (
    <View style={styles.heading}>
      <Title2 accessibilityRole="header">{text}</Title2>
      <Note text={note} />
    </View>
  );
}

/**
 * The text may shrink, so a long note wraps beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  heading: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s4 },
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '100%' },
  noteText: { flexShrink: 1 },
});

/**
 * `Object.assign` adds the two parts to `Step` itself and returns it, so `TradeStep` is still a
 * component.
 */
export const TradeStep = Object.assign(Step, { Heading, Note });
