import { addMinutes, type Context, dayStart } from '#server/core';
import { addMember, membershipOf } from './members';
import { joinFixedChannels } from './messages';

const people: [firstName: string, lastName: string][] = [
  ['Alex', 'Rivers'],
  ['Jamie', 'Stone'],
  ['Robin', 'Fields'],
  ['Casey', 'Brooks'],
  ['Morgan', 'Woods'],
];

const day = 24 * 60;

/** Example employees with a week of shifts, so that a new owner sees how a full schedule looks. */
export function addSampleData(context: Context): void {
  const { db, workspace, me, now } = context;
  if (workspace.settings.hasSampleData) return;
  const schedule = db.Schedule.find({ default: true });
  const groups = db.Group.list({ archived: false });
  const { timezone, settings } = workspace;
  const members = people.map(([firstName, lastName], index) => {
    const user = db.User.add({
      workspaceId: null,
      name: `${firstName} ${lastName}`,
      firstName,
      lastName,
      // Unique, since every workspace may have its own Alex.
      email: `${firstName.toLowerCase()}.${workspace.id.toLowerCase()}@sample.norvik.example`,
      phoneNumber: null,
      avatarUrl: null,
      birthday: null,
      language: 'en',
      timezone,
      settings: { _24HourTime: false, personalizedData: [] },
    });
    const group = groups[index % Math.max(groups.length, 1)];
    addMember(context, user, {
      sampleUser: true,
      scheduleIds: schedule ? [schedule.id] : [],
      groupIds: group ? [group.id] : [],
    });
    joinFixedChannels(context, user);
    return { user, group };
  });
  if (schedule) {
    for (const [index, { user, group }] of members.entries()) {
      for (let offset = 0; offset < 7; offset += 1) {
        if ((offset + index) % 7 > 4) continue;
        const midnight = dayStart(now(), timezone, offset);
        db.Shift.add({
          state: offset === 0 ? 'CONFIRMED' : 'DRAFT',
          startTime: addMinutes(midnight, settings.shiftStartTimeOffset + (offset === 0 ? day : 0)),
          endTime: addMinutes(midnight, settings.shiftEndTimeOffset + (offset === 0 ? day : 0)),
          endType: null,
          timezone,
          note: null,
          systemNote: null,
          breakDuration: 30,
          color: null,
          requireClaimApproval: false,
          requesterId: me.id,
          assigneeId: user.id,
          groupId: group?.id ?? null,
          scheduleId: schedule.id,
          jobSiteId: schedule.defaultJobSiteId,
          recurrenceId: null,
          clientId: null,
        });
      }
    }
  }
  db.Workspace.update(workspace, { settings: { ...settings, hasSampleData: true } });
}

const names = ['userId', 'assigneeId', 'employeeId', 'creatorId', 'requesterId', 'receiverId'];

/** Takes the example employees away with everything that is theirs. */
export function removeSampleData({ db, workspace, company }: Context): void {
  const ids = new Set(db.Membership.list({ sampleUser: true }).map(({ userId }) => userId));
  for (const group of db.Group.list(({ userIds }) => userIds.some((id) => ids.has(id)))) {
    db.Group.update(group, { userIds: group.userIds.filter((id) => !ids.has(id)) });
  }
  for (const [type, table] of company.store.tables) {
    for (const record of [...table.values()]) {
      if (record.workspaceId !== workspace.id) continue;
      const fields = record as unknown as Record<string, unknown>;
      if (names.some((name) => ids.has(fields[name] as string))) company.store.take(type, record.id);
    }
  }
  for (const id of ids) if (!membershipOf(company.db, id)) company.db.User.remove(id);
  db.Workspace.update(workspace, { settings: { ...workspace.settings, hasSampleData: false } });
}
