import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import type { ThemeColor } from '#/ui/theme/Theme';

const { columnSize, gutterSize, marginSize } = GridMetrics;

type Props = {
  title: string;
  value: string;
  icon: Exclude<keyof typeof Nork__UI_Icon, 'Make' | 'Industries' | 'Particle'>;
  active?: boolean;
  activeColor?: ThemeColor;
  onPress: () => void;
};

const renderIcon = (icon: ReactNode) => <View style={styles.iconCell}>{icon}</View>;

/** A count, which opens the list behind it. */
export function RowItem({ title, value, icon, active = false, activeColor = 'label', onPress }: Props) {
  const Icon = Nork__UI_Icon[icon];
  const color = active ? activeColor : 'label';
  return (
    <Nork__UI_TableView.NavigationRow
      size="M"
      wraps
      title={title}
      content="labelOnly"
      contentColor={color}
      imageView={renderIcon(<Icon width={24} height={24} fill={color} stroke="none" />)}
      value={value}
      renderValue={() => (
        <Nork__UI_Text.Headline color={active ? activeColor : 'secondaryLabel'} style={styles.value}>
          {value}
        </Nork__UI_Text.Headline>
      )}
      onPress={() => onPress()}
    />
  );
}

const styles = StyleSheet.create({
  iconCell: { width: columnSize + 2 * gutterSize, marginLeft: -marginSize, alignItems: 'center' },
  value: { alignSelf: 'center', marginLeft: gutterSize },
});
