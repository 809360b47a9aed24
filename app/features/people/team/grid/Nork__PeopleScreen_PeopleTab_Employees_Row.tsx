/*
 * Lays out up to three tiles side by side at a fixed height, and renders again only when one of
 * its people is a different object or their number changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__PeopleScreen_PeopleTab_Employees_Item } from '#/features/people/team/grid/Nork__PeopleScreen_PeopleTab_Employees_Item';
import type { User } from '#/graphql/fragments/users.generated';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * The tile is shorter than the row by `Spacing.s2`, which leaves the gap before the next row. The
 * list uses this same value as its recycled height, so the two must agree.
 */
const height = Nork__PeopleScreen_PeopleTab_Employees_Item.size + Spacing.s2;

type Props = { employeesList: readonly User[] };

/** Each new page cuts all rows anew. */
const showsTheSame = ({ employeesList: before }: Props, { employeesList: now }: Props) =>
  before.length === now.length && before.every((employee, index) => employee === now[index]);

const Row = memo(function Row({ employeesList }: Props) {
  return (
    <View style={styles.row}>
      {employeesList.map((employee, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: another row reuses the tiles
        <Nork__PeopleScreen_PeopleTab_Employees_Item key={column} employee={employee} />
      ))}
    </View>
  );
}, showsTheSame);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height,
    gap: GridMetrics.gutterSize,
    paddingLeft: GridMetrics.paddingSize,
  },
});

export const Nork__PeopleScreen_PeopleTab_Employees_Row = Object.assign(Row, { height });
