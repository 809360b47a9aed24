import { SharedUtils } from '#/core/SharedUtils';
import { Nork__UserMenu } from '#/features/user_settings/Nork__UserMenu';
import { Nork__UserMenu_DarkModeScreen } from '#/features/user_settings/Nork__UserMenu_DarkModeScreen';
import { Nork__UserMenu_LanguageScreen } from '#/features/user_settings/Nork__UserMenu_LanguageScreen';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import { type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useSideStackOptions } from '#/navigation/stacks/useSideStackOptions';

const screens: ScreenTable = {
  USER_MENU_SCREEN: {
    screen: Nork__UserMenu,
    header: 'without line',
    options: SharedUtils.PlatformEx.isIOS
      ? { headerLeft: () => null, headerRight: HeaderButtons.IosDoneButton }
      : { headerLeft: HeaderButtons.AndroidBackButton },
  },
  LANGUAGE_SCREEN: { screen: Nork__UserMenu_LanguageScreen, title: 'language' },
  DARKMODE_SCREEN: { screen: Nork__UserMenu_DarkModeScreen, title: 'dark_mode' },
  DELETE_ACCOUNT_SCREEN: { title: 'delete_account_screen.title' },
  MY_AVAILABILITY_SCREEN: {},
  AVAILABILITY_DETAILS_SCREEN: {},
  NOTIFICATION_SETTING_SCREEN: { title: 'notifications' },
  REMINDER_SETTING_SCREEN: { title: 'reminder_setting_screen.title' },
  PRIVACY_SETTING_SCREEN: { title: 'privacy_setting_screen.title' },
  PROFILE_SCREEN: { header: 'hidden' },
};

/** The signed-in person's own settings. */
export function UserMenuStack() {
  return <StackOfScreens screens={screens} options={useSideStackOptions()} />;
}
