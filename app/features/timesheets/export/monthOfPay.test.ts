/*
 * Plays a made-up month of café work, leave and hand-entered hours through the application's own
 * operations, and compares the exported rows with pay counted separately here. While the month is
 * drawn from a seeded random source, shifts are created and published at once, other actions are
 * queued as events, and the expected pay is collected beside them. The queue then runs in order of
 * time under a set clock, and only afterwards are the timesheets rounded, approved and exported.
 * The order of the random draws decides the month, so an extra draw changes what follows it.
 */
import type { DocumentNode } from 'graphql';
import { ZonedTime } from '#/core/time/ZonedTime';
import { UpdateWorkspaceSettingsMutation } from '#/features/company/WorkspaceOperations.generated';
import { TimesheetReportQuery } from '#/features/home/dashboard/DashboardOperations.generated';
import { ResubmitLeaveMutation } from '#/features/leave_requests/form/EditLeaveOperations.generated';
import { LeaveDays } from '#/features/leave_requests/form/LeaveDays';
import type { LeaveFormInput, LeaveFormOutput } from '#/features/leave_requests/form/LeaveForm';
import { LeaveInputs } from '#/features/leave_requests/form/LeaveInputs';
import {
  ApproveLeavesMutation,
  LeaveRequestQuery,
  RejectLeaveMutation,
  SubmitLeaveMutation,
} from '#/features/leave_requests/LeaveRequestOperations.generated';
import { ShiftInputs } from '#/features/shift_editing/form/ShiftInputs';
import { CreateShiftMutation } from '#/features/shift_editing/ShiftCreationOperations.generated';
import { ShiftQuery } from '#/features/shifts/ShiftOperations.generated';
import { PublishShiftsMutation } from '#/features/team_schedule/SchedulingOperations.generated';
import { CreateTimeCardMutation } from '#/features/time_clock/new/CreateTimeCardMutation.generated';
import { ExportTimesheetMutation } from '#/features/timesheets/export/ExportTimesheetOperations.generated';
import { toExportInput } from '#/features/timesheets/export/toExportInput';
import type { TimesheetOutput } from '#/features/timesheets/form/TimesheetForm';
import { TimesheetInputs } from '#/features/timesheets/form/TimesheetInputs';
import {
  ApproveTimesheetsMutation,
  RoundTimesheetMutation,
  SubmitTimesheetMutation,
} from '#/features/timesheets/TimesheetOperations.generated';
import type { FullLeaveRequest, User } from '#/graphql/Fragments';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import { openCafe } from '#server/testing/cafe';
import { randomFrom } from '#server/testing/randomFrom';

/*
 * What people are paid for a month, worked out here by counting milliseconds. Everything that the application and its
 * server share stays out of these functions.
 */

const [second, minute, hour] = [1000, 60_000, 3_600_000];
const zone = 'Europe/Berlin';
/** From 3 o'clock the clock goes back to 2. */
const winter = Date.UTC(2026, 9, 25, 1);

/** The moment of a time on a day of October, of which the 0th is the last of September. */
function at(day: number, minutes: number): number {
  // Berlin is two hours ahead of UTC in summer, hence the hour of -2. Date.UTC carries values
  // outside their range, so at(0, 1320) is 22:00 on 30 September, or 20:00 UTC.
  const summer = Date.UTC(2026, 9, day, -2, minutes);
  // After the change Berlin is one hour ahead, so 3:00 on the 25th is first taken for 1:00 UTC and
  // then moved to 2:00 UTC. A time between 2 and 3 that night means its first pass.
  return summer < winter ? summer : summer + hour;
}
/**
 * The Swedish locale writes "2026-10-31 22:00", with the year and month in front and no comma. The
 * filter for October and the split of the rows both rely on this.
 */
const shown = new Intl.DateTimeFormat('sv-SE', { timeZone: zone, dateStyle: 'short', timeStyle: 'short' });

