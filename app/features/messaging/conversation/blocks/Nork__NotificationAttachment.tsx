import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PerformAction } from '#/features/messaging/ChatHooks';
import {
  ButtonBlock,
  type ButtonRules,
  ButtonsBlock,
  TextBlock,
} from '#/features/messaging/conversation/blocks/BlockParts';
import { type MessageBlock, MessageBlocks } from '#/features/messaging/conversation/blocks/MessageBlocks';

function renderBlock(block: MessageBlock, index: number, rules: ButtonRules): ReactNode {
  switch (block.kind) {
    case 'TextBlock':
      return <TextBlock key={index} block={block} />;
    case 'ButtonBlock':
      return <ButtonBlock key={index} block={block} rules={rules} />;
    case 'ButtonsBlock':
      return <ButtonsBlock key={index} block={block} rules={rules} />;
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

type Props = { blocks: unknown; onPerformAction: PerformAction; markMessageAsRead: () => void };

/** The texts and buttons of a notification. It shows no pictures. */
export function Nork__NotificationAttachment({ blocks, onPerformAction, markMessageAsRead }: Props) {
  const rules = { onPerformAction, onNavigated: markMessageAsRead, asksForConfirmation: true };
  return MessageBlocks.decode(blocks)?.map((block, index) => renderBlock(block, index, rules));
}
