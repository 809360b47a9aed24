/*
 * Shows one availability entry read-only, under a header that names its type. The route's `id`
 * drives the query, and the loaded item feeds both the header and the body, while the route's
 * title and color fill the header until it arrives. The body turns the entry into label and value
 * rows. The period is put on the entry's own timezone before it is compared or formatted, and the
 * repetition becomes words.
 */
import { isSameDay } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { TimeFormats } from '#/core/time/TimeFormats';
import { ZonedTime } from '#/core/time/ZonedTime';
import { AvailabilityNorkQuery } from '#/features/availability/AvailabilityOperations';
import { AvailabilityType } from '#/features/availability/AvailabilityType';
import { Nork__AvailabilityDetailsScreen_HeaderRightButton } from '#/features/availability/details/Nork__AvailabilityDetailsScreen_HeaderRightButton';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import type { Availability } from '#/graphql/fragments/availability.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Headline } = Nork__UI_Text;
/**
 * Shared by the period rows, so that a plain date and a date with hours take the same height. The
 * created and updated rows pass no height.
 */
const dateRowHeight = 48;

/**
 * `formatDate` gives the day, and `renderValue` puts the hour beside it. The moment is formatted
 * as it comes, so a caller that wants the entry's clock must convert it first, as `periodRows`
 * does.
 */
function MomentRow({ label, moment, height }: { label: string; moment: Date; height?: number }) {
  const formatHourMin = TimeFormatHooks.useFormatHourMin();
  return (
    <Nork__UI_InfoRow
      label={label}
      height={height}
      value={TimeFormats.formatDate(moment)}
      renderValue={(day) => (
        <View style={styles.moment}>
          <Body color="secondaryLabel">{day}</Body>
          <Body color="secondaryLabel">{formatHourMin(moment)}</Body>
        </View>
      )}
    />
  );
}

/**
 * This is called as a plain function and returns early in one case, so it must not use hooks. The
 * hour format needs one, which is why those rows are `MomentRow` components.
 */
function periodRows({ allDay, timezone, ...period }: Availability) {
  const from = ZonedTime.utcToZonedTime(period.from, timezone);
  const to = ZonedTime.utcToZonedTime(period.to, timezone);
  // The zone conversion has to come before this test. An all-day entry from 22:00 UTC on 4 May to
  // 21:59 UTC on 5 May, in a zone two hours ahead, runs from 00:00 to 23:59 on 5 May and gets a
  // single date row. Compared in UTC, it would span two days.
  if (allDay && isSameDay(from, to)) {
    return (
      <Nork__UI_InfoRow label={t('date')} height={dateRowHeight} value={TimeFormats.formatShortDate(from)} />
    );
  }
  // What is left is an all-day entry over several days, shown as two full dates, or a part-day
  // entry, shown as two dates with hours, even when both fall on one day.
  return [
    { label: t('from'), moment: from },
    { label: t('to'), moment: to },
  ].map(({ label, moment }) =>
    allDay ? (
      <Nork__UI_InfoRow
        key={label}
        label={label}
        height={dateRowHeight}
        value={TimeFormats.formatFullDate(moment)}
      />
    ) : (
      <MomentRow key={label} label={label} height={dateRowHeight} moment={moment} />
    ),
  );
}

function repeatText({ recurrence, timezone }: Availability): string {
  if (!recurrence) return t('form.recurrence_input.not_repeat');
  const rule = RecurrenceRule.parse(recurrence.rrule);
  // A rule that can't be parsed is shown as its raw text, so the row still tells that the entry
  // repeats.
  return rule ? RecurrenceRule.toWords(rule, timezone) : recurrence.rrule;
}

/**
 * A note of nothing but spaces is trimmed to an empty string and reads as not set. The two
 * timestamps are compared as numbers, because two `Date` objects are never equal by `===`. An
 * entry whose timestamps are equal has no updated row.
 */
function AvailabilityDetails({ availability }: { availability: Availability }) {
  const { user, allDay, note, createdAt, updatedAt } = availability;
  return (
    <Nork__UI_TableView.Section
      showHeaderSeparator={false}
      showFooterSeparator={false}
      separatorMarginLeft={0}
      containerStyle={{ backgroundColor: Theme.useColor('systemBackground') }}
    >
      <Nork__UI_InfoRow label={t('employee')} value={user.name} />
      <Nork__UI_InfoRow label={t('all_day')} value={t(allDay ? 'yes' : 'no')} />
      {periodRows(availability)}
      <Nork__UI_InfoRow label={t('note')} value={note?.trim() || t('not_set')} />
      <Nork__UI_InfoRow label={t('repeat')} value={repeatText(availability)} />
      <MomentRow label={t('created_at')} moment={createdAt} />
      {+updatedAt !== +createdAt && <MomentRow label={t('updated_at')} moment={updatedAt} />}
    </Nork__UI_TableView.Section>
  );
}

/** One entry, or one occurrence of a series. */
export function Nork__AvailabilityDetailsScreen() {
  const { id, title = t('preference'), color } = useRouteParams<'AVAILABILITY_DETAILS_SCREEN'>();
  const palette = Theme.useColors();
  const query = AvailabilityNorkQuery.use({ id });
  const { item, refetch, refetching } = query;
  // Undefined until the item is there. The header then falls back to the route's title and color,
  // or to the general word for a preference when the route has no title.
  const look = item && AvailabilityType.lookOf(item.type);

  // Set outside `QueryView`, so the header doesn't wait for the entry. The menu does, since it
  // needs the record for its policy and actions.
  useHeader({
    title: (
      <View style={styles.title}>
        <AvailabilityType.Circle size={20} color={look ? palette[look.color] : color} />
        <Headline accessibilityRole="header" numberOfLines={1} style={styles.titleText}>
          {look ? look.label : title}
        </Headline>
      </View>
    ),
    right: item ? <Nork__AvailabilityDetailsScreen_HeaderRightButton availability={item} /> : null,
  });
  return (
    <QueryView query={query}>
      {(availability) => (
        <PageScrollView
          refreshControl={
            <Nork__UI_RefreshControl refreshing={refetching} onRefresh={() => void refetch()} />
          }
        >
          <AvailabilityDetails availability={availability} />
        </PageScrollView>
      )}
    </QueryView>
  );
}

/**
 * The title text may shrink, so a long label is cut to one line and the circle keeps its place. In
 * `moment`, the hour wraps below the day when both don't fit.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '100%' },
  titleText: { flexShrink: 1 },
  moment: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: Spacing.s5,
    maxWidth: '100%',
  },
});
