/*
 * Checks how people are found, hired, changed and let in, with a sample company as the stage.
 * Requests go through ask() and change() under the name of a role, or with undefined for somebody
 * who isn't signed in, and change() gives both the result and the errors. Many tests then look
 * into the database, where db holds the rows of the company and server.db those of the whole
 * server. Joining takes several steps that build on each other: a code, a request that waits, and
 * an owner's answer by a button in a chat message.
 */
import { addMinutes } from '#server/core';
import { openSampleCompany } from '#server/testing/sampleCompany';

let company: ReturnType<typeof openSampleCompany>;
// Each test changes people and roles, so each one gets a company of its own.
beforeEach(() => {
  company = openSampleCompany();
});

const namesOf = (connection: { edges: { node: { name: string } }[] }) =>
  connection.edges.map(({ node }) => node.name);

test('people are found by what a filter asks for', async () => {
  const { ask, db } = company;
  const harbour = db.Schedule.find({ name: 'Harbour Street' })?.id;
  // Asks for up to 100 people, so that a name is missing because of the filter and not because of
  // the page size.
  const find = async (filter: string) =>
    namesOf(await ask('owner', `{ users(filter: {${filter}}, first: 100) { edges { node { name } } } }`));
  expect(await find('')).toContain('Emma Castillo');
  expect(await find('')).not.toContain('Paul Novak');
  expect(await find('')).not.toContain('Ruth Alvarez');
  expect(await find('userStates: [DEACTIVATED]')).toEqual(['Paul Novak']);
  expect(await find('userDataStates: [EMAIL_MISSING]')).toEqual(['Walter Quinn']);
  // The keyword is compared without the spaces around it and without regard to capitals.
  expect(await find('keyword: " GRANT "')).toEqual(['Felix Grant', 'Olivia Grant']);
  // Conditions narrow each other: of the two people found by this keyword, only one is in the
  // schedule.
  expect(await find(`scheduleIds: ["${harbour}"], keyword: "grant"`)).toEqual(['Felix Grant']);
  // An empty list of schedules finds nobody. It isn't the same as leaving the condition out, which
  // finds people in the first query above.
  expect(await find('scheduleIds: []')).toEqual([]);
  // The result keeps the order of the member list, not that of the alternatives, which name these
  // two the other way round.
  expect(await find('_or: [{keyword: "Emma"}, {keyword: "Helen"}]')).toEqual([
    'Helen Marsh',
    'Emma Castillo',
  ]);
});

test('only who manages members adds them, and only to their schedules', async () => {
  const { change, db, ask } = company;
  const kiosk = db.Schedule.find({ name: 'Airport Kiosk' })?.id;
  const input = { usersInput: [{ firstName: 'Ada', lastName: 'King', email: '' }] };
  expect(await change('shiftPlanner', 'createUsers', input, 'id')).toMatchObject({
    result: null,
    errors: [{ type: 'not_authorized' }],
  });
  // The kiosk isn't among the schedules of this manager, so being allowed to add members isn't
  // enough here.
  const abroad = { usersInput: [{ ...input.usersInput[0], scheduleIds: [kiosk] }] };
  expect((await change('manager', 'createUsers', abroad, 'id')).errors).toEqual([{ type: 'not_authorized' }]);
  // The address is in use with a small first letter, so this also shows that capitals don't make
  // it a new one.
  const taken = { usersInput: [{ firstName: 'Emma', email: 'Emma@juniperandsalt.example' }] };
  expect((await change('owner', 'createUsers', taken, 'id')).errors).toEqual([{ type: 'taken' }]);

  // No schedule was sent, so the newcomer lands in the one that the manager looks after. The empty
  // address is accepted and leaves the member marked as lacking one.
  const { result } = await change('manager', 'createUsers', input, 'id name dataState schedules { name }');
  expect(result).toMatchObject([
    { name: 'Ada King', dataState: 'EMAIL_MISSING', schedules: [{ name: 'Harbour Street' }] },
  ]);
  const page = await ask('owner', '{ users(first: 100) { edges { node { name } } } }');
  expect(namesOf(page).at(-1)).toBe('Ada King');
});

