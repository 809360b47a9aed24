/*
 * Hands out the signed form with which a client uploads one file to the storage. Each request
 * first clears the forms that have run out, then records a PendingUpload. The key and signature
 * sent back are those of that row, so the stored record and the form agree.
 */
import { addMinutes, defineRules, newId, randomText, refuse } from '#server/core';
import { uploadPath } from '#server/core/files';

const folders: Record<string, string> = {
  PHOTO: 'photos',
  CHAT_ATTACHMENT: 'chat',
  SCHEDULE_PHOTO: 'schedules',
  AVATAR: 'avatars',
};

/**
 * In minutes: a form made at 10:00 runs until 10:15, and its row goes with the first request after
 * that.
 */
const formLifetime = 15;

/** Files go straight to the storage, with a form signed for one key. */
export const uploadRules = defineRules({
  mutations: {
    generateUploadUrl({ uploader }, { db, now, company }) {
      const folder = folders[uploader];
      if (!folder) throw refuse('invalid_action', `There is no place for "${uploader}".`, 'uploader');
      for (const old of db.PendingUpload.list(({ expiresAt }) => expiresAt < now()))
        db.PendingUpload.remove(old);
      const upload = db.PendingUpload.add({
        // The storage puts the file's own name in its place.
        key: `${folder}/${newId()}/\${filename}`,
        signature: randomText(40),
        expiresAt: addMinutes(now(), formLifetime),
      });
      return {
        acl: 'private',
        key: upload.key,
        policy: Buffer.from(JSON.stringify({ expiration: upload.expiresAt, key: upload.key })).toString(
          'base64',
        ),
        uri: `${company.files.origin}${uploadPath}`,
        xAmzAlgorithm: 'AWS4-HMAC-SHA256',
        xAmzCredential: 'local',
        xAmzDate: now().replace(/[-:]|\.\d+/g, ''),
        xAmzSignature: upload.signature,
      };
    },
  },
});
