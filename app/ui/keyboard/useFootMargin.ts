import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { Spacing } from '#/ui/theme/Spacing';

/** The line for gestures is thinner, a bar with buttons higher. */
const lowestBar = 40;

/** Next to a bar with buttons, ours would seem to stand on it. A thin line needs no distance. */
export const clearOfBar = (footHeight: number) =>
  footHeight < lowestBar ? footHeight : footHeight + Spacing.s2;

/** What a button at the foot of the screen leaves below it. */
export const useFootMargin = (margin: number = Spacing.s4) => Math.max(clearOfBar(useFootHeight()), margin);
