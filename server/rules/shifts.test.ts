/*
 * Plays the life of shifts through the API of a test café, with a clock that the tests set
 * themselves. The cases cover states and time cards, series and copied weeks, claims, offers and
 * swaps, people who leave, and the calendar feed. Each test opens its own café, acts through
 * change, reads through ask and looks into db for what the API doesn't show. Expected times are in
 * UTC, so the same Berlin hour moves by one from 27 October 2024 on.
 */
import { openCafe } from '#server/testing/cafe';

/** A Monday; the clocks of Berlin go back on the Sunday before the second week. */
const monday = '2024-10-21T07:00:00.000Z';
/**
 * Counts days from Monday 21 October, so 1 is Tuesday the 22nd, from 10:00 to 18:00 in Berlin. The
 * date is put together as text and stays valid up to 10, the 31st. Later fields win, so a test can
 * replace the times or the timezone.
 */
const shiftIn = (days: number, fields: object = {}) => ({
  startTime: `2024-10-${21 + days}T08:00:00.000Z`,
  endTime: `2024-10-${21 + days}T16:00:00.000Z`,
  timezone: 'Europe/Berlin',
  breakDuration: 30,
  scheduleId: 'kitchen',
  ...fields,
});
const weekly = 'FREQ=WEEKLY;INTERVAL=1';
const list =
  'query Q($filter: ShiftFilter) { shifts(filter: $filter) { edges { node { id state startTime } } } }';

test('a shift goes from draft to absence, and only managers see the draft', async () => {
  const { ask, change, clock, db } = openCafe(monday);
  expect(await change('emil', 'createShift', shiftIn(1))).toBe('not_authorized');
  const { id } = await change('olga', 'createShift', shiftIn(1, { assigneeId: 'emil' }));
  const see = (person: string) =>
    ask(person, 'query Q($id: ID!) { shift(id: $id) { state timeCard { state creator { id } } } }', { id });
  // The same query shows olga the draft and gives emil nothing, although he is its assignee.
  expect((await see('olga')).state).toBe('DRAFT');
  expect(await see('emil')).toBeNull();

  const publishShiftType = 'NOTIFY_AND_REQUIRE_CONFIRMATION';
  await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType });
  // Confirming is up to the assignee, so a colleague is turned away.
  expect(await change('erna', 'confirmShift', { shiftId: id })).toBe('not_authorized');
  expect(await change('emil', 'confirmShift', { shiftId: id })).toEqual({ id, state: 'CONFIRMED' });
  // The card is there ahead of time, for the assignee only.
  expect((await see('emil')).timeCard.state).toBe('READY');
  // The manager sees the shift, but not a card that has yet to begin.
  expect((await see('olga')).timeCard).toBeNull();

  // Half an hour before the start at 08:00Z, nothing is late yet.
  clock.set('2024-10-22T07:30:00.000Z');
  expect(await see('emil')).toEqual({
    state: 'READY',
    timeCard: { state: 'READY', creator: { id: 'emil' } },
  });
  // Twenty minutes after the start, and the server knows of no clock-in.
  clock.set('2024-10-22T08:20:00.000Z');
  expect((await see('emil')).state).toBe('LATE');
  // Changing the person doesn't reset the clock: the shift stays LATE for erna, who gets a card of
  // her own.
  expect((await change('olga', 'reassignShift', { shiftId: id, assigneeId: 'erna' })).state).toBe('LATE');
  expect((await see('erna')).timeCard.creator.id).toBe('erna');
  // Emil had clocked in without a connection: his work counts, and erna's shift waits for her.
  const timeCardId = db.TimeCard.find({ shiftId: id, creatorId: 'emil' })?.id;
  // The punch is from 08:10, before the shift was given to erna, but arrives after that.
  const punches = [{ timeCardId, punchType: 'CLOCK_IN', atTime: '2024-10-22T08:10:00.000Z' }];
  await change('emil', 'syncTimeCardPunches', { punches }, 'id');
  // The card keeps emil's work and is cut loose from the shift, which is erna's by now.
  expect(db.TimeCard.get(timeCardId)).toMatchObject({ state: 'CLOCKED_IN', shiftId: null });
  expect(await see('erna')).toEqual({
    state: 'LATE',
    timeCard: { state: 'READY', creator: { id: 'erna' } },
  });
  // Exactly the planned end. Without a clock-in the shift is ABSENT, and erna's unused card isn't
  // listed.
  clock.set('2024-10-22T16:00:00.000Z');
  expect((await see('erna')).state).toBe('ABSENT');
  expect((await ask('erna', '{ timeCards(filter: { userIds: ["erna"] }) { totalCount } }')).totalCount).toBe(
    0,
  );
});

