/*
 * Plays out what a person is paid, and what becomes of their shifts, when a clock is left running
 * or its punches arrive late. The scenes start from Emil's shift from 07:00 to 15:00, so 480
 * minutes is that shift in full. `send` delivers punches for its card and `punch` for another one,
 * `pass` moves the time on and lets the server act, and `sheets` gives the paid minutes. The order
 * of these calls matters: a punch sent after `pass` is one that the phone had kept back, and it
 * may overturn what the server has already guessed.
 */
import type { WorkspaceSetting } from '#server/records';
import { openCafe } from '#server/testing/cafe';
import { monday, openMonday, timezone, toPlan } from '#server/testing/monday';

test('hours by hand that only touch a forgotten shift don’t take its place', async () => {
  const { change, nextMorning, send, sheets } = openMonday();
  await send(['CLOCK_IN', '07:00']);
  const before = { employeeId: 'emil', from: monday('05:00'), to: monday('07:05'), timezone };
  await change('emil', 'submitTimesheet', before, 'id');
  nextMorning();
  // From 05:00 to 07:05 is 125 minutes. The five that overlap the shift don't stop the server from
  // paying its full 480.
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
  // The card is clocked out but not finished, and at 17:00 the server still leaves it open.
  expect(db.Timesheet.list()).toEqual([]);
  clock.set(monday('18:00'));
  company.keepUp();
  // Since the person had clocked out, only the finish is added and the time until 18:00 isn't
  // paid: 08:00 to 12:00 is 240 minutes.
  expect(db.Timesheet.list()).toMatchObject([
    { to: monday('12:00'), totalDuration: 240, state: 'SUBMITTED' },
  ]);
});

test('a forgotten clock-in that comes late counts to the company’s limit, and is finished at once', async () => {
  const { clock, db, send, sheets } = openMonday({ autoClockOutAfterShiftEndTimeDuration: 60 });
  clock.set(monday('19:00'));
  await send(['CLOCK_IN', '07:00']);
  expect(db.TimeCard.get('card')?.state).toBe('FINISHED');
  // The planned end at 15:00 plus the limit of 60 gives 16:00, which is long past at 19:00. Paid
  // is 07:00 to 16:00, 540 minutes, and no `pass` is needed for it.
  expect(sheets()).toEqual([540]);
});

test.each([
  ['first', 'until they clocked in elsewhere', '17:00', [180, 420]],
  ['last', 'until they clocked in elsewhere', '17:00', [180, 420]],
  ['first', 'all their shift where that was a slip', '14:05', [480]],
  ['last', 'all their shift where that was a slip', '14:05', [480]],
])(
  'if the phone with the forgotten shift speaks %s, its person is paid %s',
  async (order, _, end, expected) => {
    // Working elsewhere from 14:00 to 17:00 gives 180 minutes and cuts the forgotten shift to
    // 07:00 to 14:00, 420. Five minutes elsewhere are too short to be paid and cut nothing, so 480
    // remains.
    const { addCard, nextMorning, punch, send, sheets } = openMonday();
    if (order === 'first') await send(['CLOCK_IN', '07:00']);
    const other = addCard();
    // If the forgotten shift was sent first, the server guesses its end here, and the other card's
    // punches must then pull that guess back. Otherwise the other card is already known when the
    // guess is made.
    nextMorning();
    await punch(other, ['CLOCK_IN', '14:00'], ['CLOCK_OUT', end], ['FINISH', end]);
    if (order === 'last') await send(['CLOCK_IN', '07:00']);
    expect(sheets().sort()).toEqual(expected);
  },
);

test('who forgot to clock out and missed the next shift isn’t paid for that, however soon the company finishes shifts', async () => {
  const { addShift, db, pass, send, sheets } = openMonday({ autoClockOutAfterShiftEndTimeDuration: 30 });
  const next = await addShift(monday('15:30'), monday('19:00'));
  await send(['CLOCK_IN', '07:00']);
  pass(...['15:30', '19:00', '19:30', '20:00'].map(monday));
  // The limit would let the clock run to 15:30, just when the next shift begins, yet pay ends at
  // the planned 15:00.
  expect(sheets()).toEqual([480]);
  expect(db.Shift.get(next)?.state).toBe('ABSENT');
});

