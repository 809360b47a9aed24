/*
 * Shows the chosen job site's name in a form row, with an explanation in a popover beside the
 * label, and opens the picker on a press. The value stays with the form: the picker's answer goes
 * to onSelect, and the row follows the value it is given next.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { InfoPopover } from '#/form/fields/InfoPopover';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Body } = Nork__UI_Text;

type Props = Pickers['JOB_SITE_SELECT_SCREEN']['inputs'] & {
  onSelect: (jobSite: JobSite | undefined) => void;
  disabled?: boolean;
  error?: string;
  /** Draws all of it in place of the row. */
  display?: (open: () => void) => ReactNode;
};

/** A form's row for a job site. */
export function Nork__Form_JobSiteSelect({
  value,
  onSelect,
  title = t('job_site'),
  noneLabel = t('none'),
  allowNone = true,
  schedule,
  disabled = false,
  error,
  display,
}: Props) {
  // Since allowNone is true by default here, onSelect must be ready for undefined unless the
  // caller turns it off.
  const openPicker = usePicker('JOB_SITE_SELECT_SCREEN', onSelect);
  // Converted once for both the row's label and the picker's title, so a title from the caller is
  // changed to title case too.
  const label = SharedUtils.StringEx.toTitleCase(title);
  const open = () => openPicker({ title: label, noneLabel, value, allowNone, schedule });
  if (display) return display(open);
  return (
    <Nork__Form_RowItem
      label={label}
      labelButton={<InfoPopover text={t('form.job_site_select.description')} />}
      renderValue={() => (
        <Body color="secondaryLabel" style={styles.value}>
          {value?.name ?? t('none')}
        </Body>
      )}
      onPress={open}
      touchable={!disabled}
      error={error}
    />
  );
}

const styles = StyleSheet.create({
  value: { textAlign: 'right' },
});
