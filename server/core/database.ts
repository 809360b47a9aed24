import type { Row, Tables } from '#server/records';
import type { Clock } from './clock';
import { newId } from './ids';

type TableName = keyof Tables & string;
export type New<T extends Row> = Omit<T, keyof Row> & Partial<Row>;
/** Fields that must be equal, or a test. */
type Where<T> = Partial<T> | ((record: T) => boolean);

interface Stored {
  type: string;
  record: Row;
}

/** All records of all workspaces, and the way back when a change is refused half-way. */
export class Store {
  readonly tables = new Map<string, Map<string, Row>>();
  private readonly index = new Map<string, Stored>();
  private undo: (() => void)[] | undefined;
  private afterwards: (() => void)[] = [];
  private afterRefusal: (() => void)[] = [];
  onChange: () => void = () => {};

  constructor(readonly clock: Clock) {}

  now(): string {
    return this.clock.now().toISOString();
  }

  table(type: string): Map<string, Row> {
    const table = this.tables.get(type) ?? new Map<string, Row>();
    this.tables.set(type, table);
    return table;
  }

  find(id: string | null | undefined): Stored | undefined {
    return id ? this.index.get(id) : undefined;
  }

  put(type: string, record: Row): void {
    if (this.index.has(record.id)) throw new Error(`There is a record ${record.id} already.`);
    this.table(type).set(record.id, record);
    this.index.set(record.id, { type, record });
    this.changed(() => this.take(type, record.id));
  }

  take(type: string, id: string): void {
    const table = this.table(type);
    const record = table.get(id);
    if (!record) return;
    const before = [...table];
    table.delete(id);
    this.index.delete(id);
    this.changed(() => {
      table.clear();
      for (const [key, row] of before) table.set(key, row);
      this.index.set(id, { type, record });
    });
  }

  patch(record: Row, patch: Partial<Row>): void {
    const before = { ...record };
    Object.assign(record, patch);
    this.changed(() => {
      for (const key of Object.keys(record)) if (!(key in before)) delete record[key as keyof Row];
      Object.assign(record, before);
    });
  }

  private changed(undo: () => void): void {
    this.undo?.push(undo);
    this.onChange();
  }

  /** Makes all changes of `work`, or none when it throws. */
  allOrNothing<T>(work: () => T): T {
    if (this.undo) return work();
    const steps: (() => void)[] = [];
    this.undo = steps;
    let result: T;
    try {
      result = work();
    } catch (error) {
      this.undo = undefined;
      this.afterwards = [];
      for (const step of steps.reverse()) step();
      for (const step of this.afterRefusal.splice(0)) step();
      throw error;
    }
    this.undo = undefined;
    this.afterRefusal = [];
    for (const step of this.afterwards.splice(0)) step();
    return result;
  }

  /** Does something once the change at hand is made; never when it is refused. */
  whenDone(step: () => void): void {
    if (this.undo) this.afterwards.push(step);
    else step();
  }

  /** Does something once the change at hand is refused and taken back. */
  whenRefused(step: () => void): void {
    this.afterRefusal.push(step);
  }

  save(): Record<string, Row[]> {
    return Object.fromEntries([...this.tables].map(([type, table]) => [type, [...table.values()]]));
  }

  load(saved: Record<string, Row[]>): void {
    this.clear();
    for (const [type, records] of Object.entries(saved)) for (const record of records) this.put(type, record);
  }

  clear(): void {
    this.tables.clear();
    this.index.clear();
  }
}

/** The records of one type, in the order in which they were added. */
export class Table<T extends Row> {
  constructor(
    private readonly store: Store,
    readonly type: string,
    /** Only records of this workspace, and those that belong to none. */
    private readonly workspaceId: string | undefined,
  ) {}

  private sees(record: Row): boolean {
    return !this.workspaceId || !record.workspaceId || record.workspaceId === this.workspaceId;
  }

  get(id: string | null | undefined): T | undefined {
    const record = id ? this.store.table(this.type).get(id) : undefined;
    return record && this.sees(record) ? (record as T) : undefined;
  }

  list(where: Where<T> = {}, most = Number.POSITIVE_INFINITY): T[] {
    const fits = typeof where === 'function' ? where : equals(where);
    const found: T[] = [];
    for (const record of this.store.table(this.type).values()) {
      if (!this.sees(record) || !fits(record as T)) continue;
      found.push(record as T);
      if (found.length >= most) break;
    }
    return found;
  }

  find(where: Where<T>): T | undefined {
    return this.list(where, 1)[0];
  }

  add(fields: New<T>): T {
    const now = this.store.now();
    const record = {
      id: newId(),
      workspaceId: this.workspaceId ?? null,
      createdAt: now,
      updatedAt: now,
      ...withoutAbsent(fields),
    } as T;
    this.store.put(this.type, record);
    return record;
  }

  /** Absent fields stay as they are. Raises `updatedAt` when anything changes. */
  update(record: T | string, patch: Partial<T>): T {
    const current = typeof record === 'string' ? this.get(record) : record;
    if (!current) throw new Error(`There is no ${this.type} ${record}.`);
    const changes = Object.entries(withoutAbsent(patch)).filter(
      ([key, value]) => JSON.stringify(value) !== JSON.stringify(current[key as keyof T]),
    );
    if (changes.length > 0) {
      this.store.patch(current, { updatedAt: this.later(current.updatedAt), ...Object.fromEntries(changes) });
    }
    return current;
  }

  /** Says that something shown with this record has changed: a time card's warning, a position's colour. */
  touch(record: T | undefined): void {
    if (record) this.store.patch(record, { updatedAt: this.later(record.updatedAt) });
  }

  remove(record: T | string): void {
    const id = typeof record === 'string' ? record : record.id;
    if (this.get(id)) this.store.take(this.type, id);
  }

  private later(before: string): string {
    const now = this.store.now();
    return now > before ? now : new Date(Date.parse(before) + 1).toISOString();
  }
}

/** `db.Shift`, `db.User`, …: one table for each type of record. */
export type Database = { readonly [T in TableName]: Table<Tables[T]> };

/** The whole database, or what one workspace sees of it. */
export function openDatabase(store: Store, workspaceId?: string): Database {
  const tables = new Map<string, Table<Row>>();
  return new Proxy({} as Database, {
    get(_, type) {
      if (typeof type !== 'string') return undefined;
      const table = tables.get(type) ?? new Table<Row>(store, type, workspaceId);
      tables.set(type, table);
      return table;
    },
  });
}

function equals<T>(fields: Partial<T>): (record: T) => boolean {
  const entries = Object.entries(fields) as [keyof T, unknown][];
  // Asked for every record of a table: taking the pairs apart would cost more than the comparison.
  return (record) => entries.every((entry) => record[entry[0]] === entry[1]);
}

/** Only the fields that have a value, so that the others don't cover what stands there. */
export function withoutAbsent<T extends object>(fields: T): Partial<T> {
  const present: Partial<T> = {};
  for (const key of Object.keys(fields) as (keyof T)[]) {
    if (fields[key] !== undefined) present[key] = fields[key];
  }
  return present;
}
