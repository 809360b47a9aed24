/*
 * Most policies first reduce viewer and record to a few booleans, such as own, manager or admin,
 * and then combine these with the record's state in a switch over the action. `viewer` has to come
 * first: it turns the session's roles and abilities into the Viewer that the others take.
 * `manages` looks up a schedule in it for `general`, `shift`, `timeCard` and `user`. The functions
 * here keep nothing between calls, and `shift` is given the time instead of reading a clock.
 */
import { isFixedChannel } from '#/rules/isFixedChannel';

/**
 * Who may do what, as plain functions: screens ask them what to offer, the local server what to allow.
 * A policy answers for one viewer and one record; an action it doesn't know is refused.
 */

interface Person {
  id: string;
}
type Maybe<T> = T | null | undefined;

/**
 * The two rights are independent of each other, and an entry with neither still makes its holder a
 * manager of that schedule's shifts.
 */
interface ManagedSchedule {
  scheduleId: string;
  manageMembers: boolean;
  manageJobSites: boolean;
}

/** The signed-in person with their roles and managed schedules. */
export interface Viewer {
  id: string;
  isOwner: boolean;
  isPayrollAdmin: boolean;
  /**
   * Needed besides the list below: entries without this role give no right, and the role may come
   * with an empty list.
   */
  isScheduleManager: boolean;
  managingSchedules: readonly ManagedSchedule[];
}

/**
 * Maps each permission to the value it can be asked with, so that `general` can type its third
 * argument by its second. `undefined` marks those that take none.
 */
export interface GeneralPermissions {
  /**
   * Has no case in `general`: owners pass before the switch and everybody else reaches its
   * default.
   */
  Company_Manage: undefined;
  Timesheet_Manage: undefined;
  LeaveRequest_Manage: undefined;
  Timesheet_Oversee: undefined;
  /** A schedule's id, as in the next three. */
  Shift_Manage: string | undefined;
  Schedule_Manage: string | undefined;
  Schedule_Manage_JobSites: string | undefined;
  Schedule_Manage_Members: string | undefined;
  /**
   * Undefined asks whether there is anybody to manage at all, an object asks about that one
   * person.
   */
  People_Manage: { schedules?: Maybe<readonly Person[]> } | undefined;
}
export type GeneralPermission = keyof GeneralPermissions;

export type ShiftAction =
  | 'claim'
  | 'confirm'
  | 'reject'
  | 'trade'
  | 'clockIn'
  | 'clockOut'
  | 'finish'
  | 'addClientNotes'
  | 'viewTimeline'
  | 'update'
  | 'destroy'
  | 'reassign'
  | 'publish';
export type TimeCardAction = 'clockIn' | 'clockOut' | 'finish' | 'destroy' | 'viewTimeline';
export type TimesheetAction =
  'submit' | 'withdraw' | 'resubmit' | 'update' | 'destroy' | 'round' | 'approve' | 'reject';
export type LeaveRequestAction =
  'approve' | 'reject' | 'submit' | 'withdraw' | 'cancel' | 'resubmit' | 'update' | 'destroy' | 'show';
export type AvailabilityAction = 'create' | 'update' | 'destroy' | 'show';
export type ShiftRequestAction = 'cancel' | 'destroy';
export type ShiftRequestAnswer = 'accept' | 'approve';
export type ChatChannelAction = 'leave' | 'update' | 'invite' | 'archive' | 'unarchive';
export type MessageBoardAction = 'create' | 'update' | 'destroy';
export type MessageBoardPostAction = 'create' | 'update' | 'destroy' | 'viewAcknowlegementsResult';
export type UserAction = 'update' | 'archive' | 'unarchive';
export type DocumentAction = 'update' | 'destroy' | 'viewAcknowlegementsResult';

interface Board {
  messageBoardsMembers?: Maybe<readonly { user: Person; role: string }[]>;
}

/**
 * States are plain strings here, so the compiler doesn't notice a misspelled one; it would simply
 * never match.
 */
const isIn = (state: string, ...states: string[]) => states.includes(state);

/**
 * Without `right` any entry for the schedule will do. With entry B lacking `manageMembers`, B is
 * managed, but not when that right is asked for. Owners get no exception here, so callers test
 * `isOwner` themselves.
 */
