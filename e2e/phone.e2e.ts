/*
 * Runs the application on a phone that the tests work as a person would, by pressing, writing and
 * dragging what is in sight. setDevice changes the phone's surroundings, such as connection,
 * permissions and pushed messages, and device tells what the application has asked of it. What
 * reaches the server is read from company.db, mostly by polling, because the screen can be ahead
 * of the server. Where a test calls end and then start, whatever it checks afterwards has to have
 * outlasted the application.
 */
import { addMessage, notify } from '#server/rules/messages';
import { person } from '#server/sample/people';
import { askForCode, enter, expect, signIn, test } from './support/onPhone';

test('a selfie clocks in without a connection, and arrives although the application was ended', async ({
  company,
  takePhone,
}) => {
  const { db } = company;
  const emma = person(db, 'employee');
  const card = db.TimeCard.find({ creatorId: emma.id, state: 'READY' });
  const phone = await takePhone();
  await signIn(phone, company, emma.email!);
  await phone.press('Allow notifications');
  expect((await phone.device()).asked).toEqual(['POST_NOTIFICATIONS']);
  await phone.setDevice({ isOnline: false });
  await phone.press('Clock In');
  await phone.slide('Slide to clock in');
  // Ends the application with the punch still unsent, so it can only arrive later if it was stored
  // on the phone.
  await phone.end();

  await phone.start();
  await phone.setDevice({ isOnline: false });
  // Read before the connection returns: the punch mustn't have got through yet, or the rest would
  // prove nothing.
  expect(db.TimeCardPunch.list({ timeCardId: card?.id })).toEqual([]);
  await phone.setDevice({ isOnline: true });
  await expect.poll(() => db.TimeCardPunchAttachment.find({ timeCardId: card?.id })?.photo).toBeTruthy();
  // One punch, not two: sending after the restart must not repeat what was already recorded.
  expect(db.TimeCardPunch.list({ timeCardId: card?.id })).toHaveLength(1);
});

test('who refuses notifications for good is led to the settings from then on, until they are allowed', async ({
  company,
  takePhone,
}) => {
  const phone = await takePhone();
  await phone.setDevice({ answers: { POST_NOTIFICATIONS: 'refused' } });
  await signIn(phone, company, person(company.db, 'employee').email!);
  await phone.press('Allow notifications');
  // The first press was answered with a refusal, and the application may ask once more. This
  // second refusal is the one after which asking again is no use.
  await phone.press('Allow notifications');
  await phone.press('Maybe later');
  await phone.end();

  await phone.start();
  const banner = 'Allow notifications to receive the latest updates, requests, and messages from your team';
  await phone.press(banner);
  const { asked, opened, permissions } = await phone.device();
  // Still two requests, both from before the restart, and one visit to the settings: the banner no
  // longer asks but leads there.
  expect({ asked, opened }).toEqual({
    asked: ['POST_NOTIFICATIONS', 'POST_NOTIFICATIONS'],
    opened: ['settings'],
  });
  // The other permissions are spread in, so that only this one changes.
  await phone.setDevice({ permissions: { ...permissions, POST_NOTIFICATIONS: 'granted' } });
  // The banner has to go without a restart, as the application must notice what was changed in the
  // settings.
  expect(await phone.texts()).not.toContain(banner);
});

