/*
 * Draws one chat message as a bubble that can be long-pressed, with the sender, text, attachments
 * and reactions around or inside it. The comparison handed to `memo` at the export decides whether
 * new props render the row again. Long presses on the bubble, on its text and on its attachments
 * all end in the same menu opener, which does nothing while the message is pending. The styles for
 * both colour schemes are built once when the module loads, and a render only picks between them.
 */
import { memo, useCallback, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import type { PerformAction, PerformMessageAction } from '#/features/messaging/ChatHooks';
import { Nork__MessageAttachment } from '#/features/messaging/conversation/blocks/Nork__MessageAttachment';
import { isPending } from '#/features/messaging/conversation/conversationRows';
import { Reactions } from '#/features/messaging/conversation/Reactions';
import { ReadMark } from '#/features/messaging/conversation/ReadMark';
import type { OverlayOpeners } from '#/features/messaging/conversation/useMessageOverlays';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { PlainText } from '#/ui/text/PlainText';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

type Props = {
  message: ChatMessage;
  /** The message above is the same person's, and only minutes older. */
  sameUserWithPrev: boolean;
  /** The newest message of the channel, and the user's own. */
  newest: boolean;
  /**
   * Swaps the plain bubble for the one with a filled background.
   */
  isMenuOpen: boolean;
  onPerformMessageAction: PerformMessageAction;
  overlays: OverlayOpeners;
};

/**
 * `overlays` and `onPerformMessageAction` are left out of the `memo` comparison, so a row keeps
 * those of its last render. They have to go on working after the parent has made new ones.
 */
function Message({ message, sameUserWithPrev, newest, isMenuOpen, onPerformMessageAction, overlays }: Props) {
  const { id, user, blocks, chatAttachments } = message;
  const look = Theme.useNorkColorScheme() === 'dark' ? looks.dark : looks.light;
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const bubble = useRef<View>(null);
  // The text that came back from an attachment's action. It shows only while the message's own
  // text is null or undefined: `??` lets even an empty `message.message` win.
  const [actionText, setActionText] = useState<string | null>();
  const text = message.message ?? actionText;
  const hasExtras = !!blocks || chatAttachments.length > 0;

  // The server knows nothing yet of a message that is being sent.
  const hasMenu = !isPending(message);
  // For a pending message this gives false and opens nothing. The bubble's ref is read at the
  // press, not during the render, when it may not be attached yet.
  const openMenu = useCallback(
    () => hasMenu && overlays.openMenu(id, bubble.current),
    [hasMenu, overlays, id],
  );
  // Binds the message's id and wraps the completion callback, so that the attachment hears the
  // result first and the row then keeps its text. Further arguments pass through untouched.
  const onPerformAction = useCallback<PerformAction>(
    (action, onCompleted, ...others) =>
      onPerformMessageAction(id)(
        action,
        (result) => {
          onCompleted(result);
          // Without a result the text of an earlier action stays; a result whose message is null
          // clears it.
          if (result) setActionText(result.message);
        },
        ...others,
      ),
    [id, onPerformMessageAction],
  );

  return (
    <View style={sameUserWithPrev ? styles.following : styles.first}>
      {!sameUserWithPrev && (
        <View style={styles.avatar}>
          <Nork__UI_AvatarCircle imageUrl={user.avatarUrl} name={user.name} size={avatarSize} />
        </View>
      )}
      <Pressable
        ref={bubble}
        // As one element it would hide its buttons and pictures from a screen reader.
        accessible={!hasExtras}
        {...menuOnLongPress(openMenu)}
        style={isMenuOpen ? look.openBubble : styles.bubble}
      >
        {!sameUserWithPrev && (
          <View style={styles.header}>
            <PlainText numberOfLines={1} style={look.name}>
              {SharedUtils.StringEx.truncate(user.name, 24)}
            </PlainText>
            <PlainText style={look.time}>{formatTime(message.createdAt)}</PlainText>
          </View>
        )}
        {!!text?.trim() && (
          <View style={styles.line}>
            <AutoLinkText.AutoLink
              text={text}
              onLongPress={openMenu}
              style={message.deletedAt ? look.removedText : look.text}
            />
            {newest && <ReadMark message={message} />}
          </View>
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
    </View>
  );
}

/**
 * Every change of a message raises its `updatedAt`, with two exceptions: the notice in place of a deleted one comes in
 * the reader's language, and the addresses of files are signed anew.
 */
const isSameMessage = (a: ChatMessage, b: ChatMessage) =>
  a.id === b.id &&
  +a.updatedAt === +b.updatedAt &&
  a.message === b.message &&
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
/**
 * Four fifths of a grid column in whole units: a column of 52 gives 41.6, rounded to 42.
 */
const avatarSize = Math.round(0.8 * columnSize);
/**
 * The left padding leaves the avatar's column free. The avatar is placed absolutely and takes no
 * room itself, and rows without one keep the same indent, so all texts line up.
 */
const sides = { paddingLeft: marginSize + columnSize + gutterSize, paddingRight: marginSize };
const { headline, footnote, body } = Nork__UI_Text.Internal.Styles;

/**
 * The negative margin cancels the horizontal padding. The content stays on the grid, while the
 * background of an open bubble reaches a little beyond it.
 */
const bubble: ViewStyle = {
  borderRadius: 4,
  marginHorizontal: -Spacing.s1,
  paddingHorizontal: Spacing.s1,
  paddingVertical: 2,
};
/**
 * `minWidth: 0` with `flex: 1` lets long text wrap within the row and leave room for the read mark
 * beside it.
 */
const text: TextStyle = { ...body, flex: 1, minWidth: 0 };

const styles = StyleSheet.create({
  first: { ...sides, paddingTop: Spacing.s3 },
  following: { ...sides, paddingTop: Spacing.s1 },
  avatar: { position: 'absolute', left: marginSize, top: Spacing.s4 },
  bubble,
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.s2 },
  line: { flexDirection: 'row' },
});

/** Made once, and not for each row. */
const makeLook = ({ label, secondaryLabel, secondarySystemGroupedBackground }: ThemePalette) =>
  StyleSheet.create({
    openBubble: { ...bubble, backgroundColor: secondarySystemGroupedBackground },
    name: { ...headline, flexShrink: 1, color: label },
    time: { ...footnote, color: secondaryLabel },
    text: { ...text, color: label },
    removedText: { ...text, color: secondaryLabel },
  });
/**
 * Runs while the module loads, so `bubble`, `text` and the font styles must be declared above it.
 */
const looks = { light: makeLook(Theme.Palette.light), dark: makeLook(Theme.Palette.dark) };
