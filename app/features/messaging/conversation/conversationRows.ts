import { differenceInMinutes, isSameDay, startOfDay, subDays } from 'date-fns';
import { DateFormat } from '#/core/time/DateFormat';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { t } from '#/i18n/I18n';

export type ConversationRow =
  | { id: string; message: ChatMessage; sameUserWithPrev: boolean; newest: boolean }
  | { id: string; day: Date };

export const isPending = ({ id }: ChatMessage) => NorkMutation.isOptimisticResponse(id);

/** The event of a message can come before the answer that takes its optimistic copy away. */
const confirms = (sent: ChatMessage, pending: ChatMessage) =>
  sent.createdAt >= pending.createdAt &&
  sent.user.id === pending.user.id &&
  sent.message === pending.message &&
  sent.chatAttachments.length === pending.chatAttachments.length;

/** Answers and events arrive in any order: the server's times decide, and what is still being sent comes last. */
function newestFirst(messages: readonly ChatMessage[]): ChatMessage[] {
  const sent = messages.filter((one) => !isPending(one)).sort((a, b) => +b.createdAt - +a.createdAt);
  const pending = messages.filter((one) => isPending(one) && !sent.some((other) => confirms(other, one)));
  return [...pending, ...sent];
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

export function formatDateHeader(day: Date): string {
  const now = new Date();
  if (isSameDay(day, now)) return t('today');
  return isSameDay(day, subDays(now, 1)) ? t('yesterday') : DateFormat.format(day, 'E, dd MMM yyyy');
}
