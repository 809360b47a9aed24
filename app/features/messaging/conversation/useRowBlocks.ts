import { useMemo, useRef } from 'react';
import { type ConversationRow, conversationRows } from '#/features/messaging/conversation/conversationRows';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';

/** Rows that the list mounts and drops together. */
export type RowBlock = { id: string; rows: readonly ConversationRow[] };

const blockSize = 5;
/**
 * Lower than the screen: a browser keeps the reader's place by a block that is wholly in sight. Besides, when a message
 * arrives, the list guesses where its blocks lie by their average height, and would drop a very high one in sight.
 */
const blockHeight = 500;

/** Roughly, on a small phone. */
function heightOf({ message, blocks, chatAttachments }: ChatMessage): number {
  if (blocks || chatAttachments.length > 0) return blockHeight;
  const lines = (message ?? '').split('\n').reduce((sum, { length }) => sum + 1 + Math.floor(length / 34), 0);
  return 40 + 22 * lines;
}

/** `begins` remembers of each message whether a block begins with it: those that arrive later move none. */
function cutIntoBlocks(rows: readonly ConversationRow[], begins: Map<string, boolean>): RowBlock[] {
  const blocks: { id: string; rows: ConversationRow[] }[] = [];
  let messages = 0;
  let height = 0;
  for (const row of rows) {
    const block = blocks.at(-1);
    if ('day' in row) {
      block?.rows.push(row);
      continue;
    }
    const added = heightOf(row.message);
    const isFull = messages >= blockSize || height + added > blockHeight;
    const isFirst = !block || (begins.get(row.id) ?? isFull);
    begins.set(row.id, isFirst);
    messages = isFirst ? 1 : messages + 1;
    height = isFirst ? added : height + added;
    if (isFirst) blocks.push({ id: row.id, rows: [row] });
    else block.rows.push(row);
  }
  return blocks;
}

/**
 * The conversation in blocks for its list. Each change of a long list costs a slow phone a frame, however small it is: row
 * by row, scrolling would stutter all the time.
 */
export function useRowBlocks(messages: readonly ChatMessage[]): RowBlock[] {
  const begins = useRef(new Map<string, boolean>());
  return useMemo(() => cutIntoBlocks(conversationRows(messages), begins.current), [messages]);
}