type Rounding = { type: string; increment: number };
type Rules = {
  deducts?: boolean;
  /**
   * Moves an early start and a late end to the plan, and fills recorded breaks up to 30 minutes in
   * sum.
   */
  toPlan?: boolean;
  start?: Rounding;
  end?: Rounding;
  pause?: Rounding;
};
type Plan = { start: number; end: number };
/** Leave counts as much on each of its `days`. */
type Pay = { person: string; from: number; to: number; breaks: number; total: number; days?: number[] };

/**
 * Rounds minutes to a multiple of the increment. CLOSER with 15 takes 7 down to 0 and 8 up to 15,
 * and an exact half goes up. LATER and LONGER go up, other types down.
 */
function step(value: number, { type, increment }: Rounding = { type: 'NONE', increment: 5 }): number {
  const over = value % increment;
  if (type === 'NONE' || over === 0) return value;
  const isUp = type === 'CLOSER' ? over * 2 >= increment : type === 'LATER' || type === 'LONGER';
  return value - over + (isUp ? increment : 0);
}
/**
 * Seconds are dropped before rounding, so 8:00:40 with LATER and 5 stays 8:00. Without a rounding
 * the time keeps its milliseconds.
 */
const stepTime = (time: number, rounding: Rounding | undefined) =>
  !rounding || rounding.type === 'NONE' ? time : step(Math.floor(time / minute), rounding) * minute;

/** `times` are clock-ins and clock-outs in turn. */
function payFor(person: string, times: number[], rules: Rules, plan: Plan | undefined): Pay | undefined {
  const [from = 0, to = 0] = [times[0], times.at(-1)];
  let seconds = 0;
  let pauses: number[] = [];
  for (let index = 1; index < times.length; index++) {
    const length = (times[index] ?? 0) - (times[index - 1] ?? 0);
    // An odd index closes a stretch of work, an even one a pause. Work is summed in seconds before
    // it becomes minutes, so two stretches of 90 seconds make 3 minutes, while each pause is cut
    // to whole minutes by itself.
    if (index % 2 === 1) seconds += Math.floor(length / second);
    else pauses.push(Math.floor(length / minute));
  }
  let total = Math.floor(seconds / 60);
  // Only planned work of more than four hours without any recorded pause loses 30 minutes. Even a
  // pause of 20 seconds, which counts as 0 minutes, prevents the deduction.
  if (rules.deducts && plan && pauses.length === 0 && seconds > 4 * 3600) {
    total -= 30;
    pauses = [30];
  }
  // Work this short gives no pay entry, so a row for it in the export would fail the comparison.
  if (total < 15) return undefined;
  const sum = (numbers: number[]) => numbers.reduce((one, other) => one + other, 0);

  // The last pause takes the whole shortfall: 10 and 12 minutes become 10 and 20. Without a pause
  // there is nothing to lengthen, and the breaks stay at 0.
  const missing = rules.toPlan && plan ? 30 - sum(pauses) : 0;
  const newPauses = pauses.map((pause, index) => {
    if (missing <= 0) return step(pause, rules.pause);
    return index === pauses.length - 1 ? pause + missing : pause;
  });
  const newFrom = rules.toPlan && plan && from < plan.start ? plan.start : stepTime(from, rules.start);
  const newTo = rules.toPlan && plan && to > plan.end ? plan.end : stepTime(to, rules.end);
  // If nothing moved, the total counted from seconds stands. It also stands, with the original
  // times, when rounding would leave no time between start and end.
  const isSame = newFrom === from && newTo === to && newPauses.join() === pauses.join();
  if (isSame || newTo <= newFrom) return { person, from, to, breaks: sum(pauses), total };
  // Once something moved, the total is counted anew from the rounded values. By the second set of
  // rules, 8:07 to 16:12 with a pause of 22 becomes 8:00 to 16:10 with 30, which is 490 - 30 = 460
  // minutes.
  const breaks = sum(newPauses);
  return {
    person,
    from: newFrom,
    to: newTo,
    breaks,
    total: Math.max(Math.floor((newTo - newFrom) / minute) - breaks, 0),
  };
}

