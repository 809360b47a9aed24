/*
 * Draws the strip under the day headers, with a marker for each kind of calendar event and the
 * event texts in a popover. The events of the selected schedule's week are queried here and sorted
 * into days by the workspace's time zone. The parent owns the refresh: when it sets `loading`,
 * this component refetches its events too and shows a progress bar in place of the separator line.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { useLatest } from '#/core/useLatest';
import { CalendarEventTexts } from '#/features/team_schedule/CalendarEventTexts';
import { DayLines } from '#/features/team_schedule/grid/DayLines';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { CalendarEventsNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { WeekVariables } from '#/features/team_schedule/WeekVariables';
import type { CalendarEvent } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Popover } from '#/ui/overlays/Popover';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { employeeWidth, cellWidth } = ScheduleGridMetrics;
const { describe, markerOf } = CalendarEventTexts;

/** An event has no zone of its own: it is a calendar day, or begins on the workspace's clock. */
const dayOf = ({ from }: CalendarEvent, zone: string) =>
  from.toISOString().endsWith('T00:00:00.000Z') ? CalendarDay.fromWire(from) : CalendarDay.inZone(from, zone);

/**
 * An event without a text is left out of the spoken label, which falls back to the word for a note
 * when nothing remains. In the popover such an event keeps a blank line.
 */
function DayEvents({ events }: { events: CalendarEvent[] }) {
  // The empty slot keeps its width, or the marks of later days would slide to the left.
  if (events.length === 0) return <View style={styles.slot} />;
  // Markers are shown once for each type: two events of one type and one of another give two
  // markers, but three lines in the popover.
  const types = [...new Set(events.map(({ eventType }) => eventType))];
  return (
    <Popover
      side="bottom"
      style={styles.popover}
      accessibilityLabel={events.map(describe).filter(Boolean).join('. ') || t('note')}
      content={events.map((event) => (
        <Nork__UI_Text.Footnote key={event.id} color="white">
          {describe(event) || ' '}
        </Nork__UI_Text.Footnote>
      ))}
    >
      <View style={[styles.slot, styles.marked]}>
        {types.map((type) => (
          <Nork__UI_Text.Caption2 key={type} style={styles.marker}>
            {markerOf(type)}
          </Nork__UI_Text.Caption2>
        ))}
      </View>
    </Popover>
  );
}

/** Under the days: marks for holidays, closed days and notes, and the bar that runs while the week is refreshed. */
export function DateHeaderSeparator({ week, loading = false }: { week: Week; loading?: boolean }) {
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const query = CalendarEventsNorkQuery.use(WeekVariables.of(week, { scheduleId }).calendarEvents);
  // While the query is still loading, a refetch would only ask for the same events twice.
  // `useLatest` lets the effect reach the current query without listing it as a dependency.
  const refresh = useLatest(() => query.loading || query.refetch());
  // Depends on `loading` alone, so a refresh refetches once when it begins, however often the
  // strip renders during it.
  useEffect(() => {
    if (loading) void refresh();
  }, [loading]);

  // Only `from` decides the day. In a workspace at UTC+2, an event from 22:30Z on June 9 begins at
  // 00:30 on June 10 and is marked there. One from exactly midnight UTC is taken as a calendar day
  // and is not moved by the zone.
  const days = WeekMonth.Week.days(week)
    .map(CalendarDay.of)
    .map((day) => ({ day, events: query.items.filter((event) => dayOf(event, timezone) === day) }));
  return (
    <>
      <View style={styles.strip}>
        <DayLines />
        {days.map(({ day, events }) => (
          <DayEvents key={day} events={events} />
        ))}
      </View>
      {loading ? (
        <AnimatedProgressBinding.NorkProgressBar loading />
      ) : (
        <Nork__UI_SeparatorLine marginLeft={0} />
      )}
    </>
  );
}

/**
 * The left padding skips the column of names, so the slots begin at the same offsets as the lines
 * of `DayLines`, which are placed absolutely and take no room in the row.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', minHeight: 12, paddingLeft: employeeWidth },
  slot: { width: cellWidth },
  marked: { ...NorkStyles.center, flexDirection: 'row', gap: 2, height: 20 },
  marker: { fontSize: 8 },
  popover: { width: 160, paddingHorizontal: Spacing.s2, paddingVertical: Spacing.s1 },
});
