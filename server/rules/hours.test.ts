/*
 * Plays whole stories of working hours, leave and availability against a sample café, from the
 * request to the stored records. Each test opens its own café at a fixed time, so none depends on
 * another. `change` runs a mutation and `ask` a query as the named person; a refused mutation
 * returns its code as a value, which the tests compare directly. Where time matters, the test
 * moves the clock itself. The rounding test is the exception: it calls `rounded` without any
 * request.
 */
import { openCafe } from '#server/testing/cafe';
import { rounded } from './timesheetRounding';
import type { Break } from './timesheets';

/**
 * Nine in the morning in Berlin, which is two hours ahead of UTC until summer time ends on 27
 * October 2024. Later dates in these tests are one hour ahead.
 */
const monday = '2024-10-21T07:00:00.000Z';
const timezone = 'Europe/Berlin';
const weekly = 'FREQ=WEEKLY;INTERVAL=1';

test('a repeated request makes no second card, and brings none back that is in use', async () => {
  const { change, db } = openCafe(monday);
  // The same `clientMutationId` in both calls is what makes the second one a repetition.
  const request = { timezone, clientMutationId: 'key' };
  const { id: timeCardId } = await change('emil', 'createTimeCard', request);
  // Counted after the first request, so a second card would show as one more.
  const count = db.TimeCard.list().length;
  expect(await change('emil', 'createTimeCard', request)).toMatchObject({ id: timeCardId });
  expect(db.TimeCard.list()).toHaveLength(count);
  const punches = [{ timeCardId, punchType: 'CLOCK_IN', atTime: monday }];
  await change('emil', 'syncTimeCardPunches', { punches }, 'id');
  // Once the card has a punch, the repeated request is refused instead of returning the card.
  expect(await change('emil', 'createTimeCard', request)).toBe('invalid_action');
});

test('people are told of hours that others change, give to them or take from them, but not of drafts', async () => {
  const { change, company } = openCafe(monday);
  const hours = { from: monday, to: '2024-10-21T15:00:00.000Z', timezone };
  // Creating, changing and deleting this draft must leave no message, which the complete lists at
  // the end prove.
  const draft = await change('olga', 'draftTimesheet', { employeeId: 'emil', ...hours });
  await change('olga', 'updateTimesheet', { timesheetId: draft.id, to: '2024-10-21T14:00:00.000Z' });
  await change('olga', 'destroyTimesheet', { timesheetId: draft.id }, 'id');
  const { id: timesheetId } = await change('olga', 'submitTimesheet', { employeeId: 'emil', ...hours });
  await change('olga', 'updateTimesheet', { timesheetId, to: '2024-10-21T14:00:00.000Z' });
  // One change with two messages: for Emil the hours are deleted, for Erna they are newly entered.
  // The deletion after it reaches only Erna.
  await change('olga', 'updateTimesheet', { timesheetId, employeeId: 'erna' });
  await change('olga', 'destroyTimesheet', { timesheetId }, 'id');
  const told = (userId: string) =>
    company.db.Message.list({ kind: 'push', userId }).map(({ subject }) => subject);
  expect(told('emil')).toEqual([
    'Your timesheet was approved',
    'Your timesheet was changed',
    'Your timesheet was deleted',
  ]);
  expect(told('erna')).toEqual(['A timesheet was entered for you', 'Your timesheet was deleted']);
});

test('whoever has withdrawn hours that payroll entered hears when payroll deletes them', async () => {
  const { change, company, db } = openCafe(monday);
  const { id: roleId } = db.Role.add({ code: 'PAYROLL_ADMIN', name: 'Payroll', description: null });
  // Makes Erna payroll, so that she may enter and delete hours of Emil's.
  db.RolesUser.add({ roleId, userId: 'erna', managingSchedules: null });
  const hours = { employeeId: 'emil', from: monday, to: '2024-10-21T15:00:00.000Z', timezone };
  const { id: timesheetId } = await change('erna', 'submitTimesheet', hours);
  await change('emil', 'withdrawTimesheet', { timesheetId });
  await change('erna', 'destroyTimesheet', { timesheetId }, 'id');
  const told = company.db.Message.list({ kind: 'push', userId: 'emil' });
  // The list is complete: neither Erna's entry nor Emil's own withdrawal sends him a push message.
  expect(told.map(({ subject }) => subject)).toEqual(['Your timesheet was deleted']);
});

