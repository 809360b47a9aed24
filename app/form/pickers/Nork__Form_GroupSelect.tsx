/*
 * Shows the chosen group's name in a form row and opens the picker for another. The form owns the
 * value: a choice goes out through onSelect, and the row changes once the form passes the new
 * value back in.
 */
import type { ReactNode } from 'react';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';
import type { Group } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * The picker's title is fixed below, so it is omitted here; label changes the row alone.
 */
type Props = Omit<Pickers['GROUP_SELECT_SCREEN']['inputs'], 'title'> & {
  onSelect: (group: Group | undefined) => void;
  label?: string;
  /**
   * Drawn in the row while value is missing; the picker is not told of it.
   */
  noneLabel?: string;
  height?: number;
  disabled?: boolean;
  error?: string;
  /** Draws all of it in place of the row. */
  display?: (open: () => void) => ReactNode;
};

/** A form's row for a position. */
export function Nork__Form_GroupSelect({
  value,
  onSelect,
  label = t('position'),
  noneLabel = t('none'),
  userId,
  showRecommended = true,
  allowNone = false,
  allowCreate = true,
  height,
  disabled = false,
  error,
  display,
}: Props) {
  const openPicker = usePicker('GROUP_SELECT_SCREEN', onSelect);
  const open = () =>
    openPicker({ title: t('position'), value, userId, allowNone, showRecommended, allowCreate });
  // The caller's drawing replaces the row, so label, noneLabel, height and error have no effect
  // then.
  if (display) return display(open);
  return (
    <Nork__Form_RowItem
      label={label}
      renderValue={() => (
        <Nork__UI_Text.Body color="secondaryLabel" style={{ textAlign: 'right' }}>
          {value?.name ?? noneLabel}
        </Nork__UI_Text.Body>
      )}
      onPress={open}
      touchable={!disabled}
      height={height}
      error={error}
    />
  );
}
