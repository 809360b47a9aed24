/*
 * Lets the person tick colleagues' shifts to ask for in exchange for their own. Loaded shifts are
 * narrowed to those of other people, grouped by day and shown as sections. Ticks are kept in
 * state, but what counts, shows as selected and goes on to the confirmation screen is worked out
 * anew from the current list at each render.
 */
import { startOfHour } from 'date-fns';
import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrayEx } from '#/core/ArrayEx';
import { CalendarDay } from '#/core/time/CalendarDay';
import { formatDateHeader } from '#/core/time/formatDateHeader';
import { SwappableShiftsNorkQuery } from '#/features/shift_requests/trade/TradeOperations';
import { TradeStep } from '#/features/shift_requests/trade/TradeStep';
import { ShiftRowItem } from '#/features/team_schedule/publish/ShiftRowItem';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { Selectable } from '#/form/pickers/Selectable';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type RowProps = { shift: Shift; selected: boolean; toggle: (shift: Shift) => void };

/**
 * Memoised so that a tick redraws only the rows whose props change. This works only while `toggle`
 * stays the same function.
 */
const Candidate = memo(({ shift, selected, toggle }: RowProps) => (
  <ShiftRowItem shift={shift} selected={selected} onPress={() => toggle(shift)} />
));

export function Nork__SwapShiftScreen() {
  const { shift } = useRouteParams<'SWAP_SHIFT_SCREEN'>();
  const { systemBackground } = Theme.useColors();
  const myId = CurrentUserHooks.useCurrentUser().id;
  // Computed once and kept, so the query's filter does not change while the screen is open;
  // computed at each render, it would become a new filter when the hour turns. Opened at 14:37, it
  // asks for shifts from 14:00.
  const [fromTime] = useState(() => startOfHour(new Date()).toISOString());
  const query = SwappableShiftsNorkQuery.use({ filter: { shiftStates: ['CONFIRMED', 'READY'], fromTime } });
  // Drops shifts without an assignee, with whom there is nobody to swap, and the person's own.
  const candidates = useMemo(
    () => query.items.filter(({ assignee }) => assignee && assignee.id !== myId),
    [query.items, myId],
  );
  // The day is taken in the shift's own zone, not the phone's: a start at 23:30 UTC in a zone two
  // hours ahead belongs under the next day.
  const days = useMemo(
    () =>
      ArrayEx.groupBy(candidates, ({ startTime, timezone }) => CalendarDay.inZone(startTime, timezone)).map(
        ([key, data]) => ({ key, data }),
      ),
    [candidates],
  );

  const [ticked, setTicked] = useState<readonly Shift[]>([]);
  // The updater form reads the latest ticks, so the callback needs no dependencies and two quick
  // taps both count.
  const toggle = useCallback((target: Shift) => setTicked((before) => Selectable.toggle(before, target)), []);
  // One that has left the list could not be unticked any more.
  const targetShifts = ticked.flatMap(({ id }) => candidates.find((one) => one.id === id) ?? []);
  // Ticks are matched by id and replaced with the list's present objects. The rows rely on that:
  // `includes` compares by identity, so a reloaded copy of a ticked shift would otherwise look
  // unticked. If one of three ticked shifts leaves the list, this is 2.
  const count = targetShifts.length;

  return (
    <TradeStep
      text={count === 0 ? t('select') : `${t('select')} ${t('shiftWithCount', { count })}`}
      disabled={count === 0}
      onPress={() => navigate('SWAP_SHIFT_CONFIRMATION_SCREEN', { shift, targetShifts })}
    >
      <List
        query={query}
        sections={days}
        header={
          <TradeStep.Heading
            text={t('swap_shift_screen.select_target_shift')}
            note={t('swap_shift_screen.note')}
          />
        }
        renderSectionHeader={({ key }) => (
          <View style={[styles.day, { backgroundColor: systemBackground }]}>
            <Nork__UI_Text.Body accessibilityRole="header">
              {formatDateHeader(CalendarDay.toDate(key))}
            </Nork__UI_Text.Body>
          </View>
        )}
        renderItem={(target: Shift) => (
          <Candidate shift={target} selected={targetShifts.includes(target)} toggle={toggle} />
        )}
        separator={<View style={styles.gap} />}
        empty={
          <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent
            message={t('swap_shift_screen.no_available_shifts')}
          />
        }
      />
    </TradeStep>
  );
}

const styles = StyleSheet.create({
  day: { paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s4, paddingBottom: Spacing.s2 },
  gap: { height: Spacing.s1 },
});
