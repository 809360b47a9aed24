/*
 * Takes leave requests from draft to submission, approval, rejection, withdrawal or cancellation,
 * and keeps in step what depends on them: the timesheet of paid leave, the approver's question in
 * the chat, system comments and notices. Mutations on a stored request load it with demand, which
 * checks first whether the person sees it and then whether they may act. Submitting either
 * approves at once or asks the approver, and both ways of approving end in the same function.
 * Helpers read the request again after an update, so they count on the update changing that same
 * object. Other rules use the exports to learn who is away, and when.
 */
import { CalendarDay } from '#/core/time/CalendarDay';
import { awaitedFrom } from '#/rules/awaitedFrom';
import { longestLeaveDay } from '#/rules/longestLeaveDay';
import type { LeaveRequestAction } from '#/rules/policies';
import {
  type Context,
  dayStart,
  defineRules,
  isoTime,
  page,
  refuse,
  startsIn,
  touches,
  type WorkspaceContext,
  zoned,
} from '#server/core';
import type { Row, Shift } from '#server/records';
import type { LeaveFilter } from '#server/schema.generated';
import { addSystemComment, allowComments, onComment } from './comments';
import { hasId, hasState, matching, scopeOf } from './filters';
import { activeMembers, holdersOf, isMember, scheduleIdsOf } from './members';
import { defineMessageAction } from './messageActions';
import { type Block, notify } from './messages';
import { timeOf } from './shiftNews';

interface LeaveCategory extends Row {
  name: string;
  paidLeave: boolean;
  unpaidLeave: boolean;
  enabled: boolean;
}

export interface LeaveRequest extends Row {
  /**
   * Who entered the leave, which may be a manager instead of the employee. A draft belongs to this
   * person.
   */
  requesterId: string;
  employeeId: string;
  approverId: string;
  leaveCategoryId: string;
  from: string;
  to: string;
  allDay: boolean;
  /**
   * Minutes off per calendar day in the leave's timezone: a day appears once, lies between from
   * and to, and has 0 to 1440 minutes.
   */
  days: { date: string; minutes: number }[];
  state: 'APPROVED' | 'CANCELED' | 'DRAFT' | 'PROCESSED' | 'REJECTED' | 'SUBMITTED';
  timezone: string;
  reason: string | null;
  paid: boolean;
  draftAt: string;
  /**
   * Null until the first submission. Withdrawing leaves it as it is, so it can be set on a draft.
   */
  submittedAt: string | null;
}

declare module '#server/records' {
  interface Tables {
    LeaveCategory: LeaveCategory;
    LeaveRequest: LeaveRequest;
  }
}

type Maybe<T> = T | null | undefined;

const minutesOf = ({ days }: Pick<LeaveRequest, 'days'>): number =>
  days.reduce((sum, { minutes }) => sum + minutes, 0);

/** The days off in a leave. Each counts in the period in which it lies. */
export const daysOff = ({ days, timezone }: LeaveRequest) =>
  days.filter(({ minutes }) => minutes > 0).map(({ date, minutes }) => ({ start: date, timezone, minutes }));

/**
 * Leave that has been processed still counts as granted, so absences don't vanish from the counts
 * afterwards.
 */
export const isGranted = ({ state }: LeaveRequest) => state === 'APPROVED' || state === 'PROCESSED';

/** From when on the assignee of a shift is awaited there: from its start, or from the end of their leave. */
export const awaitedAt = ({ db }: WorkspaceContext, shift: Shift): string =>
  isoTime(
    awaitedFrom(
      shift,
      db.LeaveRequest.list((leave) => leave.employeeId === shift.assigneeId && isGranted(leave)),
    ),
  );

/** Whether the assignee has leave for all of a shift: nobody waits for them. */
export const isOnLeave = (context: WorkspaceContext, shift: Shift): boolean =>
  awaitedAt(context, shift) >= shift.endTime;

