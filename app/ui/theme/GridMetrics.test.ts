/*
 * Checks which preset a window width selects and the margin that remains.
 */
import type { GridMetrics as Metrics } from '#/ui/theme/GridMetrics';

/**
 * The metrics read the window while loading, so each width needs a fresh module registry, with the
 * mock in place before the require.
 */
function onWindow(width: number): typeof Metrics {
  let metrics!: typeof Metrics;
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 2, fontScale: 1 });
    metrics = require('#/ui/theme/GridMetrics').GridMetrics;
  });
  return metrics;
}

// 340 is as near to 320 as to 360 and takes the first: (340 - 6 * 42 - 5 * 8) / 2 = 24.
test.each([
  [340, 42, 24],
  [360, 48, 16],
  [393, 52, 18],
  [412.5, 54, 21.75],
  [430, 57, 16.5],
  [800, 57, 201.5],
])('a window %d wide has columns of %d and a margin of %d', (width, columnSize, marginSize) => {
  expect(onWindow(width)).toMatchObject({ columnSize, marginSize });
});
