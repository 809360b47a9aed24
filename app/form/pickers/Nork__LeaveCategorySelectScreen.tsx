/*
 * Chooses a leave category together with its kind, paid or unpaid, in a single press. The shared
 * query supplies the entries and also the function that reads the kind out of an entry. Each row
 * shows the name with the kind beneath it, and the pressed entry is answered whole, so its id
 * carries both choices back.
 */
import isEqual from 'fast-deep-equal';
import { StyleSheet, View } from 'react-native';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { LeaveCategory } from '#/graphql/fragments/leave.generated';
import { LeaveCategoriesNorkableQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const Styles = StyleSheet.create({
  itemContainer: { flexDirection: 'row' },
  userName: { marginBottom: Spacing.s1 },
});

/** A category shows once for each kind of leave that it offers: one press chooses both. */
const LeaveCategorySelectableQuery = {
  ...LeaveCategoriesNorkableQuery,
  // In the Item below, compareValue has to follow the spread to replace the comparison by id.
  // Entries are then equal only if all their fields are: the same id with another name is a
  // different value.
  makeVariables: () => ({}),
  Item: { ...Selectable.ofRecords<LeaveCategory>(({ id }) => id), compareValue: isEqual },
};

const LeaveCategorySelectField = Nork__Form_RemoteDataSelectField.Make(LeaveCategorySelectableQuery);

function kindOf(entry: LeaveCategory): string {
  // Only the second element of the pair is needed: true, false, or undefined when the entry tells
  // no kind.
  const [, isPaid] = LeaveCategoriesNorkableQuery.extractPaidAndIdFromLeaveCategory(entry);
  // Must come before the choice below, where undefined would pass for unpaid.
  if (isPaid === undefined) return '';
  return isPaid ? t('leaves_screen.paid') : t('leaves_screen.unpaid');
}

/**
 * An absent entry is returned as it is, so nothing is drawn for it.
 */
function renderItem(entry: LeaveCategory | undefined) {
  return (
    entry && (
      <View style={Styles.itemContainer}>
        <View>
          <Nork__UI_Text.Body style={Styles.userName}>{entry.name}</Nork__UI_Text.Body>
          <Nork__UI_Text.Footnote color="secondaryLabel">{kindOf(entry)}</Nork__UI_Text.Footnote>
        </View>
      </View>
    )
  );
}

/** Chooses the category of a leave, and whether it is paid. */
function LeaveCategorySelectScreen() {
  const { inputs, select } = usePickerScreen('LEAVE_CATEGORY_SELECT_SCREEN');
  usePickerHeader(inputs.title);
  return (
    <LeaveCategorySelectField.SingleSelect
      value={inputs.value}
      renderItem={renderItem}
      onSelect={select}
      // They come whole, and the server does not search them.
      searchable={false}
    />
  );
}

export const Nork__LeaveCategorySelectScreen = Object.assign(LeaveCategorySelectScreen, {
  LeaveCategorySelectField,
  LeaveCategorySelectableQuery,
  Styles,
});