/**
 * An absent rounding is sent as NONE with 5, the same default that step uses.
 */
const settingsOf = ({ deducts = false, toPlan = false, start, end, pause }: Rules) => ({
  autoDeductUnpaidBreaks: deducts,
  timesheetRoundStartTimeToScheduledTimeIfEarlier: toPlan,
  timesheetRoundEndTimeToScheduledTimeIfAfter: toPlan,
  timesheetRoundBreakToScheduledBreakIfShorter: toPlan,
  timesheetRoundStartTimeType: start?.type ?? 'NONE',
  timesheetRoundStartTimeIncrement: start?.increment ?? 5,
  timesheetRoundEndTimeType: end?.type ?? 'NONE',
  timesheetRoundEndTimeIncrement: end?.increment ?? 5,
  timesheetRoundBreakType: pause?.type ?? 'NONE',
  timesheetRoundBreakIncrement: pause?.increment ?? 5,
});

/**
 * Each entry holds the test's name, the random seed, whether timesheets are rounded automatically,
 * and the rules that both the settings and payFor receive.
 */
const rulesOf: [string, number, boolean, Rules][] = [
  ['without any rule, rounded by hand', 1, false, {}],
  [
    'with deducted breaks, all rounded by themselves',
    2,
    true,
    {
      deducts: true,
      start: { type: 'CLOSER', increment: 15 },
      end: { type: 'EARLIER', increment: 5 },
      pause: { type: 'LONGER', increment: 10 },
    },
  ],
  ['to the planned times', 3, false, { toPlan: true, end: { type: 'CLOSER', increment: 10 } }],
];

