/*
 * Checks on which days a repeated entry stands after it was edited, for availabilities and shifts
 * alike. A table of cases gives the scope, the position, the rule and the expected days; "open"
 * builds a new café with one series and returns functions that read and move it. Each case runs on
 * an untouched series and again on one that was moved before. The last two tests use shifts alone
 * and set the clock forward, to see what happens to answers, deleted days and people who left.
 */
import { openCafe } from '#server/testing/cafe';

/*
 * A series on Tuesdays, changed from its first or its third time on the screen. It is moved to Wednesdays first, or not;
 * then it is moved by two days more, with its rule, another one, or none.
 */
const monday = '2026-06-01T07:00:00.000Z';
const timezone = 'Europe/Berlin';
const tuesdays = 'FREQ=WEEKLY;INTERVAL=1;BYDAY=TU;COUNT=5';
/**
 * Puts the year in front, so '06-04' becomes '2026-06-04', the form that "days" cuts from each
 * start.
 */
const plan = (...days: string[]) => days.map((day) => day.replace(/^/, '2026-'));
/**
 * Parts of a day work too: 0.25 adds six hours. A bare date is read as midnight UTC, so
 * '2026-06-04' and 1 give '2026-06-05T00:00:00.000Z', which the caller has to cut.
 */
const shifted = (time: string, days: number) => new Date(Date.parse(time) + days * 86_400_000).toISOString();

type Scope = 'THIS' | 'THIS_AND_FOLLOWING' | 'ALL';
/**
 * Says which rule is sent along with the new times: the one the entry shows, a different one, or
 * none.
 */
type Rule = 'same' | 'changed' | 'gone';

/** Tuesdays are 2, 9, 16, 23 and 30 June, and everything is moved by two days, to Thursdays. */
const cases: [Scope, index: number, Rule, expected: string[]][] = [
  ['THIS', 0, 'same', plan('06-04', '06-09', '06-16', '06-23', '06-30')],
  ['THIS', 2, 'same', plan('06-02', '06-09', '06-18', '06-23', '06-30')],
  ['THIS_AND_FOLLOWING', 0, 'same', plan('06-04', '06-11', '06-18', '06-25', '07-02')],
  ['THIS_AND_FOLLOWING', 2, 'same', plan('06-02', '06-09', '06-18', '06-25', '07-02')],
  ['ALL', 0, 'same', plan('06-04', '06-11', '06-18', '06-25', '07-02')],
  ['ALL', 2, 'same', plan('06-04', '06-11', '06-18', '06-25', '07-02')],
  ['THIS_AND_FOLLOWING', 0, 'changed', plan('06-04', '06-18')],
  ['THIS_AND_FOLLOWING', 2, 'changed', plan('06-02', '06-09', '06-18', '07-02')],
  ['ALL', 0, 'changed', plan('06-04', '06-18')],
  ['ALL', 2, 'changed', plan('06-04', '06-18')],
  ['THIS_AND_FOLLOWING', 0, 'gone', plan('06-04')],
  ['THIS_AND_FOLLOWING', 2, 'gone', plan('06-02', '06-09', '06-18')],
  ['ALL', 0, 'gone', plan('06-04')],
  ['ALL', 2, 'gone', plan('06-18')],
];

/**
 * Both list queries answer in this shape, because the one for shifts renames startTime to "from".
 */
type Entry = { id: string; from: string; recurrence: { rrule: string } | null };

/**
 * Holds all that differs between the two kinds, so that "open" and the cases need no branches. A
 * new kind needs the same keys, and a list query that answers with entries.
 */
const kinds = {
  availability: {
    list: 'query Q($filter: AvailabilityFilter) { list: availabilities(filter: $filter) { edges { node { id from recurrence { rrule } } } } }',
    filter: { original: false },
    create: 'createAvailability',
    update: 'updateAvailability',
    id: 'availabilityId',
    times: (from: string, to: string) => ({ from, to }),
    fields: { type: 'UNAVAILABILITY', allDay: false },
  },
  shift: {
    list: 'query Q($filter: ShiftFilter) { list: shifts(filter: $filter) { edges { node { id from: startTime recurrence { rrule } } } } }',
    filter: { userIds: ['erna'] },
    create: 'createShift',
    update: 'updateShift',
    id: 'shiftId',
    times: (startTime: string, endTime: string) => ({ startTime, endTime }),
    fields: { scheduleId: 'kitchen', assigneeId: 'erna', breakDuration: 0 },
  },
} as const;

