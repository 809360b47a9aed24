import type { Context } from '#server/core';
import { scheduleIdsOf } from './members';

/** A filter that may hold further ones: a record passes by the filter's own fields, or by any of those. */
export function alternatives<Filter extends { _or?: readonly Filter[] | null }, T>(
  filter: Filter,
  test: (filter: Filter) => (record: T) => boolean,
): (record: T) => boolean {
  const { _or, ...own } = filter;
  const hasOwn = Object.values(own).some((value) => value !== undefined && value !== null);
  const tests = (_or ?? []).map((each) => alternatives(each, test));
  if (hasOwn || tests.length === 0) tests.push(test(filter));
  return (record) => tests.some((passes) => passes(record));
}

/** What a filter asks for, its alternatives included; everything without one. */
export const matching = <Filter extends { _or?: readonly Filter[] | null }, T>(
  filter: Filter | null | undefined,
  fits: (filter: Filter, record: T) => boolean,
): ((record: T) => boolean) =>
  filter ? alternatives(filter, (each) => (record: T) => fits(each, record)) : () => true;

type Wanted<T> = readonly T[] | null | undefined;

/** An empty list of ids finds nothing; the text NULL stands for nobody. */
export const hasId = (wanted: Wanted<string>, ...ids: (string | null | undefined)[]): boolean =>
  !wanted || ids.some((id) => wanted.includes(id ?? 'NULL'));

/** An empty list of states restricts nothing. */
export const hasState = <T>(wanted: Wanted<T>, state: T): boolean =>
  !wanted?.length || wanted.includes(state);

/** What the person of a request manages, looked up once for a whole list. */
export function scopeOf({ db, me, may }: Context) {
  const managed = new Map<string, boolean>();
  const own = new Set(scheduleIdsOf(db, me.id));
  const manages = (scheduleId: string | null): boolean => {
    if (!scheduleId) return may.general('Company_Manage');
    const known = managed.get(scheduleId) ?? may.general('Shift_Manage', scheduleId);
    managed.set(scheduleId, known);
    return known;
  };
  const people = new Map<string, boolean>();
  return {
    manages,
    belongsTo: (scheduleId: string): boolean => own.has(scheduleId),
    /** Somebody in one of the schedules that I manage. */
    managesPerson(userId: string): boolean {
      const known =
        people.get(userId) ?? (may.general('Company_Manage') || scheduleIdsOf(db, userId).some(manages));
      people.set(userId, known);
      return known;
    },
    /** Prepares the payroll of everybody. */
    keepsPayroll: may.general('Timesheet_Manage'),
  };
}
