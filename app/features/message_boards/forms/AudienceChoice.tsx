/*
 * Lets the user pick who something is for: everybody, specific people, or a third choice that the
 * calling form defines. It keeps no state: the current audience comes in as `value`, and each
 * selection is reported through `onChange` as a complete replacement. Two of the choices are plain
 * rows that report at once, while the middle one opens the employee picker and reports when people
 * are selected there.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { EmployeeRow } from '#/form/pickers/EmployeeRow';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import type { User } from '#/graphql/fragments/users.generated';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** Everybody, the chosen people, or the form's own third choice. */
export type Audience<Other extends string> = 'all' | Other | { specific: readonly User[] };

/**
 * Shared by the two plain choices; the row for specific people is built separately, because its
 * press belongs to the picker.
 */
type RowProps = { label: string; checked: boolean; onPress: () => void };

function Choice({ label, checked, onPress }: RowProps) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole="radio"
      accessibilityState={{ checked }}
      onPress={onPress}
    >
      <GridLayout.Row style={styles.choice}>
        <Nork__UI_CircleCheckMark checked={checked} style={styles.mark} />
        <Nork__UI_Text.Body style={styles.label}>{label}</Nork__UI_Text.Body>
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/** The names stand below the label, which leaves no room for them at its side. */
function ChosenRow({
  label,
  people = [],
  onPress,
}: {
  label: string;
  people?: readonly User[];
  onPress: () => void;
}) {
  // With no names the value side shows the placeholder for nobody instead. Not having chosen this
  // option and having chosen it with nobody ticked thus look the same here, and only the check
  // mark differs.
  const names = people.map(({ name }) => name);
  return (
    <Nork__Form_RowItem
      label={label}
      renderLabel={() => (
        <>
          <Nork__UI_Text.Body>{label}</Nork__UI_Text.Body>
          {names.length > 0 && (
            <Nork__UI_Text.Footnote color="secondaryLabel">
              {SharedUtils.ArrayEx.toString(names, true, 'employeeWithCount', '')}
            </Nork__UI_Text.Footnote>
          )}
        </>
      )}
      renderValue={() => names.length === 0 && <EmployeeRow.Nobody />}
      onPress={onPress}
    />
  );
}

type Props<Other extends string> = {
  heading: string;
  /**
   * Serves both as the value reported on press and as the one compared for the check mark, so it
   * must differ from 'all', or two rows would be checked together.
   */
  other: Other;
  labels: { all: string; specific: string; other: string };
  /**
   * One value holds the entire choice, so moving from { specific: [A, B] } to 'all' drops A and B,
   * and the picker then starts without a selection.
   */
  value: Audience<Other>;
  onChange: (audience: Audience<Other>) => void;
};

export function AudienceChoice<Other extends string>({
  heading,
  other,
  labels,
  value,
  onChange,
}: Props<Other>) {
  // Both other choices are strings, so an object can only be the one with people. An empty
  // selection is still an array and therefore truthy: { specific: [] } keeps its check mark.
  const chosen = typeof value === 'object' ? value.specific : undefined;
  return (
    <View style={styles.section}>
      <Nork__UI_Text.Headline style={styles.heading}>{heading}</Nork__UI_Text.Headline>
      <Choice label={labels.all} checked={value === 'all'} onPress={() => onChange('all')} />
      <View style={styles.specific}>
        <Nork__UI_CircleCheckMark checked={!!chosen} style={styles.mark} />
        <View style={NorkStyles.flex}>
          <Nork__Form_EmployeesSelect
            title={labels.specific}
            type_="all"
            value={chosen}
            onSelect={(specific) => onChange({ specific })}
            render={(open) => <ChosenRow label={labels.specific} people={chosen} onPress={open} />}
          />
        </View>
      </View>
      <Choice label={labels.other} checked={value === other} onPress={() => onChange(other)} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: Spacing.s6, paddingBottom: Spacing.s4 },
  heading: { paddingHorizontal: GridMetrics.paddingSize, marginBottom: Spacing.s3 },
  choice: { minHeight: 48, alignItems: 'center' },
  specific: { flexDirection: 'row', alignItems: 'center', paddingLeft: GridMetrics.paddingSize },
  mark: { marginLeft: 0 },
  label: { flex: 1, marginLeft: GridMetrics.paddingSize },
});
