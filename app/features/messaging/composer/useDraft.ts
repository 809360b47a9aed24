import isEqual from 'fast-deep-equal';
import { type RefObject, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import type { UnsentMessage } from '#/core/store/SessionSlice';
import {
  isVideo,
  type PendingAttachment,
  usePendingAttachments,
} from '#/features/messaging/composer/usePendingAttachments';
import { useUnsent } from '#/features/messaging/composer/useUnsent';
import type { PickedImage } from '#/form/attachments/Nork__Form_AttachmentPicker';
import type { TextFieldHandle } from '#/form/fields/TextField';
import { RandomId } from '#/graphql/RandomId';
import type { Uploader } from '#/graphql/upload/S3Upload';

export type ComposedAttachment = { s3Key: string; object: PickedImage; type_: 'PHOTO' | 'VIDEO' };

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

type Options = {
  /** Who writes where. With it, what was begun or has failed is there again when the screen is opened again. */
  draftKey?: string;
  uploader?: Uploader;
  input: RefObject<TextFieldHandle | null>;
  onSendingMessage: SendHandler;
};

const compose = ({ s3Key, object }: PendingAttachment): ComposedAttachment[] =>
  s3Key === undefined ? [] : [{ s3Key, object, type_: isVideo(object) ? 'VIDEO' : 'PHOTO' }];

const joinLines = (...texts: string[]) => texts.filter(Boolean).join('\n');

/** A message as it stands in the composer: its text and attachments, until they are sent. */
export function useDraft({ draftKey, uploader, input, onSendingMessage }: Options) {
  const [text, setText] = useState('');
  const { attachments, setAttachments, replace } = usePendingAttachments(uploader);
  const focus = () => input.current?.focus();

  // Empty from a press on Send to the next render: a second press or a late keystroke finds nothing to work on.
  const draft = useRef<{ text: string; attachments: typeof attachments }>(undefined);
  useLayoutEffect(() => {
    draft.current = { text, attachments };
  });

  const restored = useRef<UnsentMessage>(undefined);
  const ownKey = useId();
  const { saveDraft, post } = useUnsent(draftKey ?? ownKey, {
    send: ({ text: message, attachments: files, sendId }, onSent, onNotSent) =>
      onSendingMessage(message, files.flatMap(compose), onSent, onNotSent, sendId),
    restore(unsent) {
      // It stands behind what has come back before it, and before whatever was begun in the meantime.
      const earlier = restored.current?.text ?? '';
      const text = joinLines(earlier, unsent.text);
      restored.current = earlier ? { text, attachments: [] } : unsent;
      setText((since) =>
        since === earlier || since.startsWith(`${earlier}\n`)
          ? joinLines(text, since.slice(earlier.length + 1))
          : joinLines(unsent.text, since),
      );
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the draft
  useEffect(saveDraft, [text, attachments]);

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
    focus();
    input.current?.clear();
    setText('');
    if (message === '' && !pending.some(({ s3Key }) => s3Key)) return;
    draft.current = undefined;
    setAttachments([]);
    const before = restored.current;
    restored.current = undefined;
    const isRetry = before?.text === message && isEqual(before.attachments, pending);
    const sendId = (isRetry && before.sendId) || RandomId.make();
    post({ sendId, text: message, attachments: pending });
  }

  return {
    text,
    attachments,
    type,
    clear: () => setText(''),
    attach: replace,
    remove: (attachment: PendingAttachment) =>
      setAttachments((list) => list.filter(({ object }) => object !== attachment.object)),
    send,
  };
}
