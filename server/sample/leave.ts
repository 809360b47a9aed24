/*
 * Sets up leave categories in three workspaces and then fills the restaurants with leave requests.
 * The requests come from a table, from a loop over colleagues without one, and from two special
 * cases; nearly all pass through the local `add`, which derives dates, category, pay and history
 * from a few numbers. All times are relative to the company's clock. The approved requests are
 * handed to `keepTimesheet` at the very end, once all of them exist.
 */
import { addMinutes, dayStart, defineSample } from '#server/core';
import { keepTimesheet, type LeaveRequest } from '#server/rules/leave';
import { type PersonName, person } from './people';
import { sampleWorkspace, type WorkspaceName } from './workspaces';

/**
 * In minutes, the unit that `addMinutes` takes.
 */
const day = 24 * 60;

/**
 * The order matters where requests pick a category by position among the enabled ones: if the list
 * comes back as added, only the first three are used, and the third is the one without paid leave.
 */
const categories: [name: string, paidLeave: boolean, unpaidLeave: boolean, enabled: boolean][] = [
  ['Vacation', true, true, true],
  ['Sick leave', true, false, true],
  ['Parental leave', false, true, true],
  ['Training', true, false, true],
  ['Company holiday', false, false, true],
  ['Jury duty', true, true, false],
];

/**
 * `inDays` counts from today to the first day off and is negative for the past; `days` is the
 * length.
 */
type Entry = [
  who: PersonName,
  approver: PersonName,
  state: LeaveRequest['state'],
  inDays: number,
  days: number,
  reason?: string,
];

/**
 * The position in this table also decides the age and the category of a request, so a new row is
 * best added at the end.
 */
const requests: Entry[] = [
  ['employee', 'manager', 'SUBMITTED', 16, 5, 'My sister is getting married in Lisbon.'],
  ['employee', 'manager', 'DRAFT', 40, 2],
  ['employee', 'manager', 'REJECTED', 9, 1, 'Concert'],
  ['employee', 'manager', 'CANCELED', 12, 1],
  ['employee', 'owner', 'PROCESSED', -40, 4],
  ['withDeadPhoto', 'manager', 'APPROVED', 2, 3, 'Family visit'],
  ['contractor', 'shiftPlanner', 'APPROVED', 4, 1],
  ['contractor', 'shiftPlanner', 'APPROVED', 45, 3, 'Skiing'],
  ['shiftPlanner', 'owner', 'APPROVED', -3, 2],
];