function manages(viewer: Viewer, scheduleId: string, right?: 'manageMembers' | 'manageJobSites'): boolean {
  return (
    viewer.isScheduleManager &&
    viewer.managingSchedules.some((entry) => entry.scheduleId === scheduleId && (!right || entry[right]))
  );
}

function general<P extends GeneralPermission>(
  viewer: Viewer,
  permission: P,
  value?: GeneralPermissions[P],
): boolean {
  if (viewer.isOwner) return true;
  // Anything but a string is refused, so the schedule permissions asked without an id are granted
  // to the owner only.
  const forSchedule = (right?: 'manageMembers' | 'manageJobSites') =>
    typeof value === 'string' && manages(viewer, value, right);
  switch (permission) {
    case 'Timesheet_Manage':
      return viewer.isPayrollAdmin;
    case 'LeaveRequest_Manage':
      return viewer.isScheduleManager;
    case 'Timesheet_Oversee':
      return viewer.isScheduleManager || viewer.isPayrollAdmin;
    case 'Shift_Manage':
      // Without an id the role alone is enough, even with no schedule in the list; with one, that
      // schedule must be managed.
      return value === undefined ? viewer.isScheduleManager : forSchedule();
    case 'Schedule_Manage':
      return forSchedule();
    case 'Schedule_Manage_JobSites':
      return forSchedule('manageJobSites');
    case 'Schedule_Manage_Members':
      return forSchedule('manageMembers');
    case 'People_Manage': {
      // The lines below read the list directly and not through `manages`, so the role has to be
      // checked here.
      if (!viewer.isScheduleManager) return false;
      const managed = viewer.managingSchedules.filter((entry) => entry.manageMembers);
      if (value === undefined) return managed.length > 0;
      // The cast is needed because the switch narrows `permission` but not `value`. A person
      // without known schedules counts as being in none and is refused.
      const schedules = (value as GeneralPermissions['People_Manage'])?.schedules ?? [];
      // One shared schedule is enough. If the viewer may manage members in A but not in B,
      // somebody in both passes through A, and somebody in B alone doesn't.
      return managed.some((entry) => schedules.some((schedule) => schedule.id === entry.scheduleId));
    }
    default:
      return false;
  }
}

function shift(
  viewer: Viewer,
  record: { state: string; assignee?: Maybe<Person>; schedule: Person; endTime: Date | string },
  action: ShiftAction,
  now: Date,
): boolean {
  const { state } = record;
  // An open shift may have no assignee; the comparison is then with undefined and fails.
  const assignee = record.assignee?.id === viewer.id;
  const manager = manages(viewer, record.schedule.id);
  // A shift ending exactly now still counts as not ended. An unreadable end becomes NaN, which
  // makes the comparison false.
  const notEnded = +new Date(record.endTime) >= +now;
  switch (action) {
    case 'claim':
      return state === 'OPENING' && notEnded;
    case 'confirm':
      return assignee && state === 'ASSIGNED' && notEnded;
    case 'reject':
      // Unlike confirming, this stays possible after the shift has ended.
      return assignee && state === 'ASSIGNED';
    case 'trade':
      return assignee && notEnded && isIn(state, 'CONFIRMED', 'READY', 'LATE');
    case 'clockIn':
      // Returning from a break is a `clockIn` too, hence ON_BREAK.
      return assignee && isIn(state, 'READY', 'LATE', 'ON_BREAK');
    case 'clockOut':
      return assignee && state === 'ON_SHIFT';
    case 'finish':
      return assignee && state === 'ON_BREAK';
    case 'addClientNotes':
    case 'viewTimeline':
      return assignee || viewer.isOwner || manager;
    case 'update':
      // Returning here keeps the shorter list for managers from limiting an owner, who is stopped
      // by PROCESSED alone.
      if (viewer.isOwner) return state !== 'PROCESSED';
      return manager && isIn(state, 'DRAFT', 'OPENING', 'ASSIGNED', 'CONFIRMED', 'READY');
    case 'destroy':
      if (viewer.isOwner) return state !== 'PROCESSED';
      // Also covers REJECTED, LATE and ABSENT, which `update` leaves out: a manager can remove a
      // late shift but not edit it.
      return (
        manager &&
        isIn(state, 'DRAFT', 'OPENING', 'ASSIGNED', 'CONFIRMED', 'REJECTED', 'READY', 'LATE', 'ABSENT')
      );
    case 'reassign':
      return (viewer.isOwner || manager) && isIn(state, 'REJECTED', 'LATE');
    case 'publish':
      return (viewer.isOwner || manager) && state === 'DRAFT';
    default:
      return false;
  }
}

