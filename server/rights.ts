import {
  type AvailabilityAction,
  type ChatChannelAction,
  type DocumentAction,
  type GeneralPermission,
  type GeneralPermissions,
  type LeaveRequestAction,
  type MessageBoardAction,
  type MessageBoardPostAction,
  policies,
  type ShiftAction,
  type ShiftRequestAction,
  type ShiftRequestAnswer,
  type TimeCardAction,
  type TimesheetAction,
  type UserAction,
  type Viewer,
} from '#/session/policies';
import type { Context } from '#server/core/context';
import { refuse } from '#server/core/refusal';
import type { Row, User } from '#server/records';

type Asks<R, Action> = (record: Row, action: Action) => R;

/** What the person of a request may do. `R` is boolean for questions, nothing for demands. */
export interface Rights<R = boolean> {
  /** The value is a schedule's id, or the person for People_Manage. */
  general<P extends GeneralPermission>(
    permission: P,
    value?: P extends 'People_Manage' ? User : GeneralPermissions[P],
  ): R;
  shift: Asks<R, ShiftAction>;
  timeCard: Asks<R, TimeCardAction>;
  timesheet: Asks<R, TimesheetAction>;
  leaveRequest: Asks<R, LeaveRequestAction>;
  availability(record: Row | undefined, action: AvailabilityAction): R;
  shiftOffer: Asks<R, ShiftRequestAction>;
  shiftSwap: Asks<R, ShiftRequestAction>;
  shiftOfferRequest: Asks<R, ShiftRequestAnswer>;
  shiftSwapRequest: Asks<R, ShiftRequestAnswer>;
  /** The record is my membership of the channel. */
  chatChannel: Asks<R, ChatChannelAction>;
  messageBoard(record: Row | undefined, action: MessageBoardAction): R;
  messageBoardPost(post: Row | undefined, board: Row, action: MessageBoardPostAction): R;
  user: Asks<R, UserAction>;
  group(): R;
  jobSite(): R;
  schedule(): R;
  document: Asks<R, DocumentAction>;
}

/** A viewer as the policies want it, from the roles in the database. */
function viewerOf({ db, me }: Pick<Context, 'db' | 'me'>): Viewer {
  const held = db.RolesUser.list({ userId: me.id });
  return policies.viewer(
    { id: me.id, roles: held.flatMap((entry) => db.Role.get(entry.roleId) ?? []) },
    { rolesUsers: held.map(({ managingSchedules }) => ({ metaData: { managingSchedules } })) },
  );
}

/** The policies ask for `shift.assignee.id`, as the application sees it: so do these, through the schema. */
export function rightsOf(context: Context): Rights {
  const { company } = context;
  // biome-ignore lint/suspicious/noExplicitAny: the schema has the fields that the policies read
  const seen = (record: Row | undefined): any => record && company.seenBy(context, record);
  const ask =
    // biome-ignore lint/suspicious/noExplicitAny: each policy has its own kind of record
      <Action>(policy: (viewer: Viewer, record: any, action: Action) => boolean) =>
      (record: Row, action: Action) =>
        policy(viewerOf(context), seen(record), action);
  const now = () => company.clock.now();

  return {
    general: (permission, value) =>
      policies.general(
        viewerOf(context),
        permission,
        (typeof value === 'object' ? seen(value) : value) as GeneralPermissions[typeof permission],
      ),
    shift: (record, action) => policies.shift(viewerOf(context), seen(record), action, now()),
    timeCard: ask(policies.timeCard),
    timesheet: ask(policies.timesheet),
    leaveRequest: ask(policies.leaveRequest),
    availability: (record, action) =>
      policies.availability(
        viewerOf(context),
        seen(record),
        context.workspace.settings.employeeAvailability,
        action,
      ),
    shiftOffer: ask(policies.shiftOffer),
    shiftSwap: ask(policies.shiftSwap),
    shiftOfferRequest: ask(policies.shiftOfferRequest),
    shiftSwapRequest: ask(policies.shiftSwapRequest),
    chatChannel: ask(policies.chatChannel),
    messageBoard: (record, action) => policies.messageBoard(viewerOf(context), seen(record), action),
    messageBoardPost: (post, board, action) =>
      policies.messageBoardPost(viewerOf(context), seen(post), seen(board), action),
    user: ask(policies.user),
    group: () => policies.group(viewerOf(context)),
    jobSite: () => policies.jobSite(viewerOf(context)),
    schedule: () => policies.schedule(viewerOf(context)),
    document: ask(policies.document),
  };
}

/** The same rights as demands: a no refuses the change at hand. */
export function demandsOf(rights: Rights): Rights<void> {
  return new Proxy(rights, {
    get(_, name) {
      return (...args: unknown[]) => {
        const question = rights[name as keyof Rights] as (...args: unknown[]) => boolean;
        if (!question(...args)) throw refuse('not_authorized');
      };
    },
  }) as unknown as Rights<void>;
}

/** Refuses an input that names a record or a person of another workspace, in whichever of its ids. */
export function refuseForeignIds(input: unknown, context: Context, field = ''): void {
  const { db, company, workspace } = context;
  if (input && typeof input === 'object') {
    for (const [key, value] of Object.entries(input)) {
      refuseForeignIds(value, context, Array.isArray(input) ? field : key);
    }
  } else if (typeof input === 'string' && /^id$|Ids?$/.test(field)) {
    const { type, record } = company.store.find(input) ?? {};
    const isForeign =
      type === 'User'
        ? !db.Membership.find({ userId: input })
        : (record?.workspaceId ?? workspace.id) !== workspace.id;
    if (isForeign) throw refuse('record_not_found', undefined, field);
  }
}
