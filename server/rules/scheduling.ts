/*
 * Answers queries about shift templates, calendar events and schedule photos, and changes or
 * exports data for callers with the right to do so. Each query joins the caller's filter with a
 * check of what the caller may see, and runs both over a table of the workspace. That check comes
 * from scopeOf for templates and photos, and from a permission for draft events. The mutations ask
 * for Shift_Manage before they write or send, and refuse by throwing.
 */
import { addMinutes, defineRules, minutesBetween, page, refuse, startsIn, touches } from '#server/core';
import type { Row } from '#server/records';
import type { CalendarEventFilter, CalendarEventType, ShiftTemplateFilter } from '#server/schema.generated';
import { hasId, hasState, matching, scopeOf } from './filters';
import { scheduleIdsOf } from './members';
import { anySchedule } from './schedules';
import { byStart } from './shiftSeries';
import { sheetTime, spreadsheet } from './spreadsheet';

interface ShiftTemplate extends Row {
  startTime: string;
  endTime: string;
  timezone: string;
  scheduleId: string;
}

export interface CalendarEvent extends Row {
  from: string;
  eventType: CalendarEventType;
  note: string | null;
  state: 'ACTIVE' | 'DRAFT';
  /** Null for the whole workspace. */
  scheduleId: string | null;
}

interface SchedulePhoto extends Row {
  /** A key of the file storage. */
  photo: string;
  /**
   * Never later than "to", since uploadSchedulePhoto refuses the reverse.
   */
  from: string;
  to: string;
  /**
   * Taken from the workspace at upload and kept with the photo, so that its span is read on that
   * clock later on.
   */
  timezone: string;
  /**
   * Null lets the photo pass the check of schedules, whoever asks.
   */
  scheduleId: string | null;
}

/**
 * Declaration merging adds these rows to the shared Tables interface. It has an effect on types
 * only and creates no table at run time.
 */
declare module '#server/records' {
  interface Tables {
    ShiftTemplate: ShiftTemplate;
    CalendarEvent: CalendarEvent;
    SchedulePhoto: SchedulePhoto;
  }
}

/**
 * Twelve hours on keep a day apart from its neighbours. For a day stored as 2 June 00:00 UTC, New
 * York's 2 June begins at 04:00 UTC: midnight would fall on 1 June there, noon falls on 2 June.
 */
const noonOf = (midnight: string) => addMinutes(midnight, 12 * 60);

