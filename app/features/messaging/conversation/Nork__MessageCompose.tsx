/*
 * Ties the message composer to one channel. The draft's key joins user and channel, so accounts on
 * one device don't share drafts, and a send goes through the channel's sender.
 */
import { memo } from 'react';
import { ChatHooks } from '#/features/messaging/ChatHooks';
import type { MessageAttachmentInput } from '#/features/messaging/ChatOperations';
import { Nork__UI_MessageComposer } from '#/features/messaging/composer/Nork__UI_MessageComposer';
import type { ComposedAttachment } from '#/features/messaging/composer/useDraft';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/**
 * Puts the uploaded file's key beside its local path, and moves the measurements into `metadata`.
 */
function toInput({ s3Key, type_, object }: ComposedAttachment): MessageAttachmentInput {
  const { path, duration, size, width, height, mime } = object;
  return {
    type: type_,
    attachmentKey: s3Key,
    localUrl: path,
    metadata: { duration, size, width, height, mime },
  };
}

type Props = { channelId: string; refetching?: boolean; onSending?: () => void };

/** The composer of one channel. Arriving messages don't render it. */
export const Nork__MessageCompose = memo(function Compose({ channelId, refetching, onSending }: Props) {
  const send = ChatHooks.useMessageSender(channelId);
  const me = CurrentUserHooks.useCurrentUser();
  return (
    <Nork__UI_MessageComposer
      draftKey={`${me.id}/${channelId}`}
      uploader="CHAT_ATTACHMENT"
      refetching={refetching}
      onSendingMessage={(text, attachments, onSent, onNotSent, sendId) => {
        // An empty list goes out as undefined. `onSending` runs straight after the call and says
        // nothing of the outcome, which `onSent` or `onNotSent` reports.
        send(text, attachments.length > 0 ? attachments.map(toInput) : undefined, onSent, onNotSent, sendId);
        onSending?.();
      }}
    />
  );
});
