/*
 * Turns changes of shifts into messages for the people who hold them. `newsOf` compares a shift
 * before and after a change and yields who is affected and how. `tellOfChanges` gathers this over
 * all changes by person and kind, then sends one notification for each group, worded from `news`
 * and `hoursOf`.
 */
import { type Context, zoned } from '#server/core';
import type { Shift } from '#server/records';
import { type Notification, notify } from './messages';

/**
 * Takes no time zone, so callers pass a date that has gone through `zoned`.
 */
export const timeOf = (date: Date) => date.toLocaleTimeString('en', { hour: 'numeric', minute: '2-digit' });

/**
 * Gives, for instance, "Tue, Jun 2, 10:00 AM – 6:00 PM". The day is that of the start.
 */
export function hoursOf({
  startTime,
  endTime,
  timezone,
}: Pick<Shift, 'startTime' | 'endTime' | 'timezone'>): string {
  const start = zoned(startTime, timezone);
  const day = start.toLocaleDateString('en', { weekday: 'short', month: 'short', day: 'numeric' });
  return `${day}, ${timeOf(start)} – ${timeOf(zoned(endTime, timezone))}`;
}

/** What a change can mean for somebody, for one of their shifts and for several. */
const news = {
  taken: { one: 'A shift was taken off your schedule', many: 'Shifts were taken off your schedule' },
  given: { one: 'You have a new shift', many: 'You have new shifts', email: 'emailSchedulePosted' },
  asked: {
    one: 'Please confirm your new shift',
    many: 'Please confirm your new shifts',
    email: 'emailSchedulePosted',
  },
  changed: { one: 'Your shift has changed', many: 'Your shifts have changed' },
} satisfies Record<string, { one: string; many: string; email?: Notification['email'] }>;
type News = keyof typeof news;

/** A shift as it was, and as it is now, unless it is gone. */
export type ShiftChange = readonly [before: Shift, after: Shift | undefined];

/**
 * A draft counts as held by nobody, so publishing it looks like giving it to its assignee.
 */
const holderOf = (shift: Shift | undefined) => (shift && shift.state !== 'DRAFT' ? shift.assigneeId : null);

/**
 * Other fields, such as a note, aren't worth a message.
 */
const isMoved = (before: Shift, after: Shift) =>
  before.startTime !== after.startTime ||
  before.endTime !== after.endTime ||
  before.jobSiteId !== after.jobSiteId;

/**
 * `before` must be a copy from ahead of the change, as one object on both sides would show no
 * difference. A shift that passes from emil to erna yields "taken" for him, with the old times,
 * and "given" or "asked" for her. A rejected shift that is ASSIGNED again to the same person
 * yields only "asked".
 */
function* newsOf([before, after]: ShiftChange): Generator<[userId: string | null, News, Shift]> {
  const [from, to] = [holderOf(before), holderOf(after)];
  const isAsked = after?.state === 'ASSIGNED' && (from !== to || before.state !== 'ASSIGNED');
  if (from !== to) yield [from, 'taken', before];
  if (!after) return;
  if (from !== to || isAsked) yield [to, isAsked ? 'asked' : 'given', after];
  else if (isMoved(before, after)) yield [to, 'changed', after];
}

/** Tells everybody what a change means for their published shifts: once, however many they are. */
export function tellOfChanges(context: Context, changes: readonly ShiftChange[]): void {
  const { me, now } = context;
  const told = new Map<string, { userId: string; kind: News; shifts: Shift[] }>();
  for (const [userId, kind, shift] of changes.flatMap((change) => [...newsOf(change)])) {
    // What is over concerns nobody any more.
    if (!userId || shift.endTime <= now()) continue;
    // Somebody who loses one shift and gains another gets two messages, one for each kind.
    const key = `${kind} ${userId}`;
    const { shifts } = told.get(key) ?? told.set(key, { userId, kind, shifts: [] }).get(key)!;
    shifts.push(shift);
  }
  for (const { userId, kind, shifts } of told.values()) {
    const { one, many, ...rest } = news[kind];
    // The earliest shift is named and the rest are counted: four shifts give its hours and ", and
    // 3 more".
    const [first, ...others] = shifts.sort((a, b) => a.startTime.localeCompare(b.startTime));
    if (!first) continue;
    const isAlone = others.length === 0;
    notify(context, [userId], {
      title: isAlone ? one : many,
      text: hoursOf(first) + (isAlone ? '' : `, and ${others.length} more`),
      // One that was taken away is gone, or somebody else's.
      path: isAlone && kind !== 'taken' ? `shifts/${first.id}` : 'shifts',
      by: me.id,
      ...rest,
    });
  }
}
