import type { WorkspaceSetting } from '#server/records';
import { openCafe } from '#server/testing/cafe';
import { newTimeCard } from './newTimeCard';

const timezone = 'Europe/Berlin';
const monday = (time: string) => `2024-10-21T${time}:00.000Z`;

/** Emil's shift from 7 to 15 o'clock. His phone sends when it has a connection. */
function openMonday(settings: Partial<WorkspaceSetting> = {}) {
  const cafe = openCafe(monday('07:00'));
  const { change, clock, company, db } = cafe;
  const workspace = company.db.Workspace.get('cafe')!;
  company.db.Workspace.update(workspace, { settings: { ...workspace.settings, ...settings } });
  // Its own times may be some milliseconds later.
  db.Shift.update('shift', { startTime: monday('07:00'), endTime: monday('15:00') });
  return {
    ...cafe,
    send: (...punches: [punchType: string, time: string][]) =>
      change(
        'emil',
        'syncTimeCardPunches',
        {
          punches: punches.map(([punchType, time]) => ({
            timeCardId: 'card',
            punchType,
            atTime: monday(time),
          })),
        },
        'id',
      ),
    /** Another shift of his, in the plan for everybody to see. */
    async addShift(startTime: string, endTime: string, publishShiftType = 'NO_NOTIFY') {
      const place = { timezone, breakDuration: 0, scheduleId: 'kitchen', assigneeId: 'emil' };
      const { id } = await change('olga', 'createShift', { ...place, startTime, endTime });
      await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType }, 'id');
      return id as string;
    },
    /** Lets the server's clock follow. */
    pass(...times: string[]) {
      for (const time of times) {
        clock.set(time);
        company.keepUp();
      }
    },
    /** The server has finished the shift by itself: eight hours. */
    nextMorning() {
      clock.set('2024-10-22T06:00:00.000Z');
      company.keepUp();
    },
    sheet: () => db.Timesheet.find({ referenceObjectId: 'card' })!,
    sheets: () => db.Timesheet.list({ employeeId: 'emil' }).map(({ totalDuration }) => totalDuration),
    told: (news = 'has changed a timesheet') =>
      db.ChatMessage.list((message) => JSON.stringify(message.blocks).includes(news)).length,
  };
}

const settled: [what: string, mutation: string, input: object, hours: object][] = [
  [
    'corrected',
    'updateTimesheet',
    { to: monday('14:14') },
    { state: 'SUBMITTED', totalDuration: 434, to: monday('14:14') },
  ],
  ['approved', 'approveTimesheets', {}, { state: 'APPROVED', totalDuration: 480 }],
  ['rejected', 'rejectTimesheet', {}, { state: 'REJECTED', totalDuration: 480 }],
];

test.each(settled)(
  'hours that payroll has %s stay when the phone comes back, and approvers hear of its own',
  async (_, name, input, hours) => {
    const { change, db, nextMorning, send, sheet, told } = openMonday();
    await send(['CLOCK_IN', '07:00']);
    nextMorning();
    const { id } = sheet();
    const ids = name === 'approveTimesheets' ? { timesheetIds: [id] } : { timesheetId: id };
    await change('olga', name, { ...ids, ...input }, 'id');
    await send(['CLOCK_OUT', '16:09'], ['FINISH', '16:10']);
    expect(db.TimeCard.get('card')).toMatchObject({ totalDuration: 549 });
    expect(sheet()).toMatchObject(hours);
    expect(told()).toBe(1);
  },
);

test.each([
  ['wait for payroll again', false, [510]],
  ['don’t, where others were entered for them', true, [360]],
])('after payroll has deleted the server’s guess, the hours of the phone %s', async (_, isByHand, hours) => {
  const { change, nextMorning, send, sheet, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  nextMorning();
  await change('olga', 'destroyTimesheet', { timesheetId: sheet().id });
  const byHand = { employeeId: 'emil', from: monday('07:00'), to: monday('13:00'), timezone };
  if (isByHand) await change('emil', 'submitTimesheet', byHand);
  await send(['CLOCK_OUT', '15:30'], ['FINISH', '15:31']);
  expect(sheets()).toEqual(hours);
});

test('approvers hear of settled hours again when others were clocked, not when somebody only finishes late', async () => {
  const { change, nextMorning, send, sheet, told } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '15:00']);
  nextMorning();
  await change('olga', 'updateTimesheet', { timesheetId: sheet().id, to: monday('14:45') });
  await send(['FINISH', '15:30']);
  expect(told()).toBe(0);
});

