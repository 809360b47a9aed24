/*
 * Puts a row of buttons at the bottom of a page and swaps it for the message composer while
 * somebody writes. Pressing the comment button focuses the hidden composer, which reports back
 * through `onWritingChange`; that report, not the press itself, switches the two views. When
 * writing stops, the text left in the input comes back with the report and is shown on the button.
 */
import { type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type ComposerHandle,
  Nork__UI_MessageComposer,
} from '#/features/messaging/composer/Nork__UI_MessageComposer';
import type { SendHandler } from '#/features/messaging/composer/useDraft';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

type ButtonProps = {
  icon?: ReactNode;
  text: string;
  color?: ThemeColor;
  lines?: number;
  loading?: boolean;
  onPress: () => void;
};

/**
 * `lines` caps the text at two lines unless the caller says otherwise, and a missing `icon` leaves
 * its view empty.
 */
function Button({ icon, text, color = 'label', lines = 2, loading, onPress }: ButtonProps) {
  return (
    <Nork__UI_Button onPress={onPress} loading={loading} style={styles.button}>
      <View>{icon}</View>
      <Nork__UI_Text.Headline color={color} numberOfLines={lines} style={styles.text}>
        {text}
      </Nork__UI_Text.Headline>
    </Nork__UI_Button>
  );
}

/** The record's next step, beside the comment button. */
function Action(props: ButtonProps) {
  // The dividing line belongs to the action, so a bar without an action has none.
  const { separator } = Theme.useColors();
  return (
    <>
      <View style={{ width: StyleSheet.hairlineWidth, backgroundColor: separator }} />
      <Button {...props} />
    </>
  );
}

export type CommentBarProps = {
  placeholder: string;
  /** "Comment", unless given. */
  buttonText?: string;
  /** A `CommentThread.Action`, or nothing. */
  action?: ReactNode;
};

type Props = CommentBarProps & { draftKey: string; onOpen: () => void; onSend: SendHandler };

/** The buttons, or the composer while somebody writes. Both stay mounted: the input takes the focus and keeps its text. */
function Bar({ placeholder, buttonText = t('comment'), action, draftKey, onOpen, onSend }: Props) {
  const { separator, secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  const { bottom } = useSafeAreaInsets();
  const composer = useRef<ComposerHandle>(null);
  const [isWriting, setWriting] = useState(false);
  // Text left unsent, or an empty string. With "Could we" the button shows those words on one line
  // in the secondary colour; with nothing begun it shows `buttonText` on up to two lines.
  const [begun, setBegun] = useState('');
  // Kept stable because the composer's effect depends on it: a new function each time would make
  // that effect run after every render of the bar.
  const onWritingChange = useCallback((isNow: boolean, text: string) => {
    setWriting(isNow);
    setBegun(text);
  }, []);
  return (
    <View style={{ backgroundColor }}>
      <View style={!isWriting && styles.hidden}>
        <Nork__UI_MessageComposer
          ref={composer}
          draftKey={draftKey}
          placeholder={placeholder}
          onSendingMessage={onSend}
          onWritingChange={onWritingChange}
        />
      </View>
      <View style={[styles.bar, { borderColor: separator, marginBottom: bottom }, isWriting && styles.gone]}>
        <Button
          icon={<Nork__UI_Icon.PlusBubbleIcon width={17.11} height={16} fill="label" stroke="none" />}
          text={begun || buttonText}
          color={begun ? 'secondaryLabel' : 'label'}
          lines={begun ? 1 : 2}
          onPress={() => {
            // Works only because the composer is mounted even while it is hidden; there would be
            // no ref to focus otherwise.
            composer.current?.focus();
            onOpen();
          }}
        />
        {action}
      </View>
    </View>
  );
}

/**
 * The composer is collapsed to no height and ignores touches, but stays in the layout, since it
 * has to take the focus. The button row needs no focus and is simply not displayed.
 */
const styles = StyleSheet.create({
  hidden: { height: 0, opacity: 0, pointerEvents: 'none' },
  gone: { display: 'none' },
  bar: { height: 60, flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  button: { flex: 1, flexDirection: 'row', gap: Spacing.s3, paddingHorizontal: Spacing.s2 },
  text: { flexShrink: 1 },
});

export const CommentBar = Object.assign(Bar, { Action });
