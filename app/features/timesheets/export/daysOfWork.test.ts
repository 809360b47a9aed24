/*
 * Simulates eight days of work for two people and compares what payroll exports with the hours
 * they really worked. Shifts, slips and repairs are first planned as events with a time, then
 * sorted and run one by one while the clock moves along. `worked` keeps the truth, `Phone` sends
 * or holds back the punches, and `keepPayroll` corrects and approves each noon. At the end each
 * stretch of work has to be in the exported file or among the timesheets still waiting.
 */
import { HomeSections } from '#/features/home/list/HomeSections';
import type { Shift } from '#/graphql/Fragments';
import { openCafe } from '#server/testing/cafe';
import { randomFrom } from '#server/testing/randomFrom';

/*
 * Two shifts a day, and what people forget. Only the test knows when they really worked: each of these times is paid
 * once, or waits where payroll sees it.
 */

const [minute, hour] = [60_000, 3_600_000];
/**
 * Berlin is two hours ahead of UTC in June, the 2 that `at` takes off and `shown` adds again:
 * at(1, 11) is 09:00 UTC on 1 June.
 */
const timezone = 'Europe/Berlin';
/** The moment of an hour on a day of June. */
const at = (day: number, hours: number) => Date.UTC(2026, 5, day, hours - 2);
const iso = (time: number) => new Date(time).toISOString();
const lastDay = 8;

/**
 * What really happened, to the minute. The server never gets to see this record.
 */
type Work = { person: string; from: number; to: number; slip: string };
type Sheet = { id: string; employee: { id: string }; from: string; to: string };

/**
 * Later code matches parts of these texts, such as "no connection", "by hand" and "clock out", so
 * rewording one can change what it does.
 */
const slips = [
  'none',
  'forgets to finish',
  'forgets to clock out',
  'forgets to clock out, and enters the hours by hand',
  'has no connection until next morning',
  'clocks out too late, and has no connection until payroll has corrected that',
  'has no connection until next morning, and enters the hours by hand',
] as const;

