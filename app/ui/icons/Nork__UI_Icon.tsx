/*
 * Turns drawings, which take finished colour values, into icons that take colours by palette name,
 * and gathers the icons under one object. Themed drawings pass through Make; the plain ones, the
 * industries and the particles go in as they are.
 */
import type { ComponentType } from 'react';
import type { Drawing } from '#/ui/icons/drawing';
import { plainDrawings, themedDrawings } from '#/ui/icons/drawings';
import { industries } from '#/ui/icons/industries';
import { particles } from '#/ui/icons/particles';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/** Colours by palette name, or "none". */
export type IconProps = { fill: ThemeColor; stroke: ThemeColor; width: number; height: number };

/**
 * A component of its own, because the palette is read with hooks.
 */
function ThemedIcon({ drawing: Shape, fill, stroke, width, height }: IconProps & { drawing: Drawing }) {
  return <Shape fill={Theme.useColor(fill)} stroke={Theme.useColor(stroke)} width={width} height={height} />;
}

/**
 * Each call makes a new component type. Call it once at module level; in a render it would make
 * React mount the icon afresh each time.
 */
function Make(drawing: Drawing): ComponentType<IconProps> {
  return (props) => <ThemedIcon {...props} drawing={drawing} />;
}

/**
 * Object.fromEntries forgets the key names; the cast brings them back, so an unknown icon name
 * fails the type check.
 */
const themedIcons = Object.fromEntries(
  Object.entries(themedDrawings).map(([name, drawing]) => [name, Make(drawing)]),
) as Record<keyof typeof themedDrawings, ComponentType<IconProps>>;

/** The application's icons. Which drawing stands behind a name says `icons/drawings.ts`. */
export const Nork__UI_Icon = {
  Make,
  ...themedIcons,
  ...plainDrawings,
  Industries: industries,
  Particle: particles,
};