test('a series keeps its hours when the clock changes, and is changed and deleted as asked', async () => {
  const { ask, change, db } = openCafe(monday);
  const input = shiftIn(1, { assigneeId: 'emil', recurrenceRule: weekly });
  const first = await change('olga', 'createShift', input, 'id recurrence { id rrule }');
  expect(first.recurrence.rrule).toBe(weekly);
  // Cuts the start down to month, day, hour and minute, as in 10-22T08:00. The filter for DRAFT
  // keeps the café's own shift out, and toTime limits a series that has no end.
  const starts = async () => {
    const toTime = '2024-11-15T23:59:59.999Z';
    const { edges } = await ask('olga', list, { filter: { shiftStates: ['DRAFT'], toTime } });
    return edges.map(({ node }: { node: { startTime: string } }) => node.startTime.slice(5, 16));
  };
  // 10:00 in Berlin is 08:00Z in summer time and 09:00Z after the change, so the later starts move
  // in UTC and stay put on the wall clock.
  expect(await starts()).toEqual(['10-22T08:00', '10-29T09:00', '11-05T09:00', '11-12T09:00']);

  const second = db.Shift.find({ startTime: '2024-10-29T09:00:00.000Z' })?.id;
  // Moves the second shift and those after it by an hour. The first has to stay at 08:00Z.
  const change1 = {
    shiftId: second,
    startTime: '2024-10-29T10:00:00.000Z',
    recurrenceRule: weekly,
    recurrenceEditType: 'THIS_AND_FOLLOWING',
  };
  await change('olga', 'updateShift', change1);
  expect(await starts()).toEqual(['10-22T08:00', '10-29T10:00', '11-05T10:00', '11-12T10:00']);
  // Without an edit type just this one goes, and the series continues around the gap on 29
  // October.
  await change('olga', 'destroyShift', { shiftId: second });
  expect(await starts()).toEqual(['10-22T08:00', '11-05T10:00', '11-12T10:00']);
  const third = db.Shift.find({ startTime: '2024-11-05T10:00:00.000Z' })?.id;
  // From the third on everything ends, which leaves the first alone.
  await change('olga', 'destroyShift', { shiftId: third, recurrenceEditType: 'THIS_AND_FOLLOWING' });
  expect(await starts()).toEqual(['10-22T08:00']);

  // The week is copied by the clock, too, without what was deleted of a series.
  const copy = { toWeek: '2024-10-30T00:00:00.000Z', states: [] };
  // A copy has to name its schedule.
  expect(await change('olga', 'copyShifts', copy, '')).toBe('invalid');
  await change('olga', 'copyShifts', { ...copy, scheduleId: 'kitchen' }, '');
  // The new entry comes from the café's own Monday shift: 07:00Z on the 21st and 08:00Z on the
  // 28th are both 09:00 in Berlin. The deleted 29 October doesn't come back.
  expect(await starts()).toEqual(['10-22T08:00', '10-28T08:00']);
});