test.each([1, 2, 3, 4, 5, 6])('whatever people forget, they are paid for it once, seed %i', async (seed) => {
  const random = randomFrom(seed);
  // Whole numbers with both ends included, so between(0, 1) is a toss between no and yes.
  const between = (least: number, most: number) => Math.round(least + random() * (most - least));
  const { ask, change, clock, company, db } = openCafe(iso(at(1, 6)));
  // Takes away the café's own shift, so that the phones find only the shifts planned here.
  db.Shift.remove('shift');

  const worked: Work[] = [];
  const events: { time: number; happen: () => unknown }[] = [];
  // Only notes the event; it runs in the loop near the end, with the clock at its time.
  const plan = (time: number, happen: () => unknown) => events.push({ time, happen });

  /** Sends one punch after the other, and keeps them without a connection. */
  class Phone {
    isOnline = true;
    private card = '';
    private clockedInAt = 0;
    private unsent: object[] = [];

    constructor(private readonly person: string) {}

    async connect(): Promise<void> {
      this.isOnline = true;
      // Taking the punches out before sending means that none is sent twice. They go one at a time
      // in the order they were pressed, and each must be accepted.
      for (const punch of this.unsent.splice(0))
        expect(await change(this.person, 'syncTimeCardPunches', { punches: [punch] }, 'id')).toHaveLength(1);
    }

    /**
     * Punches of one press lie a minute apart: CLOCK_OUT at 15:00 puts FINISH at 15:01. The time
     * is fixed when pressing, so a punch sent the next morning still tells when it was made.
     */
    async press(...punchTypes: string[]): Promise<void> {
      for (const [index, punchType] of punchTypes.entries())
        this.unsent.push({ timeCardId: this.card, punchType, atTime: iso(+clock.now() + index * minute) });
      // Zero stands for not clocked in, which the 12 hours in `clockIn` then count as long ago.
      this.clockedInAt = punchTypes[0] === 'CLOCK_IN' ? +clock.now() : 0;
      if (this.isOnline) await this.connect();
    }

    /** To the shift on the home. Who is still clocked in to the one before is led there first. */
    async clockIn(): Promise<void> {
      // The home's function works with Date objects, while the database holds strings.
      const shifts = db.Shift.list({ assigneeId: this.person }).map((shift) => {
        const [startTime, endTime] = [new Date(shift.startTime), new Date(shift.endTime)];
        return { ...shift, startTime, endTime } as unknown as Shift;
      });
      const shift = HomeSections.upcomingShift(shifts, [], clock.now());
      // Clocked in at 11:00 and again at 17:00 is six hours, so the first card is closed now. From
      // 17:00 to 11:00 the next day is 18 hours, so that one is left alone. This has to come
      // before `card` changes, or the punches would go to the new card.
      if (+clock.now() - this.clockedInAt < 12 * hour) await this.press('CLOCK_OUT', 'FINISH');
      this.card = db.TimeCard.find({ shiftId: shift!.id, creatorId: this.person })!.id;
      await this.press('CLOCK_IN');
    }
  }

  async function addShift(assigneeId: string, start: number, end: number): Promise<void> {
    const times = { startTime: iso(start), endTime: iso(end), timezone };
    const shift = { ...times, breakDuration: 0, scheduleId: 'kitchen', assigneeId };
    const { id } = await change('olga', 'createShift', shift);
    await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType: 'NO_NOTIFY' }, 'id');
  }

  function work(phone: Phone, person: string, day: number, [start, end]: [number, number]): void {
    // Up to ten minutes early or late: a start at 11 becomes 10:50 to 11:10.
    const from = at(day, start) + between(-10, 10) * minute;
    // Erna's last day has no slips, and she goes 60 to 90 minutes early. Others end between 90
    // minutes early and 40 late, so an end at 15 falls between 13:30 and 15:40, clear of the
    // evening shift.
    const leaves = person === 'erna' && day === lastDay;
    const to = at(day, end) + between(-90, leaves ? -60 : 40) * minute;
    const slip = leaves ? 'none' : slips[between(0, slips.length - 1)]!;
    worked.push({ person, from, to, slip });
    plan(from, () => phone.clockIn());
    if (slip.includes('no connection')) {
      // The connection goes a minute before the start, which holds back all the punches, or a
      // minute before the end, which holds back only the last ones.
      plan(between(0, 1) ? from - minute : to - minute, () => (phone.isOnline = false));
      // At 8 the punches arrive before payroll's noon round; at 13 they arrive after it has
      // corrected the hours.
      plan(at(day + 1, slip.includes('payroll') ? 13 : 8), () => phone.connect());
    }
    // On her last evening Erna is archived instead of clocking out. Her earlier shift that day
    // ends at 15, so it falls through to the ordinary clock-out.
    if (leaves && end > 20) plan(to, () => change('olga', 'archiveMember', { userId: person }, ''));
    else if (slip === 'forgets to finish') plan(to, () => phone.press('CLOCK_OUT'));
    else if (slip.startsWith('clocks out too late'))
      plan(to + 30 * minute, () => phone.press('CLOCK_OUT', 'FINISH'));
    else if (!slip.startsWith('forgets')) plan(to, () => phone.press('CLOCK_OUT', 'FINISH'));
    // Goes to the server directly, not through the phone, so a lost connection does not hold it
    // back. If punches arrive as well, there are two timesheets for the same hours.
    if (slip.includes('by hand')) {
      const hours = { employeeId: person, from: iso(from), to: iso(to), timezone };
      plan(to + 5 * minute, () => change(person, 'submitTimesheet', hours));
    }
  }

  const waiting = async (): Promise<Sheet[]> => {
    const list = `{ timesheets(filter: { timesheetStates: [SUBMITTED] }, first: 99) { edges { node { id from to employee { id } } } } }`;
    return (await ask('olga', list)).edges.map(({ node }: { node: Sheet }) => node);
  };
  /** Payroll asks those whose shift the server has ended when they went. The others' hours have to be right. */
  function askFor(sheet: Sheet): Pick<Sheet, 'from' | 'to'> {
    // Finds the person's work that overlaps the sheet. ISO times of one form compare as text in
    // the order of time.
    const isTheirs = ({ person, from, to }: Work) =>
      person === sheet.employee.id && iso(from) < sheet.to && iso(to) > sheet.from;
    const { from, to, slip } = worked.find(isTheirs)!;
    // Three slips match, those with a missing or late clock-out, and only they are answered with
    // the real hours. Any other sheet is returned as it stands, so a wrong one would show up in
    // the final comparison.
    return /clock out|clocks out/.test(slip) ? { from: iso(from), to: iso(to) } : sheet;
  }

  async function keepPayroll(): Promise<void> {
    for (const sheet of await waiting()) {
      const { from, to } = askFor(sheet);
      const { id: timesheetId } = sheet;
      // A differing end brings about the correction, which sends the start along with it.
      if (to !== sheet.to) await change('olga', 'updateTimesheet', { timesheetId, from, to });
      const answer = await change('olga', 'approveTimesheets', { timesheetIds: [timesheetId] });
      // The same hours are approved already.
      if (answer === 'invalid') await change('olga', 'destroyTimesheet', { timesheetId });
    }
  }

  // One phone per person for all the days, so an open card or unsent punches carry over to the
  // next shift.
  for (const person of ['emil', 'erna']) {
    const phone = new Phone(person);
    for (let day = 1; day <= lastDay; day++) {
      for (const hours of [
        [11, 15],
        [17, 23],
      ] as [number, number][]) {
        await addShift(person, at(day, hours[0]), at(day, hours[1]));
        work(phone, person, day, hours);
      }
    }
  }
  const save = jest.spyOn(company.files, 'save');
  // Noon from 2 to 9 June, so the last working day gets its round too.
  for (let day = 2; day <= lastDay + 1; day++) plan(at(day, 12), keepPayroll);
  const june = { fromTime: '2026-06-01T00:00:00.000Z', toTime: '2026-06-30T23:59:59.999Z' };
  // Two hours after the last round and one after the latest reconnection. What arrives in between
  // is not approved and has to turn up among those waiting.
  plan(at(lastDay + 1, 14), () => change('olga', 'exportTimesheet', june, ''));

  // Events were planned shift by shift, and a reconnection belongs to the next day, so their order
  // is not yet that of time.
  events.sort((one, other) => one.time - other.time);
  for (const { time, happen } of events) {
    // The clock moves first, then the server catches up to that time, and only then does the event
    // happen.
    clock.set(new Date(time), { still: true });
    company.keepUp();
    await happen();
  }

  const shown = (time: string) =>
    iso(Date.parse(time) + 2 * hour)
      .slice(0, 16)
      .replace('T', ' ');
  // Drops the quotes and the heading row. The first three columns are the person, the start and
  // the end, in the form that `seen` and `all` are given as well.
  const [, ...rows] = String(save.mock.lastCall?.[1]).replaceAll('"', '').split('\r\n');
  const paid = rows.map((row) => row.split(',').slice(0, 3).join());
  // Sheets that still wait count with the hours payroll would put in after asking.
  const seen = (await waiting()).map((sheet) => {
    const { from, to } = askFor(sheet);
    return [sheet.employee.id, shown(from), shown(to)].join();
  });
  // Two people, eight days and two shifts make 32 stretches of work, so at least 17 rows must be
  // paid. Otherwise a run in which everything merely waits would pass.
  expect(paid.length).toBeGreaterThan(worked.length / 2);
  // Fails if the file holds the same hours of one person twice.
  expect(paid).toEqual([...new Set(paid)]);
  const all = worked.map(({ person, from, to }) => [person, shown(iso(from)), shown(iso(to))].join());
  // Nothing may be missing and nothing may be added. The set lets the same hours be both paid and
  // waiting, since payroll can still see and delete the second sheet.
  expect([...new Set([...paid, ...seen])].sort()).toEqual(all.sort());
});
