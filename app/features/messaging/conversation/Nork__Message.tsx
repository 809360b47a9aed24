import { type KeyboardEvent, memo, useCallback, useRef, useState } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import type { PerformAction, PerformMessageAction } from '#/features/messaging/ChatHooks';
import { Nork__MessageAttachment } from '#/features/messaging/conversation/blocks/Nork__MessageAttachment';
import { isPending } from '#/features/messaging/conversation/conversationRows';
import { Reactions } from '#/features/messaging/conversation/Reactions';
import { ReadMark } from '#/features/messaging/conversation/ReadMark';
import type { OverlayOpeners } from '#/features/messaging/conversation/useMessageOverlays';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { PlainAvatar } from '#/ui/images/PlainAvatar';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { PlainText } from '#/ui/text/PlainText';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { PlainView } from '#/ui/theme/PlainView';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  message: ChatMessage;
  /** The message above is the same person's, and only minutes older. */
  sameUserWithPrev: boolean;
  /** The newest message of the channel, and the user's own. */
  newest: boolean;
  isMenuOpen: boolean;
  onPerformMessageAction: PerformMessageAction;
  overlays: OverlayOpeners;
};

/** Not every keyboard has a menu key. The key of a link or button inside is theirs. */
const onEnter = (act: () => void) => ({
  onKeyDown: ({ key, target, currentTarget }: KeyboardEvent) =>
    key === 'Enter' && target === currentTarget && act(),
});

function Message({ message, sameUserWithPrev, newest, isMenuOpen, onPerformMessageAction, overlays }: Props) {
  const { id, user, blocks, chatAttachments } = message;
  const colors = Theme.useColors();
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const bubble = useRef<View>(null);
  const [actionText, setActionText] = useState<string | null>();
  const text = message.message ?? actionText;
  const hasExtras = !!blocks || chatAttachments.length > 0;

  // The server knows nothing yet of a message that is being sent.
  const hasMenu = !isPending(message);
  const openMenu = useCallback(
    () => hasMenu && overlays.openMenu(id, bubble.current),
    [hasMenu, overlays, id],
  );
  const onPerformAction = useCallback<PerformAction>(
    (action, onCompleted, ...others) =>
      onPerformMessageAction(id)(
        action,
        (result) => {
          onCompleted(result);
          if (result) setActionText(result.message);
        },
        ...others,
      ),
    [id, onPerformMessageAction],
  );

  return (
    <PlainView style={sameUserWithPrev ? styles.following : styles.first}>
      {!sameUserWithPrev && (
        <PlainView style={styles.avatar}>
          <PlainAvatar imageUrl={user.avatarUrl} name={user.name} size={avatarSize} />
        </PlainView>
      )}
      <Pressable
        ref={bubble}
        // As one element it would hide its buttons and pictures from a screen reader.
        accessible={!hasExtras}
        {...menuOnLongPress(openMenu)}
        {...onEnter(openMenu)}
        style={[styles.bubble, isMenuOpen && { backgroundColor: colors.secondarySystemGroupedBackground }]}
      >
        {!sameUserWithPrev && (
          <PlainView style={styles.header}>
            <PlainText numberOfLines={1} style={[styles.name, { color: colors.label }]}>
              {SharedUtils.StringEx.truncate(user.name, 24)}
            </PlainText>
            <PlainText style={[styles.time, { color: colors.secondaryLabel }]}>
              {formatTime(message.createdAt)}
            </PlainText>
          </PlainView>
        )}
        {!!text?.trim() && (
          <PlainView style={styles.line}>
            <AutoLinkText.AutoLink
              text={text}
              onLongPress={openMenu}
              style={[styles.text, { color: message.deletedAt ? colors.secondaryLabel : colors.label }]}
            />
            {newest && <ReadMark message={message} />}
          </PlainView>
        )}
        {hasExtras && (
          <Nork__MessageAttachment
            blocks={blocks}
            attachments={chatAttachments}
            onPerformAction={onPerformAction}
            onLongPress={openMenu}
          />
        )}
      </Pressable>
      {message.chatReactions.length > 0 && (
        <Reactions
          message={message}
          onAdd={openMenu}
          onShowPeople={(emoji) => overlays.openReactions(id, emoji)}
        />
      )}
    </PlainView>
  );
}

/** Every change of a message raises its `updatedAt`; only the addresses of its files are signed anew without that. */
const isSameMessage = (a: ChatMessage, b: ChatMessage) =>
  a.id === b.id &&
  +a.updatedAt === +b.updatedAt &&
  a.chatAttachments.length === b.chatAttachments.length &&
  a.chatAttachments.every(({ url }, index) => url === b.chatAttachments[index]?.url);

/** One row of a conversation. */
export const Nork__Message = memo(
  Message,
  (a, b) =>
    a.sameUserWithPrev === b.sameUserWithPrev &&
    a.newest === b.newest &&
    a.isMenuOpen === b.isMenuOpen &&
    isSameMessage(a.message, b.message),
);

const { marginSize, columnSize, gutterSize } = GridMetrics;
const avatarSize = Math.round(0.8 * columnSize);
const sides = { paddingLeft: marginSize + columnSize + gutterSize, paddingRight: marginSize };
const { headline, footnote, body } = Nork__UI_Text.Internal.Styles;

const styles = StyleSheet.create({
  first: { ...sides, paddingTop: Spacing.s3 },
  following: { ...sides, paddingTop: Spacing.s1 },
  // It hangs out into the margin without a position, which would make it a layer to paint.
  avatar: {
    height: 0,
    marginLeft: -columnSize - gutterSize,
    marginTop: Spacing.s1,
    marginBottom: -Spacing.s1,
  },
  bubble: {
    borderRadius: 4,
    marginHorizontal: -Spacing.s1,
    paddingHorizontal: Spacing.s1,
    paddingVertical: 2,
    userSelect: 'none',
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.s2 },
  name: { ...headline, flexShrink: 1 },
  time: footnote,
  line: { flexDirection: 'row' },
  text: { ...body, flex: 1, minWidth: 0 },
});