test('who comes back on the card of the morning after a shift that they missed hasn’t worked that', async () => {
  const { addShift, db, pass, send, sheets } = openMonday();
  const missed = await addShift(monday('15:30'), monday('19:00'));
  // The gap from 15:00 to 20:00 covers the whole missed shift, so coming back on the same card
  // doesn't count as attending it. Paid are 480 and 120 minutes.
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
  async (_, [comes = '', goes = '', finishes = ''], back, minutes) => {
    // In the first case the evening's card holds 14:35 to 14:56, 21 minutes. The morning's card
    // holds 07:00 to 14:10, 430, and then 14:58 to the evening's end at 23:00, 482. The second
    // case moves the change of cards past 15:00, which gives 26 and 477.
    const { addShift, db, pass, punch, send, sheets } = openMonday();
    const shiftId = await addShift(monday('15:00'), monday('23:00'));
    await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '14:10']);
    pass(monday('14:35'));
    // The evening's card is there only once `pass` has let the server make it.
    const { id } = db.TimeCard.find({ shiftId })!;
    await punch(id, ['CLOCK_IN', comes], ['CLOCK_OUT', goes], ['FINISH', finishes]);
    await send(['CLOCK_IN', back]);
    pass('2024-10-22T12:00:00.000Z');
    expect(sheets()).toEqual(minutes);
  },
);

test('whose clock the server stops is told the times once, also if their phone has kept a break', async () => {
  const { nextMorning, send, told } = openMonday();
  await send(['CLOCK_IN', '07:00'], ['CLOCK_OUT', '11:00']);
  nextMorning();
  // Someone who had already clocked out gets no message, because only the finish was added for
  // them.
  expect(told('You were clocked out automatically')).toBe(0);
  // This late punch sets the clock going again, so the server now has to guess an end and tells
  // them.
  await send(['CLOCK_IN', '11:30']);
  await send(['CLOCK_OUT', '13:00'], ['CLOCK_IN', '13:30']);
  // The punches of 13:00 and 13:30 make the server stop the clock once more, but the comment left
  // on the timesheet the first time holds back a second message.
  expect(told('You were clocked out automatically')).toBe(1);
  expect(told('9:00 AM – 5:00 PM')).toBe(1);
});

/** Emil's evening from 15 to 23 o'clock follows. He clocks in to the first shift, and doesn't clock out. */
async function openEvening(start: string, settings: Partial<WorkspaceSetting>, until = '22:55') {
  const cafe = openMonday(settings);
  const { addShift, db, pass, send } = cafe;
  const shiftId = await addShift(monday('15:00'), monday('23:00'));
  pass(monday(start));
  await send(['CLOCK_IN', start]);
  // Comparing the times as text works because they all have two-digit hours. A smaller `until`
  // leaves the scene earlier, so that a test can change something in the middle of the evening.
  pass(...['15:30', '16:00', '18:00', '21:00', '22:55'].filter((time) => time <= until).map(monday));
  return { ...cafe, evening: db.TimeCard.find({ shiftId })! };
}

test.each([60, 720])(
  'who works the evening on the card of the shift before clocks out of that one, and is paid, limit %i',
  async (limit) => {
    // With a limit of 60 the first shift's clock would be due at 16:00, but it has to survive
    // until 23:03 because its person is working the evening on it.
    const { db, evening, pass, punch, send, sheets } = await openEvening('14:51', {
      autoClockOutAfterShiftEndTimeDuration: limit,
    });
    // While one clock is running, a clock-in on the evening's own card is refused.
    expect(await punch(evening.id, ['CLOCK_IN', '22:55'])).toBe('invalid_action');
    pass(monday('23:03'));
    expect(db.Shift.list({ state: 'ON_SHIFT' })).toHaveLength(1);
    await send(['CLOCK_OUT', '23:03'], ['FINISH', '23:04']);
    // One clock-out settles both shifts. Paid is 14:51 to 23:03, 492 minutes, without any rounding
    // to the plan.
    expect(db.Shift.list({ state: 'FINISHED' })).toHaveLength(2);
    pass('2024-10-22T12:00:00.000Z');
    expect(sheets()).toEqual([492]);
  },
);

