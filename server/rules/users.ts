/*
 * Reads and changes the people of a workspace: finding, inviting, editing and archiving them, and
 * handing out their roles. A User row holds the account, while the Membership holds state and
 * settings in the workspace, so archiving changes the membership and leaves the account. Mutations
 * check rights and input before they write to the rows concerned. Those that can take away a role
 * or a membership call keepAnOwner after the write, because it judges the rows as they then stand.
 */
import { CalendarDay } from '#/core/time/CalendarDay';
import { type Context, defineRules, page, refuse, touches } from '#server/core';
import type { ManagingSchedule, Row, Shift, User } from '#server/records';
import type { UpdateUserInput, UserFilter } from '#server/schema.generated';
import { alternatives, hasState } from './filters';
import { positionId } from './groups';
import { returnLeave } from './leave';
import {
  activeMembers,
  addMember,
  addNewcomer,
  holderOf,
  inE164,
  isActive,
  isMember,
  membershipOf,
  readAddress,
  readName,
  replaceNewcomer,
  scheduleIdsOf,
  setGroups,
  setSchedules,
} from './members';
import { joinFixedChannels } from './messages';
import { visibleSchedules } from './schedules';
import { joinSharedBoards } from './sharedBoards';
import { closeTradesWith } from './shiftTrades';
import { finishWorkspaceStep } from './steps';
import { stopClocksOf } from './stopClocks';

/**
 * Only a record of the wish: requestToDestroyUser adds a row here and leaves the account and its
 * membership as they are.
 */
interface DestroyRequest extends Row {
  userId: string;
  reasons: string[];
  note: string;
}

interface SurveyAnswer extends Row {
  userId: string;
  question: string;
  answer: string;
}

declare module '#server/records' {
  interface Tables {
    DestroyRequest: DestroyRequest;
    SurveyAnswer: SurveyAnswer;
  }
}

/**
 * Somebody who has signed in counts as complete even without an email on record.
 */
const dataStateOf = (user: User) => (user.email || user.hasSignedIn ? 'COMPLETE' : 'EMAIL_MISSING');

/** Whether somebody has a shift on the day of `time`, or on that calendar day. */
function worksOn({ db, workspace }: Context, time: string): (user: User) => boolean {
  const { timezone } = workspace;
  // Exactly midnight UTC is read as a plain calendar day, anything else as a moment in the
  // workspace's zone. So 2024-05-03T00:00:00.000Z means 3 May everywhere, while
  // 2024-05-03T02:00:00.000Z means 2 May for a workspace in New York.
  const isDay = time.endsWith('T00:00:00.000Z');
  const day = isDay ? time.slice(0, 10) : CalendarDay.inZone(new Date(time), timezone);
  // Gathered once, so the returned test is a mere lookup for each person. Shifts that are open or
  // rejected make nobody busy.
  const working = new Set(
    db.Shift.list(
      (shift: Shift) =>
        shift.assigneeId !== null &&
        shift.state !== 'REJECTED' &&
        touches({ start: shift.startTime, end: shift.endTime, timezone }, day, day),
    ).map(({ assigneeId }) => assigneeId),
  );
  return (user) => working.has(user.id);
}

/**
 * Prepares the sets a filter needs and returns a test that applies its conditions together. A
 * condition left out lets everybody through. An empty list differs by field: no userStates means
 * ACTIVE, but an empty scheduleIds or groupIds matches nobody, since its set is empty.
 */
function fits(context: Context, filter: UserFilter): (user: User) => boolean {
  const { db } = context;
  const { keyword, userStates, userDataStates, scheduleIds, groupIds, workingOnDate, offOnDate } = filter;
  const wanted = keyword?.trim().toLowerCase();
  const members =
    scheduleIds &&
    new Set(
      db.ScheduleUser.list((entry) => scheduleIds.includes(entry.scheduleId)).map(({ userId }) => userId),
    );
  const holders =
    groupIds &&
    new Set(db.Group.list((group) => groupIds.includes(group.id)).flatMap(({ userIds }) => userIds));
  const working = workingOnDate ? worksOn(context, workingOnDate) : undefined;
  const busy = offOnDate ? worksOn(context, offOnDate) : undefined;
  // Somebody who has left only shows up when asked for.
  const states = userStates?.length ? userStates : ['ACTIVE'];
  // Somebody without a membership has an undefined state, which isn't among the wanted ones, so
  // they fail here.
  return (user) =>
    states.includes(membershipOf(db, user.id)?.state as 'ACTIVE') &&
    (!wanted || user.name.toLowerCase().includes(wanted)) &&
    hasState(userDataStates, dataStateOf(user)) &&
    (!members || members.has(user.id)) &&
    (!holders || holders.has(user.id)) &&
    (!working || working(user)) &&
    !busy?.(user);
}

