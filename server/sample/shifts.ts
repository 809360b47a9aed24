import { addDays } from 'date-fns';
import {
  addMinutes,
  dayStart,
  defineSample,
  isoTime,
  type New,
  type WorkspaceContext,
  zoned,
} from '#server/core';
import type { Shift, TimeCard } from '#server/records';
import { addPunches } from '#server/rules/addPunches';
import { addSystemComment } from '#server/rules/comments';
import { isGranted } from '#server/rules/leave';
import { setSchedules } from '#server/rules/members';
import { newTimeCard } from '#server/rules/newTimeCard';
import { followClock, isWaiting, punchesOf, removeShift } from '#server/rules/shiftClock';
import { startSeries } from '#server/rules/shiftSeries';
import { settle } from '#server/rules/timesheets';
import { pictureKey } from './files';
import { type PersonName, person } from './people';
import { type ScheduleName, sampleSchedule, sampleWorkspace } from './workspaces';

const hour = 60;
const day = 24 * hour;

/** The plan reaches from a week ago to two weeks ahead. */
const daysBack = 8;
const daysAhead = 13;
const publishedAhead = 9;
const bakeryAhead = 6;

type Hours = [start: number, end: number];
/** The hours of the day into which the staff of a schedule is divided, in turn. */
const plans: { [schedule in ScheduleName]?: Hours[] } = {
  'Harbour Street': [
    [8, 16],
    [10, 18],
    [16, 24],
  ],
  'Market Hall': [
    [7, 15],
    [11, 19],
  ],
  'Airport Kiosk': [
    [5, 13],
    [13, 21],
  ],
  Bakehouse: [[4, 12]],
};

/** The usual schedule takes the place of one that somebody has deleted. */
const scheduleOf = ({ db }: WorkspaceContext, name: ScheduleName) =>
  sampleSchedule(db, name) ?? db.Schedule.find({ default: true });

function newShift(context: WorkspaceContext, schedule: ScheduleName, fields: Partial<Shift>): New<Shift> {
  const { db, workspace } = context;
  const home = scheduleOf(context, schedule);
  const owner = db.RolesUser.find({ roleId: db.Role.find({ code: 'OWNER' })?.id ?? '' });
  const { assigneeId = null } = fields;
  return {
    state: 'CONFIRMED',
    startTime: '',
    endTime: '',
    endType: null,
    timezone: home?.timezone || workspace.timezone,
    note: null,
    systemNote: null,
    breakDuration: 30,
    color: null,
    requireClaimApproval: false,
    requesterId: owner?.userId ?? '',
    groupId: db.Group.find(({ userIds }) => userIds.includes(assigneeId ?? ''))?.id ?? null,
    scheduleId: home?.id ?? '',
    jobSiteId: home?.defaultJobSiteId ?? null,
    recurrenceId: null,
    clientId: null,
    ...fields,
    assigneeId,
  };
}

type Punch = [time: string, type: 'CLOCK_IN' | 'CLOCK_OUT' | 'FINISH'];

/** Clocks somebody in and out, as if they had stood at the door with their phone. */
function punch(
  context: WorkspaceContext,
  card: TimeCard,
  punches: Punch[],
  selfie: string | null = null,
): void {
  const { db, company } = context;
  const site = db.JobSite.get(db.Shift.get(card.shiftId)?.jobSiteId);
  for (const [atTime] of punches.slice(0, 1)) {
    db.TimeCardPunchAttachment.add({
      timeCardId: card.id,
      atTime,
      geoLat: site ? site.geoLat + 0.0002 : null,
      geoLong: site ? site.geoLong + 0.0003 : null,
      wifiSsid: site?.wifiSsid ?? null,
      wifiBssid: site?.wifiBssid ?? null,
      photoToken: null,
      photo: selfie && company.files.url(selfie),
    });
  }
  const all = punches.map(([atTime, punchType]) => ({ timeCardId: card.id, atTime, punchType, note: null }));
  addPunches(context, card, all);
}

function newCard(context: WorkspaceContext, shift: Shift): TimeCard {
  const { id: shiftId, timezone, groupId, scheduleId } = shift;
  return newTimeCard(context.db, {
    shiftId,
    timezone,
    groupId,
    scheduleId,
    creatorId: shift.assigneeId ?? '',
  });
}

