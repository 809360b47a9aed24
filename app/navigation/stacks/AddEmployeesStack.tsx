import type { StackHeaderLeftProps } from '@react-navigation/stack';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { type ScreenEntry, type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useSideStackOptions } from '#/navigation/stacks/useSideStackOptions';

/** Leaves the step altogether, however far it has come. */
function LeaveButton(props: StackHeaderLeftProps) {
  return <HeaderButtons.HeaderBackOrCancelButton {...props} onPress={() => navigate(Routes.mainStack)} />;
}

const canLeave: ScreenEntry = { options: { headerLeft: LeaveButton } };

const screens: ScreenTable = {
  ADD_POSITIONS_SCREEN: { ...canLeave },
  ADD_ADDRESS_SCREEN: { ...canLeave },
  ADD_WORK_TIME_SCREEN: { ...canLeave },
  ADD_YOUR_FIRST_MEMBERS_SCREEN: { ...canLeave },
  SHARE_MEMBERS_JOIN_CODE_SCREEN: { ...canLeave },
  BUILD_YOUR_FIRST_SCHEDULE_SCREEN: { ...canLeave },
  BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN: {},
  BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN: {},
  BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN: {},
  BOOK_DEMO_SCREEN: { ...canLeave },
};

/** The steps with which an owner sets up a new workspace. It opens on the first screen of a step. */
export function AddEmployeesStack() {
  return <StackOfScreens screens={screens} options={useSideStackOptions()} />;
}
