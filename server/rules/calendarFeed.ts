/*
 * Offers shifts as a calendar that other applications can subscribe to. The query hands out an
 * address built from a stored key; when that key is requested, the file handler finds the feed,
 * rebuilds its owner's context and renders the shifts afresh. What is listed thus follows the
 * owner's present view.
 */
import { addMinutes, type Context, defineRules } from '#server/core';
import type { Row, Shift } from '#server/records';
import { anyJobSite } from './schedules';
import { seesShift } from './shifts';

/** An address that calendar applications ask again and again. Whoever has it needs no further right. */
interface CalendarFeed extends Row {
  userId: string;
  onlyOwn: boolean;
  key: string;
}

declare module '#server/records' {
  interface Tables {
    CalendarFeed: CalendarFeed;
  }
}

/**
 * Turns 2030-03-05T08:30:00.000Z into 20300305T083000Z, the compact form of iCalendar.
 */
const moment = (time: string) => time.replace(/[-:]|\.\d+/g, '');
/**
 * Backslashes are escaped before line breaks are replaced. The other way round, the backslash of
 * each new \n would be doubled.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Shifts as an iCalendar file: a person's own, or all that they see. */
function calendarOf(context: Context, onlyOwn: boolean): string {
  const { db, me, workspace, now } = context;
  const isSeen = seesShift(context);
  // Shifts drop out once they ended more than 31 days ago, which is 44,640 minutes.
  const oldest = addMinutes(now(), -31 * 24 * 60);
  const isListed = (shift: Shift) =>
    shift.endTime > oldest &&
    !['DRAFT', 'REJECTED'].includes(shift.state) &&
    (onlyOwn ? shift.assigneeId === me.id : isSeen(shift));
  const events = db.Shift.list(isListed).flatMap((shift) => {
    const place = anyJobSite(db, shift.jobSiteId);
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
    'X-WR-CALNAME:Norvik Calendar',
    ...events,
    'END:VCALENDAR',
  ];
  return `${lines.join('\r\n')}\r\n`;
}

export const calendarFeedRules = defineRules({
  queries: {
    scheduleIcalUrl({ smso }, { db, me, must, company: { files } }) {
      const onlyOwn = smso ?? false;
      if (!onlyOwn) must.general('Shift_Manage');
      // Reuses the feed of this person and kind, so asking again gives the same key and existing
      // subscriptions go on working.
      const feed =
        db.CalendarFeed.find({ userId: me.id, onlyOwn }) ??
        db.CalendarFeed.add({ userId: me.id, onlyOwn, key: files.keyFor('calendars/shifts.ics') });
      return files.url(feed.key);
    },
  },
  file(key, { db, company }) {
    const feed = db.CalendarFeed.find({ key });
    const context = company.contextFor(feed?.userId, feed?.workspaceId ?? undefined);
    // Those who have left get nothing more.
    if (!feed || !context.me || !context.workspace) return undefined;
    return { type: 'text/calendar; charset=utf-8', content: calendarOf(context as Context, feed.onlyOwn) };
  },
});
