/*
 * Checks two promises that the rest of the server builds on: a cursor keeps its place while a list
 * changes, and a refused change is taken back completely. The first test pages through a plain
 * array that is altered between the calls. The second opens two workspaces on one store, lets a
 * change throw half-way and compares the saved data before and after. It goes on with the same
 * records to see when `updatedAt` rises.
 */
import { Clock } from './clock';
import { openDatabase, Store } from './database';
import { page } from './paging';

test('a list is read page by page, also when entries come and go between the pages', () => {
  let items = Array.from({ length: 60 }, (_, index) => ({ id: `item${index}` }));
  const first = page(items, {});
  expect([first.edges.length, first.pageInfo.hasNextPage]).toEqual([25, true]);
  // The new entry moves all others by one. Counting positions would show item24 again; the cursor
  // leads on to item25.
  items = [{ id: 'new' }, ...items];
  const second = page(items, { after: first.pageInfo.endCursor });
  expect(second.nodes[0]?.id).toBe('item25');
  // item49 ended the second page, so the cursor now names an entry that is gone. Reading still
  // goes on at item50, with 10 left.
  items = items.filter(({ id }) => id !== 'item49');
  const third = page(items, { after: second.pageInfo.endCursor });
  expect([third.nodes[0]?.id, third.edges.length, third.pageInfo.hasNextPage]).toEqual(['item50', 10, false]);
  // An empty page hands back the cursor it was given, so a reader can ask again from there later.
  const end = page(items, { after: third.pageInfo.endCursor });
  expect([end.edges.length, end.pageInfo.endCursor]).toEqual([0, third.pageInfo.endCursor]);

  expect(page(items, {}, { whole: true }).edges).toHaveLength(60);
  expect(page(items, { first: 1000 }).edges).toHaveLength(60);
  const last = page(items, { last: 2, before: third.pageInfo.startCursor });
  expect([last.nodes.map(({ id }) => id), last.pageInfo.hasPreviousPage]).toEqual([
    ['item47', 'item48'],
    true,
  ]);
});

test('a refused change leaves no trace, and no workspace sees another', () => {
  const store = new Store(new Clock('2024-05-06T07:00:00.000Z'));
  const [here, there] = [openDatabase(store, 'here'), openDatabase(store, 'there')];
  const role = here.Role.add({ name: 'Cook', code: 'EMPLOYEE', description: null });
  const second = here.Role.add({ name: 'Waiter', code: 'EMPLOYEE', description: null });
  // Compared as text, so the order of records and fields must come back too, not only their
  // values.
  const before = JSON.stringify(store.save());
  const later = jest.fn();
  expect(() =>
    store.allOrNothing(() => {
      here.Role.update(role, { name: 'Chef' });
      here.Role.remove(role);
      here.Role.add({ name: 'Guest', code: 'CONTRACTOR', description: null });
      store.whenDone(later);
      throw new Error('refused');
    }),
  ).toThrow('refused');
  expect(JSON.stringify(store.save())).toBe(before);
  expect(later).not.toHaveBeenCalled();
  expect(there.Role.list()).toEqual([]);
  expect(there.Role.get(role.id)).toBeUndefined();

  const { updatedAt } = second;
  // An equal name and an undefined description are no change, so the time stays.
  here.Role.update(second, { name: 'Waiter', description: undefined });
  expect(second.updatedAt).toBe(updatedAt);
  // This may fall in the same millisecond as the creation; the time is then set 1 ms past the old
  // one, so it still rises.
  here.Role.update(second, { name: 'Head waiter' });
  expect(second.updatedAt > updatedAt).toBe(true);
});
