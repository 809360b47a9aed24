import { type ComponentType, memo } from 'react';
import { View } from 'react-native';
import { Nork__HomeScreen_TopNavBar } from '#/features/home/Nork__HomeScreen_TopNavBar';
import type { RouteName } from '#/navigation/api/Routes';
import { MainStackGenerator } from '#/navigation/stacks/MainStackGenerator';
import { ScreenToCome } from '#/navigation/stacks/ScreenToCome';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const stackOf = (initTabName: RouteName, initTabScreen: ComponentType) =>
  memo(() => <MainStackGenerator initTabName={initTabName} initTabScreen={initTabScreen} />);

/** The home itself is still to come, but this is the way to the user menu. */
function HomeToCome() {
  return (
    <View style={NorkStyles.flex}>
      <Nork__HomeScreen_TopNavBar />
      <View style={NorkStyles.flex}>
        <ScreenToCome />
      </View>
    </View>
  );
}

/** What each tab shows. */
export const TabStacks = {
  HomeTab: stackOf('HOME_SCREEN', HomeToCome),
  BaseScheduleTab: stackOf('SHIFTS_SCHEDULE_SCREEN', ScreenToCome),
  InboxTab: stackOf('INBOX_SCREEN', ScreenToCome),
  NotificationTab: stackOf('NOTIFICATION_SCREEN', ScreenToCome),
  WorkspaceTab: stackOf('WORKSPACE_SCREEN', ScreenToCome),
};