test('open shifts are claimed, offers and swaps change the assignee once a manager approves', async () => {
  const { ask, change, db } = openCafe(monday);
  // Publishes without notices, so that a test starts from a shift its people can see.
  const add = async (days: number, fields: object) => {
    const { id } = await change('olga', 'createShift', shiftIn(days, fields));
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' });
    return id as string;
  };
  const open = await add(1, { requireClaimApproval: true });
  // Asking doesn't assign anything: the shift stays OPENING until a manager agrees.
  expect(await change('emil', 'claimShift', { shiftId: open })).toEqual({ id: open, state: 'OPENING' });
  // The first claim is still PENDING, so a second one is refused.
  expect(await change('emil', 'claimShift', { shiftId: open })).toBe('invalid_action');
  const claim = db.ShiftClaimRequest.find({ shiftId: open })?.id;
  expect(await change('emil', 'approveShiftClaimRequest', { shiftClaimRequestId: claim })).toBe(
    'not_authorized',
  );
  await change('olga', 'approveShiftClaimRequest', { shiftClaimRequestId: claim });
  expect(db.Shift.get(open)).toMatchObject({ state: 'CONFIRMED', assigneeId: 'emil' });

  // erna can't offer what isn't hers: by now the shift belongs to emil.
  expect(await change('erna', 'offerShift', { shiftId: open, receiverIds: ['olga'] })).toBe('not_authorized');
  await change('emil', 'offerShift', { shiftId: open, receiverIds: ['erna'] });
  const pending =
    '{ shiftRequests(filter: { excludeSelfCreated: true, shiftRequestStates: [PENDING, ACCEPTED] }) { totalCount } }';
  // emil made the offer himself and leaves it out with excludeSelfCreated. erna counts it as its
  // receiver, olga as the manager of the schedule.
  for (const [person, totalCount] of Object.entries({ emil: 0, erna: 1, olga: 1 }))
    expect(await ask(person, pending)).toEqual({ totalCount });
  const shiftOfferRequestId = db.ShiftOfferRequest.find({ receiverId: 'erna' })?.id;
  // PENDING counts as open, yet a manager can't approve before erna has accepted.
  expect(await change('olga', 'approveShiftOfferRequest', { shiftOfferRequestId })).toBe('invalid_action');
  await change('erna', 'acceptShiftOfferRequest', { shiftOfferRequestId });
  await change('olga', 'approveShiftOfferRequest', { shiftOfferRequestId });
  expect(db.Shift.get(open)?.assigneeId).toBe('erna');

  const emils = await add(2, { assigneeId: 'emil' });
  // The offer has made erna the owner of the first shift, so she can now give it for emil's.
  await change('erna', 'swapShift', { shiftId: open, targetShiftIds: [emils] });
  const shiftSwapRequestId = db.ShiftSwapRequest.find({ targetShiftId: emils })?.id;
  await change('emil', 'acceptShiftSwapRequest', { shiftSwapRequestId });
  await change('olga', 'approveShiftSwapRequest', { shiftSwapRequestId });
  // Both sides changed: emil has the first shift back and erna has his.
  expect([open, emils].map((id) => db.Shift.get(id)?.assigneeId)).toEqual(['emil', 'erna']);
});

test.each([
  ['who asked first and may still have it', {}, 'olga'],
  [
    'nobody once it is over',
    { startTime: '2024-10-20T08:00:00.000Z', endTime: '2024-10-20T16:00:00.000Z' },
    null,
  ],
])('a shift that needs no approval any more goes to %s', async (_, times, assigneeId) => {
  const { change, db } = openCafe(monday);
  const { id: shiftId } = await change('olga', 'createShift', shiftIn(2, { requireClaimApproval: true }));
  await change('olga', 'publishShifts', { shiftIds: [shiftId], publishShiftType: 'NO_NOTIFY' });
  // One has left the schedule since, and the owner isn't in it either.
  for (const who of ['erna', 'olga', 'emil']) await change(who, 'claimShift', { shiftId });
  // erna asked first and is out of the schedule now. olga asked second and is out as well, but may
  // still have the shift, so it goes to her before emil, who asked last.
  for (const userId of ['erna', 'olga'])
    await change('olga', 'updateUser', { userId, scheduleIds: [] }, 'id');
  // Turning approval off settles the waiting claims at once. In the second case the same change
  // moves the shift to 20 October, a day before the test's clock, and nobody gets it.
  await change('olga', 'updateShift', { shiftId, requireClaimApproval: false, ...times });
  expect(db.Shift.get(shiftId)?.assigneeId).toBe(assigneeId);
});