test('who is archived while they work the evening on the card of the morning is paid until then, and payroll is told', async () => {
  const { change, db, pass, sheet, sheets, told } = await openEvening('07:00', {});
  pass(monday('22:00'));
  await change('olga', 'archiveMember', { userId: 'emil' }, '');
  // The clock stops at the moment of archiving: 07:00 to 22:00 is 900 minutes.
  expect(sheets()).toEqual([900]);
  const [comment] = db.Comment.list({ commentableId: sheet().id }).slice(-1);
  // The exact text matters: the end is known here, so the comment must not add that they may have
  // worked longer.
  expect(comment?.content).toBe('Clocked out automatically');
  expect(told('You were clocked out')).toBe(0);
});

test.each([
  ['on the lunch’s card', '14:51', '23:03', 489, 'FINISHED'],
  ['and all day', '07:00', '23:03', 960, 'FINISHED'],
  ['not, but has only gone late', '07:00', '15:40', 480, 'ABSENT'],
])('who has worked the evening %s is paid to its planned end', async (_, start, end, minutes, state) => {
  // Only the end is moved to the plan. From 14:51 to 23:00 is 489 minutes and from 07:00 to 23:00
  // is 960, while leaving at 15:40 falls back to 15:00 and 480, as the evening wasn't worked.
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
    // A limit of 720 minutes ends at 03:00 when counted from 15:00 and at 11:00 when counted from
    // 23:00, so these times lie on both sides of either.
    pass(...['02:59', '03:00', '05:00', '12:00'].map((time) => `2024-10-22T${time}:00.000Z`));
    expect(sheets()).toEqual([minutes]);
    const asks = db.Comment.list(({ content }) => content.includes('may have worked longer'));
    // Whoever came at 07:00 may have stayed for the evening too, which the server can't tell, so
    // payroll is asked once. Whoever came at 14:51 is taken to have worked the evening, and
    // nothing is asked.
    expect(asks).toHaveLength(minutes === 480 ? 1 : 0);
  },
);

test('who also worked the evening, as payroll has found out, keeps it when their hours are rounded', async () => {
  const rounding = { ...toPlan, timesheetAutoRound: false };
  const { change, pass, sheet, sheets } = await openEvening('07:00', rounding);
  pass('2024-10-22T12:00:00.000Z');
  const timesheetId = sheet().id;
  // Payroll's correction shows that the evening was worked, so rounding goes from 23:10 to the
  // evening's end at 23:00, giving 960, and not back to 15:00.
  await change('olga', 'updateTimesheet', { timesheetId, to: monday('23:10') });
  await change('olga', 'roundTimesheet', { timesheetId });
  expect(sheets()).toEqual([960]);
});

