import { useMemo, useRef } from 'react';
import { type ConversationRow, conversationRows } from '#/features/messaging/conversation/conversationRows';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';

/** Rows that the list mounts and drops together. */
export type RowBlock = { id: string; rows: readonly ConversationRow[] };

/** Lower than the screen: a browser keeps the reader's place by a block that is wholly in sight. */
const blockSize = 5;

/** `begins` remembers of each message whether a block begins with it: those that arrive later move none. */
function cutIntoBlocks(rows: readonly ConversationRow[], begins: Map<string, boolean>): RowBlock[] {
  const blocks: { id: string; rows: ConversationRow[] }[] = [];
  let messages = 0;
  for (const row of rows) {
    const block = blocks.at(-1);
    if (block && 'day' in row) {
      block.rows.push(row);
      continue;
    }
    const isFirst = !block || (begins.get(row.id) ?? messages >= blockSize);
    begins.set(row.id, isFirst);
    if (isFirst) messages = 0;
    messages++;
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