const cardOf = (context: WorkspaceContext, shift: Shift): TimeCard =>
  context.db.TimeCard.find({ shiftId: shift.id, creatorId: shift.assigneeId ?? '' }) ??
  newCard(context, shift);

/** Hours of a day, `offset` days from today. */
function timesOn({ now }: WorkspaceContext, offset: number, [start, end]: Hours, timezone: string) {
  const date = addDays(zoned(now(), timezone), offset);
  const at = (hours: number) => isoTime(date.setHours(hours, 0, 0, 0));
  return { startTime: at(start), endTime: at(end) };
}

type Planned = Pick<Shift, 'assigneeId' | 'endTime' | 'startTime'>;

/** Whether somebody has leave on a day of their shift: then they don't work it. */
const isAway = ({ db }: WorkspaceContext, { assigneeId, startTime, endTime }: Planned): boolean =>
  db.LeaveRequest.list({ employeeId: assigneeId ?? '' }).some(
    (leave) =>
      isGranted(leave) &&
      dayStart(leave.from, leave.timezone) < endTime &&
      dayStart(leave.to, leave.timezone, 1) > startTime,
  );

/** What somebody has to do, first things first: in all their companies, but for what they have turned down or done. */
const shiftsOf = ({ company }: WorkspaceContext, assigneeId: string | null): Shift[] =>
  company.db.Shift.list({ assigneeId })
    .filter(({ state }) => state !== 'REJECTED' && state !== 'FINISHED')
    .sort((one, other) => one.startTime.localeCompare(other.startTime));

/** Nobody is in two places at once: at a shift, at work without one, or away. */
export function isFree(context: WorkspaceContext, planned: Planned): boolean {
  const { assigneeId, startTime: start, endTime: end } = planned;
  const isThen = ({ startTime, endTime }: Pick<TimeCard, 'endTime' | 'startTime'>) =>
    startTime !== null && startTime < end && (endTime ?? context.now()) > start;
  const cards = context.company.db.TimeCard.list({ creatorId: assigneeId ?? '' });
  return ![...shiftsOf(context, assigneeId), ...cards].some(isThen) && !isAway(context, planned);
}

/** Lets somebody work a shift up to now, from where they are on it. Only long ones have a break. */
function work(context: WorkspaceContext, shift: Shift, late = -2): void {
  const { startTime, endTime, breakDuration } = shift;
  const card = cardOf(context, shift);
  const isOnBreak = card.state === 'CLOCKED_OUT';
  const middle = (isOnBreak && punchesOf(context, card.id).at(-1)?.atTime) || addMinutes(startTime, 4 * hour);
  const hasBreak = breakDuration > 0 && addMinutes(middle, hour) < endTime;
  const punches: Punch[] = [
    [addMinutes(startTime, late), 'CLOCK_IN'],
    ...(hasBreak
      ? ([
          [middle, 'CLOCK_OUT'],
          [addMinutes(middle, breakDuration), 'CLOCK_IN'],
        ] satisfies Punch[])
      : []),
    [endTime, 'CLOCK_OUT'],
    [addMinutes(endTime, 1), 'FINISH'],
  ];
  const next = { READY: 0, CLOCKED_IN: -2, CLOCKED_OUT: -3, FINISHED: punches.length }[card.state];
  const made = punches.slice(next).filter(([time]) => endTime <= context.now() || time <= context.now());
  punch(context, card, made);
}