test('hours that nobody has settled follow the phone, and approvers hear of it', async () => {
  const { change, db, nextMorning, send, sheet, told } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  nextMorning();
  // Another schedule is no other time.
  await change('olga', 'updateTimesheet', { timesheetId: sheet().id, scheduleId: 'kitchen' }, 'id');
  expect(told()).toBe(0);
  await send(['CLOCK_OUT', '16:09'], ['FINISH', '16:10']);
  expect([sheet().totalDuration, told()]).toEqual([549, 1]);
  // On the record, too, after the word that the server had clocked them out.
  expect(db.Comment.list({ commentableId: sheet().id }).at(-1)?.content).toContain('came later');

  const timesheetId = sheet().id;
  await change('emil', 'withdrawTimesheet', { timesheetId });
  await change('emil', 'updateTimesheet', { timesheetId, to: monday('17:00') });
  await change('emil', 'submitDraftTimesheet', { timesheetId });
  expect([sheet().totalDuration, told()]).toEqual([600, 2]);
});

test('a forgotten shift that was handed in by hand is paid once, until the phone tells when it ended', async () => {
  const { change, db, nextMorning, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  const byHand = { employeeId: 'emil', from: monday('07:00'), to: monday('13:00'), timezone };
  await change('emil', 'submitTimesheet', byHand);
  nextMorning();
  expect(sheets()).toEqual([360]);
  await send(['CLOCK_OUT', '15:00']);
  await send(['FINISH', '15:01']);
  expect(sheets()).toEqual([360, 480]);

  // Payroll has to choose one of them first.
  const timesheetIds = db.Timesheet.list({ employeeId: 'emil' }).map(({ id }) => id);
  expect(await change('olga', 'approveTimesheets', { timesheetIds })).toBe('invalid');
  expect(db.Timesheet.list({ state: 'APPROVED' })).toEqual([]);
  await change('olga', 'destroyTimesheet', { timesheetId: timesheetIds.shift() });
  expect(await change('olga', 'approveTimesheets', { timesheetIds })).toMatchObject([{ state: 'APPROVED' }]);
});

/** From Monday, 29 June to Friday, 10 July, without the weekend. */
const workdays = [29, 30, 31, 32, 33, 36, 37, 38, 39, 40].map((day) => ({
  date: new Date(Date.UTC(2026, 5, day, 7)).toISOString(),
  minutes: 480,
}));
const june = { fromTime: '2026-06-01T00:00:00.000Z', toTime: '2026-06-30T23:59:59.999Z' };
const july = { fromTime: '2026-07-01T00:00:00.000Z', toTime: '2026-07-31T23:59:59.999Z' };

test('leave is paid in the month of each day, and nobody is missed or reminded meanwhile', async () => {
  const { ask, change, clock, company, db } = openCafe('2026-06-22T07:00:00.000Z');
  db.Shift.remove('shift');
  const kinds = { paidLeave: true, unpaidLeave: true, enabled: true };
  const { id: leaveCategoryId } = db.LeaveCategory.add({ name: 'Vacation', ...kinds });
  const period = { from: workdays[0]!.date, to: '2026-07-10T15:00:00.000Z', days: workdays };
  const { id: leaveId } = await change('emil', 'submitLeave', {
    ...{ employeeId: 'emil', approverId: 'olga', leaveCategoryId, paid: true, allDay: true, timezone },
    ...period,
  });
  const addShift = async (assigneeId: string, day: string) => {
    const times = { startTime: `${day}T07:00:00.000Z`, endTime: `${day}T12:00:00.000Z`, timezone };
    const shift = { ...times, breakDuration: 0, scheduleId: 'kitchen', assigneeId };
    const { id } = await change('olga', 'createShift', shift);
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' }, 'id');
  };
  for (const day of ['2026-06-30', '2026-07-01']) await addShift('emil', day);
  await addShift('erna', '2026-06-30');
  await change('olga', 'approveLeaves', { leaveIds: [leaveId] });

  const late: number[] = [];
  for (const time of ['2026-06-30T06:30', '2026-06-30T08:00', '2026-07-01T06:30', '2026-07-15T09:00']) {
    clock.set(`${time}:00.000Z`);
    company.keepUp();
    late.push((await ask('olga', '{ todaySnapshot { currentlyLate } }')).currentlyLate);
  }
  expect(late).toEqual([0, 1, 0, 0]);
  const reminded = company.db.Message.list(({ subject }) => subject === 'Your shift is about to start');
  expect(reminded.map(({ userId }) => userId)).toEqual(['erna']);

  const save = jest.spyOn(company.files, 'save');
  const minutes = async (month: typeof june) => {
    await change('olga', 'exportTimesheet', month, '');
    const [, ...rows] = String(save.mock.lastCall?.[1]).split('\r\n');
    const report = `query Q($filter: TimesheetReportFilter) { timesheetsReport(filter: $filter) { workingHoursApproved } }`;
    const { workingHoursApproved } = await ask('emil', report, { filter: month });
    return [...rows.map((row) => row.split(',')[4]), workingHoursApproved];
  };
  expect(await minutes(june)).toEqual(['"960"', 960]);
  expect(await minutes(july)).toEqual(['"3840"', 3840]);

  const overview = `query Q($filter: DashboardOverviewFilter) { dashboardOverview(filter: $filter) { mostAbsent { id } } }`;
  const { mostAbsent } = await ask('olga', overview, { filter: { ...june, toTime: july.toTime } });
  expect(mostAbsent).toEqual({ id: 'erna' });
});

test('hours by hand that only touch a forgotten shift don’t take its place', async () => {
  const { change, nextMorning, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  const before = { employeeId: 'emil', from: monday('05:00'), to: monday('07:05'), timezone };
  await change('emil', 'submitTimesheet', before, 'id');
  nextMorning();
  expect(sheets()).toEqual([125, 480]);
});

test('work without a shift that nobody finished counts on its own day', async () => {
  const { change, clock, company, db } = openCafe(monday('08:00'));
  const card = await change('emil', 'createTimeCard', { timezone, scheduleId: 'kitchen' }, 'id');
  const punch = (punchType: string, atTime: string) =>
    change('emil', 'syncTimeCardPunches', { punches: [{ timeCardId: card.id, punchType, atTime }] }, 'id');
  await punch('CLOCK_IN', monday('08:00'));
  clock.set(monday('12:00'));
  await punch('CLOCK_OUT', monday('12:00'));
  clock.set(monday('17:00'));
  company.keepUp();
  expect(db.Timesheet.list()).toEqual([]);
  clock.set(monday('18:00'));
  company.keepUp();
  expect(db.Timesheet.list()).toMatchObject([
    { to: monday('12:00'), totalDuration: 240, state: 'SUBMITTED' },
  ]);
});

test('a forgotten clock-in that comes late counts to the company’s limit, and is finished at once', async () => {
  const { clock, db, send, sheets } = openMonday({ autoClockOutAfterShiftEndTimeDuration: 60 });
  clock.set(monday('19:00'));
  await send(['CLOCK_IN', '07:00']);
  expect(db.TimeCard.get('card')?.state).toBe('FINISHED');
  expect(sheets()).toEqual([540]);
});

test('who forgot to clock out is paid until they clocked in elsewhere, also if their phone only says so later', async () => {
  const { change, db, nextMorning, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  const place = { creatorId: 'emil', groupId: null, scheduleId: 'kitchen', shiftId: null, timezone };
  const { id: timeCardId } = newTimeCard(db, place);
  nextMorning();
  const punches = [
    { timeCardId, punchType: 'CLOCK_IN', atTime: monday('14:00') },
    { timeCardId, punchType: 'CLOCK_OUT', atTime: monday('17:00') },
    { timeCardId, punchType: 'FINISH', atTime: monday('17:01') },
  ];
  await change('emil', 'syncTimeCardPunches', { punches }, 'id');
  expect(sheets()).toEqual([420, 180]);
});

test.each([
  ['15:00', 'APPROVED'],
  ['14:55', 'invalid'],
])('hours by hand from %s are %s beside a clock that stopped at 15:01', async (from, result) => {
  const { change, send, sheet } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '15:01'], ['FINISH', '15:02']);
  const byHand = { employeeId: 'emil', from: monday(from), to: monday('16:00'), timezone };
  const { id } = await change('emil', 'submitTimesheet', byHand);
  await change('olga', 'approveTimesheets', { timesheetIds: [sheet().id] });
  const approved = await change('olga', 'approveTimesheets', { timesheetIds: [id] }, 'state');
  expect(approved[0]?.state ?? approved).toBe(result);
});

test('two time cards for the same hours aren’t both approved', async () => {
  const { change, db, nextMorning, send } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  nextMorning();
  const { id: first, ...fields } = db.Timesheet.list()[0]!;
  const { id: second } = db.Timesheet.add({ ...fields, referenceObjectId: 'other', from: monday('13:00') });
  await change('olga', 'approveTimesheets', { timesheetIds: [first] });
  expect(await change('olga', 'approveTimesheets', { timesheetIds: [second] })).toBe('invalid');
});

/** Whoever comes earlier or goes at another time than planned is paid as planned. */
const toPlan: Partial<WorkspaceSetting> = {
  timesheetAutoRound: true,
  timesheetRoundStartTimeToScheduledTimeIfEarlier: true,
  timesheetRoundEndTimeToScheduledTimeIfAfter: true,
  timesheetRoundEndTimeToScheduledTimeIfEarlier: true,
};

test.each([
  ['approved', true],
  ['wait', false],
])('late punches are no news where rounding pays the same, for hours that %s', async (_, isApproved) => {
  const { change, nextMorning, send, sheet, told } = openMonday(toPlan);
  await send(['CLOCK_IN', '06:58']);
  nextMorning();
  if (isApproved) await change('olga', 'approveTimesheets', { timesheetIds: [sheet().id] });
  const before = { ...sheet() };
  await send(['CLOCK_OUT', '15:03'], ['FINISH', '15:04']);
  // Also of the same version: whoever has it on the screen can approve it.
  expect([sheet(), told()]).toEqual([before, 0]);
});

test('a shift that is moved to tomorrow while it is worked is paid as it was planned before', async () => {
  const { change, company, send, sheets } = openMonday(toPlan);
  company.keepUp();
  await send(['CLOCK_IN', '06:50']);
  const times = { startTime: '2024-10-22T07:00:00.000Z', endTime: '2024-10-22T15:00:00.000Z' };
  await change('olga', 'updateShift', { shiftId: 'shift', ...times });
  await send(['CLOCK_OUT', '15:20'], ['FINISH', '15:21']);
  expect(sheets()).toEqual([480]);
});

test('a shift that is moved to tomorrow while it is worked is there again tomorrow', async () => {
  const { change, clock, company, db, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  const tomorrow = (time: string) => `2024-10-22T${time}:00.000Z`;
  const times = { startTime: tomorrow('07:00'), endTime: tomorrow('15:00') };
  await change('olga', 'updateShift', { shiftId: 'shift', ...times });
  clock.set(tomorrow('06:50'));
  company.keepUp();
  // He had forgotten to clock out.
  expect(sheets()).toEqual([480]);
  const { id } = db.TimeCard.find({ shiftId: 'shift' })!;
  const punches = [
    { timeCardId: id, punchType: 'CLOCK_IN', atTime: tomorrow('06:50') },
    { timeCardId: id, punchType: 'CLOCK_OUT', atTime: tomorrow('12:50') },
    { timeCardId: id, punchType: 'FINISH', atTime: tomorrow('12:51') },
  ];
  await change('emil', 'syncTimeCardPunches', { punches }, 'id');
  expect(sheets()).toEqual([480, 360]);
});

test.each([
  ['by 45 minutes is paid from its first start', ['06:50', '15:00'], ['07:45', '15:45'], 480],
  ['to its very end is paid as it was worked', ['07:00', '15:00'], ['12:00', '20:00'], 480],
  ['later is paid to its new end', ['07:00', '16:20'], ['08:00', '16:00'], 540],
  ['earlier is paid to its first end', ['07:00', '15:20'], ['06:00', '14:00'], 480],
])('a shift that is moved while it is worked %s', async (_, [comes, goes], [start, end], minutes) => {
  const { change, company, send, sheets } = openMonday(toPlan);
  company.keepUp();
  await send(['CLOCK_IN', comes!]);
  const times = { startTime: monday(start!), endTime: monday(end!) };
  await change('olga', 'updateShift', { shiftId: 'shift', ...times });
  await send(['CLOCK_OUT', goes!], ['FINISH', '20:00']);
  expect(sheets()).toEqual([minutes]);
});

test('who comes back after the end of a shift that is paid as planned loses none of its hours', async () => {
  const { send, sheets } = openMonday(toPlan);
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '12:00'], ['CLOCK_IN', '12:30']);
  await send(['CLOCK_OUT', '14:00'], ['CLOCK_IN', '17:00'], ['CLOCK_OUT', '19:00'], ['FINISH', '19:01']);
  expect(sheets()).toEqual([480 - 30 - 60]);
});

