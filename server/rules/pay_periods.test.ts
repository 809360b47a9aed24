/*
 * Exercises the pay calendars through real queries and mutations on a server with sample
 * companies. setUp() starts a fresh server and gives callers by role and workspace, so a test can
 * compare the calendars before and after a change. send() resolves to the type of the first error,
 * or to undefined when the change went through.
 */
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace, type WorkspaceName } from '#server/sample/workspaces';
import { createServer } from '#server/start';
import { ask } from '#server/testing/ask';

const fields = { name: 'Crew', period: 'WEEKLY', endDate: 5, isDefault: false, userIds: [] };

function setUp() {
  const company = createServer();
  const idOf = (name: PersonName) => person(company.db, name).id;
  function as(name: PersonName, where: WorkspaceName = 'restaurants') {
    const context = company.contextFor(idOf(name), sampleWorkspace(company.db, where).id);
    return {
      list: (): Promise<{ id: string; name: string; isDefault: boolean; users: { id: string }[] }[]> =>
        ask(context, '{ payPeriods { id name isDefault users { id } } }'),
      async send(verb: 'Create' | 'Update' | 'Destroy', input: object) {
        const mutation = `mutation ($input: ${verb}PayPeriodInput!) {
          ${verb.toLowerCase()}PayPeriod(input: $input) { errors { type } }
        }`;
        return (await ask(context, mutation, { input })).errors[0]?.type;
      },
    };
  }
  return { as, idOf };
}

test('everybody is in exactly one calendar, and stays there when another becomes the default', async () => {
  const { as, idOf } = setUp();
  const owner = as('owner');
  const [hourly] = await owner.list();
  // One person comes from each of the two calendars, so both shrink by one and the new one holds
  // two. The old default keeps the rest of its people although it loses the mark.
  await owner.send('Create', { ...fields, isDefault: true, userIds: [idOf('manager'), idOf('employee')] });
  expect((await owner.list()).map(({ name, isDefault, users }) => [name, isDefault, users.length])).toEqual([
    ['Hourly staff', false, hourly!.users.length - 1],
    ['Management', false, 1],
    ['Crew', true, 2],
  ]);

  const newOwner = as('newOwner', 'bakery');
  // Asks for a calendar that isn't the default, but it is the first of this workspace and becomes
  // it anyway.
  await newOwner.send('Create', fields);
  expect(await newOwner.list()).toMatchObject([{ isDefault: true }]);
});

test('only an owner reads and changes calendars, and one stays the default', async () => {
  const { as } = setUp();
  const before = await as('owner').list();
  const [defaultId, otherId] = before.map(({ id }) => id);
  await expect(as('manager').list()).rejects.toThrow();
  for (const [caller, verb, input, error] of [
    [as('manager'), 'Create', fields, 'not_authorized'],
    [as('manager'), 'Update', { ...fields, id: otherId }, 'not_authorized'],
    [as('manager'), 'Destroy', { id: otherId }, 'not_authorized'],
    [as('newOwner', 'bakery'), 'Destroy', { id: otherId }, 'record_not_found'],
    [as('owner'), 'Destroy', { id: defaultId }, 'invalid'],
    [as('owner'), 'Update', { ...fields, id: defaultId }, 'invalid'],
    [as('owner'), 'Create', { ...fields, endDate: 7 }, 'invalid'],
  ] as const) {
    expect(await caller.send(verb, input)).toBe(error);
  }
  // Refused changes mustn't leave anything half done.
  expect(await as('owner').list()).toEqual(before);
});