/** The regular shifts of one day, around all others; `offset` counts from today. */
function planDay(context: WorkspaceContext, offset: number): void {
  const { db, workspace, now } = context;
  const date = Math.floor(Date.parse(dayStart(now(), workspace.timezone, offset)) / 86_400_000);
  for (const [schedule, plan] of Object.entries(plans) as [ScheduleName, Hours[]][]) {
    const home = sampleSchedule(db, schedule);
    if (!home) continue;
    const timezone = home.timezone || workspace.timezone;
    for (const [index, { userId: assigneeId }] of db.ScheduleUser.list({ scheduleId: home.id }).entries()) {
      const isInOffice = db.RolesUser.list({ userId: assigneeId }).some(({ roleId }) =>
        ['OWNER', 'PAYROLL_ADMIN'].includes(db.Role.get(roleId)?.code ?? ''),
      );
      // Five days in seven, and nothing else on that day or in the night after it.
      const isOff = (date + index * 3) % 7 > 4 || isInOffice;
      if (isOff || !isFree(context, { assigneeId, ...timesOn(context, offset, [0, 30], timezone) })) continue;
      const hours = plan[(date + index) % plan.length] ?? [9, 17];
      const { startTime, endTime } = timesOn(context, offset, hours, timezone);
      const fields = newShift(context, schedule, { assigneeId });
      const isPast = endTime <= now();
      // The week after next is still being planned.
      const isDraft = offset > publishedAhead;
      const shift = db.Shift.add({ ...fields, startTime, endTime, state: isDraft ? 'DRAFT' : 'CONFIRMED' });
      if (startTime >= now()) followClock(context, shift);
      else if (isPast && (date + index) % 11 === 0) db.Shift.update(shift, { state: 'ABSENT' });
      else work(context, shift, isPast && index % 5 === 0 ? 12 : -2);
    }
  }
}

/** A time some minutes from now, on the quarter hour. */
function around({ now }: WorkspaceContext, minutes: number): string {
  const quarter = 15 * 60_000;
  return isoTime(Math.floor(Date.parse(now()) / quarter) * quarter + minutes * 60_000);
}

/** Some hours around now, until somebody's next shift at most. */
function timesNear(context: WorkspaceContext, assigneeId: string, start: number, hours: number) {
  const next = shiftsOf(context, assigneeId).find(({ startTime }) => startTime > context.now());
  const end = around(context, start + hours * hour);
  return {
    startTime: around(context, start),
    endTime: next && next.startTime < end ? next.startTime : end,
  };
}

/** What always happens today: somebody to clock in, somebody late, somebody at work, somebody on a break. */
function planToday(context: WorkspaceContext): void {
  const { db, now } = context;
  const add = (name: PersonName, start: number, hours: number, fields: Partial<Shift> = {}) => {
    const assigneeId = person(db, name).id;
    const times = timesNear(context, assigneeId, start, hours);
    if (!isFree(context, { assigneeId, ...times })) return undefined;
    const shift = newShift(context, 'Harbour Street', { assigneeId, ...fields });
    return followClock(context, db.Shift.add({ ...shift, ...times }));
  };

  const next = add('employee', 30, 8, {
    note: 'Table 12 has a birthday. The cake is in the cold room.',
  });
  // Without it, each later start of the day would plan the rest again.
  if (!next) return;
  add('withDeadPhoto', -45, 7, { endType: 'CLOSE' });
  const working = add('inTwoWorkspaces', -150, 8);
  if (working)
    punch(
      context,
      cardOf(context, working),
      [[addMinutes(working.startTime, -3), 'CLOCK_IN']],
      pictureKey('nina'),
    );
  const resting = add('contractor', -255, 8, {
    scheduleId: scheduleOf(context, 'Market Hall')?.id ?? '',
  });
  if (resting)
    punch(context, cardOf(context, resting), [
      [addMinutes(resting.startTime, 17), 'CLOCK_IN'],
      [addMinutes(now(), -10), 'CLOCK_OUT'],
    ]);
}

