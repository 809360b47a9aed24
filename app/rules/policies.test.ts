/*
 * Checks the access policies against one table of rows, each naming a viewer, a question, the
 * actions that must be granted and those that must be refused. Small builders make the records
 * from a state and a few overrides. Wrappers then bind a record to its policy, so that policies
 * with different parameters all end up as a function of viewer and action. The single test at the
 * end asks about both lists of a row and expects exactly the granted actions back.
 */
import { policies, type Viewer } from '#/rules/policies';

/**
 * Handed to the shift policy as its `now`, so the outcome of a row doesn't depend on the day the
 * tests run.
 */
const now = new Date('2024-05-06T12:00:00Z');
/**
 * An hour on either side of `now` is enough, since only the comparison counts: an end at 11:00 is
 * past at 12:00, so claiming is refused, while 13:00 still allows it.
 */
const [before, after] = [new Date('2024-05-06T11:00:00Z'), new Date('2024-05-06T13:00:00Z')];

/**
 * The base that the other people spread. They all keep the id `me`, so a record of `me` is the
 * viewer's own whichever role is asking.
 */
const nobody: Viewer = {
  id: 'me',
  isOwner: false,
  isPayrollAdmin: false,
  isScheduleManager: false,
  managingSchedules: [],
};
/**
 * `newManager` has the role but an empty list of schedules. That separates rules that need only
 * the role from those that look for a schedule: without a value, Shift_Manage is granted and
 * People_Manage refused.
 */
const people = {
  employee: nobody,
  owner: { ...nobody, isOwner: true },
  payroll: { ...nobody, isPayrollAdmin: true },
  /** Manages A with its members, and B without any further right. */
  manager: {
    ...nobody,
    isScheduleManager: true,
    managingSchedules: [
      { scheduleId: 'A', manageMembers: true, manageJobSites: false },
      { scheduleId: 'B', manageMembers: false, manageJobSites: true },
    ],
  },
  newManager: { ...nobody, isScheduleManager: true },
};
/**
 * Ties the second column of the table to these keys, so a misspelled person fails the type check.
 */
type Name = keyof typeof people;

const me = { id: 'me' };
const other = { id: 'other' };

/**
 * By default the viewer's own shift, not yet ended, in a schedule that the manager doesn't manage.
 * Rows about managers set `assignee` to `other`, because an assignee may view the timeline without
 * managing anything.
 */
const shift = (state: string, { assignee = me, schedule = 'C', endTime = after } = {}) => ({
  state,
  assignee,
  schedule: { id: schedule },
  endTime,
});
/**
 * The cast lets a row ask for any word, even `nonsense`, which has to end in the policy's default
 * branch.
 */
const shiftPolicy = (record: ReturnType<typeof shift>) => (viewer: Viewer, action: string) =>
  policies.shift(viewer, record, action as never, now);
/**
 * Leaving out `value` is a question of its own: the manager gets Shift_Manage without a value and
 * for A, but not for C.
 */
const general = (value?: unknown) => (viewer: Viewer, permission: string) =>
  policies.general(viewer, permission as never, value as never);
/**
 * Fits policies that take just viewer, record and action. Declaring the action as `never` accepts
 * each of them, whatever its own union of actions is; those with a further argument have their own
 * wrapper.
 */
const on =
  <R>(policy: (viewer: Viewer, record: R, action: never) => boolean, record: R) =>
  (viewer: Viewer, action: string) =>
    policy(viewer, record, action as never);

/**
 * With nothing overridden the viewer has no part in the leave, so each override opens one way in.
 * As the employee of a draft made by somebody else, the viewer may submit it but not see it
 * through `show`.
 */
const leave = (state: string, { requester = other, employee = other, approver = other } = {}) => ({
  state,
  requester,
  employee,
  approver,
});
/**
 * One person is both creator and employee; the policy is content with either. The type name
 * matters to `round` alone, which is granted for a TimeCard and refused for a LeaveRequest.
 */
const timesheet = (state: string, owner = me, __typename = 'TimeCard') => ({
  state,
  creator: owner,
  employee: owner,
  referenceObject: { __typename },
});
/**
 * `fields` is spread last, so a row can replace any default, for instance to archive the channel
 * or make it direct.
 */
const channel = (role: string, fields: object = {}) => ({
  role,
  chatChannel: { channelType: 'OPEN', emojiIcon: null, archivedAt: null, ...fields },
});
/**
 * With this emoji the rows expect leaving and archiving to be refused even to the owner, while
 * updating stays possible.
 */
const everyone = { emojiIcon: ':nork_everyone:' };
/**
 * The viewer is the only member, so the role given here decides unless the viewer is the owner.
 */
const board = (role: string) => ({ messageBoardsMembers: [{ user: me, role }] });
/**
 * Authorship and board role vary separately: WRITE lets the viewer create but not touch a post of
 * others, and READ leaves them their own post but no new one.
 */
const post = (author: typeof me, role: string) => (viewer: Viewer, action: string) =>
  policies.messageBoardPost(viewer, { author }, board(role), action as never);
