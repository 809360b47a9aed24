/*
 * Draws rounded pills that serve as choices in wrapping rows. ChoicePill keeps no state: the
 * parent passes selected in and changes it on onPress, while Frame gives the shape and colours and
 * can also hold other content. Frame, Rows and rowHeight hang on the exported Pill, so one import
 * brings them all.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const height = 44;
/** More letters don't fit into one line of half a small phone. */
const longLabel = 15;
const gap = Spacing.s3;

type FrameProps = {
  selected?: boolean;
  /** Two to a row, instead of as wide as its label. */
  half?: boolean;
  children: ReactNode;
};

function Frame({ selected, half, children }: FrameProps) {
  const { indigo, separator, systemBackground } = Theme.useColors();
  // 1A is the alpha in hex, 26 of 255 or about 10%. Appending it works only while
  // privateColors.indigo is a six-digit hex string.
  const colors = selected
    ? { borderColor: indigo, backgroundColor: `${Theme.privateColors.indigo}1A` }
    : { borderColor: separator, backgroundColor: systemBackground };
  return (
    <View style={[styles.cell, half && styles.half]}>
      <View style={[styles.frame, colors]}>{children}</View>
    </View>
  );
}

type Props = Omit<FrameProps, 'children'> & {
  label: string;
  onPress: () => void;
  /** It leads somewhere, and is no choice itself. */
  actionButton?: boolean;
};

function ChoicePill({ label, onPress, selected, half, actionButton = false }: Props) {
  // Only half pills can be long: 15 letters still stand on one line in Body, 16 change to Footnote
  // and two lines. An action button keeps its Headline even then, but gets the two lines.
  const isLong = half && label.length > longLabel;
  const Text = Nork__UI_Text[actionButton ? 'Headline' : isLong ? 'Footnote' : 'Body'];
  return (
    <Frame selected={selected} half={half}>
      <Nork__UI_Button.RectButton onPress={onPress} accessibilityState={{ selected }} style={styles.button}>
        <Text
          numberOfLines={isLong ? 2 : 1}
          style={NorkStyles.textCenter}
          color={selected || actionButton ? 'indigo' : 'secondaryLabel'}
        >
          {label}
        </Text>
      </Nork__UI_Button.RectButton>
    </Frame>
  );
}

function Rows({ centered, children }: { centered?: boolean; children: ReactNode }) {
  return <View style={[styles.rows, centered && NorkStyles.center]}>{children}</View>;
}

/**
 * Each cell pads itself by half the gap, so neighbours stand a whole gap apart, and the rows take
 * that half off the margin to keep the outer pills in line with the page. The padding lies inside
 * the 50%, so two halves fit in one row.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: GridMetrics.marginSize - gap / 2 },
  cell: { maxWidth: '100%', padding: gap / 2 },
  half: { width: '50%' },
  frame: { height, borderRadius: height / 2, borderWidth: 1, overflow: 'hidden', justifyContent: 'center' },
  button: { height, paddingHorizontal: Spacing.s3 },
});

/** A rounded choice. Pills stand in `Pill.Rows`, which wrap. */
export const Pill = Object.assign(ChoicePill, { Frame, Rows, rowHeight: height + gap });