function timeCard(
  viewer: Viewer,
  record: Maybe<{ creator: Person; state: string; schedule?: Maybe<Person> }>,
  action: TimeCardAction,
): boolean {
  // Comes before any role, so without a card even the owner is refused.
  if (!record) return false;
  const { state } = record;
  const creator = record.creator.id === viewer.id;
  switch (action) {
    case 'clockIn':
      // CLOCKED_OUT is the state in a break: from it the creator can either clock in again or
      // finish.
      return creator && isIn(state, 'READY', 'CLOCKED_OUT');
    case 'clockOut':
      return creator && state === 'CLOCKED_IN';
    case 'finish':
      return creator && state === 'CLOCKED_OUT';
    case 'destroy':
      return creator && state !== 'FINISHED';
    case 'viewTimeline':
      // A card with a schedule is open to the managers of that schedule, one without to every
      // schedule manager.
      return (
        creator ||
        viewer.isOwner ||
        (record.schedule ? manages(viewer, record.schedule.id) : viewer.isScheduleManager)
      );
    default:
      return false;
  }
}

function timesheet(
  viewer: Viewer,
  record: {
    creator: Person;
    employee: Person;
    state: string;
    referenceObject?: Maybe<{ __typename?: string }>;
  },
  action: TimesheetAction,
): boolean {
  const { state } = record;
  // Either role makes the timesheet the viewer's own, so one that somebody else created for them
  // counts as well.
  const own = record.creator.id === viewer.id || record.employee.id === viewer.id;
  const admin = viewer.isOwner || viewer.isPayrollAdmin;
  switch (action) {
    case 'submit':
      return own && state === 'DRAFT';
    case 'withdraw':
      return own && state === 'SUBMITTED';
    case 'resubmit':
      return (own || admin) && state === 'REJECTED';
    case 'update':
      // The person's own hold ends once the draft is submitted, while an admin can change it until
      // it is PROCESSED.
      return (own && state === 'DRAFT') || (admin && state !== 'PROCESSED');
    case 'destroy':
      return (own && isIn(state, 'DRAFT', 'REJECTED')) || (admin && state !== 'PROCESSED');
    case 'round':
      return admin && record.referenceObject?.__typename === 'TimeCard' && state === 'SUBMITTED';
    case 'approve':
    case 'reject':
      return admin && state === 'SUBMITTED';
    default:
      return false;
  }
}

function leaveRequest(
  viewer: Viewer,
  record: { requester: Person; employee: Person; approver: Person; state: string },
  action: LeaveRequestAction,
): boolean {
  const { state } = record;
  const requester = record.requester.id === viewer.id;
  // Kept apart from `requester` because of `show`: an employee for whom a draft was made can
  // submit it, but sees it only after it has left DRAFT.
  const theirs = requester || record.employee.id === viewer.id;
  // Being a schedule manager doesn't count here; only the named approver and the owner decide.
  const decides = viewer.isOwner || record.approver.id === viewer.id;
  switch (action) {
    case 'approve':
    case 'reject':
      return decides && state === 'SUBMITTED';
    case 'submit':
      return theirs && state === 'DRAFT';
    case 'withdraw':
      return theirs && state === 'SUBMITTED';
    case 'cancel':
      return (viewer.isOwner || theirs) && state === 'APPROVED';
    case 'resubmit':
      return (decides || theirs) && state === 'REJECTED';
    case 'update':
      // The one who decides is kept out of drafts, even as the owner, unless the leave is also
      // theirs.
      return (theirs && state === 'DRAFT') || (decides && !isIn(state, 'DRAFT', 'PROCESSED'));
    case 'destroy':
      return (decides || theirs) && isIn(state, 'DRAFT', 'REJECTED', 'CANCELED');
    case 'show':
      return requester || ((decides || theirs) && state !== 'DRAFT');
    default:
      return false;
  }
}

