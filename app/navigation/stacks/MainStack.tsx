import { useEffect, useRef } from 'react';
import { navigate } from '#/navigation/api/navigate';
import type { AnyRouteTable } from '#/navigation/api/RouteTable';
import { MainTab } from '#/navigation/stacks/MainTab';
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';
import { useInitialRouteName } from '#/navigation/stacks/useInitialRouteName';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const navigators: AnyRouteTable = {
  MAIN_BOTTOM_TAB: { stacks: ['main'], screen: () => MainTab, header: 'hidden' },
};

/** After a switch to another workspace the roles come with the first answer. Then its owner is led to the set-up. */
function useLateStart(name: ReturnType<typeof useInitialRouteName>): void {
  const isKnown = CurrentUserHooks.useCurrentUser().roles.length > 0;
  const wasKnown = useRef(isKnown);
  useEffect(() => {
    if (isKnown && !wasKnown.current && name !== 'MAIN_BOTTOM_TAB') navigate.reset({ name });
    wasKnown.current = isKnown;
  }, [isKnown, name]);
}

/** The tabs, and over them the pages of single records. */
export function MainStack() {
  const initialRouteName = useInitialRouteName();
  useLateStart(initialRouteName);
  return (
    <StackOfScreens
      stack="main"
      navigators={navigators}
      options={useDefaultScreenOptions()}
      initialRouteName={initialRouteName}
    />
  );
}
