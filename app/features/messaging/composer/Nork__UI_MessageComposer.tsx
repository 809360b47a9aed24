import isEqual from 'fast-deep-equal';
import { type Ref, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AttachingAttachment } from '#/features/messaging/composer/AttachingAttachment';
import { Nork__MessageCompose_AttachButtons } from '#/features/messaging/composer/Nork__MessageCompose_AttachButtons';
import {
  isVideo,
  type PendingAttachment,
  usePendingAttachments,
} from '#/features/messaging/composer/usePendingAttachments';
import { type Unsent, useUnsent } from '#/features/messaging/composer/useUnsent';
import { useWriting } from '#/features/messaging/composer/useWriting';
import type { PickedImage } from '#/form/attachments/Nork__Form_AttachmentPicker';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import { RandomId } from '#/graphql/RandomId';
import type { Uploader } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

export type ComposedAttachment = { s3Key: string; object: PickedImage; type_: 'PHOTO' | 'VIDEO' };
export type ComposerHandle = { focus: () => void; clear: () => void };

/**
 * `onNotSent` is for a refusal and for a failure: it puts the text and the attachments back. Sent again unchanged they
 * have the same `sendId`, by which the server knows a message that it has already.
 */
export type SendHandler = (
  text: string,
  attachments: ComposedAttachment[],
  onSent: () => void,
  onNotSent: () => void,
  sendId: string,
) => void;

type Props = {
  onSendingMessage: SendHandler;
  /** Who writes where. With it, what was begun or has failed is in the input when the screen is opened again. */
  draftKey?: string;
  /** Without it nothing can be attached. */
  uploader?: Uploader;
  refetching?: boolean;
  placeholder?: string;
  buttonText?: string;
  /** The send button has come or gone. */
  onWritingChange?: (isWriting: boolean) => void;
  ref?: Ref<ComposerHandle>;
};

const compose = ({ s3Key, object }: PendingAttachment): ComposedAttachment[] =>
  s3Key === undefined ? [] : [{ s3Key, object, type_: isVideo(object) ? 'VIDEO' : 'PHOTO' }];

const nothing = () => {};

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
  const [text, setText] = useState('');
  const { attachments, setAttachments, replace } = usePendingAttachments(uploader);
  const { isWriting, focusEvents, resumeAfterPicker } = useWriting(input);
  const focus = () => input.current?.focus();

  useImperativeHandle(ref, () => ({ focus, clear: () => setText('') }));
  useLayoutEffect(() => onWritingChange?.(isWriting), [isWriting, onWritingChange]);

  // Empty from a press on Send to the next render: a second press or a late keystroke finds nothing to work on.
  const draft = useRef<{ text: string; attachments: typeof attachments }>(undefined);
  useLayoutEffect(() => {
    draft.current = { text, attachments };
  });

  const restored = useRef<Unsent>(undefined);
  const ownKey = useId();
  const giveBack = useUnsent(draftKey ?? ownKey, {
    restore(unsent) {
      restored.current = unsent;
      // Whatever was begun in the meantime stays too.
      setText((since) => [unsent.text, since].filter(Boolean).join('\n'));
      setAttachments((since) => [
        ...unsent.attachments.filter(({ object }) => !since.some((one) => one.object.path === object.path)),
        ...since,
      ]);
      if (unsent.sendId) focus();
    },
    getDraft() {
      if (!draftKey || !draft.current) return undefined;
      // An upload ends unheard once the screen is gone.
      const uploaded = draft.current.attachments.filter(({ s3Key }) => s3Key);
      const before = restored.current;
      // One that has failed keeps its id: the server may have it already.
      if (before?.text === draft.current.text && isEqual(before.attachments, uploaded)) return before;
      const isEmpty = draft.current.text.trim() === '' && uploaded.length === 0;
      return isEmpty ? undefined : { text: draft.current.text, attachments: uploaded };
    },
  });

  function type(typed: string) {
    if (!draft.current) return;
    // The same words typed anew are a new message.
    if (typed === '') restored.current = undefined;
    setText(typed);
  }

  function send() {
    if (!draft.current) return;
    const { text: typed, attachments: pending } = draft.current;
    const message = typed.trim();
    const composed = pending.flatMap(compose);
    focus();
    input.current?.clear();
    setText('');
    if (message === '' && composed.length === 0) return;
    draft.current = undefined;
    setAttachments([]);
    const before = restored.current;
    restored.current = undefined;
    const isRetry = before?.text === message && isEqual(before.attachments, pending);
    const sendId = (isRetry && before.sendId) || RandomId.make();
    const unsent = { sendId, text: message, attachments: pending };
    onSendingMessage(message, composed, nothing, () => giveBack(unsent), sendId);
  }

  const error = attachments.find((one) => one.error)?.error;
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
        onChangeText={type}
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
        <ScrollView
          keyboardShouldPersistTaps="always"
          style={Styles.thumbnailRows}
          contentContainerStyle={Styles.thumbnails}
        >
          {attachments.map((attachment) => (
            <AttachingAttachment
              key={attachment.object.path}
              attachment={attachment}
              onRemove={() => {
                focus();
                setAttachments((list) => list.filter(({ object }) => object !== attachment.object));
              }}
            />
          ))}
        </ScrollView>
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
                  resumeAfterPicker();
                  replace(files);
                }}
              />
            )}
          </View>
          <Nork__UI_Button
            onPress={send}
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

export const Nork__UI_MessageComposer = Object.assign(MessageComposer, { AttachingAttachment, Styles });