/** One of everything that the days above don't bring about. */
function addOddCases(context: WorkspaceContext): void {
  const { db, now, workspace } = context;
  const harbour = 'Harbour Street';
  const add = (offset: number, hours: Hours, fields: Partial<Shift>) => {
    const times = timesOn(context, offset, hours, workspace.timezone);
    return db.Shift.add({ ...newShift(context, harbour, fields), ...times });
  };
  const employee = person(db, 'employee').id;
  const group = (name: string) => db.Group.find({ name })?.id ?? null;

  // What the employee can answer, take and hand on.
  add(1, [10, 18], { assigneeId: employee, state: 'ASSIGNED', note: 'Please confirm by tonight.' });
  add(2, [17, 25], { assigneeId: employee, endType: 'CLOSE', color: 'purple' });
  add(3, [9, 14], { assigneeId: employee, endType: 'BUSINESS_DECLINE', breakDuration: 0 });
  add(1, [17, 23], { state: 'OPENING', groupId: group('Server') });
  add(2, [8, 13], { state: 'OPENING', groupId: group('Bartender'), requireClaimApproval: true });
  add(4, [11, 19], { state: 'OPENING', groupId: group('Line Cook'), requireClaimApproval: true });

  // The rest of the states stands close to now, so that each is found in this week.
  const crew = db.ScheduleUser.list({ scheduleId: db.Schedule.find({ name: harbour })?.id });
  const addNear = (start: number, hours: number, fields: Partial<Shift>) => {
    const hourly = {
      startTime: around(context, start * hour),
      endTime: around(context, (start + hours) * hour),
    };
    const isIdle = ({ userId }: { userId: string }) =>
      userId !== employee && isFree(context, { assigneeId: userId, ...hourly });
    const assigneeId = fields.state === 'OPENING' ? null : (crew.findLast(isIdle)?.userId ?? null);
    return db.Shift.add({ ...newShift(context, harbour, { assigneeId, ...fields }), ...hourly });
  };
  // Somebody has forgotten to clock out.
  const forgotten = addNear(-15, 7, {});
  punch(context, newCard(context, forgotten), [[forgotten.startTime, 'CLOCK_IN']]);
  addNear(2, 5, { state: 'OPENING', groupId: group('Server') });
  addNear(3, 5, { state: 'ASSIGNED' });
  addNear(4, 3, { state: 'DRAFT' });
  addNear(2, 6, { state: 'REJECTED' });
  addNear(-9, 6, { state: 'ABSENT' });
  const processed = addNear(-7, 5, { breakDuration: 0 });
  work(context, processed, 0);
  db.Shift.update(processed, { state: 'PROCESSED' });
  for (const sheet of db.Timesheet.list({
    referenceObjectId: db.TimeCard.find({ shiftId: processed.id })?.id ?? '',
  })) {
    db.Timesheet.update(sheet, { state: 'PROCESSED' });
  }
  const felix = db.User.find({ name: 'Felix Grant' })?.id ?? null;
  add(2, [12, 15], { assigneeId: felix, state: 'DRAFT' });
  add(3, [12, 15], { assigneeId: felix, state: 'DRAFT' });

  const client = db.Client.add({ name: 'Harbour Yacht Club' });
  const party = add(4, [16, 23], { assigneeId: employee, clientId: client.id, groupId: group('Bartender') });
  db.Comment.add({
    commentableType: 'CLIENT',
    commentableId: client.id,
    authorId: person(db, 'manager').id,
    content: 'They bring their own glasses. Load the van from the pier side.',
    systemGenerated: false,
    data: null,
    attachments: [],
  });
  db.Shift.update(party, { note: 'Summer party of the yacht club' });
  const weekly = add(6, [9, 12], { assigneeId: person(db, 'shiftPlanner').id, note: 'Weekly stocktaking' });
  startSeries(context, weekly, 'FREQ=WEEKLY;INTERVAL=1');
  for (const shift of db.Shift.list({ recurrenceId: weekly.recurrenceId }))
    db.Shift.update(shift, { state: 'CONFIRMED' });

  // Work without a shift: one that is over, and one too short for a timesheet.
  const unplanned = (name: PersonName, note: string, punches: Punch[]) => {
    const { timezone, groupId, scheduleId } = weekly;
    const place = { shiftId: null, timezone, groupId, scheduleId, creatorId: person(db, name).id };
    const card = newTimeCard(db, place, note);
    punch(context, db.TimeCard.update(card, { createdAt: punches[0]![0] }), punches);
  };
  const before = (minutes: number) => addMinutes(now(), -minutes);
  unplanned('shiftPlanner', 'Opened for the plumber', [
    [before(140), 'CLOCK_IN'],
    [before(50), 'CLOCK_OUT'],
    [before(49), 'FINISH'],
  ]);
  unplanned('manager', 'Signed for a delivery', [
    [before(34), 'CLOCK_IN'],
    [before(20), 'CLOCK_OUT'],
    [before(19), 'FINISH'],
  ]);
}

const isOlder = ({ now }: WorkspaceContext, { createdAt }: Shift, minutes: number): boolean =>
  createdAt < addMinutes(now(), -minutes);