test('a recommended position becomes one of the workspace when somebody chooses it', async () => {
  const { change, db, ask } = company;
  const { seedGroups } = await ask(
    'manager',
    '{ groups(filter: { seed: true }) { seedGroups { id name } } }',
  );
  const [{ id, name }] = seedGroups;
  // Hires somebody with the id of the recommendation, as a form would send it, and not with that
  // of a group in the workspace.
  const hire = async (firstName: string) => {
    const usersInput = [{ firstName, email: '', groupIds: [id] }];
    return (await change('manager', 'createUsers', { usersInput }, 'id groups { name }')).result;
  };
  expect(await hire('Ada')).toMatchObject([{ groups: [{ name }] }]);
  expect(await hire('Bo')).toMatchObject([{ groups: [{ name }] }]);
  // The second hire has to find the group that the first one made. Otherwise each use of the
  // recommendation would add another group of the same name.
  expect(db.Group.list({ name })).toHaveLength(1);

  // Deleted while the form of the next one was open.
  const group = db.Group.find({ name })!;
  await change('manager', 'destroyGroup', { groupId: group.id }, 'id');
  // The id now points at nothing. The person is still added, just without a position, so an
  // outdated form doesn't fail.
  const usersInput = [{ firstName: 'Cy', email: '', groupIds: [group.id] }];
  expect((await change('manager', 'createUsers', { usersInput }, 'groups { name }')).result).toEqual([
    { groups: [] },
  ]);
});

test('a kiosk code is shown to its owner and to who manages them', async () => {
  const { ask, idOf } = company;
  const seenBy = async (name: 'employee' | 'manager' | 'shiftPlanner' | 'kioskManager' | 'contractor') =>
    (await ask(name, `{ user(id: "${idOf('employee')}") { kioskPinCode } }`)).kioskPinCode;
  expect(await seenBy('employee')).toMatch(/^\d{4}$/);
  expect(await seenBy('manager')).toMatch(/^\d{4}$/);
  expect(await seenBy('shiftPlanner')).toMatch(/^\d{4}$/);
  // Who may see the member but not the code gets null instead of an error, so the rest of a query
  // would still be answered.
  expect(await seenBy('kioskManager')).toBeNull();
  expect(await seenBy('contractor')).toBeNull();
});

test('a profile changes only where something was sent, and positions only by who may', async () => {
  const { change, idOf, db } = company;
  const userId = idOf('employee');
  // These are sent back unchanged below. Positions that stay the same need no right to change
  // them, so the employee can save the whole form.
  const held = db.Group.list(({ userIds }) => userIds.includes(userId)).map(({ id }) => id);
  const selection = 'name email phoneNumber avatarUrl groups { name }';
  const { result } = await change(
    'employee',
    'updateUser',
    { userId, lastName: 'Ruiz', phoneNumber: '', groupIds: held },
    selection,
  );
  // Only the last name was sent, so the first name and the address stay. An empty phone number is
  // a value too: it clears the number and is stored as null.
  expect(result).toMatchObject({
    name: 'Emma Ruiz',
    email: 'emma@juniperandsalt.example',
    phoneNumber: null,
  });
  expect(result.avatarUrl).toMatch(/^http.*emma\.png$/);
  // Drops one of the two positions that the employee holds. This is a real change, so it is
  // refused to the employee and allowed to the manager.
  const fewer = { userId, groupIds: held.slice(1) };
  expect((await change('employee', 'updateUser', fewer, 'id')).errors).toEqual([{ type: 'not_authorized' }]);
  expect((await change('manager', 'updateUser', fewer, selection)).result.groups).toHaveLength(1);
  expect((await change('contractor', 'updateUser', { userId, firstName: 'X' }, 'id')).errors).toEqual([
    { type: 'not_authorized' },
  ]);
});

