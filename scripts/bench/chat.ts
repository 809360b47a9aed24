/*
 * Opens a channel of 5,000 messages in a browser of a phone's size and scrolls back through it.
 * `prepare` fills the sample channel before the page opens; `run` then signs a manager in, goes to
 * the chats, times the opening until the newest message shows, and counts further pages by
 * listening to the page's requests.
 */
import type { Company } from '#server/core/company';
import { addMessage } from '#server/rules/messages';
import { sampleWorkspace } from '#server/sample/workspaces';
import type { Row } from '../bench';
import { withPhone } from './harness';

const count = 5000;
/**
 * Message 1 has two of these, message 2 three and message 3 one; the number at the end lets `run`
 * wait for the last message.
 */
const sentence = 'The delivery is here and needs to be put away before service. ';

/** Fills the kitchen's channel: a message every four minutes, of one to three sentences, by changing people. */
function prepare(company: Company) {
  const context = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const channel = context.db.ChatChannel.find({ displayName: 'Kitchen' })!;
  const members = context.db.ChannelMember.list({ chatChannelId: channel.id });
  for (let number = 1; number <= count; number++) {
    addMessage(context, channel, {
      userId: members[Math.floor(number / 1.5) % members.length]!.userId,
      message: `${sentence.repeat(1 + (number % 3))}No. ${number}`,
      at: new Date(Date.now() - (count - number) * 240_000).toISOString(),
    });
  }
}

export const run = (): Promise<Row[]> =>
  withPhone({ prepare }, async ({ page, signIn, time, scroll }) => {
    const laterPages: unknown[] = [];
    page.on('request', (request) => {
      const body = request.url().endsWith('/graphql') ? request.postDataJSON() : undefined;
      // The first page is asked for without `after`, hence the 1 added below.
      if (body?.operationName === 'MessagesQuery' && body.variables.after) laterPages.push(body);
    });
    await signIn('manager');
    await page.getByRole('tab', { name: 'Inbox' }).click();
    await page.getByRole('button', { name: 'Ok, show me' }).click();
    await page.getByRole('tab', { name: 'Chats' }).click();
    const channel = page.getByTestId('INBOX_SCREEN').getByText('Kitchen', { exact: true });
    // A trial click waits until the row can be pressed but doesn't press it, which keeps that wait
    // out of the time.
    await channel.click({ trial: true });

    const screen = page.getByTestId('MESSAGES_SCREEN');
    const { elapsed } = await time(() => channel.click(), screen.getByText(`No. ${count}`));
    await page.waitForTimeout(3000);
    const pagesAtFirst = 1 + laterPages.length;
    // Back up by 12,000 px, which takes 8 seconds at 1,500 px/s.
    const read = await scroll(screen, -12_000);
    return [
      { name: 'A channel of 5,000 messages opens', value: `${Math.round(elapsed)} ms` },
      { name: '  pages loaded by then (1)', value: `${pagesAtFirst}` },
      { name: '  frames over 25 ms while reading back', value: read },
      { name: '  pages loaded meanwhile', value: `${laterPages.length}` },
    ];
  });
