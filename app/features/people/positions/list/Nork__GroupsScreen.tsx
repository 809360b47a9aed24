/*
 * Lists the company's positions under a title and a short description. One query supplies the
 * rows, and List also gets the query itself next to the items; opening and deleting are left to
 * the row component.
 */
import { StyleSheet } from 'react-native';
import { FullGroupsNorkQuery } from '#/features/people/positions/GroupOperations';
import { Nork__GroupsScreen_Item } from '#/features/people/positions/list/Nork__GroupsScreen_Item';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

const { Title2, Caption1 } = Nork__UI_Text;

/**
 * One shared array, so that List does not get new `items` on each render while there is no data.
 */
const none: readonly FullGroup[] = [];

export function Nork__GroupsScreen() {
  const query = FullGroupsNorkQuery.use({ filter: {} });
  const groups = query.item?.workspaceGroups ?? none;
  // List's own separators are off because the rows draw theirs. Of three positions, rows 0 and 1
  // get a line and row 2, the last, does not.
  return (
    <List
      query={query}
      items={groups}
      renderItem={(group, index) => (
        <Nork__GroupsScreen_Item group={group} hasSeparatorLine={index < groups.length - 1} />
      )}
      separator={false}
      onRefresh={false}
      header={
        <GridLayout.Row style={styles.header}>
          <Title2 accessibilityRole="header">{t('company_management_screen.positions')}</Title2>
          <Caption1 color="secondaryLabel">{t('company_management_groups_screen.description')}</Caption1>
        </GridLayout.Row>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'column', gap: Spacing.s2, paddingTop: Spacing.s2, paddingBottom: Spacing.s4 },
});