/** What people have done by themselves since the last time. */
function goOn(context: WorkspaceContext, since: string): void {
  const { db, now } = context;
  const employee = person(db, 'employee').id;
  // They have confirmed, and the next days are published, but for what is being planned right now.
  const isRipe = (shift: Shift, age: number, ahead: number) =>
    isOlder(context, shift, age) && shift.startTime < addMinutes(now(), ahead);
  const ripe = db.Shift.list(
    (shift) =>
      shift.assigneeId !== null &&
      (shift.state === 'DRAFT' || shift.state === 'ASSIGNED') &&
      (isRipe(shift, 6 * hour, 12 * hour) || isRipe(shift, 2 * day, publishedAhead * day)),
  );
  for (const shift of ripe) db.Shift.update(shift, { state: 'CONFIRMED' });
  // All but a few came to work, and everybody went home. The employee waits for whoever tries it.
  const begun = db.Shift.list(
    ({ startTime, endTime, assigneeId }) =>
      startTime <= now() && endTime > since && (endTime <= now() || assigneeId !== employee),
  );
  for (const [index, shift] of begun.entries()) {
    const hasCome = ['ON_SHIFT', 'ON_BREAK', 'UNFINISHED'].includes(shift.state);
    // A server that ran on takes those for absent for whom nobody clocked in.
    const isAwaited = isWaiting(shift) || shift.state === 'ABSENT';
    if (hasCome || (isAwaited && index % 11 > 0 && !isAway(context, shift))) work(context, shift);
  }
}

/** Payroll is through with everything but the last days. */
function approveOld({ db, now }: WorkspaceContext): void {
  const me = person(db, 'payroll');
  for (const sheet of db.Timesheet.list({ state: 'SUBMITTED' })) {
    if (sheet.to > addMinutes(now(), -3 * day)) continue;
    db.Timesheet.update(sheet, { state: 'APPROVED', approverId: me.id });
    settle({ db }, sheet);
    addSystemComment({ db, me }, 'TIMESHEET', sheet.id, 'Approved the timesheet');
  }
}

const sampleContexts = ({ db, company }: Pick<WorkspaceContext, 'company' | 'db'>): WorkspaceContext[] => [
  company.in(sampleWorkspace(db, 'restaurants').id),
  company.in(sampleWorkspace(db, 'bakery').id),
];

export const shiftSample = defineSample({
  create(base) {
    const [restaurants, bakery] = sampleContexts(base) as [WorkspaceContext, WorkspaceContext];
    planToday(restaurants);
    addOddCases(restaurants);
    for (let offset = -daysBack; offset <= daysAhead; offset += 1) planDay(restaurants, offset);
    for (let offset = 0; offset <= bakeryAhead; offset += 1) planDay(bakery, offset);
    approveOld(restaurants);
    // Last, as she works no shifts: colleagues are only seen by those who share a schedule with them.
    const { db } = restaurants;
    const harbour = db.Schedule.find({ name: 'Harbour Street' });
    if (harbour) setSchedules(db, person(db, 'payroll').id, [harbour.id]);
  },
  catchUp(base, since) {
    const contexts = sampleContexts(base);
    for (const context of contexts) goOn(context, since);
    const [restaurants, bakery] = contexts as [WorkspaceContext, WorkspaceContext];
    const { db, now } = restaurants;
    approveOld(restaurants);

    // The employee's shift is always about to start, also where one had begun without her or was to start later.
    const employee = person(db, 'employee').id;
    const soon = around(restaurants, 3 * hour);
    const near = shiftsOf(restaurants, employee).filter(
      ({ startTime, endTime }) => startTime < soon && endTime > now(),
    );
    const own = near.pop();
    if (!own) planToday(restaurants);
    // What somebody has just planned for her stays as it is.
    else if ([...near, own].every((shift) => isWaiting(shift) && isOlder(restaurants, shift, 6 * hour))) {
      for (const missed of near) removeShift(restaurants, missed);
      const isNext = own.startTime > now() && own.startTime < addMinutes(now(), hour);
      const { endTime } = own.startTime > now() ? own : timesNear(restaurants, employee, 30, 8);
      if (!isNext) db.Shift.update(own, { startTime: around(restaurants, 30), endTime });
    }
    const days = Math.ceil((Date.parse(now()) - Date.parse(since)) / (day * 60_000));
    for (let offset = Math.max(daysAhead - days + 1, -daysBack); offset <= daysAhead; offset += 1)
      planDay(restaurants, offset);
    for (let offset = Math.max(bakeryAhead - days + 1, 0); offset <= bakeryAhead; offset += 1)
      planDay(bakery, offset);
  },
});
