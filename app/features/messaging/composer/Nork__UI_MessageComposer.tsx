/*
 * Brings together the input, the thumbnails, the error line and the send button, and leaves the
 * state behind them to two hooks. `useWriting` says whether somebody is writing and `useDraft`
 * holds the text and attachments, along with the functions that change and send them. Thumbnails,
 * error and buttons are drawn only while writing; otherwise just the input with a faint send icon
 * is left. The owner can focus or clear the composer through its ref, and hears of changes through
 * `onWritingChange`.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AttachingAttachment } from '#/features/messaging/composer/AttachingAttachment';
import { Nork__MessageCompose_AttachButtons } from '#/features/messaging/composer/Nork__MessageCompose_AttachButtons';
import { type SendHandler, useDraft } from '#/features/messaging/composer/useDraft';
import { useWriting } from '#/features/messaging/composer/useWriting';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import type { Uploader } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * What an owner may do from outside. `CommentBar` uses `focus` to start writing from its own
 * button.
 */
export type ComposerHandle = { focus: () => void; clear: () => void };

type Props = {
  /**
   * Gets the text and attachments, then one callback for success and one for failure, as
   * `CommentThread` uses them. Until one is called the message counts as unanswered.
   */
  onSendingMessage: SendHandler;
  /** Who writes where. With it, what was begun or has failed is in the input when the screen is opened again. */
  draftKey?: string;
  /** Without it nothing can be attached. */
  uploader?: Uploader;
  /**
   * Shows a moving progress bar in place of the separator line above the input.
   */
  refetching?: boolean;
  placeholder?: string;
  buttonText?: string;
  /** The send button has come or gone. What was begun stays in the input. */
  onWritingChange?: (isWriting: boolean, begun: string) => void;
  ref?: Ref<ComposerHandle>;
};

/**
 * The input grows to a third of the screen height and then scrolls. `besideHint` widens the right
 * padding so that text doesn't run under the icon. The thumbnails get about two and a half rows,
 * so a third row is seen cut off and shows that there is more to scroll to.
 */
const Styles = StyleSheet.create({
  input: {
    maxHeight: GridMetrics.currentScreenHeight / 3,
    paddingVertical: Spacing.s4,
    paddingLeft: GridMetrics.marginSize,
    paddingRight: GridMetrics.marginSize,
  },
  besideHint: { paddingRight: 56 },
  hint: { position: 'absolute', right: Spacing.s6, top: Spacing.s4, pointerEvents: 'none' },
  thumbnailRows: { maxHeight: 2.5 * (GridMetrics.columnSize + Spacing.s4) },
  thumbnails: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.s4,
    paddingVertical: Spacing.s2,
    paddingHorizontal: GridMetrics.marginSize,
  },
  error: { paddingHorizontal: GridMetrics.marginSize },
  actions: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: GridMetrics.marginSize,
  },
  send: {
    height: 44,
    minWidth: 96,
    borderRadius: 8,
    flexDirection: 'row',
    gap: Spacing.s2,
    paddingHorizontal: Spacing.s3,
  },
  dimmed: { opacity: 0.4 },
});

/** The input under a conversation or a comment thread. It uploads what is picked; sending is the caller's. */
function MessageComposer({
  onSendingMessage,
  draftKey,
  uploader,
  refetching = false,
  placeholder = t('messages_screen.new_message'),
  buttonText = t('send'),
  onWritingChange,
  ref,
}: Props) {
  const colors = Theme.useColors();
  const input = useRef<TextFieldHandle>(null);
  // Both hooks share the `input` ref, so they act on the one field rendered below.
  const { isWriting, focusEvents, resumeAfterPicker } = useWriting(input);
  const draft = useDraft({ draftKey, uploader, input, onSendingMessage });
  const { text, attachments } = draft;

  // Has no dependency list, so the handle is renewed with each render and `clear` is the current
  // draft's.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), clear: draft.clear }));
  // Empty while writing, so that keystrokes don't set off the effect below. Once the input is
  // left, " Could we " is reported as "Could we", and text of blanks alone as nothing begun.
  const begun = isWriting ? '' : text.trim();
  // A layout effect, so that an owner such as `CommentBar` swaps its views before the screen is
  // painted. It runs on mounting too, which is how the owner learns of a restored draft.
  useLayoutEffect(() => onWritingChange?.(isWriting, begun), [isWriting, begun, onWritingChange]);

  // One message at a time: the error of the first attachment in the list that has one.
  const error = attachments.find((one) => one.error)?.error;
  // Only uploads under way hold back the send button. A failed file doesn't; the others can be
  // sent without it.
  const isUploading = attachments.some((one) => one.uploading);
  return (
    <View {...focusEvents} style={{ backgroundColor: colors.secondarySystemGroupedBackground }}>
      {refetching ? (
        <AnimatedProgressBinding.NorkProgressBar loading />
      ) : (
        <Nork__UI_SeparatorLine marginLeft={0} />
      )}
      <TextField
        {...focusEvents}
        ref={input}
        multiline
        value={text}
        onChangeText={draft.type}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        style={[Styles.input, !isWriting && Styles.besideHint]}
      />
      {!isWriting && (
        <View style={Styles.hint}>
          <Nork__UI_Icon.SendMessageFill width={24} height={24} fill="placeholderText" stroke="none" />
        </View>
      )}
      {isWriting && attachments.length > 0 && (
        <InnerScrollView
          keyboardShouldPersistTaps="always"
          style={Styles.thumbnailRows}
          contentContainerStyle={Styles.thumbnails}
        >
          {attachments.map((attachment) => (
            <AttachingAttachment
              key={attachment.object.path}
              attachment={attachment}
              onRemove={() => {
                // Puts the focus back in the input, as the thumbnails are there only while
                // somebody writes.
                input.current?.focus();
                draft.remove(attachment);
              }}
            />
          ))}
        </InnerScrollView>
      )}
      {isWriting && error !== undefined && (
        <Nork__UI_Text.Footnote color="red" accessibilityLiveRegion="polite" style={Styles.error}>
          {error}
        </Nork__UI_Text.Footnote>
      )}
      {isWriting && (
        <View style={Styles.actions}>
          <View style={NorkStyles.flexRow}>
            {uploader && (
              <Nork__MessageCompose_AttachButtons
                onPicked={(files) => {
                  // Writing is taken up again before the files are added, since their thumbnails
                  // are drawn only then.
                  resumeAfterPicker();
                  draft.attach(files);
                }}
              />
            )}
          </View>
          <Nork__UI_Button
            onPress={draft.send}
            disabled={isUploading}
            style={[Styles.send, { backgroundColor: colors.indigo }, isUploading && Styles.dimmed]}
          >
            <Nork__UI_Text.Headline color="white">{buttonText}</Nork__UI_Text.Headline>
            <Nork__UI_Icon.SendMessageFill width={18} height={18} fill="lightText" stroke="none" />
          </Nork__UI_Button>
        </View>
      )}
    </View>
  );
}

/**
 * The thumbnail and the styles can be reached through the composer, so other code may build on
 * them without importing them separately.
 */
export const Nork__UI_MessageComposer = Object.assign(MessageComposer, { AttachingAttachment, Styles });
