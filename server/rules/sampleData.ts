/*
 * Fills a workspace with example employees and takes them away again. Adding creates the people
 * first, then their shifts with punches, then requests for leave and times away, and sets
 * hasSampleData last. Every example membership is marked with sampleUser and lists the ids of its
 * own shifts, and removal relies on both: it first frees the shifts that the owner planned, then
 * deletes whatever names an example person, directly or through another deleted record.
 */
import { addMinutes, type Context, dayStart, fromWallClock, wallClock } from '#server/core';
import type { Schedule, Shift, User } from '#server/records';
import { addPunches } from './addPunches';
import { availabilityRules } from './availability';
import { leaveRules } from './leave';
import { addMember, addUser } from './members';
import { joinFixedChannels, recountInbox } from './messages';
import { newTimeCard } from './newTimeCard';
import { followClock } from './shiftClock';

const people: [firstName: string, lastName: string][] = [
  ['Alex', 'Rivers'],
  ['Jamie', 'Stone'],
  ['Robin', 'Fields'],
  ['Casey', 'Brooks'],
  ['Morgan', 'Woods'],
];

function addPerson(context: Context, index: number, schedule: Schedule | undefined): User {
  const { db, workspace } = context;
  const [firstName = '', lastName = ''] = people[index] ?? [];
  const user = addUser(db, {
    name: `${firstName} ${lastName}`,
    firstName,
    lastName,
    // Unique, since every workspace may have its own Alex.
    email: `${firstName.toLowerCase()}.${workspace.id.toLowerCase()}@sample.norvik.example`,
    phoneNumber: null,
    timezone: workspace.timezone,
  });
  const groups = db.Group.list({ archived: false });
  // People are dealt out to the groups in turn: with two groups, index 3 gets the second. Without
  // groups nobody gets one.
  const group = groups[index % Math.max(groups.length, 1)];
  addMember(context, user, {
    sampleUser: true,
    scheduleIds: schedule ? [schedule.id] : [],
    groupIds: group ? [group.id] : [],
  });
  joinFixedChannels(context, user);
  return user;
}

/** Clocks somebody in, and out again where the shift is over. */
function work(context: Context, shift: Shift): void {
  const { db, now } = context;
  const { id: shiftId, startTime, endTime, timezone, groupId, scheduleId } = shift;
  const card = newTimeCard(db, {
    shiftId,
    timezone,
    groupId,
    scheduleId,
    creatorId: shift.assigneeId ?? '',
  });
  const punch = { timeCardId: card.id, note: null };
  // The last punch lies a minute after the end, so the shift counts as over only then. One that
  // ends at 17:00 has just its CLOCK_IN at 17:00 and all three punches at 17:01.
  addPunches(context, card, [
    { ...punch, punchType: 'CLOCK_IN', atTime: startTime },
    ...(addMinutes(endTime, 1) <= now()
      ? [
          { ...punch, punchType: 'CLOCK_OUT' as const, atTime: endTime },
          { ...punch, punchType: 'FINISH' as const, atTime: addMinutes(endTime, 1) },
        ]
      : []),
  ]);
}

/** Days that have passed, today, and a week to come, of which the later part is still to be published. */
function planDays(context: Context, user: User, index: number, schedule: Schedule): void {
  const { db, me, now, workspace } = context;
  const { timezone, settings } = workspace;
  const sampleShiftIds: string[] = [];
  for (let offset = -3; offset < 7; offset += 1) {
    // Five days of work are followed by two days off, shifted by one day from person to person.
    // For index 0 the offsets -2, -1, 5 and 6 are free, for index 1 it is -3, -2, 4 and 5. Adding
    // 7 keeps the left side of the remainder from being negative.
    if ((offset + index + 7) % 7 > 4) continue;
    // Minutes are added on the wall clock and converted afterwards, so 540 means 09:00 also on a
    // day when the clocks change.
    const midnight = wallClock(dayStart(now(), timezone, offset), timezone);
    const at = (minutes: number) => fromWallClock(midnight + minutes * 60_000, timezone);
    // Shifts up to tomorrow (offset 1) are confirmed, later ones are drafts.
    const shift = db.Shift.add({
      state: offset < 2 ? 'CONFIRMED' : 'DRAFT',
      startTime: at(settings.shiftStartTimeOffset),
      endTime: at(settings.shiftEndTimeOffset),
      endType: null,
      timezone,
      note: null,
      systemNote: null,
      breakDuration: 30,
      color: null,
      requireClaimApproval: false,
      requesterId: me.id,
      assigneeId: user.id,
      groupId: db.Group.find(({ userIds }) => userIds.includes(user.id))?.id ?? null,
      scheduleId: schedule.id,
      jobSiteId: schedule.defaultJobSiteId,
      recurrenceId: null,
      clientId: null,
    });
    // A shift that has begun gets a time card, possibly still open. One that lies ahead has no
    // punches yet.
    if (shift.startTime <= now()) work(context, shift);
    else followClock(context, shift);
    sampleShiftIds.push(shift.id);
  }
  const membership = db.Membership.find({ userId: user.id });
  // By this list keepOwnShifts later tells these shifts from those that the owner has added.
  if (membership) db.Membership.update(membership, { sampleShiftIds });
}

