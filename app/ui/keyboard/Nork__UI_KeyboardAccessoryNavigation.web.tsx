import type { KeyboardAccessoryProps } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';

/** A browser has no keyboard on the screen that a bar could stand on. */
export function Nork__UI_KeyboardAccessoryNavigation(_: KeyboardAccessoryProps) {
  return null;
}