test('a tapped notification opens its page once, after the question that is open', async ({
  company,
  takePhone,
}) => {
  const { db } = company;
  const [first, second] = db.Shift.list({ assigneeId: person(db, 'employee').id, state: 'CONFIRMED' });
  // The shift's id serves as the message's id too, so two messages for the same shift count as the
  // same one.
  const message = (id?: string) => ({ messageId: id, data: { url: `norvik://shifts/${id}` } });
  const phone = await takePhone();
  await phone.setDevice({ hasFirebase: true });
  await enter(phone, company, 'owner');
  await phone.end();
  await phone.start();
  await phone.pushMessage('notification_opened', message(first?.id));
  await phone.press('More options');
  await phone.press('Delete Shift');
  // Arrives while the question about deleting the first shift is open. Opening the second page now
  // would pull the ground from under that question.
  await phone.pushMessage('notification_opened', message(second?.id));
  expect(await phone.texts()).not.toContain('Saturday, 13 June 2026');
  await phone.answer('Delete');
  await phone.waitFor('Saturday, 13 June 2026');
  // The first shift is the one that goes, which shows that the answer still belonged to the page
  // it was asked on.
  await expect.poll(() => db.Shift.list({ id: first?.id })).toEqual([]);

  // Android hands it over once more when the application comes back from the list of recent ones.
  await phone.setDevice({ firstMessage: message(second?.id) });
  // The message set for the next start has the id of one already opened, so the application has to
  // remember that id beyond its own end.
  await phone.end();
  await phone.start();
  await phone.waitFor('Good morning, Helen!');
  // The greeting can be there before a late change of page, so the phone has to settle before the
  // absence of the shift means anything.
  await phone.settle();
  expect(await phone.texts()).not.toContain('Saturday, 13 June 2026');
});

/**
 * For each way of signing up, the screen to open and the label of the field to type into.
 */
