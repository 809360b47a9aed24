/*
 * Measures how `GraphQLRecords.read` copes with 2,000 deeply nested shifts, next to what
 * `JSON.parse` needs for the same text. The text is made once, and each run parses it anew, so no
 * run is handed objects that an earlier run has read. What a case needs beforehand, be it parsing
 * or a first read, happens in the `prepare` step of `measure`, before the clock starts.
 */
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import type { Row } from '../bench';

/**
 * Days outside January roll over: day 0 is 31 December 2023 and day 40 is 9 February 2024.
 */
const at = (day: number, hour: number) => new Date(Date.UTC(2024, 0, day, hour)).toISOString();
const user = (id: number) => ({
  __typename: 'User',
  id: `user${id}`,
  name: `Person ${id}`,
  email: `person${id}@example.com`,
  phoneNumber: null,
  avatarUrl: null,
  birthday: id % 2 ? at(id, 0) : null,
  dataState: 'COMPLETE',
});

/** A worked shift in full: four punches with their attachments, an offer, and those who work beside it. */
function makeShift(index: number) {
  // Days repeat after 365 shifts, but the ids built from the index stay unique. People, group and
  // schedule do recur: `index % 40` gives each of 40 assignees 50 of the 2,000 shifts, every time
  // as a separate object with the same id.
  const day = index % 365;
  const timeCardId = `card${index}`;
  return {
    __typename: 'Shift',
    id: `shift${index}`,
    state: 'FINISHED',
    startTime: at(day, 8),
    endTime: at(day, 16),
    endType: null,
    timezone: 'Europe/Berlin',
    note: 'Bring the keys',
    systemNote: null,
    breakDuration: 30,
    color: null,
    requireClaimApproval: false,
    requester: user(1),
    assignee: user(index % 40),
    group: { __typename: 'Group', id: 'group1', name: 'Barista', color: 'amber' },
    schedule: { __typename: 'Schedule', id: 'schedule1', name: 'Main street' },
    jobSite: null,
    timeCard: {
      __typename: 'TimeCard',
      id: timeCardId,
      createdAt: at(day, 7),
      shiftId: `shift${index}`,
      state: 'FINISHED',
      startTime: at(day, 8),
      endTime: at(day, 16),
      timezone: 'Europe/Berlin',
      totalDuration: 450,
      autoDeductedUnpaidBreakDuration: 0,
      note: null,
      hasWarning: false,
      creator: user(index % 40),
      group: null,
      schedule: null,
      punches: [8, 12, 13, 16].map((hour) => ({
        __typename: 'TimeCardPunch',
        id: `punch${index}-${hour}`,
        timeCardId,
        atTime: at(day, hour),
        punchType: hour === 12 ? 'CLOCK_OUT' : hour === 16 ? 'FINISH' : 'CLOCK_IN',
        note: null,
        attachment: {
          __typename: 'TimeCardPunchAttachment',
          id: `attachment${index}-${hour}`,
          timeCardId,
          atTime: at(day, hour),
          geoLat: 52.5,
          geoLong: 13.4,
          wifiBssid: null,
          wifiSsid: null,
          photo: null,
          photoToken: null,
        },
        warnings: [],
      })),
    },
    recurrence: null,
    shiftRequests: [
      {
        __typename: 'ShiftRequest',
        id: `offer${index}`,
        state: 'REFUSED',
        type: 'SHIFT_OFFER',
        requester: user(index % 40),
        createdAt: at(day, 6),
      },
    ],
    approvedTargetedShiftSwapRequests: [],
    shiftClaimRequests: [],
    shiftPartners: [1, 2, 3].map((id) => ({
      __typename: 'Shift',
      id: `partner${index}-${id}`,
      assignee: user(id),
      group: null,
    })),
    checklistAssignments: null,
    client: null,
    updatedAt: at(day, 17),
  };
}

/** The middle of several runs, in milliseconds; `prepare` makes what a run uses up. */
function measure<Input>(prepare: () => Input, act: (input: Input) => void): number {
  const times = Array.from({ length: 15 }, () => {
    // Made before the clock starts, and anew for each run, since reading the same input twice is a
    // case of its own below.
    const input = prepare();
    const start = performance.now();
    act(input);
    return performance.now() - start;
  });
  // Of 15 sorted times, index 7 has seven on either side. Without the comparison they would be
  // sorted as text, with 10 before 9.
  return times.sort((a, b) => a - b)[7] ?? 0;
}

const read = (data: object) => GraphQLRecords.read(data as Wire<object>);

/** How long it takes to read 2,000 full shifts that are in hand as JSON. */
export async function run(): Promise<Row[]> {
  const text = JSON.stringify({ shifts: Array.from({ length: 2000 }, (_, index) => makeShift(index)) });
  const parseJson = () => JSON.parse(text) as { shifts: object[] };

  const parsing = measure(() => undefined, parseJson);
  const reading = measure(parseJson, read);
  // The first read is part of the preparation, so only the second one, of the very same object, is
  // timed.
  const again = measure(() => {
    const data = parseJson();
    read(data);
    return data;
  }, read);
  // The outer object, the array and the first shift are new, while the other 1,999 shifts are the
  // objects that were just read. The copy is shallow, so even the changed shift still holds its
  // old nested objects.
  const oneChanged = measure(() => {
    const { shifts } = parseJson();
    read({ shifts });
    return { shifts: [{ ...shifts[0] }, ...shifts.slice(1)] };
  }, read);
  return [
    { name: '2,000 full shifts: JSON.parse', value: `${parsing.toFixed(1)} ms` },
    {
      name: 'read the first time',
      value: `${reading.toFixed(1)} ms (${(reading / parsing).toFixed(1)} × JSON.parse)`,
    },
    { name: 'read again, one shift changed', value: `${oneChanged.toFixed(2)} ms` },
    { name: 'read again, nothing changed', value: `${again.toFixed(3)} ms` },
  ];
}