test('who forgot to clock out and missed the next shift isn’t paid for that, however soon the company finishes shifts', async () => {
  const { addShift, db, pass, send, sheets } = openMonday({ autoClockOutAfterShiftEndTimeDuration: 30 });
  const next = await addShift(monday('15:30'), monday('19:00'));
  await send(['CLOCK_IN', '07:00']);
  pass(...['15:30', '19:00', '19:30', '20:00'].map(monday));
  expect(sheets()).toEqual([480]);
  expect(db.Shift.get(next)?.state).toBe('ABSENT');
});

test('who comes back on the card of the morning after a shift that they missed hasn’t worked that', async () => {
  const { addShift, db, pass, send, sheets } = openMonday();
  const missed = await addShift(monday('15:30'), monday('19:00'));
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '15:00'], ['CLOCK_IN', '20:00'], ['CLOCK_OUT', '22:00']);
  await send(['FINISH', '22:01']);
  pass(monday('22:05'));
  expect(sheets()).toEqual([600]);
  expect(db.Shift.get(missed)?.state).toBe('ABSENT');
});

test.each([
  ['before it began', ['14:35', '14:56', '14:57'], '14:58', [21, 430 + 482]],
  ['as it began', ['14:35', '15:01', '15:02'], '15:03', [26, 430 + 477]],
])(
  'who finished the evening %s is paid for it on the card of the shift before',
  async (_, times, back, minutes) => {
    const { addShift, change, db, pass, send, sheets } = openMonday();
    const shiftId = await addShift(monday('15:00'), monday('23:00'));
    await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '14:10']);
    pass(monday('14:35'));
    const { id: timeCardId } = db.TimeCard.find({ shiftId })!;
    const punches = ['CLOCK_IN', 'CLOCK_OUT', 'FINISH'].map((punchType, index) => ({
      timeCardId,
      punchType,
      atTime: monday(times[index]!),
    }));
    await change('emil', 'syncTimeCardPunches', { punches }, 'id');
    await send(['CLOCK_IN', back]);
    pass('2024-10-22T12:00:00.000Z');
    expect(sheets()).toEqual(minutes);
  },
);

