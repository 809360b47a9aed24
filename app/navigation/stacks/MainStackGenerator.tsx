/*
 * Wraps one tab's stack in the provider that its first route names, so that the whole stack shares
 * it, and lays the default options over the sliding transition.
 */
import { TransitionPresets } from '@react-navigation/stack';
import { Fragment } from 'react';
import type { RouteName } from '#/navigation/api/Routes';
import type { TabStackName } from '#/navigation/api/RouteTable';
import { allRoutes } from '#/navigation/stacks/allRoutes';
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';

type Props = { stack: TabStackName; initTabName: RouteName };

/** The stack of one tab: its own first screen, and the lists that every tab has. */
export function MainStackGenerator({ stack, initTabName }: Props) {
  // Read at each render: tabProvider has to return the same component every time, or React would
  // remount the whole stack. Without one, Fragment adds nothing.
  const Provider = allRoutes[initTabName]?.tabProvider?.() ?? Fragment;
  const options = { ...TransitionPresets.SlideFromRightIOS, ...useDefaultScreenOptions() };
  return (
    <Provider>
      <StackOfScreens stack={stack} initialRouteName={initTabName} options={options} />
    </Provider>
  );
}
