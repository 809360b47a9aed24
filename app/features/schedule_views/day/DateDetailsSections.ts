/*
 * Sorts the records of a day into the sections of its list. Shifts and time cards are placed by
 * their state, through a table for each, while leave, unavailability and photos have one fixed
 * section. The result follows `order`, without the empty sections.
 */
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { LeaveRequest } from '#/graphql/fragments/leave.generated';
import type { SchedulePhoto, Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';

/**
 * Both the order on the screen and the source of the key type: a new section starts here.
 */
const order = [
  'SCHEDULE_PHOTO',
  'LATE',
  'ON_SHIFT',
  'ON_BREAK',
  'REJECTED',
  'CONFIRMED',
  'SCHEDULED',
  'DRAFT',
  'ON_LEAVE',
  'ABSENT',
  'FINISHED',
  'UNAVAILABLE',
] as const;

export type DateDetailsSectionKey = (typeof order)[number];

/**
 * `__typename` tells the kinds apart, and the screen picks the row by it.
 */
export type DateDetailsItem = Shift | FullTimeCard | LeaveRequest | Availability | SchedulePhotos;

/** All the photos of the day are one row. */
type SchedulePhotos = { __typename: 'SchedulePhotos'; id: string; photos: readonly SchedulePhoto[] };

type DateDetailsSection = { key: DateDetailsSectionKey; data: DateDetailsItem[] };

type Records = {
  shifts: readonly Shift[];
  timeCards: readonly FullTimeCard[];
  leaves: readonly LeaveRequest[];
  unavailabilities: readonly Availability[];
  schedulePhotos: readonly SchedulePhoto[];
};

type KeyByState = Partial<Record<string, DateDetailsSectionKey>>;

/**
 * A state that is not listed, such as UNFINISHED, falls under SCHEDULED. PROCESSED shifts stand
 * with the finished ones.
 */
const shiftKeys: KeyByState = {
  CONFIRMED: 'CONFIRMED',
  ON_SHIFT: 'ON_SHIFT',
  FINISHED: 'FINISHED',
  PROCESSED: 'FINISHED',
  DRAFT: 'DRAFT',
  ON_BREAK: 'ON_BREAK',
  REJECTED: 'REJECTED',
  LATE: 'LATE',
  ABSENT: 'ABSENT',
};

/**
 * Time cards name their states differently: CLOCKED_OUT is a break here, and FINISHED is the end.
 */
const timeCardKeys: KeyByState = {
  CLOCKED_IN: 'ON_SHIFT',
  READY: 'DRAFT',
  FINISHED: 'FINISHED',
  CLOCKED_OUT: 'ON_BREAK',
};

/** The sections that hold something, in the order in which they show. Without `only`, or with an empty one, all. */
function of(records: Records, only: readonly DateDetailsSectionKey[] = []): DateDetailsSection[] {
  // New arrays on each call, so pushing into them leaves the records untouched.
  const sections = order.map((key): DateDetailsSection => ({ key, data: [] }));
  const add = (key: DateDetailsSectionKey, item: DateDetailsItem) =>
    sections[order.indexOf(key)]?.data.push(item);

  const photos = records.schedulePhotos;
  // One row holds all the photos, so a constant id is enough. Without photos there must be no row,
  // or the section would show with nothing in it.
  if (photos.length > 0) add('SCHEDULE_PHOTO', { __typename: 'SchedulePhotos', id: 'schedulePhoto', photos });
  for (const shift of records.shifts) add(shiftKeys[shift.state] ?? 'SCHEDULED', shift);
  for (const timeCard of records.timeCards) add(timeCardKeys[timeCard.state] ?? 'SCHEDULED', timeCard);
  for (const leave of records.leaves) add('ON_LEAVE', leave);
  for (const unavailability of records.unavailabilities) add('UNAVAILABLE', unavailability);
  // With `only` as LATE and nobody late, the result is an empty array, even if other sections hold
  // something.
  return sections.filter(({ key, data }) => data.length > 0 && (only.length === 0 || only.includes(key)));
}

export const DateDetailsSections = { of };
