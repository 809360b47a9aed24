/*
 * Adds what surrounds the shifts of the restaurants: marked calendar days, shift templates,
 * photographed schedules, one more schedule without shifts, and timesheets entered by hand. Days
 * are given as offsets from today and turned into times by `midnight`, in the time zone of the
 * workspace. It relies on people, schedules, groups and finished shifts from earlier samples; the
 * timesheets go through the local `written`, which fills in approver, dates and comments by state.
 */
import { addMinutes, dayStart, defineSample } from '#server/core';
import type { CalendarEvent } from '#server/rules/scheduling';
import { pictureKey } from './files';
import { person } from './people';
import { sampleWorkspace } from './workspaces';

/**
 * In minutes, so that hours of the day can be passed to `addMinutes`.
 */
const hour = 60;

/**
 * The fourth element may be left out and then means an active event. A day may occur twice, as the
 * one in two days does.
 */
const events: [inDays: number, type: CalendarEvent['eventType'], note: string | null, isDraft?: true][] = [
  [0, 'NOTE', 'Wine delivery between two and four'],
  [2, 'PUBLIC_HOLIDAY', 'Founders’ Day'],
  [2, 'NOTE', 'Brunch menu all day'],
  [6, 'CLOSED_BUSINESS', 'Closed to guests: training for everybody'],
  [9, 'NOTE', 'Not decided yet', true],
];

/** Marked days, hours that are often used, a schedule on paper, and timesheets that were written by hand. */
export const schedulingSample = defineSample({
  create({ db: all, company, now }) {
    const { db, workspace } = company.in(sampleWorkspace(all, 'restaurants').id);
    const { timezone } = workspace;
    // Start of the day that lies `offset` days from today, negative for the past. It follows the
    // zone of the workspace and not that of the server.
    const midnight = (offset: number) => dayStart(now(), timezone, offset);
    for (const [offset, eventType, note, isDraft] of events) {
      const state = isDraft ? 'DRAFT' : 'ACTIVE';
      db.CalendarEvent.add({ from: midnight(offset), eventType, note, state, scheduleId: null });
    }

    const harbour = db.Schedule.find({ name: 'Harbour Street' })?.id ?? '';
    const market = db.Schedule.find({ name: 'Market Hall' })?.id ?? '';
    for (const [scheduleId, from, to] of [
      [harbour, 8, 16],
      [harbour, 16, 24],
      [market, 7, 15],
    ] as const) {
      // Today's date only carries the hours here. An end of 24 falls on the midnight after, so the
      // late template still ends after it starts.
      const times = {
        startTime: addMinutes(midnight(0), from * hour),
        endTime: addMinutes(midnight(0), to * hour),
      };
      db.ShiftTemplate.add({ ...times, timezone, scheduleId });
    }
    // Three weeks with shifts, and one for which there is only the picture.
    for (const [from, to] of [
      [-7, 14],
      [35, 42],
    ] as const) {
      // The end is exclusive in the table and one minute earlier in the record: -7 to 14 covers 21
      // days and ends at 23:59 on day 13.
      const period = { from: midnight(from), to: addMinutes(midnight(to), -1), timezone };
      db.SchedulePhoto.add({ photo: pictureKey('terrace'), scheduleId: market, ...period });
    }
    // Nobody works there before spring.
    db.Schedule.add({ name: 'Summer Terrace', default: false, defaultJobSiteId: null, timezone: null });

    const by = person(db, 'employee').id;
    // Adds one timesheet of the employee, `offset` days from today, with start and end in hours of
    // that day.
    const written = (
      offset: number,
      [start, end]: [number, number],
      state: 'APPROVED' | 'DRAFT' | 'REJECTED' | 'SUBMITTED',
    ) => {
      const from = addMinutes(midnight(offset), start * hour);
      // Any finished shift of the employee will do, and its times need not match the sheet. If
      // there is none, the reference stays null.
      const shift = db.Shift.find(({ assigneeId, state: done }) => assigneeId === by && done === 'FINISHED');
      // The break of 20 minutes is taken off the total, so 9 to 14 gives 300 - 20 = 280; change
      // both together. The id of the break is built from state and person, so it is unique only
      // while each state is written once per person.
      const sheet = db.Timesheet.add({
        creatorId: by,
        employeeId: by,
        // One of them was logged from a shift.
        referenceObjectId: state === 'APPROVED' ? (shift?.id ?? null) : null,
        from,
        to: addMinutes(from, (end - start) * hour),
        timezone,
        state,
        breaks: [
          { id: `${state}break${by}`, __typename: 'TimesheetManualBreak', duration: 20, note: 'Lunch' },
        ],
        totalDuration: (end - start) * hour - 20,
        scheduleId: harbour,
        groupId: db.Group.find({ name: 'Server' })?.id ?? null,
        approverId: state === 'APPROVED' || state === 'REJECTED' ? person(db, 'payroll').id : null,
        draftAt: from,
        submittedAt: state === 'DRAFT' ? null : from,
      });
      // Only a rejection has a conversation; the other states end here.
      if (state !== 'REJECTED') return;
      const comment = {
        commentableType: 'TIMESHEET' as const,
        commentableId: sheet.id,
        data: null,
        attachments: [],
      };
      const authorId = person(db, 'payroll').id;
      // The system's note goes in first and the written question second, both by the person who is
      // the approver of the sheet.
      db.Comment.add({ ...comment, authorId, content: 'Rejected the timesheet', systemGenerated: true });
      db.Comment.add({
        ...comment,
        authorId,
        content: 'Wasn’t that the day we closed early?',
        systemGenerated: false,
      });
    };
    // One call for each state, on four different days, so the sheets do not overlap one another.
    written(-9, [9, 14], 'APPROVED');
    written(-10, [9, 17], 'REJECTED');
    // Before the first shift: nobody counts hours twice.
    written(-2, [3, 6], 'SUBMITTED');
    written(-1, [3, 6], 'DRAFT');
  },
});