/** How many days somebody was away in a period. Two requests for the same day count it once. */
export function daysAway(
  { db }: WorkspaceContext,
  employeeId: string,
  period: Maybe<{ fromTime?: Maybe<string>; toTime?: Maybe<string> }>,
  isPaid?: boolean,
): number {
  // Without isPaid, the leave's own value is compared with itself, so paid and unpaid leave both
  // count.
  const days = db.LeaveRequest.list({ employeeId })
    .filter((leave) => isGranted(leave) && leave.paid === (isPaid ?? leave.paid))
    .flatMap(daysOff)
    .filter((day) => startsIn(day, period?.fromTime, period?.toTime));
  // The day is taken in the leave's own timezone: 08:00 UTC and 13:00 UTC on December 15 are one
  // day in Berlin.
  return new Set(days.map(({ start, timezone }) => CalendarDay.inZone(new Date(start), timezone))).size;
}

/** Drafts are for their requester alone. */
export function seesLeave(context: Context): (leave: LeaveRequest) => boolean {
  // The scope is worked out once here, and the returned function can then test a whole list of
  // requests.
  const { managesPerson, keepsPayroll } = scopeOf(context);
  return (leave) =>
    context.may.leaveRequest(leave, 'show') ||
    (leave.state !== 'DRAFT' && (keepsPayroll || managesPerson(leave.employeeId)));
}

function find(context: Context, id: string): LeaveRequest {
  const leave = context.db.LeaveRequest.get(id);
  if (leave && seesLeave(context)(leave)) return leave;
  // A withdrawn request is a draft again and hidden from its approver, who may still follow an old
  // notification. They learn why; others can't tell a hidden request from one that doesn't exist.
  const isWithdrawn = leave?.approverId === context.me.id;
  throw refuse('record_not_found', isWithdrawn ? 'This leave request was withdrawn' : undefined);
}

/** A leave request, with the right to do something with it. */
function demand(context: Context, id: string, action: LeaveRequestAction): LeaveRequest {
  // Visibility comes first: who may not see the request gets "not found" and never reaches the
  // question of rights.
  const leave = find(context, id);
  context.must.leaveRequest(leave, action);
  return leave;
}

/**
 * Conditions are joined by "and". The schedules are those the employee has now, since a leave
 * stores none, and a leave matches a period as soon as it touches it.
 */
function fits({ db }: Context) {
  return (filter: LeaveFilter, leave: LeaveRequest): boolean =>
    hasState(filter.leaveStates, leave.state) &&
    hasId(filter.leaveCategoryIds, leave.leaveCategoryId) &&
    hasId(filter.employeeIds, leave.employeeId) &&
    hasId(filter.approverIds, leave.approverId) &&
    (!filter.scheduleIds || hasId(filter.scheduleIds, ...scheduleIdsOf(db, leave.employeeId))) &&
    touches({ start: leave.from, end: leave.to, timezone: leave.timezone }, filter.fromTime, filter.toTime);
}

/**
 * The set of ids joins both roles, and filtering the active members by it lists a person with both
 * roles once and leaves out those who have left.
 */
const approversOf = ({ db }: Pick<Context, 'db'>) => {
  const ids = new Set([...holdersOf(db, 'OWNER'), ...holdersOf(db, 'SCHEDULE_MANAGER')].map(({ id }) => id));
  return activeMembers(db).filter(({ id }) => ids.has(id));
};

type Fields = Pick<
  LeaveRequest,
  'employeeId' | 'approverId' | 'leaveCategoryId' | 'from' | 'to' | 'allDay' | 'days' | 'timezone' | 'paid'
>;

const canApprove = (context: Context, userId: string): boolean =>
  approversOf(context).some(({ id }) => id === userId);

function mustApprove(context: Context, approverId: string): void {
  if (!canApprove(context, approverId)) {
    const name = context.db.User.get(approverId)?.name ?? 'This person';
    throw refuse('invalid', `${name} can’t approve leave. Please choose somebody else.`, 'approverId');
  }
}

/**
 * Checks the whole state a leave would have, for new and changed ones alike. Without before,
 * employee and approver both count as changed and are checked.
 */