test('whose clock the server stops is told the times once, also if their phone has kept a break', async () => {
  const { nextMorning, send, told } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '11:00']);
  nextMorning();
  expect(told('You were clocked out automatically')).toBe(0);
  await send(['CLOCK_IN', '11:30']);
  await send(['CLOCK_OUT', '13:00'], ['CLOCK_IN', '13:30']);
  expect(told('You were clocked out automatically')).toBe(1);
  expect(told('9:00 AM – 5:00 PM')).toBe(1);
});

/** Emil's evening from 15 to 23 o'clock follows. He clocks in to the first shift, and doesn't clock out. */
async function openEvening(start: string, settings: Partial<WorkspaceSetting>) {
  const cafe = openMonday(settings);
  const { addShift, db, pass, send } = cafe;
  const shiftId = await addShift(monday('15:00'), monday('23:00'));
  pass(monday(start));
  await send(['CLOCK_IN', start]);
  pass(...['15:30', '16:00', '21:00', '22:55'].map(monday));
  return { ...cafe, evening: db.TimeCard.find({ shiftId })! };
}

test.each([60, 720])(
  'who works the evening on the card of the shift before clocks out of that one, and is paid, limit %i',
  async (limit) => {
    const { change, db, evening, pass, send, sheets } = await openEvening('14:51', {
      autoClockOutAfterShiftEndTimeDuration: limit,
    });
    const punch = { timeCardId: evening.id, punchType: 'CLOCK_IN', atTime: monday('22:55') };
    expect(await change('emil', 'syncTimeCardPunches', { punches: [punch] }, 'id')).toBe('invalid_action');
    pass(monday('23:03'));
    expect(db.Shift.list({ state: 'ON_SHIFT' })).toHaveLength(1);
    await send(['CLOCK_OUT', '23:03'], ['FINISH', '23:04']);
    expect(db.Shift.list({ state: 'FINISHED' })).toHaveLength(2);
    pass('2024-10-22T12:00:00.000Z');
    expect(sheets()).toEqual([492]);
  },
);