function availability(
  viewer: Viewer,
  record: Maybe<{ user: Person }>,
  employeeAvailability: string,
  action: AvailabilityAction,
): boolean {
  // Any schedule manager qualifies; which schedules they manage isn't asked.
  const manager = viewer.isOwner || viewer.isScheduleManager;
  // Every other setting, such as APPROVAL_REQUIRED, closes direct changes to employees and leaves
  // them `show` for their own times.
  const open = employeeAvailability === 'ENABLED';
  const own = (record?.user.id ?? '') === viewer.id;
  switch (action) {
    case 'create':
      return manager || open;
    case 'update':
    case 'destroy':
      return manager || (open && own);
    case 'show':
      return manager || viewer.isPayrollAdmin || own;
    default:
      return false;
  }
}

/** An offer or a swap, on its requester's side. */
function shiftRequest(
  viewer: Viewer,
  record: { requester: Person; state: string },
  action: ShiftRequestAction,
): boolean {
  const requester = record.requester.id === viewer.id;
  switch (action) {
    case 'cancel':
      // The states here and under `destroy` don't overlap, so a request can be cancelled or
      // destroyed, never both.
      return requester && isIn(record.state, 'PENDING', 'ACCEPTED');
    case 'destroy':
      return requester && isIn(record.state, 'REFUSED', 'REJECTED', 'CANCELED');
    default:
      return false;
  }
}

/** An offer or a swap, on the side of the colleague (`addressee`) and of the manager. */
function shiftRequestAnswer(
  viewer: Viewer,
  addressee: Maybe<Person>,
  state: string,
  action: ShiftRequestAnswer,
): boolean {
  // Two steps in a fixed order: the addressee accepts what is PENDING, and only then, in ACCEPTED,
  // can a manager or the owner approve.
  switch (action) {
    case 'accept':
      return addressee?.id === viewer.id && state === 'PENDING';
    case 'approve':
      return (viewer.isOwner || viewer.isScheduleManager) && state === 'ACCEPTED';
    default:
      return false;
  }
}

const shiftOfferRequest = (
  viewer: Viewer,
  record: { receiver: Person; state: string },
  action: ShiftRequestAnswer,
): boolean => shiftRequestAnswer(viewer, record.receiver, record.state, action);

/**
 * The colleague is whoever holds the wanted shift. If nobody does, nobody can accept.
 */
const shiftSwapRequest = (
  viewer: Viewer,
  record: { targetShift: { assignee?: Maybe<Person> }; state: string },
  action: ShiftRequestAnswer,
): boolean => shiftRequestAnswer(viewer, record.targetShift.assignee, record.state, action);

/** Judged by the viewer's own membership of the channel. */
function chatChannel(
  viewer: Viewer,
  membership: {
    role: string;
    chatChannel: { emojiIcon?: Maybe<string>; channelType: string; archivedAt?: Maybe<Date | string> };
  },
  action: ChatChannelAction,
): boolean {
  const { channelType, archivedAt } = membership.chatChannel;
  // Has to precede the admin check, as even the owner gets none of these actions in a direct chat.
  if (channelType === 'DIRECT') return false;
  const fixed = isFixedChannel(membership.chatChannel);
  const admin = viewer.isOwner || membership.role === 'ADMIN';
  switch (action) {
    case 'leave':
      // Asks for no role, so an observer can leave as well.
      return !fixed;
    case 'update':
      return admin;
    case 'invite':
      return admin || membership.role === 'MEMBER';
    case 'archive':
      return admin && !fixed && !archivedAt;
    case 'unarchive':
      return admin && !fixed && Boolean(archivedAt);
    default:
      return false;
  }
}

/**
 * Matches the exact role and knows no ranking: an ADMIN doesn't pass as WRITE, so callers ask for
 * ADMIN separately. A missing board or member list gives false.
 */
const boardRole = (viewer: Viewer, board: Maybe<Board>, role: string): boolean =>
  Boolean(
    board?.messageBoardsMembers?.some((member) => member.user.id === viewer.id && member.role === role),
  );