const availability = (user: typeof me, setting: string) => (viewer: Viewer, action: string) =>
  policies.availability(viewer, { user }, setting, action as never);
/**
 * Left out, `schedules` stays undefined, which the policy takes as unknown and answers by the
 * manager's role. An empty list means in no schedule and gives a manager nothing.
 */
const person = (id: string, state: string, schedules?: string[]) => ({
  id,
  state,
  schedules: schedules?.map((each) => ({ id: each })),
});

/**
 * The shape that all wrappers return. Rows for policies without actions pass a function that
 * ignores the second argument.
 */
type Ask = (viewer: Viewer, action: string) => boolean;

/** Who is asked about, the question, what is allowed and what is not. */
const cases: [what: string, who: Name, ask: Ask, allowed: string, refused: string][] = [
  ['anything', 'owner', general(), 'Company_Manage Timesheet_Manage People_Manage Shift_Manage', ''],
  [
    'anything',
    'payroll',
    general(),
    'Timesheet_Manage Timesheet_Oversee',
    'Company_Manage LeaveRequest_Manage Shift_Manage',
  ],
  [
    'anything',
    'manager',
    general(),
    'Shift_Manage LeaveRequest_Manage Timesheet_Oversee People_Manage',
    'Schedule_Manage Schedule_Manage_Members Timesheet_Manage',
  ],
  [
    'schedule A',
    'manager',
    general('A'),
    'Shift_Manage Schedule_Manage Schedule_Manage_Members',
    'Schedule_Manage_JobSites',
  ],
  ['schedule C', 'manager', general('C'), '', 'Shift_Manage Schedule_Manage Schedule_Manage_Members'],
  ['no schedule', 'newManager', general(), 'Shift_Manage', 'People_Manage'],
  ['somebody in A', 'manager', general({ schedules: [{ id: 'A' }] }), 'People_Manage', ''],
  ['somebody in B', 'manager', general({ schedules: [{ id: 'B' }] }), '', 'People_Manage'],
  ['somebody without schedules', 'manager', general({}), '', 'People_Manage'],

  [
    'an open shift',
    'employee',
    shiftPolicy(shift('OPENING', { assignee: other })),
    'claim',
    'confirm update viewTimeline nonsense',
  ],
  ['an open shift of yesterday', 'employee', shiftPolicy(shift('OPENING', { endTime: before })), '', 'claim'],
  [
    'my assigned shift',
    'employee',
    shiftPolicy(shift('ASSIGNED')),
    'confirm reject viewTimeline addClientNotes',
    'trade clockIn update',
  ],
  [
    'my assigned shift of yesterday',
    'employee',
    shiftPolicy(shift('ASSIGNED', { endTime: before })),
    'reject',
    'confirm trade',
  ],
  ['my late shift', 'employee', shiftPolicy(shift('LATE')), 'clockIn trade', 'clockOut finish reassign'],
  ['my shift in a break', 'employee', shiftPolicy(shift('ON_BREAK')), 'clockIn finish', 'clockOut'],
  ['a finished shift', 'owner', shiftPolicy(shift('FINISHED')), 'update destroy', 'reassign publish'],
  ['a processed shift', 'owner', shiftPolicy(shift('PROCESSED')), 'viewTimeline', 'update destroy'],
  [
    'a late shift of B',
    'manager',
    shiftPolicy(shift('LATE', { assignee: other, schedule: 'B' })),
    'destroy reassign viewTimeline',
    'update clockIn',
  ],
  [
    'a late shift of C',
    'manager',
    shiftPolicy(shift('LATE', { assignee: other })),
    '',
    'destroy reassign viewTimeline',
  ],

  ['no time card', 'owner', on(policies.timeCard, undefined), '', 'viewTimeline clockIn'],
  [
    'my time card in a break',
    'employee',
    on(policies.timeCard, { creator: me, state: 'CLOCKED_OUT' }),
    'clockIn finish destroy viewTimeline',
    'clockOut',
  ],
  [
    'a card without schedule',
    'newManager',
    on(policies.timeCard, { creator: other, state: 'FINISHED' }),
    'viewTimeline',
    'destroy',
  ],
  [
    'a card of C',
    'manager',
    on(policies.timeCard, { creator: other, state: 'READY', schedule: { id: 'C' } }),
    '',
    'viewTimeline',
  ],

  [
    'my draft timesheet',
    'employee',
    on(policies.timesheet, timesheet('DRAFT')),
    'submit update destroy',
    'withdraw approve',
  ],
  [
    'a submitted timesheet',
    'payroll',
    on(policies.timesheet, timesheet('SUBMITTED', other)),
    'round approve reject update destroy',
    'withdraw submit',
  ],
  [
    'a submitted timesheet of a leave',
    'payroll',
    on(policies.timesheet, timesheet('SUBMITTED', other, 'LeaveRequest')),
    'approve',
    'round',
  ],
  [
    'a processed timesheet',
    'owner',
    on(policies.timesheet, timesheet('PROCESSED')),
    '',
    'update destroy approve',
  ],

  [
    'a draft made for me',
    'employee',
    on(policies.leaveRequest, leave('DRAFT', { employee: me })),
    'submit update destroy',
    'show',
  ],
  [
    'my own draft',
    'employee',
    on(policies.leaveRequest, leave('DRAFT', { requester: me })),
    'show',
    'approve',
  ],
  [
    'leave to approve',
    'employee',
    on(policies.leaveRequest, leave('SUBMITTED', { approver: me })),
    'approve reject update show',
    'withdraw cancel destroy',
  ],
  [
    'approved leave',
    'owner',
    on(policies.leaveRequest, leave('APPROVED')),
    'cancel update show',
    'approve resubmit',
  ],
  ['leave of others', 'manager', on(policies.leaveRequest, leave('SUBMITTED')), '', 'show approve update'],

  ['my times, open', 'employee', availability(me, 'ENABLED'), 'create update destroy show', ''],
  [
    'my times, with approval',
    'employee',
    availability(me, 'APPROVAL_REQUIRED'),
    'show',
    'create update destroy',
  ],
  ['others’ times', 'payroll', availability(other, 'ENABLED'), 'create show', 'update destroy'],

  [
    'my accepted offer',
    'employee',
    on(policies.shiftOffer, { requester: me, state: 'ACCEPTED' }),
    'cancel',
    'destroy',
  ],
  [
    'my refused swap',
    'employee',
    on(policies.shiftSwap, { requester: me, state: 'REFUSED' }),
    'destroy',
    'cancel',
  ],
  [
    'an offer to me',
    'employee',
    on(policies.shiftOfferRequest, { receiver: me, state: 'PENDING' }),
    'accept',
    'approve',
  ],
  [
    'a swap with my shift',
    'employee',
    on(policies.shiftSwapRequest, { targetShift: { assignee: me }, state: 'PENDING' }),
    'accept',
    'approve',
  ],
  [
    'an accepted swap',
    'manager',
    on(policies.shiftSwapRequest, { targetShift: { assignee: me }, state: 'ACCEPTED' }),
    'approve',
    'accept',
  ],

  [
    'the channel of all',
    'employee',
    on(policies.chatChannel, channel('MEMBER', everyone)),
    'invite',
    'leave update archive',
  ],
  [
    'the channel of all',
    'owner',
    on(policies.chatChannel, channel('MEMBER', everyone)),
    'update invite',
    'leave archive unarchive',
  ],
  ['a channel I watch', 'employee', on(policies.chatChannel, channel('OBSERVER')), 'leave', 'invite update'],
  [
    'an archived channel',
    'employee',
    on(policies.chatChannel, channel('ADMIN', { archivedAt: before })),
    'unarchive',
    'archive',
  ],
  [
    'a direct chat',
    'owner',
    on(policies.chatChannel, channel('ADMIN', { channelType: 'DIRECT' })),
    '',
    'leave update invite archive',
  ],

  ['a board I lead', 'employee', on(policies.messageBoard, board('ADMIN')), 'update destroy', 'create'],
  [
    'a post of others',
    'employee',
    post(other, 'WRITE'),
    'create',
    'update destroy viewAcknowlegementsResult',
  ],
  [
    'my post on a board I read',
    'employee',
    post(me, 'READ'),
    'update destroy viewAcknowlegementsResult',
    'create',
  ],

  ['somebody in B', 'manager', on(policies.user, person('other', 'ACTIVE', ['B'])), 'update', 'archive'],
  ['somebody in no schedule', 'manager', on(policies.user, person('other', 'ACTIVE', [])), '', 'update'],
  [
    'somebody whose schedules are unknown',
    'newManager',
    on(policies.user, person('other', 'ACTIVE')),
    'update',
    '',
  ],
  ['a colleague', 'owner', on(policies.user, person('other', 'ACTIVE')), 'update archive', 'unarchive'],
  ['a former colleague', 'owner', on(policies.user, person('other', 'DEACTIVATED')), 'unarchive', 'archive'],
  ['myself', 'owner', on(policies.user, person('me', 'ACTIVE')), 'update', 'archive unarchive'],

  ['positions', 'payroll', (viewer) => policies.group(viewer), 'create', ''],
  ['positions', 'employee', (viewer) => policies.group(viewer), '', 'create'],
  ['schedules', 'manager', (viewer) => policies.schedule(viewer), '', 'create destroy'],
  ['my document', 'employee', on(policies.document, { creator: me }), 'update destroy', ''],
  ['a document of others', 'manager', on(policies.document, { creator: other }), '', 'update destroy'],
];

test.each(cases)('%s, asked by the %s', (_what, who, ask, allowed, refused) => {
  // Splitting an empty text yields one empty piece. Unfiltered, it would be asked as an action and
  // expected among the granted ones.
  const words = (text: string) => text.split(' ').filter(Boolean);
  const all = [...words(allowed), ...words(refused)];
  // Filtering keeps the order, so the lists match only if every allowed action passes and every
  // refused one fails. For my assigned shift seven actions are asked and the first four must
  // remain; a granted `trade` would be a fifth. An action in neither list isn't checked.
  expect(all.filter((action) => ask(people[who], action))).toEqual(words(allowed));
});
