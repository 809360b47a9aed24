/*
 * Checks who is told what when shifts are published, changed, deleted, handed over, offered or
 * claimed. Each test opens a café of its own, acts through `change` as olga, emil or erna, and
 * compares the messages sent since its last look. Every call of `news` moves that mark forward, so
 * the order of the steps matters, and a bare `news()` only drops what the steps before it have
 * sent.
 */
import { openCafe } from '#server/testing/cafe';

/** A Monday. Everybody's phone has the zone of Berlin, one hour ahead. */
const monday = '2026-06-01T07:00:00.000Z';
/**
 * `from` has to be a single digit, since a zero is put before it. The hours are UTC: 8 reads as
 * 10:00 AM in the expected texts, and 9 as 11:00 AM.
 */
const hours = (day: number, from = 8) => ({
  startTime: `2026-06-${String(day).padStart(2, '0')}T0${from}:00:00.000Z`,
  endTime: `2026-06-${String(day).padStart(2, '0')}T16:00:00.000Z`,
});
const recurrenceRule = 'FREQ=WEEKLY;INTERVAL=1;BYDAY=TU';

function open() {
  const cafe = openCafe(monday);
  const { change, company, db } = cafe;
  let seen = 0;
  /** What has been sent since the last look. */
  function news(): string[] {
    const all = company.db.Message.list();
    // Pushes are compared with their text, other kinds only by their receiver.
    const sent = all.slice(seen).map(({ kind, userId, subject, text }) => {
      // Cuts the end time but keeps the count: "10:00 AM – 6:00 PM, and 3 more" becomes "10:00 AM,
      // and 3 more". Without a count everything from the dash on goes.
      const what = text.replace(/ –.*?(, and|$)/, '$1');
      return kind === 'push' ? `${userId}: ${subject} (${what})` : `${kind} to ${userId}`;
    });
    seen = all.length;
    return sent;
  }
  // Creates a shift and publishes it at once, by default without telling anybody, so that a test
  // can start from a published shift with no news about it.
  async function add(fields: object, publishShiftType = 'NO_NOTIFY'): Promise<string> {
    const input = { timezone: 'Europe/Berlin', breakDuration: 0, scheduleId: 'kitchen', ...fields };
    const { id } = await change('olga', 'createShift', input);
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType });
    return id;
  }
  /** Publishes what is planned until July. */
  const publish = (publishShiftType: string) => {
    // The times are ISO strings, so comparing them as text also orders them in time: any moment in
    // June sorts before "2026-07". Later shifts of a series stay drafts.
    const shiftIds = db.Shift.list(({ state, startTime }) => state === 'DRAFT' && startTime < '2026-07').map(
      ({ id }) => id,
    );
    return change('olga', 'publishShifts', { shiftIds, publishShiftType });
  };
  const stateOf = (id: string) => db.Shift.get(id)?.state;
  return { ...cafe, news, add, publish, stateOf };
}

test('each change of a series is told once to everybody whose published shifts it changes', async () => {
  const { change, db, news, add, publish } = open();
  const series = { ...hours(2), assigneeId: 'emil', recurrenceRule };
  const shiftId = await add(series, 'NO_NOTIFY');
  // The first shift, on June 2, is already published, so this covers June 9, 16, 23 and 30: the
  // first is named, and 3 more are counted.
  await publish('NOTIFY_AND_REQUIRE_CONFIRMATION');
  expect(news()).toEqual([
    'emil: Please confirm your new shifts (Tue, Jun 9, 10:00 AM, and 3 more)',
    'email to emil',
  ]);
  // One of them is erna's by now.
  const third = db.Shift.find({ startTime: hours(16).startTime })!.id;
  // Only this one shift changes hands. Losing a shift sends just a push, while being asked to
  // confirm one also sends an email.
  await change('olga', 'updateShift', {
    shiftId: third,
    assigneeId: 'erna',
    recurrenceRule,
    recurrenceEditType: 'THIS',
  });
  expect(news()).toEqual([
    'emil: A shift was taken off your schedule (Tue, Jun 16, 10:00 AM)',
    'erna: Please confirm your new shift (Tue, Jun 16, 10:00 AM)',
    'email to erna',
  ]);
  // Emil still has June 2, 9, 23 and 30, hence "and 3 more", and erna hears of June 16 alone. The
  // drafts from July on move without news, as nobody counts as holding a draft.
  await change('olga', 'updateShift', { shiftId, ...hours(2, 9), recurrenceRule, recurrenceEditType: 'ALL' });
  expect(news()).toEqual([
    'emil: Your shifts have changed (Tue, Jun 2, 11:00 AM, and 3 more)',
    'erna: Your shift has changed (Tue, Jun 16, 11:00 AM)',
  ]);
  await change('olga', 'updateShift', {
    shiftId,
    note: 'Key in the box',
    recurrenceRule,
    recurrenceEditType: 'ALL',
  });
  // A note changes neither times nor job site nor assignee, so nobody is told.
  expect(news()).toEqual([]);
  // Deletes June 16, 23 and 30: the first is erna's, the other two are emil's.
  await change('olga', 'destroyShift', { shiftId: third, recurrenceEditType: 'THIS_AND_FOLLOWING' });
  expect(news()).toEqual([
    'erna: A shift was taken off your schedule (Tue, Jun 16, 11:00 AM)',
    'emil: Shifts were taken off your schedule (Tue, Jun 23, 11:00 AM, and 1 more)',
  ]);
});

