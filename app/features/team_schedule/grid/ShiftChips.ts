/*
 * Turns a shift into what its chip shows: two lines of time, a spoken label and a pair of colours.
 * The builder keeps its remembered results for one palette and one time format, so a change of
 * either needs a new builder.
 */
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { StatusesSection } from '#/features/team_schedule/filter/StatusesSection';
import { remembered } from '#/features/team_schedule/grid/remembered';
import type { Shift } from '#/graphql/Fragments';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { ColorTools } from '#/ui/theme/ColorTools';
import type { ThemePalette } from '#/ui/theme/Theme';

/** All that the grid shows of a shift. */
export type Chip = { shift: Shift; text: string; label: string; backgroundColor: string; color: string };

export type ChipStyle = { palette: ThemePalette; formatTime: (date: Date) => string };

const draftOpacity = 0.3;

function colorsOf(shiftColor: string, isDraft: boolean, palette: ThemePalette) {
  // Anything that doesn't begin with # and six hex digits, such as #abc, falls back to indigo.
  const hex = /^#[\da-f]{6}/i.test(shiftColor) ? shiftColor : palette.indigo;
  const isDark = ColorTools.isDark(hex);
  if (!isDraft) return { backgroundColor: hex, color: isDark ? palette.white : palette.black };
  // A draft's background is translucent, so the text colour is chosen against the blend that the
  // eye sees. Both must use the same opacity.
  const ground = ColorTools.blend(hex, draftOpacity, palette.systemBackground);
  return {
    backgroundColor: ColorTools.withAlpha(hex, draftOpacity),
    color: ColorTools.readableOn(isDark ? palette.white : palette.gray, ground),
  };
}

/** A week has few different times, colours and states: each is worked out once. */
function makeBuilder({ palette, formatTime }: ChipStyle) {
  const timeText = remembered((minutes: number) => formatTime(new Date(2000, 0, 1, 0, minutes)));
  const stateText = remembered(StatusesSection.renderOption);
  const draftColors = remembered((color: string) => colorsOf(color, true, palette));
  // The key is the colour alone, so drafts and published shifts need separate tables.
  const publishedColors = remembered((color: string) => colorsOf(color, false, palette));

  return (shift: Shift, dayLabel: string): Chip => {
    // Reduces a time to its minute of the day on the shift's own clock, so equal times on
    // different dates share one text: minute 2010 becomes 2010 - 1440 = 570, which is 09:30.
    const format = (time: Date) =>
      timeText(Math.floor(ZonedTime.clockTime(time, shift.timezone) / 60_000) % 1440);
    const start = format(shift.startTime);
    const end = Nork__UI_ShiftInfoRow.displayShiftEndTime(shift.endType, shift.endTime, format);
    const colors = shift.state === 'DRAFT' ? draftColors : publishedColors;
    return {
      shift,
      text: `${start}\n${end}`,
      label: [dayLabel, `${start} - ${end}`, shift.group?.name, stateText(shift.state)]
        .filter(Boolean)
        .join(', '),
      ...colors(ColorCodes.getShiftColor(shift, palette.indigo)),
    };
  };
}

export const ShiftChips = { makeBuilder };
