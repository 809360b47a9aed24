import { addMinutes, type Context, defineRules, page, refuse, touches } from '#server/core';
import type { Row } from '#server/records';
import type { AvailabilityFilter } from '#server/schema.generated';
import { hasId, matching, scopeOf } from './filters';
import { isMember, scheduleIdsOf } from './members';
import { fromWallClock, isRule, movedAlike, occurrences, wallClock } from './recurrence';

export interface Availability extends Row {
  userId: string;
  type: 'PREFERRED_WORKING_TIME' | 'UNAVAILABILITY';
  note: string | null;
  allDay: boolean;
  from: string;
  to: string;
  timezone: string;
  recurrenceId: string | null;
  /** Starts of a series that don't take place: deleted, or changed on their own. */
  except: string[];
  /** The series has its last entry before this time. */
  endsBefore: string | null;
}

/** One time at which a series takes place. It has an id of its own, so that the application can hold it. */
interface AvailabilityOccurrence extends Row {
  availabilityId: string;
  from: string;
}

declare module '#server/records' {
  interface Tables {
    Availability: Availability;
    AvailabilityOccurrence: AvailabilityOccurrence;
  }
}

/** Without bounds a series shows this far back and ahead. */
const past = 31 * 24 * 60;
const ahead = 92 * 24 * 60;

const lengthOf = ({ from, to, timezone }: Availability) =>
  wallClock(to, timezone) - wallClock(from, timezone);

/** An entry at one of its times. */
function at(entry: Availability, from: string, id: string): Availability {
  const to = fromWallClock(wallClock(from, entry.timezone) + lengthOf(entry), entry.timezone);
  return { ...entry, id, from, to };
}

function unfold(
  { db, now }: Context,
  entry: Availability,
  from?: string | null,
  to?: string | null,
): Availability[] {
  const rule = db.Recurrence.get(entry.recurrenceId);
  if (!rule) return [entry];
  // Something that began before the asked time may reach into it, and days may be meant on another clock.
  const margin = lengthOf(entry) / 60_000 + 24 * 60;
  const earliest = addMinutes(from ?? addMinutes(now(), -past), -margin);
  const latest = addMinutes(to ?? addMinutes(now(), ahead), 24 * 60);
  return occurrences(rule.rrule, { start: entry.from, timezone: entry.timezone }, earliest, latest)
    .filter((start) => !entry.except.includes(start) && (!entry.endsBefore || start < entry.endsBefore))
    .map((start) => {
      if (start === entry.from) return entry;
      const place = { availabilityId: entry.id, from: start };
      return at(
        entry,
        start,
        (db.AvailabilityOccurrence.find(place) ?? db.AvailabilityOccurrence.add(place)).id,
      );
    });
}

/** The entry that an id stands for, and the time that it names. */
function locate({ db }: Context, id: string): { entry: Availability; shown: Availability } | undefined {
  const occurrence = db.AvailabilityOccurrence.get(id);
  const entry = db.Availability.get(occurrence?.availabilityId ?? id);
  return entry && { entry, shown: occurrence ? at(entry, occurrence.from, id) : entry };
}

function find(context: Context, id: string) {
  const found = locate(context, id);
  if (!found || !context.may.availability(found.entry, 'show')) throw refuse('record_not_found');
  return found;
}

const fits =
  ({ db }: Context) =>
  (filter: AvailabilityFilter, entry: Availability) =>
    hasId(filter.employeeIds, entry.userId) &&
    (!filter.scheduleIds || hasId(filter.scheduleIds, ...scheduleIdsOf(db, entry.userId))) &&
    (!filter.type || entry.type === filter.type);

const inTime = (filter: AvailabilityFilter, { from: start, to: end, timezone }: Availability) =>
  touches({ start, end, timezone }, filter.fromTime, filter.toTime);

function check({ from, to }: { from: string; to: string }, rule: string | null | undefined): void {
  if (to < from) throw refuse('invalid', 'The end must come after the start', 'to');
  if (rule && !isRule(rule))
    throw refuse('invalid', 'The rule of repetition can’t be read', 'recurrenceRule');
}

const addRule = ({ db }: Context, rrule: string) => db.Recurrence.add({ rrule, series: null }).id;

type Fields = Partial<Pick<Availability, 'allDay' | 'from' | 'note' | 'timezone' | 'to' | 'type'>>;

/** Takes one time out of a series, and everything after it where asked. */
function cut({ db }: Context, entry: Availability, from: string, following: boolean): void {
  if (following) db.Availability.update(entry, { endsBefore: from });
  else db.Availability.update(entry, { except: [...entry.except, from] });
}