test('who is archived while they work the evening on the card of the morning is paid until then, and payroll is told', async () => {
  const { change, db, pass, sheet, sheets, told } = await openEvening('07:00', {});
  pass(monday('22:00'));
  await change('olga', 'archiveMember', { userId: 'emil' }, '');
  expect(sheets()).toEqual([900]);
  const [comment] = db.Comment.list({ commentableId: sheet().id }).slice(-1);
  expect(comment?.content).toBe('Clocked out automatically');
  expect(told('You were clocked out')).toBe(0);
});

test.each([
  ['on the lunch’s card', '14:51', '23:03', 489, 'FINISHED'],
  ['and all day', '07:00', '23:03', 960, 'FINISHED'],
  ['not, but has only gone late', '07:00', '15:40', 480, 'ABSENT'],
])('who has worked the evening %s is paid to its planned end', async (_, start, end, minutes, state) => {
  const { db, evening, pass, send, sheets } = await openEvening(start, toPlan);
  await send(['CLOCK_OUT', end], ['FINISH', '23:04']);
  expect(sheets()).toEqual([minutes]);
  pass(monday('23:04'));
  expect(db.Shift.get(evening.shiftId)).toMatchObject({ state });
});

test.each([
  ['the shift before and missed the evening', '07:00', 720, 480],
  ['the shift before and missed the evening', '07:00', 60, 480],
  ['the evening, on the card of the shift before,', '14:51', 720, 489],
])(
  'who forgot to clock out of %s is paid to the planned end, from %s, limit %i',
  async (_, start, limit, minutes) => {
    const { db, pass, sheets } = await openEvening(start, { autoClockOutAfterShiftEndTimeDuration: limit });
    pass(...['02:59', '03:00', '05:00', '12:00'].map((time) => `2024-10-22T${time}:00.000Z`));
    expect(sheets()).toEqual([minutes]);
    const asks = db.Comment.list(({ content }) => content.includes('may have worked longer'));
    expect(asks).toHaveLength(minutes === 480 ? 1 : 0);
  },
);