/**
 * Each call starts a café of its own, so no case sees the edits of another.
 */
async function open(kind: keyof typeof kinds) {
  const { list, filter, create, update, id, times, fields } = kinds[kind];
  const { ask, change } = openCafe(monday);
  // Reaches well past the latest expected day, 3 July, so a time too many at the end of the series
  // would show up.
  const period = { fromTime: '2026-06-01T00:00:00.000Z', toTime: '2026-08-31T23:59:59.999Z' };
  const entries = async (): Promise<Entry[]> =>
    (await ask('olga', list, { filter: { ...filter, ...period } })).edges.map(
      ({ node }: { node: Entry }) => node,
    );
  const start = '2026-06-02T08:00:00.000Z';
  const first = { ...fields, ...times(start, shifted(start, 0.25)), timezone, recurrenceRule: tuesdays };
  await change('olga', create, first, 'id');

  /** What the form sends after its start was moved by some days. */
  async function move(index: number, days: number, scope: Scope, rule: Rule = 'same') {
    // The index counts in the list as it stands now, after earlier moves, so the entries are read
    // again each time.
    const entry = (await entries())[index]!;
    const from = shifted(entry.from, days);
    // The list starts with Sunday because getUTCDay gives 0 for it. The UTC day is also the day in
    // Berlin, as the entries start at 08:00 UTC. From 2 June, two days more give Thursday, 'TH'.
    const weekday = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'][new Date(from).getUTCDay()];
    // 'same' still names the old weekday: the start is already a Thursday while the rule says TU.
    // 'changed' gives two times a fortnight apart, such as 18 June and 2 July when the third time
    // is edited.
    const recurrenceRule = {
      same: entry.recurrence?.rrule,
      changed: `FREQ=WEEKLY;INTERVAL=2;BYDAY=${weekday};COUNT=2`,
      gone: undefined,
    }[rule];
    const input = { [id]: entry.id, ...times(from, shifted(from, 0.25)), recurrenceRule };
    return change('olga', update, { ...input, recurrenceEditType: scope }, 'id');
  }
  const days = async () => (await entries()).map(({ from }) => from.slice(0, 10));
  return { entries, days, move };
}

describe.each(['availability', 'shift'] as const)('a series of %s', (kind) => {
  test.each(cases)('%s from index %i with the rule %s', async (scope, index, rule, expected) => {
    const fresh = await open(kind);
    await fresh.move(index, 2, scope, rule);
    expect(await fresh.days()).toEqual(expected);

    // Moved to Wednesdays before, it ends on Fridays, and nothing jumps back.
    const moved = await open(kind);
    // Taken from the second time, yet all five move: to 3, 10, 17 and 24 June and 1 July.
    await moved.move(1, 1, 'ALL');
    await moved.move(index, 2, scope, rule);
    // Every expected day is one later, those that were not moved again included. For 'THIS' at
    // index 0, 4 and 9 June become 5 and 10 June.
    expect(await moved.days()).toEqual(expected.map((day) => shifted(day, 1).slice(0, 10)));
  });

  test('its rule names the days on which it takes place, after each move', async () => {
    const { entries, move } = await open(kind);
    await move(0, 1, 'ALL');
    // Splits the series: 24 June and 1 July go to 26 June and 3 July, while the three before stay
    // on Wednesdays. Each part must then show a rule of its own.
    await move(3, 2, 'THIS_AND_FOLLOWING');
    const shown = (await entries()).map(({ from, recurrence }) => [
      new Date(from).getUTCDay(),
      recurrence?.rrule.match(/BYDAY=(..)/)?.[1],
    ]);
    expect(shown).toEqual([
      [3, 'WE'],
      [3, 'WE'],
      [3, 'WE'],
      [5, 'FR'],
      [5, 'FR'],
    ]);
  });
});