/** What everybody sees of Emil's evening from 17 to 23 o'clock, while his phone sends these punches for the shift before. */
test.each<[string, Record<string, string>, Record<string, string>]>([
  [
    'works on',
    { '07:00': 'CLOCK_IN', '23:03': 'CLOCK_OUT', '23:04': 'FINISH' },
    { '17:10': 'READY', '22:00': 'READY', '23:02': 'READY', '23:04': 'FINISHED' },
  ],
  [
    'takes a break in it',
    {
      '07:00': 'CLOCK_IN',
      '19:00': 'CLOCK_OUT',
      '19:30': 'CLOCK_IN',
      '23:03': 'CLOCK_OUT',
      '23:04': 'FINISH',
    },
    { '19:10': 'READY', '23:04': 'FINISHED' },
  ],
  [
    'clocks out at the end of the first and doesn’t come',
    { '07:00': 'CLOCK_IN', '15:00': 'CLOCK_OUT', '15:01': 'FINISH' },
    { '17:04': 'READY', '17:05': 'LATE', '22:59': 'LATE', '23:00': 'ABSENT' },
  ],
  [
    'leaves the first late and doesn’t come back',
    { '07:00': 'CLOCK_IN', '17:20': 'CLOCK_OUT', '17:21': 'FINISH' },
    { '17:15': 'READY', '17:24': 'READY', '17:25': 'LATE', '23:00': 'ABSENT' },
  ],
  [
    'has left early, and may come again',
    { '07:00': 'CLOCK_IN', '20:00': 'CLOCK_OUT', '20:01': 'FINISH' },
    { '20:10': 'READY', '23:00': 'FINISHED' },
  ],
])(
  'nobody is late, or missed, for what they may be working on another clock: who %s',
  async (_, punches, states) => {
    const { addShift, db, pass, send } = openMonday();
    const shiftId = await addShift(monday('17:00'), monday('23:00'));
    const seen: Record<string, string | undefined> = {};
    // The times of both maps are walked once each in order. At each one the server acts first,
    // then the punch arrives and the state is read last, so the state at 23:04 already reflects
    // the finish sent at 23:04.
    for (const time of [...new Set([...Object.keys(punches), ...Object.keys(states)])].sort()) {
      pass(monday(time));
      if (punches[time]) await send([punches[time], time]);
      if (states[time]) seen[time] = db.Shift.get(shiftId)?.state;
    }
    // Lateness shows five minutes after the start, at 17:05, or five minutes after leaving the
    // other clock: out at 17:20 means late at 17:25. Someone who worked until 20:00 has attended,
    // so their evening ends as finished.
    expect(seen).toEqual(states);
  },
);

test('whether somebody was there for the next shift is settled by their own punches, however late they come', async () => {
  const { addShift, db, pass, send } = openMonday();
  const shiftId = await addShift(monday('17:00'), monday('23:00'));
  const state = () => db.Shift.get(shiftId)?.state;
  await send(['CLOCK_IN', '07:00']);
  pass(monday('23:30'), '2024-10-22T04:59:00.000Z');
  expect(state()).toBe('READY');
  // Without a clock-out the evening stays undecided through 04:59 and counts as missed from 05:00
  // on. The second time shows that this holds while nothing new arrives.
  for (const time of ['05:00', '11:00']) {
    pass(`2024-10-22T${time}:00.000Z`);
    expect(state()).toBe('ABSENT');
  }
  // A clock-out at 23:05 proves that they were there from 17:00 to 23:00, and overturns the
  // absence.
  await send(['CLOCK_OUT', '23:05']);
  expect(state()).toBe('FINISHED');
  // These punches fall before the one already sent. They open a gap from 15:00 to 23:01 that
  // covers the whole evening, so it is missed after all.
  await send(['CLOCK_OUT', '15:00'], ['CLOCK_IN', '23:01']);
  expect(state()).toBe('ABSENT');
});

test('who seemed to work the evening has missed it when their phone tells that they had left before', async () => {
  const { db, evening, pass, send } = await openEvening('14:51', {});
  const state = () => db.Shift.get(evening.shiftId)?.state;
  pass('2024-10-22T12:00:00.000Z');
  expect(state()).toBe('FINISHED');
  // Leaving at 14:58 is two minutes before the evening begins, so the attendance that the server
  // had assumed is taken back.
  await send(['CLOCK_OUT', '14:58'], ['FINISH', '14:59']);
  expect(state()).toBe('ABSENT');
});

test('who goes from one clock to the next during the second shift isn’t late for it', async () => {
  const { addShift, db, pass, punch, send } = openMonday();
  const shiftId = await addShift(monday('15:00'), monday('23:00'));
  await send(['CLOCK_IN', '07:00']);
  pass(monday('15:20'));
  await send(['CLOCK_OUT', '15:20'], ['FINISH', '15:21']);
  const { id: timeCardId } = db.TimeCard.find({ shiftId })!;
  // They clock in 22 minutes after the evening's start, but were on the other clock until 15:20,
  // so no lateness is noted.
  await punch(timeCardId, ['CLOCK_IN', '15:22']);
  expect(db.TimeCardPunch.find({ timeCardId })?.warnings).toEqual([]);
});

