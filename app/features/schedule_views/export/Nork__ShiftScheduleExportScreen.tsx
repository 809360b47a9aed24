/*
 * Lists the ways to export the schedule as rows that navigate onwards. The two file exports share
 * one screen and differ only in the `format` param, while the calendar has a screen of its own.
 * The rows come from a constant table, so a new way is added there and not in the markup.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Also part of the separator's left margin: page margin, badge and the gap after it add up to
 * where the row's text begins.
 */
const badgeSize = 44;

/**
 * `name` is both the React key and a part of the translation keys, so each entry needs a `title`
 * and a `body` text under that name. `as const` keeps the names as literal types, from which the
 * full keys can be type-checked.
 */
const ways = [
  {
    name: 'export_to_csv',
    Icon: Nork__UI_Icon.Export,
    open: () => navigate('SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN', { format: 'SPREADSHEET' }),
  },
  {
    name: 'export_to_image',
    Icon: Nork__UI_Icon.ImageIcon,
    // For this format the screen shows a maintenance notice in place of the form.
    open: () => navigate('SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN', { format: 'IMAGE' }),
  },
  {
    name: 'sync_with_gg_calendar',
    Icon: Nork__UI_Icon.CalendarIcon,
    open: () => navigate('SHIFT_SCHEDULE_ICAL_URL_SCREEN', { smso: false }),
  },
] as const;

/** The ways to take the schedule out of the application. */
export function Nork__ShiftScheduleExportScreen() {
  const { indigo } = Theme.useColors();
  return (
    <PageScrollView>
      <GridLayout.Row style={styles.title}>
        <Nork__UI_Text.BigTitle accessibilityRole="header">
          {t('shift_schedule_export_screen.title')}
        </Nork__UI_Text.BigTitle>
      </GridLayout.Row>
      <Nork__UI_TableView.Section separatorMarginLeft={GridMetrics.marginSize + badgeSize + Spacing.s4}>
        {ways.map(({ name, Icon, open }) => (
          <Nork__UI_TableView.NavigationRow
            key={name}
            size="XL"
            wraps
            title={t(`shift_schedule_export_screen.${name}.title`)}
            content={{ subTitle: t(`shift_schedule_export_screen.${name}.body`) }}
            imageView={
              <View style={[styles.badge, { backgroundColor: indigo }]}>
                <Icon width={22} height={22} fill="white" stroke="none" />
              </View>
            }
            onPress={open}
          />
        ))}
      </Nork__UI_TableView.Section>
    </PageScrollView>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: Spacing.s4, paddingBottom: Spacing.s8 },
  badge: {
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    marginRight: Spacing.s4,
    ...NorkStyles.center,
  },
});
