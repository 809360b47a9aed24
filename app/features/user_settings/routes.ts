/*
 * Registers the screens around the user menu with the app's navigation. Params says what each
 * route has to be opened with; it is merged into the app-wide RouteParams and also types the table
 * below, so both work from the same list. The table gives each route its stacks, its component and
 * its header.
 */
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__UserMenu_DeleteAccountScreen } from '#/features/user_settings/delete_account/Nork__UserMenu_DeleteAccountScreen';
import { Nork__AboutScreen } from '#/features/user_settings/Nork__AboutScreen';
import { Nork__UserMenu } from '#/features/user_settings/Nork__UserMenu';
import { Nork__UserMenu_DarkModeScreen } from '#/features/user_settings/Nork__UserMenu_DarkModeScreen';
import { Nork__UserMenu_LanguageScreen } from '#/features/user_settings/Nork__UserMenu_LanguageScreen';
import { Nork__NotificationSettingScreen } from '#/features/user_settings/notifications/Nork__NotificationSettingScreen';
import {
  Nork__PrivacySettingScreen,
  Nork__ReminderSettingScreen,
} from '#/features/user_settings/notifications/UnavailableSettingScreens';
import { Nork__EditUserProfileScreen } from '#/features/user_settings/profile/Nork__EditUserProfileScreen';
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
  /**
   * The name travels with the id so that the header has a title before the profile is loaded. With
   * fromAddingNew, a save leads on to the new member's screen.
   */
  EDIT_USER_PROFILE_SCREEN: { employeeId: string; employeeName: string; fromAddingNew?: boolean };
  ABOUT_SCREEN: NoParams;
};

/**
 * Declaration merging adds these routes to the interface of that module. The path has to name the
 * module that declares RouteParams.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const userSettingsRoutes: RouteTable<Params> = {
  USER_MENU_SCREEN: {
    stacks: ['userMenu'],
    // A function that returns the component, so the component is looked up when the function is
    // called and not while this table is built. That matters when modules import each other in a
    // circle.
    screen: () => Nork__UserMenu,
    header: 'without line',
    // On iOS the left side is emptied and a done button stands on the right; elsewhere a back
    // button stands on the left.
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
    screen: () => Nork__NotificationSettingScreen,
    title: 'notifications',
  },
  REMINDER_SETTING_SCREEN: {
    stacks: ['userMenu'],
    screen: () => Nork__ReminderSettingScreen,
    title: 'reminder_setting_screen.title',
  },
  PRIVACY_SETTING_SCREEN: {
    stacks: ['userMenu'],
    screen: () => Nork__PrivacySettingScreen,
    title: 'privacy_setting_screen.title',
  },
  DELETE_ACCOUNT_SCREEN: {
    stacks: ['userMenu'],
    screen: () => Nork__UserMenu_DeleteAccountScreen,
    title: 'delete_account_screen.title',
  },
  EDIT_USER_PROFILE_SCREEN: {
    stacks: ['app'],
    // There is no title here because the screen sets its own from employeeName.
    screen: () => Nork__EditUserProfileScreen,
    keyParam: 'employeeId',
  },
  ABOUT_SCREEN: {
    stacks: ['everyTab'],
    // Unlike the settings screens, it is not tied to the user menu's stack.
    screen: () => Nork__AboutScreen,
    title: 'about_screen.title',
    header: 'without line',
  },
};
