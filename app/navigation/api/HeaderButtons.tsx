/*
 * Gathers the buttons that screen headers use, with the platform's choice made once, as the module
 * loads.
 */
import { HeaderBackButton } from '@react-navigation/elements';
import type { StackHeaderLeftProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const { isIOS } = SharedUtils.PlatformEx;
/**
 * Stands in when the header passes no onPress; the button then shows but does nothing.
 */
const nothing = () => {};

/** Says "Cancel" and goes back. */
function IosCancelButton({ onPress = nothing }: StackHeaderLeftProps) {
  return <Nork__UI_Button.CancelButton onPress={onPress} style={styles.cancel} />;
}

/** Says "Done" and goes back. */
function IosDoneButton() {
  // Takes no props from the header, so it goes back through navigate itself.
  return <Nork__UI_Button.DoneButton onPress={navigate.back} style={styles.done} />;
}

/**
 * Each label is aligned to the edge that has the margin, so the minimum width widens the touch
 * area inwards without moving the text.
 */
const styles = StyleSheet.create({
  cancel: {
    marginLeft: GridMetrics.marginSize,
    minWidth: 60,
    justifyContent: 'flex-start',
    alignItems: 'flex-start',
  },
  done: {
    marginRight: GridMetrics.marginSize,
    minWidth: 64,
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
  },
});

export const HeaderButtons = {
  /** A modal sheet of iOS leaves the status bar uncovered. */
  HEADER_STATUS_BAR_HEIGHT: 8,
  AndroidBackButton: HeaderBackButton,
  IosCancelButton,
  HeaderBackOrCancelButton: isIOS ? IosCancelButton : HeaderBackButton,
  IosDoneButton,
};
