import { openCafe } from '#server/testing/cafe';

const timezone = 'Europe/Berlin';
const monday = (time: string) => `2024-10-21T${time}:00.000Z`;

/** Emil's shift from 7 to 15 o'clock. His phone sends when it has a connection. */
function openMonday() {
  const cafe = openCafe(monday('07:00'));
  const { change, clock, company, db } = cafe;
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
    /** The server has finished the shift by itself: eight hours. */
    nextMorning() {
      clock.set('2024-10-22T06:00:00.000Z');
      company.keepUp();
    },
    sheet: () => db.Timesheet.find({ referenceObjectId: 'card' })!,
    sheets: () => db.Timesheet.list({ employeeId: 'emil' }).map(({ totalDuration }) => totalDuration),
    told: () =>
      db.ChatMessage.list((message) => JSON.stringify(message.blocks).includes('has changed a timesheet'))
        .length,
  };
}

const settled: [what: string, mutation: string, input: object, hours: object | undefined][] = [
  [
    'corrected',
    'updateTimesheet',
    { to: monday('14:14') },
    { state: 'SUBMITTED', totalDuration: 434, to: monday('14:14') },
  ],
  ['approved', 'approveTimesheets', {}, { state: 'APPROVED', totalDuration: 480 }],
  ['rejected', 'rejectTimesheet', {}, { state: 'REJECTED', totalDuration: 480 }],
  ['deleted', 'destroyTimesheet', {}, undefined],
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
    if (hours) expect(sheet()).toMatchObject(hours);
    else expect(sheet()).toBeUndefined();
    expect(told()).toBe(hours ? 1 : 0);
  },
);

test('approvers hear of settled hours again when others were clocked, not when somebody only finishes late', async () => {
  const { change, nextMorning, send, sheet, told } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '15:00']);
  nextMorning();
  await change('olga', 'updateTimesheet', { timesheetId: sheet().id, to: monday('14:45') });
  await send(['FINISH', '15:30']);
  expect(told()).toBe(0);
});

test('hours that nobody has settled follow the phone, and approvers hear of it', async () => {
  const { change, nextMorning, send, sheet, told } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  nextMorning();
  // Another schedule is no other time.
  await change('olga', 'updateTimesheet', { timesheetId: sheet().id, scheduleId: 'kitchen' }, 'id');
  expect(told()).toBe(0);
  await send(['CLOCK_OUT', '16:09'], ['FINISH', '16:10']);
  expect([sheet().totalDuration, told()]).toEqual([549, 1]);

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
