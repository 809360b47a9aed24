/*
 * Checks what people can reach through the API, and what stays hidden from them. One server is
 * built over the sample workspaces, its answers are followed from a caller's context, and the
 * records reached are compared with the stored ones. The walks are remembered and shared between
 * tests, and the database is not reset in between, so a test that changes a record has to put it
 * back. The last two blocks send queries and mutations instead of walking, for access to a swap
 * and for ids from elsewhere.
 */
import type { GraphQLOutputType } from 'graphql';
import type { Context } from '#server/core';
import { Clock } from '#server/core/clock';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace, type WorkspaceName } from '#server/sample/workspaces';
import { createServer } from '#server/start';
import { ask } from '#server/testing/ask';
import { type Reached, reach, reachFrom } from '#server/testing/reach';
import { joiningRules } from './joining';

/**
 * Built while the module loads, because the `describe` callbacks and the tables below look up ids
 * before the first test runs.
 */
const company = createServer({ clock: new Clock('2024-05-08T15:00:00.000Z') });
const workspaceId = (name: WorkspaceName) => sampleWorkspace(company.db, name).id;
const idOf = (name: PersonName) => person(company.db, name).id;
const as = (name: PersonName, where: WorkspaceName = 'restaurants') =>
  company.contextFor(idOf(name), workspaceId(where));
const { db } = company.in(workspaceId('restaurants'));

const walks = new Map<string, Reached>();
/**
 * A walk is kept per person and workspace, so it shows the data as it was when first asked for.
 * Changes made after that do not appear in it.
 */
function seenBy(name: PersonName, where: WorkspaceName = 'restaurants'): Reached {
  const reached = walks.get(name + where) ?? reach(as(name, where));
  walks.set(name + where, reached);
  return reached;
}

const typesOf = (ids: string[]) => [...new Set(ids.map((id) => company.store.find(id)?.type))];

test.each<[PersonName, WorkspaceName]>([
  ['owner', 'restaurants'],
  ['kioskManager', 'restaurants'],
  ['payroll', 'restaurants'],
  ['employee', 'restaurants'],
  ['contractor', 'restaurants'],
  ['newOwner', 'bakery'],
  ['inThreeWorkspaces', 'bakery'],
])('%s in %s gets every required field, and nothing of another workspace', (name, where) => {
  const { ids, missing } = seenBy(name, where);
  const own = workspaceId(where);
  // Users carry no workspace, so a membership in this one decides for them. A workspace is
  // compared by its own id, other records by `workspaceId`; a record without that field counts as
  // belonging here.
  const isForeign = (id: string) => {
    const { type, record } = company.store.find(id) ?? {};
    if (type === 'User') return !company.db.Membership.find({ userId: id, workspaceId: own });
    return (type === 'Workspace' ? id : (record?.workspaceId ?? own)) !== own;
  };
  // Without this, a walk that reached nothing would pass both checks below.
  expect(ids.size).toBeGreaterThan(20);
  expect([...missing]).toEqual([]);
  expect(typesOf([...ids].filter(isForeign))).toEqual([]);
});

test.each([
  ['signed out', () => company.contextFor()],
  ['signed in without a workspace', () => as('newOwner', 'restaurants')],
  ['in another workspace', () => as('newOwner', 'bakery')],
])('a join code shows somebody %s the names of those without an address, and no more', (_, open) => {
  const caller = open();
  const code = db.JoinCode.list()[0]?.code ?? '';
  // The resolver is called directly, and its raw answer is then walked as a
  // `VerifyJoinCodeResult`. That way the ids found are those the answer itself leads to, not what
  // the caller could reach otherwise.
  const answer = joiningRules.openMutations?.verifyJoinCode?.({ code }, caller);
  const type = company.schema.getType('VerifyJoinCodeResult') as GraphQLOutputType;
  const reached = reachFrom(caller, [[type, answer]]);
  expect([...reached.ids]).toEqual([idOf('withoutEmail')]);
  expect(reached.of('User')[0]?.shown).toMatchObject({
    phoneNumber: null,
    birthday: null,
    kioskPinCode: null,
  });
  expect([...reached.missing]).toEqual([]);
  // Without a workspace, an ordinary walk ends at the caller's own user, or finds nothing when
  // signed out. The bakery case has a workspace and skips this.
  if (!caller.workspace) expect([...reach(caller).ids]).toEqual(caller.me ? [caller.me.id] : []);
});

