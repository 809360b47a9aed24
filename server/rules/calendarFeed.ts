import { addMinutes, type Context } from '#server/core';
import type { Shift } from '#server/records';

const moment = (time: string) => time.replace(/[-:]|\.\d+/g, '');
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\n/g, '\\n');

/** Shifts as an iCalendar file: a person's own, or those of the schedules they manage or belong to. */
export function calendarOf({ db, me, may, workspace, now }: Context, onlyOwn: boolean): string {
  const own = new Set(db.ScheduleUser.list({ userId: me.id }).map(({ scheduleId }) => scheduleId));
  const isSeen = (shift: Shift) => {
    if (shift.state === 'DRAFT' || shift.endTime < addMinutes(now(), -31 * 24 * 60)) return false;
    if (onlyOwn) return shift.assigneeId === me.id;
    if (may.general('Shift_Manage', shift.scheduleId)) return true;
    return own.has(shift.scheduleId) && !workspace.settings.privateScheduling;
  };
  const events = db.Shift.list(isSeen).flatMap((shift) => {
    const place = db.JobSite.get(shift.jobSiteId);
    const title = [
      onlyOwn ? workspace.name : (db.User.get(shift.assigneeId)?.name ?? 'Open shift'),
      db.Group.get(shift.groupId)?.name,
    ];
    return [
      'BEGIN:VEVENT',
      `UID:${shift.id}@norvik`,
      `DTSTAMP:${moment(shift.updatedAt)}`,
      `DTSTART:${moment(shift.startTime)}`,
      `DTEND:${moment(shift.endTime)}`,
      `SUMMARY:${escaped(title.filter(Boolean).join(' · '))}`,
      ...(place ? [`LOCATION:${escaped(place.address)}`] : []),
      'END:VEVENT',
    ];
  });
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Norvik//Shifts//EN',
    ...events,
    'END:VCALENDAR',
  ];
  return `${lines.join('\r\n')}\r\n`;
}