test('who also worked the evening, as payroll has found out, keeps it when their hours are rounded', async () => {
  const rounding = { ...toPlan, timesheetAutoRound: false };
  const { change, pass, sheet, sheets } = await openEvening('07:00', rounding);
  pass('2024-10-22T12:00:00.000Z');
  const timesheetId = sheet().id;
  await change('olga', 'updateTimesheet', { timesheetId, to: monday('23:10') });
  await change('olga', 'roundTimesheet', { timesheetId });
  expect(sheets()).toEqual([960]);
});

test.each<[string, [punchType: string, time: string][], string, string, number]>([
  ['forgot the first and missed the second', [['CLOCK_IN', '07:00']], '23:00', 'NO_NOTIFY', 120],
  [
    'came back to the first after its end, and left that clock behind,',
    [
      ['CLOCK_IN', '07:00'],
      ['CLOCK_OUT', '15:00'],
      ['CLOCK_IN', '15:20'],
    ],
    '18:00',
    'NOTIFY_AND_REQUIRE_CONFIRMATION',
    720,
  ],
])('who %s can clock in to the third shift', async (_, punches, end, publishing, limit) => {
  const { addShift, change, db, pass, send } = openMonday({ autoClockOutAfterShiftEndTimeDuration: limit });
  await addShift(monday('15:30'), monday(end), publishing);
  await send(...punches);
  const shiftId = await addShift('2024-10-22T00:30:00.000Z', '2024-10-22T06:00:00.000Z');
  const now = '2024-10-22T00:20:00.000Z';
  pass(monday('16:00'), monday('23:00'), now);
  const { id: timeCardId } = db.TimeCard.find({ shiftId })!;
  const punch = { timeCardId, punchType: 'CLOCK_IN', atTime: now };
  expect(await change('emil', 'syncTimeCardPunches', { punches: [punch] }, 'id')).toHaveLength(1);
});

test.each([
  ['given away', 'updateShift', { assigneeId: 'erna' }],
  ['deleted', 'destroyShift', {}],
])(
  'who clocks in offline to a shift that was %s, and forgets it, is paid as planned',
  async (_, name, input) => {
    const { change, company, nextMorning, send, sheets } = openMonday();
    company.keepUp();
    await change('olga', name, { shiftId: 'shift', ...input }, 'id');
    await send(['CLOCK_IN', '07:05']);
    nextMorning();
    expect(sheets()).toEqual([475]);
  },
);

test('who works elsewhere during a break is paid for both', async () => {
  const { change, db, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '10:00'], ['CLOCK_IN', '13:00']);
  await send(['CLOCK_OUT', '15:00'], ['FINISH', '15:01']);
  const errand = { employeeId: 'emil', from: monday('10:00'), to: monday('12:00'), timezone };
  await change('emil', 'submitTimesheet', errand, 'id');
  const timesheetIds = db.Timesheet.list().map(({ id }) => id);
  expect(await change('olga', 'approveTimesheets', { timesheetIds }, 'state')).toHaveLength(2);
  expect(sheets()).toEqual([300, 120]);
});