test('managers keep their rights when the holders of the role are saved again, and an owner always remains', async () => {
  const { change, db, idOf, ask } = company;
  const roleId = db.Role.find({ code: 'SCHEDULE_MANAGER' })?.id;
  const harbour = db.Schedule.find({ name: 'Harbour Street' })?.id;
  // Leaves out manageMembers, as a form would that only knows the schedules. The right has to be
  // kept from what is stored for each holder, or saving the role would take it away from the
  // manager.
  const managingSchedules = [{ scheduleId: harbour }];
  const users = ['manager', 'shiftPlanner'] as const;
  await change(
    'owner',
    'updateRole',
    { roleId, users: users.map((name) => ({ id: idOf(name), metaData: { managingSchedules } })) },
    'id',
  );
  const abilities =
    '{ abilities { rolesUsers { metaData { managingSchedules { scheduleId manageMembers } } } } }';
  // Lists the rights of one caller over all their roles. A role without metaData adds nothing, so
  // somebody who manages no schedule gets an empty list.
  const rightsOf = async (name: 'manager' | 'shiftPlanner' | 'kioskManager') =>
    (await ask(name, abilities)).rolesUsers.flatMap(
      (held: { metaData?: { managingSchedules: object[] } }) => held.metaData?.managingSchedules ?? [],
    );
  // The same input was sent for both, yet one may manage members and the other may not, so the
  // value does come from the record of each.
  expect(await rightsOf('manager')).toEqual([{ scheduleId: harbour, manageMembers: true }]);
  expect(await rightsOf('shiftPlanner')).toEqual([{ scheduleId: harbour, manageMembers: false }]);
  expect(await rightsOf('kioskManager')).toEqual([]);

  const owners = db.Role.find({ code: 'OWNER' })?.id;
  // Saving the role with no users would leave a workspace that nobody owns.
  expect((await change('owner', 'updateRole', { roleId: owners, users: [] }, 'id')).errors).toEqual([
    { type: 'invalid_action' },
  ]);
  expect(db.RolesUser.list({ roleId: owners })).toHaveLength(1);
});

test('sample data comes once and goes without a trace, and the owner’s own shift stays', async () => {
  const { change, db, server } = company;
  // What was sent has left the server.
  const sizes = () =>
    [...server.store.tables].flatMap(([type, { size }]) =>
      size > 0 && type !== 'Message' ? [[type, size]] : [],
    );
  // The company starts with sample data, which has to go before the first count.
  await change('owner', 'destroyWorkspaceSampleData', {});
  expect(db.User.find({ name: 'Alex Rivers' })).toBeUndefined();
  // Added before the count, so it belongs to what has to be there at the end.
  db.LeaveCategory.add({ name: 'Vacation', paidLeave: true, unpaidLeave: true, enabled: true });
  const before = sizes();
  // The second call mustn't add anything: five sample members are expected below, not ten.
  for (let times = 0; times < 2; times += 1) await change('owner', 'createWorkspaceSampleData', {});
  for (const type of ['Shift', 'Timesheet', 'Availability', 'LeaveRequest'] as const) {
    expect(db[type].list().length).toBeGreaterThan(1);
  }
  expect(db.Membership.list({ sampleUser: true })).toHaveLength(5);
  const assigneeId = db.Membership.find({ sampleUser: true })!.userId;
  const { scheduleId, timezone } = db.Shift.find({ assigneeId })!;
  // A shift that the owner plans for a sample person, far from the dates of the sample data. It is
  // the owner's own work, although its assignee will go.
  const times = { startTime: '2040-01-02T09:00:00.000Z', endTime: '2040-01-02T17:00:00.000Z', timezone };
  const own = await change(
    'owner',
    'createShift',
    { ...times, breakDuration: 0, scheduleId, assigneeId },
    'id',
  );
  await change('owner', 'destroyWorkspaceSampleData', {});
  // The shift survives without an assignee and becomes a draft again, because nobody is left to
  // work it.
  expect(db.Shift.get(own.result.id)).toMatchObject({ ...times, assigneeId: null, state: 'DRAFT' });
  // The owner's shift is the one wanted difference from the first count, so it goes before the two
  // are compared.
  db.Shift.remove(own.result.id);
  expect(sizes()).toEqual(before);
  expect(server.db.Workspace.find({ name: 'Juniper & Salt' })?.settings.hasSampleData).toBe(false);
});

