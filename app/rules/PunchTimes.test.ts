/*
 * Runs one table of clock times through three ways of counting: `PunchTimes.cardOf` directly, the
 * card stored after `syncTimeCardPunches`, and a card built up with `PunchRecords.withPunch`.
 * `punches` turns a line of text into punches, and `card` holds what they should come to, so that
 * a change to the counting in one place shows up as a difference from the others. A last table
 * checks how `nextTime` keeps punches in order when a clock was put back.
 */
import type { FullTimeCard, TimeCardPunch } from '#/graphql/fragments/time_cards.generated';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import { PunchTimes } from '#/rules/PunchTimes';
import { openCafe } from '#server/testing/cafe';

type PunchType = 'CLOCK_IN' | 'CLOCK_OUT' | 'FINISH';
type Card = { state: string; totalDuration: number; autoDeductedUnpaidBreakDuration: number; end?: string };

/**
 * `end` is a bare clock time, which the first test completes with the date. It is given for
 * finished cards, since an open one has no end time yet.
 */
const card = (state: string, totalDuration: number, deducted = 0, end?: string): Card => ({
  state,
  totalDuration,
  autoDeductedUnpaidBreakDuration: deducted,
  end,
});
const [READY, IN, OUT, FINISHED] = ['READY', 'CLOCKED_IN', 'CLOCKED_OUT', 'FINISHED'];

/** Clock-ins and clock-outs in turn, and the finish after an "F". */
function punches(text: string): { punchType: PunchType; atTime: string }[] {
  // Without an "F" `finish` is undefined, and no FINISH punch is added.
  const [turns = '', finish] = text.split('F');
  // Splitting an empty text gives one empty string. Without the filter, "nothing yet" would have a
  // clock-in with an invalid time.
  const times = turns.trim().split(' ').filter(Boolean);
  const at = (time: string) => `2024-05-06T${time.trim()}.000Z`;
  return [
    ...times.map((time, index) => ({
      punchType: (index % 2 ? 'CLOCK_OUT' : 'CLOCK_IN') as PunchType,
      atTime: at(time),
    })),
    ...(finish ? [{ punchType: 'FINISH' as const, atTime: at(finish) }] : []),
  ];
}

// The shift has a break of 30 minutes, which the workspace deducts by itself.
const cases: [string, string, Card][] = [
  ['nothing yet', '', card(READY!, 0)],
  ['at work', '08:00:00', card(IN!, 0)],
  ['on a break', '08:00:00 10:00:59', card(OUT!, 120)],
  ['whole minutes of each stretch', '08:00:00 08:10:50 08:20:00 08:30:50', card(OUT!, 20)],
  ['seconds add up', '08:00:00 08:20:50 08:30:00 08:40:50 F 09:00:00', card(FINISHED!, 31, 0, '08:40:50')],
  ['four hours', '08:00:00 12:00:00 F 12:00:09', card(FINISHED!, 240, 0, '12:00:00')],
  ['a second more', '08:00:00 12:00:01 F 12:00:09', card(FINISHED!, 210, 30, '12:00:01')],
  ['a long day before its finish', '08:00:00 16:00:00', card(OUT!, 480)],
  [
    'a break was clocked',
    '08:00:00 12:00:00 12:10:00 16:10:00 F 16:11:00',
    card(FINISHED!, 480, 0, '16:10:00'),
  ],
];

// Two stretches of 10:50 count 10 + 10 = 20 minutes on an open card. On a finished one the seconds
// are added first: 20:50 and 10:50 make 1900 seconds, so 31 minutes and not 30. Exactly 14,400
// seconds of work lose no break, but 14,401 do: less 1800 that leaves 12,601, or 210 whole
// minutes.
test.each(cases)('%s', (_, text, expected) => {
  const { endTime, startTime, ...after } = PunchTimes.cardOf(punches(text), 30);
  const { end, ...numbers } = expected;
  expect(after).toEqual(numbers);
  expect(startTime).toBe(punches(text)[0]?.atTime ?? null);
  // The end is the last clock-out and not the finish: 12:00:00, though the person finishes at
  // 12:00:09.
  expect(endTime).toBe(end ? `2024-05-06T${end}.000Z` : null);
});

test('a phone counts what its server counts', async () => {
  // The first case has no punches to send, so it is skipped. `end` is a key of this table and not
  // compared here.
  for (const [, text, { end: _, ...expected }] of cases.slice(1)) {
    // Every case writes to the card with the id "card", so each needs a cafe of its own.
    const { company, change, db } = openCafe('2024-05-06T08:00:00.000Z');
    const workspace = company.db.Workspace.get('cafe')!;
    company.db.Workspace.update(workspace, {
      settings: { ...workspace.settings, autoDeductUnpaidBreaks: true },
    });
    // The server gets all punches of a case in one change, while the phone's card below takes them
    // one after another.
    const input = punches(text).map((punch) => ({ ...punch, timeCardId: 'card' }));
    await change('emil', 'syncTimeCardPunches', { punches: input }, 'id');
    expect(db.TimeCard.get('card')).toMatchObject(expected);

    // Borrows the remaining fields from the stored card but clears its punches, state and totals,
    // so that the result must come from `withPunch` alone.
    const empty = { ...db.TimeCard.get('card'), startTime: null, punches: [] } as unknown as FullTimeCard;
    const shown = input.reduce(
      (before, punch) =>
        PunchRecords.withPunch(before, { ...punch, atTime: new Date(punch.atTime) } as TimeCardPunch, 30),
      { ...empty, state: 'READY', totalDuration: 0, autoDeductedUnpaidBreakDuration: 0 } as FullTimeCard,
    );
    expect(shown).toMatchObject(expected);
  }
});

// One millisecond later is enough to keep a time. An equal or earlier one is replaced by the last
// punch plus a second: 07:45 after 08:30:00.500 becomes 08:30:01.500.
test.each([
  ['later', '08:00:00.000', '08:00:00.001', '08:00:00.001'],
  ['the same time', '08:00:00.000', '08:00:00.000', '08:00:01.000'],
  ['an hour earlier, on a clock that was put back', '08:30:00.500', '07:45:00.000', '08:30:01.500'],
])('the next punch %s', (_, last, time, expected) => {
  const at = (clock: string) => new Date(`2024-05-06T${clock}Z`);
  expect(PunchTimes.nextTime({ atTime: at(last), punchType: 'CLOCK_IN' }, at(time))).toEqual(at(expected));
});
