/*
 * Shows the chosen leave category as a form row and opens a picker when pressed, with `onSelect`
 * to take the picker's answer. The row keeps no choice of its own: the value, the error and the
 * loading flag come from its parent.
 */
import { StyleSheet } from 'react-native';
import { categoryText } from '#/features/leave_requests/categoryText';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { usePicker } from '#/form/pickers/usePicker';
import type { LeaveCategory } from '#/graphql/Fragments';
import { LeaveCategoriesNorkableQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

type Props = {
  value?: LeaveCategory;
  onSelect: (entry: LeaveCategory | undefined) => void;
  error?: string;
  loading?: boolean;
};

function textOf(entry: LeaveCategory | undefined): string {
  if (!entry) return t('none');
  const [, paid] = LeaveCategoriesNorkableQuery.extractPaidAndIdFromLeaveCategory(entry);
  // When the entry doesn't tell paid from unpaid, the row stays blank rather than claim either; no
  // entry at all reads as the 'none' text.
  return paid === undefined ? '' : categoryText({ leaveCategory: entry, paid });
}

/** A form's row for the category of a leave, and whether it is paid. */
export function Nork__Form_LeaveCategorySelect({ value, onSelect, error, loading = false }: Props) {
  const open = usePicker('LEAVE_CATEGORY_SELECT_SCREEN', onSelect);
  const title = t('leaves_screen.leave_category');
  return (
    <Nork__Form_RowItem
      label={title}
      error={error}
      onPress={() => open({ title, value })}
      renderValue={() =>
        loading ? (
          <Nork__UI_LoadingSpinner />
        ) : (
          <Nork__UI_Text.Body color="secondaryLabel" style={styles.value}>
            {textOf(value)}
          </Nork__UI_Text.Body>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ value: { textAlign: 'right' } });