function check(context: Context, fields: Fields, before?: LeaveRequest): void {
  const { db, me, must } = context;
  const { employeeId, approverId, leaveCategoryId, from, to, days, timezone } = fields;
  // Who has left may still stand on their leave, and on what they approved.
  if (employeeId !== before?.employeeId) {
    // Leave for oneself needs no special right; entering it for somebody else, or handing it to
    // them, does.
    if (employeeId !== me.id) must.general('LeaveRequest_Manage');
    if (!isMember(context, employeeId)) throw refuse('record_not_found', undefined, 'employeeId');
  }
  if (approverId !== before?.approverId) mustApprove(context, approverId);
  // The category only has to exist. One that is no longer enabled still passes, so old leave in it
  // can be edited.
  if (!db.LeaveCategory.get(leaveCategoryId)) throw refuse('record_not_found', undefined, 'leaveCategoryId');
  // An end equal to the start is accepted; only an earlier one is refused.
  if (to < from) throw refuse('invalid', 'The end must come after the start', 'to');
  if (days.some(({ minutes }) => minutes < 0 || minutes > 24 * 60)) {
    throw refuse('invalid', 'A day has at most 24 hours', 'days');
  }
  // Reducing times to the start of their day makes them comparable whatever their hour. In Berlin,
  // 08:00 UTC and 09:00 UTC on December 15 both become 23:00 UTC on the 14th.
  const [first, last] = [dayStart(from, timezone), dayStart(to, timezone)];
  const dates = days.map(({ date }) => dayStart(date, timezone));
  // Two entries for one day shrink the set: two dates give a size of 1, and 1 < 2 is refused.
  if (new Set(dates).size < dates.length || dates.some((date) => date < first || date > last)) {
    throw refuse('invalid', 'Each day has to lie in the period of the leave, and counts once', 'days');
  }
}

const inWords = ({ from, to, timezone, allDay }: LeaveRequest): string => {
  const day = (time: string) =>
    zoned(time, timezone).toLocaleDateString('en', { month: 'long', day: 'numeric' });
  // Leave over several days is told without hours, as in "December 15 – December 17". A single day
  // gives "December 15, 9:00 AM – 10:00 AM", or just the date when it is all day.
  if (day(from) !== day(to)) return `${day(from)} – ${day(to)}`;
  const [start, end] = [from, to].map((time) => timeOf(zoned(time, timezone)));
  return allDay ? day(from) : `${day(from)}, ${start} – ${end}`;
};

function tell(context: Context, leave: LeaveRequest, title: string, userId = leave.employeeId): void {
  notify(context, [userId], { title, text: inWords(leave), path: `leaves/${leave.id}`, by: context.me.id });
}

/** Paid leave counts as worked time: its timesheet lives and dies with the approval. */
export function keepTimesheet({ db, now }: Pick<Context, 'db' | 'now'>, leave: LeaveRequest): void {
  // The timesheet is found by the id of its leave, so calling this again updates the one there is
  // instead of adding a second.
  const stored = db.Timesheet.find({ referenceObjectId: leave.id });
  // A processed timesheet stays untouched, even when its leave is canceled or changed.
  if (stored?.state === 'PROCESSED') return;
  if (leave.state !== 'APPROVED' || !leave.paid) {
    if (stored) db.Timesheet.remove(stored);
    return;
  }
  const { employeeId, approverId, from, to, timezone } = leave;
  // The duration is the sum of the days, not the span from start to end: leave from 8 to 9 o'clock
  // with 30 minutes entered pays 30.
  const fields = { employeeId, approverId, from, to, timezone, totalDuration: minutesOf(leave) };
  // Who gets a colleague's leave is paid with their own schedule.
  const place = { scheduleId: scheduleIdsOf(db, employeeId)[0] ?? null };
  // The schedule is replaced only when the employee is another one. Otherwise the stored schedule
  // stays, even if the employee has changed schedules since.
  if (stored) db.Timesheet.update(stored, { ...fields, ...(stored.employeeId !== employeeId && place) });
  else {
    db.Timesheet.add({
      ...fields,
      ...place,
      creatorId: leave.requesterId,
      referenceObjectId: leave.id,
      state: 'APPROVED',
      breaks: [],
      groupId: null,
      draftAt: now(),
      submittedAt: now(),
    });
  }
}

/**
 * Checks no rights: callers have done so or decided that nobody needs to be asked. The state has
 * to change first, because keepTimesheet reads it and would otherwise remove the timesheet or add
 * none.
 */
function approve(context: Context, leave: LeaveRequest): LeaveRequest {
  context.db.LeaveRequest.update(leave, { state: 'APPROVED' });
  tell(context, leave, 'Your leave was approved');
  addSystemComment(context, 'LEAVE_REQUEST', leave.id, 'Approved the leave request');
  keepTimesheet(context, leave);
  return leave;
}