test('a finished card makes a timesheet; owners need no approval, others wait for payroll', async () => {
  const { ask, change, clock, db } = openCafe(monday);
  const punch = (punchType: string, time: string) => ({
    timeCardId: 'card',
    punchType,
    atTime: `2024-10-21T${time}:00.000Z`,
  });
  // Half past three is later than the last punch, so the whole day lies in the past when it is
  // sent.
  clock.set('2024-10-21T15:30:00.000Z');
  const punches = [
    punch('CLOCK_IN', '07:00'),
    punch('CLOCK_OUT', '11:00'),
    punch('CLOCK_IN', '11:45'),
    punch('CLOCK_OUT', '15:00'),
    punch('FINISH', '15:01'),
  ];
  // Only the first punch, which leaves the card running; a second card is refused as long as it
  // does.
  await change('emil', 'syncTimeCardPunches', { punches: punches.slice(0, 1) }, 'id');
  expect(await change('emil', 'createTimeCard', { timezone })).toBe('invalid_action');
  // Sends the first punch once more along with the rest. The total below shows that it isn't
  // counted twice.
  await change('emil', 'syncTimeCardPunches', { punches }, 'id');
  expect(await change('emil', 'createTimeCard', { timezone })).toMatchObject({ id: expect.any(String) });
  const fields = `id state totalDuration unpaidBreaks { ... on TimesheetPunchBreak { id duration } ... on TimesheetManualBreak { duration } }`;
  const byShift = `{ timesheetByReferenceObject(referenceObjectType: SHIFT, referenceObjectId: "shift") { ${fields} } }`;
  const sheet = await ask('emil', byShift);
  // From 07:00 to 15:00 are 480 minutes, less the break from 11:00 to 11:45: 435. The FINISH at
  // 15:01 adds no minute.
  expect(sheet).toMatchObject({ state: 'SUBMITTED', totalDuration: 435, unpaidBreaks: [{ duration: 45 }] });
  expect(await ask('erna', byShift)).toBeNull();

  const timesheetId = sheet.id;
  expect(await change('emil', 'approveTimesheets', { timesheetIds: [timesheetId] })).toBe('not_authorized');
  await change('olga', 'rejectTimesheet', { timesheetId });
  // The recorded break is removed and one of 60 minutes takes its place, so 480 - 60 = 420 remain.
  const breaks = [{ id: sheet.unpaidBreaks[0].id, duration: 45, _destroy: true }, { duration: 60 }];
  const again = await change('emil', 'resubmitTimesheet', { timesheetId, breaks }, fields);
  expect(again).toMatchObject({ state: 'SUBMITTED', totalDuration: 420, unpaidBreaks: [{ duration: 60 }] });
  // A break of 999 minutes is longer than the 480 minutes it would be taken from.
  expect(await change('olga', 'updateTimesheet', { timesheetId, breaks: [{ duration: 999 }] })).toBe(
    'invalid',
  );
  await change('olga', 'approveTimesheets', { timesheetIds: [timesheetId] });
  const comments = db.Comment.list({ commentableId: timesheetId });
  // The first word of each comment tells the step. Emil's refused approval and the refused change
  // of the break have left none.
  expect(comments.map(({ content }) => content.split(' ')[0])).toEqual([
    'Submitted',
    'Rejected',
    'Resubmitted',
    'Approved',
  ]);
  // The third comment belongs to the resubmission: 435 minutes are 7h 15m, and 420 are 7h 0m.
  expect(comments[2]?.data?.at(-1)).toEqual({ field: 'Total duration', before: '7h 15m', after: '7h 0m' });

  const own = { employeeId: 'olga', from: monday, to: '2024-10-21T09:00:00.000Z', timezone };
  expect((await change('olga', 'submitTimesheet', own)).state).toBe('APPROVED');
});

