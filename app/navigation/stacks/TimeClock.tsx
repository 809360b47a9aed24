import { type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';

const screens: ScreenTable = { TIME_CLOCK_SURVEY_SCREEN: { screen: () => null, header: 'hidden' } };

/** Nothing leads here yet. */
export function TimeClock() {
  return <StackOfScreens screens={screens} options={useDefaultScreenOptions()} />;
}
