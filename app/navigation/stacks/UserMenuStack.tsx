/*
 * Draws the "userMenu" stack with the options of a side stack, opened on its menu screen.
 */
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useSideStackOptions } from '#/navigation/stacks/useSideStackOptions';

/** The signed-in person's own settings. */
export function UserMenuStack() {
  return (
    <StackOfScreens stack="userMenu" initialRouteName="USER_MENU_SCREEN" options={useSideStackOptions()} />
  );
}