test('who gets a shift that was unanswered or rejected is asked, and a rejection stays until there are new times', async () => {
  const { change, clock, news, add, stateOf } = open();
  const shiftId = await add({ ...hours(2), assigneeId: 'emil' }, 'NOTIFY_AND_REQUIRE_CONFIRMATION');
  await change('emil', 'rejectShift', { shiftId });
  news();
  // The same person and the same times: the rejection stands, and nobody is asked again.
  await change('olga', 'reassignShift', { shiftId, note: 'Please', assigneeId: 'emil' });
  expect([stateOf(shiftId), news()]).toEqual(['REJECTED', []]);
  // New times reopen the question, even for the person who said no.
  await change('olga', 'reassignShift', { shiftId, ...hours(3), assigneeId: 'emil' });
  expect([stateOf(shiftId), news()[0]]).toEqual([
    'ASSIGNED',
    'emil: Please confirm your new shift (Wed, Jun 3, 10:00 AM)',
  ]);
  await change('emil', 'rejectShift', { shiftId });
  // Somebody else is asked as well, because the last answer was a no. After erna's yes below, the
  // shift passes to emil as CONFIRMED instead.
  await change('olga', 'reassignShift', { shiftId, assigneeId: 'erna' });
  expect(stateOf(shiftId)).toBe('ASSIGNED');
  await change('erna', 'confirmShift', { shiftId });
  await change('olga', 'updateShift', { shiftId, assigneeId: 'emil' });
  expect(stateOf(shiftId)).toBe('CONFIRMED');

  clock.set('2026-06-05T07:00:00.000Z');
  news();
  // This shift ended on June 4 at 16:00 UTC and the clock now stands at June 5, so publishing it
  // tells nobody.
  await add({ ...hours(4), assigneeId: 'emil' }, 'NOTIFY_AND_REQUIRE_CONFIRMATION');
  expect(news()).toEqual([]);
});

test('whoever accepted a shift or asked for it hears of new times, and when it goes to somebody else', async () => {
  const { change, db, news, add } = open();
  const shiftId = await add({ ...hours(2), assigneeId: 'olga' });
  await change('olga', 'offerShift', { shiftId, receiverIds: ['emil', 'erna'] });
  // Reads the request anew at each call, so that later checks see its current state.
  const requestOf = (receiverId: string) => db.ShiftOfferRequest.find({ receiverId })!;
  // `receiverId` says whose request is meant, which differs from `who` when olga decides about
  // erna's.
  const answer = (who: string, name: string, receiverId = who) =>
    change(who, name, { shiftOfferRequestId: requestOf(receiverId).id });
  for (const who of ['emil', 'erna']) await answer(who, 'acceptShiftOfferRequest');
  news();
  await change('olga', 'updateShift', { shiftId, ...hours(3) });
  expect(news()).toEqual(
    ['emil', 'erna'].map((who) => `${who}: The shift that you accepted has new times (Wed, Jun 3, 10:00 AM)`),
  );
  // The new times have undone both acceptances, so there is nothing to approve until emil and erna
  // accept again.
  expect(await answer('olga', 'approveShiftOfferRequest', 'erna')).toBe('invalid_action');
  for (const who of ['emil', 'erna']) await answer(who, 'acceptShiftOfferRequest');
  news();
  await answer('olga', 'approveShiftOfferRequest', 'erna');
  expect(news()).toEqual([
    'emil: You didn’t get the shift that you accepted (Wed, Jun 3, 10:00 AM)',
    'erna: Your shift offer was approved (Wed, Jun 3, 10:00 AM)',
  ]);
  expect([requestOf('emil').state, requestOf('erna').state]).toEqual(['CANCELED', 'APPROVED']);

  const wanted = await add({ ...hours(4), requireClaimApproval: true });
  for (const who of ['emil', 'erna']) await change(who, 'claimShift', { shiftId: wanted });
  news();
  // Assigning emil directly settles the claims too: his ends as APPROVED and erna's as REJECTED.
  await change('olga', 'updateShift', { shiftId: wanted, assigneeId: 'emil' });
  expect(news()).toEqual([
    'erna: You didn’t get the shift that you asked for (Thu, Jun 4, 10:00 AM)',
    'emil: You have a new shift (Thu, Jun 4, 10:00 AM)',
    'email to emil',
  ]);
  expect(db.ShiftClaimRequest.list({ shiftId: wanted }).map(({ state }) => state)).toEqual([
    'APPROVED',
    'REJECTED',
  ]);

  // Without approval the first one has it, and is asked whether a new time suits them too.
  for (const [times, title, start] of [
    [{}, 'You have a new shift', '10:00 AM'],
    [hours(5, 9), 'Please confirm your new shift', '11:00 AM'],
  ] as const) {
    const free = await add({ ...hours(5), requireClaimApproval: true });
    // The order counts: erna claims first, so she gets the shift once approval is no longer
    // required.
    for (const who of ['erna', 'emil']) await change(who, 'claimShift', { shiftId: free });
    news();
    await change('olga', 'updateShift', { shiftId: free, requireClaimApproval: false, ...times });
    expect(news()).toEqual([
      `emil: You didn’t get the shift that you asked for (Fri, Jun 5, ${start})`,
      `erna: ${title} (Fri, Jun 5, ${start})`,
      'email to erna',
    ]);
  }
});