export const availabilityRules = defineRules({
  queries: {
    availabilities({ filter, ...paging }, context) {
      const { db, me, may } = context;
      const { managesPerson, keepsPayroll } = scopeOf(context);
      const isSeen = ({ userId }: Availability) => userId === me.id || keepsPayroll || managesPerson(userId);
      const matches = matching(filter, fits(context));
      const isTimely = matching(filter, inTime);
      const found = db.Availability.list(
        (entry) => matches(entry) && (isSeen(entry) || may.general('Company_Manage')),
      );
      const shown = filter?.original
        ? found
        : found.flatMap((entry) => unfold(context, entry, filter?.fromTime, filter?.toTime));
      return page(
        shown
          .filter(isTimely)
          .sort((one, other) => one.from.localeCompare(other.from) || one.id.localeCompare(other.id)),
        paging,
        { whole: true },
      );
    },
    availability({ id }, context) {
      const found = locate(context, id);
      return found && context.may.availability(found.entry, 'show') ? found.shown : null;
    },
  },
  mutations: {
    createAvailability({ userId, recurrenceRule, note, type, allDay, from, to, timezone }, context) {
      const { db, me, must, may } = context;
      must.availability(undefined, 'create');
      if (userId && userId !== me.id) {
        if (!isMember(context, userId)) throw refuse('record_not_found', undefined, 'userId');
        if (!may.general('Shift_Manage')) throw refuse('not_authorized');
      }
      check({ from, to }, recurrenceRule);
      return db.Availability.add({
        userId: userId ?? me.id,
        type,
        note: note || null,
        allDay,
        from,
        to,
        timezone,
        recurrenceId: recurrenceRule ? addRule(context, recurrenceRule) : null,
        except: [],
        endsBefore: null,
      });
    },
    updateAvailability({ availabilityId, recurrenceRule, recurrenceEditType: scope, ...input }, context) {
      const { db, must } = context;
      const { entry, shown } = find(context, availabilityId);
      must.availability(entry, 'update');
      const { clientMutationId: _, ...given } = input;
      const fields = { ...given, note: given.note === undefined ? undefined : given.note || null } as Fields;
      const next = {
        ...shown,
        ...Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)),
      };
      check(next, recurrenceRule);
      const rule = db.Recurrence.get(entry.recurrenceId);

      if (!rule) {
        const recurrenceId = recurrenceRule ? addRule(context, recurrenceRule) : undefined;
        return db.Availability.update(entry, { ...fields, recurrenceId });
      }
      if (scope === 'ALL') {
        // The whole series moves by as much as the time that was changed.
        db.Availability.update(entry, {
          ...fields,
          from: movedAlike(entry.from, shown.from, next.from, entry.timezone),
          to: movedAlike(entry.to, shown.to, next.to, entry.timezone),
          except: entry.except.map((time) => movedAlike(time, shown.from, next.from, entry.timezone)),
          recurrenceId:
            recurrenceRule && recurrenceRule !== rule.rrule ? addRule(context, recurrenceRule) : undefined,
        });
        const occurrence = db.AvailabilityOccurrence.get(availabilityId);
        for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id })) {
          const moved = movedAlike(each.from, shown.from, next.from, entry.timezone);
          db.AvailabilityOccurrence.update(each, { from: moved });
        }
        return occurrence ? at(entry, occurrence.from, availabilityId) : entry;
      }

      const following = scope === 'THIS_AND_FOLLOWING';
      const recurrenceId = following ? addRule(context, recurrenceRule ?? rule.rrule) : null;
      if (following && shown === entry) return db.Availability.update(entry, { ...fields, recurrenceId });
      const { id: _id, createdAt: _created, updatedAt: _updated, ...copy } = next;
      const separate = { ...copy, recurrenceId, except: [], endsBefore: following ? entry.endsBefore : null };
      if (shown === entry) {
        // The first time of a series keeps the id that is on the screen; the series goes on under another.
        const { id: _first, ...rest } = { ...entry, except: [...entry.except, entry.from] };
        const series = db.Availability.add(rest);
        for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id })) {
          db.AvailabilityOccurrence.update(each, { availabilityId: series.id });
        }
        return db.Availability.update(entry, separate);
      }
      cut(context, entry, shown.from, following);
      db.AvailabilityOccurrence.remove(availabilityId);
      return db.Availability.add({ id: availabilityId, ...separate });
    },
    destroyAvailability({ availabilityId, recurrenceEditType: scope }, context) {
      const { db, must } = context;
      const { entry, shown } = find(context, availabilityId);
      must.availability(entry, 'destroy');
      const answer = { ...shown };
      const isWhole =
        !entry.recurrenceId || scope === 'ALL' || (scope === 'THIS_AND_FOLLOWING' && shown === entry);
      if (isWhole) db.Availability.remove(entry);
      else cut(context, entry, shown.from, scope === 'THIS_AND_FOLLOWING');
      return answer;
    },
  },
});
