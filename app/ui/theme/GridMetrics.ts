import { Dimensions } from 'react-native';

type Preset = readonly [width: number, size: { columnSize: number; gutterSize: number }];

const presets: readonly [Preset, ...Preset[]] = [
  [320, { columnSize: 42, gutterSize: 8 }],
  [360, { columnSize: 48, gutterSize: 8 }],
  [375, { columnSize: 50, gutterSize: 9 }],
  [390, { columnSize: 52, gutterSize: 9 }],
  [411, { columnSize: 54, gutterSize: 9 }],
  [414, { columnSize: 54, gutterSize: 10 }],
  [430, { columnSize: 57, gutterSize: 11 }],
];
const numberOfCols = 6;

// Read once: neither turning the device nor resizing the window changes the grid.
const { width: currentScreenWidth, height: currentScreenHeight } = Dimensions.get('window');

/** The preset whose width is nearer the window's; the first of the two when both are as near. */
function closest(a: Preset, b: Preset): Preset {
  return Math.abs(currentScreenWidth - b[0]) < Math.abs(currentScreenWidth - a[0]) ? b : a;
}

const { columnSize, gutterSize } = presets.reduce(closest, presets[0])[1];
const marginSize = (currentScreenWidth - numberOfCols * columnSize - (numberOfCols - 1) * gutterSize) / 2;

/** A grid of six columns. `marginSize` is the standard inset of page content. */
export const GridMetrics = {
  presets,
  closest,
  currentScreenWidth,
  currentScreenHeight,
  isNarrow: currentScreenWidth < 350,
  numberOfCols,
  columnSize,
  gutterSize,
  marginSize,
  paddingSize: marginSize,
};
