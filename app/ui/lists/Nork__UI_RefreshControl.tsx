/*
 * Puts theme colours on the pull-to-refresh control. The component reads the palette through a
 * hook and the builder function takes it as an argument, but both use one colour mapping, so they
 * look alike.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PullToRefresh } from '#/ui/lists/PullToRefresh';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

type Props = {
  onRefresh: () => void;
  refreshing: boolean;
  // Lists hand these two to their refresh control.
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
};

function colorsFrom({ purple, tertiarySystemBackground }: ThemePalette) {
  return { colors: [purple], tintColor: purple, progressBackgroundColor: tertiarySystemBackground };
}

function RefreshControl(props: Props) {
  // Props are spread last, which passes on the `style` and `children` that a list injects.
  return <PullToRefresh {...colorsFrom(Theme.useColors())} {...props} />;
}

/** The same control for a caller that already holds a palette. */
function buildRefreshControl(onRefresh: () => void, refreshing: boolean, palette: ThemePalette) {
  return <PullToRefresh {...colorsFrom(palette)} onRefresh={onRefresh} refreshing={refreshing} />;
}

export const Nork__UI_RefreshControl = Object.assign(RefreshControl, { buildRefreshControl });
