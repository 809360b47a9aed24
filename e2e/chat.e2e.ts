/*
 * Plays conversations on one or two phones against the running sample server, and compares the
 * screens with the rows in `company.db`. `openChannel` brings a phone into a channel and hands
 * back the locators and the `send` that the tests share. Where timing matters, a test holds a
 * GraphQL answer in `app.route`, lets something else happen meanwhile, and then releases or drops
 * it. Such a handler has to stand before the tap that sets off its request, or the request passes
 * it by.
 */
import { join } from 'node:path';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { ask } from '#server/testing/ask';
import { expect, longPress, openTab, type Phone, settle, swipe, test } from './fixtures';

const sample = (file: string) => join(__dirname, '../server/sample', file);

/**
 * The name matches as a part, so a tab is still found when its badge adds a number, as in
 * "2Inbox".
 */
const tab = ({ app }: Phone, name: string) => app.getByRole('tab', { name });
const inboxRow = ({ app }: Phone, name: string) =>
  app
    .getByTestId('INBOX_SCREEN')
    .getByRole('button')
    .filter({ has: app.getByText(name, { exact: true }) });

/** Signs somebody in, and opens one of their channels from the inbox. */
async function openChannel(phone: Phone, as: PersonName, displayName: string) {
  const { app } = phone;
  await phone.signIn(as);
  await openTab(app, 'Inbox');
  await inboxRow(phone, displayName).tap();
  await settle(app);
  // Locators look their element up at each use, so what is returned here still works after the
  // screen was left or the application restarted.
  const screen = app.getByTestId('MESSAGES_SCREEN');
  const input = screen.getByRole('textbox');
  // Returns once the button is tapped, not once the message has arrived. Callers wait for the
  // result that they need.
  async function send(text: string) {
    await input.tap();
    await input.fill(text);
    await screen.getByRole('button', { name: 'Send', exact: true }).tap();
  }
  return {
    screen,
    input,
    send,
    // Only `div` and `span` count, so that a form field holding the same words is not taken for a
    // message.
    said: (text: string) => screen.getByText(text, { exact: true }).and(screen.locator('div, span')),
  };
}

test('two people chat with pictures and a reaction, while one loses the connection', async ({
  phone,
  secondPhone,
}) => {
  test.slow();
  const other = await secondPhone();
  const emma = await openChannel(phone, 'employee', 'Everyone');
  const marcus = await openChannel(other, 'manager', 'Everyone');

  await emma.input.tap();
  // The wait begins before the tap and is awaited after it, as the event could otherwise fire with
  // nobody listening.
  const choosing = phone.app.waitForEvent('filechooser');
  await emma.screen.getByRole('button', { name: 'Attach photos or videos' }).tap();
  await (await choosing).setFiles([sample('photos/dish.png'), sample('videos/dish.webm')]);
  await expect(emma.screen.getByRole('button', { name: 'Remove attachment' })).toHaveCount(2);
  await emma.send('Plated like this?');
  await expect(marcus.said('Plated like this?')).toHaveCount(1);
  await expect(marcus.screen.getByRole('button', { name: 'Play video' })).toBeVisible();

  await marcus.screen.getByRole('button', { name: 'Open photo' }).tap();
  await expect(other.app.getByRole('dialog')).toBeVisible();
  await other.back();
  await settle(other.app);
  await longPress(marcus.screen.getByRole('button', { name: 'Open photo' }));
  await other.app.getByRole('button', { name: '🎉' }).tap();
  await expect(emma.screen.getByRole('button', { name: '🎉 1' })).toBeVisible();

  await phone.device({ connection: false });
  await marcus.send('Yes, perfect');
  // Without a connection the text stays in the input instead of becoming a message, so further
  // down only the button has to be tapped again.
  await emma.send('Thanks');
  await expect(phone.app.getByText(/Check your internet connection/)).toBeVisible();
  await expect(emma.input).toHaveValue('Thanks');
  await expect(emma.said('Yes, perfect')).toHaveCount(0);

  await phone.device({ connection: true });
  // The phone has to notice the connection and fetch what it missed, which can outlast the usual
  // timeout.
  await expect(emma.said('Yes, perfect')).toHaveCount(1, { timeout: 30_000 });
  await emma.screen.getByRole('button', { name: 'Send', exact: true }).tap();
  for (const { screen } of [emma, marcus]) {
    // The list holds its newest message first in the page. Given an array, `toHaveText` checks
    // number and order too, so a message shown twice fails here.
    const newestFirst = ['Thanks', 'Yes, perfect', 'Plated like this?'];
    await expect(screen.getByText(/^(Thanks|Yes, perfect|Plated like this\?)$/)).toHaveText(newestFirst);
  }

  await marcus.said('Yes, perfect').click({ button: 'right' });
  await other.app.getByRole('button', { name: 'Delete message' }).tap();
  // `exact` keeps this from matching "Delete message" as well, since a plain name matches any
  // part.
  await other.app.getByRole('button', { name: 'Delete', exact: true }).tap();
  await expect(emma.said('This message was removed')).toBeVisible();
});