/** Nobody waits for their own approval, nor where the workspace approves everything. */
function submit(context: Context, leave: LeaveRequest, comment: string): LeaveRequest {
  const { db, me, now, workspace } = context;
  // A manager's form for an employee's leave shows no approver: once theirs has left, it is the manager.
  if (!canApprove(context, leave.approverId) && me.id !== leave.employeeId && canApprove(context, me.id))
    db.LeaveRequest.update(leave, { approverId: me.id });
  // Checked again at submission, as the approver may have lost the role while the leave was a
  // draft. It comes before the state changes, so a refused request isn't marked as submitted.
  mustApprove(context, leave.approverId);
  db.LeaveRequest.update(leave, { state: 'SUBMITTED', submittedAt: now() });
  addSystemComment(context, 'LEAVE_REQUEST', leave.id, comment);
  // The requester counts here, not the employee: a manager who enters leave for Emil and is its
  // approver decides at once. Had Emil entered it, the approver would be asked.
  const isOwnDecision = me.id === leave.approverId && me.id === leave.requesterId;
  if (isOwnDecision || workspace.settings.autoApproveTimeoffRequest) return approve(context, leave);
  ask(context, leave);
  return leave;
}

/** The approver can answer in the notification itself. */
function ask(context: Context, leave: LeaveRequest): void {
  const { db, me } = context;
  // The button carries the id of the leave, by which endQuestion finds it again and the action
  // knows what to approve.
  notify(context, [leave.approverId], {
    title: `${db.User.get(leave.employeeId)?.name ?? me.name} asks for leave`,
    text: inWords(leave),
    path: `leaves/${leave.id}`,
    blocks: [
      { type: 'button', text: 'Approve', action_id: 'approve_leave', value: leave.id, style: 'primary' },
    ],
    by: me.id,
  });
}

/** The approver's notification stops asking once the request is decided somewhere else, or taken back. */
function endQuestion({ db, publish }: Context, { id }: LeaveRequest): void {
  // Only the button goes; the message and its other blocks stay to be read. All messages with such
  // a button are changed, also those of earlier submissions.
  const asks = (block: Block) => block.type === 'button' && block.value === id;
  for (const message of db.ChatMessage.list(({ blocks }) => Array.isArray(blocks) && blocks.some(asks))) {
    db.ChatMessage.update(message, { blocks: (message.blocks as Block[]).filter((block) => !asks(block)) });
    publish('messageUpdated', { message });
  }
}

/** What waits for somebody who leaves goes back to whose leave it is: nobody else would be asked. */
export function returnLeave(context: Context, approverId: string): void {
  const { db } = context;
  // Only submitted leave is returned; what this person has already decided stays as it is.
  for (const leave of db.LeaveRequest.list({ approverId, state: 'SUBMITTED' })) {
    endQuestion(context, leave);
    // The employee becomes the requester, because a draft that a manager had entered would
    // otherwise be hidden from the one who now has to act.
    db.LeaveRequest.update(leave, { state: 'DRAFT', requesterId: leave.employeeId });
    tell(context, leave, 'Please choose somebody else to approve your leave');
  }
}

/**
 * Shared by the chat button and the approveLeaves mutation. The right is checked before the
 * question ends, so a refused attempt leaves the button in place.
 */
function approveAsked(context: Context, id: string): LeaveRequest {
  const leave = demand(context, id, 'approve');
  endQuestion(context, leave);
  return approve(context, leave);
}

defineMessageAction('approve_leave', (id, context) => {
  // Pressing the button for leave that is already approved gives the same answer, without a second
  // notice or comment. In other states the policy decides.
  if (find(context, id).state !== 'APPROVED') approveAsked(context, id);
  return 'You approved this leave request.';
});

type NewLeave = Fields & { reason?: string | null };

/** A few hours' leave may still have the hours of the whole day that was asked for before. */
function withFittingDays<F extends Pick<Fields, 'allDay' | 'days' | 'from' | 'to'>>(fields: F): F {
  // With a longest day of 120 minutes, an entry of 480 becomes 120 and one of 60 stays. The
  // entries are copied, so the caller's input keeps its values.
  const longest = longestLeaveDay(fields);
  return {
    ...fields,
    days: fields.days.map(({ date, minutes }) => ({ date, minutes: Math.min(minutes, longest) })),
  };
}

