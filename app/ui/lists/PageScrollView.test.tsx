/*
 * Checks the bottom padding that `PageScrollView` gives its content on a screen 700 high whose
 * lowest 48 belong to the system's buttons. Each case renders a page, fires a layout event with a
 * made-up position in the window, and reads the padding from the style.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PageScrollView } from '#/ui/lists/PageScrollView';

const buttons = 48;
const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 700 },
  insets: { top: 24, left: 0, right: 0, bottom: buttons },
};

// A foot at 672 leaves 28 of the buttons' 48 below the page, so 20 are covered.
test.each([
  ['reaches the foot of the phone', 700, 0, buttons + 8],
  ['ends within the buttons', 672, 0, 20],
  ['has a row of tabs below it', 700 - buttons - 30, 0, 0],
  ['still slides in from below', 1200, 0, buttons + 8],
  ['has room of its own', 700, 60, 60],
])("a page's end scrolls clear of the system's buttons: it %s", (_, foot, paddingBottom, expected) => {
  const onLayout = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PageScrollView testID="page" onLayout={onLayout} contentContainerStyle={{ paddingBottom }}>
        <Text>The last row</Text>
      </PageScrollView>
    </SafeAreaProvider>,
  );
  const page = screen.getByTestId('page');
  // Passes x, y, width and height: a top of 80 and a height of `foot - 80` put the lower edge at
  // `foot`.
  const measureInWindow = (tell: (...box: number[]) => void) => tell(0, 80, 360, foot - 80);
  fireEvent(page, 'layout', { currentTarget: { measureInWindow } });
  expect(onLayout).toHaveBeenCalledTimes(1);
  expect(StyleSheet.flatten(page.props.contentContainerStyle).paddingBottom).toBe(expected);
});
