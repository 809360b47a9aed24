import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import { useUpdateUser } from '#/features/people/useUpdateUser';
import {
  EditUserProfileForm,
  readProfile,
  toChanges,
} from '#/features/user_settings/profile/EditUserProfileForm';
import { Nork__EditUserProfileScreen_FormView } from '#/features/user_settings/profile/Nork__EditUserProfileScreen_FormView';
import { useChangeSessionUser } from '#/features/user_settings/useChangeSessionUser';
import { untilClosed } from '#/form/engine/useClosingForm';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useLeave } from '#/navigation/api/useLeave';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { QueryView } from '#/ui/status/QueryView';

/** An unchanged photo has no key, a removed one the key "". */
async function getPhotoKey(before: string, after: string): Promise<{ key?: string; error?: string }> {
  if (after === before) return {};
  return after === '' ? { key: '' } : S3Upload.upload(after, 'AVATAR');
}

function sayUpdated(isEmailKept: boolean) {
  if (!isEmailKept) return FlashMessage.showSuccessMessage('updated', 1, t('profile'));
  FlashMessage.showCustomMessage({
    type: 'warning',
    message: t('email'),
    description: t('edit_user_profile_screen.email_kept'),
  });
}

type Props = { userProfile: UserProfile; onUpdateSuccess: (saved: UserProfile) => void };

function ProfileEditor({ userProfile, onUpdateSuccess }: Props) {
  const { id: userId, dataState } = userProfile;
  const isOwn = CurrentUserHooks.useCurrentUser().id === userId;
  const changeSessionUser = useChangeSessionUser();
  const [updateUser] = useUpdateUser(dataState);
  // What the person's changes are measured against. Later news of the profile don't move it.
  const [before, setBefore] = useState(() => readProfile(userProfile));
  const showPhotoError = (text: 'photo_too_small' | 'photo_not_uploaded') => {
    FlashMessage.showErrorMessage(t(`edit_user_profile_screen.${text}`));
  };

  const form = EditUserProfileForm.useForm(before, async (output, { notifyOnSuccess }) => {
    const photo = await getPhotoKey(before.avatarUrl, output.avatarUrl);
    if (photo.error === 'File too small') return showPhotoError('photo_too_small');

    await updateUser({
      variables: { input: { userId, ...toChanges(before, output), avatarKey: photo.key } },
      onCompleted(saved) {
        if (!saved) return void FlashMessage.showDefaultError();
        if (isOwn) {
          const { name, firstName, lastName, email, phoneNumber, birthday, avatarUrl, membershipSettings } =
            saved;
          changeSessionUser({
            name,
            firstName,
            lastName,
            email,
            phoneNumber,
            birthday,
            avatarUrl,
            membershipSettings,
          });
        }
        if (photo.error) {
          // The form stays open with the photo, for a retry.
          setBefore({ ...output, avatarUrl: before.avatarUrl, email: output.email || before.email });
          return showPhotoError('photo_not_uploaded');
        }
        sayUpdated(output.email === '' && before.email !== '');
        notifyOnSuccess();
        onUpdateSuccess(saved);
      },
    });
  });

  const { submitting } = untilClosed(form);
  useHeader({
    right: <Nork__UI_Button.DoneButton buttonType="save" loading={submitting} onPress={form.submit} />,
  });
  return <Nork__EditUserProfileScreen_FormView form={{ ...form, submitting }} userName={userProfile.name} />;
}

/** Edits one's own profile, or a member's. */
export function Nork__EditUserProfileScreen() {
  const { employeeId, employeeName, fromAddingNew } = useRouteParams<'EDIT_USER_PROFILE_SCREEN'>();
  useHeader({ title: employeeName });
  const leave = useLeave();
  const query = UserProfileNorkQuery.use({ id: employeeId });

  // The form is filled once, so it waits for the server. The cached profile serves when that fails.
  const [isAnswered, setAnswered] = useState(false);
  if (!isAnswered && !query.loading) setAnswered(true);
  if (!isAnswered) return <Nork__UI_LoadingSpinner fullScreen />;

  const onUpdateSuccess = (updatedUser: UserProfile) =>
    leave(fromAddingNew ? () => navigate('NEW_MEMBER_SCREEN', { updatedUser }) : undefined);
  return (
    <QueryView query={query} showsBar={false}>
      {(userProfile) => <ProfileEditor userProfile={userProfile} onUpdateSuccess={onUpdateSuccess} />}
    </QueryView>
  );
}
