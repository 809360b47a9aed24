/*
 * Keeps the times at which people prefer to work or can't, single or repeated, and answers the
 * queries and mutations for them. A series is stored as one row for its first time plus a rule in
 * Recurrence; unfold works out the other times when they are asked for and gives each a lasting id
 * in AvailabilityOccurrence. An id from the application may therefore name a row or one of its
 * times, and locate resolves both. Changes then move the series, take one time out, or split it in
 * two. Rule, excepted starts and occurrence rows are matched by exact start, so they have to move
 * together.
 */
import {
  addMinutes,
  type Context,
  defineRules,
  fromWallClock,
  movedAlike,
  page,
  refuse,
  touches,
  wallClock,
  withoutAbsent,
} from '#server/core';
import type { Row } from '#server/records';
import type { AvailabilityFilter } from '#server/schema.generated';
import { hasId, matching, scopeOf } from './filters';
import { isMember, scheduleIdsOf } from './members';
import { isRule, occurrences, ruleAfterMove, rulesAround } from './recurrence';

/**
 * A single entry, or the first time of a series. The timezone is the clock on which length and
 * repetition are reckoned.
 */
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
}

/** One time at which a series takes place. It has an id of its own, so that the application can hold it. */
interface AvailabilityOccurrence extends Row {
  availabilityId: string;
  /**
   * Has to equal a start that the rule yields, character for character, or unfold won't find the
   * row and will hand out a new id.
   */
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

/**
 * In milliseconds on the wall clock, not in time elapsed. An entry from 22:00 to 06:00 counts as
 * eight hours even in a night when the clocks change.
 */
const lengthOf = ({ from, to, timezone }: Availability) =>
  wallClock(to, timezone) - wallClock(from, timezone);

/** An entry at one of its times. */
function at(entry: Availability, from: string, id: string): Availability {
  const to = fromWallClock(wallClock(from, entry.timezone) + lengthOf(entry), entry.timezone);
  // A copy that isn't stored. Changes have to go to the entry itself.
  return { ...entry, id, from, to };
}

const repeatedBy = ({ from: start, timezone }: Availability) => ({ start, timezone });

function unfold(
  { db, now }: Context,
  entry: Availability,
  from?: string | null,
  to?: string | null,
): Availability[] {
  const rule = db.Recurrence.get(entry.recurrenceId);
  // A single entry comes back even if it lies outside the asked time; the caller filters by time
  // afterwards.
  if (!rule) return [entry];
  // Something that began before the asked time may reach into it, and days may be meant on another clock.
  const margin = lengthOf(entry) / 60_000 + 24 * 60;
  // For an entry of eight hours the margin is 480 + 1440 = 1920 minutes, so the search begins 32
  // hours before the asked time. What this brings in too much is dropped by inTime later.
  const earliest = addMinutes(from ?? addMinutes(now(), -past), -margin);
  const latest = addMinutes(to ?? addMinutes(now(), ahead), 24 * 60);
  const availabilityId = entry.id;
  const known = new Map(db.AvailabilityOccurrence.list({ availabilityId }).map((each) => [each.from, each]));
  return occurrences(rule.rrule, repeatedBy(entry), earliest, latest)
    .filter((start) => !entry.except.includes(start))
    .map((start) => {
      // The first time goes under the id of the stored row and needs no occurrence.
      if (start === entry.from) return entry;
      // Reading can write here: a time gets its id when it is first shown, and later queries find
      // the same one.
      const { id } = known.get(start) ?? db.AvailabilityOccurrence.add({ availabilityId, from: start });
      return at(entry, start, id);
    });
}

/** The entry that an id stands for, and the time that it names. */
function locate({ db }: Context, id: string): { entry: Availability; shown: Availability } | undefined {
  const occurrence = db.AvailabilityOccurrence.get(id);
  const entry = db.Availability.get(occurrence?.availabilityId ?? id);
  // An excepted start counts as gone even though its row exists, as with the first time of a
  // series that was deleted alone.
  if (!entry || entry.except.includes(occurrence?.from ?? entry.from)) return undefined;
  // For the first time shown is the entry object itself, for others a copy. The mutations tell the
  // two apart by comparing shown with entry.
  return { entry, shown: occurrence ? at(entry, occurrence.from, id) : entry };
}

function find(context: Context, id: string) {
  const found = locate(context, id);
  // An entry that the person may not see is refused just like one that doesn't exist, so the
  // answer doesn't give it away.
  if (!found || !context.may.availability(found.entry, 'show')) throw refuse('record_not_found');
  return found;
}

const fits =
  ({ db }: Context) =>
  (filter: AvailabilityFilter, entry: Availability) =>
    hasId(filter.employeeIds, entry.userId) &&
    (!filter.scheduleIds || hasId(filter.scheduleIds, ...scheduleIdsOf(db, entry.userId))) &&
    (!filter.type || entry.type === filter.type);

/**
 * Meant for unfolded times. The stored row of a series tells only when its first time is.
 */
const inTime = (filter: AvailabilityFilter, { from: start, to: end, timezone }: Availability) =>
  touches({ start, end, timezone }, filter.fromTime, filter.toTime);

function check({ from, to }: { from: string; to: string }, rule: string | null | undefined): void {
  if (to < from) throw refuse('invalid', 'The end must come after the start', 'to');
  if (rule && !isRule(rule))
    throw refuse('invalid', 'The rule of repetition can’t be read', 'recurrenceRule');
}

const addRule = ({ db }: Context, rrule: string) => db.Recurrence.add({ rrule, series: null }).id;

type Fields = Partial<Pick<Availability, 'allDay' | 'from' | 'note' | 'timezone' | 'to' | 'type'>>;

/** Takes one time out of a series, and everything after it where asked. Gives the rule by which that would go on. */
function cut({ db }: Context, entry: Availability, from: string, following: boolean): string | undefined {
  // Starts are compared as text, which follows time because they share one format.
  for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id }))
    if (following ? each.from >= from : each.from === from) db.AvailabilityOccurrence.remove(each);
  const rule = db.Recurrence.get(entry.recurrenceId);
  if (!following || !rule) {
    // A single time is only noted as an exception, and the rule stays as it is.
    db.Availability.update(entry, { except: [...entry.except, from] });
    return undefined;
  }
  // The entry keeps the part before the cut. The rest goes to the caller, who may start a new
  // series with it or drop it.
  const [before, rest] = rulesAround(rule.rrule, repeatedBy(entry), from);
  db.Recurrence.update(rule, { rrule: before });
  return rest;
}

