/*
 * Plays one Monday of work, and a few other days, against a test café and checks which hours end
 * up on timesheets. Most tests send the punches of a phone, let time pass so that the server
 * closes what was forgotten, and have payroll (olga) or the worker (emil) change the sheets in
 * between. The order of these steps is what is tested: the same punches pay differently before and
 * after a decision. sheets() gives the minutes of the sheets, sheet() one of them, and told()
 * counts how often approvers were told about late hours.
 */
import type { WorkspaceSetting } from '#server/records';
import { openCafe } from '#server/testing/cafe';
import { monday, openMonday, timezone, toPlan } from '#server/testing/monday';

/**
 * The server's guess is 07:00 to 15:00, 480 minutes, and the phone later reports 07:00 to 16:09,
 * 549 minutes. A correction to 14:14 leaves 434. None of the three expected rows has 549, so a
 * late punch that overwrote a settled sheet would show at once.
 */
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
    // Approving takes a list of sheets, while correcting and rejecting take a single one.
    const ids = name === 'approveTimesheets' ? { timesheetIds: [id] } : { timesheetId: id };
    await change('olga', name, { ...ids, ...input }, 'id');
    await send(['CLOCK_OUT', '16:09'], ['FINISH', '16:10']);
    // The card follows the phone even though the sheet doesn't: 07:00 to 16:09 is 549 minutes. The
    // two records may differ from here on, and told() is 1 because approvers have to hear of that.
    expect(db.TimeCard.get('card')).toMatchObject({ totalDuration: 549 });
    expect(sheet()).toMatchObject(hours);
    expect(told()).toBe(1);
  },
);

// From 07:00 to 15:30 is 510 minutes, which come back as a new sheet after the guess was deleted.
// In the second row 07:00 to 13:00 was entered by hand, so the sheet of 360 has to remain the only
// one.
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

// The clock stopped at 15:00 on Monday already, and only FINISH comes late. It adds no clocked
// time, so the correction to 14:45 stands and nobody is told.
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

  // Once he has withdrawn it, the worker may edit his own sheet. 07:00 to 17:00 is 600 minutes,
  // and handing it in with other hours than before tells approvers a second time.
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
  // The night adds no guess of 480 beside the hours entered by hand. Only a real clock-out does,
  // below: 07:00 to 15:00 then stands as a second sheet next to the 360.
  expect(sheets()).toEqual([360]);
  await send(['CLOCK_OUT', '15:00']);
  await send(['FINISH', '15:01']);
  expect(sheets()).toEqual([360, 480]);

  // Payroll has to choose one of them first.
  const timesheetIds = db.Timesheet.list({ employeeId: 'emil' }).map(({ id }) => id);
  // Both sheets cover 07:00 to 13:00, so approving them together would pay those hours twice. The
  // whole request is refused, and neither sheet may be left approved.
  expect(await change('olga', 'approveTimesheets', { timesheetIds })).toBe('invalid');
  expect(db.Timesheet.list({ state: 'APPROVED' })).toEqual([]);
  // shift() gives the id to delete and also takes it out of the list, so the approval below asks
  // for the remaining sheet alone.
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
  // Without this the café's own shift could count as missed or bring a reminder and blur the
  // numbers below.
  db.Shift.remove('shift');
  const kinds = { paidLeave: true, unpaidLeave: true, enabled: true };
  const { id: leaveCategoryId } = db.LeaveCategory.add({ name: 'Vacation', ...kinds });
  // Date.UTC carries days past the 30th over into July, so 31 in the list of workdays is 1 July
  // and 40 is 10 July. Leaving out 34 and 35 skips the weekend of 4 and 5 July.
  const period = { from: workdays[0]!.date, to: '2026-07-10T15:00:00.000Z', days: workdays };
  const { id: leaveId } = await change('emil', 'submitLeave', {
    ...{ employeeId: 'emil', approverId: 'olga', leaveCategoryId, paid: true, allDay: true, timezone },
    ...period,
  });
  // Creates a shift from 07:00 to 12:00 and publishes it without a notification, so that the only
  // messages to look for later are reminders.
  const addShift = async (assigneeId: string, day: string) => {
    const times = { startTime: `${day}T07:00:00.000Z`, endTime: `${day}T12:00:00.000Z`, timezone };
    const shift = { ...times, breakDuration: 0, scheduleId: 'kitchen', assigneeId };
    const { id } = await change('olga', 'createShift', shift);
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' }, 'id');
  };
  for (const day of ['2026-06-30', '2026-07-01']) await addShift('emil', day);
  await addShift('erna', '2026-06-30');
  // The leave is approved after the shifts were published, so it has to excuse him from shifts
  // that he already had.
  await change('olga', 'approveLeaves', { leaveIds: [leaveId] });

  const late: number[] = [];
  // At 06:30 no shift has begun. At 08:00 on 30 June two people aren't there, but one is on leave,
  // so one counts as late. On 1 July only he has a shift, and by 15 July everything is over.
  for (const time of ['2026-06-30T06:30', '2026-06-30T08:00', '2026-07-01T06:30', '2026-07-15T09:00']) {
    clock.set(`${time}:00.000Z`);
    company.keepUp();
    late.push((await ask('olga', '{ todaySnapshot { currentlyLate } }')).currentlyLate);
  }
  expect(late).toEqual([0, 1, 0, 0]);
  // Both had a shift at 07:00 on 30 June, and he had another on 1 July. Only the colleague without
  // leave may get a reminder, and only one.
  const reminded = company.db.Message.list(({ subject }) => subject === 'Your shift is about to start');
  expect(reminded.map(({ userId }) => userId)).toEqual(['erna']);

  const save = jest.spyOn(company.files, 'save');
  // Reads the same month from the exported file and from the report. The first line of the file is
  // its header and is dropped; the fifth column holds the minutes in quotes. Each further row adds
  // an entry to the result, so the comparison also proves that there is exactly one row.
  const minutes = async (month: typeof june) => {
    await change('olga', 'exportTimesheet', month, '');
    const [, ...rows] = String(save.mock.lastCall?.[1]).split('\r\n');
    const report = `query Q($filter: TimesheetReportFilter) { timesheetsReport(filter: $filter) { workingHoursApproved } }`;
    const { workingHoursApproved } = await ask('emil', report, { filter: month });
    return [...rows.map((row) => row.split(',')[4]), workingHoursApproved];
  };
  // Two of the ten days lie in June, 2 × 480 = 960, and eight in July, 8 × 480 = 3840. Booking the
  // leave as a whole in the month where it starts would give 4800 and nothing.
  expect(await minutes(june)).toEqual(['"960"', 960]);
  expect(await minutes(july)).toEqual(['"3840"', 3840]);

  const overview = `query Q($filter: DashboardOverviewFilter) { dashboardOverview(filter: $filter) { mostAbsent { id } } }`;
  const { mostAbsent } = await ask('olga', overview, { filter: { ...june, toTime: july.toTime } });
  // She missed one shift without leave. His two shifts during the leave mustn't count as absences,
  // or he would be ahead of her.
  expect(mostAbsent).toEqual({ id: 'erna' });
});

