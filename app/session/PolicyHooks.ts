import { ClockHooks } from '#/core/time/ClockHooks';
import {
  type AvailabilityAction,
  type DocumentAction,
  type GeneralPermission,
  type GeneralPermissions,
  type MessageBoardPostAction,
  policies,
  type ShiftAction,
  type Viewer,
} from '#/rules/policies';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

const { useViewer } = CurrentUserHooks;

type Policy<Subject, Action> = (viewer: Viewer, record: Subject, action: Action) => boolean;

/** An accessor that takes a record while a screen draws, and gives the test of an action's name. */
const forRecord =
  <Subject, Action>(policy: Policy<Subject, Action>) =>
  (record: Subject) => {
    const viewer = useViewer();
    return (action: Action) => policy(viewer, record, action);
  };

/** An accessor for what does not depend on the record, nor on the action. */
const forAll = (policy: (viewer: Viewer) => boolean) => (_record?: unknown) => {
  const isAllowed = policy(useViewer());
  return (_action: string) => isAllowed;
};

/** `can('Company_Manage')`, `can('Shift_Manage', schedule.id)`, `can('People_Manage', person)` */
function useNorkGeneralPolicy() {
  const viewer = useViewer();
  return <Permission extends GeneralPermission>(
    permission: Permission,
    value?: GeneralPermissions[Permission],
  ) => policies.general(viewer, permission, value);
}

function useNorkShiftPolicy(shift: Parameters<typeof policies.shift>[1]) {
  const viewer = useViewer();
  // What can be done with a shift changes as it ends, also while it is on the screen.
  ClockHooks.useByClock((now) => now > new Date(shift.endTime));
  return (action: ShiftAction) => policies.shift(viewer, shift, action, new Date());
}

function useNorkAvailabilityPolicy(entry?: Parameters<typeof policies.availability>[1]) {
  const viewer = useViewer();
  const { employeeAvailability } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  return (action: AvailabilityAction) => policies.availability(viewer, entry, employeeAvailability, action);
}

type PostAndBoard = Parameters<typeof policies.messageBoardPost>;

function useNorkMessageBoardPostPolicy(post: PostAndBoard[1], board: PostAndBoard[2]) {
  const viewer = useViewer();
  return (action: MessageBoardPostAction) => policies.messageBoardPost(viewer, post, board, action);
}

/** Answers by itself, unlike the others. */
const useNorkDocumentPolicy = (document: Parameters<typeof policies.document>[1], action: DocumentAction) =>
  policies.document(useViewer(), document, action);

/**
 * What the signed-in person is offered. The server asks the same policies before it changes anything.
 *
 *     const can = PolicyHooks.useNorkShiftPolicy(shift);
 *     return can('claim') && <ClaimButton />;
 */
export const PolicyHooks = {
  falsyPolicy: (_action: string) => false,
  useNorkGeneralPolicy,
  useNorkShiftPolicy,
  useNorkTimeCardPolicy: forRecord(policies.timeCard),
  useNorkTimesheetPolicy: forRecord(policies.timesheet),
  useNorkLeaveRequestPolicy: forRecord(policies.leaveRequest),
  useNorkAvailabilityPolicy,
  useNorkShiftOfferPolicy: forRecord(policies.shiftOffer),
  useNorkShiftSwapPolicy: forRecord(policies.shiftSwap),
  useNorkShiftOfferRequestPolicy: forRecord(policies.shiftOfferRequest),
  useNorkShiftSwapRequestPolicy: forRecord(policies.shiftSwapRequest),
  useNorkChatChannelPolicy: forRecord(policies.chatChannel),
  useNorkMessageBoardPolicy: forRecord(policies.messageBoard),
  useNorkMessageBoardPostPolicy,
  useNorkUserPolicy: forRecord(policies.user),
  useNorkGroupPolicy: forAll(policies.group),
  useNorkJobSitePolicy: forAll(policies.jobSite),
  useNorkSchedulePolicy: forAll(policies.schedule),
  useNorkDocumentPolicy,
};
