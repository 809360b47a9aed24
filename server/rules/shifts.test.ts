import { openCafe } from '#server/testing/ask';

/** A Monday; the clocks of Berlin go back on the Sunday before the second week. */
const monday = '2024-10-21T07:00:00.000Z';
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
  const { ask, change, clock } = openCafe(monday);
  expect(await change('emil', 'createShift', shiftIn(1))).toBe('not_authorized');
  const { id } = await change('olga', 'createShift', shiftIn(1, { assigneeId: 'emil' }));
  const see = (person: string) =>
    ask(person, 'query Q($id: ID!) { shift(id: $id) { state timeCard { state creator { id } } } }', { id });
  expect((await see('olga')).state).toBe('DRAFT');
  expect(await see('emil')).toBeNull();

  const publishShiftType = 'NOTIFY_AND_REQUIRE_CONFIRMATION';
  await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType });
  expect(await change('erna', 'confirmShift', { shiftId: id })).toBe('not_authorized');
  expect(await change('emil', 'confirmShift', { shiftId: id })).toEqual({ id, state: 'CONFIRMED' });
  expect((await see('emil')).timeCard).toBeNull();

  clock.set('2024-10-22T07:30:00.000Z');
  expect(await see('emil')).toEqual({
    state: 'READY',
    timeCard: { state: 'READY', creator: { id: 'emil' } },
  });
  clock.set('2024-10-22T08:20:00.000Z');
  expect((await see('emil')).state).toBe('LATE');
  expect((await change('olga', 'reassignShift', { shiftId: id, assigneeId: 'erna' })).state).toBe('LATE');
  expect((await see('erna')).timeCard.creator.id).toBe('erna');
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
  const starts = async () => {
    const toTime = '2024-11-15T23:59:59.999Z';
    const { edges } = await ask('olga', list, { filter: { shiftStates: ['DRAFT'], toTime } });
    return edges.map(({ node }: { node: { startTime: string } }) => node.startTime.slice(5, 16));
  };
  expect(await starts()).toEqual(['10-22T08:00', '10-29T09:00', '11-05T09:00', '11-12T09:00']);

  const second = db.Shift.find({ startTime: '2024-10-29T09:00:00.000Z' })?.id;
  const change1 = {
    shiftId: second,
    startTime: '2024-10-29T10:00:00.000Z',
    recurrenceRule: weekly,
    recurrenceEditType: 'THIS_AND_FOLLOWING',
  };
  await change('olga', 'updateShift', change1);
  expect(await starts()).toEqual(['10-22T08:00', '10-29T10:00', '11-05T10:00', '11-12T10:00']);
  await change('olga', 'destroyShift', { shiftId: second });
  expect(await starts()).toEqual(['10-22T08:00', '11-05T10:00', '11-12T10:00']);
  const third = db.Shift.find({ startTime: '2024-11-05T10:00:00.000Z' })?.id;
  await change('olga', 'destroyShift', { shiftId: third, recurrenceEditType: 'THIS_AND_FOLLOWING' });
  expect(await starts()).toEqual(['10-22T08:00']);

  // The week is copied by the clock, too.
  await change('olga', 'copyShifts', { toWeek: '2024-10-30T00:00:00.000Z', states: [] }, '');
  expect(await starts()).toEqual(['10-22T08:00', '10-28T08:00', '10-29T09:00']);
});

test('open shifts are claimed, offers and swaps change the assignee once a manager approves', async () => {
  const { ask, change, db } = openCafe(monday);
  const add = async (days: number, fields: object) => {
    const { id } = await change('olga', 'createShift', shiftIn(days, fields));
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' });
    return id as string;
  };
  const open = await add(1, { requireClaimApproval: true });
  expect(await change('emil', 'claimShift', { shiftId: open })).toEqual({ id: open, state: 'OPENING' });
  expect(await change('emil', 'claimShift', { shiftId: open })).toBe('invalid_action');
  const claim = db.ShiftClaimRequest.find({ shiftId: open })?.id;
  expect(await change('emil', 'approveShiftClaimRequest', { shiftClaimRequestId: claim })).toBe(
    'not_authorized',
  );
  await change('olga', 'approveShiftClaimRequest', { shiftClaimRequestId: claim });
  expect(db.Shift.get(open)).toMatchObject({ state: 'CONFIRMED', assigneeId: 'emil' });

  expect(await change('erna', 'offerShift', { shiftId: open, receiverIds: ['olga'] })).toBe('not_authorized');
  await change('emil', 'offerShift', { shiftId: open, receiverIds: ['erna'] });
  const shiftOfferRequestId = db.ShiftOfferRequest.find({ receiverId: 'erna' })?.id;
  expect(await change('olga', 'approveShiftOfferRequest', { shiftOfferRequestId })).toBe('not_authorized');
  await change('erna', 'acceptShiftOfferRequest', { shiftOfferRequestId });
  const pending =
    '{ shiftRequests(filter: { excludeSelfCreated: true, shiftRequestStates: [PENDING, ACCEPTED] }) { totalCount } }';
  expect((await ask('olga', pending)).totalCount).toBe(1);
  await change('olga', 'approveShiftOfferRequest', { shiftOfferRequestId });
  expect(db.Shift.get(open)?.assigneeId).toBe('erna');

  const emils = await add(2, { assigneeId: 'emil' });
  await change('erna', 'swapShift', { shiftId: open, targetShiftIds: [emils] });
  const shiftSwapRequestId = db.ShiftSwapRequest.find({ targetShiftId: emils })?.id;
  await change('emil', 'acceptShiftSwapRequest', { shiftSwapRequestId });
  await change('olga', 'approveShiftSwapRequest', { shiftSwapRequestId });
  expect([open, emils].map((id) => db.Shift.get(id)?.assigneeId)).toEqual(['emil', 'erna']);
});
