/*
 * Suggests hours for an entry as a row of pills, taken from the user's own entries and the shift
 * templates. Periods from both queries are put on their own clocks, reduced to distinct texts and
 * capped in number. Pressing a pill moves its hours onto the form's date and marks it. The mark is
 * local state, checked against the form's times on each render, so an edit elsewhere in the form
 * removes it.
 */
import { addMonths, set } from 'date-fns';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import {
  MyAvailabilitiesNorkQuery,
  ShiftTemplatesNorkQuery,
} from '#/features/availability/AvailabilityOperations';
import { AvailabilityVariables } from '#/features/availability/AvailabilityVariables';
import type {
  AvailabilityFormHandle,
  AvailabilityFormInput,
} from '#/features/availability/form/AvailabilityForm';
import { PeriodRules } from '#/form/time/PeriodRules';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** The times are on the clock of the entry or template that the block comes from. */
type TimeBlock = { startTime: Date; endTime: Date; displayText: string };

/**
 * Counts distinct pills, not the periods they come from.
 */
const mostBlocks = 10;
/**
 * Suggestions can do with slightly old data, so a cached result is used without asking the server
 * again.
 */
const cacheFirst = { fetchPolicy: 'cache-first' } as const;

/**
 * Leaves out the date, since a block usually comes from another day than the one in the form.
 */
const isSameTime = (a: Date, b: Date) => a.getHours() === b.getHours() && a.getMinutes() === b.getMinutes();

/** The hours of the signed-in user's own entries around this month, then those of the shift templates. */
function useTimeBlocks(): TimeBlock[] {
  const { id } = CurrentUserHooks.useCurrentUser();
  const formatTime = TimeFormatHooks.useFormatCompactTime();
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  // From 15 May this asks for 15 April to 15 June. `addMonths` stays within the target month, so
  // 31 March goes back to the last day of February.
  const variables = AvailabilityVariables.ofMonths(id, addMonths(today, -1), addMonths(today, 1), 100);
  const entries = MyAvailabilitiesNorkQuery.use(variables, cacheFirst).items;
  const templates = ShiftTemplatesNorkQuery.use({}, cacheFirst).item;

  return useMemo(() => {
    // Order matters here: entries come first, so they take the places before templates do. All-day
    // entries have no hours to suggest. Templates count as none until they are loaded.
    const periods = [
      ...entries.filter(({ allDay }) => !allDay),
      ...(templates ?? []).map(({ startTime, endTime, timezone }) => ({
        from: startTime,
        to: endTime,
        timezone,
      })),
    ];
    const blocks = new Map<string, TimeBlock>();
    for (const { from, to, timezone } of periods) {
      // Each period uses its own zone. Two templates for 09:00 to 17:00 in different zones thus
      // give the same text and share one pill.
      const startTime = ZonedTime.utcToZonedTime(from, timezone);
      const endTime = ZonedTime.utcToZonedTime(to, timezone);
      const displayText = `${formatTime(startTime)}-${formatTime(endTime)}`;
      // The first period with a given text stays, and later ones are dropped.
      if (!blocks.has(displayText)) blocks.set(displayText, { startTime, endTime, displayText });
      // Tested after adding, so 14 distinct periods stop at the tenth.
      if (blocks.size === mostBlocks) break;
    }
    return [...blocks.values()];
  }, [entries, templates, formatTime]);
}

/**
 * Keeps the form's date and takes just the hours and minutes of the block. On 5 May, a block of
 * 09:00 to 17:00 gives those times on 5 May, with zero seconds, whatever day it came from.
 */
function withBlock(input: AvailabilityFormInput, { startTime, endTime }: TimeBlock): AvailabilityFormInput {
  const onDate = (time: Date) =>
    set(input.date, { hours: time.getHours(), minutes: time.getMinutes(), seconds: 0, milliseconds: 0 });
  // Both times were put on one date, so a night block of 22:00 to 06:00 arrives here with its end
  // before its start. The pair that `settle` returns is what the form gets.
  const { from, to } = PeriodRules.settle({ from: onDate(startTime), to: onDate(endTime) });
  return { ...input, fromTime: from, toTime: to, allDay: false };
}

/** Pills that fill in the hours. The chosen one is marked until the times differ from it. */
export function SuggestedTimeBlocks({ form }: { form: AvailabilityFormHandle }) {
  const { indigo, separator, systemBackground } = Theme.useColors();
  const blocks = useTimeBlocks();
  const [selected, setSelected] = useState<TimeBlock>();
  const { allDay, fromTime, toTime } = form.input;
  // Changing 17:00 to 18:00 or turning on "All Day" breaks the match. Moving the entry to another
  // date with the same hours doesn't.
  const fits = ({ startTime, endTime }: TimeBlock) =>
    !allDay && isSameTime(fromTime, startTime) && isSameTime(toTime, endTime);
  // React allows setting a component's own state while it renders and renders it again at once, so
  // no outdated mark is painted. The condition is what prevents a loop: it is false once nothing
  // is selected.
  if (selected && !fits(selected)) setSelected(undefined);

  // This must stay below the hooks, which have to run in the same order on each render.
  if (blocks.length === 0) return null;
  return (
    <View style={styles.pills}>
      {blocks.map((block) => {
        // Compared by text, which is unique among the blocks. The objects are new whenever the
        // list is rebuilt.
        const isSelected = block.displayText === selected?.displayText;
        const colors = isSelected
          ? { borderColor: indigo, backgroundColor: ColorTools.withAlpha(indigo, 0.1) }
          : { borderColor: separator, backgroundColor: systemBackground };
        return (
          <Nork__UI_TouchableContainer
            key={block.displayText}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            style={[styles.pill, colors]}
            onPress={() => {
              // The hours and the mark change in the same press, so React handles them together. A
              // mark set before the hours had changed would fail `fits` and be cleared.
              form.updateFromTime((input) => withBlock(input, block), block.startTime);
              setSelected(block);
            }}
          >
            <Nork__UI_Text.Footnote>{block.displayText}</Nork__UI_Text.Footnote>
          </Nork__UI_TouchableContainer>
        );
      })}
    </View>
  );
}

/**
 * The radius is half of the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.s2,
    paddingHorizontal: GridMetrics.marginSize,
    paddingTop: Spacing.s4,
  },
  pill: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: Spacing.s3,
    borderRadius: 18,
    borderWidth: 1,
  },
});
