/*
 * Adds a card in state READY with no times and zero durations, taking its creator, group,
 * schedule, shift and time zone from the given place.
 */
import type { Database } from '#server/core';
import type { TimeCard } from '#server/records';

type Place = Pick<TimeCard, 'creatorId' | 'groupId' | 'scheduleId' | 'shiftId' | 'timezone'>;

/** A card that nobody has clocked in with yet. */
export const newTimeCard = (db: Database, place: Place, note: string | null = null): TimeCard =>
  db.TimeCard.add({
    ...place,
    note,
    state: 'READY',
    startTime: null,
    endTime: null,
    totalDuration: 0,
    autoDeductedUnpaidBreakDuration: 0,
    hasWarning: false,
  });