function create(context: Context, { reason, ...input }: NewLeave): LeaveRequest {
  // The hours are checked as entered, before they are cut: 1500 minutes are refused, not quietly
  // shortened.
  check(context, input);
  const fields = withFittingDays(input);
  const { db, me, now } = context;
  // New leave is stored as a draft even when it is submitted in the same mutation; submit then
  // moves it on.
  return db.LeaveRequest.add({
    ...fields,
    requesterId: me.id,
    state: 'DRAFT',
    reason: reason || null,
    draftAt: now(),
    submittedAt: null,
  });
}

type Change = { [F in keyof NewLeave]?: NewLeave[F] | null | undefined };

function change(context: Context, leave: LeaveRequest, { reason, ...input }: Change): LeaveRequest {
  // A field that is missing or null keeps its stored value. False passes the filter, so paid or
  // allDay can be switched off.
  const given = Object.fromEntries(
    Object.entries(input).filter(([, value]) => value !== undefined && value !== null),
  ) as Partial<Fields>;
  // The merged leave is checked, not the input alone: a new start may lie after the stored end, or
  // leave stored days outside the period.
  const after = { ...leave, ...given };
  check(context, after, leave);
  // The form sends no reason when it was emptied.
  return context.db.LeaveRequest.update(leave, {
    ...given,
    days: withFittingDays(after).days,
    reason: reason || null,
  });
}

/**
 * For new leave only: without a choice it is unpaid. In an update a missing value has to mean
 * "unchanged", so change doesn't use this.
 */
const withPaid = <T extends { paid?: boolean | null | undefined }>({ paid, ...input }: T) => ({
  ...input,
  paid: paid ?? false,
});

// Whoever sees a request may comment on it; for one that doesn't exist the answer is false.
allowComments('LEAVE_REQUEST', (id, context) => {
  const leave = context.db.LeaveRequest.get(id);
  return Boolean(leave && seesLeave(context)(leave));
});
onComment('LEAVE_REQUEST', (comment, context) => {
  const leave = context.db.LeaveRequest.get(comment.commentableId);
  if (!leave) return;
  const title = `${context.me.name} commented on a leave request`;
  for (const id of [leave.employeeId, leave.approverId]) tell(context, leave, title, id);
});

