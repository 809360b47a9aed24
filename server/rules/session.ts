import { createHash, randomInt } from 'node:crypto';
import { addMinutes, defineRules, type OpenContext, randomText, refuse } from '#server/core';
import type { Company } from '#server/core/company';
import type { LoginSession, User } from '#server/records';
import { inE164, isReachedAt } from './members';

const codeLifetime = 30;
/** A right code, for a phone that never got the answer and tries again. */
const usedCodeLifetime = 1;
/** For one person, in the lifetime of a code. */
const mostWrongCodes = 5;
const sessionLifetime = 365 * 24 * 60;

const digestOf = (token: string) => createHash('sha256').update(token).digest('hex');

/** Signs a device in. The token is letters and digits, since it also names a websocket's sub-protocol. */
export function openSession(
  { db, store }: Company,
  ...accounts: User[]
): { jwtToken: string; expiredAt: string } {
  const jwtToken = randomText(48);
  const expiredAt = addMinutes(store.now(), sessionLifetime);
  const userIds = accounts.map((user) => db.User.update(user, { hasSignedIn: true }).id);
  db.Session.add({ userIds, tokenDigest: digestOf(jwtToken), expiredAt, workspaceId: null });
  return { jwtToken, expiredAt };
}

/**
 * The context of a request that carries "Bearer <token>@<workspace>". Either half may be empty: without a
 * workspace it is the first one that the person belongs to.
 */
export function contextForHeader(company: Company, authorization: string | null | undefined): OpenContext {
  const [, token = '', workspaceId = ''] = /^Bearer ([^@]*)@?(.*)$/.exec(authorization ?? '') ?? [];
  const session = token ? company.db.Session.find({ tokenDigest: digestOf(token) }) : undefined;
  const isOpen = session && session.expiredAt > company.store.now();
  const accounts = isOpen ? session.userIds.flatMap((id) => company.db.User.get(id) ?? []) : [];
  const entries = entriesOf(company, accounts);
  const entry = entries.find(({ workspace }) => !workspaceId || workspace.id === workspaceId);
  // Somebody who has left a workspace keeps the account that they had in it.
  const former = accounts.find(({ id }) => company.db.Membership.find({ userId: id, workspaceId }));
  return company.contextFor((entry?.user ?? former ?? accounts[0])?.id, entry?.workspace.id);
}

/** The workspaces that some accounts may enter, each with the first that may: two people may share a telephone. */
const entriesOf = (company: Company, accounts: User[]) =>
  accounts
    .flatMap((user) => company.workspacesOf(user).map((workspace) => ({ user, workspace })))
    .filter((entry, index, all) => all.findIndex(({ workspace }) => workspace === entry.workspace) === index);

/** The accounts that a code to an address or a number opens; those in use come first. */
function accountsAt(company: Company, { method, address }: Pick<LoginSession, 'address' | 'method'>): User[] {
  if (!address) return [];
  return company.db.User.list((user) =>
    method === 'EMAIL' ? isReachedAt(user, address) : inE164(user.phoneNumber ?? '') === address,
  ).sort((one, other) => Number(other.hasSignedIn) - Number(one.hasSignedIn));
}

/** They share a telephone. One person may have an account in each workspace, under one address. */
function areSeveralPeople(company: Company, accounts: User[]): boolean {
  const entering = accounts.filter((account) => company.workspacesOf(account).length > 0);
  const places = entering.flatMap((account) => company.workspacesOf(account));
  const addresses = new Set(entering.flatMap(({ email }) => email?.toLowerCase() ?? []));
  return new Set(places).size < places.length || addresses.size > 1;
}

/** Four digits would be guessed soon if each new code brought new tries. */
function refuseGuessing({ db, now }: OpenContext, accounts: User[], type: string): void {
  const since = addMinutes(now(), -codeLifetime);
  for (const old of db.WrongCode.list(({ createdAt }) => createdAt < since)) db.WrongCode.remove(old);
  if (accounts.some(({ id }) => db.WrongCode.list({ userId: id }).length >= mostWrongCodes)) {
    throw refuse(type, 'Too many wrong codes. Please try again in half an hour.');
  }
}

const noEntry = {
  DEACTIVATED: 'deactivated_membership',
  PENDING: 'pending_join_request',
  REJECTED: 'rejected_membership',
} as const;