function messageBoard(viewer: Viewer, board: Maybe<Board>, action: MessageBoardAction): boolean {
  switch (action) {
    case 'create':
      return viewer.isOwner;
    case 'update':
    case 'destroy':
      return viewer.isOwner || boardRole(viewer, board, 'ADMIN');
    default:
      return false;
  }
}

function messageBoardPost(
  viewer: Viewer,
  post: Maybe<{ author: Person }>,
  board: Maybe<Board>,
  action: MessageBoardPostAction,
): boolean {
  const admin = viewer.isOwner || boardRole(viewer, board, 'ADMIN');
  switch (action) {
    case 'create':
      return admin || boardRole(viewer, board, 'WRITE');
    case 'update':
    case 'destroy':
    case 'viewAcknowlegementsResult':
      // Authors keep these rights over their own post even if they can only read the board.
      return admin || (post?.author.id ?? '') === viewer.id;
    default:
      return false;
  }
}

function user(
  viewer: Viewer,
  person: { id: string; state: string; schedules?: Maybe<readonly Person[]> },
  action: UserAction,
): boolean {
  const self = person.id === viewer.id;
  // A missing list means the schedules are unknown, and the role decides. An empty list is an
  // answer: no schedule matches, so a manager is refused.
  const manager = person.schedules
    ? person.schedules.some((schedule) => manages(viewer, schedule.id))
    : viewer.isScheduleManager;
  switch (action) {
    case 'update':
      return viewer.isOwner || manager;
    case 'archive':
      // `self` keeps owners from archiving their own account.
      return viewer.isOwner && !self && person.state !== 'DEACTIVATED';
    case 'unarchive':
      return viewer.isOwner && !self && person.state === 'DEACTIVATED';
    default:
      return false;
  }
}

/** Positions. */
const group = (viewer: Viewer): boolean =>
  viewer.isOwner || viewer.isScheduleManager || viewer.isPayrollAdmin;
const jobSite = (viewer: Viewer): boolean => viewer.isOwner;
const schedule = (viewer: Viewer): boolean => viewer.isOwner;

/** Everybody concerned may read a document; the rest is for its creator and the owner. */
const document = (viewer: Viewer, record: { creator: Person }, _action: DocumentAction): boolean =>
  viewer.isOwner || record.creator.id === viewer.id;

interface HeldRoles {
  rolesUsers: readonly { metaData?: Maybe<{ managingSchedules?: Maybe<readonly ManagedSchedule[]> }> }[];
}

function managedSchedules(abilities: Maybe<HeldRoles>): readonly ManagedSchedule[] {
  try {
    // Missing abilities end the whole chain and give an empty list; a role without schedules adds
    // nothing. A schedule held through two roles appears twice, and `manages` is satisfied if
    // either entry has the right.
    return abilities?.rolesUsers.flatMap((held) => held.metaData?.managingSchedules ?? []) ?? [];
  } catch {
    // A device may have saved them in the form of another version.
    return [];
  }
}

/** The viewer, from the roles of the session's user and its abilities. */
function viewer(
  person: { id: string; roles: readonly { code: string }[] },
  abilities: Maybe<HeldRoles>,
): Viewer {
  // The flags are set independently, so a person with several roles gets the rights of all of
  // them.
  const has = (code: string) => person.roles.some((role) => role.code === code);
  return {
    id: person.id,
    isOwner: has('OWNER'),
    isPayrollAdmin: has('PAYROLL_ADMIN'),
    isScheduleManager: has('SCHEDULE_MANAGER'),
    managingSchedules: managedSchedules(abilities),
  };
}

/**
 * Offers and swaps share one function on the requester's side, so a change to `shiftRequest`
 * affects both.
 */
export const policies = {
  viewer,
  general,
  shift,
  timeCard,
  timesheet,
  leaveRequest,
  availability,
  shiftOffer: shiftRequest,
  shiftSwap: shiftRequest,
  shiftOfferRequest,
  shiftSwapRequest,
  chatChannel,
  messageBoard,
  messageBoardPost,
  user,
  group,
  jobSite,
  schedule,
  document,
};
