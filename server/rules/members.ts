import { type Context, type Database, type New, newId, refuse, type WorkspaceContext } from '#server/core';
import type { ManagingSchedule, Membership, MembershipSetting, RoleCode, User } from '#server/records';

/** What every domain asks about the people of a workspace, and how somebody becomes one of them. */

export const membershipOf = (db: Database, userId: string): Membership | undefined =>
  db.Membership.find({ userId });

export const isActive = (db: Database, userId: string): boolean =>
  membershipOf(db, userId)?.state === 'ACTIVE';

export const activeMembers = (db: Database): User[] =>
  db.Membership.list({ state: 'ACTIVE' }).flatMap(({ userId }) => db.User.get(userId) ?? []);

/** Those of some people who still work here. */
export const activeAmong = (db: Database, userIds: readonly string[]): User[] =>
  userIds.flatMap((id) => (isActive(db, id) ? (db.User.get(id) ?? []) : []));

export const scheduleIdsOf = (db: Database, userId: string): string[] =>
  db.ScheduleUser.list({ userId }).map(({ scheduleId }) => scheduleId);

/** The people who manage a schedule, owners not counted. */
export const managersOf = (db: Database, scheduleId: string): User[] =>
  db.RolesUser.list(({ managingSchedules }) =>
    Boolean(managingSchedules?.some((managed) => managed.scheduleId === scheduleId)),
  ).flatMap(({ userId }) => db.User.get(userId) ?? []);

export function holdersOf(db: Database, code: RoleCode): User[] {
  const role = db.Role.find({ code });
  return role
    ? db.RolesUser.list({ roleId: role.id }).flatMap(({ userId }) => db.User.get(userId) ?? [])
    : [];
}

/** Those who decide about the shifts of a schedule: its managers, and the owners. */
export const plannersOf = (db: Database, scheduleId: string): string[] =>
  [...holdersOf(db, 'OWNER'), ...managersOf(db, scheduleId)].map(({ id }) => id);

/** Whether somebody works here, or has done so. */
export function isMember({ db }: Pick<Context, 'db'>, userId: string): boolean {
  const state = membershipOf(db, userId)?.state;
  return state === 'ACTIVE' || state === 'DEACTIVATED';
}

const isSame = (address: string | null | undefined, email: string): boolean =>
  address?.toLowerCase() === email.toLowerCase();

/** Whether codes to an address open an account. The former one does so until the new one, which may hold a slip, was used. */
export const isReachedAt = ({ email, formerEmail }: User, address: string): boolean =>
  isSame(email, address) || isSame(formerEmail, address);

/** Who has an e-mail address among the people of a workspace, those who only asked to join included. */
export const holderOf = (db: Database, address: string): User | undefined =>
  db.User.find((user) => isReachedAt(user, address) && !!membershipOf(db, user.id));

/** An e-mail address without blanks around it. */
export function readAddress(text: string): string {
  const email = text.trim();
  if (/^[^@\s\\:]+@[^@\s\\:]+\.[^@\W\\:]+$/.test(email)) return email;
  throw refuse('invalid', 'This e-mail address is not valid', 'email');
}

/** A person's names. One that was typed with a blank before it arrives without a first name. */
export function readName(input: { firstName?: string | null; lastName?: string | null }) {
  const [firstName = '', ...rest] = [input.firstName?.trim(), input.lastName?.trim()].filter(Boolean);
  const lastName = rest[0] ?? null;
  return { name: [firstName, ...rest].join(' '), firstName, lastName };
}

/** Older versions stored numbers as "VN__84__912345678". */
export const inE164 = (phoneNumber: string): string =>
  phoneNumber.trim().replace(/^[A-Z]{2}__(\d+)__(\d+)$/, '+$1$2');

type NewUser = Pick<New<User>, 'email' | 'firstName' | 'lastName' | 'name' | 'phoneNumber' | 'timezone'>;

/** An account with what nobody has chosen yet. It belongs to no workspace. */
export const addUser = (db: Database, fields: NewUser & Partial<New<User>>): User =>
  db.User.add({
    workspaceId: null,
    avatarUrl: null,
    birthday: null,
    hasSignedIn: false,
    language: 'en',
    settings: { _24HourTime: false, personalizedData: [] },
    ...fields,
  });

/**
 * Puts a member in the place of an account that only asked to join under the same address: anybody may have sent that
 * request, with their own number.
 */