test('a series keeps its distance, its people and its number when it is changed as a whole', async () => {
  const { ask, change, db } = openCafe(monday);
  const recurrenceRule = 'FREQ=WEEKLY;INTERVAL=1;BYDAY=TU';
  const first = await change('olga', 'createShift', shiftIn(1, { assigneeId: 'emil', recurrenceRule }));
  // The text NULL in the filter asks for shifts without an assignee.
  const plan = async (toTime: string, person: string | null = 'erna') => {
    const filter = { userIds: [person ?? 'NULL'], toTime };
    const { edges } = await ask(
      'olga',
      'query Q($filter: ShiftFilter) { shifts(filter: $filter, first: 99) { edges { node { startTime } } } }',
      { filter },
    );
    return edges.map(({ node }: { node: { startTime: string } }) => node.startTime.slice(5, 16));
  };
  // Edits the whole series unless a call says otherwise.
  const edit = (shiftId: string | undefined, input: object, recurrenceEditType = 'ALL') =>
    change('olga', 'updateShift', { shiftId, recurrenceEditType, ...input }, 'id recurrence { rrule }');

  // To Wednesdays, an hour later, with somebody else: also what nobody has looked at yet.
  const times = { startTime: '2024-10-23T09:00:00.000Z', endTime: '2024-10-23T17:00:00.000Z' };
  // The rule sent along still says Tuesday while the times say Wednesday. The new day has to win
  // for the whole series.
  await edit(first.id, { ...times, assigneeId: 'erna', recurrenceRule });
  const weeks = await plan('2025-04-30T23:59:59.999Z');
  // From 23 October to 30 April are 189 days, or 27 weeks, which makes 28 shifts. 11:00 in Berlin
  // is 09:00Z in October and at the end of April, and 10:00Z in winter.
  expect([weeks.length, weeks[0], weeks[1], weeks.at(-1)]).toEqual([
    28,
    '10-23T09:00',
    '10-30T10:00',
    '04-30T09:00',
  ]);
  // No start occurs twice, so no shift of the old plan was left beside a new one.
  expect(new Set(weeks).size).toBe(weeks.length);

  // Another rule, from the third on the screen: the whole series follows it, and the third stays where it is.
  const third = db.Shift.find({ startTime: '2024-11-06T10:00:00.000Z' })?.id;
  const fortnightly = 'FREQ=WEEKLY;INTERVAL=2;COUNT=3';
  expect(await edit(third, { recurrenceRule: fortnightly })).toEqual({
    id: third,
    recurrence: { rrule: fortnightly },
  });
  // Three shifts at two weeks' distance. 6 November, the one that was edited, fits the new rule
  // and keeps its place.
  expect(await plan('2025-04-30T23:59:59.999Z')).toEqual(['10-23T09:00', '11-06T10:00', '11-20T10:00']);
  // None: only this one is left.
  expect(await edit(third, { assigneeId: 'NULL' })).toEqual({ id: third, recurrence: null });
  // An edit without a rule ends the series. erna has nothing left, and the remaining shift belongs
  // to nobody.
  expect([await plan('2025-04-30T23:59:59.999Z'), await plan('2025-04-30T23:59:59.999Z', null)]).toEqual([
    [],
    ['11-06T10:00'],
  ]);
});

