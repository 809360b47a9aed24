/*
 * Renders a table row that leads somewhere, with an icon, a title, an optional value and a chevron
 * or another accessory. The icon is chosen by name, and its column has a fixed width that is
 * exported with the component.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import type { ThemeColor } from '#/ui/theme/Theme';

const { columnSize, gutterSize, marginSize } = GridMetrics;
const iconWidth = columnSize + 2 * gutterSize;

export type IconRowProps = {
  /**
   * Leaves out the three keys that can't be used as an icon here, so the lookup in Row gives
   * something that can be rendered.
   */
  icon: Exclude<keyof typeof Nork__UI_Icon, 'Make' | 'Industries' | 'Particle'>;
  iconColor?: ThemeColor;
  title: string;
  titleColor?: ThemeColor;
  value?: string;
  valueColor?: ThemeColor;
  /** In place of the chevron. */
  accessory?: ReactNode;
  onPress: () => void;
};

/** A way on, with its icon in a column of its own and a count or a warning at the right. */
function Row(props: IconRowProps) {
  const { icon, iconColor = 'indigo', title, titleColor, value, valueColor, accessory, onPress } = props;
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Icon = Nork__UI_Icon[icon];
  return (
    <Nork__UI_TableView.Row
      size="M"
      wraps
      title={title}
      content="labelOnly"
      contentColor={titleColor}
      imageView={
        <View style={styles.icon}>
          <Icon width={24} height={24} fill={iconColor} stroke="none" />
        </View>
      }
      value={value}
      renderValue={(text) => (
        <Nork__UI_Text.Headline color={valueColor} style={styles.value}>
          {text}
        </Nork__UI_Text.Headline>
      )}
      accessoryView={accessory ?? Nork__UI_TableView.disclosureIndicator}
      onPress={() => onPress()}
    />
  );
}

const styles = StyleSheet.create({
  icon: { width: iconWidth, marginLeft: -marginSize, alignItems: 'center' },
  value: { alignSelf: 'center', marginLeft: gutterSize },
});

/**
 * Carries the width along, so that content outside the row can line up with its titles.
 */
export const IconRow = Object.assign(Row, { iconWidth });
