/*
 * Seeds the restaurants workspace with the times at which people can or would like to work. The
 * table holds offsets from today instead of dates, so the sample stays current whenever it is
 * made. For each row, create adds an Availability record and, if the row has a rule, the
 * Recurrence record it points to.
 */
import { addMinutes, dayStart, defineSample } from '#server/core';
import type { Availability } from '#server/rules/availability';
import { type PersonName, person } from './people';
import { sampleWorkspace } from './workspaces';

const hour = 60;
/**
 * Hours count from midnight of the day inDays away, so [16, 24] becomes minutes 960 to 1440. With
 * null the entry takes the whole day and ends one millisecond before the next midnight. A null
 * rule leaves recurrenceId null.
 */
type Entry = [
  who: PersonName,
  type: Availability['type'],
  inDays: number,
  hours: [from: number, to: number] | null,
  note: string | null,
  rule: string | null,
];

const entries: Entry[] = [
  [
    'employee',
    'PREFERRED_WORKING_TIME',
    -14,
    [16, 24],
    'Evenings are best for me',
    'FREQ=WEEKLY;INTERVAL=1;BYDAY=MO,WE,FR',
  ],
  ['employee', 'UNAVAILABILITY', -13, [8, 12], 'Portuguese class', 'FREQ=WEEKLY;INTERVAL=1'],
  ['employee', 'UNAVAILABILITY', 3, null, 'Driving test', null],
  ['withDeadPhoto', 'UNAVAILABILITY', 6, null, null, null],
  ['contractor', 'PREFERRED_WORKING_TIME', 0, [10, 18], null, 'FREQ=DAILY;INTERVAL=2'],
  ['shiftPlanner', 'UNAVAILABILITY', -7, [13, 17], 'Book club', 'FREQ=WEEKLY;INTERVAL=3'],
  [
    'inTwoWorkspaces',
    'UNAVAILABILITY',
    -7,
    [4, 12],
    'I bake at the Old Mill',
    'FREQ=WEEKLY;INTERVAL=1;BYDAY=SA,SU',
  ],
];

export const availabilitySample = defineSample({
  create({ db: all, company, now }) {
    const { db, workspace } = company.in(sampleWorkspace(all, 'restaurants').id);
    const { timezone } = workspace;
    for (const [who, type, offset, hours, note, rrule] of entries) {
      const midnight = dayStart(now(), timezone, offset);
      db.Availability.add({
        userId: person(db, who).id,
        type,
        note,
        allDay: hours === null,
        from: addMinutes(midnight, (hours?.[0] ?? 0) * hour),
        to: hours
          ? addMinutes(midnight, hours[1] * hour)
          : new Date(Date.parse(dayStart(now(), timezone, offset + 1)) - 1).toISOString(),
        timezone,
        recurrenceId: rrule && db.Recurrence.add({ rrule, series: null }).id,
        except: [],
      });
    }
  },
});
