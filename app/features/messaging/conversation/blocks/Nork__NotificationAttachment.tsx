/*
 * Draws the blocks of a notification with the same text and button parts as a chat message, but
 * under stricter rules. The blocks are decoded and rendered into a list, whose first entry shares
 * a line with `corner` while the others follow below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PerformAction } from '#/features/messaging/ChatHooks';
import {
  ButtonBlock,
  type ButtonRules,
  ButtonsBlock,
  TextBlock,
} from '#/features/messaging/conversation/blocks/BlockParts';
import { type MessageBlock, MessageBlocks } from '#/features/messaging/conversation/blocks/MessageBlocks';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

function renderBlock(block: MessageBlock, index: number, rules: ButtonRules): ReactNode {
  switch (block.kind) {
    case 'TextBlock':
      return <TextBlock key={index} block={block} />;
    case 'ButtonBlock':
      return <ButtonBlock key={index} block={block} rules={rules} />;
    case 'ButtonsBlock':
      return <ButtonsBlock key={index} block={block} rules={rules} />;
    // Cards directly inside a card are skipped. Pictures in a card reach the default case and draw
    // nothing.
    case 'CardBlock':
      return (
        <View key={index}>
          {block.elements.map(
            (inner, place) => inner.kind !== 'CardBlock' && renderBlock(inner, place, rules),
          )}
        </View>
      );
    default:
      return null;
  }
}

type Props = {
  blocks: unknown;
  onPerformAction: PerformAction;
  markMessageAsRead: () => void;
  /** Stands at the top right, beside the first block. */
  corner?: ReactNode;
};

/** The texts and buttons of a notification. It shows no pictures. */
export function Nork__NotificationAttachment({ blocks, onPerformAction, markMessageAsRead, corner }: Props) {
  // Following a link marks the message as read. Other actions do not do so here, and those with a
  // confirmation message ask first.
  const rules = { onPerformAction, onNavigated: markMessageAsRead, asksForConfirmation: true };
  // If there are no blocks, `first` is undefined and `rest` empty, but the line with `corner` is
  // still drawn. An undrawable first block leaves the space beside the corner empty.
  const [first, ...rest] =
    MessageBlocks.decode(blocks)?.map((block, index) => renderBlock(block, index, rules)) ?? [];
  return (
    <>
      <View style={styles.top}>
        <View style={NorkStyles.flex}>{first}</View>
        {corner}
      </View>
      {rest}
    </>
  );
}

const styles = StyleSheet.create({ top: { flexDirection: 'row', gap: Spacing.s2 } });