test('a week is copied by the days of its shifts, whatever clock it was chosen on', async () => {
  const { change, db, company } = openCafe(monday);
  const workspace = company.db.Workspace.get('cafe');
  if (!workspace) throw new Error('The café is gone');
  // Lets the week begin on Sunday, which puts the two Sundays below at its edges.
  company.db.Workspace.update(workspace, { settings: { ...workspace.settings, weekStartsOn: 0 } });
  const add = (startTime: string, endTime: string, timezone: string) =>
    change('olga', 'createShift', shiftIn(1, { startTime, endTime, timezone }));
  // Sunday 22:00 to Monday 06:00 in Berlin, so the shift crosses midnight and, in UTC, starts and
  // ends on different dates.
  await add('2024-10-20T20:00:00.000Z', '2024-10-21T04:00:00.000Z', 'Europe/Berlin');
  // Saturday evening in New York is Sunday in Berlin.
  await add('2024-10-27T01:00:00.000Z', '2024-10-27T03:00:00.000Z', 'America/New_York');
  // Takes the café's own shift away, so the copies come from the two added here.
  db.Shift.remove('shift');
  // The midnights of a phone in Tokyo.
  const weeks = {
    scheduleId: 'kitchen',
    fromWeek: '2024-10-19T15:00:00.000Z',
    toWeek: '2024-11-02T15:00:00.000Z',
  };
  await change('olga', 'copyShifts', weeks, '');
  // Dates as text sort by time, so this picks what starts in November or later.
  const copies = db.Shift.list(({ startTime }) => startTime > '2024-11');
  // Both copies keep their local hours two weeks on: 22:00 in Berlin is now 21:00Z, and 21:00 on a
  // Saturday in New York is now 02:00Z on Sunday, as clocks have gone back there too.
  expect(copies.map(({ startTime, endTime }) => [startTime.slice(5, 13), endTime.slice(5, 13)])).toEqual([
    ['11-03T21', '11-04T05'],
    ['11-10T02', '11-10T04'],
  ]);
  // A week can't be copied onto itself.
  expect(await change('olga', 'copyShifts', { ...weeks, toWeek: weeks.fromWeek }, '')).toBe('invalid');
});

test('a copied week leaves out the series that go on by themselves, also those that were changed since', async () => {
  const { change, db } = openCafe(monday);
  db.Shift.remove('shift');
  // A single shift on Tuesday, which has to be copied.
  await change('olga', 'createShift', shiftIn(1, { assigneeId: 'emil' }));
  const fortnightly = 'FREQ=WEEKLY;INTERVAL=2;BYDAY=WE';
  // Every other Wednesday from 23 October, so the series itself skips the 30th and returns on 6
  // November.
  await change('olga', 'createShift', shiftIn(2, { assigneeId: 'olga', recurrenceRule: fortnightly }));
  const thursdays = 'FREQ=WEEKLY;INTERVAL=1;BYDAY=TH';
  await change('olga', 'createShift', shiftIn(3, { assigneeId: 'erna', recurrenceRule: thursdays }));
  // From the second week on it is on Fridays.
  await change('olga', 'updateShift', {
    shiftId: db.Shift.find({ startTime: '2024-10-31T09:00:00.000Z' })?.id,
    startTime: '2024-11-01T09:00:00.000Z',
    endTime: '2024-11-01T17:00:00.000Z',
    recurrenceRule: thursdays,
    recurrenceEditType: 'THIS_AND_FOLLOWING',
  });
  // Olga is away on the second Monday, before her series ends.
  const mondays = 'FREQ=WEEKLY;INTERVAL=1;BYDAY=MO';
  await change('olga', 'createShift', shiftIn(0, { assigneeId: 'olga', recurrenceRule: mondays }));
  // Ends the series at 4 November first, then takes out 28 October by itself. What remains is
  // Monday the 21st.
  for (const [day, recurrenceEditType] of [
    ['11-04', 'THIS_AND_FOLLOWING'],
    ['10-28', 'THIS'],
  ]) {
    const shiftId = db.Shift.find({ startTime: `2024-${day}T09:00:00.000Z` })?.id;
    await change('olga', 'destroyShift', { shiftId, recurrenceEditType });
  }
  // Sorting makes the result independent of the order in which shifts were stored.
  const plan = (from: string, to: string) =>
    db.Shift.list(({ startTime }) => startTime > from && startTime < to)
      .map(({ startTime, assigneeId }) => `${startTime.slice(5, 10)} ${assigneeId}`)
      .sort();
  // Two may take it. A planner copies the week once more.
  for (const _ of [1, 2]) await change('olga', 'createShift', shiftIn(4));
  // The same week is copied twice, and the second time must add nothing.
  for (const day of ['10-28', '10-28', '11-04'])
    await change('olga', 'copyShifts', { scheduleId: 'kitchen', toWeek: `2024-${day}T00:00:00.000Z` }, '');
  // emil's shift and the two open ones are copied, and olga's Wednesday fills the week that her
  // series skips. erna stands once, on her new Friday, with no copy on Thursday the 31st. Monday
  // stays empty, as olga is away.
  expect(plan('2024-10-28', '2024-11-04')).toEqual([
    '10-29 emil',
    '10-30 olga',
    '11-01 erna',
    '11-01 null',
    '11-01 null',
  ]);
  // olga stands once on the 6th, where her series falls by itself and a copy of 30 October would
  // land as well.
  expect(plan('2024-11-04', '2024-11-11')).toEqual([
    '11-05 emil',
    '11-06 olga',
    '11-08 erna',
    '11-08 null',
    '11-08 null',
  ]);
});

