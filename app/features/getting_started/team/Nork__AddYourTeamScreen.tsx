/*
 * Offers the ways to add members as rows that each navigate to a screen of their own; nothing is
 * created here. The policy decides whether the choice shows at all, and ownership decides whether
 * the contacts and join code rows appear. Someone who may manage people without being the owner
 * therefore sees a single row.
 */
import { StyleSheet, View } from 'react-native';
import { WayToAdd } from '#/features/getting_started/team/WayToAdd';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** The choice of how to add members. A link can bring anybody here. */
export function Nork__AddYourTeamScreen() {
  const isOwner = CurrentUserHooks.useIsOwner();
  const can = PolicyHooks.useNorkGeneralPolicy();
  const { label } = Theme.useColors();
  // This return has to stay below the hooks, because React needs them called in the same order on
  // each render. It also covers people who arrive by a link without the permission.
  if (!can('People_Manage')) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;

  // Used twice: as the heading here and as the back title handed to the join code screen.
  const title = t('add_your_team_screen.title');
  return (
    <PageScrollView contentContainerStyle={styles.page}>
      <Nork__UI_Text.BigTitle accessibilityRole="header" style={styles.title}>
        {title}
      </Nork__UI_Text.BigTitle>
      <View style={styles.picture}>
        <Illustrations.InviteTeam width={165} height={114} fill={label} />
      </View>
      <Nork__UI_TableView.Section separatorMarginLeft={WayToAdd.titleInset}>
        <WayToAdd way="add_team_member" onPress={() => navigate('NEW_MEMBER_SCREEN')} />
        {isOwner && (
          <WayToAdd way="import_from_contacts" onPress={() => navigate('CONTACTS_SELECT_SCREEN')} />
        )}
        {isOwner && (
          <WayToAdd
            way="share_join_code"
            onPress={() => navigate('SHARE_JOIN_CODE_SCREEN', { headerBackTitle: title })}
          />
        )}
      </Nork__UI_TableView.Section>
    </PageScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: Spacing.s4, paddingBottom: Spacing.s8 },
  title: { marginHorizontal: GridMetrics.marginSize },
  picture: { alignItems: 'center', marginVertical: Spacing.s5 },
});
