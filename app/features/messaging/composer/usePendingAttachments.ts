import { useState } from 'react';
import { Constants } from '#/core/Constants';
import type { PickedImage } from '#/form/attachments/Nork__Form_AttachmentPicker';
import { S3Upload, type Uploader } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';

export type PendingAttachment = { object: PickedImage; s3Key?: string; uploading: boolean; error?: string };

export const isVideo = ({ mime }: PickedImage) => mime.includes('video');

const toPending = (object: PickedImage): PendingAttachment =>
  object.size <= Constants.uploadFileLimit
    ? { object, uploading: true }
    : { object, uploading: false, error: t('messages_screen.attachment_too_large') };

/** The files of the latest pick. They upload side by side, and each ends in a key or in an error of its own. */
export function usePendingAttachments() {
  const [attachments, setAttachments] = useState<readonly PendingAttachment[]>([]);

  async function upload(object: PickedImage, uploader: Uploader) {
    const result = await S3Upload.upload(object.path, uploader);
    const ended = { object, uploading: false, ...('key' in result ? { s3Key: result.key } : result) };
    setAttachments((list) => list.map((one) => (one.object.path === object.path ? ended : one)));
  }

  function replace(files: readonly PickedImage[], uploader: Uploader) {
    const picked = files.map(toPending);
    setAttachments(picked);
    for (const { object, uploading } of picked) if (uploading) void upload(object, uploader);
  }

  return { attachments, setAttachments, replace };
}