/**
 * Whoever gets the codes of an account can enter it. So others only complete one that nobody has signed in to, and
 * one with special rights only if they could grant those.
 */
function checkSignInData(
  { db, me, may }: Context,
  user: User,
  { email, phoneNumber }: Pick<UpdateUserInput, 'email' | 'phoneNumber'>,
): void {
  // Case and outer spaces don't make an address new, so sending a profile back unchanged needs no
  // further right. An empty email counts as no change.
  const isNewAddress = email && email.trim().toLowerCase() !== user.email?.toLowerCase();
  const isNewNumber = phoneNumber != null && inE164(phoneNumber) !== inE164(user.phoneNumber ?? '');
  // A holder who is no member here is let past when somebody else's address is changed; updateUser
  // then passes both accounts to replaceNewcomer. For one's own address, another holder leads to a
  // refusal, member or not.
  const holder = isNewAddress ? holderOf(db, readAddress(email)) : undefined;
  // Whoever manages people may know that somebody who only asked to join is this member.
  if (holder && holder !== user && (user.id === me.id || isMember({ db }, holder.id))) {
    throw refuse('taken', `${email} is used by somebody else`, 'email');
  }
  // The limits below protect the accounts of others. They must not stop people from changing their
  // own data, nor edits that leave address and number alone.
  if (user.id === me.id || (!isNewAddress && !isNewNumber)) return;
  if (user.hasSignedIn) {
    throw refuse('not_authorized', `Only ${user.name} can change the address or number they sign in with`);
  }
  // One of these three roles is enough. A role entry whose role is gone yields an empty code and
  // doesn't count.
  const hasMoreRights = db.RolesUser.list({ userId: user.id }).some(({ roleId }) =>
    ['OWNER', 'PAYROLL_ADMIN', 'SCHEDULE_MANAGER'].includes(db.Role.get(roleId)?.code ?? ''),
  );
  if (hasMoreRights && !may.general('Company_Manage')) {
    throw refuse('not_authorized', `Only an owner can change the address or number of ${user.name}`);
  }
}

/** A picture has to lie in the storage before it is named. */
export function checkUpload({ company }: Pick<Context, 'company'>, key: string | null | undefined): void {
  // Null, undefined and the empty string pass: no picture is named then, and updateUser takes the
  // empty string as the wish to remove one.
  if (key && !company.files.find(key)) throw refuse('record_not_found', 'The picture was not uploaded');
}

/** Settings with a change. The schema names more of them than are kept here. */
export const changedSettings = <Settings extends object>(settings: Settings, change: object): Settings => {
  // Null means "not sent", so a setting can't be emptied this way, while false and 0 are kept.
  // Settings {a: 1, b: 2} with the change {a: null, b: 3, c: 4} become {a: 1, b: 3}.
  const known = Object.entries(change).filter(([key, value]) => key in settings && value != null);
  return { ...settings, ...Object.fromEntries(known) };
};

const inDayForm = (birthday: string) => {
  // Birthdays are calendar days; a phone may send the midnight of its own zone.
  const noon = new Date(Date.parse(birthday) + 12 * 3_600_000);
  return `${noon.toISOString().slice(0, 10)}T00:00:00.000Z`;
};

/** The schedules that a new member joins: those asked for, else the usual one of whoever adds them. */
function schedulesFor({ db, may }: Context, asked: readonly string[] | null | undefined): string[] {
  // An empty list counts as nothing asked and leads to the usual schedule. One unknown or
  // forbidden id refuses the whole request.
  if (asked?.length) {
    for (const id of asked) {
      if (!db.Schedule.get(id)) throw refuse('record_not_found');
      if (!may.general('Schedule_Manage_Members', id)) throw refuse('not_authorized');
    }
    return [...asked];
  }
  // Only schedules whose members the caller manages come into question, the default one first. If
  // there are none, the new member joins no schedule.
  const open = db.Schedule.list(({ id }) => may.general('Schedule_Manage_Members', id));
  const usual = open.find((schedule) => schedule.default) ?? open[0];
  return usual ? [usual.id] : [];
}