test('who came late stays so, also if they worked elsewhere in their break', async () => {
  const { addCard, db, punch, send } = openMonday();
  await send(['CLOCK_IN', '07:20'], ['CLOCK_OUT', '10:00']);
  await punch(addCard(), ['CLOCK_IN', '10:05'], ['CLOCK_OUT', '10:30'], ['FINISH', '10:31']);
  await send(['CLOCK_IN', '10:40']);
  const [first] = db.TimeCardPunch.list({ timeCardId: 'card' });
  // The warning measures 07:00 to 07:20. Work elsewhere at 10:05 came after that and must not
  // excuse it when the card is worked out again.
  expect(first?.warnings).toEqual([{ type: 'LATE_CLOCKED_IN', value: 20 }]);
});

test('who works a shift on a clock without one isn’t late for it, but for tomorrow’s, if they forget that clock', async () => {
  const { addShift, change, db, pass, punch } = openMonday();
  const shiftId = await addShift(monday('17:00'), monday('23:00'));
  pass(monday('15:30'));
  const { id } = await change('emil', 'createTimeCard', { timezone });
  await punch(id, ['CLOCK_IN', '15:30']);
  const tomorrow = await addShift('2024-10-22T07:00:00.000Z', '2024-10-22T15:00:00.000Z');
  pass(monday('18:00'), '2024-10-22T07:10:00.000Z');
  // The running clock began at 15:30 and may cover the evening, which therefore stays open. It
  // doesn't excuse them from tomorrow's shift, which is ten minutes old by now.
  expect([shiftId, tomorrow].map((each) => db.Shift.get(each)?.state)).toEqual(['READY', 'LATE']);
  await punch(id, ['CLOCK_OUT', '23:10']);
  await punch(id, ['FINISH', '23:11']);
  expect(db.Shift.get(shiftId)?.state).toBe('FINISHED');
  // From 15:30 to 23:10 is 460 minutes.
  expect(db.Timesheet.list({ employeeId: 'emil' })).toMatchObject([{ totalDuration: 460 }]);
});

test.each([
  ['given away', 'updateShift', { assigneeId: 'erna' }],
  [
    'moved to another day',
    'updateShift',
    { startTime: '2024-10-24T15:00:00.000Z', endTime: '2024-10-24T23:00:00.000Z' },
  ],
  ['deleted', 'destroyShift', {}],
])(
  'who works the evening on the clock of the shift before is paid for it, also if it is %s meanwhile',
  async (_, name, input) => {
    // The scene stops at 18:00, so the shift is changed while Emil is already working it on the
    // morning's clock.
    const { change, db, evening, pass, send, sheets } = await openEvening('07:00', toPlan, '18:00');
    await change('olga', name, { shiftId: evening.shiftId, ...input }, 'id');
    pass(...['21:00', '22:00', '23:03'].map(monday));
    // The first shift's clock must go on running although the plan that had kept it open is no
    // longer his for that evening.
    expect(db.Shift.get('shift')?.state).toBe('ON_SHIFT');
    await send(['CLOCK_OUT', '23:03'], ['FINISH', '23:04']);
    // Pay still ends at the evening's former end, 23:00, and not at 15:00: 960 minutes.
    expect(sheets()).toEqual([960]);
  },
);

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
  // It is ten minutes before the third shift. Counted from 15:00, a limit of 720 lasts until
  // 03:00, so a clock left behind must not block this clock-in merely because its limit hasn't run
  // out.
  pass(monday('16:00'), monday('23:00'), now);
  const { id: timeCardId } = db.TimeCard.find({ shiftId })!;
  const punch = { timeCardId, punchType: 'CLOCK_IN', atTime: now };
  // A list with one entry means that the punch was taken, where a refusal would give an error
  // instead.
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
    // The shift changes hands or goes before the phone's punch arrives, so the server hears of
    // work on a plan that is no longer Emil's.
    await change('olga', name, { shiftId: 'shift', ...input }, 'id');
    await send(['CLOCK_IN', '07:05']);
    nextMorning();
    // The former plan still sets the end: 07:05 to 15:00 is 475 minutes.
    expect(sheets()).toEqual([475]);
  },
);
