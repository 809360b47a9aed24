/*
 * Sends mutations through the app's own client to a server in the same process, then looks at the
 * records made there. Each test starts with a fresh server and a signed-in owner, and can have the
 * answers to chosen calls cut off. Together they pin down when a repeated input counts as the same
 * wish: while its answer is missing it makes nothing twice, but what was deleted or undone is made
 * again. The last test sorts the whole schema into mutations that may be repeated and those that
 * may not.
 */
import { gql } from '@apollo/client';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { SentOnceLink } from '#/graphql/links/SentOnceLink';
import { answerInProcess } from '#/testing/answerInProcess';
import { signIn } from '#/testing/signIn';
import { readSchema } from '#server/core/schema';
import { addMember } from '#server/rules/members';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

async function openAsOwner() {
  const company = createServer();
  answerInProcess(company);
  await signIn(company, person(company.db, 'owner').id);
  const workspace = company.workspacesOf(person(company.db, 'owner'))[0]!;
  const { db } = company.in(workspace.id);
  /** A phone's own call, whose first answers may be lost. */
  async function send(field: string, input: object, lost = 0) {
    // `createShift` gives `CreateShiftInput`, the type that the mutation text declares for its
    // variable.
    const type = `${field[0]?.toUpperCase()}${field.slice(1)}Input`;
    const mutation = gql(
      `mutation ${field}($input: ${type}!) { ${field}(input: $input) { errors { type } } }`,
    );
    // Only the answer is cut: the server has done the work, as the record counts below show.
    if (lost > 0) company.faults.add({ operation: field, kind: 'cut', times: lost });
    const { data } = await GraphqlClientSetup.client.mutate({ mutation, variables: { input } });
    // Undefined means that no answer came, an empty list that the server answered without errors.
    return (data as Record<string, { errors: unknown[] }> | undefined)?.[field]?.errors;
  }
  return { company, db, send };
}

type Db = Awaited<ReturnType<typeof openAsOwner>>['db'];
/**
 * Yields equal values at each call, because the link recognises a repeated wish by the JSON text
 * of its input.
 */
const shift = (db: Db) => ({
  startTime: '2031-03-04T08:00:00.000Z',
  endTime: '2031-03-04T16:00:00.000Z',
  timezone: 'Europe/Berlin',
  breakDuration: 30,
  scheduleId: db.Schedule.find({ default: true })?.id,
});
const leave = (db: Db) => ({
  employeeId: person(db, 'owner').id,
  approverId: person(db, 'owner').id,
  leaveCategoryId: db.LeaveCategory.list()[0]?.id,
  from: '2031-03-04T00:00:00.000Z',
  to: '2031-03-04T23:59:59.999Z',
  allDay: true,
  days: [],
  timezone: 'UTC',
});
/**
 * The same eight hours as the shift, under the field names that a timesheet takes.
 */
const timesheet = (db: Db) => {
  const { startTime: from, endTime: to, timezone } = shift(db);
  return { employeeId: person(db, 'owner').id, from, to, timezone };
};

// `count` is what one successful call adds: a shift with 10 copies makes 11 records, a batch with
// two assignees makes 2.
test.each<[field: string, table: keyof Db, input: (db: Db) => object, count: number]>([
  ['createShift', 'Shift', (db) => ({ ...shift(db), numOfCopies: 10 }), 11],
  ['createShiftBatch', 'Shift', (db) => ({ ...shift(db), assignees: [{}, {}] }), 2],
  ['createSchedule', 'Schedule', () => ({ name: 'Pier' }), 1],
  [
    'createJobSite',
    'JobSite',
    () => ({ name: 'Pier', address: 'Pier 1', geoLat: 1, geoLong: 1, scheduleIds: [] }),
    1,
  ],
  ['createGroups', 'Group', () => ({ groupsInput: [{ name: 'Juggler' }] }), 1],
  ['createUsers', 'Membership', () => ({ usersInput: [{ firstName: 'Ada', email: '' }] }), 1],
  ['draftLeave', 'LeaveRequest', leave, 1],
  ['draftTimesheet', 'Timesheet', timesheet, 1],
  ['createMessageBoard', 'MessageBoard', () => ({ name: 'News' }), 1],
])('%s makes nothing twice when its answers are lost', async (field, table, input, count) => {
  const { db, send } = await openAsOwner();
  const size = () => (db[table] as Db['Shift']).list().length;
  const before = size();
  // Two calls lose one answer each. Both go out under the same key, so the first makes the records
  // and the second adds none.
  for (const lost of [1, 1]) expect(await send(field, input(db), lost)).toBeUndefined();
  expect(size()).toBe(before + count);
  // The third call still carries that key and at last gets its answer; with it the link forgets
  // the wish.
  expect(await send(field, input(db))).toEqual([]);
  expect(size()).toBe(before + count);
});