test('while a message waits for its answer it stands once, others come in, and the next waits its turn', async ({
  phone,
  company,
  secondPhone,
}) => {
  test.slow();
  const emma = await openChannel(phone, 'employee', 'Everyone');
  const marcus = await openChannel(await secondPhone(), 'manager', 'Everyone');
  // Sets the server a minute back without `syncClock`, so the phones run ahead of it. "One" may be
  // written at 10:30 by the phone while "Two", sent later, gets 10:29 from the server. An order
  // that mixed both clocks would put them the wrong way round.
  company.clock.advance(-1);
  let answer = () => {};
  // The promise runs its function at once, so `answer` is the real resolver before any request can
  // come.
  const mayAnswer = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await phone.app.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('"One"')) return route.continue();
    // The server does its work here and stores the message. Only the answer is held back from the
    // phone.
    const response = await route.fetch();
    await mayAnswer;
    await route.fulfill({ response });
  });
  const shown = ({ screen }: typeof emma) =>
    screen.getByText(/^(One|Two|Three)$/).and(screen.locator('div, span'));

  await emma.send('One');
  await expect(marcus.said('One')).toBeVisible();
  await emma.send('Three');
  await marcus.send('Two');
  await expect(emma.said('Two')).toBeVisible();
  // "Three" was sent before "Two" but may not leave the phone while "One" is unanswered. So it
  // stands newest on both phones in the end.
  await expect(marcus.said('Three')).toHaveCount(0);
  await expect(shown(emma)).toHaveText(['Three', 'Two', 'One']);
  answer();
  for (const one of [marcus, emma]) await expect(shown(one)).toHaveText(['Three', 'Two', 'One']);
});

test('a long press opens the menu of a message, also on its link', async ({ phone }) => {
  const { app } = phone;
  const emma = await openChannel(phone, 'employee', 'Kitchen');
  await emma.send('See https://example.com/menu');
  const menu = app.getByRole('group', { name: 'More options' });
  await longPress(emma.screen.getByRole('link'));
  await expect(menu.getByRole('button', { name: 'Delete message' })).toBeVisible();
  await expect(app.getByRole('button', { name: 'Close' })).not.toBeFocused();

  // The composer has closed, and the messages have moved down.
  await settle(app);
  // Both boxes are measured after the move, as positions from two different moments could not be
  // compared.
  const [above, link] = [await menu.boundingBox(), await emma.screen.getByRole('link').boundingBox()];
  // Top of the link minus bottom of the menu: with a menu at 300 that is 120 high and a link at
  // 440, the gap is 20 pixels.
  expect(link!.y - above!.y - above!.height).toBeLessThan(60);
});

test('a message whose answer goes with the connection stands once, also after a restart', async ({
  phone,
  company,
}) => {
  const { app } = phone;
  const emma = await openChannel(phone, 'employee', 'Everyone');
  // Lets the server store the message but drops its answer along with the connection, so the phone
  // cannot know whether it was sent.
  const loseAnswer = async (text: string) => {
    let isLost = false;
    await app.route('**/graphql', async (route) => {
      // The newest handler is asked first. `fallback` passes the request on to that of an earlier
      // call, which has lost its answer already and lets it through.
      if (isLost || !route.request().postData()?.includes(`"${text}"`)) return route.fallback();
      // Set before the first `await`, so a second attempt is not caught again.
      isLost = true;
      await route.fetch();
      // The connection goes before the request fails, so the application is already offline when
      // it learns of the failure.
      await phone.device({ connection: false });
      await route.abort();
    });
    await emma.send(text);
    await expect.poll(() => company.db.ChatMessage.list({ message: text }).length).toBe(1);
    await expect(emma.said(text)).toHaveCount(1);
    await expect(emma.input).toHaveValue('');
  };
  await loseAnswer('On my way');
  await phone.device({ connection: true });
  await expect(emma.screen.getByLabel('Sent', { exact: true })).toBeVisible();

  await loseAnswer('Two minutes');
  // The connection is still off in `localStorage`, so the application also starts without one.
  await phone.restart();
  await phone.device({ connection: true });
  await openTab(app, 'Inbox');
  await inboxRow(phone, 'Everyone').tap();
  await expect(emma.screen.getByLabel('Sent', { exact: true })).toBeVisible();
  for (const text of ['On my way', 'Two minutes']) {
    await expect(emma.said(text)).toHaveCount(1);
    // The phone may send the message again, but that must not leave a second row on the server.
    expect(company.db.ChatMessage.list({ message: text })).toHaveLength(1);
  }
  await expect(emma.input).toHaveValue('');
  await expect(app.getByText(/Check your internet connection/)).toBeHidden();
});

