/*
 * Answers the SQLite calls of a key-value store from a map in memory, without an SQL engine: a
 * statement's exact text picks the function that gives its rows. Preparing checks that text and
 * keeps it on the statement, running calls the function with the bound values, and stepping or
 * fetching takes from the rows left over, so a statement has to be prepared before it runs. The
 * map is read from the stored JSON as the module loads, and a change writes the whole of it back.
 */
import { SharedObject } from './events';
import { nativeModule, resolved } from './nativeModule';
import { outside } from './outside';

/** The one table that `expo-sqlite/kv-store` keeps; it is written at once, as the process may end at any time. */
const table = new Map<string, string>(Object.entries(JSON.parse(outside.readStore())));
const save = () => outside.writeStore(JSON.stringify(Object.fromEntries(table)));

/** The statements of `kv-store`. Each gives its rows. */
const statements: Record<string, (...values: string[]) => unknown[][]> = {
  'PRAGMA user_version': () => [[1]],
  'SELECT value FROM storage WHERE key = ?;': (key) => (table.has(key!) ? [[table.get(key!)]] : []),
  'SELECT key FROM storage;': () => [...table.keys()].map((key) => [key]),
  'INSERT INTO storage (key, value) VALUES (?, ?) ON CONFLICT(key) DO UPDATE SET value = excluded.value;'(
    key,
    value,
  ) {
    table.set(key!, value!);
    save();
    return [];
  },
  'DELETE FROM storage WHERE key = ?;'(key) {
    table.delete(key!);
    save();
    return [];
  },
};

class NativeDatabase extends SharedObject {
  async initAsync() {}
  async closeAsync() {}
  async execAsync(source: string) {
    if (/^(PRAGMA|BEGIN|COMMIT|CREATE TABLE IF NOT EXISTS)/.test(source)) return;
    throw new Error(`The stand-in for SQLite doesn't know: ${source}`);
  }
  async prepareAsync(statement: NativeStatement, source: string) {
    // Refusing an unknown text here is what lets `runAsync` look the statement up without a check
    // of its own.
    if (!statements[source]) throw new Error(`The stand-in for SQLite doesn't know: ${source}`);
    statement.source = source;
  }
}

class NativeStatement extends SharedObject {
  source = '';
  private rows: unknown[][] = [];
  async runAsync(_: NativeDatabase, values: Record<string, string>) {
    this.rows = statements[this.source]!(...Object.values(values));
    // The first row leaves the list as it is handed out. With three stored keys, `SELECT key`
    // gives one here and `getAllAsync` the other two.
    return { lastInsertRowId: 0, changes: 1, firstRowValues: this.rows.shift() ?? [] };
  }
  async stepAsync() {
    return this.rows.shift() ?? null;
  }
  async getAllAsync() {
    return this.rows.splice(0);
  }
  async getColumnNamesAsync() {
    return [/SELECT (\w+)|PRAGMA (\w+)/.exec(this.source)?.slice(1).find(Boolean) ?? ''];
  }
  async resetAsync() {}
  async finalizeAsync() {}
}

export const storedTexts = () => [...table.values()];

export const storeModules = {
  ExpoSQLite: nativeModule('ExpoSQLite', {
    NativeDatabase,
    NativeStatement,
    NativeSession: SharedObject,
    defaultDatabaseDirectory: `${outside.home}/databases`,
    bundledExtensions: {},
    ensureDatabasePathExistsAsync: resolved,
  }),
};