test('what was asked about a shift ends when it goes to somebody else, or is deleted', async () => {
  const { ask, change, clock, db } = openCafe(monday);
  const add = async (days: number, assigneeId?: string) => {
    const { id } = await change('olga', 'createShift', shiftIn(days, { assigneeId }));
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' });
    return id as string;
  };
  const emils = await add(1, 'emil');
  const ernas = await add(2, 'erna');
  await change('emil', 'offerShift', { shiftId: emils, receiverIds: ['erna'] });
  const request = () => db.ShiftOfferRequest.find({ receiverId: 'erna' });
  // A plain edit by the manager, not a trade, gives the shift to olga. The offer that emil made
  // has to end all the same.
  await change('olga', 'updateShift', { shiftId: emils, assigneeId: 'olga' });
  expect(request()?.state).toBe('CANCELED');
  // Coming too late is answered by the state of the request, not by a missing record.
  expect(await change('erna', 'acceptShiftOfferRequest', { shiftOfferRequestId: request()?.id })).toBe(
    'invalid_action',
  );

  await change('olga', 'swapShift', { shiftId: emils, targetShiftIds: [ernas] });
  const shiftSwapRequestId = db.ShiftSwapRequest.list()[0]?.id;
  await change('erna', 'acceptShiftSwapRequest', { shiftSwapRequestId });
  await change('olga', 'approveShiftSwapRequest', { shiftSwapRequestId });
  // After the swap this shift is erna's and the other one olga's. Deleting it also removes the
  // swap that was made for it.
  await change('olga', 'destroyShift', { shiftId: emils });
  const targeted =
    'query Q($id: ID!) { shift(id: $id) { assignee { id } approvedTargetedShiftSwapRequests { shiftSwap { id } } } }';
  // olga keeps the shift she got, and its list of approved swaps is empty rather than pointing at
  // a swap that is gone.
  expect(await ask('olga', targeted, { id: ernas })).toEqual({
    assignee: { id: 'olga' },
    approvedTargetedShiftSwapRequests: [],
  });

  // Taken at the last minute, it is confirmed first and ready right after.
  const open = await add(3);
  // A quarter of an hour before the start at 08:00Z. The claim answers CONFIRMED, while a query
  // right after it already sees READY.
  clock.set('2024-10-24T07:45:00.000Z');
  expect(await change('emil', 'claimShift', { shiftId: open })).toEqual({ id: open, state: 'CONFIRMED' });
  expect((await ask('emil', 'query Q($id: ID!) { shift(id: $id) { state } }', { id: open })).state).toBe(
    'READY',
  );
});

