import { SharedUtils } from '#/core/SharedUtils';
import { Nork__AboutScreen } from '#/features/user_settings/Nork__AboutScreen';
import { Nork__UserMenu } from '#/features/user_settings/Nork__UserMenu';
import { Nork__UserMenu_DarkModeScreen } from '#/features/user_settings/Nork__UserMenu_DarkModeScreen';
import { Nork__UserMenu_LanguageScreen } from '#/features/user_settings/Nork__UserMenu_LanguageScreen';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  USER_MENU_SCREEN: NoParams;
  LANGUAGE_SCREEN: NoParams;
  DARKMODE_SCREEN: NoParams;
  NOTIFICATION_SETTING_SCREEN: NoParams;
  REMINDER_SETTING_SCREEN: NoParams;
  PRIVACY_SETTING_SCREEN: NoParams;
  DELETE_ACCOUNT_SCREEN: NoParams;
  EDIT_USER_PROFILE_SCREEN: { employeeId: string; employeeName: string; fromAddingNew?: boolean };
  ABOUT_SCREEN: NoParams;
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const userSettingsRoutes: RouteTable<Params> = {
  USER_MENU_SCREEN: {
    stacks: ['userMenu'],
    screen: () => Nork__UserMenu,
    header: 'without line',
    options: () =>
      SharedUtils.PlatformEx.isIOS
        ? { headerLeft: () => null, headerRight: HeaderButtons.IosDoneButton }
        : { headerLeft: HeaderButtons.AndroidBackButton },
  },
  LANGUAGE_SCREEN: {
    stacks: ['userMenu'],
    screen: () => Nork__UserMenu_LanguageScreen,
    title: 'language',
  },
  DARKMODE_SCREEN: {
    stacks: ['userMenu'],
    screen: () => Nork__UserMenu_DarkModeScreen,
    title: 'dark_mode',
  },
  NOTIFICATION_SETTING_SCREEN: {
    stacks: ['userMenu'],
    title: 'notifications',
  },
  REMINDER_SETTING_SCREEN: {
    stacks: ['userMenu'],
    title: 'reminder_setting_screen.title',
  },
  PRIVACY_SETTING_SCREEN: {
    stacks: ['userMenu'],
    title: 'privacy_setting_screen.title',
  },
  DELETE_ACCOUNT_SCREEN: {
    stacks: ['userMenu'],
    title: 'delete_account_screen.title',
  },
  EDIT_USER_PROFILE_SCREEN: {
    stacks: ['app'],
    keyParam: 'employeeId',
  },
  ABOUT_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__AboutScreen,
    title: 'about_screen.title',
    header: 'without line',
  },
};