test('a colleague who has published the shift meanwhile makes no second one necessary; a deleted one is', async () => {
  const { company, db, send } = await openAsOwner();
  // Holds the record objects themselves, so that `made` finds whatever was added later.
  const before = new Set(db.Shift.list());
  const made = () => db.Shift.list((each) => !before.has(each));
  await send('createShift', shift(db), 1);
  const manager = company.contextFor(person(db, 'manager').id, db.Shift.list()[0]!.workspaceId!);
  const publish = `mutation { publishShifts(input: { shiftIds: ["${made()[0]!.id}"], publishShiftType: NO_NOTIFY }) { errors { type } } }`;
  // Goes straight to the server as the manager, past the client and its stored keys.
  const answer = await company.execute({ query: publish }, manager);
  expect(answer.data).toMatchObject({ publishShifts: { errors: [] } });
  // The first answer is still missing, so the key is the same. The server recognises its shift
  // although the state has changed, and no second draft appears.
  await send('createShift', shift(db), 1);
  expect(made()).toMatchObject([{ state: 'OPENING' }]);

  // The deletion is no failure either, though the shift is gone at the second attempt.
  const { id: shiftId } = made()[0]!;
  await send('destroyShift', { shiftId }, 1);
  expect(await send('destroyShift', { shiftId })).toEqual([]);
  // Neither `createShift` call was answered, so this one reuses their key. As the shift made under
  // it is gone, the server makes a new one.
  await send('createShift', shift(db));
  expect(made()).toMatchObject([{ state: 'DRAFT' }]);
});

test.each<[field: string, input: (db: Db) => object]>([
  ['createShiftBatch', (db) => ({ ...shift(db), assignees: [{}, {}] })],
  // It only answers that it is done.
  [
    'copyShifts',
    (db) => ({
      scheduleId: shift(db).scheduleId,
      fromWeek: '2031-03-04T12:00:00.000Z',
      toWeek: '2031-03-11T12:00:00.000Z',
    }),
  ],
])('what %s has made is made once, and again when it is deleted', async (field, getInput) => {
  const { db, send } = await openAsOwner();
  // Both calls are answered, so each has its own key and two equal shifts exist. They give
  // `copyShifts` two to copy, which is why both cases expect 2.
  for (const _ of [1, 2]) await send('createShift', shift(db));
  const before = new Set(db.Shift.list());
  const made = () => db.Shift.list((each) => !before.has(each) && !each.recurrenceId);
  const input = getInput(db);
  // The last of the three is answered, which clears the key.
  for (const lost of [1, 1, 0]) await send(field, input, lost);
  expect(made()).toHaveLength(2);
  // A new wish under a new key. Its lost answer keeps that key in store for the call after the
  // deletions.
  await send(field, input, 1);
  for (const { id: shiftId } of made()) await send('destroyShift', { shiftId });
  // The key is known to the server, but what it stood for is deleted, so the work is done again.
  expect(await send(field, input)).toEqual([]);
  expect(made()).toHaveLength(2);
});

test('an export is mailed again though its answer was lost: hours may have been corrected since', async () => {
  const { company, send } = await openAsOwner();
  const month = { fromTime: '2031-03-01T05:00:00.000Z', toTime: '2031-04-01T03:59:59.999Z' };
  const mails = () => company.db.Message.list({ kind: 'export' }).length;
  const before = mails();
  // `export` is not among the link's words for what happens once, so the call gets no key and both
  // calls send a mail.
  await send('exportTimesheet', month, 1);
  expect(await send('exportTimesheet', month)).toEqual([]);
  expect(mails()).toBe(before + 2);
});

test('what a colleague has undone since can be done again', async () => {
  const { db, send } = await openAsOwner();
  await send('createShift', shift(db));
  const made = db.Shift.list().at(-1)!;
  const publish = { shiftIds: [made.id], publishShiftType: 'NO_NOTIFY' };
  await send('publishShifts', publish, 1);
  expect(made.state).toBe('OPENING');
  // Written to the database directly, as a colleague's change that this client hears nothing of.
  db.Shift.update(made, { state: 'DRAFT' });
  // Goes out under the key of the lost call. An answer from memory would leave the shift a draft,
  // so the server has to check the present state.
  expect(await send('publishShifts', publish)).toEqual([]);
  expect(made.state).toBe('OPENING');
});

test('the same wish in another company is another one', async () => {
  const { company, db, send } = await openAsOwner();
  const owner = person(company.db, 'owner');
  const bakery = sampleWorkspace(company.db, 'bakery');
  const inBakery = company.in(bakery.id);
  const other = inBakery.db;
  addMember(inBakery, owner, { roles: ['OWNER'] });
  const input = { groupsInput: [{ name: 'Juggler' }] };
  // The lost answer leaves this wish open when the same person moves to the other workspace with
  // an equal input.
  await send('createGroups', input, 1);
  await signIn(company, owner.id, bakery.id);
  expect(await send('createGroups', input)).toEqual([]);
  // One group in each: the second call neither counted as done nor reached the first workspace
  // again.
  for (const each of [db, other]) expect(each.Group.list({ name: 'Juggler' })).toHaveLength(1);
});

/**
 * The counterpart of the link's own list. The capital letter ends the word, so `linkX` matches and
 * `linkedX` does not.
 */
const repeatableWords =
  /^(acknowledge|archive|export|finish|generate|join|last|leave|link|mark|message|read|round|sync|toggle|unacknowledge|unarchive|unconfirm|undo|unlink|update|verify|view)[A-Z]/;

test('of every mutation it is known whether it may be repeated', () => {
  const fields = Object.keys(readSchema().getMutationType()!.getFields());
  // Keeps the names on which both tests agree, that is, those in both lists or in neither.
  // `createShift` gives true and false and drops out; a mutation that starts with an unlisted word
  // gives false twice and fails the test until it is put in one list.
  expect(fields.filter((name) => SentOnceLink.happensOnce(name) === repeatableWords.test(name))).toEqual([]);
});
