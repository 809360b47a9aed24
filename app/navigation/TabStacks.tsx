/*
 * Builds one stack component for each tab, each opening on its own first screen.
 */
import { type ComponentType, memo } from 'react';
import { MainStackGenerator } from '#/navigation/MainStackGenerator';
import type { RouteName } from '#/navigation/Routes';
import { ScreenToCome } from '#/navigation/ScreenToCome';

/**
 * Called once per tab as the module loads: made during a render, it would be a new component type
 * and remount the stack.
 */
const stackOf = (initTabName: RouteName, initTabScreen: ComponentType) =>
  memo(() => <MainStackGenerator initTabName={initTabName} initTabScreen={initTabScreen} />);

/** What each tab shows. */
export const TabStacks = {
  HomeTab: stackOf('HOME_SCREEN', ScreenToCome),
  BaseScheduleTab: stackOf('SHIFTS_SCHEDULE_SCREEN', ScreenToCome),
  InboxTab: stackOf('INBOX_SCREEN', ScreenToCome),
  NotificationTab: stackOf('NOTIFICATION_SCREEN', ScreenToCome),
  WorkspaceTab: stackOf('WORKSPACE_SCREEN', ScreenToCome),
};
