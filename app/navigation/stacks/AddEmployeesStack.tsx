import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useSideStackOptions } from '#/navigation/stacks/useSideStackOptions';

/** The steps with which an owner sets up a new workspace. It opens on the first screen of a step. */
export function AddEmployeesStack() {
  return (
    <StackOfScreens
      stack="getStartedSteps"
      initialRouteName="ADD_POSITIONS_SCREEN"
      options={useSideStackOptions()}
    />
  );
}
