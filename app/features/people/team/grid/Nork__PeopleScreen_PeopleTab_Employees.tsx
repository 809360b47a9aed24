/*
 * Loads the people who match the filter and lists them in rows of three tiles. The condition
 * becomes query variables, the loaded people are cut into rows, and the list draws one row per
 * item. The footer below them depends on the condition and on how many people are loaded.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import {
  type PeopleFilterCondition,
  PeopleFilterHelpers,
} from '#/features/people/team/filter/PeopleFilterHelpers';
import { Nork__PeopleScreen_PeopleTab_Employees_Row } from '#/features/people/team/grid/Nork__PeopleScreen_PeopleTab_Employees_Row';
import { QuickActionButtons } from '#/features/people/team/grid/QuickActionButtons';
import type { User } from '#/graphql/fragments/users.generated';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

type Row = readonly User[];

const perRow = 3;
/** Up to so many members, the ways to add more stand below them. */
const smallTeam = 6;

/**
 * Seven people make ceil(7 / 3) = 3 rows: 0 to 2, 3 to 5, and the seventh alone, as `slice` stops
 * at the end. No people make no rows.
 */
const toRows = (users: readonly User[]): Row[] =>
  Array.from({ length: Math.ceil(users.length / perRow) }, (_, row) =>
    users.slice(row * perRow, (row + 1) * perRow),
  );

/**
 * Built from all the ids, so a last row that fills up when more people load gets a new key.
 */
const keyExtractor = (row: Row) => row.map(({ id }) => id).join(',');
const renderItem = (row: Row) => <Nork__PeopleScreen_PeopleTab_Employees_Row employeesList={row} />;

function ListEmptyComponent() {
  return (
    <GridLayout.Row>
      <Nork__UI_Text.Body>{t('people_screen.people_tab.no_employees')}</Nork__UI_Text.Body>
    </GridLayout.Row>
  );
}

function renderFooter(condition: PeopleFilterCondition, count: number) {
  // With a filter on, a short list says nothing about the size of the team, so the count matters
  // only without one.
  if (count <= smallTeam && !PeopleFilterHelpers.isFiltering(condition)) return <QuickActionButtons />;
  if (condition.userState !== 'MISSING_INFO') return undefined;
  return <QuickActionButtons title={t('add_your_team_screen.join_code_desc')} shareJoinCodeOnly />;
}

function Employees({ filterCondition }: { filterCondition: PeopleFilterCondition }) {
  // The hook returns a new object on each render. The list's key is therefore the variables as
  // text, which changes only with their content, and a changed key mounts a new list.
  const variables = PeopleFilterHelpers.useVariablesFromFilterCondition(filterCondition);
  const query = UsersNorkQuery.use(variables);
  const rows = useMemo(() => toRows(query.items), [query.items]);
  return (
    <List
      // Another filter starts at the top.
      key={JSON.stringify(variables)}
      query={query}
      items={rows}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      recycledHeight={Nork__PeopleScreen_PeopleTab_Employees_Row.height}
      separator={false}
      contentContainerStyle={styles.content}
      empty={<ListEmptyComponent />}
      footer={renderFooter(filterCondition, query.items.length)}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: Spacing.s3 } });

export const Nork__PeopleScreen_PeopleTab_Employees = Object.assign(Employees, {
  QuickActionButtons,
  ListEmptyComponent,
  keyExtractor,
  renderItem,
});
