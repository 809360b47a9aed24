import { randomInt } from 'node:crypto';
import {
  addMinutes,
  type Context,
  type Database,
  defineRules,
  refuse,
  type WorkspaceContext,
} from '#server/core';
import type { Company } from '#server/core/company';
import type { Row, User } from '#server/records';
import {
  activeMembers,
  addMember,
  addNewcomer,
  holderOf,
  holdersOf,
  isActive,
  membershipOf,
  readAddress,
  readName,
} from './members';
import { defineMessageAction } from './messageActions';
import { joinFixedChannels, notify } from './messages';
import { joinSharedBoards } from './sharedBoards';

interface JoinCode extends Row {
  code: string;
  effectiveUntil: string;
  requireApproval: boolean;
}

interface JoinRequest extends Row {
  userId: string;
  /** The member without an address whom the newcomer says they are. */
  claimedUserId: string | null;
  state: 'APPROVED' | 'PENDING' | 'REJECTED';
}

declare module '#server/records' {
  interface Tables {
    JoinCode: JoinCode;
    JoinRequest: JoinRequest;
  }
}

const codeLifetime = 7 * 24 * 60;

/** A workspace has one code at a time, and no other workspace has the same. */
export function newJoinCode({ db, company, now }: WorkspaceContext, requireApproval: boolean): JoinCode {
  for (const old of db.JoinCode.list()) db.JoinCode.remove(old);
  let code = '';
  do code = String(randomInt(100_000, 1_000_000));
  while (company.db.JoinCode.find({ code }));
  return db.JoinCode.add({ code, requireApproval, effectiveUntil: addMinutes(now(), codeLifetime) });
}

/** Wrong codes of the last minutes: codes are short, and a right one shows names to a stranger. */
const wrongCodesOf = new WeakMap<Company, string[]>();
const mostWrongCodes = 20;

function findCode(context: Pick<Context, 'company' | 'now'>, code: string): JoinCode {
  const { company, now } = context;
  const wrongCodes = wrongCodesOf.get(company) ?? [];
  wrongCodesOf.set(company, wrongCodes);
  while (wrongCodes[0] && (wrongCodes[0] < addMinutes(now(), -10) || wrongCodes[0] > now()))
    wrongCodes.shift();
  if (wrongCodes.length >= mostWrongCodes) {
    throw refuse('invalid_code', 'Too many wrong codes. Please try again in ten minutes.', 'code');
  }
  const found = company.db.JoinCode.find((each) => each.code === code.trim() && each.effectiveUntil > now());
  if (!found) {
    wrongCodes.push(now());
    throw refuse('invalid_code');
  }
  return found;
}

/** A member without an address of their own who has never signed in: a newcomer may turn out to be them. */
const isPlaceholder = (db: Database, { id, email, hasSignedIn }: User): boolean =>
  !email && !hasSignedIn && isActive(db, id);

/** Two who say they are the same member may both wait: only one of them can be. */
function checkClaim(db: Database, claimed: User | undefined): void {
  if (!claimed || !isActive(db, claimed.id) || isPlaceholder(db, claimed)) return;
  throw refuse('record_not_found', `Somebody has joined as ${claimed.name} already`);
}

/** Makes a member of a person who asked to become one, or of the one they say they are. */
function admit(context: WorkspaceContext, request: JoinRequest): void {
  const { db } = context;
  const newcomer = db.User.get(request.userId);
  if (!newcomer) return;
  const waiting = membershipOf(db, newcomer.id);
  if (waiting) db.Membership.remove(waiting);
  const claimed = db.User.get(request.claimedUserId);
  let member: User = newcomer;
  if (claimed && isPlaceholder(db, claimed)) {
    const { name, firstName, lastName, email, phoneNumber, timezone } = newcomer;
    // One account for one address: the new one is dissolved in the member it belongs to.
    db.User.remove(newcomer);
    for (const message of db.ChatMessage.list({ userId: newcomer.id }))
      db.ChatMessage.update(message, { userId: claimed.id });
    member = db.User.update(claimed, {
      name,
      firstName,
      lastName,
      email,
      phoneNumber: claimed.phoneNumber ?? phoneNumber,
      timezone,
    });
  } else {
    const usual = db.Schedule.find({ default: true });
    addMember(context, newcomer, { scheduleIds: usual ? [usual.id] : [] });
  }
  for (const each of db.JoinRequest.list({ userId: request.userId }))
    db.JoinRequest.update(each, { userId: member.id, state: 'APPROVED' });
  joinFixedChannels(context, member);
  joinSharedBoards(context, member);
}

/** An owner's answer to somebody who wants to join. */
function decideJoinRequest(context: WorkspaceContext, request: JoinRequest, approved: boolean): void {
  if (request.state !== 'PENDING') return;
  const waiting = membershipOf(context.db, request.userId);
  // Added by hand meanwhile: the buttons of the old notification change nothing about that member.
  if (waiting && waiting.state !== 'PENDING') {
    context.db.JoinRequest.update(request, { state: waiting.state === 'ACTIVE' ? 'APPROVED' : 'REJECTED' });
  } else if (approved) {
    checkClaim(context.db, context.db.User.get(request.claimedUserId));
    admit(context, request);
    const member = context.db.User.get(request.userId);
    const subject = `Your request to join ${context.workspace.name} has been approved`;
    if (member) context.send.email(member, subject, `Sign in to Norvik with ${member.email}.`);
  } else {
    if (waiting) context.db.Membership.update(waiting, { state: 'REJECTED' });
    context.db.JoinRequest.update(request, { state: 'REJECTED' });
  }
}

