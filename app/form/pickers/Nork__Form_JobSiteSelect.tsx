import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Popover } from '#/ui/overlays/Popover';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote } = Nork__UI_Text;

/** Longer than any screen takes to open. */
const longestOpening = 600;

/** Whether the screen stands still: what points at a place on it waits for that. */
function useHasArrived(): boolean {
  const navigation = useNavigation();
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    const arrive = () => setArrived(true);
    // A row that joins an open screen hears of no transition.
    const timer = setTimeout(arrive, longestOpening);
    const unsubscribe = navigation.addListener('transitionEnd' as never, arrive);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [navigation]);
  return hasArrived;
}

function Explanation() {
  const { gray4, black } = Theme.useColors();
  // A dark bubble over dark rows would not stand out.
  const backgroundColor = Theme.useNorkColorScheme() === 'dark' ? gray4 : black;
  const icon = <Nork__UI_Icon.InformationIcon width={20} height={20} fill="secondaryLabel" stroke="none" />;
  if (!useHasArrived()) return icon;
  return (
    <Popover
      accessibilityLabel={t('details')}
      style={[styles.bubble, { backgroundColor }]}
      content={<Footnote color="white">{t('form.job_site_select.description')}</Footnote>}
    >
      {icon}
    </Popover>
  );
}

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
  const openPicker = usePicker('JOB_SITE_SELECT_SCREEN', onSelect);
  const label = SharedUtils.StringEx.toTitleCase(title);
  const open = () => openPicker({ title: label, noneLabel, value, allowNone, schedule });
  if (display) return display(open);
  return (
    <Nork__Form_RowItem
      label={label}
      labelButton={<Explanation />}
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
  bubble: { width: 280, paddingHorizontal: Spacing.s3, paddingVertical: Spacing.s2 },
});