test('a newcomer joins by code: at once, or when an owner says yes', async () => {
  const { change, db, server, ask } = company;
  const { code } = (await change('owner', 'createJoinCode', { requireApproval: true }, 'code')).result;
  expect((await change(undefined, 'verifyJoinCode', { code: '1' }, 'workspaceId')).errors).toEqual([
    { type: 'invalid_code' },
  ]);
  const { result } = await change(undefined, 'verifyJoinCode', { code }, 'workspaceId users { id name }');
  // The code also tells which members have no address yet, so that newcomers can say which of them
  // they are.
  expect(result.users).toMatchObject([{ name: 'Walter Quinn' }]);
  const input = {
    workspaceId: result.workspaceId,
    joinCode: code,
    firstName: 'Walt',
    email: 'walter@mail.example',
    userId: result.users[0].id,
  };
  expect(await change(undefined, 'createJoinRequest', input, 'state')).toMatchObject({
    result: { state: 'PENDING' },
  });
  // A second request while the first one waits would show the owner two buttons for one person.
  expect((await change(undefined, 'createJoinRequest', input, 'state')).errors).toEqual([
    { type: 'already_requested_to_join' },
  ]);

  const members = await ask('owner', '{ channelsMembers { chatChannel { id channelType } } }');
  const inbox = members.find(
    ({ chatChannel }: { chatChannel: { channelType: string } }) => chatChannel.channelType === 'INBOX',
  ).chatChannel.id;
  const [{ node }] = (
    await ask('owner', `{ messages(channelId: "${inbox}", first: 1) { edges { node { id blocks } } } }`)
  ).edges;
  // The value of the button in the last block ties the answer to the request, and messageAction
  // has to get it back unchanged.
  const value = node.blocks.at(-1).elements[0].value;
  const action = { messageId: node.id, actionId: 'approve_join_request', value };
  expect((await change('owner', 'messageAction', action, 'message')).result.message).toBe(
    'Walt is now a member',
  );
  const { edges } = await ask(
    'owner',
    `{ messages(channelId: "${inbox}") { edges { node { user { id } } } } }`,
  );
  // The newest message now belongs to the member that the newcomer was merged into, and no longer
  // to the user who stood in while the request was waiting.
  expect(edges[0].node.user.id).toBe(input.userId);
  // The member who had no address has one now, and nobody is there twice.
  expect(server.db.User.list(({ email }) => email === 'walter@mail.example')).toMatchObject([
    { name: 'Walt' },
  ]);
  expect(db.Membership.list({ userId: result.users[0].id })).toMatchObject([{ state: 'ACTIVE' }]);
  expect(server.db.Message.list({ kind: 'email', to: input.email })).toMatchObject([
    { subject: 'Your request to join Juniper & Salt has been approved' },
  ]);
});

/** An owner's answer to somebody who asks to join, by a button of the notification. Gives its errors. */
async function decide(answer: 'approve' | 'reject', value: string) {
  const { change, db } = company;
  // Finds the notification by the id of the request inside its blocks. The ! means that the
  // request must have been announced before it can be decided.
  const message = db.ChatMessage.find(({ blocks }) => JSON.stringify(blocks ?? []).includes(value))!;
  const action = { messageId: message.id, actionId: `${answer}_join_request`, value };
  return (await change('owner', 'messageAction', action, 'message')).errors;
}

