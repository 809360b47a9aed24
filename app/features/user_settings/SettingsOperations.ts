import { UpdateUserSettingsMutation } from '#/features/user_settings/SettingsOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Changes to what a person has set for themselves. The answer goes into the session, from where screens read it. */
export const SettingsOperations = {
  UpdateUserSettingsNorkMutation: NorkMutation.Make({ Mutation: UpdateUserSettingsMutation }),
};
