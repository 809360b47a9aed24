import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/features/home/LoadFailed';
import { useTodayEvents } from '#/features/home/time_card/useTodayEvents';
import { CalendarEventTexts } from '#/features/team_schedule/CalendarEventTexts';
import type { CalendarEvent } from '#/graphql/Fragments';
import { isAwaited } from '#/graphql/isAwaited';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { SubHead } = Nork__UI_Text;
const { describe, markerOf } = CalendarEventTexts;

/** Holidays first, then closed days, then the notes from the oldest on. */
const rankOf = ({ eventType, createdAt }: CalendarEvent) =>
  eventType === 'PUBLIC_HOLIDAY' ? -2 : eventType === 'CLOSED_BUSINESS' ? -1 : +createdAt;

/** A day without work: its calendar events, or else a line that says so. */
export function NoShift() {
  const managesShifts = PolicyHooks.useNorkGeneralPolicy()('Shift_Manage');
  const query = useTodayEvents();
  if (query.items.length > 0) {
    const events = query.items.filter(describe).sort((one, other) => rankOf(one) - rankOf(other));
    return (
      <View style={styles.block}>
        {events.map((event) => (
          <View key={event.id} style={NorkStyles.row}>
            <SubHead color="secondaryLabel" style={styles.marker}>
              {markerOf(event.eventType)}
            </SubHead>
            <SubHead color="secondaryLabel" style={NorkStyles.flex}>
              {describe(event)}
            </SubHead>
          </View>
        ))}
      </View>
    );
  }
  if (managesShifts) return null;
  if (query.failed) return <LoadFailed onRetry={query.refetch} />;
  const isLoading = isAwaited(query);
  // The line keeps its place while a new day's events load, or it would push the list down.
  return (
    <View aria-hidden={isLoading} style={[styles.block, isLoading && styles.unseen]}>
      <SubHead color="secondaryLabel">{t('today_shift_item.no_shift')}</SubHead>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.s2, paddingVertical: Spacing.s4, paddingHorizontal: GridMetrics.marginSize },
  unseen: { opacity: 0 },
  marker: { width: 44 },
});
