import type { WorkspaceSetting } from '#server/records';
import { newTimeCard } from '#server/rules/newTimeCard';
import { openCafe } from './cafe';

export const timezone = 'Europe/Berlin';
export const monday = (time: string) => `2024-10-21T${time}:00.000Z`;

/** Emil's shift from 7 to 15 o'clock. His phone sends when it has a connection. */
export function openMonday(settings: Partial<WorkspaceSetting> = {}) {
  const cafe = openCafe(monday('07:00'));
  const { change, clock, company, db } = cafe;
  const workspace = company.db.Workspace.get('cafe')!;
  company.db.Workspace.update(workspace, { settings: { ...workspace.settings, ...settings } });
  // Its own times may be some milliseconds later.
  db.Shift.update('shift', { startTime: monday('07:00'), endTime: monday('15:00') });
  type Punch = [punchType: string, time: string];
  function punch(timeCardId: string, ...punches: Punch[]) {
    const input = punches.map(([punchType, time]) => ({ timeCardId, punchType, atTime: monday(time) }));
    return change('emil', 'syncTimeCardPunches', { punches: input }, 'id');
  }
  return {
    ...cafe,
    punch,
    /** On the card of that shift. */
    send: (...punches: Punch[]) => punch('card', ...punches),
    /** His card for work without a shift. */
    addCard(): string {
      const place = { groupId: null, scheduleId: 'kitchen', shiftId: null, timezone };
      return newTimeCard(db, { creatorId: 'emil', ...place }).id;
    },
    /** Another shift of his, in the plan for everybody to see. */
    async addShift(startTime: string, endTime: string, publishShiftType = 'NO_NOTIFY') {
      const place = { timezone, breakDuration: 0, scheduleId: 'kitchen', assigneeId: 'emil' };
      const { id } = await change('olga', 'createShift', { ...place, startTime, endTime });
      await change('olga', 'publishShifts', { shiftIds: [id], publishShiftType }, 'id');
      return id as string;
    },
    /** Lets the server's clock follow. */
    pass(...times: string[]) {
      for (const time of times) {
        clock.set(time);
        company.keepUp();
      }
    },
    /** The server has finished the shift by itself: eight hours. */
    nextMorning() {
      clock.set('2024-10-22T06:00:00.000Z');
      company.keepUp();
    },
    sheet: () => db.Timesheet.find({ referenceObjectId: 'card' })!,
    sheets: () => db.Timesheet.list({ employeeId: 'emil' }).map(({ totalDuration }) => totalDuration),
    told: (news = 'has changed a timesheet') =>
      db.ChatMessage.list((message) => JSON.stringify(message.blocks).includes(news)).length,
  };
}

/** Whoever comes earlier or goes at another time than planned is paid as planned. */
export const toPlan: Partial<WorkspaceSetting> = {
  timesheetAutoRound: true,
  timesheetRoundStartTimeToScheduledTimeIfEarlier: true,
  timesheetRoundEndTimeToScheduledTimeIfAfter: true,
  timesheetRoundEndTimeToScheduledTimeIfEarlier: true,
};