/** Signing in and out, and what the session holds: the user, the workspace and the abilities. */
export const sessionRules = defineRules({
  types: {
    Whoami: {
      roles: (user, { db, workspace }) =>
        workspace
          ? db.RolesUser.list({ userId: user.id }).flatMap(({ roleId }) => db.Role.get(roleId) ?? [])
          : [],
      membershipSettings: (user, { db, workspace }) =>
        workspace && db.Membership.find({ userId: user.id })?.settings,
    },
    RolesUser: {
      metaData: ({ managingSchedules }, { db }) =>
        managingSchedules && {
          managingSchedules,
          schedules: managingSchedules.flatMap(({ scheduleId }) => db.Schedule.get(scheduleId) ?? []),
        },
    },
  },
  openQueries: {
    whoami: (_, { me }) => me,
    workspace: (_, { workspace }) => workspace,
    abilities: (_, { db, me, workspace }) => {
      if (!me || !workspace) return { scheduleIds: [], rolesUsers: [] };
      return {
        scheduleIds: db.ScheduleUser.list({ userId: me.id }).map(({ scheduleId }) => scheduleId),
        rolesUsers: db.RolesUser.list({ userId: me.id }),
      };
    },
  },
  openMutations: {
    requestLoginSession({ authenticationMethod, authenticationValue }, context) {
      const { db, now, send, company } = context;
      const sentTo = { method: authenticationMethod, address: authenticationValue.trim() };
      const accounts = accountsAt(company, sentTo);
      const [user] = accounts;
      if (!user) throw refuse('user_not_found');
      refuseGuessing(context, accounts, 'too_many_attempts');
      const states = accounts.flatMap(({ id }) =>
        company.db.Membership.list({ userId: id }).map(({ state }) => state),
      );
      if (!states.includes('ACTIVE')) {
        const state = (['DEACTIVATED', 'PENDING', 'REJECTED'] as const).find((each) => states.includes(each));
        throw refuse(state ? noEntry[state] : 'no_membership');
      }
      if (authenticationMethod === 'PHONE_NUMBER' && areSeveralPeople(company, accounts)) {
        throw refuse('taken', 'Several people have this number. Please sign in with your email address.');
      }
      const code = String(randomInt(10_000)).padStart(4, '0');
      for (const old of db.LoginSession.list(({ expiresAt }) => expiresAt < now()))
        db.LoginSession.remove(old);
      const session = db.LoginSession.add({
        ...sentTo,
        code,
        expiresAt: addMinutes(now(), codeLifetime),
        workspaceId: null,
      });
      send.code(user, sentTo.address, code);
      return session;
    },
    verifyOtp({ loginSessionId, otpCode }, context) {
      const { db, now, company } = context;
      const session = db.LoginSession.get(loginSessionId);
      if (!session || session.expiresAt < now()) throw refuse('invalid_code');
      const accounts = accountsAt(company, session);
      refuseGuessing(context, accounts, 'invalid_code');
      const entries = entriesOf(company, accounts);
      const user = entries[0]?.user ?? accounts[0];
      if (!user || session.code !== otpCode.trim()) {
        // Counted although the change is refused.
        company.store.whenRefused(() => {
          for (const { id } of accounts) db.WrongCode.add({ userId: id, workspaceId: null });
        });
        throw refuse('invalid_code');
      }
      const end = addMinutes(now(), usedCodeLifetime);
      if (end < session.expiresAt) db.LoginSession.update(session, { expiresAt: end });
      // The new address works: its accounts no longer need their former one.
      for (const account of accounts)
        if (account.email?.toLowerCase() === session.address.toLowerCase())
          db.User.update(account, { formerEmail: null });
      const token = openSession(company, ...new Set([user, ...entries.map((entry) => entry.user)]));
      const workspaces = entries.map(({ workspace }) => workspace);
      context.signIn(user, workspaces[0]);
      return { ...token, whoami: user, workspaces };
    },
    linkWithDevice({ token }, { db, me }) {
      if (!me) throw refuse('unauthorized');
      // A phone belongs to whoever signed in there last.
      const device = db.UserDevice.find({ token });
      return device
        ? db.UserDevice.update(device, { userId: me.id })
        : db.UserDevice.add({ token, userId: me.id, workspaceId: null });
    },
    unlinkFromDevice({ token }, { db, me }) {
      if (!me) throw refuse('unauthorized');
      const device = db.UserDevice.find({ token, userId: me.id });
      if (device) db.UserDevice.remove(device);
      return true;
    },
  },
});
