/*
 * Sends bad and borderline inputs through the schema of one sample company and checks the answers.
 * The setup picks an owner's context and one draft shift, and `change` wraps each input in its
 * mutation. The tests share that company, so refusals must leave the store as it was; only the
 * last test changes the shift.
 */
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';
import { ask } from '#server/testing/ask';
import { Clock } from './clock';

const clock = new Clock();
clock.set('2024-05-06T07:00:00.000Z', { still: true });
const company = createServer({ clock });
company.keepUp();
const workspaceId = sampleWorkspace(company.db, 'restaurants').id;
const owner = company.contextFor(person(company.db, 'owner').id, workspaceId);
/**
 * The shift needs a job site because one case below sends its id and the last test clears it. That
 * test reads the change from this same object.
 */
const shift = owner.db.Shift.find(({ state, jobSiteId }) => state === 'DRAFT' && jobSiteId !== null);
const shiftId = shift?.id;
const jobSiteId = shift?.jobSiteId;

/**
 * The input's type name comes from the schema, so a case needs no more than the mutation's name
 * and its values.
 */
function change(mutation: string, input: object) {
  const type = company.schema.getMutationType()?.getFields()[mutation]?.args[0]?.type;
  return ask(
    owner,
    `mutation ($input: ${type}) { ${mutation}(input: $input) { errors { type attribute } } }`,
    { input },
  );
}

test.each<[attribute: string, mutation: string, input: object]>([
  ['timezone', 'updateShift', { shiftId, timezone: null }],
  ['timezone', 'updateShift', { shiftId, timezone: 'Nowhere/Land' }],
  ['scheduleId', 'updateShift', { shiftId, scheduleId: 'NULL' }],
  ['note', 'updateShift', { shiftId, note: 'x'.repeat(1_000_000) }],
  ['recurrenceRule', 'updateShift', { shiftId, recurrenceRule: 'FREQ=DAILY;INTERVAL=-1' }],
  ['endTime', 'updateShift', { shiftId, startTime: '2024-05-06T07:00:00Z', endTime: '9999-01-01T00:00:00Z' }],
  ['address', 'updateJobSite', { jobSiteId, address: null }],
  ['rate', 'updateJobSite', { jobSiteId, payRate: { rate: -1 } }],
  ['metadata', 'updateWorkspace', { workspaceId, metadata: { text: 'x'.repeat(1_000_000) } }],
  ['weekStartsOn', 'updateWorkspaceSettings', { workspaceId, weekStartsOn: 7 }],
  ['wifiClockIn', 'updateWorkspaceSettings', { workspaceId, wifiClockIn: null }],
  ['typicalWorkDuration', 'updateWorkspaceSettings', { workspaceId, typicalWorkDuration: 1e15 }],
])(
  'a bad %s for %s is refused by its name, and nothing is stored (%#)',
  async (attribute, mutation, input) => {
    // The whole store is compared as text, so a stray write to another table shows too. Comparing
    // to `true` keeps a failure from printing both texts.
    const before = JSON.stringify(company.store.save());
    expect((await change(mutation, input)).errors).toEqual([{ type: 'invalid', attribute }]);
    expect(JSON.stringify(company.store.save()) === before).toBe(true);
  },
);

// Year 10000 is the first beyond the limit. The scalar refuses it before the mutation runs, so the
// call rejects instead of giving payload errors.
test('far years and endless nesting are refused, in changes and in filters', async () => {
  await expect(change('updateShift', { shiftId, endTime: '+010000-01-01T00:00:00Z' })).rejects.toThrow(
    '9999',
  );
  // Each round adds an object and a list: 100 rounds nest about 200 deep, past the limit of 50.
  let filter = {};
  for (let level = 0; level < 100; level++) filter = { _or: [filter] };
  expect((await change('updateWorkspace', { workspaceId, metadata: filter })).errors).toHaveLength(1);
  const shifts = 'query ($filter: ShiftFilter) { shifts(filter: $filter) { __typename } }';
  await expect(ask(owner, shifts, { filter })).rejects.toThrow('nested too deeply');
});

test('what may be empty is cleared, and a text may say "NULL"', async () => {
  const { errors } = await change('updateShift', { shiftId, jobSiteId: 'NULL', color: null, note: 'NULL' });
  expect(errors).toEqual([]);
  expect(shift).toMatchObject({ jobSiteId: null, color: null, note: 'NULL' });
});
