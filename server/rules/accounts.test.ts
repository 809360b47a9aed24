/*
 * Plays logins, sign-ups, join requests and account changes against a sample company, and checks
 * who ends up in whose account. The shared `company` is opened anew before each test, so changed
 * addresses and a moved clock don't carry over. A login takes two steps in order: requestCode
 * opens a session and reads the code from the stored messages, then verify trades both for a token
 * and a list of workspaces. An outsider with a workspace comes from signUp, whose helpers act
 * under that outsider's token. Refusals are compared as lists of error types, and an empty list
 * means success.
 */
import type { PersonName } from '#server/sample/people';
import { ask } from '#server/testing/ask';
import { openSampleCompany } from '#server/testing/sampleCompany';
import { contextForHeader } from './session';

let company: ReturnType<typeof openSampleCompany>;
beforeEach(() => {
  company = openSampleCompany();
});

/**
 * The sample employee has these addresses already, so an update that sends them again changes
 * neither. The permission table below relies on that.
 */
const emma = { email: 'emma@juniperandsalt.example', phoneNumber: '+12075550106' };
const thief = { email: 'thief@mail.example', phoneNumber: '+4915100000000' };

async function requestCode(authenticationValue: string) {
  const authenticationMethod = authenticationValue.includes('@') ? 'EMAIL' : 'PHONE_NUMBER';
  const input = { authenticationMethod, authenticationValue };
  const { result, errors } = await company.change(undefined, 'requestLoginSession', input, 'id');
  // The reply doesn't carry the code, so it is read from the newest code message. After a refused
  // request this may be an older code or undefined, so look at errors first.
  const otpCode = company.server.db.Message.list({ kind: 'code' }).at(-1)?.text;
  return { loginSessionId: result?.id, otpCode, errors };
}

/**
 * Takes the answer of requestCode as it is, so a test can hold one back for later or replace its
 * code with a wrong one.
 */
const verify = ({ loginSessionId, otpCode }: { loginSessionId: string; otpCode?: string }) =>
  company.change(
    undefined,
    'verifyOtp',
    { loginSessionId, otpCode },
    'jwtToken whoami { name } workspaces { id name }',
  );

/**
 * Drops the errors of both steps. A test that needs the reason for a refusal uses enter or calls
 * the steps itself.
 */
const signIn = async (address: string) => (await verify(await requestCode(address))).result;
/** Whom an address lets in, or why it doesn't. */
async function enter(address: string): Promise<string> {
  const asked = await requestCode(address);
  // A refused request ends here with its error type, such as 'user_not_found', and no code is
  // tried. A refusal by verify is not turned into text: reading whoami from an empty result throws
  // and fails the test.
  return asked.errors[0]?.type ?? (await verify(asked)).result.whoami.name;
}
const namesOf = ({ workspaces }: { workspaces: { name: string }[] }) => workspaces.map(({ name }) => name);

/** A stranger with a workspace of their own. */
async function signUp(email = thief.email) {
  const input = { owner: { name: 'Thief', email }, workspace: { name: 'Den', timezone: 'UTC' } };
  const { result } = await company.change(undefined, 'signupWorkspace', input, 'jwtPayload { jwtToken }');
  const { jwtToken } = result.jwtPayload;
  // A function, so that each call reads the state of that moment. The header holds the token, an @
  // and a workspace id, which is left blank here.
  const context = () => contextForHeader(company.server, `Bearer ${jwtToken}@`);
  const change = (name: string, fields: object, selection: string) => {
    // GraphQL wants the type of $input declared in the query text. Taking it from the schema lets
    // this helper call a mutation by name alone.
    const type = company.server.schema.getMutationType()?.getFields()[name]?.args[0]?.type;
    const mutation = `mutation ($input: ${type}) { ${name}(input: $input) { result { ${selection} } } }`;
    return ask(context(), mutation, { input: fields }).then((payload) => payload.result);
  };
  return { jwtToken, context, change };
}