describe.each<PersonName>(['employee', 'contractor'])('the %s', (name) => {
  const me = idOf(name);
  // Entries hold both the stored `record` and the `shown` fields. Ownership is judged by the
  // stored one, since the shown one may have been blanked.
  const others = (type: string, field: string) =>
    seenBy(name)
      .of(type)
      .filter(({ record }) => record[field] !== me);

  test('sees how a colleague’s card stands, but not when and where they punched', () => {
    const worked = others('TimeCard', 'creatorId').filter(({ record }) => record.state === 'FINISHED');
    expect(worked.length).toBeGreaterThan(0);
    for (const { record, shown } of worked) {
      const { state, totalDuration, hasWarning } = record;
      // Hidden punches come as an empty list, the other hidden fields as null.
      const hidden = { punches: [], startTime: null, endTime: null, note: null };
      expect(shown).toMatchObject({ state, totalDuration, hasWarning, ...hidden });
    }
    // Attachments name no person, so their owner is found through the time card. One whose card
    // cannot be found would fail here too.
    const proofs = seenBy(name).of('TimeCardPunchAttachment');
    expect(proofs.filter(({ record }) => db.TimeCard.get(record.timeCardId)?.creatorId !== me)).toEqual([]);
  });

  test.each([
    ['Acknowledgement', 'userId'],
    ['Availability', 'userId'],
    ['LeaveRequest', 'employeeId'],
    ['RolesUser', 'userId'],
    ['Timesheet', 'employeeId'],
  ])('reaches no %s of others', (type, field) => {
    expect(others(type, field)).toHaveLength(0);
  });

  test('reaches no pay rate and nothing that is still being planned', () => {
    const { of } = seenBy(name);
    expect(of('JobSitePayRate')).toHaveLength(0);
    expect([...of('CalendarEvent'), ...of('Shift')].filter(({ record }) => record.state === 'DRAFT')).toEqual(
      [],
    );
  });

  test('reaches exactly the offers and swaps in which they have a part', () => {
    // Works for offers and swaps alike: the requester, whoever has the shift now, and the
    // receivers of the requests made for it, looked up in both request tables.
    const parties = ({ id, requesterId, shiftId }: { id: string; requesterId: string; shiftId: string }) => [
      requesterId,
      db.Shift.get(shiftId)?.assigneeId,
      ...db.ShiftOfferRequest.list({ shiftOfferId: id }).map(({ receiverId }) => receiverId),
      ...db.ShiftSwapRequest.list({ shiftSwapId: id }).map(({ receiverId }) => receiverId),
    ];
    const trades = [...db.ShiftOffer.list(), ...db.ShiftSwap.list()];
    // Both sides filter the same list in the same order, so a trade that is wrongly visible fails
    // as well as one that is wrongly hidden.
    expect(trades.filter(({ id }) => seenBy(name).ids.has(id))).toEqual(
      trades.filter((trade) => parties(trade).includes(me)),
    );
  });
});