test('the approved hours of an owner who forgot to clock out follow the real punches', async () => {
  const { change, company, clock, db } = openCafe(monday);
  // The café's ready-made shift and card are Emil's in the other tests; both have to move to Olga,
  // whose hours need no approval.
  db.Shift.update('shift', { assigneeId: 'olga' });
  db.TimeCard.update('card', { creatorId: 'olga' });
  const send = (punchType: string, atTime: string) =>
    change('olga', 'syncTimeCardPunches', { punches: [{ timeCardId: 'card', punchType, atTime }] }, 'id');
  await send('CLOCK_IN', monday);
  clock.set('2024-10-22T04:00:00.000Z');
  company.keepUp();
  // A function, because the timesheet has to be looked up afresh after each step.
  const sheet = () => db.Timesheet.find({ referenceObjectId: 'card' });
  // By now 21 hours have passed since the clock-in, but the timesheet holds 480 minutes, as from
  // 07:00 to 15:00.
  expect(sheet()).toMatchObject({ state: 'APPROVED', totalDuration: 480 });
  await send('CLOCK_OUT', '2024-10-21T12:00:00.000Z');
  await send('FINISH', '2024-10-21T12:01:00.000Z');
  // The late punches replace the assumed end: 07:00 to 12:00 are 300 minutes. The sheet ends at
  // the clock-out, not at the FINISH a minute later, and stays approved.
  expect(sheet()).toMatchObject({ state: 'APPROVED', totalDuration: 300, to: '2024-10-21T12:00:00.000Z' });
});

test('who leaves while clocked in gets their hours until then, with a shift or without', async () => {
  const { change, clock, db } = openCafe(monday);
  // Erna's card is made without a shift, while Emil's `card` belongs to one.
  const { id: timeCardId } = await change('erna', 'createTimeCard', { timezone });
  for (const [person, id] of [
    ['emil', 'card'],
    ['erna', timeCardId],
  ]) {
    const punches = [{ timeCardId: id, punchType: 'CLOCK_IN', atTime: monday }];
    await change(person, 'syncTimeCardPunches', { punches }, 'id');
  }
  // Three and a half hours after the clock-in, which gives the 210 minutes expected below.
  clock.set('2024-10-21T10:30:00.000Z');
  for (const userId of ['emil', 'erna']) await change('olga', 'archiveMember', { userId }, '');
  for (const referenceObjectId of ['card', timeCardId]) {
    expect(db.TimeCard.get(referenceObjectId)?.state).toBe('FINISHED');
    expect(db.Timesheet.find({ referenceObjectId })).toMatchObject({
      state: 'SUBMITTED',
      totalDuration: 210,
    });
  }
  expect(db.Shift.get('shift')?.state).toBe('FINISHED');
});

test('rounding goes to the planned times first, then to the increments', () => {
  const { db, company } = openCafe(monday);
  const settings = company.db.Workspace.get('cafe')?.settings;
  const shift = db.Shift.get('shift');
  // Also narrows both types, so that the code below needs no further checks for missing records.
  if (!settings || !shift) throw new Error('The café is gone');
  const pause: Break = { id: 'a', __typename: 'TimesheetManualBreak', duration: 17, note: null };
  // Eight minutes before the planned start and seven after the planned end, with a break of 17
  // minutes: each value leaves room for rounding.
  const times = {
    from: '2024-10-21T06:52:00.000Z',
    to: '2024-10-21T15:07:00.000Z',
    timezone,
    breaks: [pause],
  };
  const round = (rules: Partial<typeof settings>) => {
    const result = rounded(times, shift, { ...settings, ...rules });
    // Characters 11 to 15 of an ISO time are its hours and minutes, here in UTC.
    return [result.from.slice(11, 16), result.to.slice(11, 16), result.breaks[0]?.duration];
  };
  expect(round({})).toEqual(['06:52', '15:07', 17]);
  // Quarter hours downwards turn 06:52 into 06:45, the nearest ten minutes turn 15:07 into 15:10,
  // and steps of five upwards turn 17 into 20.
  expect(
    round({
      timesheetRoundStartTimeType: 'EARLIER',
      timesheetRoundStartTimeIncrement: 15,
      timesheetRoundEndTimeType: 'CLOSER',
      timesheetRoundEndTimeIncrement: 10,
      timesheetRoundBreakType: 'LONGER',
      timesheetRoundBreakIncrement: 5,
    }),
  ).toEqual(['06:45', '15:10', 20]);
  // Without increments the planned values show unchanged: the start moves forward to 07:00, the
  // end back to 15:00, and the shorter break grows to the planned 30 minutes.
  expect(
    round({
      timesheetRoundStartTimeToScheduledTimeIfEarlier: true,
      timesheetRoundEndTimeToScheduledTimeIfAfter: true,
      timesheetRoundBreakToScheduledBreakIfShorter: true,
    }),
  ).toEqual(['07:00', '15:00', 30]);
});

