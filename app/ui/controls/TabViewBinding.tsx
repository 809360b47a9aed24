import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pager } from '#/ui/controls/Pager';
import { SegmentedControl } from '#/ui/controls/SegmentedControl';
import { NorkStyles } from '#/ui/theme/NorkStyles';

type TabRoute = { key: string; title: string };
export type TabNavigationState = { index: number; routes: readonly TabRoute[] };

type Props = {
  routes: readonly TabRoute[];
  renderScene: (scene: { route: TabRoute }) => ReactNode;
  showTabBar?: boolean;
  onTabIndexChange?: (index: number) => void;
  /** Given, the caller decides which page shows, and keeps the index that it is told. */
  navigationState?: TabNavigationState;
  style?: StyleProp<ViewStyle>;
  /** Builds a page when it is first shown. */
  lazy_?: boolean;
  markedIndexes?: readonly number[];
};

/** Two or three views of one subject, changed by swiping or by the segments above them. */
function NorkTabView({
  routes: ownRoutes,
  renderScene,
  showTabBar = true,
  onTabIndexChange,
  navigationState,
  style,
  lazy_,
  markedIndexes,
}: Props) {
  const [ownIndex, setOwnIndex] = useState(0);
  const { index, routes } = navigationState ?? { index: ownIndex, routes: ownRoutes };
  const change = (next: number) => {
    setOwnIndex(next);
    onTabIndexChange?.(next);
  };
  return (
    <View style={[NorkStyles.flex, style]}>
      {showTabBar && (
        <SegmentedControl.NorkSegmentedControl
          values={routes.map((route) => route.title)}
          selectedIndex={index}
          onIndexChange={change}
          markedIndexes={markedIndexes}
        />
      )}
      <Pager
        keys={routes.map((route) => route.key)}
        index={index}
        onIndexChange={change}
        renderPage={(page) => renderScene({ route: routes[page]! })}
        isLazy={lazy_}
      />
    </View>
  );
}

export const TabViewBinding = { NorkTabView };