// The counterpart to the tests above: rules that hide too much would pass those, but fail here.
test('what screens need stays', () => {
  const count = (name: PersonName, type: string) => seenBy(name).of(type).length;
  expect(count('owner', 'JobSitePayRate')).toBe(2);
  expect(count('owner', 'CalendarEvent')).toBe(db.CalendarEvent.list().length);
  expect(count('payroll', 'TimeCardPunch')).toBe(db.TimeCardPunch.list().length);
  for (const type of ['Acknowledgement', 'TimeCardPunch']) expect(count('employee', type)).toBeGreaterThan(0);
  for (const type of ['MessageBoardPost', 'Document']) {
    const asking = seenBy('owner')
      .of(type)
      .filter(({ record }) => record.acknowledgementRequired);
    expect(asking.length).toBeGreaterThan(0);
    for (const { record, shown } of asking) expect(shown.acknowledgements).toEqual(record.acknowledgements);
  }
  // A reference that the payroll person may not see would come as null and differ from the stored
  // id.
  for (const { record, shown } of seenBy('payroll').of('Timesheet')) {
    expect(shown.referenceObject?.id ?? null).toBe(record.referenceObjectId);
  }
  // A manager looks into the cards of their own schedules only.
  const kiosk = db.Schedule.find({ name: 'Airport Kiosk' })?.id;
  // Cards with hidden punches show an empty list, so the filter leaves those whose punches are
  // open to this manager. An empty outcome would fail below, as one schedule is expected.
  const punched = seenBy('kioskManager')
    .of('TimeCard')
    .filter(({ shown }) => shown.punches.length > 0);
  expect([...new Set(punched.map(({ record }) => record.scheduleId))]).toEqual([kiosk]);
});

test('whoever has either shift of a swap by now sees all of it', async () => {
  const [request] = db.ShiftSwapRequest.list();
  const swap = db.ShiftSwap.get(request?.shiftSwapId);
  const query = `{ shiftSwap(id: "${swap?.id}") { shift { id } shiftSwapRequests { targetShift { id } } } }`;
  const heir = as('withoutEmail') as Context;
  // The heir has no part in the swap yet, which is why the same query must give nothing first.
  expect(await ask(heir, query)).toBeNull();
  for (const id of [swap?.shiftId, request?.targetShiftId]) {
    const shift = db.Shift.get(id)!;
    // Kept so that the shift can be handed back at the end of the round. Otherwise the second
    // round would not prove that the target shift alone is enough.
    const { assigneeId } = shift;
    db.Shift.update(shift, { assigneeId: heir.me.id });
    expect((await ask(heir, query)).shiftSwapRequests[0].targetShift.id).toBe(request?.targetShiftId);
    db.Shift.update(shift, { assigneeId });
  }
});

describe('an id of another workspace is refused', () => {
  const [from, to] = ['2024-05-06T00:00:00.000Z', '2024-05-13T00:00:00.000Z'];
  const scheduleId = db.Schedule.find({ default: true })?.id;
  const photos = [company.db.StoredFile.list()[0]?.key];
  const period = { fromTime: from, toTime: to };
  // The ids belong to restaurants while the caller is in the bakery. They sit in plain fields, in
  // lists and in nested objects, and one row passes a user's id where a schedule's is expected.
  test.each([
    ['uploadSchedulePhoto', { startTime: from, endTime: to, photos, scheduleId }],
    ['uploadSchedulePhoto', { startTime: from, endTime: to, photos, scheduleId: idOf('employee') }],
    ['copyShifts', { toWeek: to, scheduleId }],
    ['exportSchedule', { ...period, groupId: db.Group.list()[0]?.id }],
    ['exportTimesheet', { ...period, employeeIds: [idOf('employee')] }],
    ['updateUser', { userId: idOf('newOwner'), scheduleIds: [scheduleId] }],
    ['createSchedule', { name: 'Night', schedulesUsers: [{ userId: idOf('employee'), _destroy: true }] }],
  ])('by %s', async (name, input) => {
    // The schema prints the argument's type as a query needs it, so one template serves every
    // mutation in the table.
    const type = company.schema.getMutationType()?.getFields()[name]?.args[0]?.type;
    const mutation = `mutation ($input: ${type}) { ${name}(input: $input) { errors { type } } }`;
    const { errors } = await ask(as('newOwner', 'bakery'), mutation, { input });
    expect(errors).toEqual([{ type: 'record_not_found' }]);
  });
});
