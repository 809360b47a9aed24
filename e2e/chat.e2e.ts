import { join } from 'node:path';
import { ChannelMember } from '#/graphql/fragments/chat.generated';
import type { Company } from '#server/core/company';
import type { PersonName } from '#server/sample/people';
import { prepareScreen } from '#server/sample/screens';
import { expect, longPress, type Phone, settle, swipe, test } from './fixtures';

const sample = (file: string) => join(__dirname, '../server/sample', file);

/** Signs somebody in and opens one of their channels. */
async function openChannel(
  { app, signIn, open }: Phone,
  company: Company,
  as: PersonName,
  displayName: string,
) {
  await signIn(as);
  const { params } = prepareScreen(company, {
    route: 'MESSAGES_SCREEN',
    as,
    params({ db, me, idOf, read }) {
      const chatChannelId = idOf(db.ChatChannel.find({ displayName }));
      return { channelMember: read(ChannelMember, db.ChannelMember.find({ chatChannelId, userId: me.id })) };
    },
  });
  await open('MESSAGES_SCREEN', params as never);
  const screen = app.getByTestId('MESSAGES_SCREEN');
  const input = screen.getByRole('textbox');
  async function send(text: string) {
    await input.tap();
    await input.fill(text);
    await screen.getByRole('button', { name: 'Send', exact: true }).tap();
  }
  return {
    screen,
    input,
    send,
    said: (text: string) => screen.getByText(text, { exact: true }).and(screen.locator('div')),
  };
}

test('two people chat with pictures and a reaction, while one loses the connection', async ({
  phone,
  company,
  secondPhone,
}) => {
  test.slow();
  const other = await secondPhone();
  const emma = await openChannel(phone, company, 'employee', 'Everyone');
  const marcus = await openChannel(other, company, 'manager', 'Everyone');

  await emma.input.tap();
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
  await emma.send('Thanks');
  await expect(phone.app.getByText(/Check your internet connection/)).toBeVisible();
  await expect(emma.input).toHaveValue('Thanks');
  await expect(emma.said('Yes, perfect')).toHaveCount(0);

  await phone.device({ connection: true });
  await expect(emma.said('Yes, perfect')).toHaveCount(1, { timeout: 30_000 });
  await emma.screen.getByRole('button', { name: 'Send', exact: true }).tap();
  for (const { screen } of [emma, marcus]) {
    const newestFirst = ['Thanks', 'Yes, perfect', 'Plated like this?'];
    await expect(screen.getByText(/^(Thanks|Yes, perfect|Plated like this\?)$/)).toHaveText(newestFirst);
  }

  await marcus.said('Yes, perfect').click({ button: 'right' });
  await other.app.getByRole('button', { name: 'Delete message' }).tap();
  await other.app.getByRole('button', { name: 'Delete', exact: true }).tap();
  await expect(emma.said('This message was removed')).toBeVisible();
});

test('whoever reads back keeps their place when a message comes, also after a lost connection', async ({
  phone,
  company,
  secondPhone,
}) => {
  test.slow();
  const channelId = company.db.ChatChannel.find({ displayName: 'Kitchen' })!.id;
  const old = company.db.ChatMessage.find({ channelId, place: 70 })!;
  company.db.ChatMessage.update(old, { message: 'Long ago' });
  const emma = await openChannel(phone, company, 'employee', 'Kitchen');
  const marcus = await openChannel(await secondPhone(), company, 'manager', 'Kitchen');

  const place = async () => {
    await settle(phone.app);
    return (await emma.said('Long ago').count()) ? (await emma.said('Long ago').boundingBox())!.y : -1;
  };
  for (let swipes = 0; swipes < 40 && (await place()) < 0; swipes++) await swipe(emma.screen, 'down');
  const before = await place();
  expect(before).toBeGreaterThanOrEqual(0);

  await marcus.send('Fresh');
  await expect(emma.said('Fresh')).toBeAttached();
  await phone.device({ connection: false });
  await marcus.send('Missed');
  await expect(marcus.screen.getByLabel('Sent', { exact: true })).toBeVisible();
  await phone.device({ connection: true });
  await expect(emma.said('Missed')).toBeAttached({ timeout: 30_000 });
  expect(Math.abs((await place()) - before)).toBeLessThan(2);

  await emma.send('Back again');
  await expect(emma.said('Back again')).toBeInViewport();
});