test('of two who ask to be the same member one is let in as them, and the other can ask again', async () => {
  const { change, db, idOf } = company;
  const { result: code } = await change('owner', 'createJoinCode', { requireApproval: true }, 'id code');
  const { workspaceId } = db.JoinCode.get(code.id)!;
  const ask = async (email: string, userId?: string): Promise<string> => {
    const input = { firstName: 'Walt', joinCode: code.code, workspaceId, email, userId };
    return (await change(undefined, 'createJoinRequest', input, 'id')).result.id;
  };
  const userId = idOf('withoutEmail');
  const first = await ask('walt@work.example', userId);
  // Two requests may claim the same member as long as neither is decided.
  const second = await ask('walt@home.example', userId);
  expect(await decide('approve', first)).toEqual([]);
  // The member has an address by now, so the second claim finds nobody to become. It stays
  // undecided, which is why it can still be rejected below.
  expect(await decide('approve', second)).toEqual([{ type: 'record_not_found' }]);
  expect(await decide('reject', second)).toEqual([]);
  // Asked again without a claim, the same address comes in as a new member.
  expect(await decide('approve', await ask('walt@home.example'))).toEqual([]);
  // Users of this name without a membership are skipped; only who really got in counts.
  const names = db.User.list({ name: 'Walt' }).filter(({ id }) => db.Membership.find({ userId: id }));
  expect(names.map(({ id, email }) => [id === userId, email])).toEqual([
    [true, 'walt@work.example'],
    [false, 'walt@home.example'],
  ]);
});

test.each([
  ['the same number', '+4915112345678', '+4915112345678'],
  ['another number, which may be somebody else’s', '+4915187654321', null],
])('who waits is let in by asking again without approval, with %s', async (_, again, kept) => {
  const { change, db } = company;
  const { result: code } = await change('owner', 'createJoinCode', { requireApproval: true }, 'id code');
  const { workspaceId } = db.JoinCode.get(code.id)!;
  const input = { firstName: 'Ada', email: 'ada@mail.example', joinCode: code.code, workspaceId };
  const join = (phoneNumber: string) =>
    change(undefined, 'createJoinRequest', { ...input, phoneNumber }, 'id');
  // Goes from memberships to users, so a second membership for the same address would show up as a
  // second pair.
  const members = () =>
    db.Membership.list().flatMap(({ userId, state }) => {
      const user = db.User.get(userId);
      return user?.email === input.email ? [[state, user.phoneNumber]] : [];
    });
  await join('+4915112345678');
  // The code stays the same and only stops asking for approval. The request that already waits
  // isn't let in by this alone.
  await change('owner', 'updateJoinCode', { joinCodeId: code.id, requireApproval: false }, 'id');
  expect(members()).toEqual([['PENDING', '+4915112345678']]);
  await join(again);
  // Asking again turns the waiting membership into an active one instead of adding another. A
  // number that differs from the first is dropped and not stored, since nothing shows whose it is.
  expect(members()).toEqual([['ACTIVE', kept]]);
});

// A late "Reject" only ends a membership that still waits. Somebody whom the owner has added in
// the meantime stays active, and the button gives no error either way.
test.each([
  ['still waits', 'REJECTED'],
  ['was added by hand meanwhile', 'ACTIVE'],
])('after "Reject", a newcomer who %s is %s', async (_, state) => {
  const { change, db } = company;
  const request = db.JoinRequest.find({ state: 'PENDING' })!;
  const { firstName, email } = db.User.get(request.userId)!;
  if (state === 'ACTIVE') await change('owner', 'createUsers', { usersInput: [{ firstName, email }] }, 'id');
  expect(await decide('reject', request.id)).toEqual([]);
  expect(db.Membership.list({ userId: request.userId })).toMatchObject([{ state }]);
});