for (const approved of [true, false]) {
  defineMessageAction(approved ? 'approve_join_request' : 'reject_join_request', (id, context) => {
    context.must.general('Company_Manage');
    const request = context.db.JoinRequest.get(id);
    if (!request) throw refuse('record_not_found');
    decideJoinRequest(context, request, approved);
    const name = context.db.User.get(request.userId)?.name ?? 'The newcomer';
    return request.state === 'APPROVED' ? `${name} is now a member` : `${name} was not let in`;
  });
}

/** Tells the owners of somebody who waits to be let in. */
export function askOwners(context: WorkspaceContext, request: JoinRequest, at?: string): void {
  const { db, workspace } = context;
  const newcomer = db.User.get(request.userId);
  const claimed = db.User.get(request.claimedUserId);
  if (!newcomer) return;
  const { id: by, name, email } = newcomer;
  const button = { value: request.id };
  const claim = claimed ? ` and to take over the account of ${claimed.name}` : '';
  notify(
    context,
    holdersOf(db, 'OWNER').map(({ id }) => id),
    {
      title: 'Somebody wants to join',
      text: `${name} (${email}) asks to join ${workspace.name}${claim}.`,
      by,
      at,
      blocks: [
        {
          type: 'buttons',
          direction: 'row',
          elements: [
            { ...button, text: 'Approve', action_id: 'approve_join_request', style: 'primary' },
            {
              ...button,
              text: 'Reject',
              action_id: 'reject_join_request',
              style: 'danger',
              confirmation_message: `Reject ${name}?`,
            },
          ],
        },
      ],
    },
  );
}

export const joiningRules = defineRules({
  queries: {
    joinCode: (_, { db, now, may }) =>
      may.general('People_Manage') ? db.JoinCode.find(({ effectiveUntil }) => effectiveUntil > now()) : null,
  },
  mutations: {
    createJoinCode({ requireApproval }, context) {
      context.must.general('Company_Manage');
      return newJoinCode(context, requireApproval);
    },
    /** Who waits for an owner goes on waiting: nobody has vouched for them yet. */
    updateJoinCode({ joinCodeId, requireApproval }, { db, must }) {
      must.general('Company_Manage');
      const code = db.JoinCode.get(joinCodeId);
      if (!code) throw refuse('record_not_found');
      return db.JoinCode.update(code, { requireApproval });
    },
    destroyJoinCode({ joinCodeId }, { db, must }) {
      must.general('Company_Manage');
      const code = db.JoinCode.get(joinCodeId);
      if (!code) throw refuse('record_not_found');
      db.JoinCode.remove(code);
      return code;
    },
  },
  openMutations: {
    verifyJoinCode({ code }, context) {
      const { workspaceId, requireApproval } = findCode(context, code);
      const { db, workspace } = context.company.in(workspaceId ?? '');
      return {
        workspaceId: workspace.id,
        workspaceName: workspace.name,
        requireApproval,
        // A stranger sees no more than names and faces.
        users: activeMembers(db)
          .filter((user) => isPlaceholder(db, user))
          .map((user) => ({ ...user, phoneNumber: null, birthday: null })),
      };
    },
    createJoinRequest(input, { company, now }) {
      const { workspaceId, requireApproval } = findCode({ company, now }, input.joinCode);
      if (workspaceId !== input.workspaceId) throw refuse('invalid_code');
      const context = company.in(workspaceId);
      const { db, workspace } = context;
      const email = readAddress(input.email);
      const asked = holderOf(db, email);
      const known = membershipOf(db, asked?.id ?? '')?.state;
      if (known === 'ACTIVE' || known === 'DEACTIVATED') throw refuse('already_joined');
      // Who asked before may come with a code that needs no approval.
      if (known === 'PENDING' && requireApproval) throw refuse('already_requested_to_join');
      const claimed = input.userId ? db.User.get(input.userId) : undefined;
      checkClaim(db, claimed);
      if (input.userId && !(claimed && isPlaceholder(db, claimed))) throw refuse('record_not_found');
      const names = readName(input);
      if (!names.name) throw refuse('invalid', 'Name is missing', 'firstName');
      // Whoever knows the address may have sent one of the two requests: a number only counts if both name it.
      const isSure = known !== 'PENDING' || input.phoneNumber === asked?.phoneNumber;
      const user = addNewcomer(db, {
        ...names,
        email,
        phoneNumber: (isSure && input.phoneNumber) || null,
        timezone: input.timezone || workspace.timezone,
      });
      addMember(context, user, { state: 'PENDING' });
      const request = db.JoinRequest.add({
        userId: user.id,
        claimedUserId: claimed?.id ?? null,
        state: 'PENDING',
      });
      if (!requireApproval) {
        admit(context, request);
        return request;
      }
      askOwners(context, request);
      return request;
    },
  },
});