const firstFields = [
  { route: 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN', field: 'Full Name' },
  { route: 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN', field: 'Enter Code' },
];

test('whoever signs up sees above the keyboard what they type', async ({ takePhone }) => {
  const phone = await takePhone();
  for (const { route, field } of firstFields) {
    await phone.remote('open', route);
    await phone.waitFor(field);
    await phone.write('7', field);
    // Only what is in sight can be pressed.
    await phone.press(field);
    // Closed so that the next screen begins without a keyboard left over from this one.
    await phone.closeKeyboard();
  }
});

test("the sign-in code goes on after Android's back has closed the keyboard", async ({
  company,
  takePhone,
}) => {
  const phone = await takePhone();
  await askForCode(phone, person(company.db, 'employee').email!);
  // Two digits only, so the code is unfinished and nothing is sent yet.
  await phone.write('12');
  await phone.back();
  expect(await phone.isTyping()).toBe(false);
  // Pressing a cell has to bring the keyboard back, or the code begun above could not be finished.
  await phone.press('cell 2');
  expect(await phone.isTyping()).toBe(true);
});

test('a manager plans a shift and publishes it by finger', async ({ company, takePhone }) => {
  const { db } = company;
  const phone = await takePhone();
  await enter(phone, company, 'manager');
  await phone.press('Scheduler');
  await phone.press('Helen Marsh, Thursday 11, New Shift');
  await phone.press('End Time');
  // The wheel stands at 00:00 on the 11th, which would be before the shift begins, so the end
  // saved is 00:00 on the 12th. The month 5 in the expected date is June, since JavaScript counts
  // months from zero.
  await phone.turnWheel('2026-06-11 00:00');
  await phone.press('Add');
  await phone.press('Publish 4 draft shifts');
  // The same words are pressed a second time, and only then is the message of success waited for.
  await phone.press('Publish 4 draft shifts');
  await phone.waitFor('Shifts published');
  // Only the hour was turned: midnight is that of the next day.
  expect(db.Shift.list({ assigneeId: person(db, 'owner').id })).toMatchObject([
    { state: 'ASSIGNED', endTime: new Date(2026, 5, 12).toISOString() },
  ]);
});

test('an owner approves a timesheet with a swipe', async ({ company, takePhone }) => {
  const { db } = company;
  // Counted anew on each call, so that the poll at the end sees the server's present state.
  const countPending = () => db.Timesheet.list({ state: 'SUBMITTED' }).length;
  const before = countPending();
  const phone = await takePhone();
  await enter(phone, company, 'owner');
  await phone.press('Menu');
  await phone.press('Timesheets');
  // Drags the row 200 to the left and not up or down; the Approve pressed next comes with that
  // swipe.
  await phone.drag('1h 30m', [-200, 0]);
  await phone.press('Approve');
  await phone.answer('Approve');
  // Exactly one fewer: a swipe that approved several timesheets would fail here as well.
  await expect.poll(countPending).toBe(before - 1);
});

test('a photo from the gallery goes into a chat', async ({ company, takePhone }) => {
  const { db } = company;
  const phone = await takePhone();
  await enter(phone, company, 'employee');
  await phone.press('Inbox');
  await phone.press('Everyone');
  await phone.press('Send a message...');
  await phone.press('Attach photos or videos');
  await phone.write('Plated like this?', 'Send a message...');
  await phone.press('Send');
  await phone.waitFor('Plated like this?');
  // The words can be on the screen before the server has them, so the newest record is polled. The
  // attachments must be exactly one photo, because toMatchObject compares the length of arrays.
  await expect
    .poll(() => db.ChatMessage.list({}).at(-1))
    .toMatchObject({
      message: 'Plated like this?',
      chatAttachments: [{ type: 'PHOTO' }],
    });
});

test('flicks lead back to the first message of a chat', async ({ company, takePhone }) => {
  const { db } = company;
  const channel = db.ChatChannel.find({ displayName: 'Everyone' })!;
  const { id: userId } = person(db, 'manager');
  // Read before the sixty new messages are added, so this is the oldest one in the chat.
  const first = db.ChatMessage.list({ channelId: channel.id })[0]!.message!;
  const text = 'The order has come, and waits in the cold room. '.repeat(4);
  // Adds 59 long messages and then "Done" as the 60th, which marks the newest end of the chat.
  for (let number = 1; number <= 60; number++)
    addMessage(company.in(channel.workspaceId!), channel, { userId, message: number < 60 ? text : 'Done' });
  const phone = await takePhone();
  await enter(phone, company, 'employee');
  await phone.press('Inbox');
  await phone.press('Everyone');
  // The chat has to be open at its newest message first, so that the flicks have the whole way
  // back to go.
  await phone.waitFor('Done');
  // Each to the end of what is loaded.
  for (let flick = 0; flick < 3; flick++) await phone.drag([180, 300], [0, 9000], 20);
  await phone.waitFor(first);
});

test('a phone that nobody touches is at rest, whatever happens on tabs that others cover', async ({
  company,
  takePhone,
}) => {
  const { db } = company;
  const channel = db.ChatChannel.find({ displayName: 'Everyone' })!;
  const context = company.in(channel.workspaceId!);
  const { id: userId } = person(db, 'manager');
  const phone = await takePhone();
  // He is clocked in, and his home shows him the first steps.
  await enter(phone, company, 'contractor');
  // Visits each tab once, so that Inbox and Notifications have been opened and lie covered behind
  // Menu when the news arrives.
  for (const tab of ['Inbox', 'Notifications', 'Menu']) await phone.press(tab);
  // Beside the bell. Once isn't always enough to keep a phone busy for ever.
  for (const count of ['3', '4']) {
    notify(context, [person(db, 'contractor').id], { title: 'New menu', text: 'From Monday on', by: userId });
    addMessage(context, channel, { userId, message: 'The order has come' });
    // Waiting for the count makes sure that the news has reached the phone. Rest before that would
    // say nothing about how the covered tabs take it.
    await phone.waitFor(count);
    await phone.rest();
  }
  await phone.press('Inbox');
  // The covered Inbox must have the message too: a tab that is at rest because it ignores news
  // isn't what is wanted.
  await phone.waitFor('The order has come');
});

test('somebody signs out, and a colleague signs in on the same phone', async ({ company, takePhone }) => {
  const phone = await takePhone();
  await enter(phone, company, 'employee');
  await phone.press('Profile');
  await phone.takeStep('Sign Out');
  await phone.answer('Agree');
  await signIn(phone, company, person(company.db, 'manager').email!);
  await phone.waitFor('Good morning, Marcus!');
  // Nothing of the first person may remain on the screen, such as a greeting kept from before
  // signing out.
  expect(await phone.texts()).not.toContain('Good morning, Emma!');
});

test('each facility of the phone answers', async ({ takePhone }) => {
  const phone = await takePhone();
  expect(await phone.use('clipboard', 'copy', 'NORVIK')).toBe(true);
  await phone.use('haptics', 'impactLight');
  await phone.use('mapApps', 'show', { latitude: 43.6, longitude: -70.2, title: 'Harbour (front)' });
  await phone.use('inAppBrowser', 'open', 'https://norvik.example/help', { isDark: false });
  await phone.use('shareSheet', 'share', {
    title: 'Join',
    message: 'Join us',
    chooserTitle: '',
    tintColor: '#000000',
  });
  await phone.use('storeReview', 'request');
  await phone.use('localNotifications', 'raiseBadgeCount');
  const at = new Date('2026-06-10T17:00');
  await phone.use('localNotifications', 'schedule', {
    id: 'end',
    channelId: 'shifts',
    title: 'Clock out',
    body: '',
    at,
  });
  // Arrays must match in length and order here, so the map, the browser and the review are the
  // only things opened. In the map's address the title's own brackets become %28 and %29, because
  // bare brackets mark where the label begins and ends.
  expect(await phone.device()).toMatchObject({
    clipboard: 'NORVIK',
    vibrations: 1,
    opened: ['geo:43.6,-70.2?q=43.6,-70.2(Harbour%20%28front%29)', 'https://norvik.example/help', 'review'],
    shared: ['Join us'],
    badge: 1,
    scheduled: [{ id: 'end', content: { title: 'Clock out' } }],
  });

  expect(await phone.use('documents', 'pick', { multiple: false })).toMatchObject([{ name: 'dish.png' }]);
  expect(await phone.use('photos', 'pick', {})).toMatchObject([{ mime: 'image/png' }]);
  // Keeps a copy of the picture the device currently views. The value returned is what list gives
  // back and what remove takes.
  const kept = await phone.use('localFiles', 'keep', (await phone.device()).view, 'png');
  expect(await phone.use('localFiles', 'list')).toEqual([kept]);
  await phone.use('localFiles', 'remove', kept);
  expect(await phone.use('localFiles', 'list')).toEqual([]);
  await phone.setDevice({ isOnline: false });
  expect(await phone.use('connection', 'isOnline')).toBe(false);
});

/**
 * Each row pairs a permission with a call that needs it. as const keeps the names as literals
 * instead of plain strings.
 */
const guarded = [
  { permission: 'CAMERA', facility: 'photos', method: 'take', args: [{}] },
  { permission: 'READ_CONTACTS', facility: 'contacts', method: 'getAll', args: [] },
  {
    permission: 'ACCESS_FINE_LOCATION',
    facility: 'position',
    method: 'get',
    args: [{ timeout: 5000, maximumAge: 0 }],
  },
] as const;

test('what needs a permission takes yes, no and never', async ({ takePhone }) => {
  const phone = await takePhone();
  for (const { permission, facility, method, args } of guarded) {
    // Turns the outcome into a word, so that a refusal can be compared like any other value
    // instead of ending the test.
    const use = () =>
      phone.use(facility, method, ...args).then(
        () => 'given',
        () => 'refused',
      );
    if (permission === 'ACCESS_FINE_LOCATION') await phone.use('permissions', 'openSettings');
    await phone.setDevice({ permissions: {}, answers: { [permission]: 'refused' } });
    // Used twice, since a second try after a plain refusal must end cleanly as well. The
    // permission's name stands in the comparison so that a failure tells which row it was.
    expect([permission, await use(), await use()]).toEqual([permission, 'refused', 'refused']);
    // With never, the call has to be refused rather than left waiting for an answer.
    await phone.setDevice({ permissions: { [permission]: 'never' } });
    expect([permission, await use()]).toEqual([permission, 'refused']);
    await phone.setDevice({ permissions: { [permission]: 'granted' } });
    expect([permission, await use()]).toEqual([permission, 'given']);
  }
});

test('a refused camera can be allowed in the settings while clocking in', async ({ company, takePhone }) => {
  const phone = await takePhone();
  await enter(phone, company, 'employee');
  await phone.setDevice({ answers: { CAMERA: 'refused' } });
  await phone.press('Clock In');
  await phone.press('Enable camera access');
  const { opened, permissions } = await phone.device();
  expect(opened).toEqual(['settings']);
  // Allowed while the camera's screen is still open, so the hint has to vanish there, without
  // clocking in anew.
  await phone.setDevice({ permissions: { ...permissions, CAMERA: 'granted' } });
  expect(await phone.texts()).not.toContain('Enable camera access');
});
