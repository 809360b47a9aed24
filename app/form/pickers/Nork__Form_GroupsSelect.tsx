/*
 * Lists the chosen positions as rows of a table section and ends it with a row that opens the
 * picker. The chosen rows have no press handler, so changes are made in the picker and reach the
 * form through onSelect as a list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useListPicker } from '#/form/pickers/useListPicker';
import type { Group } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  value?: readonly Group[];
  onSelect: (groups: readonly Group[]) => void;
  /** Whose own positions the picker shows first. */
  userId?: string;
  disabled?: boolean;
  /** Draws all of it in place of the rows. */
  display?: (open: () => void) => ReactNode;
};

/**
 * Takes the place of open while disabled, so the last row and a custom display still get a
 * function they can call.
 */
const nothing = () => {};

/** A form's rows for several positions: one for each, and one that leads to the picker. */
export function Nork__Form_GroupsSelect({ value, onSelect, userId, disabled = false, display }: Props) {
  // Called before the early return for display, as hooks must not depend on it.
  const openPicker = useListPicker('GROUPS_SELECT_SCREEN', value, onSelect);
  const open = disabled ? nothing : () => openPicker({ title: t('position_plural'), userId });
  if (display) return display(open);
  const plus = (
    <View style={styles.plus}>
      <Nork__UI_Icon.PlusIcon width={24} height={24} fill="none" stroke="indigo" />
    </View>
  );
  // Without a value only the row for adding is drawn. The ids are the keys, so a position may
  // appear only once in value.
  return (
    <Nork__UI_TableView.Section>
      {value?.map(({ id, name }) => (
        <Nork__UI_TableView.Row key={id} title={name} content="labelOnly" size="M" />
      ))}
      <Nork__UI_TableView.Row
        imageView={plus}
        title={t('form.group_select.add_position')}
        content="labelOnly"
        contentColor="indigo"
        size="M"
        onPress={open}
      />
    </Nork__UI_TableView.Section>
  );
}

const styles = StyleSheet.create({ plus: { marginRight: Spacing.s2 } });