test('the address of somebody who only asked to join can be given to the member who they are', async () => {
  const { change, db, idOf } = company;
  const request = db.JoinRequest.find({ state: 'PENDING' })!;
  const { email } = db.User.get(request.userId)!;
  const userId = idOf('withoutEmail');
  // The address is held by a user who only waits, so it doesn't count as taken.
  expect((await change('owner', 'updateUser', { userId, email }, 'id')).errors).toEqual([]);
  expect(await decide('approve', request.id)).toEqual([]);
  // The approval afterwards has to meet the member who now has the address. Two holders would mean
  // that the same person is in the company twice.
  const holders = db.Membership.list().filter((each) => db.User.get(each.userId)?.email === email);
  expect(holders).toMatchObject([{ userId, state: 'ACTIVE' }]);
});

test('signing up opens a workspace that is ready to use', async () => {
  const { change, server } = company;
  const input = {
    owner: { name: 'Mia Berg', email: 'mia@berg.example', phoneNumber: '+4915112345678' },
    workspace: { name: 'Berg & Sohn', timezone: 'Europe/Berlin', industry: 'RETAIL', size: 'LESS_THAN_TEN' },
    platform: 'MOBILE',
  };
  const selection = `jwtPayload { jwtToken whoami { id name roles { code } } }
    workspace { id metadata settings { hasSampleData } }`;
  const { result } = await change(undefined, 'signupWorkspace', input, selection);
  expect(result).toMatchObject({
    jwtPayload: { whoami: { name: 'Mia Berg', roles: [{ code: 'OWNER' }] } },
    workspace: { metadata: null, settings: { hasSampleData: false } },
  });
  // Opens the database of the new workspace, as the one above belongs to the sample company.
  const { db } = server.in(result.workspace.id);
  // The new workspace already has a default schedule, positions and kinds of leave, so people can
  // be added and shifts planned without any setup.
  expect(db.Schedule.list()).toMatchObject([{ default: true }]);
  expect(db.Group.list().length).toBeGreaterThan(2);
  expect(db.LeaveCategory.list({ enabled: true }).length).toBeGreaterThan(1);
  // Both clashes are reported at once, so the form can mark both fields.
  expect((await change(undefined, 'signupWorkspace', input, selection)).errors).toEqual([
    { type: 'email_already_exists' },
    { type: 'phone_number_already_exists' },
  ]);
});

test('everybody gets the e-mails that they want', async () => {
  const { change, db, idOf, server } = company;
  const scheduleId = db.Schedule.find({ name: 'Harbour Street' })?.id;
  const subjects = () => server.db.Message.list({ kind: 'email' }).map(({ to, subject }) => [to, subject]);
  // Turns off only the e-mail about new shifts. The reminder before a shift is another wish and
  // still has to arrive.
  const wishes = { userId: idOf('employee'), emailSchedulePosted: false };
  await change('employee', 'updateMembershipSettings', wishes, 'id');
  // Starts 90 minutes from now, so no reminder is due when the shifts are published.
  const startTime = addMinutes(server.store.now(), 90);
  const times = { startTime, endTime: addMinutes(startTime, 300), timezone: 'UTC', breakDuration: 0 };
  const shiftIds = [];
  for (const name of ['employee', 'shiftPlanner'] as const) {
    const input = { ...times, scheduleId, assigneeId: idOf(name) };
    shiftIds.push((await change('owner', 'createShift', input, 'id')).result.id);
  }
  await change('owner', 'publishShifts', { shiftIds, publishShiftType: 'NOTIFY_ONLY' }, 'id');
  const posted = ['sofia@juniperandsalt.example', 'You have a new shift'];
  // Two shifts were published, but the employee didn't want this e-mail, so there is just one.
  expect(subjects()).toEqual([posted]);
  // Leaves 45 minutes until the start. keepUp() then sends what has become due, and both people
  // get their reminder.
  server.clock.advance(45);
  server.keepUp();
  expect(subjects()).toEqual([
    posted,
    ['emma@juniperandsalt.example', 'Your shift is about to start'],
    ['sofia@juniperandsalt.example', 'Your shift is about to start'],
  ]);
});