test('a swap leads each to their new shift, and an offer that nobody took ends with its shift', async () => {
  const { change, clock, company, db } = openCafe(monday);
  const add = async (days: number, assigneeId: string) => {
    const { id } = await change('olga', 'createShift', shiftIn(days, { assigneeId }));
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' });
    return id as string;
  };
  const [first, second] = [await add(1, 'emil'), await add(2, 'erna')];
  await change('emil', 'swapShift', { shiftId: first, targetShiftIds: [second] });
  const shiftSwapRequestId = db.ShiftSwapRequest.list()[0]?.id;
  await change('erna', 'acceptShiftSwapRequest', { shiftSwapRequestId });
  await change('olga', 'approveShiftSwapRequest', { shiftSwapRequestId });
  const lastLink = (userId: string) => company.db.Message.list({ kind: 'push', userId }).at(-1)?.url;
  // Each link names the shift that the person works now, not the one they gave away.
  expect(['emil', 'erna'].map(lastLink)).toEqual([`norvik://shifts/${second}`, `norvik://shifts/${first}`]);

  await change('erna', 'offerShift', { shiftId: first, receiverIds: ['emil'] });
  // Sets the clock relative to the planned end, lets the café catch up and reads the offer. The
  // calls have to run from earlier to later, as each moves the same clock.
  const stateAt = (minutesAfterEnd: number) => {
    clock.set(new Date(Date.parse(db.Shift.get(first)!.endTime) + minutesAfterEnd * 60_000));
    company.keepUp();
    return db.ShiftOffer.find({ shiftId: first })?.state;
  };
  // 15:55 and 16:05 for an end at 16:00. The start alone doesn't end an offer that nobody took;
  // the end does.
  expect([stateAt(-5), stateAt(5)]).toEqual(['PENDING', 'CANCELED']);
});

test('who is archived can no longer take over a shift, and the other colleagues still can', async () => {
  const { change, db } = openCafe(monday);
  const { id: shiftId } = await change('olga', 'createShift', shiftIn(2, { assigneeId: 'erna' }));
  await change('olga', 'publishShifts', { shiftIds: [shiftId], publishShiftType: 'NO_NOTIFY' });
  await change('erna', 'offerShift', { shiftId, receiverIds: ['emil', 'olga'] });
  const shiftOfferRequestId = db.ShiftOfferRequest.find({ receiverId: 'emil' })?.id;
  // With one of two receivers agreed, the offer is ACCEPTED and olga's request still PENDING.
  await change('emil', 'acceptShiftOfferRequest', { shiftOfferRequestId });

  await change('olga', 'archiveMember', { userId: 'emil' }, '');
  // Leaving has canceled emil's request, so it can't be approved any more.
  expect(await change('olga', 'approveShiftOfferRequest', { shiftOfferRequestId })).toBe('invalid_action');
  // olga can still say yes, so the offer goes back to PENDING instead of being canceled.
  expect(db.ShiftOffer.find({ shiftId })?.state).toBe('PENDING');
});