test.each(['createUsers', 'createJoinRequest'])(
  'a stranger who names somebody’s address in %s neither sees nor enters their account',
  async (way) => {
    const { server, idOf } = company;
    // A copy, because an update changes the stored row itself. Without it the last comparison
    // would hold the row against itself and pass whatever had happened.
    const before = { ...server.db.User.get(idOf('employee')) };
    const { context, change } = await signUp();
    const guess = { firstName: 'Guess', email: emma.email };
    if (way === 'createUsers') await change(way, { usersInput: [guess] }, 'id');
    else {
      // No approval is required, so the request makes a member at once and both ways lead to the
      // same state before the checks below.
      const { code } = await change('createJoinCode', { requireApproval: false }, 'code');
      await change(way, { ...guess, joinCode: code, workspaceId: context().workspace?.id }, 'id');
    }
    // The stranger is the first user of the workspace, the added person the second. It is asked
    // again at the end, to see that the real owner's sign-in has filled in nothing.
    const added = async () =>
      (await ask(context(), '{ users { edges { node { id name phoneNumber birthday } } } }')).edges[1].node;
    const { id: userId, ...shown } = await added();
    expect(shown).toEqual({ name: 'Guess', phoneNumber: null, birthday: null });

    // First empties the number, then sets the stranger's own. The answers don't matter here, only
    // where that number leads afterwards.
    for (const phoneNumber of ['', thief.phoneNumber])
      await change('updateUser', { userId, phoneNumber }, 'id');
    const stolen = await signIn(thief.phoneNumber);
    expect(namesOf(stolen)).toEqual(['Den']);
    expect(server.db.User.get(idOf('employee'))).toEqual(before);

    // She herself is offered both, and is in each what it knows of her.
    const own = await signIn(emma.email);
    expect(namesOf(own)).toEqual(['Juniper & Salt', 'Den']);
    // Hides the helper of the same name. The workspace comes from her list whichever token is
    // given, so enter(stolen, 0) joins the stranger's token to the id of Juniper & Salt.
    const enter = ({ jwtToken }: typeof own, index: number) =>
      contextForHeader(server, `Bearer ${jwtToken}@${own.workspaces[index].id}`);
    expect([0, 1].map((index) => enter(own, index).me?.name)).toEqual(['Emma Castillo', 'Guess']);
    expect(enter(stolen, 0).workspace).toBeUndefined();
    expect((await added()).birthday).toBeNull();
  },
);

test('who takes an address before its owner is hired doesn’t get their place', async () => {
  const { server, change, db } = company;
  const { jwtToken } = await signUp('ada@mail.example');
  const { code, workspaceId } = db.JoinCode.list()[0]!;
  // The later email replaces the one from thief, which leaves Bo's address next to the stranger's
  // phone number.
  const asked = { ...thief, email: 'bo@mail.example', firstName: 'Bo', joinCode: code, workspaceId };
  await change(undefined, 'createJoinRequest', asked, 'id');
  const usersInput = ['ada', 'bo'].map((firstName) => ({ firstName, email: `${firstName}@mail.example` }));
  expect((await change('owner', 'createUsers', { usersInput }, 'id')).errors).toEqual([]);
  expect(contextForHeader(server, `Bearer ${jwtToken}@${workspaceId}`).workspace).toBeUndefined();
  // The join request put this number beside Bo's address, yet hiring Bo by that address must not
  // make the number a way in.
  expect((await requestCode(thief.phoneNumber)).errors).toEqual([{ type: 'no_membership' }]);
});

// The columns are who makes the change, whose account it is, the fields sent and whether that is
// allowed. The manager's row with emma's addresses passes because only the last name differs.
test.each<[PersonName, PersonName, object, boolean]>([
  ['manager', 'owner', { email: thief.email }, false],
  ['manager', 'owner', { phoneNumber: '' }, false],
  ['owner', 'employee', { email: thief.email }, false],
  ['owner', 'employee', { phoneNumber: thief.phoneNumber }, false],
  ['owner', 'inTwoWorkspaces', { email: thief.email }, false],
  ['manager', 'employee', { ...emma, lastName: 'Ruiz' }, true],
  ['employee', 'employee', thief, true],
  ['manager', 'withoutEmail', thief, true],
])('%s gives %s %j: %s', async (by, whose, fields, isAllowed) => {
  const userId = company.idOf(whose);
  const before = { ...company.db.User.get(userId) };
  const { errors } = await company.change(by, 'updateUser', { userId, ...fields }, 'id');
  expect(errors).toEqual(isAllowed ? [] : [{ type: 'not_authorized' }]);
  // A refusal has to leave the whole row as it was, not just report an error.
  expect(company.db.User.get(userId)).toMatchObject(isAllowed ? fields : before);
});

test('a number sent back in its new form is no change', async () => {
  const userId = company.db.User.find({ name: 'Jade Nguyen' })?.id;
  // The parts 84 and 912345678 of the first form, put together, give the second.
  for (const phoneNumber of ['VN__84__912345678', '+84912345678']) {
    expect((await company.change('manager', 'updateUser', { userId, phoneNumber }, 'id')).errors).toEqual([]);
  }
});

