/*
 * Holds the files picked for a message and uploads them through the given uploader. A pick
 * replaces the whole list at once, and each upload later writes its end into its own entry. Files
 * that failed for a reason that may pass go up again when the connection returns.
 */
import { useState } from 'react';
import { Constants } from '#/core/Constants';
import type { UnsentMessage } from '#/core/store/SessionSlice';
import type { PickedImage } from '#/form/attachments/Nork__Form_AttachmentPicker';
import { S3Upload, type Uploader } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';
import { useOnReconnect } from '#/ui/status/useOnReconnect';

export type PendingAttachment = UnsentMessage['attachments'][number];

export const isVideo = ({ mime }: PickedImage) => mime.includes('video');

/**
 * A file over the limit starts with `uploading: false`, which makes `upload` skip it, and has no
 * `canRetry`.
 */
const toPending = (object: PickedImage): PendingAttachment =>
  object.size <= Constants.uploadFileLimit
    ? { object, uploading: true }
    : { object, uploading: false, error: t('messages_screen.attachment_too_large') };

const toFailure = (error: string) =>
  error === S3Upload.tooSmall
    ? { error: t('messages_screen.attachment_too_small') }
    : { error: t('network_error'), canRetry: true };

/** The files of the latest pick. They upload side by side, and each ends in a key or in an error of its own. */
export function usePendingAttachments(uploader: Uploader | undefined) {
  const [attachments, setAttachments] = useState<readonly PendingAttachment[]>([]);

  async function upload({ object, uploading }: PendingAttachment) {
    if (!uploader || !uploading) return;
    const result = await S3Upload.upload(object.path, uploader);
    const outcome = 'key' in result ? { s3Key: result.key } : toFailure(result.error);
    const ended = { object, uploading: false, ...outcome };
    // Works on the latest list and finds the file by its path, so uploads that end together keep
    // each other's results, and one whose file was removed meanwhile changes nothing.
    setAttachments((list) => list.map((one) => (one.object.path === object.path ? ended : one)));
  }

  function replace(files: readonly PickedImage[]) {
    const picked = files.map(toPending);
    setAttachments(picked);
    picked.forEach(upload);
  }

  useOnReconnect(() => {
    const retried = attachments.map((one) => (one.canRetry ? toPending(one.object) : one));
    setAttachments(retried);
    // `toPending` makes a new object and the other entries stay the same ones, so comparing by
    // identity leaves just the retried files.
    retried.filter((one, index) => one !== attachments[index]).forEach(upload);
  });

  return { attachments, setAttachments, replace };
}
