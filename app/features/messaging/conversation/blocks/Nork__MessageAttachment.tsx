/*
 * Draws what belongs to a chat message besides its text. The raw blocks are decoded on render and
 * passed to `renderBlock`, which picks a component by kind and calls itself for the contents of a
 * card. Pictures from blocks and the message's own attachments both go through `Pictures.Group`,
 * so they look and open alike. Button actions pass through `rules`, which logs them first.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import type { PerformAction } from '#/features/messaging/ChatHooks';
import {
  ButtonBlock,
  type ButtonRules,
  ButtonsBlock,
  TextBlock,
} from '#/features/messaging/conversation/blocks/BlockParts';
import { type MessageBlock, MessageBlocks } from '#/features/messaging/conversation/blocks/MessageBlocks';
import { Pictures } from '#/features/messaging/conversation/blocks/Pictures';
import type { ChatAttachment } from '#/graphql/fragments/chat.generated';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  blocks?: unknown;
  attachments: readonly ChatAttachment[];
  /**
   * `memo` compares props by identity, so a parent that passes a new function on each render makes
   * the attachment render again.
   */
  onPerformAction: PerformAction;
  /** A long press on one of the pictures. */
  onLongPress?: () => void;
};

/** What a chat message carries beside its text: the server's blocks, then photos and videos. */
export const Nork__MessageAttachment = memo(function MessageAttachment({
  blocks,
  attachments,
  onPerformAction,
  onLongPress,
}: Props) {
  const { separator: borderColor } = Theme.useColors();
  // Only actions are logged here, since `ButtonBlock` follows 'navigate' buttons itself.
  // `asksForConfirmation` is left out, so buttons in a message run at once even if they carry a
  // confirmation message.
  const rules: ButtonRules = {
    onPerformAction(...call) {
      Analytics.logEvent(AnalyticEvents.pressOnMessageAttachment);
      onPerformAction(...call);
    },
  };

  // `isInCard` is true for the elements of a card. It adds inner spacing and stops the nesting
  // after one level.
  function renderBlock(block: MessageBlock, index: number, isInCard: boolean): ReactNode {
    switch (block.kind) {
      case 'TextBlock':
        return <TextBlock key={index} block={block} style={isInCard && styles.cardText} />;
      case 'ButtonBlock':
        return <ButtonBlock key={index} block={block} rules={rules} />;
      case 'ButtonsBlock':
        return <ButtonsBlock key={index} block={block} rules={rules} />;
      case 'ImagesBlock': {
        // Each address is given the shape of a photo attachment, the least that `Pictures.Group`
        // needs for a tile.
        const photos = block.value.map(({ uri }) => ({ type: 'PHOTO' as const, url: uri }));
        return (
          <View key={index} style={isInCard && styles.cardPictures}>
            <Pictures.Group media={photos} onLongPress={onLongPress} />
          </View>
        );
      }
      // A single picture has the full size and takes no touch, unlike those in a group. Inside a
      // card it is left out.
      case 'ImageBlock':
        return isInCard ? null : (
          <View key={index} style={styles.spaced}>
            <Pictures.Frame url={block.uri} size={Pictures.maxSize} />
          </View>
        );
      // A card within a card draws nothing, so the recursion goes one level deep at most.
      case 'CardBlock':
        return isInCard ? null : (
          <View key={index} style={[styles.spaced, styles.card, { borderColor }]}>
            {block.elements.map((inner, place) => renderBlock(inner, place, true))}
          </View>
        );
      // `NullBlock` ends up here. It draws nothing, but the indexes used as keys still count it.
      default:
        return null;
    }
  }

  return (
    <>
      {MessageBlocks.decode(blocks)?.map((block, index) => renderBlock(block, index, false))}
      {attachments.length > 0 && <Pictures.Group media={attachments} onLongPress={onLongPress} />}
    </>
  );
});

const styles = StyleSheet.create({
  spaced: { marginTop: Spacing.s2 },
  card: { borderWidth: StyleSheet.hairlineWidth, borderRadius: 8, overflow: 'hidden' },
  cardText: { paddingHorizontal: Spacing.s3, paddingVertical: Spacing.s1 },
  cardPictures: { paddingLeft: 3, paddingBottom: Spacing.s1 },
});