test('a message that comes while the conversation loads outlasts the older answer', async ({
  phone,
  company,
}) => {
  const { app } = phone;
  const frames: string[] = [];
  // Listens before the sign-in, as frames that have already passed are not told again.
  app.on('websocket', (socket) => {
    socket.on('framesent', ({ payload }) => frames.push(String(payload)));
    socket.on('framereceived', ({ payload }) => frames.push(String(payload)));
  });
  const framesWith = (text: string) => frames.filter((frame) => frame.includes(text));
  // Takes the 32 hex digits from the first frame that names the subscription, and waits for a
  // frame with the same digits and `"more":true`. A message sent sooner could miss the
  // subscription.
  const isListening = () => {
    const channelId = framesWith('MessageAddedSubscription')[0]?.match(/[0-9a-f]{32}/)?.[0];
    return !!channelId && framesWith(channelId).some((frame) => frame.includes('"more":true'));
  };
  await phone.signIn('employee');
  await openTab(app, 'Inbox');

  const workspaceId = sampleWorkspace(company.db, 'restaurants').id;
  const channelId = company.in(workspaceId).db.ChatChannel.find({ displayName: 'Everyone' })!.id;
  let isAnswered = false;
  await app.route('**/graphql', async (route) => {
    if (isAnswered || !route.request().postData()?.includes('"MessagesQuery"')) return route.continue();
    // This answer is fetched before the message exists, so it cannot contain it. It reaches the
    // phone only after the message has come by websocket, and must not wipe it out.
    const response = await route.fetch();
    await expect.poll(isListening).toBe(true);
    await ask(
      company.contextFor(person(company.db, 'manager').id, workspaceId),
      'mutation ($input: CreateMessageInput!) { createMessage(input: $input) { result { id } } }',
      { input: { channelId, message: 'Just in time' } },
    );
    await expect.poll(() => framesWith('Just in time')).not.toEqual([]);
    isAnswered = true;
    await route.fulfill({ response });
  });
  await inboxRow(phone, 'Everyone').tap();
  // Proves that the query was really held. Without this the test could pass with no race at all.
  await expect.poll(() => isAnswered).toBe(true);
  await settle(app);
  await expect(app.getByTestId('MESSAGES_SCREEN').getByText('Just in time')).toBeVisible();
});

test('a message that comes while the inbox is read again outlasts the older answer', async ({
  phone,
  company,
}) => {
  const { app } = phone;
  const events: string[] = [];
  app.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => events.push(String(payload))));
  const emma = await openChannel(phone, 'employee', 'Front of House');
  await expect(emma.said('Beautiful! Thanks to all of you.')).toBeVisible();

  const workspaceId = sampleWorkspace(company.db, 'restaurants').id;
  const channelId = company.in(workspaceId).db.ChatChannel.find({ displayName: 'Everyone' })!.id;
  let isAnswered = false;
  // Set up after the inbox was first read, so it catches the reading that `back` sets off.
  await app.route('**/graphql', async (route) => {
    if (isAnswered || !route.request().postData()?.includes('"ChannelsMembersQuery"'))
      return route.continue();
    const response = await route.fetch();
    await ask(
      company.contextFor(person(company.db, 'manager').id, workspaceId),
      'mutation ($input: CreateMessageInput!) { createMessage(input: $input) { result { id } } }',
      { input: { channelId, message: 'Just in time' } },
    );
    await expect.poll(() => events.some((event) => event.includes('Just in time'))).toBe(true);
    isAnswered = true;
    await route.fulfill({ response });
  });
  await phone.back();
  await expect.poll(() => isAnswered).toBe(true);
  await settle(app);
  // The row's text runs on without a space: the last message, then 1 for the unread count.
  await expect(inboxRow(phone, 'Everyone')).toContainText('Just in time1');
});

