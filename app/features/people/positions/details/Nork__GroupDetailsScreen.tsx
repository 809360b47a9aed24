/*
 * Shows one position with its colour, name and members, or a note when nobody holds it. The record
 * comes from the route and passes through useNewestRecord; the heading, the list and the menu all
 * take it from there. Those who may manage positions get a menu in the navigation header, and a
 * deletion there leads back to the list of positions.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__GroupDetail_TopMenu } from '#/features/people/positions/details/Nork__GroupDetail_TopMenu';
import { MemberRow } from '#/features/people/positions/MemberRow';
import { PositionChanges } from '#/features/people/positions/PositionChanges';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { FullGroup } from '#/graphql/fragments/groups.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Title3, Headline, Caption1 } = Nork__UI_Text;

/**
 * Used by the rows and by the separator below, so that both change together.
 */
const avatarSize = 28;
/**
 * Defined outside the component, so List gets the same function on every render.
 */
const renderMember = (user: User) => <MemberRow user={user} avatarSize={avatarSize} />;

function NoMembers() {
  return (
    <GridLayout.Row style={styles.note}>
      <Nork__UI_Icon.InformationIcon width={24} height={24} fill="indigo" stroke="none" />
      <Caption1 color="secondaryLabel" style={NorkStyles.flex}>
        {t('company_management_group_details_screen.empty_note')}
      </Caption1>
    </GridLayout.Row>
  );
}

export function Nork__GroupDetailsScreen() {
  const group = useNewestRecord(FullGroup, useRouteParams<'COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN'>().group);

  const whileInFront = useWhileInFront();
  // The deletion is answered some time after the tap, when the user may have moved on, so the
  // navigation goes through whileInFront instead of being called directly.
  const showList = () => whileInFront(() => navigate('COMPANY_MANAGEMENT_GROUPS_SCREEN'));
  const canManage = PositionChanges.useCanManage();
  useHeader({ right: canManage ? <Nork__GroupDetail_TopMenu group={group} onDeleted={showList} /> : null });

  // The count of 2 in the heading is fixed to get the plural wording; it is not the number of
  // members.
  const header = (
    <>
      <Nork__UI_RowItem
        containerStyle={styles.position}
        renderLeftIcon={() => <View style={[styles.swatch, { backgroundColor: group.color }]} />}
        renderBody={() => <Title3 accessibilityRole="header">{group.name}</Title3>}
      />
      <GridLayout.Row style={styles.heading}>
        <Headline accessibilityRole="header">{t('member_plural', { count: 2 })}</Headline>
      </GridLayout.Row>
    </>
  );
  // The separator adds up the margin, the avatar's 28 and the Spacing.s3 that MemberRow leaves
  // beside the avatar, which is where the name begins. A change to that gap is needed in both
  // places.
  return (
    <List
      items={group.users}
      renderItem={renderMember}
      separator={GridMetrics.marginSize + avatarSize + Spacing.s3}
      header={header}
      empty={<NoMembers />}
    />
  );
}

const styles = StyleSheet.create({
  position: { minHeight: 80, alignItems: 'center' },
  swatch: { width: 24, height: 24, borderRadius: 12 },
  heading: { marginTop: Spacing.s5, marginBottom: Spacing.s2 },
  note: { alignItems: 'center', gap: Spacing.s3, paddingVertical: Spacing.s2 },
});
