/*
 * Previews the next three paydays of a calendar while it is being edited. Starting from today in
 * the workspace's timezone, it walks day by day through a fixed span, keeps the days that isPayday
 * accepts and shows the first three. Nothing is stored: the dates are worked out again on each
 * render.
 */
import { addDays, differenceInCalendarDays, isLastDayOfMonth } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { TimeFormats } from '#/core/time/TimeFormats';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { PayFrequency } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { period: PayFrequency; endDateNumber: number };

/** Fortnights count from this Sunday, so that a calendar's paydays are the same whenever one looks. */
const firstSunday = new Date(2023, 0, 1);

/**
 * Reads endDateNumber by period: a day of the month for 'MONTHLY', with 0 as the last, otherwise a
 * weekday as getDay counts it, with 0 as Sunday.
 */
function isPayday(day: Date, { period, endDateNumber }: Props): boolean {
  if (period === 'MONTHLY')
    return endDateNumber === 0 ? isLastDayOfMonth(day) : day.getDate() === endDateNumber;
  if (day.getDay() !== endDateNumber) return false;
  // Weekday 3 shows the fortnight: 4 January 2023 is 3 days after the first Sunday and counts, 11
  // January is 10 days after and doesn't, 18 January is 17 days after, which leaves 3, and counts
  // again.
  return period === 'WEEKLY' || differenceInCalendarDays(day, firstSunday) % 14 < 7;
}

/** The next three, today included. They lie within three months. */
const upcomingPaydays = (today: Date, calendar: Props) =>
  Array.from({ length: 93 }, (_, days) => addDays(today, days))
    .filter((day) => isPayday(day, calendar))
    .slice(0, 3);

function PaydaysPreview(calendar: Props) {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  // Around midnight the workspace and the device can be on different days. The date helpers read
  // device-local fields, so the workspace's time is converted to a device date before they see it.
  const today = ZonedTime.toDevice(ZonedTime.utcToZonedTime(new Date(), timezone));
  return (
    <GridLayout.Row style={styles.row}>
      <Nork__UI_Icon.CalendarSearchIcon width={28} height={24} fill="gray" stroke="none" />
      <View style={styles.texts}>
        <Nork__UI_Text.Footnote color="secondaryLabel">
          {`${t('company_management_new_pay_period_screen.upcoming_paydays_preview')}:`}
        </Nork__UI_Text.Footnote>
        {upcomingPaydays(today, calendar).map((day) => (
          <Nork__UI_Text.Footnote key={+day}>{TimeFormats.formatFullDate(day)}</Nork__UI_Text.Footnote>
        ))}
      </View>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.s4 },
  texts: { flex: 1, gap: Spacing.s1, marginLeft: Spacing.s3, paddingTop: Spacing.s1 },
});

export const Nork__PayPeriod_PaydaysPreview = Object.assign(PaydaysPreview, { upcomingPaydays });
