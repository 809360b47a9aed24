import { Nork__HomeScreen_TopNavBar } from '#/features/home/Nork__HomeScreen_TopNavBar';

/** The home itself is still to come, but this is the way to the user menu. */
export function Nork__HomeScreen() {
  return <Nork__HomeScreen_TopNavBar />;
}