test.each([
  ['the company', 'archiveMember', { userId: 'emil' }, ''],
  [
    'a schedule through its list of members',
    'updateSchedule',
    { scheduleId: 'kitchen', schedulesUsers: [{ userId: 'emil', _destroy: true }] },
    'id',
  ],
  ['a schedule through their profile', 'updateUser', { userId: 'emil', scheduleIds: [] }, 'id'],
])(
  'who leaves %s keeps their shifts until a manager gives them to others',
  async (_, name, input, result) => {
    const { change, clock, db, company } = openCafe(monday);
    const weeklyShift = shiftIn(1, { assigneeId: 'emil', recurrenceRule: weekly });
    const { id } = await change('olga', 'createShift', weeklyShift);
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' });
    // Puts all shifts and series into one text, so any change to them by the leaving shows in the
    // comparison.
    const everything = () => JSON.stringify([db.Shift.list(), db.Recurrence.list()]);
    const before = everything();

    expect(await change('olga', name, input, result)).toBeTruthy();
    expect(everything()).toBe(before);
    const mails = company.db.Message.list({ kind: 'email' }).length;
    // Half an hour before the shift starts, when the café has a reason to write to its assignee.
    clock.set('2024-10-22T07:30:00.000Z');
    company.keepUp();
    // Somebody who merely left the schedule still gets one mail about the shift, an archived
    // person none.
    expect(company.db.Message.list({ kind: 'email' })).toHaveLength(
      mails + (name === 'archiveMember' ? 0 : 1),
    );
    // The shift isn't stuck with the one who left: a manager can hand it to erna as usual.
    const given = await change('olga', 'updateShift', { shiftId: id, assigneeId: 'erna' }, 'assignee { id }');
    expect(given).toEqual({ assignee: { id: 'erna' } });
  },
);

test('who still works past the planned end and midnight is counted and listed on the new day', async () => {
  const { ask, change, clock, db } = openCafe(monday);
  // From 16:00 to midnight in Berlin, so the planned end is also the end of the day.
  const late = { startTime: '2024-10-22T14:00:00.000Z', endTime: '2024-10-22T22:00:00.000Z' };
  const { id } = await change('olga', 'createShift', shiftIn(1, { assigneeId: 'emil', ...late }));
  // Set directly, to test the count without going through a time card.
  db.Shift.update(id, { state: 'ON_SHIFT' });
  const day = { fromTime: '2024-10-23T00:00:00.000Z', toTime: '2024-10-23T23:59:59.999Z' };
  // Returns two numbers: who is clocked in now, and how many shifts the list shows for 23 October.
  const look = async () => {
    const { currentlyClockedIn } = await ask('olga', '{ todaySnapshot { currentlyClockedIn } }');
    return [currentlyClockedIn, (await ask('olga', list, { filter: day })).edges.length];
  };
  // 23:50 in Berlin: the shift runs, but belongs to the 22nd alone.
  clock.set('2024-10-22T21:50:00.000Z');
  expect(await look()).toEqual([1, 0]);
  // 00:10 on the 23rd in Berlin, though in UTC it is still the 22nd. The shift is over by plan,
  // still counted, and listed on the new day too.
  clock.set('2024-10-22T22:10:00.000Z');
  expect(await look()).toEqual([1, 1]);
  // Once finished, it falls back to its planned day and leaves the 23rd empty.
  db.Shift.update(id, { state: 'FINISHED' });
  expect(await look()).toEqual([0, 0]);
});

test('a calendar feed follows the plan, and ends when somebody leaves', async () => {
  const { ask, change, company, db } = openCafe(monday);
  const url: string = await ask('emil', '{ scheduleIcalUrl(smso: true) }');
  // Makes the file anew from the path in the link, and gives undefined if there is none.
  const read = () => company.makeFile(decodeURIComponent(url.split('.com/')[1] ?? ''))?.content;
  expect(read()?.match(/DTSTART:.*/g)).toEqual(['DTSTART:20241021T070000Z']);
  // The link was fetched before this change, and the same one has to show the new start.
  await change('olga', 'updateShift', { shiftId: 'shift', startTime: '2024-10-21T08:00:00.000Z' });
  expect(read()?.match(/DTSTART:.*/g)).toEqual(['DTSTART:20241021T080000Z']);
  // Once the membership is no longer active, the link from before yields no file.
  db.Membership.update(db.Membership.find({ userId: 'emil' })?.id ?? '', { state: 'DEACTIVATED' });
  expect(read()).toBeUndefined();
});