test('whoever reads back keeps their place when a message comes, also after a lost connection', async ({
  phone,
  company,
  secondPhone,
}) => {
  test.slow();
  const channelId = company.db.ChatChannel.find({ displayName: 'Kitchen' })!.id;
  // The message at place 1 gets words to look for, before the phone loads the conversation.
  const old = company.db.ChatMessage.find({ channelId, place: 1 })!;
  company.db.ChatMessage.update(old, { message: 'Long ago' });
  const emma = await openChannel(phone, 'employee', 'Kitchen');
  const marcus = await openChannel(await secondPhone(), 'manager', 'Kitchen');

  // The height of the old message on the screen in pixels, or -1 while it is not in the page.
  // Above the upper edge it is negative too, so the loop below swipes on until it can be seen.
  const place = async () => {
    await settle(phone.app);
    return (await emma.said('Long ago').count()) ? (await emma.said('Long ago').boundingBox())!.y : -1;
  };
  for (let swipes = 0; swipes < 40 && (await place()) < 0; swipes++) await swipe(emma.screen, 'down');
  await swipe(emma.screen, 'down');
  const before = await place();
  expect(before).toBeGreaterThanOrEqual(0);

  await marcus.send('Fresh');
  // Attached, not visible: the reader is far from the newest messages and should stay there.
  await expect(emma.said('Fresh')).toBeAttached();
  await phone.device({ connection: false });
  await marcus.send('Missed');
  // Waits until the server has it while the other phone is still offline. Otherwise it might
  // arrive live and not be missed.
  await expect(marcus.screen.getByLabel('Sent', { exact: true })).toBeVisible();
  await phone.device({ connection: true });
  await expect(emma.said('Missed')).toBeAttached({ timeout: 30_000 });
  // Less than two pixels allows for rounding, while a list moved by a whole message fails.
  expect(Math.abs((await place()) - before)).toBeLessThan(2);

  // Sending something oneself, unlike receiving, does lead to the newest message.
  await emma.send('Back again');
  await expect(emma.said('Back again')).toBeInViewport();
});

test('the inbox and the badges follow new channels, messages and posts, also after a restart', async ({
  phone,
  company,
}) => {
  test.slow();
  const { app } = phone;
  const workspaceId = sampleWorkspace(company.db, 'restaurants').id;
  const [emma, helen] = [person(company.db, 'employee').id, person(company.db, 'owner').id];
  // Builds the mutation from its name: `createChannel` takes a `CreateChannelInput!`. It changes
  // things as any user without needing a phone for them.
  const change = async (userId: string, name: string, input: object) => {
    const type = `${name[0]!.toUpperCase()}${name.slice(1)}Input`;
    const query = `mutation ($input: ${type}!) { ${name}(input: $input) { result { id } } }`;
    return (await ask(company.contextFor(userId, workspaceId), query, { input })).result;
  };
  const { db } = company.in(workspaceId);
  await change(emma, 'markAllInboxAsRead', {});
  // Everything counts as seen before the sign-in, so the badges start from nothing and later
  // numbers come from this test alone.
  for (const member of db.ChannelMember.list({ userId: emma })) {
    const lastViewedMessagesCount = db.ChatChannel.get(member.chatChannelId)!.chatMessagesCount;
    db.ChannelMember.update(member, { lastViewedMessagesCount });
  }
  for (const post of db.MessageBoardPost.list()) {
    db.MessageBoardPost.update(post, { readers: { ...post.readers, [emma]: post.createdAt } });
  }
  const badges = async (inbox: number, notifications: number) => {
    // Zero becomes an empty text: `badges(2, 1)` expects "2Inbox" and "1Notifications", `badges(0,
    // 0)` the bare names.
    await expect(tab(phone, 'Inbox')).toHaveText(`${inbox || ''}Inbox`, { timeout: 30_000 });
    await expect(tab(phone, 'Notifications')).toHaveText(`${notifications || ''}Notifications`);
  };
  await phone.signIn('employee');
  await openTab(app, 'Inbox');
  await expect(inboxRow(phone, 'Everyone')).toBeVisible();
  await badges(0, 0);

  const party = { channelType: 'PRIVATE', displayName: 'Party', memberIds: [emma] };
  const channelId = (await change(helen, 'createChannel', party)).id;
  await expect(inboxRow(phone, 'Party')).toBeAttached();
  await change(helen, 'createMessage', { channelId, message: 'Who brings cake?' });
  await expect(inboxRow(phone, 'Party')).toContainText('Who brings cake?1');
  const messageBoardId = db.MessageBoard.find({ name: 'News' })!.id;
  await change(helen, 'createMessageBoardPost', {
    messageBoardId,
    title: 'New aprons',
    notifyAllMembers: true,
  });
  // One message and one post make two in the inbox, and the post also gives a notification.
  await badges(2, 1);

  await phone.device({ connection: false });
  await change(helen, 'createMessage', { channelId, message: 'Anybody?' });
  await phone.device({ connection: true });
  await badges(3, 1);

  await inboxRow(phone, 'Party').tap();
  await expect(app.getByTestId('MESSAGES_SCREEN').getByText('Anybody?')).toBeVisible();
  await phone.back();
  // Reading Party takes away both of its messages at once, from 3 to 1. The post remains.
  await badges(1, 1);
  await settle(app);
  await phone.restart();
  await badges(1, 1);

  await openTab(app, 'Notifications');
  await app.getByRole('button', { name: 'View details' }).first().tap();
  await expect(app.getByTestId('MESSAGE_BOARD_POST_DETAIL_SCREEN').getByText('New aprons')).toBeVisible();
  await phone.back();
  // Opening the post from its notification clears it in both places.
  await badges(0, 0);
});
