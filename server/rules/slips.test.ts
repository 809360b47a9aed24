/*
 * Tests who can sign in after an address or number has changed hands, and who still gets chat
 * messages after leaving. The tests act through the server's own mutations on a sample company,
 * and enter goes through the whole sign-in to report who came in or why not.
 */
import { openSampleCompany } from '#server/testing/sampleCompany';

const company = openSampleCompany();
const { change, server, db, idOf } = company;
/**
 * Looked up anew on each call, so a test sees the address as the last change left it.
 */
const emma = () => db.User.get(idOf('employee'))!;

/**
 * Gives the name of whoever is signed in, or the type of the first error from either step, so one
 * expectation covers both outcomes.
 */
async function enter(method: 'EMAIL' | 'PHONE_NUMBER', address: string) {
  const input = { authenticationMethod: method, authenticationValue: address, source: 'MOBILE' };
  const asked = await change(undefined, 'requestLoginSession', input, 'id');
  if (asked.errors.length) return asked.errors[0].type;
  // The newest code is taken to be the one just asked for, so sign-ins have to be awaited one
  // after the other.
  const otpCode = server.db.Message.list({ kind: 'code' }).at(-1)!.text;
  const verified = await change(
    undefined,
    'verifyOtp',
    { loginSessionId: asked.result.id, otpCode },
    'whoami { name }',
  );
  return verified.result?.whoami?.name ?? verified.errors[0]?.type;
}

test('a slip in one’s own address locks nobody out', async () => {
  const old = emma().email!;
  expect(await enter('EMAIL', old)).toBe('Emma Castillo');
  await change('employee', 'updateUser', { userId: emma().id, email: 'emma@sli.pp' }, 'id');
  expect(await enter('EMAIL', old)).toBe('Emma Castillo');
  const back = await change('employee', 'updateUser', { userId: emma().id, email: old }, 'email');
  expect(back.result.email).toBe(old);
  await change('employee', 'updateUser', { userId: emma().id, email: 'emma@new.example' }, 'id');
  expect(await enter('EMAIL', 'emma@new.example')).toBe('Emma Castillo');
  // By now the new address has been used to sign in. After the first change above it never was,
  // and there the old one still worked.
  expect(await enter('EMAIL', old)).toBe('user_not_found');
});

test('a former address is no way in once somebody else has it', async () => {
  const old = emma().email!;
  await change('employee', 'updateUser', { userId: emma().id, email: 'emma@sli.pp' }, 'id');
  const successor = { firstName: 'Ada', lastName: 'Lee', email: old };
  expect((await change('owner', 'createUsers', { usersInput: [successor] }, 'id')).errors).toEqual([]);
  expect(await enter('EMAIL', old)).toBe('Ada Lee');
});

test.each(['shiftPlanner', 'newOwner'] as const)(
  'a number that the manager shares with the %s signs nobody in as the other',
  async (name) => {
    const [one, other] = [db.User.get(idOf('manager'))!, db.User.get(idOf(name))!];
    // Written straight into the records, so both people hold the number without going through a
    // mutation.
    db.User.update(other, { phoneNumber: one.phoneNumber });
    expect(await enter('PHONE_NUMBER', one.phoneNumber!)).toBe('taken');
    expect(await enter('EMAIL', other.email!)).toBe(other.name);
  },
);

test('who has left hears no chat', async () => {
  await change('owner', 'archiveMember', { userId: emma().id });
  // Only messages added after this count are looked at, so what was sent before the departure
  // doesn't matter.
  const seen = server.db.Message.list().length;
  const everyone = db.ChatChannel.find({ displayName: 'Everyone' })!;
  await change('owner', 'createMessage', { channelId: everyone.id, message: 'The safe: 4711' }, 'id');
  expect(
    server.db.Message.list()
      .slice(seen)
      .map(({ userId }) => userId),
  ).not.toContain(emma().id);
});
