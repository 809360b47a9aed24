/*
 * Plans shifts and an unavailability on Berlin time, corrects the workspace's zone, and compares
 * the local hours before and after. Then somebody who still sends the old zone creates and updates
 * a shift, which must land on the same hours of the new clock. The steps share one database, so
 * their order matters.
 */
import { openCafe } from '#server/testing/cafe';

const timezone = 'Europe/Berlin';

/** Five in the morning in Berlin is twelve in Tokyo, and eight in the evening before in Los Angeles. */
test.each(['Asia/Tokyo', 'America/Los_Angeles'])(
  'what is planned keeps its hours when the company’s zone is corrected to %s',
  async (corrected) => {
    const { ask, change, db } = openCafe('2026-06-02T03:00:00.000Z');
    const times = (from: string, to: string) => ({
      startTime: `2026-06-${from}Z`,
      endTime: `2026-06-${to}Z`,
    });
    const shift = { timezone, breakDuration: 0, scheduleId: 'kitchen', assigneeId: 'emil' };
    await change('olga', 'createShift', { ...shift, ...times('05T08:00:00.000', '05T16:00:00.000') });
    // Until the end of 9 June.
    const recurrenceRule = 'FREQ=DAILY;INTERVAL=1;UNTIL=20260609T215959Z';
    const evenings = times('07T18:00:00.000', '07T21:00:00.000');
    // 20:00 to 23:00 in Berlin on 7, 8 and 9 June.
    await change('olga', 'createShift', { ...shift, ...evenings, recurrenceRule });
    const { startTime: from, endTime: to } = evenings;
    const busy = { type: 'UNAVAILABILITY', allDay: false, from, to, timezone, recurrenceRule };
    await change('erna', 'createAvailability', busy, 'id');

    // Reads a time in its entry's own zone, so the result stays equal only if instant and zone
    // move together.
    const clock = (time: string, zone: string) =>
      new Date(time).toLocaleString('en', { timeZone: zone, day: 'numeric', hour: 'numeric', hour12: false });
    // Wide enough for the move: the first start, 08:00Z on 5 June, becomes 01:00Z for Tokyo or
    // 17:00Z for Los Angeles.
    const filter = 'filter: { fromTime: "2026-06-04T12:00:00.000Z", toTime: "2026-06-30T12:00:00.000Z" }';
    const read = async () => {
      const shifts = await ask(
        'olga',
        `{ shifts(${filter}) { edges { node { startTime endTime timezone } } } }`,
      );
      const entries = await ask(
        'olga',
        `{ availabilities(${filter}) { edges { node { startTime: from endTime: to timezone } } } }`,
      );
      return [...shifts.edges, ...entries.edges].map(({ node }: { node: Record<string, string> }) =>
        [node.startTime, node.endTime].map((time) => clock(time!, node.timezone!)).join(' - '),
      );
    };
    const before = await read();
    // One single shift, three evening shifts and three evenings of unavailability.
    expect(before).toHaveLength(7);
    const workspaceId = db.Shift.get('shift')!.workspaceId;
    await change('olga', 'updateWorkspace', { workspaceId, timezone: corrected }, 'timezone');
    // The rule's end has to move too: in Los Angeles the last evening starts at 03:00Z on 10 June,
    // after the old UNTIL.
    expect(await read()).toEqual(before);

    // A colleague's phone doesn't know yet.
    const late = { ...shift, ...times('11T20:00:00.000', '12T04:00:00.000') };
    const { id: shiftId } = await change('olga', 'createShift', late);
    const hours = () => {
      const { startTime, endTime } = db.Shift.get(shiftId)!;
      return [startTime, endTime].map((time) => clock(time, corrected));
    };
    expect(hours()).toEqual([clock(late.startTime, timezone), clock(late.endTime, timezone)]);
    const later = times('11T21:00:00.000', '12T05:00:00.000');
    // The stored shift is on the new zone by now, but the input still names Berlin: 21:00Z means
    // 23:00, which is 14:00Z for Tokyo.
    await change('olga', 'updateShift', { shiftId, timezone, ...later });
    expect(hours()).toEqual([clock(later.startTime, timezone), clock(later.endTime, timezone)]);
    // A single row left on Berlin, or put back to it by the update, would add a second zone.
    expect(new Set([...db.Shift.list(), ...db.Availability.list()].map((each) => each.timezone))).toEqual(
      new Set([corrected]),
    );
  },
);