/** The person asks as everybody does, so the owner is told as well. */
function askForLeave(context: Context, user: User, inDays: number, length: number, reason: string): void {
  const { db, me, now, workspace, company } = context;
  const { timezone } = workspace;
  const leaveCategoryId = db.LeaveCategory.find({ enabled: true })?.id;
  // A request needs a category, so without an enabled one there is none.
  if (!leaveCategoryId) return;
  // One entry for each day, at its own midnight. With inDays 9 and length 3 these are days 9, 10
  // and 11, and the request ends one minute before day 12 begins.
  const days = Array.from({ length }, (_, index) => ({
    date: dayStart(now(), timezone, inDays + index),
    minutes: workspace.settings.typicalWorkDuration,
  }));
  leaveRules.mutations?.submitLeave?.(
    {
      employeeId: user.id,
      approverId: me.id,
      leaveCategoryId,
      from: dayStart(now(), timezone, inDays),
      to: addMinutes(dayStart(now(), timezone, inDays + length), -1),
      allDay: true,
      days,
      timezone,
      paid: true,
      reason,
    },
    company.contextFor(user.id, workspace.id) as Context,
  );
}

function beAway(context: Context, user: User, inDays: number): void {
  const { now, workspace } = context;
  const { timezone } = workspace;
  // Unlike the request for leave, this runs in the context of whoever adds the sample data, with
  // the person named in userId.
  availabilityRules.mutations?.createAvailability?.(
    {
      userId: user.id,
      type: 'UNAVAILABILITY',
      allDay: true,
      from: dayStart(now(), timezone, inDays),
      to: addMinutes(dayStart(now(), timezone, inDays + 1), -1),
      timezone,
    },
    context,
  );
}

/** Example employees with their work and their wishes, so that a new owner sees how a full schedule looks. */
export function addSampleData(context: Context): void {
  const { db, workspace } = context;
  // Keeps a second call from adding the same people again.
  if (workspace.settings.hasSampleData) return;
  const schedule = db.Schedule.find({ default: true });
  const members = people.map((_, index) => addPerson(context, index, schedule));
  // Without a default schedule the people are still added, but have no shifts.
  if (schedule) for (const [index, user] of members.entries()) planDays(context, user, index, schedule);
  const [alex, jamie, robin, casey] = members;
  if (alex) askForLeave(context, alex, 9, 3, 'Family visit');
  if (jamie) askForLeave(context, jamie, 14, 1, 'Moving house');
  if (robin) beAway(context, robin, 2);
  if (casey) beAway(context, casey, 4);
  db.Workspace.update(workspace, { settings: { ...workspace.settings, hasSampleData: true } });
}

/** What the owner planned for an example employee stays, as a draft that is nobody's yet. */
function keepOwnShifts(db: Context['db']): void {
  // A membership without a list counts as having no sample shifts, so all its shifts are kept.
  for (const { userId, sampleShiftIds = [] } of db.Membership.list({ sampleUser: true })) {
    for (const shift of db.Shift.list({ assigneeId: userId })) {
      if (!sampleShiftIds.includes(shift.id)) db.Shift.update(shift, { assigneeId: null, state: 'DRAFT' });
    }
  }
}

/** Takes the example employees away with everything that is theirs, and everything that belongs to that. */
export function removeSampleData({ db, workspace, company, ...context }: Context): void {
  const { store } = company;
  // Has to come first: a shift that still names an example person as its assignee is deleted
  // below.
  keepOwnShifts(db);
  const people = db.Membership.list({ sampleUser: true }).map(({ userId }) => userId);
  // Starts with the people and grows by the id of each deleted record, so that what points to
  // those records is found too.
  const gone = new Set(people);
  const isGone = (value: unknown) => typeof value === 'string' && gone.has(value);
  const own = [...store.tables].flatMap(([type, table]) =>
    [...table.values()]
      .filter(({ workspaceId }) => workspaceId === workspace.id)
      .map((record) => ({ type, record })),
  );
  // A direct channel holds the ids of its people in one text, joined by colons, which a comparison
  // of whole values would miss. It is only marked here and deleted in the loop below.
  for (const { record } of own) {
    const { channelType, displayName = '' } = record as { channelType?: string; displayName?: string };
    if (channelType === 'DIRECT' && displayName.split(':').some(isGone)) gone.add(record.id);
  }
  let left = own;
  // A record may be looked at before the one it points to is gone, so the passes go on until one
  // deletes nothing. If 10 records become 7 and then stay 7, the second pass is the last.
  for (let before = -1; before !== left.length; ) {
    before = left.length;
    left = left.filter(({ type, record }) => {
      // Only plain text values are compared here. A record that merely has a person in a list
      // stays, and the list is shortened afterwards.
      if (!gone.has(record.id) && !Object.values(record).some(isGone)) return true;
      gone.add(record.id);
      store.take(type, record.id);
      return false;
    });
  }
  // Lists of holders, readers and reactions.
  const without = (value: unknown): unknown =>
    Array.isArray(value)
      ? value.filter((each) => !isGone(each) && !Object.values(Object(each)).some(isGone)).map(without)
      : value;
  for (const { type, record } of left) {
    const lists = Object.entries(record).filter(([, value]) => Array.isArray(value));
    const table = db[type as 'Group'];
    // Only the lists are written back. The cast to one table's name above serves the type checker,
    // as type may be any table.
    table.update(record.id, Object.fromEntries(lists.map(([key, value]) => [key, without(value)])));
  }
  // The assignee sits inside the pattern, where neither the deletion nor the shortening of lists
  // looks. The record stays, but plans no more shifts for that person.
  for (const recurrence of db.Recurrence.list(({ series }) => isGone(series?.pattern.assigneeId))) {
    db.Recurrence.update(recurrence, { series: null });
  }
  // Asked across all workspaces, after the memberships of this one are gone: who still belongs to
  // another one is kept.
  for (const id of people) if (!company.db.Membership.find({ userId: id })) company.db.User.remove(id);
  // Counted after the deletions, so that the numbers rest on what is left.
  for (const { userId } of db.Membership.list()) recountInbox({ db, workspace, company, ...context }, userId);
  db.Workspace.update(workspace, { settings: { ...workspace.settings, hasSampleData: false } });
}