/**
 * Moves the end of clocked hours to the next quarter of an hour, so 15:01 becomes 15:15.
 */
const toLaterQuarter: Partial<WorkspaceSetting> = {
  timesheetAutoRound: true,
  timesheetRoundEndTimeType: 'LATER',
  timesheetRoundEndTimeIncrement: 15,
};

// Hours from 15:00 overlap the clock by one minute, which is let pass; from 14:55 it is six, which
// isn't. Rounding to 15:15 changes neither answer, although the sheet then reaches further into
// the hours by hand. An end that payroll itself set to 15:30 does count, and half an hour of
// overlap is refused.
test.each([
  ['15:00', 'APPROVED', {}, undefined],
  ['14:55', 'invalid', {}, undefined],
  ['15:00', 'APPROVED', toLaterQuarter, undefined],
  ['14:55', 'invalid', toLaterQuarter, undefined],
  // Payroll may have heard of the same hours.
  ['15:00', 'invalid', {}, '15:30'],
])(
  'hours by hand from %s are %s beside a clock that stopped at 15:01 (%j, corrected to %s)',
  async (from, result, settings, corrected) => {
    const { change, send, sheet } = openMonday(settings);
    await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '15:01'], ['FINISH', '15:02']);
    const byHand = { employeeId: 'emil', from: monday(from), to: monday('16:00'), timezone };
    const { id } = await change('emil', 'submitTimesheet', byHand);
    const { id: timesheetId } = sheet();
    if (corrected) await change('olga', 'updateTimesheet', { timesheetId, to: monday(corrected) });
    // The clocked hours are approved first, so the hours by hand are checked against a sheet that
    // is already approved.
    await change('olga', 'approveTimesheets', { timesheetIds: [timesheetId] });
    const approved = await change('olga', 'approveTimesheets', { timesheetIds: [id] }, 'state');
    // A refusal comes back as a plain string. Its first character has no state, so the expression
    // falls back to the string itself, and one comparison serves both outcomes.
    expect(approved[0]?.state ?? approved).toBe(result);
  },
);

