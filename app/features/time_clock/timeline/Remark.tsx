import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { color: 'red' | 'orange'; text: string; children?: ReactNode };

/** A line with its icon: red for what the server doesn't have yet, orange for a warning. */
export function Remark({ color, text, children }: Props) {
  const Icon = color === 'red' ? Nork__UI_Icon.InformationIcon : Nork__UI_Icon.ExclamationMarkTriangleIcon;
  return (
    <View style={styles.remark}>
      <Icon width={16} height={16} fill={color} stroke="none" />
      <Nork__UI_Text.Footnote color={color} style={styles.text}>
        {text}
      </Nork__UI_Text.Footnote>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  remark: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.s2,
    paddingVertical: Spacing.s2,
    paddingHorizontal: GridMetrics.marginSize,
  },
  // A long button goes under the text.
  text: { flexGrow: 1, flexBasis: 160 },
});
