/*
 * Lays out a list row from two render callbacks and draws a separator beneath it. On the grid the
 * icon sits in a one-column cell and the separator is indented to match; a fluid row leaves the
 * icon at its own width and lets the separator run from the left edge.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';

type Props = {
  renderLeftIcon: () => ReactNode;
  renderBody: () => ReactNode;
  fluid?: boolean;
  hasSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the inner line of icon and body, while `style` applies to the grid row around it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<ViewStyle>;
};

const { paddingSize, columnSize, gutterSize } = GridMetrics;

/** A row of an icon, one grid column wide, and a free body; the separator starts where the body does. */
export function Nork__UI_RowItem({
  renderLeftIcon,
  renderBody,
  fluid = false,
  hasSeparator = true,
  style,
  containerStyle,
  leftIconStyle,
}: Props) {
  const icon = <View style={[NorkStyles.center, leftIconStyle]}>{renderLeftIcon()}</View>;
  // The margin is zeroed because the wrapper below already supplies the indent, and the line's
  // default margin would add to it.
  const separator = hasSeparator && <Nork__UI_SeparatorLine marginLeft={0} />;
  return (
    <>
      <GridLayout.Row fluid={fluid} style={[{ flexDirection: 'column' }, style]}>
        <View style={[NorkStyles.row, containerStyle]}>
          {fluid ? icon : <GridLayout.Col size={1}>{icon}</GridLayout.Col>}
          <View style={NorkStyles.flex}>{renderBody()}</View>
        </View>
      </GridLayout.Row>
      {fluid ? (
        separator
      ) : (
        <View style={{ marginLeft: paddingSize + columnSize + gutterSize }}>{separator}</View>
      )}
    </>
  );
}
