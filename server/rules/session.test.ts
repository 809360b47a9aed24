/*
 * Signs people in by a code and checks what the session then shows, and when a code is refused.
 * Every test gets a new company with a set clock, and moves time itself. "request" asks for a
 * code, "sentCode" reads it from the stored messages, and "verify" trades it for a token that
 * "ask" can send in its header.
 */
import { Clock } from '#server/core/clock';
import { Company } from '#server/core/company';
import { smallCompany } from '#server/testing/smallCompany';
import { contextForHeader, sessionRules } from './session';

let company: Company;

// Tests advance the clock, guess wrongly and change memberships, so none may inherit the company
// of another.
beforeEach(() => {
  company = new Company([sessionRules], [smallCompany], new Clock('2024-05-06T07:00:00.000Z'));
  company.reset();
});

/**
 * The default header has an empty token and an empty workspace, which means nobody is signed in.
 * Passing undefined selects it too.
 */
async function ask(query: string, authorization = 'Bearer @', input?: object) {
  const { data, errors } = await company.execute(
    { query, variables: input && { input } },
    contextForHeader(company, authorization),
  );
  // Refusals arrive in the mutation's own "errors" field. Errors at this level mean that the query
  // itself failed.
  expect(errors).toBeUndefined();
  // biome-ignore lint/suspicious/noExplicitAny: the answer's shape is the query's
  return data as any;
}

const request = async (authenticationValue: string, authenticationMethod = 'EMAIL') =>
  (
    await ask(
      'mutation M($input: RequestLoginSessionInput!) { requestLoginSession(input: $input) { result { id } errors { type } } }',
      undefined,
      { authenticationMethod, authenticationValue },
    )
  ).requestLoginSession;

const verify = async (loginSessionId: string, otpCode: string) =>
  (
    await ask(
      `mutation M($input: VerifyOtpInput!) { verifyOtp(input: $input) {
        result { jwtToken expiredAt whoami { id roles { code } } workspaces { id } } errors { type }
      } }`,
      undefined,
      { loginSessionId, otpCode },
    )
  ).verifyOtp;

/**
 * Takes the last code in the list, so read it before the next request. It throws if none was sent.
 */
const sentCode = () => company.db.Message.list({ kind: 'code' }).at(-1)!.text;

test('a code from the outbox opens a session, and once more within a minute, should the answer be lost', async () => {
  // The blank and the capital letter must not matter: the address is trimmed, and still finds
  // olga.
  const { result } = await request(' Olga@example.com');
  const code = sentCode();
  expect(code).toMatch(/^\d{4}$/);
  const { result: session } = await verify(result.id, code);
  expect(session).toMatchObject({
    jwtToken: expect.stringMatching(/^[A-Za-z0-9]+$/),
    whoami: { id: 'olga', roles: [{ code: 'OWNER' }] },
    workspaces: [{ id: 'cafe' }],
  });
  // The first use cut the code's life to one minute from then. A repeat does not extend it, so two
  // minutes later it is refused.
  expect((await verify(result.id, code)).errors).toEqual([]);
  company.clock.advance(2);
  expect((await verify(result.id, code)).errors).toEqual([{ type: 'invalid_code' }]);

  const query =
    '{ whoami { name membershipSettings { id } } workspace { name } abilities { scheduleIds rolesUsers { id } } }';
  const seen = await ask(query, `Bearer ${session.jwtToken}@cafe`);
  expect(seen).toMatchObject({
    whoami: { name: 'olga', membershipSettings: { id: 'settingolga' } },
    workspace: { name: 'Café' },
    abilities: { scheduleIds: ['kitchen'], rolesUsers: [expect.anything()] },
  });
  // An empty workspace falls back to the first one the person may enter, here the café. A wrong
  // one, as in the next check, gives null and no fallback.
  expect(await ask(query, `Bearer ${session.jwtToken}@`)).toEqual(seen);
  expect(await ask(query, `Bearer ${session.jwtToken}@another`)).toMatchObject({ workspace: null });
  expect(await ask(query)).toEqual({
    whoami: null,
    workspace: null,
    abilities: { scheduleIds: [], rolesUsers: [] },
  });
});

test('a code ends after half an hour and after five wrong guesses', async () => {
  const old = (await request('olga@example.com')).result.id;
  const oldCode = sentCode();
  company.clock.advance(31);
  expect((await verify(old, oldCode)).errors).toEqual([{ type: 'invalid_code' }]);

  const { id } = (await request('olga@example.com')).result;
  const code = sentCode();
  // Each wrong guess is counted for the account, and the fifth reaches the limit, so even the
  // right code fails afterwards. The expired try above was refused before any counting.
  for (let guess = 0; guess < 5; guess++) await verify(id, 'none');
  expect((await verify(id, code)).errors).toEqual([{ type: 'invalid_code' }]);
});

test.each([
  ['nobody@example.com', undefined, 'user_not_found'],
  ['', undefined, 'user_not_found'],
  ['erna@example.com', 'DEACTIVATED', 'deactivated_membership'],
  ['erna@example.com', 'PENDING', 'pending_join_request'],
  ['erna@example.com', 'REJECTED', 'rejected_membership'],
  ['erna@example.com', 'none', 'no_membership'],
] as const)('"%s" (%s) gets no code: %s', async (address, state, type) => {
  const membership = company.db.Membership.find({ userId: 'erna' })!;
  // 'none' takes the membership away, a state replaces the present one, and undefined leaves
  // erna's as it is, for the rows where no account is found.
  if (state === 'none') company.db.Membership.remove(membership);
  else if (state) company.db.Membership.update(membership, { state });
  expect(await request(address)).toEqual({ result: null, errors: [{ type }] });
  // The refusal has to come before anything is sent, or a code would go out to somebody who cannot
  // enter.
  expect(company.db.Message.list()).toHaveLength(0);
});
