/*
 * Builds the outermost stack of the signed-in application, where other navigators open as modal
 * cards over the main one. The route table names the nested navigators, the options give the cards
 * their look for each platform, and StackOfScreens receives both, with a function that may add a
 * status bar beside a screen. The notification request runs next to the stack, under the same
 * provider.
 */
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { StatusBar } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { useRequestNotificationPermission } from '#/hooks/useRequestNotificationPermission';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import type { AnyRouteTable } from '#/navigation/api/RouteTable';
import { AddEmployeesStack } from '#/navigation/stacks/AddEmployeesStack';
import { MainStack } from '#/navigation/stacks/MainStack';
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { TimeClock } from '#/navigation/stacks/TimeClock';
import { TradeShiftStack } from '#/navigation/stacks/TradeShiftStack';
import { UserMenuStack } from '#/navigation/stacks/UserMenuStack';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';
import { Nork__WhoAmI_Provider } from '#/session/Nork__WhoAmI_Provider';
import { Theme } from '#/ui/theme/Theme';

const { isIOS } = SharedUtils.PlatformEx;

const navigator = { stacks: ['app'], header: 'hidden' } as const;

/**
 * MAIN_STACK carries a transition of its own, sliding from the right; the others name none and
 * leave it to the stack's options.
 */
const navigators: AnyRouteTable = {
  MAIN_STACK: { ...navigator, screen: () => MainStack, options: TransitionPresets.SlideFromRightIOS },
  USER_MENU_STACK: { ...navigator, screen: () => UserMenuStack },
  TRADE_SHIFT_STACK: { ...navigator, screen: () => TradeShiftStack },
  GET_STARTED_STEPS_STACK: { ...navigator, screen: () => AddEmployeesStack },
  TIME_CLOCK_INIT: { ...navigator, screen: () => TimeClock },
};

/**
 * Names for which renderStatusBar gives false. On iOS USER_MENU_STACK is not among them and gets
 * light-content, while MAIN_STACK gets nothing; on Android no name gets one.
 */
const withoutSheet = ['MAIN_STACK', 'TIME_CLOCK_INIT', 'COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN'];

/** A sheet of iOS leaves the status bar over the black ground behind it. */
const renderStatusBar = (name: string) =>
  isIOS && !withoutSheet.includes(name) && <StatusBar animated barStyle="light-content" />;

const transition = isIOS ? TransitionPresets.ModalPresentationIOS : TransitionPresets.RevealFromBottomAndroid;

/** Apart from the screens, which its answers would draw anew. */
function NotificationPermission() {
  useRequestNotificationPermission();
  return null;
}

function AppStackContent() {
  const defaults = useDefaultScreenOptions();
  const { navigationBackground } = Theme.useColors();
  // The order decides: the transition overrides equal keys of the defaults, and the keys below
  // override both. headerStyle is rebuilt from the defaults, since setting the background colour
  // alone would lose the rest of their style.
  const options: StackNavigationOptions = {
    ...defaults,
    ...transition,
    presentation: 'modal',
    cardOverlayEnabled: isIOS,
    headerStyle: { ...defaults.headerStyle, backgroundColor: navigationBackground },
    headerStatusBarHeight: isIOS ? HeaderButtons.HEADER_STATUS_BAR_HEIGHT : undefined,
    headerLeft: HeaderButtons.IosCancelButton,
  };
  return (
    <StackOfScreens
      stack="app"
      initialRouteName="MAIN_STACK"
      navigators={navigators}
      renderBeside={renderStatusBar}
      options={options}
    />
  );
}

/** The signed-in application: the tabs with all that lies over them, and over that whatever interrupts. */
export function AppStack() {
  return (
    <Nork__WhoAmI_Provider>
      <NotificationPermission />
      <AppStackContent />
    </Nork__WhoAmI_Provider>
  );
}
