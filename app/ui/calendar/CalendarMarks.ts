import type { TextStyle, ViewStyle } from 'react-native';
import type { ThemePalette } from '#/ui/theme/Theme';

export type CalendarMarkingType = 'dot' | 'multiDot' | 'period' | 'multiPeriod' | 'custom';

type Band = { startingDay?: boolean; endingDay?: boolean; color: string };

/** What a marked day shows. Each marking type reads its own fields; the colours are values, not names. */
export type CalendarMark = {
  /** Of all types but the periods: a filled circle behind the number. */
  selected?: boolean;
  /** dot */
  marked?: boolean;
  dotColor?: string;
  /** multiDot */
  dots?: readonly { key?: string; color: string; selectedDotColor?: string }[];
  /** period */
  startingDay?: boolean;
  endingDay?: boolean;
  color?: string;
  textColor?: string;
  /** multiPeriod */
  periods?: readonly Band[];
  /** custom */
  customStyles?: { container?: ViewStyle; text?: TextStyle };
};

export type CalendarDayLook = {
  circle?: ViewStyle;
  text?: TextStyle;
  /** Behind the number, up to the neighbouring days. */
  band?: Band;
  /** Under the number. */
  dots?: readonly string[];
  bars?: readonly Band[];
};

const selection = ({ selected }: CalendarMark, { indigo, white }: ThemePalette): CalendarDayLook =>
  selected ? { circle: { backgroundColor: indigo }, text: { color: white } } : {};

const looks: Record<CalendarMarkingType, (mark: CalendarMark, palette: ThemePalette) => CalendarDayLook> = {
  dot: (mark, palette) => ({
    ...selection(mark, palette),
    dots: mark.marked ? [mark.dotColor ?? palette.red] : [],
  }),
  multiDot: (mark, palette) => ({
    ...selection(mark, palette),
    dots: mark.dots?.map(({ color, selectedDotColor = color }) => (mark.selected ? selectedDotColor : color)),
  }),
  period: ({ startingDay, endingDay, color, textColor }) => ({
    band: color === undefined ? undefined : { startingDay, endingDay, color },
    text: textColor === undefined ? undefined : { color: textColor },
  }),
  multiPeriod: (mark, palette) => ({ ...selection(mark, palette), bars: mark.periods }),
  custom: (mark, palette) => {
    const { circle, text } = selection(mark, palette);
    return {
      circle: { ...circle, ...mark.customStyles?.container },
      text: { ...text, ...mark.customStyles?.text },
    };
  },
};

export const CalendarMarks = { looks };
