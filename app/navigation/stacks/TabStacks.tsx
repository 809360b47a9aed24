/*
 * Gives each tab a component that draws its own stack, opened on that tab's first screen.
 */
import { memo } from 'react';
import type { RouteName } from '#/navigation/api/Routes';
import type { TabStackName } from '#/navigation/api/RouteTable';
import { MainStackGenerator } from '#/navigation/stacks/MainStackGenerator';

/**
 * Runs as the module loads: a component made while rendering would be a new type each time, and
 * its stack would lose its state.
 */
const stackOf = (stack: TabStackName, initTabName: RouteName) =>
  memo(() => <MainStackGenerator stack={stack} initTabName={initTabName} />);

/** What each tab shows. */
export const TabStacks = {
  HomeTab: stackOf('homeTab', 'HOME_SCREEN'),
  BaseScheduleTab: stackOf('scheduleTab', 'SHIFTS_SCHEDULE_SCREEN'),
  InboxTab: stackOf('inboxTab', 'INBOX_SCREEN'),
  NotificationTab: stackOf('notificationTab', 'NOTIFICATION_SCREEN'),
  WorkspaceTab: stackOf('workspaceTab', 'WORKSPACE_SCREEN'),
};
