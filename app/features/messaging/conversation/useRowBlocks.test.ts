/*
 * Checks how messages, newest first, are cut into blocks, and that the cuts hold when a newer
 * message is put in front.
 */
import { renderHook } from '@testing-library/react-native';
import { useRowBlocks } from '#/features/messaging/conversation/useRowBlocks';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';

const say = (minute: number, message: string, photos = 0) =>
  ({
    id: `${minute}`,
    message,
    user: { id: 'ann' },
    createdAt: new Date(2024, 2, 5, 10, minute),
    chatAttachments: Array(photos).fill({ type: 'PHOTO' }),
  }) as unknown as ChatMessage;

test('no block is higher than the screen, and a message that arrives changes none', async () => {
  const short = (from: number, count: number) =>
    Array.from({ length: count }, (_, index) => say(from - index, 'On my way'));
  const messages = [
    ...short(30, 7),
    say(20, 'Look', 1),
    say(19, '', 1),
    ...short(18, 2),
    say(9, 'Eggs\n'.repeat(20)),
  ];
  const { result, rerender } = await renderHook(useRowBlocks, { initialProps: messages });
  const sizes = () => result.current.map(({ rows }) => rows.filter((row) => 'message' in row).length);
  // A short message counts 40 + 22 = 62, so five fill a block by number. Each photo counts 500 and
  // stands alone. The eggs make 21 lines, 40 + 22 * 21 = 502, too high to join the two before
  // them.
  expect(sizes()).toEqual([5, 2, 1, 1, 2, 1]);
  const before = result.current;
  await rerender([say(31, 'Thanks'), ...messages]);
  expect(result.current.slice(1).map(({ id }) => id)).toEqual(before.map(({ id }) => id));
});