export const userRules = defineRules({
  types: {
    User: {
      // The row keeps the key in the storage; the address is made when somebody reads it. A null
      // passes through.
      avatarUrl: ({ avatarUrl }, { company }) => avatarUrl && company.files.url(avatarUrl),
      dataState: dataStateOf,
      state: (user, { db }) => (isActive(db, user.id) ? 'ACTIVE' : 'DEACTIVATED'),
      sampleUser: (user, { db }) => membershipOf(db, user.id)?.sampleUser ?? false,
      membershipSettings: (user, { db }) => membershipOf(db, user.id)?.settings,
      groups: (user, { db }) =>
        db.Group.list(({ archived, userIds }) => !archived && userIds.includes(user.id)),
      schedules: (user, context) => visibleSchedules(context, scheduleIdsOf(context.db, user.id)),
      // Whoever knows the code can clock in as this person.
      kioskPinCode: (user, { db, me, may }) =>
        isMember({ db }, user.id) && (user.id === me.id || may.user(user, 'update'))
          ? membershipOf(db, user.id)?.kioskPinCode
          : null,
    },
    Whoami: {
      avatarUrl: ({ avatarUrl }, { company }) => avatarUrl && company.files.url(avatarUrl),
    },
    Role: {
      // Without the right to manage the company, callers find at most their own entry here.
      rolesUsers: (role, { db, me, may }) =>
        db.RolesUser.list({ roleId: role.id }).filter(
          ({ userId }) => isActive(db, userId) && (userId === me.id || may.general('Company_Manage')),
        ),
    },
  },
  queries: {
    // Somebody outside the workspace gives null, just as an unknown id does, so the answer doesn't
    // tell the two apart.
    user: ({ id }, { db }) => (isMember({ db }, id) ? db.User.get(id) : null),
    users({ filter, ...paging }, context) {
      // Starts from the memberships. One whose user row is missing becomes an empty list, which
      // flatMap drops.
      const people = context.db.Membership.list().flatMap(({ userId }) => context.db.User.get(userId) ?? []);
      return page(people.filter(alternatives(filter ?? {}, (each) => fits(context, each))), paging);
    },
    roles(paging, { db, must }) {
      must.general('Company_Manage');
      return page(db.Role.list(), paging);
    },
  },
  mutations: {
    createUsers({ usersInput }, context) {
      const { db, workspace, me, now, may, must, send } = context;
      must.general('People_Manage');
      // In each round the rights, schedules, positions and picture are checked before the person
      // is added, because the steps after addNewcomer build on that row.
      const created = usersInput.map((input) => {
        const names = readName(input);
        const email = input.email.trim() && readAddress(input.email);
        // Managing people is enough to add employees. Any other role takes the right that
        // updateUser and updateRole ask for as well.
        if (input.roles?.some((role) => role !== 'EMPLOYEE')) must.general('Company_Manage');
        const scheduleIds = schedulesFor(context, input.scheduleIds);
        const groupIds = (input.groupIds ?? []).map((id) => positionId(context, id));
        checkUpload(context, input.avatarKey);
        const user = addNewcomer(db, {
          ...names,
          email: email || null,
          phoneNumber: input.phoneNumber || null,
          avatarUrl: input.avatarKey || null,
          birthday: input.birthday ? inDayForm(input.birthday) : null,
          language: me.language,
          timezone: input.timezone || workspace.timezone,
        });
        addMember(context, user, {
          roles: input.roles ?? undefined,
          scheduleIds,
          groupIds,
          settings: {
            typicalWorkDuration: input.settings?.typicalWorkDuration ?? null,
            maxDurationPerWeek: input.settings?.maxDurationPerWeek ?? null,
          },
        });
        joinFixedChannels(context, user);
        joinSharedBoards(context, user);
        send.email(
          user,
          `${me.name} invites you to ${workspace.name}`,
          `Sign in to Norvik with ${email} to see your schedule. Sent ${now().slice(0, 10)}.`,
        );
        return user;
      });
      // An empty list of people doesn't finish the step, nor does an invitation from somebody who
      // may not manage the company.
      if (created.length > 0 && may.general('Company_Manage')) finishWorkspaceStep(db, 'ADD_YOUR_TEAM');
      return created;
    },
    updateUser({ userId, ...input }, context) {
      const { db, me, may, must } = context;
      const user = db.User.get(userId);
      if (!user || !isMember(context, userId)) throw refuse('record_not_found');
      if (user.id !== me.id) must.user(user, 'update');
      // A first name left out stays as it is, but null or blanks are refused, as nobody may end up
      // without one.
      if (input.firstName !== undefined && !input.firstName?.trim()) {
        throw refuse('invalid', 'Name is missing', 'firstName');
      }
      checkSignInData(context, user, input);
      checkUpload(context, input.avatarKey);
      // By now checkSignInData has refused a new address held by another member. What can remain
      // is an account outside the workspace, which has to be dealt with before the update below
      // gives its address to this user.
      const asked = input.email ? holderOf(db, input.email.trim()) : undefined;
      if (asked && !isMember(context, asked.id)) replaceNewcomer(db, asked, user);
      const { firstName = user.firstName, lastName = user.lastName } = input;
      // Only somebody who has signed in has an address worth remembering. The first one is kept:
      // going from A to B stores A, and going on to C still leaves A.
      const isMoving = user.hasSignedIn && input.email && input.email.trim() !== user.email;
      // Undefined leaves a field alone and null empties it. An empty phone number or picture key
      // therefore becomes null, while an empty email or birthday becomes undefined and changes
      // nothing.
      db.User.update(user, {
        ...readName({ firstName, lastName }),
        email: input.email ? input.email.trim() : undefined,
        formerEmail: isMoving ? (user.formerEmail ?? user.email) : undefined,
        phoneNumber: input.phoneNumber === '' ? null : (input.phoneNumber ?? undefined),
        avatarUrl: input.avatarKey === '' ? null : (input.avatarKey ?? undefined),
        birthday: input.birthday ? inDayForm(input.birthday) : undefined,
        timezone: input.timezone ?? undefined,
        language: input.language ?? undefined,
      });
      const { groupIds, scheduleIds, roles } = input;
      if (groupIds) {
        // Only who manages people may change positions. To send those that are held already takes no right.
        const held = db.Group.list((group) => group.userIds.includes(userId)).map(({ id }) => id);
        // The order doesn't matter: held [a, b] and sent [b, a] are the same.
        const same = held.length === groupIds.length && held.every((id) => groupIds.includes(id));
        if (!same && !may.general('People_Manage')) throw refuse('not_authorized');
        setGroups(
          db,
          userId,
          groupIds.map((id) => positionId(context, id)),
        );
      }
      if (scheduleIds) {
        const held = db.ScheduleUser.list({ userId }).map(({ scheduleId }) => scheduleId);
        // Only the schedules that differ need the right. With A and B held and B and C sent, A and
        // C are checked but B isn't. All checks pass before setSchedules writes.
        for (const id of [...held, ...scheduleIds]) {
          if (held.includes(id) !== scheduleIds.includes(id)) must.general('Schedule_Manage_Members', id);
        }
        setSchedules(db, userId, scheduleIds);
      }
      if (roles) {
        must.general('Company_Manage');
        const codes: readonly string[] = roles;
        // The list sent is the whole truth: roles missing from it are taken away, new ones added.
        // An entry held before and after isn't touched, so a schedule manager keeps the schedules
        // they manage; a new one starts with none.
        for (const role of db.Role.list()) {
          const held = db.RolesUser.find({ roleId: role.id, userId });
          if (held && !codes.includes(role.code)) db.RolesUser.remove(held);
          if (!held && codes.includes(role.code)) {
            db.RolesUser.add({
              roleId: role.id,
              userId,
              managingSchedules: role.code === 'SCHEDULE_MANAGER' ? [] : null,
            });
          }
        }
        // Has to follow the loop, since it counts the role entries just changed.
        keepAnOwner(context);
      }
      return user;
    },
    updateUserSettings({ _24HourTime, personalizedData }, { db, me, now }) {
      // A Map keeps its order, so a changed item stays in place and keeps its createdAt, while a
      // new one goes to the end. Null or undefined deletes an item; false, 0 and empty text are
      // values like others.
      const items = new Map(me.settings.personalizedData.map((item) => [item.key, item]));
      for (const { key, value } of personalizedData ?? []) {
        if (!key) continue;
        if (value === undefined || value === null) items.delete(key);
        else items.set(key, { key, value, createdAt: items.get(key)?.createdAt ?? now(), updatedAt: now() });
      }
      return db.User.update(me, {
        settings: {
          _24HourTime: _24HourTime ?? me.settings._24HourTime,
          personalizedData: [...items.values()],
        },
      });
    },
    // The clientMutationId is taken out because it belongs to the request and is no setting.
    updateMembershipSettings({ userId, clientMutationId: _, ...changes }, { db, me, must }) {
      const user = db.User.get(userId);
      const membership = membershipOf(db, userId);
      if (!user || !membership) throw refuse('record_not_found');
      if (userId !== me.id) must.user(user, 'update');
      return db.Membership.update(membership, { settings: changedSettings(membership.settings, changes) })
        .settings;
    },
    archiveMember({ userId }, context) {
      const { db, must } = context;
      const user = db.User.get(userId);
      const membership = membershipOf(db, userId);
      if (!user || !membership || !isMember(context, userId)) throw refuse('record_not_found');
      if (membership.state !== 'ACTIVE') throw refuse('invalid_action', `${user.name} was already archived`);
      must.user(user, 'archive');
      // Only the membership changes here; the role entries stay and count again after a return.
      // The new state must be written before keepAnOwner, which looks at active members and so
      // refuses to let the last owner go.
      db.Membership.update(membership, { state: 'DEACTIVATED' });
      keepAnOwner(context);
      // Their shifts stay with them until a manager gives them to others. Whom they were asked to help has to ask anew.
      closeTradesWith(context, userId);
      returnLeave(context, userId);
      stopClocksOf(context, userId);
      return userId;
    },
    unarchiveMember({ userId }, context) {
      const { db, must } = context;
      const user = db.User.get(userId);
      const membership = membershipOf(db, userId);
      if (!user || !membership || !isMember(context, userId)) throw refuse('record_not_found');
      if (membership.state !== 'DEACTIVATED')
        throw refuse('invalid_action', `${user.name} was already restored`);
      must.user(user, 'unarchive');
      // Brings back the membership and the fixed channels only. What archiving did to trades,
      // leave and clocks isn't undone here.
      db.Membership.update(membership, { state: 'ACTIVE' });
      joinFixedChannels(context, user);
      return userId;
    },
    updateRole({ roleId, users }, context) {
      const { db, must } = context;
      must.general('Company_Manage');
      const role = db.Role.get(roleId);
      if (!role) throw refuse('record_not_found');
      // Read before anything is removed. The users sent are the complete list: an active holder
      // missing from it loses the role, while an archived one keeps it.
      const held = db.RolesUser.list({ roleId });
      // Those who have left aren't shown, but may come back.
      for (const { userId, id } of held) {
        if (!users.some((user) => user.id === userId) && isActive(db, userId)) db.RolesUser.remove(id);
      }
      for (const { id: userId, metaData } of users) {
        if (!isMember(context, userId)) throw refuse('record_not_found');
        const entry = held.find((each) => each.userId === userId);
        // The application names the schedules only: what a manager may do on each stays as it was.
        const schedules = metaData?.managingSchedules ?? entry?.managingSchedules ?? [];
        // A right that isn't sent is taken from the entry held for that schedule, and is true if
        // there was none. So a schedule newly given to a manager comes with both rights.
        const managingSchedules = schedules.map((asked): ManagingSchedule => {
          if (!db.Schedule.get(asked.scheduleId)) throw refuse('record_not_found');
          const before = entry?.managingSchedules?.find(({ scheduleId }) => scheduleId === asked.scheduleId);
          return {
            scheduleId: asked.scheduleId,
            manageMembers: asked.manageMembers ?? before?.manageMembers ?? true,
            manageJobSites: asked.manageJobSites ?? before?.manageJobSites ?? true,
          };
        });
        // Null marks a role that isn't tied to schedules; an empty list marks a schedule manager
        // who has none yet.
        const fields = { managingSchedules: role.code === 'SCHEDULE_MANAGER' ? managingSchedules : null };
        if (entry) db.RolesUser.update(entry, fields);
        else db.RolesUser.add({ roleId, userId, ...fields });
      }
      keepAnOwner(context);
      return db.Role.update(role, {});
    },
    requestToDestroyUser({ reasons, note }, { db, me }) {
      db.DestroyRequest.add({ userId: me.id, reasons: [...(reasons ?? [])], note: note ?? '' });
      return true;
    },
    // Each call adds rows, so answering the same question twice keeps both answers.
    answerSurvey({ answers }, { db, me }) {
      for (const { question, answer } of answers) db.SurveyAnswer.add({ userId: me.id, question, answer });
      return true;
    },
  },
});

/** A workspace without an owner could never be changed again. */
function keepAnOwner({ db }: Context): void {
  // Holding the role isn't enough: one of its holders must be an active member. An archived owner
  // doesn't count, and neither does a workspace in which the role itself is missing.
  const role = db.Role.find({ code: 'OWNER' });
  const people = new Set(activeMembers(db).map(({ id }) => id));
  if (!role || !db.RolesUser.list({ roleId: role.id }).some(({ userId }) => people.has(userId))) {
    throw refuse('invalid_action', 'A workspace needs at least one owner');
  }
}