test('two time cards for the same hours aren’t both approved', async () => {
  const { change, db, nextMorning, send } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  nextMorning();
  // Splitting off the id lets the copy get its own. With another referenceObjectId it stands for a
  // second card, and from 13:00 it shares the last two hours of the first one, which ends at
  // 15:00.
  const { id: first, ...fields } = db.Timesheet.list()[0]!;
  const { id: second } = db.Timesheet.add({ ...fields, referenceObjectId: 'other', from: monday('13:00') });
  await change('olga', 'approveTimesheets', { timesheetIds: [first] });
  expect(await change('olga', 'approveTimesheets', { timesheetIds: [second] })).toBe('invalid');
});

// Rounded to the plan, 06:58 to 15:03 is 07:00 to 15:00, just what the server had guessed
// overnight. Nothing changes, so nobody needs to be told, whether the sheet was approved or not.
test.each([
  ['approved', true],
  ['wait', false],
])('late punches are no news where rounding pays the same, for hours that %s', async (_, isApproved) => {
  const { change, nextMorning, send, sheet, told } = openMonday(toPlan);
  await send(['CLOCK_IN', '06:58']);
  nextMorning();
  if (isApproved) await change('olga', 'approveTimesheets', { timesheetIds: [sheet().id] });
  // A copy, because a record that was changed in place would otherwise be compared with itself.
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
  // Rounding has to use the plan from before the move, 07:00 to 15:00. Against tomorrow's times,
  // today's punches would lie wholly outside the shift.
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
  // This has to be a new card for the moved shift. If it were yesterday's, the punches below would
  // change the sheet of 480 instead of adding one of 360, which is 06:50 to 12:50.
  const { id } = db.TimeCard.find({ shiftId: 'shift' })!;
  const punches = [
    { timeCardId: id, punchType: 'CLOCK_IN', atTime: tomorrow('06:50') },
    { timeCardId: id, punchType: 'CLOCK_OUT', atTime: tomorrow('12:50') },
    { timeCardId: id, punchType: 'FINISH', atTime: tomorrow('12:51') },
  ];
  await change('emil', 'syncTimeCardPunches', { punches }, 'id');
  expect(sheets()).toEqual([480, 360]);
});

test('who works today, without a connection, what was moved to tomorrow is paid for today', async () => {
  const { change, company, pass, send, sheets } = openMonday();
  company.keepUp();
  const times = { startTime: '2024-10-22T07:00:00.000Z', endTime: '2024-10-22T15:00:00.000Z' };
  await change('olga', 'updateShift', { shiftId: 'shift', ...times });
  pass('2024-10-22T06:30:00.000Z');
  // They forget to clock out.
  await send(['CLOCK_IN', '07:00']);
  // No clock-out ever arrives, so the length of the planned shift, 480 minutes, is paid. The move
  // to the next day neither loses these hours nor doubles them.
  pass('2024-10-23T12:00:00.000Z');
  expect(sheets()).toEqual([480]);
});

// Pay starts at the first planned start, 07:00, in each row. It ends with the clock, but no later
// than the later of the two planned ends. Going at 16:20 with a new end of 16:00 gives 07:00 to
// 16:00, 540 minutes; going at 15:20 with the end moved forward to 14:00 is still paid to 15:00,
// 480 minutes.
test.each([
  ['by 45 minutes is paid from its first start', ['06:50', '15:00'], ['07:45', '15:45'], 480],
  ['to its very end is paid as it was worked', ['07:00', '15:00'], ['12:00', '20:00'], 480],
  ['later is paid to its new end', ['07:00', '16:20'], ['08:00', '16:00'], 540],
  ['earlier is paid to its first end', ['07:00', '15:20'], ['06:00', '14:00'], 480],
])('a shift that is moved while it is worked %s', async (_, [comes, goes], [start, end], minutes) => {
  // Plays the same day with the clock-in reaching the server either before the shift is moved or
  // only after it. With a connection the server knows that work had begun; without one it has to
  // conclude that from the time of the punch.
  async function pay(hasConnection: boolean, movedAt = '07:30') {
    const { change, pass, send, sheets } = openMonday(toPlan);
    pass(monday('06:30'));
    if (hasConnection) {
      pass(monday('07:00'));
      await send(['CLOCK_IN', comes!]);
    }
    pass(monday(movedAt));
    const times = { startTime: monday(start!), endTime: monday(end!) };
    await change('olga', 'updateShift', { shiftId: 'shift', ...times });
    if (!hasConnection) await send(['CLOCK_IN', comes!]);
    await send(['CLOCK_OUT', goes!], ['FINISH', '20:00']);
    return sheets();
  }
  // Without a connection they don't know it either when it was moved before they came.
  const paid = [await pay(true), await pay(false), await pay(false, '06:40')];
  // The pay mustn't depend on when the punches arrive, so all three runs give the same single
  // sheet.
  expect(paid).toEqual([[minutes], [minutes], [minutes]]);
});

