/*
 * Wraps the generated upload mutation in the app's mutation helper, for hooks to use.
 */
import { UploadSchedulePhotoMutation } from '#/features/schedule_views/photo_upload/UploadSchedulePhotoOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const UploadSchedulePhotoNorkMutation = NorkMutation.Make({ Mutation: UploadSchedulePhotoMutation });
