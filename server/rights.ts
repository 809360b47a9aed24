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
} from '#/rules/policies';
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

/** What has happened to a record in a state, for whoever comes too late. */
const happened: Record<string, string> = {
  ABSENT: 'is over already',
  ACCEPTED: 'was already accepted',
  APPROVED: 'was already approved',
  ASSIGNED: 'was already given to somebody',
  CANCELED: 'was already canceled',
  CLOCKED_IN: 'has already begun',
  CLOCKED_OUT: 'has already begun',
  CONFIRMED: 'was already confirmed',
  DRAFT: 'is a draft again',
  FINISHED: 'was already finished',
  LATE: 'has already begun',
  ON_BREAK: 'has already begun',
  ON_SHIFT: 'has already begun',
  OPENING: 'is open to everybody again',
  PENDING: 'has no answer yet',
  PROCESSED: 'was already processed',
  READY: 'is about to begin',
  REFUSED: 'was already refused',
  REJECTED: 'was already rejected',
  SUBMITTED: 'was already submitted',
  UNFINISHED: 'has already begun',
};

/** The rights that depend on a state, and what their records are called. */
const nouns: { [Name in keyof Rights]?: string } = {
  shift: 'shift',
  timeCard: 'time card',
  timesheet: 'timesheet',
  leaveRequest: 'leave request',
  shiftOffer: 'offer',
  shiftSwap: 'swap',
  shiftOfferRequest: 'offer',
  shiftSwapRequest: 'swap',
};

type Question = (record: Row, ...rest: unknown[]) => boolean;

/** Whoever has the right, and comes too late because a colleague was faster, is told what has happened. */
function whyNot(name: keyof Rights, question: Question, [record, ...rest]: Parameters<Question>) {
  const noun = nouns[name];
  const { state = '' } = (record ?? {}) as { state?: string };
  const couldIn = (other: string) =>
    question({ ...record, state: other, endTime: '9999-12-31T00:00:00.000Z' } as Row, ...rest);
  if (!noun || !Object.keys(happened).some(couldIn)) return refuse('not_authorized');
  return refuse('invalid_action', `This ${noun} ${couldIn(state) ? happened.ABSENT : happened[state]}`);
}

/** The same rights as demands: a no refuses the change at hand. */
export function demandsOf(rights: Rights): Rights<void> {
  return new Proxy(rights, {
    get(_, name: keyof Rights) {
      return (...args: Parameters<Question>) => {
        const question = rights[name] as Question;
        if (!question(...args)) throw whyNot(name, question, args);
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
