/*
 * Checks the rows of a conversation in short notation: a number is the title of that day, a text
 * the id of a message. `at` builds messages and `shown` reverses the rows, so the expected lists
 * read from oldest to newest.
 */
import { conversationRows } from '#/features/messaging/conversation/conversationRows';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';

/**
 * The id defaults to the time and the text to the id, so messages differ unless a test gives them
 * the same text.
 */
const at = (time: string, user = 'ann', id = time, message = id) =>
  ({
    id,
    message,
    user: { id: user },
    createdAt: new Date(`2024-03-${time}`),
    chatAttachments: [],
  }) as unknown as ChatMessage;

/** From the top of the screen. A message without its header begins with "+". */
const shown = (...messages: ChatMessage[]) =>
  conversationRows(messages)
    .map((row) => ('day' in row ? row.day.getDate() : `${row.sameUserWithPrev ? '+' : ''}${row.id}`))
    .reverse();

// 00:11 follows 00:02 by nine minutes and loses its header; 00:21 follows by exactly ten and keeps
// it. 00:02 comes three minutes after 23:59 but begins a new day.
test('a header is left out within ten minutes of the same person on the same day', () => {
  expect(
    shown(at('06T00:22', 'bob'), at('06T00:21'), at('06T00:11'), at('06T00:02'), at('05T23:59')),
  ).toEqual([5, '05T23:59', 6, '06T00:02', '+06T00:11', '06T00:21', '06T00:22']);
});

test('messages stand once and in order, however they have arrived', () => {
  // The phone's clock is ahead of the server's.
  const pending = (text: string) => at('05T10:05', 'ann', `optimistic@${text}`, text);
  // The pending 'one' is dropped because its sent copy stands before it in the list. The pending
  // 'two' stays, since the message with the same text comes after it, and is placed last.
  expect(
    shown(
      at('05T10:01', 'bob', 'early'),
      at('05T10:02', 'ann', 'one'),
      pending('two'),
      pending('one'),
      at('05T09:00', 'ann', 'old', 'two'),
    ),
  ).toEqual([5, 'old', 'early', 'one', '+optimistic@two']);
});
