import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { SharedUtils } from '#/core/SharedUtils';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';

/** For stacks that open over everything and then lead from screen to screen. */
export const useSideStackOptions = (): StackNavigationOptions => ({
  ...TransitionPresets.SlideFromRightIOS,
  ...useDefaultScreenOptions(),
  headerBackButtonDisplayMode: 'minimal',
  headerStatusBarHeight: SharedUtils.PlatformEx.isIOS ? HeaderButtons.HEADER_STATUS_BAR_HEIGHT : undefined,
});
