/*
 * Lays out one row of a details page: icon, body, an optional value and, if it can be pressed, a
 * chevron. The row is built once and then wrapped in a touchable only when there is an `onPress`,
 * so both kinds look the same otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  icon: ReactNode;
  children: ReactNode;
  /** At the right end, before the chevron. */
  value?: ReactNode;
  /**
   * The two are drawn differently: 'below' is the row item's own separator and belongs to the
   * pressable area, while 'above' is a separate line outside it.
   */
  line?: 'above' | 'below';
  /** For a body of many lines: the icon stands beside the first. */
  isTall?: boolean;
  /** Makes the row pressable, with a chevron. */
  onPress?: () => void;
};

/**
 * Added up, these give the left margin of the line above: page padding, the icon's column and the
 * gap after it, so that the line starts where the text does.
 */
const { paddingSize, columnSize, gutterSize } = GridMetrics;

export function DetailRow({ icon, children, value, line, isTall, onPress }: Props) {
  const row = (
    <Nork__UI_RowItem
      hasSeparator={line === 'below'}
      containerStyle={[styles.row, isTall && styles.tall]}
      renderLeftIcon={() => icon}
      renderBody={() => (
        <View style={styles.body}>
          <View style={NorkStyles.flex}>{children}</View>
          {value}
          {onPress && Nork__UI_TableView.disclosureIndicator}
        </View>
      )}
    />
  );
  return (
    <>
      {line === 'above' && <Nork__UI_SeparatorLine marginLeft={paddingSize + columnSize + gutterSize} />}
      {onPress ? (
        <Nork__UI_TouchableContainer touchableType="highlight" onPress={onPress}>
          {row}
        </Nork__UI_TouchableContainer>
      ) : (
        row
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: 60, paddingVertical: Spacing.s4 },
  tall: { alignItems: 'flex-start' },
  body: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