test('leave is approved by the one who was asked, and paid leave counts as time worked', async () => {
  const { ask, change, db } = openCafe(monday);
  const { id: leaveCategoryId } = db.LeaveCategory.add({
    name: 'Vacation',
    paidLeave: true,
    unpaidLeave: true,
    enabled: true,
  });
  // Midnight in Berlin at the start of 31 October, as winter time is one hour ahead of UTC.
  const days = [{ date: '2024-10-30T23:00:00.000Z', minutes: 480 }];
  const times = {
    from: '2024-10-31T08:00:00.000Z',
    to: '2024-10-31T16:00:00.000Z',
    allDay: true,
    days,
    timezone,
  };
  const input = { employeeId: 'emil', approverId: 'olga', leaveCategoryId, paid: true, ...times };
  // Erna can't be named as the approver, nor may she ask for leave in Emil's name.
  expect(await change('emil', 'submitLeave', { ...input, approverId: 'erna' })).toBe('invalid');
  expect(await change('erna', 'submitLeave', input)).toBe('not_authorized');
  const day = (date: string, minutes = 480) => ({ date: `2024-10-${date}:00:00.000Z`, minutes });
  // Two times on the same Berlin day; 23:00 on the 30th, a day too early; and midnight at the
  // start of 1 November, a day too late.
  const [twice, before, after] = [[day('31T08'), day('31T09')], [day('30T22')], [day('31T23')]];
  // The last case has the right day but 1441 minutes, one more than a day has.
  for (const wrong of [twice, before, after, [day('31T08', 1441)]]) {
    expect(await change('emil', 'submitLeave', { ...input, days: wrong })).toBe('invalid');
  }
  const { id } = await change('emil', 'submitLeave', input);
  expect(await change('olga', 'updateLeave', { leaveId: id, days: twice })).toBe('invalid');

  // A day asked for as a calendar day is that day on the request's own clock.
  const count = (day: string) =>
    ask(
      'olga',
      `{ leaveRequests(filter: { fromTime: "${day}T00:00:00.000Z", toTime: "${day}T23:59:59.999Z" }) { totalCount } }`,
    );
  // The leave's day is stored as 23:00 UTC on the 30th. Read as UTC, the first filter would find
  // it; read on Berlin's clock, only the second does.
  expect([(await count('2024-10-30')).totalCount, (await count('2024-10-31')).totalCount]).toEqual([0, 1]);

  expect(await change('emil', 'approveLeaves', { leaveIds: [id] })).toBe('not_authorized');
  // Searches the chat messages as text, so it finds the request to approve wherever it sits inside
  // a message.
  const asksToApprove = () => JSON.stringify(db.ChatMessage.list()).includes('approve_leave');
  expect(asksToApprove()).toBe(true);
  await change('olga', 'approveLeaves', { leaveIds: [id] });
  expect(asksToApprove()).toBe(false);
  expect(db.Timesheet.find({ referenceObjectId: id })).toMatchObject({
    state: 'APPROVED',
    totalDuration: 480,
  });
  // Two hours of the day are paid as two hours, although the request still names eight.
  await change('olga', 'updateLeave', { leaveId: id, allDay: false, to: '2024-10-31T10:00:00.000Z' });
  // From 08:00 to 10:00 are 120 minutes.
  expect(db.Timesheet.find({ referenceObjectId: id })).toMatchObject({ totalDuration: 120 });
  await change('emil', 'cancelLeave', { leaveId: id });
  // Cancelling the leave takes its timesheet away, approved or not.
  expect(db.Timesheet.find({ referenceObjectId: id })).toBeUndefined();
  expect((await change('olga', 'submitLeave', { ...input, employeeId: 'olga' })).state).toBe('APPROVED');
});