test.each(rulesOf)('a month is paid as it was worked, %s', async (_, seed, roundsAlone, rules) => {
  const random = randomFrom(seed);
  const between = (least: number, most: number) => Math.round(least + random() * (most - least));
  const { company, clock, db } = openCafe(new Date(at(-3, 0)).toISOString());

  /** Asks with the application's own documents, and gives the answer's one field. */
  async function ask<Answer>(person: string, document: DocumentNode, variables: object): Promise<Answer> {
    const request = {
      query: GraphQLDocument.print(document),
      variables: GraphQLVariables.withoutAbsent({ ...variables }),
    };
    const { data, errors } = await company.execute(request, company.contextFor(person, 'cafe'));
    expect(errors).toBeUndefined();
    return Object.values(data ?? {})[0] as Answer;
  }
  async function send<Answer>(person: string, document: DocumentNode, input: object): Promise<Answer> {
    // The payload carries its own list of errors beside the GraphQL errors that ask checks, and
    // both must be empty.
    const payload = await ask<{ result: Answer; errors: unknown[] }>(person, document, { input });
    expect(payload.errors).toEqual([]);
    return payload.result;
  }

  const pay: Pay[] = [];
  // Nothing here runs while the month is being drawn. The closures wait until the queue is sorted,
  // since one person's whole month is drawn before the next person's.
  const events: { time: number; happen: () => Promise<unknown> }[] = [];
  const plan = (time: number, happen: () => Promise<unknown>) => events.push({ time, happen });
  const zoned = (time: number) => ZonedTime.utcToZonedTime(new Date(time), zone);
  const settings = { ...settingsOf(rules), timesheetAutoRound: roundsAlone, unscheduledShifts: true };
  await send('olga', UpdateWorkspaceSettingsMutation, { workspaceId: 'cafe', ...settings });

  async function addShift(person: string, { start, end }: Plan): Promise<string> {
    const form = {
      startTime: zoned(start),
      endTime: zoned(end),
      timezone: zone,
      assignees: [{ user: { id: person } as User, addGroupToAssignee: false }],
      note: '',
      breakDuration: 30,
      requireClaimApproval: false,
      numOfCopies: 0,
    };
    // The answer may be one shift or a list, and flat brings both to a list. With one assignee and
    // no copies, the first is the one wanted.
    const [shift] = [
      await send<{ id: string } | { id: string }[]>(
        'olga',
        CreateShiftMutation,
        ShiftInputs.toCreate(form, 'kitchen'),
      ),
    ].flat();
    const shiftIds = [shift!.id];
    await send('olga', PublishShiftsMutation, { shiftIds, publishShiftType: 'NOTIFY_ONLY' });
    return shift!.id;
  }

  /** Somebody's work on a day, with what goes wrong on some. Gives the time from which they are free again. */
  async function work(person: string, start: number): Promise<number> {
    const planned = { start, end: start + between(36, 120) * 5 * minute };
    const isPlanned = random() < 0.85;
    const shiftId = isPlanned ? await addShift(person, planned) : undefined;
    // One draw picks at most one of the three troubles, as their ranges don't overlap. Unplanned
    // work gets 1, which lies outside them all.
    const trouble = isPlanned ? random() : 1;
    const forgets = trouble < 0.08;
    const isOffline = trouble >= 0.08 && trouble < 0.2;
    const losesConnection = trouble >= 0.2 && trouble < 0.3;
    const putsClockBack = random() < 0.1;

    // When the buttons were pressed, to the millisecond: in, out, in, out …
    const first = start + between(-20 * minute, 20 * minute);
    const last = planned.end + between(-30 * minute, 50 * minute);
    const pressed = [first];
    const breaks = forgets ? 0 : between(0, 2);
    for (let index = 1; index <= breaks; index++) {
      // The breaks start at even distances. The shortest span is 180 - 20 - 30 = 130 minutes, so
      // two breaks start at least 43 minutes apart, and one of at most 40 minutes ends before the
      // next begins.
      const out = first + ((last - first) * index) / (breaks + 1);
      pressed.push(Math.round(out), Math.round(out) + between(20 * second, 40 * minute));
    }
    if (!forgets) pressed.push(last, last + between(5 * second, 3 * minute));
    // From this index on, the phone tells times an hour too early. An index equal to the length
    // leaves them all as they were.
    const putBackAt = putsClockBack ? between(1, pressed.length) : pressed.length;
    const told = pressed.map((time, index) => (index < putBackAt ? time : time - hour));

    let cardId: Promise<string> | undefined;
    const findCard = async () => {
      if (!shiftId) {
        const input = { timezone: zone, scheduleId: 'kitchen' };
        return (await send<{ id: string }>(person, CreateTimeCardMutation, input)).id;
      }
      return (await ask<{ timeCard: { id: string } }>(person, ShiftQuery, { id: shiftId })).timeCard.id;
    };
    for (const [index, time] of told.entries()) {
      const isFinish = !forgets && index === told.length - 1;
      const punchType = isFinish ? 'FINISH' : index % 2 === 0 ? 'CLOCK_IN' : 'CLOCK_OUT';
      const isLate = isOffline || (losesConnection && index > 0);
      // Late punches arrive together 14 hours after the end, a second apart to keep their order.
      // Others arrive when the button was really pressed, even if the phone tells another time.
      const arrival = isLate ? last + 14 * hour + index * second : (pressed[index] ?? 0);
      plan(arrival, async () => {
        // The punches share one promise, so unplanned work creates a single time card, on its
        // first punch.
        cardId ??= findCard();
        const punches = [{ timeCardId: await cardId, punchType, atTime: new Date(time).toISOString() }];
        await send(person, TimeCardOperations.SyncTimeCardPunchesMutation, { punches });
      });
      // An offline phone has its card from before.
      if (isOffline && index === 0)
        plan(first, async () => {
          cardId = findCard();
          await cardId;
        });
    }

    // A told time that isn't after the one before counts as one second after it: an out told as
    // 8:40 after an in at 9:00 becomes 9:00:01.
    const kept: number[] = [];
    for (const time of told)
      kept.push(Math.max(time, (kept.at(-1) ?? 0) + (time <= (kept.at(-1) ?? 0) ? second : 0)));
    // Somebody who forgets to clock out is paid up to the planned end. Otherwise the last entry,
    // the FINISH, is left out, because the clock-out before it already ended the work.
    const worked = forgets ? [first, planned.end] : kept.slice(0, -1);
    const paid = payFor(person, worked, rules, isPlanned ? planned : undefined);
    if (paid) pay.push(paid);
    // After trouble the person stays free for 20 hours, longer than the 14 that late punches take.
    return last + (trouble < 0.3 ? 20 * hour : hour);
  }

  const category = db.LeaveCategory.add({
    name: 'Vacation',
    paidLeave: true,
    unpaidLeave: true,
    enabled: true,
  });

  function rest(person: string, day: number): void {
    const days = between(1, 4);
    const isWhole = random() < 0.5;
    const start = at(day, 9 * 60);
    const end = isWhole ? at(day + days - 1, 17 * 60) : start + between(1, 40) * 15 * minute;
    const isAskedAgain = random() < 0.4;
    plan(at(day - 3, 600), async () => {
      const times = { date: zoned(start), from: zoned(start), to_: zoned(end) };
      const form: LeaveFormInput = {
        ...times,
        leaveId: undefined,
        allDay: isWhole,
        days: [],
        leaveCategory: { __typename: 'LeaveCategory', ...category, id: `${category.id}___paid` },
        employee: { id: person } as LeaveFormInput['employee'],
        notifyManager: { id: 'olga' } as User,
        reason: '',
        showWarning: false,
      };
      const output = LeaveDays.rebuild(form, 480) as LeaveFormOutput;
      const { id: leaveId } = await send<{ id: string }>(
        person,
        SubmitLeaveMutation,
        LeaveInputs.toCreate(output, zone),
      );
      // A rejected request is read back, shortened to end at 11:00 on its first day, and sent
      // again before it is approved.
      if (isAskedAgain) {
        await send('olga', RejectLeaveMutation, { leaveId });
        const wire = await ask<Wire<FullLeaveRequest>>(person, LeaveRequestQuery, { id: leaveId });
        const leave = GraphQLRecords.read(wire);
        const shorter = { ...LeaveInputs.fromLeave(leave), allDay: false, to_: zoned(at(day, 11 * 60)) };
        const input = LeaveInputs.toSent(LeaveDays.rebuild(shorter, 480), leave);
        await send(person, ResubmitLeaveMutation, { leaveId, ...input });
      }
      await send('olga', ApproveLeavesMutation, { leaveIds: [leaveId] });
    });
    const to = isAskedAgain ? at(day, 11 * 60) : end;
    // Leave within a day counts for at most 480 minutes, so ten hours from 9:00 count as eight.
    const hours = Math.min((to - start) / minute, 480);
    // Asking again can't raise the hours of a partial day: a first request of 60 minutes still
    // counts 60, though the new times span 120.
    const kept = isAskedAgain && !isWhole ? Math.min(hours, (end - start) / minute) : hours;
    // Whole days count 480 minutes each, and their list lets the total be split at the month's
    // end. This replaces the total above only if the leave wasn't asked for again.
    const whole = { total: days * 480, days: Array.from({ length: days }, (_, more) => at(day + more, 540)) };
    pay.push({ person, from: start, to, breaks: 0, total: kept, ...(isWhole && !isAskedAgain && whole) });
  }

  /** Hours that somebody enters by hand. Nothing rounds them. */
  function enter(person: string, day: number): void {
    const [from, to] = [at(day, 6 * 60 + 3), at(day, between(8, 14) * 60 + 1)];
    const duration = between(0, 45);
    const form = {
      date: zoned(from),
      from: zoned(from),
      to_: zoned(to),
      breaks: [{ duration, _destroy: false, key: 0 }],
      employee: { id: person },
      schedule: { id: 'kitchen' },
    };
    const input = TimesheetInputs.toCreate(form as unknown as TimesheetOutput, zone);
    plan(to + hour, () => send(person, SubmitTimesheetMutation, input));
    pay.push({ person, from, to, breaks: duration, total: (to - from) / minute - duration });
  }

  // The nights over both ends of the month, and the one with an hour more.
  const nights = [0, 24, 31];
  for (const person of ['emil', 'erna']) {
    let free = 0;
    for (let day = -1; day <= 33; day++) {
      const isNight = nights.includes(day);
      const start = at(day, isNight ? 22 * 60 : between(60, 276) * 5);
      // The 30 minutes leave room for a clock-in up to 20 minutes before the start. The day before
      // a night gets no shift, because the night is worked whether the person is free or not.
      const isFree = start - 30 * minute > free && !nights.includes(day + 1);
      if (isNight || (isFree && random() < 0.8)) free = await work(person, start);
      else if (free < at(day, 6 * 60)) enter(person, day);
      // Leave on the 30th is certain, so that one of up to four days can run into November.
      if (random() < 0.12 || day === 30) rest(person, day);
    }
  }

  events.sort((one, other) => one.time - other.time);
  // The clock moves and the company keeps up before each event happens. The last entry does
  // nothing itself, but carries both on to day 40, after the late punches of the final shifts.
  for (const { time, happen } of [...events, { time: at(40, 0), happen: async () => {} }]) {
    clock.set(new Date(time), { still: true });
    company.keepUp();
    await happen();
  }

  const sheets = db.Timesheet.list({ state: 'SUBMITTED' });
  // Only timesheets that refer to something else are rounded by hand, which leaves out the hours
  // entered directly.
  for (const { id, referenceObjectId } of sheets)
    if (!roundsAlone && referenceObjectId) await send('olga', RoundTimesheetMutation, { timesheetId: id });
  await send('olga', ApproveTimesheetsMutation, { timesheetIds: sheets.map(({ id }) => id) });

  const period = toExportInput({ fromTime: new Date(2026, 9, 1), toTime: new Date(2026, 9, 31), users: [] });
  const save = jest.spyOn(company.files, 'save');
  await send('olga', ExportTimesheetMutation, period);
  const rows = String(save.mock.lastCall?.[1]).split('\r\n').slice(1);
  // Work belongs to the month in which it starts, so the night from 31 October counts in full.
  // Leave of four days from the 30th has two in October: 1920 * 2 / 4 = 960 minutes, while its row
  // still shows the full span.
  const october = pay.flatMap(({ days = [], ...each }) => {
    const all = days.length > 0 ? days : [each.from];
    const counted = all.filter((time) => shown.format(time).startsWith('2026-10'));
    return counted.length > 0 ? { ...each, total: (each.total * counted.length) / all.length } : [];
  });
  const expected = october.map(({ person, from, to, breaks, total }) =>
    [person, shown.format(from), shown.format(to), breaks, total].map((cell) => `"${cell}"`).join(),
  );
  // Keeps the comparison from passing on a nearly empty month.
  expect(october.length).toBeGreaterThan(30);
  // Both sides are sorted, since the order of the rows isn't part of the check, and columns after
  // the fifth are ignored.
  expect(rows.map((row) => row.split(',').slice(0, 5).join()).sort()).toEqual(expected.sort());

  const { fromTime, toTime } = period;
  const report = await ask('emil', TimesheetReportQuery, { timesheetReportFilter: { fromTime, toTime } });
  const own = october.filter(({ person }) => person === 'emil').reduce((sum, { total }) => sum + total, 0);
  // The report must agree with the same minutes, and nothing may remain submitted after the
  // approval.
  expect(report).toMatchObject({ workingHoursApproved: own, workingHoursSubmitted: 0 });
});
