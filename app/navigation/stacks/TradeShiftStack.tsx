import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useSideStackOptions } from '#/navigation/stacks/useSideStackOptions';

/** How somebody who can't work gives a shift away. */
export function TradeShiftStack() {
  return (
    <StackOfScreens
      stack="tradeShift"
      initialRouteName="CANNOT_WORK_SCREEN"
      options={useSideStackOptions()}
    />
  );
}
