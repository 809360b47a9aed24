import { createContext, use } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { RowDay } from '#/features/team_schedule/grid/WeekRows';
import type { Shift } from '#/graphql/Fragments';
import type { ThemePalette } from '#/ui/theme/Theme';

/** What the cells of a grid need, read once for all of them: none listens to the store itself. */
export type Grid = {
  palette: ThemePalette;
  canManageShifts: boolean;
  showsHours: boolean;
  openRow: (firstDay: RowDay) => void;
  openNewShift: (day: RowDay) => void;
  openSheet: (day: RowDay) => void;
  openShift: (shift: Shift) => void;
  /** `anchor` is the chip's rectangle in the window. */
  openMenu: (shift: Shift, anchor: LayoutRectangle) => void;
};

export const GridContext = createContext<Grid | undefined>(undefined);

export function useGrid(): Grid {
  const grid = use(GridContext);
  if (!grid) throw new Error('A cell stands outside a grid');
  return grid;
}
