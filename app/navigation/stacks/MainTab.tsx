/*
 * Puts five tab stacks into a bottom tab navigator and works out what varies: which icons are
 * shown, which tab comes first and what the schedule tab is called. The icon sets are built once,
 * outside the component, and each render picks one of them. While mounted, the component also
 * listens for deep links.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useFollowsContent } from '#/core/useFollowsContent';
import { Nork__Inbox_BottomTabIcon } from '#/features/messaging/Nork__Inbox_BottomTabIcon';
import { Nork__Notifications_BottomTabIcon } from '#/features/messaging/Nork__Notifications_BottomTabIcon';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useDeepLink } from '#/navigation/links/useDeepLink';
import { ScreenFrame } from '#/navigation/stacks/ScreenFrame';
import { TabBar } from '#/navigation/stacks/TabBar';
import { TabStacks } from '#/navigation/stacks/TabStacks';
import { useFirstTab } from '#/navigation/stacks/useFirstTab';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_TabBarIcon, type TabIconProps } from '#/ui/icons/Nork__UI_TabBarIcon';

const Tab = createBottomTabNavigator();

/**
 * Gives a piece of tab options to spread beside a title. The navigator calls tabBarIcon with
 * focused and color; the size is fixed here, whatever the navigator passes.
 */
const icon = (Icon: ComponentType<TabIconProps>, size: number) => ({
  tabBarIcon: ({ focused, color }: Pick<TabIconProps, 'focused' | 'color'>) => (
    <Icon focused={focused} color={color} size={size} />
  ),
});

const HomeIcon = (props: TabIconProps) => <Nork__UI_TabBarIcon name="home" {...props} />;
const Nork__MyScheduleScreen_BottomTabIcon = (props: TabIconProps) => (
  <Nork__UI_TabBarIcon name="schedule" {...props} />
);
const InboxIcon = (props: TabIconProps) => <Nork__UI_TabBarIcon name="inbox" {...props} />;
const NotificationsIcon = (props: TabIconProps) => <Nork__UI_TabBarIcon name="notification" {...props} />;
const MenuIcon = (props: TabIconProps) => <Nork__UI_TabBarIcon name="menu" {...props} />;

const plainIcons = {
  home: icon(HomeIcon, 28),
  schedule: icon(Nork__MyScheduleScreen_BottomTabIcon, 28),
  inbox: icon(InboxIcon, 24),
  notifications: icon(NotificationsIcon, 24),
  menu: icon(MenuIcon, 28),
};

/**
 * The later keys replace just the inbox and notification icons, at the same size of 24; the other
 * three are shared with the plain set.
 */
const iconsWithBadges = {
  ...plainIcons,
  inbox: icon(Nork__Inbox_BottomTabIcon, 24),
  notifications: icon(Nork__Notifications_BottomTabIcon, 24),
};

/** The five tabs. Each keeps its own screens while another one is in front. */
export function MainTab() {
  useDeepLink();
  // The badges read and follow every channel.
  const icons = useFollowsContent() ? iconsWithBadges : plainIcons;
  // Called even if the route names a tab, because hooks must run in the same order on every
  // render; the result then goes unused.
  const firstTab = useFirstTab();
  // The default applies only when the param is undefined. The navigator takes its initial route
  // when it mounts, so a later change of either value moves nobody to another tab.
  const { initialRouteName = firstTab } = useRouteParams<'MAIN_BOTTOM_TAB'>();
  const isOwner = CurrentUserHooks.useIsOwner();
  const isScheduleManager = CurrentUserHooks.useIsScheduleManager();
  // Only the title follows the role: an owner who is no schedule manager still reads the planning
  // title, and the route stays SCHEDULE_TAB for everyone.
  const schedule = isOwner || isScheduleManager ? t('planning') : t('my_shifts');
  return (
    <Tab.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false }}
      screenLayout={({ route, children }) => <ScreenFrame name={route.name}>{children}</ScreenFrame>}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen
        name="HOME_TAB"
        component={TabStacks.HomeTab}
        options={{ title: t('home'), ...icons.home }}
      />
      <Tab.Screen
        name="SCHEDULE_TAB"
        component={TabStacks.BaseScheduleTab}
        options={{ title: schedule, ...icons.schedule }}
      />
      <Tab.Screen
        name="INBOX_TAB"
        component={TabStacks.InboxTab}
        options={{ title: t('inbox'), ...icons.inbox }}
      />
      <Tab.Screen
        name="NOTIFICATION_TAB"
        component={TabStacks.NotificationTab}
        options={{ title: t('notifications'), ...icons.notifications }}
      />
      <Tab.Screen
        name="WORKSPACE_TAB"
        component={TabStacks.WorkspaceTab}
        options={{ title: t('menu'), ...icons.menu }}
      />
    </Tab.Navigator>
  );
}
