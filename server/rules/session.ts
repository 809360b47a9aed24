import { createHash, randomInt } from 'node:crypto';
import { addMinutes, defineRules, type OpenContext, randomText, refuse } from '#server/core';
import type { Company } from '#server/core/company';
import type { User } from '#server/records';
import { inE164 } from './members';

const codeLifetime = 30;
const mostWrongCodes = 5;
const sessionLifetime = 365 * 24 * 60;

const digestOf = (token: string) => createHash('sha256').update(token).digest('hex');

/** Signs a device in. The token is letters and digits, since it also names a websocket's sub-protocol. */
export function openSession({ db, store }: Company, user: User): { jwtToken: string; expiredAt: string } {
  const jwtToken = randomText(48);
  const expiredAt = addMinutes(store.now(), sessionLifetime);
  db.Session.add({ userId: user.id, tokenDigest: digestOf(jwtToken), expiredAt, workspaceId: null });
  return { jwtToken, expiredAt };
}

/**
 * The context of a request that carries "Bearer <token>@<workspace>". Either half may be empty: without a
 * workspace it is the first one that the person belongs to.
 */
export function contextForHeader(company: Company, authorization: string | null | undefined): OpenContext {
  const [, token = '', workspaceId = ''] = /^Bearer ([^@]*)@?(.*)$/.exec(authorization ?? '') ?? [];
  const session = token ? company.db.Session.find({ tokenDigest: digestOf(token) }) : undefined;
  const user =
    session && session.expiredAt > company.store.now() ? company.db.User.get(session.userId) : undefined;
  if (!user) return company.contextFor();
  return company.contextFor(user.id, workspaceId || company.workspacesOf(user)[0]?.id);
}

function findPerson({ db }: OpenContext, method: 'EMAIL' | 'PHONE_NUMBER', value: string): User | undefined {
  const wanted = value.trim().toLowerCase();
  if (!wanted) return undefined;
  const found = db.User.list(({ email, phoneNumber }) =>
    method === 'EMAIL' ? email?.toLowerCase() === wanted : inE164(phoneNumber ?? '') === wanted,
  );
  // Two people may share a telephone.
  return found.find(({ id }) => db.Membership.find({ userId: id, state: 'ACTIVE' })) ?? found[0];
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
      const { db, now, send } = context;
      const user = findPerson(context, authenticationMethod, authenticationValue);
      if (!user) throw refuse('user_not_found');
      const states = db.Membership.list({ userId: user.id }).map(({ state }) => state);
      if (!states.includes('ACTIVE')) {
        const state = (['DEACTIVATED', 'PENDING', 'REJECTED'] as const).find((each) => states.includes(each));
        throw refuse(state ? noEntry[state] : 'no_membership');
      }
      const code = String(randomInt(10_000)).padStart(4, '0');
      for (const old of db.LoginSession.list(({ expiresAt }) => expiresAt < now()))
        db.LoginSession.remove(old);
      const session = db.LoginSession.add({
        userId: user.id,
        code,
        expiresAt: addMinutes(now(), codeLifetime),
        failedAttempts: 0,
        workspaceId: null,
      });
      send.code(user, authenticationValue.trim(), code);
      return session;
    },
    verifyOtp({ loginSessionId, otpCode }, context) {
      const { db, now, company } = context;
      const session = db.LoginSession.get(loginSessionId);
      const user = db.User.get(session?.userId);
      if (!session || !user || session.expiresAt < now() || session.failedAttempts >= mostWrongCodes) {
        throw refuse('invalid_code');
      }
      if (session.code !== otpCode.trim()) {
        // Counted although the change is refused: four characters would be guessed soon.
        company.store.whenRefused(() =>
          db.LoginSession.update(session, { failedAttempts: session.failedAttempts + 1 }),
        );
        throw refuse('invalid_code');
      }
      db.LoginSession.remove(session);
      const workspaces = company.workspacesOf(user);
      const token = openSession(company, user);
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