export const leaveRules = defineRules({
  types: { LeaveRequest: { totalDuration: (leave) => minutesOf(leave) } },
  queries: {
    leaveCategories: (paging, { db }) =>
      page(db.LeaveCategory.list({ enabled: true }), paging, { whole: true }),
    leaveRequestApprovers: (paging, context) => page(approversOf(context), paging),
    // Answers null where find would refuse: to a reader, hidden and missing leave look the same.
    leaveRequest({ id }, context) {
      const leave = context.db.LeaveRequest.get(id);
      return leave && seesLeave(context)(leave) ? leave : null;
    },
    leaveRequests({ filter, order, ...paging }, context) {
      const matches = matching(filter, fits(context));
      // Built once, outside the filter below, so the viewer's scope isn't worked out anew for each
      // request.
      const isSeen = seesLeave(context);
      // What was asked last comes first, also when it had been asked before.
      const timeOf = ({ from, to, submittedAt, createdAt }: LeaveRequest): string => {
        // Within this query, this function hides the imported timeOf that inWords uses. An order
        // by anything but TO goes by the start.
        if (order) return order.column === 'TO' ? to : from;
        return submittedAt ?? createdAt;
      };
      // Without an order, the sign is -1 and the latest comes first.
      const sign = order?.direction === 'ASC' ? 1 : -1;
      const found = context.db.LeaveRequest.list((leave) => matches(leave) && isSeen(leave));
      // Equal times are settled by id, so their order stays the same from one page to the next.
      found.sort(
        (one, other) => sign * (timeOf(one).localeCompare(timeOf(other)) || one.id.localeCompare(other.id)),
      );
      // Paging gets the same time and direction as the sort above; the two have to be changed
      // together.
      return page(found, paging, { whole: true, sortedBy: { timeOf, descending: sign < 0 } });
    },
  },
  mutations: {
    // The mutation id is taken out so that it doesn't end up in the stored row.
    submitLeave: ({ clientMutationId: _, ...input }, context) =>
      submit(context, create(context, withPaid(input)), 'Submitted the leave request'),
    draftLeave: ({ clientMutationId: _, ...input }, context) => create(context, withPaid(input)),
    submitDraftLeave({ leaveId }, context) {
      const leave = demand(context, leaveId, 'submit');
      return submit(context, leave, 'Submitted the leave request');
    },
    // Requests are approved in the order given, and a refusal for one ends the loop.
    approveLeaves: ({ leaveIds }, context) => leaveIds.map((id) => approveAsked(context, id)),
    rejectLeave({ leaveId }, context) {
      const leave = demand(context, leaveId, 'reject');
      endQuestion(context, leave);
      addSystemComment(context, 'LEAVE_REQUEST', leaveId, 'Rejected the leave request');
      tell(context, leave, 'Your leave was rejected');
      return context.db.LeaveRequest.update(leave, { state: 'REJECTED' });
    },
    withdrawLeave({ leaveId }, context) {
      const leave = demand(context, leaveId, 'withdraw');
      endQuestion(context, leave);
      addSystemComment(context, 'LEAVE_REQUEST', leaveId, 'Withdrew the leave request');
      // Back to a draft, which its requester can change and submit again. The approver no longer
      // sees it, and find tells them that it was withdrawn.
      return context.db.LeaveRequest.update(leave, { state: 'DRAFT' });
    },
    cancelLeave({ leaveId }, context) {
      const leave = demand(context, leaveId, 'cancel');
      // The new state has to be set before keepTimesheet runs, which then removes the timesheet
      // unless it was processed.
      context.db.LeaveRequest.update(leave, { state: 'CANCELED' });
      addSystemComment(context, 'LEAVE_REQUEST', leaveId, 'Canceled the leave request');
      keepTimesheet(context, leave);
      tell(context, leave, 'Your leave was canceled');
      // Who approves their own leave is told once, not twice.
      if (leave.approverId !== leave.employeeId)
        tell(context, leave, 'A leave was canceled', leave.approverId);
      return leave;
    },
    destroyLeave({ leaveId }, context) {
      const leave = demand(context, leaveId, 'destroy');
      context.db.LeaveRequest.remove(leave);
      return leave;
    },
    updateLeave({ leaveId, clientMutationId: _, ...input }, context) {
      const leave = demand(context, leaveId, 'update');
      // A copy, because the update changes the leave itself: without it, has would compare the row
      // with itself and find no difference.
      const before = { ...leave };
      change(context, leave, input);
      addSystemComment(context, 'LEAVE_REQUEST', leaveId, 'Updated the leave request');
      // Compared as JSON because days is a list of objects: a new list with the same content is no
      // change.
      const has = (...fields: (keyof LeaveRequest)[]) =>
        fields.some((field) => JSON.stringify(before[field]) !== JSON.stringify(leave[field]));
      // Changes to the reason or category are not in this list, so they neither touch the
      // timesheet nor tell the employee.
      const isOther = has('employeeId', 'from', 'to', 'days', 'paid');
      // A new approver also needs a new question. The old button goes first, then ask writes to
      // whoever the leave names now.
      if (leave.state === 'SUBMITTED' && (isOther || has('approverId'))) {
        endQuestion(context, leave);
        ask(context, leave);
      }
      // A draft is only its requester's.
      if (!isOther || leave.state === 'DRAFT') return leave;
      // Payroll may have deleted its timesheet: only other hours are a new question.
      keepTimesheet(context, leave);
      if (!has('employeeId')) tell(context, leave, 'Your leave was changed');
      else {
        tell(context, leave, 'Leave was entered for you');
        // Without a link: it is theirs no more, and they may not even see it.
        const title = 'Your leave was canceled';
        // The former employee reads the former dates, taken from the copy, since the leave may
        // have moved in the same update.
        notify(context, [before.employeeId], { title, text: inWords(before), by: context.me.id });
      }
      return leave;
    },
    resubmitLeave({ leaveId, clientMutationId: _, ...input }, context) {
      const leave = demand(context, leaveId, 'resubmit');
      // The changes are stored before submit runs, so it checks and asks the newly chosen approver
      // and not the former one.
      return submit(context, change(context, leave, input), 'Resubmitted the leave request');
    },
  },
});
