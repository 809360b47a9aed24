import { useApolloClient } from '@apollo/client/react';
import {
  UpdateMembershipSettingsMutation,
  type UpdateMembershipSettingsMutationVariables,
  UpdateUserSettingsMutation,
  type UpdateUserSettingsMutationVariables,
} from '#/features/user_settings/SettingsOperations.generated';
import { useChangeSessionUser } from '#/features/user_settings/useChangeSessionUser';
import type { MutationError } from '#/graphql/fragments/common.generated';
import type { MembershipSetting } from '#/graphql/fragments/users.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { askServer } from '#/session/askServer';
import { WhoAmIQuery } from '#/session/session.generated';

const UpdateUserSettingsNorkMutation = NorkMutation.Make({ Mutation: UpdateUserSettingsMutation });
const UpdateMembershipSettingsNorkMutation = NorkMutation.Make({
  Mutation: UpdateMembershipSettingsMutation,
});

/** Each answer holds all settings, so the changes of all switches go out in one order. */
const context = { serializationKey: 'OwnSettings' };

/** For a request that failed: the change may have been made, and only its answer lost. */
function useReloadSettings() {
  const client = useApolloClient();
  const changeUser = useChangeSessionUser();
  return () =>
    void askServer(
      client,
      WhoAmIQuery,
      ({ whoami }) =>
        whoami && changeUser({ settings: whoami.settings, membershipSettings: whoami.membershipSettings }),
      { ...context, keepErrors: true },
    );
}

/** For the settings that hold in every workspace. */
function useUpdateUserSettings() {
  const [mutate] = UpdateUserSettingsNorkMutation.use();
  const changeUser = useChangeSessionUser();
  const reload = useReloadSettings();
  return (variables: UpdateUserSettingsMutationVariables) =>
    mutate({ variables, context, onCompleted: (user) => user && changeUser(user), onFailure: reload });
}

/** For one's settings in the current workspace. */
function useUpdateMembershipSettings() {
  const [mutate, loading] = UpdateMembershipSettingsNorkMutation.use();
  const changeUser = useChangeSessionUser();
  const reload = useReloadSettings();
  const enhancedUpdateMembershipSettings = (
    variables: UpdateMembershipSettingsMutationVariables,
    onCompleted: (settings: MembershipSetting | undefined) => void,
    onError: (errors: MutationError[]) => void,
    onFailure: () => void,
  ) =>
    mutate({
      variables,
      context,
      onCompleted(membershipSettings) {
        onCompleted(membershipSettings);
        if (membershipSettings) changeUser({ membershipSettings });
      },
      onError,
      onFailure() {
        onFailure();
        reload();
      },
    });
  return [enhancedUpdateMembershipSettings, loading] as const;
}

/** Changes to what a person has set for themselves. The answer goes into the session, from where screens read it. */
export const SettingsOperations = {
  UpdateUserSettingsNorkMutation,
  UpdateMembershipSettingsNorkMutation,
  useUpdateUserSettings,
  useUpdateMembershipSettings,
};