test('a shift is paid by the hours that its phone shows, also after a correction of the time zone', async () => {
  const { ask, change, pass, send, sheet } = openMonday(toPlan);
  pass(monday('05:00'));
  // The phone reads the shift and its card before the time zone is corrected.
  await ask('emil', '{ shift(id: "shift") { timeCard { id } } }');
  await change('olga', 'updateWorkspace', { workspaceId: 'cafe', timezone: 'Europe/London' }, 'id');
  pass(monday('07:10'));
  await send(['CLOCK_IN', '07:45'], ['CLOCK_OUT', '16:10'], ['FINISH', '16:11']);
  // The correction moves the shift of 07:00 to 15:00 by one hour. The punches at 07:45 and 16:10
  // are therefore rounded to 08:00 and 16:00, and not to the old plan.
  expect(sheet()).toMatchObject({ from: monday('08:00'), to: monday('16:00') });
});

test.each([
  ['shortened', '12:00', '14:00'],
  ['moved to the evening', '17:00', '21:00'],
])(
  'a shift that is %s while it is worked on the clock of another is paid as planned before',
  async (_, ...to) => {
    const { addShift, change, db, pass, send, sheets } = openMonday(toPlan);
    // Cuts the first shift to 07:00 to 11:00, so that the second one from 12:00 to 16:00 is worked
    // on the card of the first, without a new clock-in.
    db.Shift.update('shift', { endTime: monday('11:00') });
    const shiftId = await addShift(monday('12:00'), monday('16:00'));
    await send(['CLOCK_IN', '07:00']);
    pass(monday('12:00'), monday('13:00'));
    const [startTime, endTime] = to.map(monday);
    await change('olga', 'updateShift', { shiftId, startTime, endTime });
    await send(['CLOCK_OUT', '16:05'], ['FINISH', '16:06']);
    // 07:00 to 16:00 is 540 minutes: the clock-out at 16:05 is rounded to the end that the second
    // shift had when work on it began, wherever it was moved afterwards.
    expect(sheets()).toEqual([540]);
  },
);

const breakToPlan = { ...toPlan, timesheetRoundBreakToScheduledBreakIfShorter: true };

// The plan is 07:00 to 15:00. In the first row the break at 12:00 takes 30 minutes, and the one
// from 14:00 to 17:00 takes only the 60 that lie before 15:00. In the second row the break starts
// when the plan ends, so nothing is taken off, not even the planned 30 minutes. Work from 17:00 to
// 19:00 adds nothing in either.
test.each<[what: string, settings: Partial<WorkspaceSetting>, punches: string[], minutes: number]>([
  ['less the breaks in them', toPlan, ['07:00', '12:00', '12:30', '14:00', '17:00', '19:00'], 480 - 30 - 60],
  ['whole, if there was no break in them', breakToPlan, ['07:00', '15:00', '17:00', '19:00'], 480],
])(
  'the planned hours of who comes back after their end are paid %s',
  async (_, settings, punches, minutes) => {
    const { change, db, send, sheet, sheets } = openMonday(settings);
    db.Shift.update('shift', { breakDuration: 30 });
    // Punches at even positions clock in and those at odd ones clock out, so a row needs an even
    // number of times.
    await send(
      ...punches.map((time, index) => [index % 2 ? 'CLOCK_OUT' : 'CLOCK_IN', time] as [string, string]),
    );
    await send(['FINISH', '19:01']);
    expect(sheets()).toEqual([minutes]);
    // Rounding by hand a sheet that is already rounded mustn't take the breaks off a second time.
    await change('olga', 'roundTimesheet', { timesheetId: sheet().id });
    expect(sheets()).toEqual([minutes]);
  },
);

test('who works elsewhere during a break is paid for both', async () => {
  const { change, db, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '10:00'], ['CLOCK_IN', '13:00']);
  await send(['CLOCK_OUT', '15:00'], ['FINISH', '15:01']);
  const errand = { employeeId: 'emil', from: monday('10:00'), to: monday('12:00'), timezone };
  await change('emil', 'submitTimesheet', errand, 'id');
  const timesheetIds = db.Timesheet.list().map(({ id }) => id);
  // The errand from 10:00 to 12:00 lies in the gap between 10:00 and 13:00, so it overlaps no work
  // although it lies between the first punch and the last. A refusal would be the string
  // 'invalid', whose length is 7, not 2.
  expect(await change('olga', 'approveTimesheets', { timesheetIds }, 'state')).toHaveLength(2);
  expect(sheets()).toEqual([300, 120]);
});
