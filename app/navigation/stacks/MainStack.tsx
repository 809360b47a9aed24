import type { AnyRouteTable } from '#/navigation/api/RouteTable';
import { MainTab } from '#/navigation/stacks/MainTab';
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';
import { useInitialRouteName } from '#/navigation/stacks/useInitialRouteName';

const navigators: AnyRouteTable = {
  MAIN_BOTTOM_TAB: { stacks: ['main'], screen: () => MainTab, header: 'hidden' },
};

/** The tabs, and over them the pages of single records. */
export function MainStack() {
  return (
    <StackOfScreens
      stack="main"
      navigators={navigators}
      options={useDefaultScreenOptions()}
      initialRouteName={useInitialRouteName()}
    />
  );
}
