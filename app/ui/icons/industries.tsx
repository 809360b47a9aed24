/*
 * Collects one icon component for each line of business, drawn in two tones of a single colour and
 * sized by the caller through width and height. Most entries come from a factory that fixes glyph,
 * colour and view box when the module loads. The food icon is drawn by hand and repeats that look,
 * with a fill at 0.3 opacity under an outline in the same colour.
 */
import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { Box } from '#/ui/icons/drawing';
import { Bed, FirstAid, Handbag, HardHat, SprayBottle, Ticket, Toolbox, Truck } from '#/ui/icons/glyphs';
import { ThemePalette } from '#/ui/theme/ThemePalette';

type IndustryProps = { width: number; height: number };

// These colours read on the light and on the dark background, so the light palette serves both.
const colors = ThemePalette.light;

function industry(Glyph: ComponentType<{ color?: string }>, color: string, box: Box) {
  // The cast drops the glyph's narrow props, so the compiler no longer catches a misspelt prop in
  // the element below.
  const Shape = Glyph as ComponentType<Record<string, unknown>>;
  // Call the factory at module level, as the table below does. Within a render it would return a
  // new component type each time, and React would remount the icon.
  return ({ width, height }: IndustryProps) => (
    <Shape
      weight="duotone"
      color={color}
      duotoneOpacity={0.3}
      width={width}
      height={height}
      viewBox={box.join(' ')}
      testID={undefined}
      className={undefined}
    />
  );
}

function FoodBeveragesIcon({ width, height }: IndustryProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 12 20">
      <Path d="M8 11V4c0-1.8 1.1-2.8 2.7-3v10Z" fill={colors.orange} fillOpacity={0.3} />
      <Path
        d="M1.2 1v4.500a2.1 2.1 0 0 0 4.2 0V1M3.3 1v18M10.7 11H8V4c0-1.8 1.1-2.8 2.7-3v18"
        fill="none"
        stroke={colors.orange}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

export const industries = {
  CleaningIcon: industry(SprayBottle, colors.teal, [28, 12, 206, 229]),
  FoodBeveragesIcon,
  ConstructionIcon: industry(HardHat, colors.gold, [12, 12, 232, 209]),
  HealthcareIcon: industry(FirstAid, colors.red, [20, 20, 216, 216]),
  EntertainmentIcon: industry(Ticket, colors.pink, [12, 47, 232, 162]),
  HospitalityIcon: industry(Bed, colors.purple, [6, 40, 260, 176]),
  FieldServicesIcon: industry(Toolbox, colors.indigo, [20, 20, 216, 216]),
  LogisticsIcon: industry(Truck, colors.blue, [12, 42, 248, 198]),
  RetailIcon: industry(Handbag, colors.green, [20, 20, 216, 216]),
};
