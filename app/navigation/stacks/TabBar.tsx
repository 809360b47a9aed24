import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

type TabProps = Pick<BottomTabBarProps, 'navigation'> & {
  route: NavigationState['routes'][number];
  options: BottomTabBarProps['descriptors'][string]['options'];
  focused: boolean;
};

function Tab({ route, options, focused, navigation }: TabProps) {
  const { navigatorActive, navigatorInactive } = Theme.useColors();
  const color = focused ? navigatorActive : navigatorInactive;
  const press = () => {
    // A list in the tab that is open already scrolls to its top.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!focused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
  };
  return (
    <Nork__UI_TouchableContainer
      onPress={press}
      accessibilityRole="tab"
      accessibilityState={{ selected: focused }}
      borderless
      style={styles.tab}
    >
      <View style={styles.icon}>{options.tabBarIcon?.({ focused, color, size: 0 })}</View>
      <Nork__UI_Text.Caption2 numberOfLines={1} style={[styles.label, { color }]}>
        {options.title}
      </Nork__UI_Text.Caption2>
    </Nork__UI_TouchableContainer>
  );
}

/** The tabs at the foot of the screen. They make room for the keyboard, but stay mounted: their icons follow the inbox. */
export function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const { navigationBackground, separator } = Theme.useColors();
  const isKeyboardShown = DeviceHooks.useKeyboardListener();
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        {
          backgroundColor: navigationBackground,
          borderTopColor: separator,
          paddingBottom: Math.max(4, insets.bottom),
        },
        isKeyboardShown && styles.gone,
      ]}
    >
      {state.routes.map((route, index) => (
        <Tab
          key={route.key}
          route={route}
          options={descriptors[route.key]!.options}
          focused={index === state.index}
          navigation={navigation}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  gone: { display: 'none' },
  tab: { flex: 1, alignItems: 'center', paddingTop: 5 },
  // In a column the phone would give a badge no more room than the icon has.
  icon: { height: 28, flexDirection: 'row', alignItems: 'center' },
  // A long name may reach a little into the neighbours' room.
  label: { fontSize: 10, marginBottom: 0, marginHorizontal: -4, maxWidth: '112%' },
});
