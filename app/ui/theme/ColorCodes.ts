import { Theme } from '#/ui/theme/Theme';

/** The named colours that a shift may carry. They are not the palette's: "blue" is another blue there. */
const colorCodes = {
  slate: '#64748b',
  gray: '#6b7280',
  zinc: '#71717a',
  neutral: '#737373',
  stone: '#78716c',
  red: '#ef4444',
  orange: '#f97316',
  amber: '#f59e0b',
  yellow: '#eab308',
  lime: '#84cc16',
  green: '#22c55e',
  emerald: '#10b981',
  teal: '#14b8a6',
  cyan: '#06b6d4',
  sky: '#0ea5e9',
  blue: '#3b82f6',
  indigo: '#6366f1',
  violet: '#8b5cf6',
  purple: '#a855f7',
  fuchsia: '#d946ef',
  pink: '#ec4899',
  rose: '#f43f5e',
};

function getColorCode(text: string): string {
  if (text.includes('#')) return text;
  return Object.hasOwn(colorCodes, text) ? colorCodes[text as keyof typeof colorCodes] : '';
}

type Colored = { color?: string | null; group?: { color: string } | null };

/** A shift's own colour, else its position's, else the theme's. */
function getShiftColor(shift: Colored, indigo: string): string {
  if (shift.color?.trim()) return getColorCode(shift.color);
  return shift.group?.color.trim() ? shift.group.color : indigo;
}

const useShiftColor = (shift: Colored) => getShiftColor(shift, Theme.useColors().indigo);

export const ColorCodes = { colorCodes, getColorCode, getShiftColor, useShiftColor };
