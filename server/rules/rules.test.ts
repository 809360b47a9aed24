/*
 * Tests the rules as a whole against a running sample company. The first test compares the names
 * in allRules with the fields of the schema, and the second reads the required fields of the
 * records through the server. Both share one company, whose clock the second moves on, while the
 * last test opens two servers of its own to show that they share no state.
 */
import { type GraphQLObjectType, getNamedType, isLeafType, isNonNullType, isObjectType } from 'graphql';
import type { Context } from '#server/core';
import { Clock } from '#server/core/clock';
import { createServer } from '#server/start';
import { allRules } from '.';

const company = createServer();

test('everything that the application can ask has rules', () => {
  const names = (part: object | undefined) => Object.keys(part ?? {});
  const fields = (type: GraphQLObjectType | null | undefined) => names(type?.getFields()).sort();
  const { schema } = company;
  // Names are not made unique, so a field that two sets of rules answer fails the comparison, just
  // as a missing one does.
  const known = (of: (rules: (typeof allRules)[number]) => string[]) => allRules.flatMap(of).sort();
  expect(known((rules) => [...names(rules.queries), ...names(rules.openQueries)])).toEqual(
    fields(schema.getQueryType()),
  );
  expect(known((rules) => [...names(rules.mutations), ...names(rules.openMutations)])).toEqual(
    fields(schema.getMutationType()),
  );
  expect(known((rules) => names(rules.subscriptions))).toEqual(fields(schema.getSubscriptionType()));
});

/** The fields that must have a value but have none, of all records of the company. */
function missingFields(): string[] {
  const missing = new Set<string>();
  for (const workspace of company.db.Workspace.list()) {
    const owner = company.db.RolesUser.list({ workspaceId: workspace.id }).find(
      ({ roleId }) => company.db.Role.get(roleId)?.code === 'OWNER',
    );
    // Fields are read as an owner of the record's workspace would read them.
    const context = company.contextFor(owner?.userId, workspace.id) as Context;
    for (const [name, table] of company.store.tables) {
      const type = company.schema.getType(name);
      if (!isObjectType(type)) continue;
      for (const record of table.values()) {
        if (record.workspaceId !== workspace.id) continue;
        for (const field of Object.values(type.getFields())) {
          // Fields with arguments are passed over, since there are none to give them.
          if (!isNonNullType(field.type) || field.args.length > 0) continue;
          const value = company.fieldOf(name, record, field.name, context);
          if (value === undefined || value === null) missing.add(`${name}.${field.name}`);
          const leaf = getNamedType(field.type);
          // Serializing throws on a value that its type can't express, so a wrong value fails the
          // test as well as a missing one.
          if (isLeafType(leaf) && !Array.isArray(value) && value != null) leaf.serialize(value);
        }
      }
    }
  }
  return [...missing];
}

test('the sample company is whole, also after some days away', () => {
  expect(missingFields()).toEqual([]);
  // Taken before the clock moves on by 9 * 24 * 60 = 12,960 minutes, because catchUp is told from
  // when to make up.
  const left = company.store.now();
  company.clock.advance(9 * 24 * 60);
  company.catchUp(left);
  company.keepUp();
  expect(missingFields()).toEqual([]);
});

test('a second company knows nothing of what was done in the first', () => {
  // Both start at the same fixed time, so that their saved contents can be compared as text.
  const open = () => createServer({ clock: new Clock('2024-05-06T07:00:00.000Z') });
  const first = open();
  // Kept as text, which the changes below can't alter.
  const before = JSON.stringify(first.store.save());
  const [user] = first.db.User.list();
  const [file] = first.db.StoredFile.list();
  if (!user || !file) throw new Error('The sample company is empty');
  const content = first.files.read(file);
  first.db.User.update(user, { name: 'Somebody else' });
  first.files.remove(file.key);
  // Opened only after the changes, so anything shared with the first would show here.
  const second = open();
  expect(JSON.stringify(second.store.save())).toBe(before);
  expect(second.files.read(file)).toEqual(content);
});
