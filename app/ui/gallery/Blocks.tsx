import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type BlockProps = {
  title: string;
  children?: ReactNode;
  /** Up to the edges of the screen. */
  wide?: boolean;
};

/** One titled piece of a gallery: a component in one state, or in a few that belong together. */
export function Block({ title, children, wide = false }: BlockProps) {
  return (
    <View style={styles.block}>
      <Nork__UI_Text.Caption1 color="secondaryLabel" style={styles.title}>
        {title}
      </Nork__UI_Text.Caption1>
      <View style={!wide && styles.inset}>{children}</View>
    </View>
  );
}

/** Things beside each other, in as many lines as they need. */
export function Side({ children }: { children?: ReactNode }) {
  return <View style={styles.side}>{children}</View>;
}

/** What something is called in the code. A long name goes on in the next line between its words. */
export function CodeName({ children }: { children: string }) {
  return (
    <Nork__UI_Text.Caption2 color="secondaryLabel" style={NorkStyles.textCenter}>
      {children.replace(/(?=[A-Z])/g, '\u200b')}
    </Nork__UI_Text.Caption2>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: Spacing.s5 },
  title: { marginHorizontal: GridMetrics.marginSize, marginBottom: Spacing.s2 },
  inset: { marginHorizontal: GridMetrics.marginSize },
  side: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.s4 },
});
