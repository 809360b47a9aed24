/*
 * Loads one person's profile by the id in the route and mounts an editor on it once the record is
 * there. The editor tells the form engine how to read the profile into input, how to turn input
 * into what is sent, and how to save. A save keeps a fixed order: the photo goes first, because
 * the mutation needs its key, and the session, the message and the closing wait for the mutation's
 * answer.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import {
  EditUserProfileForm,
  readProfile,
  toSent,
} from '#/features/user_settings/profile/EditUserProfileForm';
import { Nork__EditUserProfileScreen_FormView } from '#/features/user_settings/profile/Nork__EditUserProfileScreen_FormView';
import { useChangeSessionUser } from '#/features/user_settings/useChangeSessionUser';
import { Edits } from '#/form/engine/Edits';
import { StoredRecord } from '#/form/engine/StoredRecord';
import { useEditForm } from '#/form/engine/useEditForm';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

/** An unchanged photo has no key, a removed one the key "". */
async function getPhotoKey(before: string, after: string): Promise<{ key?: string; error?: string }> {
  if (after === before) return {};
  return after === '' ? { key: '' } : S3Upload.upload(after, 'AVATAR');
}

/**
 * The warning takes the place of the success message when an emptied address was not removed, so
 * the user sees one message and not both.
 */
function sayUpdated(isEmailKept: boolean) {
  if (!isEmailKept) return FlashMessage.showSuccessMessage('updated', 1, t('profile'));
  FlashMessage.showCustomMessage({
    type: 'warning',
    message: t('email'),
    description: t('edit_user_profile_screen.email_kept'),
  });
}

type Props = { userProfile: UserProfile; fromAddingNew?: boolean };

function ProfileEditor({ userProfile, fromAddingNew }: Props) {
  const { id: userId } = userProfile;
  // Decides whether a save also changes the session. It is passed to the view as well, for the
  // autofill of the address.
  const isOwn = CurrentUserHooks.useCurrentUser().id === userId;
  const changeSessionUser = useChangeSessionUser();
  const [updateUser] = UpdateUserNorkMutation.use();
  const showPhotoError = (text: 'photo_too_small' | 'photo_not_uploaded') => {
    FlashMessage.showErrorMessage(t(`edit_user_profile_screen.${text}`));
  };

  const form = useEditForm(EditUserProfileForm, userProfile, {
    toInput: readProfile,
    toSent,
    lists: { groups: Edits.byId },
    readNewest: (read) => read(UserProfileNorkQuery.Query, { id: userId }, ({ user }) => user),
    async save(changes, close, { stored, input }) {
      // A missing stored photo becomes "" just as in readProfile, so having no photo before and
      // after compares as equal and uploads nothing.
      const photo = await getPhotoKey(stored.avatarUrl ?? '', input.avatarUrl);
      // This one error stops the save before the mutation, so no other field is stored either.
      // After another upload error the remaining changes are still sent, with avatarKey undefined,
      // and the photo is reported afterwards.
      if (photo.error === 'File too small') return showPhotoError('photo_too_small');

      await updateUser({
        variables: { input: { userId, ...changes, avatarKey: photo.key } },
        onCompleted(saved) {
          if (!saved) return void FlashMessage.showDefaultError();
          // The session holds the person who is signed in, so the answer for a member must not be
          // written into it.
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
          // The form stays open with the photo, for a retry.
          if (photo.error) return showPhotoError('photo_not_uploaded');
          sayUpdated(input.email === '' && Boolean(stored.email));
          // When the member was only just added, closing leads on to the new member's screen with
          // the saved user. Otherwise nothing follows.
          close(fromAddingNew ? () => navigate('NEW_MEMBER_SCREEN', { updatedUser: saved }) : undefined);
        },
      });
    },
  });

  useHeader({
    right: <Nork__UI_Button.DoneButton buttonType="save" loading={form.submitting} onPress={form.submit} />,
  });
  return <Nork__EditUserProfileScreen_FormView form={form} userName={userProfile.name} isOwn={isOwn} />;
}

/** Edits one's own profile, or a member's. */
export function Nork__EditUserProfileScreen() {
  const { employeeId, employeeName, fromAddingNew } = useRouteParams<'EDIT_USER_PROFILE_SCREEN'>();
  useHeader({ title: employeeName });
  const query = UserProfileNorkQuery.use({ id: employeeId });
  return (
    <StoredRecord query={query}>
      {(userProfile) => <ProfileEditor userProfile={userProfile} fromAddingNew={fromAddingNew} />}
    </StoredRecord>
  );
}