/** Kinds of leave, requests in every state, and a pile that waits for the owner. */
export const leaveSample = defineSample({
  // `all` reaches across workspaces and serves to find them; the `db` of `company.in` belongs to a
  // single one.
  create({ db: all, company, now }) {
    for (const name of ['restaurants', 'bakery', 'catering'] satisfies WorkspaceName[]) {
      const { db } = company.in(sampleWorkspace(all, name).id);
      for (const [category, paidLeave, unpaidLeave, enabled] of categories) {
        db.LeaveCategory.add({ name: category, paidLeave, unpaidLeave, enabled });
      }
    }

    const { db, workspace } = company.in(sampleWorkspace(all, 'restaurants').id);
    const { timezone } = workspace;
    // Disabled categories are left out, so no request is filed under one of them.
    const ids = db.LeaveCategory.list({ enabled: true }).map(({ id }) => id);
    // `offset` and `length` are in days, `age` is in hours. The age also picks the category and
    // whether the leave is paid, which spreads the requests over the kinds without another
    // parameter.
    const add = (
      employeeId: string,
      approverId: string,
      state: LeaveRequest['state'],
      offset: number,
      length: number,
      reason: string | null,
      age: number,
    ) => {
      // One entry of eight hours for each day off. With offset 16 and length 5 these are days 16
      // to 20, and the request runs from 9:00 on day 16 to 17:00 on day 20.
      const days = Array.from({ length }, (_, index) => ({
        date: dayStart(now(), timezone, offset + index),
        minutes: 8 * 60,
      }));
      const createdAt = addMinutes(now(), -age * 60);
      const leave = db.LeaveRequest.add({
        requesterId: employeeId,
        employeeId,
        approverId,
        leaveCategoryId: ids[age % 3] ?? '',
        from: addMinutes(dayStart(now(), timezone, offset), 9 * 60),
        to: addMinutes(dayStart(now(), timezone, offset + length - 1), 17 * 60),
        allDay: true,
        days,
        state,
        timezone,
        reason,
        paid: age % 3 !== 2,
        draftAt: createdAt,
        submittedAt: state === 'DRAFT' ? null : createdAt,
        createdAt,
        updatedAt: createdAt,
      });
      // A draft has not been submitted, so it gets no history.
      if (state === 'DRAFT') return;
      const comment = {
        commentableType: 'LEAVE_REQUEST' as const,
        commentableId: leave.id,
        data: null,
        attachments: [],
      };
      const log = (authorId: string, content: string, at: string) =>
        db.Comment.add({
          ...comment,
          authorId,
          content,
          systemGenerated: true,
          createdAt: at,
          updatedAt: at,
        });
      log(employeeId, 'Submitted the leave request', createdAt);
      // Submitted and canceled requests find nothing here and keep only their first comment. A
      // processed one was approved before, hence the same word.
      const decision = { APPROVED: 'Approved', PROCESSED: 'Approved', REJECTED: 'Rejected' }[state as string];
      if (decision) log(approverId, `${decision} the leave request`, addMinutes(createdAt, 45));
    };
    // Ages run from 26 hours in steps of seven. The first request has 26 % 3 = 2, so it takes the
    // third category and is unpaid; the second has 33 % 3 = 0, the first category, and is paid.
    for (const [index, [who, approver, state, offset, length, reason]] of requests.entries()) {
      add(person(db, who).id, person(db, approver).id, state, offset, length, reason ?? null, 26 + index * 7);
    }
    const owner = person(db, 'owner').id;
    // The owner approves the pile below and must not appear in it as a requester; those with a
    // request in the table have enough.
    const known = new Set([owner, ...requests.map(([who]) => person(db, who).id)]);
    const schedule = db.Schedule.find({ name: 'Harbour Street' });
    const others = db.ScheduleUser.list({ scheduleId: schedule?.id }).filter(
      ({ userId }) => !known.has(userId),
    );
    // Twelve at most. The fourth, at index 3, starts in 27 days, lasts 4 days and was filed 18
    // hours ago.
    for (const [index, { userId }] of others.slice(0, 12).entries()) {
      add(userId, owner, 'SUBMITTED', 18 + index * 3, 1 + (index % 4), null, 3 + index * 5);
    }

    // Somebody who is away today, and a few hours at the dentist's.
    const hana = db.User.find({ name: 'Hana Suzuki' })?.id;
    if (hana) add(hana, owner, 'APPROVED', 0, 1, 'Moving house', 90);
    const latest = db.LeaveRequest.list({ employeeId: hana }).at(-1);
    if (latest) {
      // Copies the newest request of the same person and clears the id, so that the copy does not
      // claim the id of its source. The 150 minutes match 9:00 to 11:30 and have to change along
      // with the times.
      db.LeaveRequest.add({
        ...latest,
        id: undefined,
        allDay: false,
        from: addMinutes(dayStart(now(), timezone, 8), 9 * 60),
        to: addMinutes(dayStart(now(), timezone, 8), 11 * 60 + 30),
        days: [{ date: dayStart(now(), timezone, 8), minutes: 150 }],
        reason: 'Dentist',
        createdAt: addMinutes(now(), -2 * day),
      });
    }
    // Has to stay last: it goes through every approved request in the workspace, including the two
    // just added.
    for (const leave of db.LeaveRequest.list({ state: 'APPROVED' })) keepTimesheet({ db, now }, leave);
  },
});