test('a repeated availability is changed once, from a day on, or as a whole', async () => {
  const { ask, change } = openCafe(monday);
  // Four weeks, and so four Tuesdays: 22 and 29 October, 5 and 12 November.
  const list = `{ availabilities(filter: { original: false, fromTime: "2024-10-21T00:00:00.000Z", toTime: "2024-11-17T23:59:59.999Z" }) { edges { node { id from } } } }`;
  const entries = async () => (await ask('emil', list)).edges.map(({ node }: { node: object }) => node);
  const starts = async () => (await entries()).map(({ from }: { from: string }) => from.slice(5, 16));
  const first = {
    type: 'UNAVAILABILITY',
    allDay: false,
    from: '2024-10-22T08:00:00.000Z',
    to: '2024-10-22T10:00:00.000Z',
    timezone,
  };
  await change('emil', 'createAvailability', { ...first, recurrenceRule: weekly }, 'id');
  // Ten o'clock in Berlin each time. In UTC that is 08:00 in summer time and 09:00 from 29 October
  // on.
  expect(await starts()).toEqual(['10-22T08:00', '10-29T09:00', '11-05T09:00', '11-12T09:00']);

  const shown = await entries();
  // Listing again gives the same ids, which the later changes rely on to name a single occurrence.
  expect(await entries()).toEqual(shown);
  const move = (index: number, from: string, to: string, recurrenceEditType: string) =>
    change(
      'emil',
      'updateAvailability',
      { availabilityId: shown[index].id, from, to, recurrenceRule: weekly, recurrenceEditType },
      'id from',
    );
  const moved = await move(1, '2024-10-29T11:00:00.000Z', '2024-10-29T12:00:00.000Z', 'THIS');
  expect(moved).toEqual({ id: shown[1].id, from: '2024-10-29T11:00:00.000Z' });
  // Only the second entry has moved; its neighbours keep their times.
  expect(await starts()).toEqual(['10-22T08:00', '10-29T11:00', '11-05T09:00', '11-12T09:00']);
  await move(2, '2024-11-05T13:00:00.000Z', '2024-11-05T14:00:00.000Z', 'ALL');
  // The third entry went from 09:00 to 13:00, so the series moves by four hours and its first
  // entry from 08:00 to 12:00. The one moved by itself stays at 11:00.
  expect(await starts()).toEqual(['10-22T12:00', '10-29T11:00', '11-05T13:00', '11-12T13:00']);
  const following = { availabilityId: shown[2].id, recurrenceEditType: 'THIS_AND_FOLLOWING' };
  await change('emil', 'destroyAvailability', following, 'id');
  // The cut falls before 5 November and leaves the two entries ahead of it, the moved one
  // included.
  expect(await starts()).toEqual(['10-22T12:00', '10-29T11:00']);
  expect(await change('erna', 'destroyAvailability', { availabilityId: shown[0].id }, 'id')).toBe(
    'record_not_found',
  );
});

