/*
 * Draws a strip over the top of the screen that fades from nearly opaque black to clear, ending 72
 * below the safe area's inset.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorTools } from '#/ui/theme/ColorTools';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';
import { Theme } from '#/ui/theme/Theme';

const { black } = Theme.Palette.light;
const colors = [ColorTools.withAlpha(black, 0.8), ColorTools.withAlpha(black, 0)] as const;

/** Keeps the white back arrow and the status bar readable over the camera or the map. */
export function Nork__CheckInScreen_Overlay() {
  return (
    <>
      <StatusBarOver ground="dark" />
      <LinearGradient colors={colors} style={[styles.strip, { height: useSafeAreaInsets().top + 72 }]} />
    </>
  );
}

/**
 * The strip takes no touches, so the map under it can still be moved there.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