test('an account that nobody has used yet is open to its managers only, and only until the first sign-in', async () => {
  const { change, db, idOf } = company;
  const usersInput = [{ firstName: 'Ada', email: 'typo@mail.example', roles: ['OWNER'] }];
  const [{ id: userId }] = (await change('owner', 'createUsers', { usersInput }, 'id')).result;
  const give = async (by: PersonName, fields: object) =>
    (await change(by, 'updateUser', { userId, ...fields }, 'id')).errors;
  expect(await give('manager', { phoneNumber: thief.phoneNumber })).toEqual([{ type: 'not_authorized' }]);
  // Asked for before the owner corrects the address, and tried after. A code sent to the mistyped
  // address must not open the account once it has moved on.
  const early = await requestCode('typo@mail.example');
  expect(await give('owner', { email: 'ada@mail.example' })).toEqual([]);
  expect((await verify(early)).errors).toEqual([{ type: 'invalid_code' }]);
  await signIn('ada@mail.example');
  expect(await give('owner', { phoneNumber: thief.phoneNumber })).toEqual([{ type: 'not_authorized' }]);

  // Walter has no address, but once he has signed in by phone no newcomer can say they are him.
  await signIn('+12075550115');
  const { code: joinCode, workspaceId } = db.JoinCode.list()[0]!;
  // Names the existing account by its id and brings a new email and number, which would take it
  // over if the claim were accepted.
  const claim = { ...thief, firstName: 'Walter', joinCode, workspaceId, userId: idOf('withoutEmail') };
  expect((await change(undefined, 'createJoinRequest', claim, 'id')).errors).toEqual([
    { type: 'record_not_found' },
  ]);
});

test('wrong codes are counted for the person, whatever code and address they were meant for', async () => {
  // A valid code kept unused. It is refused after the wrong attempts, so the limit also covers
  // codes requested earlier.
  const spare = await requestCode(emma.email);
  // Five wrong tries that switch between email and phone. A count kept per address would stand at
  // three and two, and one kept per code at one.
  for (const address of [emma.email, emma.phoneNumber, emma.email, emma.phoneNumber, emma.email]) {
    await verify({ ...(await requestCode(address)), otpCode: 'none' });
  }
  expect((await verify(spare)).errors).toEqual([{ type: 'invalid_code' }]);
  expect((await requestCode(emma.email)).errors).toEqual([{ type: 'too_many_attempts' }]);
  expect(await signIn('helen@juniperandsalt.example')).not.toBeNull();
  company.server.clock.advance(31);
  expect(await signIn(emma.email)).not.toBeNull();
});

test('a slip in one’s own address locks nobody out', async () => {
  const move = (email: string) =>
    company.change('employee', 'updateUser', { userId: company.idOf('employee'), email }, 'email');
  await move('emma@sli.pp');
  // Nobody has signed in with the new address yet, so the former one still works.
  expect(await enter(emma.email)).toBe('Emma Castillo');
  expect((await move(emma.email)).result.email).toBe(emma.email);
  await move('emma@new.example');
  // This sign-in proves the new address and ends the former one, so it has to come before the next
  // check.
  expect(await enter('emma@new.example')).toBe('Emma Castillo');
  expect(await enter(emma.email)).toBe('user_not_found');
});

test('nobody else gets an address that its owner may still need', async () => {
  const { change, db, idOf } = company;
  const userId = idOf('employee');
  await change('employee', 'updateUser', { userId, email: 'emma@sli.pp' }, 'id');
  const usersInput = [{ firstName: 'Emma', email: emma.email }];
  const add = async () => (await change('owner', 'createUsers', { usersInput }, 'id')).errors;
  const { code: joinCode, workspaceId } = db.JoinCode.list()[0]!;
  const asked = { ...usersInput[0], joinCode, workspaceId };
  const join = async () => (await change(undefined, 'createJoinRequest', asked, 'id')).errors;
  expect([await add(), await join()]).toEqual([[{ type: 'taken' }], [{ type: 'already_joined' }]]);
  // Also while she is away.
  await change('owner', 'archiveMember', { userId }, '');
  expect([await add(), await join()]).toEqual([[{ type: 'taken' }], [{ type: 'already_joined' }]]);
  await change('owner', 'unarchiveMember', { userId }, '');
  expect(await enter(emma.email)).toBe('Emma Castillo');
  // Once the new one works, the former one is free.
  expect(await enter('emma@sli.pp')).toBe('Emma Castillo');
  expect(await add()).toEqual([]);
  // The name tells the accounts apart: 'Emma' is the one just added, 'Emma Castillo' the employee
  // who had the address before.
  expect(await enter(emma.email)).toBe('Emma');
});

test.each(['shiftPlanner', 'newOwner'] as const)(
  'a number that the manager shares with the %s signs nobody in as the other',
  async (name) => {
    const { db, idOf } = company;
    const [one, other] = [db.User.get(idOf('manager'))!, db.User.get(idOf(name))!];
    // Written straight to the database, past the rules of updateUser, to get two people with one
    // number.
    db.User.update(other, { phoneNumber: one.phoneNumber });
    expect(await enter(one.phoneNumber!)).toBe('taken');
    expect(await enter(other.email!)).toBe(other.name);
  },
);