function remove({ db }: Context, entry: Availability): void {
  for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id }))
    db.AvailabilityOccurrence.remove(each);
  db.Availability.remove(entry);
}

/** Moves a whole series by as much as one of its times was moved. */
function moveSeries({ db }: Context, entry: Availability, shown: Availability, next: Availability): void {
  // If a time shown at 09:00 is moved to 10:00, a series that began at 09:00 two days earlier
  // begins at 10:00 on that same earlier day.
  const moved = (time: string) => movedAlike(time, shown.from, next.from, entry.timezone);
  for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id }))
    db.AvailabilityOccurrence.update(each, { from: moved(each.from) });
  // Comes after the occurrences, because shown may be this very row and moved reads its from. The
  // end moves by its own difference, so a longer time makes the series longer throughout. An
  // exception left behind would bring a deleted time back.
  db.Availability.update(entry, {
    from: moved(entry.from),
    to: movedAlike(entry.to, shown.to, next.to, entry.timezone),
    except: entry.except.map(moved),
  });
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
      // With original set, a series stays one stored row instead of being spread over its times.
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
      // For somebody else two more things must hold: that person is a member, and the caller may
      // manage shifts.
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
      });
    },
    updateAvailability({ availabilityId, recurrenceRule, recurrenceEditType: scope, ...input }, context) {
      const { db, must } = context;
      const { entry, shown } = find(context, availabilityId);
      must.availability(entry, 'update');
      const { clientMutationId: _, ...given } = input;
      // An absent note stays absent and leaves the stored one alone, while null or an empty text
      // clears it.
      const fields = { ...given, note: given.note === undefined ? undefined : given.note || null } as Fields;
      // The time as it would look after the change. Absent fields are dropped first, or they would
      // overwrite what is shown.
      const next = { ...shown, ...withoutAbsent(fields) };
      check(next, recurrenceRule);
      const rule = db.Recurrence.get(entry.recurrenceId);

      if (!rule) {
        const recurrenceId = recurrenceRule ? addRule(context, recurrenceRule) : undefined;
        return db.Availability.update(entry, { ...fields, recurrenceId });
      }
      const isFirst = shown === entry;
      // A change of the first time and all that follow is one of the whole series.
      const isWhole = scope === 'ALL' || (scope === 'THIS_AND_FOLLOWING' && isFirst);
      const isSameRule = recurrenceRule === rule.rrule;
      const movedWith = (rrule: string) => ruleAfterMove(rrule, shown.from, next.from, entry.timezone);
      if (isWhole && recurrenceRule) {
        const occurrence = db.AvailabilityOccurrence.get(availabilityId);
        // Has to run before moveSeries. For the first time shown is the entry itself, and once
        // that has moved, shown.from equals next.from and the rule would be shifted by nothing.
        db.Recurrence.update(rule, { rrule: isSameRule ? movedWith(rule.rrule) : recurrenceRule });
        moveSeries(context, entry, shown, next);
        // These belong to the time on the screen. Written to the entry, they would make the series
        // begin there.
        const { from: _from, to: _to, ...rest } = fields;
        db.Availability.update(entry, rest);
        return occurrence ? at(entry, occurrence.from, availabilityId) : entry;
      }

      const { id: _id, createdAt: _created, updatedAt: _updated, ...copy } = next;
      const alone = { ...copy, recurrenceId: null, except: [] };
      if (isFirst) {
        if (isWhole) return db.Availability.update(entry, alone);
        // The first time of a series keeps the id that is on the screen; the series goes on under another.
        const { id: _first, ...rest } = { ...entry, except: [...entry.except, entry.from] };
        // The copy keeps the old from, since the rule counts from it, and has that start among its
        // exceptions so the first time isn't shown twice.
        const series = db.Availability.add(rest);
        for (const each of db.AvailabilityOccurrence.list({ availabilityId: entry.id })) {
          db.AvailabilityOccurrence.update(each, { availabilityId: series.id });
        }
        return db.Availability.update(entry, alone);
      }
      // Without a rule the repetition ends, and only this time is left of it.
      const following = scope === 'THIS_AND_FOLLOWING';
      const { except } = entry;
      // Collected before cut, which removes these rows.
      const later = db.AvailabilityOccurrence.list(
        (each) => each.availabilityId === entry.id && each.from > shown.from,
      );
      const rest = isWhole ? remove(context, entry) : cut(context, entry, shown.from, following);
      // The id is free again after cut or remove, so the changed time keeps the one that the
      // application holds.
      if (!following || !recurrenceRule)
        return db.Availability.add({ id: availabilityId, ...alone, recurrenceId: null, except: [] });
      const moved = (time: string) => movedAlike(time, shown.from, next.from, entry.timezone);
      // Somebody may have one of the later times open.
      if (isSameRule)
        for (const { id, from } of later)
          db.AvailabilityOccurrence.add({ id, availabilityId, from: moved(from) });
      // The second half becomes a series of its own under the id of the shown time. An unchanged
      // rule goes on with what cut left over, moved along; a new one is taken as given. Exceptions
      // after the cut come along too.
      return db.Availability.add({
        id: availabilityId,
        ...alone,
        recurrenceId: addRule(context, isSameRule && rest ? movedWith(rest) : recurrenceRule),
        except: except.filter((time) => time > shown.from).map(moved),
      });
    },
    destroyAvailability({ availabilityId, recurrenceEditType: scope }, context) {
      const { must } = context;
      const { entry, shown } = find(context, availabilityId);
      must.availability(entry, 'destroy');
      // Copied first, because removing a time may update the row that shown refers to.
      const answer = { ...shown };
      // Deleting the first time and those that follow leaves nothing, so it counts as deleting the
      // whole. For a single entry the scope makes no difference.
      const isWhole =
        !entry.recurrenceId || scope === 'ALL' || (scope === 'THIS_AND_FOLLOWING' && shown === entry);
      if (isWhole) remove(context, entry);
      else cut(context, entry, shown.from, scope === 'THIS_AND_FOLLOWING');
      return answer;
    },
  },
});
