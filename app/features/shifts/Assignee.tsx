import { StyleSheet, View } from 'react-native';
import { OpenShiftAvatar } from '#/features/shifts/OpenShiftAvatar';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const avatarSize = 72;

/**
 * Null and undefined both count as an open shift. The name falls back on a missing assignee, not
 * on an empty name, which would show as an empty line under the avatar. Both pictures share
 * `avatarSize`, so the name sits at the same height either way.
 */
export function Assignee({ assignee }: { assignee?: Pick<User, 'name' | 'avatarUrl'> | null }) {
  return (
    <View style={styles.container}>
      {assignee ? (
        <Nork__UI_AvatarCircle size={avatarSize} imageUrl={assignee.avatarUrl} name={assignee.name} />
      ) : (
        <OpenShiftAvatar size={avatarSize} markSize={24} borderWidth={2} />
      )}
      <Nork__UI_Text.Title3 style={NorkStyles.textCenter}>
        {assignee?.name ?? t('shifts_date_details_screen.unassigned')}
      </Nork__UI_Text.Title3>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    gap: Spacing.s3,
    paddingTop: Spacing.s4,
    paddingBottom: Spacing.s2,
    paddingHorizontal: GridMetrics.marginSize,
  },
});