/** What stands around the shifts of a schedule: templates, marked days, pictures and exports. */
export const schedulingRules = defineRules({
  types: { SchedulePhoto: { photo: ({ photo }, { company }) => company.files.url(photo) } },
  queries: {
    shiftTemplates({ filter }, context) {
      const { db } = context;
      const { manages, belongsTo } = scopeOf(context);
      const matches = matching(
        filter,
        ({ scheduleIds, employeeId }: ShiftTemplateFilter, { scheduleId }: ShiftTemplate) =>
          hasId(scheduleIds, scheduleId) &&
          (!employeeId || scheduleIdsOf(db, employeeId).includes(scheduleId)),
      );
      // Belonging to the schedule or managing it is enough. The filter can narrow this but never
      // widen it.
      return db.ShiftTemplate.list(matches).filter(({ scheduleId: id }) => belongsTo(id) || manages(id));
    },
    // Events for the whole workspace pass a filter by schedule, because they concern each schedule
    // too.
    calendarEvents({ filter }, { db, workspace, may }) {
      const matches = matching(
        filter,
        (each: CalendarEventFilter, { from, eventType, scheduleId }: CalendarEvent) =>
          // A day belongs to the time that holds its noon, on whatever clock the days of that time are counted.
          startsIn({ start: noonOf(from), timezone: workspace.timezone }, each.fromTime, each.toTime) &&
          (!each.eventType || each.eventType === eventType) &&
          (!scheduleId || hasId(each.scheduleIds, scheduleId)),
      );
      // An empty list of states counts as none given, so drafts come only when they are asked for.
      const states = filter?.states?.length ? filter.states : (['ACTIVE'] as const);
      // Drafts that the caller may not manage are left out silently, without an error. One for the
      // whole workspace is checked without naming a schedule.
      const isSeen = ({ state, scheduleId }: CalendarEvent) =>
        state !== 'DRAFT' || may.general('Shift_Manage', scheduleId ?? undefined);
      const events = db.CalendarEvent.list(
        (event) => hasState(states, event.state) && matches(event) && isSeen(event),
      );
      return page(
        events.sort((one, other) => one.from.localeCompare(other.from)),
        { first: null },
        { whole: true },
      );
    },
    schedulePhotos({ filter, ...paging }, context) {
      const { manages, belongsTo } = scopeOf(context);
      // A photo without a schedule is visible to the caller, yet a filter by schedule drops it,
      // unlike a calendar event. Both ends are compared with the period, as a photo covers a span
      // and not one moment.
      const photos = context.db.SchedulePhoto.list(
        ({ from: start, to: end, timezone, scheduleId }) =>
          (!scheduleId || belongsTo(scheduleId) || manages(scheduleId)) &&
          (!filter?.scheduleId || filter.scheduleId === scheduleId) &&
          touches({ start, end, timezone }, filter?.fromTime, filter?.toTime),
      );
      return page(photos, paging, { whole: true });
    },
  },
  mutations: {
    uploadSchedulePhoto({ startTime, endTime, photos, scheduleId }, context) {
      const { db, must, company, workspace } = context;
      must.general('Shift_Manage', scheduleId || undefined);
      if (scheduleId && !db.Schedule.get(scheduleId))
        throw refuse('record_not_found', undefined, 'scheduleId');
      // The times are compared as text, which needs both in the same ISO format.
      if (endTime < startTime) throw refuse('invalid', 'The end must come after the start', 'endTime');
      // All keys are looked up before the first row is added, so one unknown key leaves nothing
      // half stored.
      if (photos.some((key) => !company.files.find(key)))
        throw refuse('record_not_found', undefined, 'photos');
      const { timezone } = workspace;
      return photos.map((photo) =>
        db.SchedulePhoto.add({
          photo,
          from: startTime,
          to: endTime,
          timezone,
          scheduleId: scheduleId ?? null,
        }),
      );
    },
    destroySchedulePhoto({ schedulePhotoId }, context) {
      // The row is read before the permission is checked, since it tells which schedule the
      // permission must cover.
      const photo = context.db.SchedulePhoto.get(schedulePhotoId);
      if (!photo) throw refuse('record_not_found');
      context.must.general('Shift_Manage', photo.scheduleId ?? undefined);
      context.db.SchedulePhoto.remove(photo);
      return photo;
    },
    exportSchedule({ fromTime, toTime, scheduleId, groupId, shiftStates }, context) {
      const { db, me, must, send } = context;
      must.general('Shift_Manage', scheduleId || undefined);
      const { manages } = scopeOf(context);
      // Without a scheduleId the permission above names no schedule, so "manages" is asked again
      // for each shift and keeps the other schedules out of the export.
      const shifts = db.Shift.list(
        (shift) =>
          manages(shift.scheduleId) &&
          (!scheduleId || shift.scheduleId === scheduleId) &&
          (!groupId || shift.groupId === groupId) &&
          hasState(shiftStates, shift.state) &&
          startsIn({ start: shift.startTime, timezone: shift.timezone }, fromTime, toTime),
      );
      // The cells follow the order of the head below; change both together. A shift from 08:00 to
      // 16:30 with a break of 30 gives 510 - 30 = 480 minutes.
      const rows = shifts
        .sort(byStart)
        .map((shift) => [
          ...[shift.startTime, shift.endTime].map((time) => sheetTime(time, shift.timezone)),
          db.User.get(shift.assigneeId)?.name ?? 'Open shift',
          db.Group.get(shift.groupId)?.name ?? '',
          anySchedule(db, shift.scheduleId)?.name ?? '',
          shift.state,
          minutesBetween(shift.startTime, shift.endTime) - shift.breakDuration,
        ]);
      const head = ['Start', 'End', 'Employee', 'Position', 'Schedule', 'Status', 'Working time (minutes)'];
      send.export(me, `schedule-${fromTime.slice(0, 10)}.csv`, spreadsheet([head, ...rows]));
      return true;
    },
  },
});