export function replaceNewcomer(db: Database, asked: User, member: User): void {
  for (const waiting of db.Membership.list({ userId: asked.id })) db.Membership.remove(waiting);
  for (const request of db.JoinRequest.list({ userId: asked.id }))
    db.JoinRequest.update(request, { userId: member.id });
}

/** The account of somebody who comes to a workspace, whether or not they have asked to join. */
export function addNewcomer(db: Database, fields: Parameters<typeof addUser>[1]): User {
  const asked = fields.email ? holderOf(db, fields.email) : undefined;
  if (asked && isMember({ db }, asked.id)) {
    const archived = ', who was archived. Filter My Team by "Archived" to restore them';
    const isFormer = !isSame(asked.email, fields.email ?? '');
    const current = isFormer ? `, who hasn’t signed in with ${asked.email} yet` : ' already';
    const state = isActive(db, asked.id) ? current : archived;
    throw refuse('taken', `${fields.email} belongs to ${asked.name}${state}`, 'email');
  }
  const user = addUser(db, fields);
  if (asked) replaceNewcomer(db, asked, user);
  return user;
}

const defaultMembershipSettings = (): MembershipSetting => ({
  id: newId(),
  typicalWorkDuration: null,
  maxDurationPerWeek: null,
  emailSchedulePosted: true,
  emailShiftReminder: true,
  emailShiftOfferRequest: true,
  emailShiftSwapRequest: true,
  emailSummary: true,
  emailManageAvailabilityRequest: true,
  emailManageLeaveRequest: true,
  emailManageTimesheet: true,
  emailManageShiftOfferRequest: true,
  emailManageShiftSwapRequest: true,
});

interface NewMember {
  state?: Membership['state'];
  sampleUser?: boolean;
  settings?: Partial<MembershipSetting>;
  roles?: readonly RoleCode[];
  managingSchedules?: ManagingSchedule[];
  scheduleIds?: readonly string[];
  groupIds?: readonly string[];
}

function newPinCode(db: Database): string {
  const taken = new Set(db.Membership.list().map(({ kioskPinCode }) => kioskPinCode));
  for (;;) {
    const code = String(Math.floor(1000 + Math.random() * 9000));
    if (!taken.has(code)) return code;
  }
}

export function addMember(
  { db }: Pick<WorkspaceContext, 'db'>,
  user: User,
  member: NewMember = {},
): Membership {
  const membership = db.Membership.add({
    userId: user.id,
    state: member.state ?? 'ACTIVE',
    sampleUser: member.sampleUser ?? false,
    kioskPinCode: newPinCode(db),
    settings: { ...defaultMembershipSettings(), ...member.settings },
  });
  if (membership.state === 'PENDING' || membership.state === 'REJECTED') return membership;
  const roles = member.roles?.length ? member.roles : (['EMPLOYEE'] as const);
  for (const code of roles) {
    const role = db.Role.find({ code });
    if (!role) continue;
    db.RolesUser.add({
      roleId: role.id,
      userId: user.id,
      managingSchedules: code === 'SCHEDULE_MANAGER' ? (member.managingSchedules ?? []) : null,
    });
  }
  setSchedules(db, user.id, member.scheduleIds ?? []);
  setGroups(db, user.id, member.groupIds ?? []);
  return membership;
}

/** Puts somebody into exactly these schedules. */
export function setSchedules(db: Database, userId: string, scheduleIds: readonly string[]): void {
  const held = db.ScheduleUser.list({ userId });
  for (const entry of held) if (!scheduleIds.includes(entry.scheduleId)) db.ScheduleUser.remove(entry);
  for (const scheduleId of new Set(scheduleIds)) {
    if (!db.Schedule.get(scheduleId) || held.some((entry) => entry.scheduleId === scheduleId)) continue;
    db.ScheduleUser.add({ scheduleId, userId, rank: nextRank(db, scheduleId) });
  }
}

export const nextRank = (db: Database, scheduleId: string): number =>
  db.ScheduleUser.list({ scheduleId }).reduce((highest, { rank }) => Math.max(highest, rank), 0) + 1;

/** Gives somebody exactly these positions, without any that was deleted meanwhile. */
export function setGroups(db: Database, userId: string, groupIds: readonly string[]): void {
  for (const group of db.Group.list({ archived: false })) {
    const holds = group.userIds.includes(userId);
    if (holds && !groupIds.includes(group.id)) {
      db.Group.update(group, { userIds: group.userIds.filter((id) => id !== userId) });
    }
    if (!holds && groupIds.includes(group.id)) {
      db.Group.update(group, { userIds: [...group.userIds, userId] });
    }
  }
}
