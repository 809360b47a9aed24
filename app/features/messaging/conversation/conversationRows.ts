import { differenceInMinutes, startOfDay } from 'date-fns';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export type ConversationRow =
  | { id: string; message: ChatMessage; sameUserWithPrev: boolean; newest: boolean }
  | { id: string; day: Date };

export const isPending = ({ id }: ChatMessage) => NorkMutation.isOptimisticResponse(id);

const isCopyOf = (sent: ChatMessage, pending: ChatMessage) =>
  sent.user.id === pending.user.id &&
  sent.message === pending.message &&
  sent.chatAttachments.length === pending.chatAttachments.length;

/** Answers and events arrive in any order: the server's times decide, and what is still being sent comes last. */
function newestFirst(messages: readonly ChatMessage[]): ChatMessage[] {
  const sent: ChatMessage[] = [];
  const pending: ChatMessage[] = [];
  const matched = new Set<ChatMessage>();
  for (const message of messages) {
    if (!isPending(message)) {
      sent.push(message);
      continue;
    }
    // Its event can come before the answer, and then stands before it in the list. The phone's clock proves nothing.
    const event = sent.find((one) => !matched.has(one) && isCopyOf(one, message));
    if (event) matched.add(event);
    else pending.push(message);
  }
  return [...pending, ...sent.sort((a, b) => +b.createdAt - +a.createdAt)];
}

/** From the bottom of the screen upwards: each day's messages, then its title. */
export function conversationRows(messages: readonly ChatMessage[]): ConversationRow[] {
  const rows: ConversationRow[] = [];
  let day: Date | undefined;
  newestFirst(messages).forEach((message, index, all) => {
    day ??= startOfDay(message.createdAt);
    const older = all[index + 1];
    const isFirstOfDay = !older || older.createdAt < day;
    const sameUserWithPrev =
      !isFirstOfDay &&
      older.user.id === message.user.id &&
      differenceInMinutes(message.createdAt, older.createdAt) < 10;
    rows.push({ id: message.id, message, sameUserWithPrev, newest: index === 0 });
    if (!isFirstOfDay) return;
    rows.push({ id: `day/${+day}`, day });
    day = undefined;
  });
  return rows;
}