test('with another rule answers stay, what was deleted stays away, and what is over is as it was', async () => {
  const { ask, change, clock } = openCafe(monday);
  const { list, fields, times } = kinds.shift;
  const period = { fromTime: '2026-06-01T00:00:00.000Z', toTime: '2026-08-31T23:59:59.999Z' };
  // Asks for state and assignee as well, and without the filter by user, since the shifts pass
  // from erna to emil later. Entries without a recurrence are dropped, as they are not part of the
  // series.
  const read = async () =>
    (await ask('olga', list.replace('id from', 'id state assignee { id } from'), { filter: period })).edges
      .map(({ node }: { node: Entry & { state: string; assignee: { id: string } } }) => node)
      .filter(({ recurrence }: Entry) => recurrence);
  const start = '2026-06-02T08:00:00.000Z';
  const series = { ...fields, ...times(start, shifted(start, 0.25)), timezone, recurrenceRule: tuesdays };
  await change('olga', 'createShift', series, 'id');
  const ids: string[] = (await read()).map(({ id }: Entry) => id);
  // The first four are published and the fifth stays a draft. One is then confirmed, one rejected,
  // and two get no answer.
  await change('olga', 'publishShifts', {
    shiftIds: ids.slice(0, 4),
    publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION',
  });
  await change('erna', 'confirmShift', { shiftId: ids[1] });
  await change('erna', 'rejectShift', { shiftId: ids[2] });
  await change('olga', 'destroyShift', { shiftId: ids[4], recurrenceEditType: 'THIS' });
  // By now the shift of 2 June is over and the others are still to come.
  clock.set('2026-06-05T07:00:00.000Z');

  const longer = tuesdays.replace('COUNT=5', 'COUNT=6');
  const edit = { shiftId: ids[3], recurrenceRule: longer, recurrenceEditType: 'ALL' };
  await change('olga', 'updateShift', edit);
  const states = async () =>
    (await read()).map(({ from, state, assignee }: Awaited<ReturnType<typeof read>>[number]) =>
      [from.slice(5, 10), state, assignee.id].join(' '),
    );
  // The deleted 30 June does not count towards the six, so the series runs on to 14 July. The
  // unanswered shift of 2 June is past and shows as ABSENT.
  expect(await states()).toEqual([
    '06-02 ABSENT erna',
    '06-09 CONFIRMED erna',
    '06-16 REJECTED erna',
    '06-23 ASSIGNED erna',
    '07-07 DRAFT erna',
    '07-14 DRAFT erna',
  ]);

  // The later recurrenceRule replaces the one from "edit", so 14 July goes again. The past shift
  // stays with erna; the rejected one is ASSIGNED anew, as emil has not answered it.
  await change('olga', 'updateShift', { ...edit, assigneeId: 'emil', recurrenceRule: tuesdays });
  expect(await states()).toEqual([
    '06-02 ABSENT erna',
    '06-09 CONFIRMED emil',
    '06-16 ASSIGNED emil',
    '06-23 ASSIGNED emil',
    '07-07 DRAFT emil',
  ]);
});

test('who has left the company keeps the planned shifts, and the series goes on with open ones', async () => {
  const { change, ask, clock } = openCafe(monday);
  const { fields, times } = kinds.shift;
  const start = '2026-06-02T08:00:00.000Z';
  // A rule without COUNT or UNTIL has no end, so the period of the query below sets the last
  // month.
  const series = {
    ...fields,
    ...times(start, shifted(start, 0.25)),
    timezone,
    recurrenceRule: 'FREQ=MONTHLY',
  };
  await change('olga', 'createShift', series, 'id');
  await change('olga', 'archiveMember', { userId: 'erna' }, '');
  // Four months on, the answer also has to hold shifts from after erna was archived.
  clock.set('2026-10-01T07:00:00.000Z');
  const filter = { fromTime: start, toTime: '2026-12-31T23:59:59.999Z' };
  const list =
    'query Q($filter: ShiftFilter) { shifts(filter: $filter) { edges { node { startTime assignee { id } recurrence { rrule } } } } }';
  // Gives the month and the person, such as '06 erna', or 'open' without an assignee. An empty
  // array drops shifts outside a series.
  const planned = (await ask('olga', list, { filter })).edges.flatMap(
    ({ node }: { node: { startTime: string; assignee?: { id: string }; recurrence?: object } }) =>
      node.recurrence ? [`${node.startTime.slice(5, 7)} ${node.assignee?.id ?? 'open'}`] : [],
  );
  expect(planned).toEqual(['06 erna', '07 erna', '08 erna', '09 erna', '10 open', '11 open', '12 open']);
});
