/*
 * Draws a channel's emoji, or the drawing that stands for a special code, in the middle of a
 * coloured Squircle. The emoji string is first looked up in the table of drawings; what comes out
 * is either text, which gets the emoji style, or a finished element, which is placed as it is.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Squircle } from '#/ui/icons/Squircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

const { UserGroupsIcon, BubblesIcon, BubblePrivateIcon } = Nork__UI_Icon;

/** The channels that every workspace has carry a code in place of an emoji. */
const drawings: Record<string, ReactNode> = {
  ':nork_announcements:': '📣',
  ':nork_everyone:': <UserGroupsIcon fill="white" stroke="none" width={28} height={28} />,
  ':nork_open_chat:': <BubblesIcon fill="white" stroke="none" width={26} height={26} />,
  ':nork_private_chat:': <BubblePrivateIcon fill="white" stroke="none" width={26} height={26} />,
};

type Props = {
  emoji: string;
  width: number;
  height: number;
  /** A colour value. Gray while it is empty. */
  backgroundColor: string;
  borderRadius?: number;
};

/** The picture of a chat channel. */
export function Nork__UI_EmojiIcon({ emoji, width, height, backgroundColor, borderRadius }: Props) {
  const { gray } = Theme.useColors();
  // A string the table lacks stands for itself. ':nork_announcements:' also yields a string, so it
  // takes the text path below like an ordinary emoji.
  const content = drawings[emoji] ?? emoji;
  // `||` and not `??`, because an empty colour must fall back to gray too. A missing borderRadius
  // stays undefined and lets Squircle's default of 13 apply.
  return (
    <Squircle width={width} height={height} cornerRadius={borderRadius} fill={backgroundColor || gray}>
      {typeof content === 'string' ? (
        <Nork__UI_Text.Body style={styles.emoji}>{content}</Nork__UI_Text.Body>
      ) : (
        content
      )}
    </Squircle>
  );
}

/**
 * Fixed sizes: width and height change the square behind, not the emoji.
 */
const styles = StyleSheet.create({
  emoji: { fontSize: 24, fontWeight: 'bold', lineHeight: 28, textAlign: 'center' },
});