test('what was taken out of a repeated availability stays out, however the rest is moved', async () => {
  const { ask, change } = openCafe(monday);
  // Reaches well past the last occurrence, so it is the rule that ends the list and not the
  // filter.
  const list = `{ availabilities(filter: { original: false, fromTime: "2024-10-21T00:00:00.000Z", toTime: "2025-01-31T23:59:59.999Z" }) { edges { node { id from } } } }`;
  const entries = async (): Promise<{ id: string; from: string }[]> =>
    (await ask('emil', list)).edges.map(({ node }: { node: object }) => node);
  const days = async () => (await entries()).map(({ from }) => from.slice(5, 13));
  // Six Tuesdays, from 22 October to 26 November.
  const recurrenceRule = 'FREQ=WEEKLY;BYDAY=TU;COUNT=6';
  const hours = { from: '2024-10-22T08:00:00.000Z', to: '2024-10-22T10:00:00.000Z' };
  const first = { type: 'UNAVAILABILITY', allDay: false, timezone, recurrenceRule, ...hours };
  await change('emil', 'createAvailability', first, 'id');
  const shown = await entries();
  // These ids come from the first listing and must go on working after the series has been split
  // and moved.
  const id = (index: number) => shown[index]?.id;

  // Index 4 is the fifth occurrence, on 19 November.
  await change('emil', 'destroyAvailability', { availabilityId: id(4), recurrenceEditType: 'THIS' }, 'id');
  expect(await ask('emil', 'query Q($id: ID!) { availability(id: $id) { id } }', { id: id(4) })).toBeNull();
  // From the third on, a day earlier: the fifth is still missing, and the sixth is the last.
  const earlier = { from: '2024-11-04T09:00:00.000Z', to: '2024-11-04T11:00:00.000Z', recurrenceRule };
  // Index 2 is 5 November; the new times put it on Monday, 4 November.
  const following = { availabilityId: id(2), recurrenceEditType: 'THIS_AND_FOLLOWING' };
  await change('emil', 'updateAvailability', { ...following, ...earlier }, 'id');
  expect(await days()).toEqual(['10-22T08', '10-29T09', '11-04T09', '11-11T09', '11-25T09']);
  // Both rules say what is left of them.
  const ruleOf = async (index: number) => {
    const query = 'query Q($id: ID!) { availability(id: $id) { recurrence { rrule } } }';
    return (await ask('emil', query, { id: id(index) })).recurrence.rrule;
  };
  // One second before midnight in Berlin, at the end of 4 November: the first part stops just
  // before the old third occurrence.
  const endsBefore = 'FREQ=WEEKLY;BYDAY=TU;UNTIL=20241104T225959Z';
  // Two of six occurrences stay in the first part, so four are left for the second. The one taken
  // out still counts among them. The rule was sent with TU but follows the new start to MO.
  expect([await ruleOf(0), await ruleOf(2)]).toEqual([endsBefore, 'FREQ=WEEKLY;BYDAY=MO;COUNT=4']);
  // The first ones two hours earlier: what was cut off doesn't come back.
  const all = { availabilityId: id(0), recurrenceEditType: 'ALL', recurrenceRule: endsBefore };
  await change('emil', 'updateAvailability', { ...all, from: '2024-10-22T06:00:00.000Z' }, 'id');
  // Two hours earlier in the first part: 08:00 becomes 06:00, and 09:00 becomes 07:00. The second
  // part is a series of its own by now and doesn't move.
  expect(await days()).toEqual(['10-22T06', '10-29T07', '11-04T09', '11-11T09', '11-25T09']);
  // Without a rule the repetition ends.
  const { recurrenceRule: _, ...once } = earlier;
  // The same change without its rule leaves 4 November as a single entry, and 11 and 25 November
  // disappear.
  const single = await change('emil', 'updateAvailability', { ...following, ...once }, 'recurrence { id }');
  expect([single, await days()]).toEqual([{ recurrence: null }, ['10-22T06', '10-29T07', '11-04T09']]);
});

test('no timesheet is left out when those before it are approved between two pages', async () => {
  const { ask, change } = openCafe(monday);
  const ids: string[] = [];
  for (const day of [11, 12, 13, 14, 15, 16]) {
    const times = { from: `2024-10-${day}T07:00:00.000Z`, to: `2024-10-${day}T09:00:00.000Z` };
    // Put in front, so the ids run from the latest day to the earliest, as the list is expected
    // to.
    ids.unshift((await change('emil', 'submitTimesheet', { employeeId: 'emil', timezone, ...times })).id);
  }
  const list =
    'query Q($after: String) { timesheets(filter: { timesheetStates: [SUBMITTED] }, first: 3, after: $after) { pageInfo { endCursor hasNextPage } edges { node { id } } } }';
  const page = async (after?: string) => {
    const { edges, pageInfo } = await ask('olga', list, { after });
    return { ...pageInfo, ids: edges.map(({ node }: { node: { id: string } }) => node.id) };
  };
  const first = await page();
  expect(first.ids).toEqual(ids.slice(0, 3));
  // Approved sheets no longer match the filter, so the entries that the cursor was given for are
  // gone from the list.
  await change('olga', 'approveTimesheets', { timesheetIds: first.ids });
  // Three sheets remain, from the 13th back to the 11th. A cursor that merely skipped three
  // entries would find none of them, so it has to hold a place in the order.
  expect((await page(first.endCursor)).ids).toEqual(ids.slice(3));
});
