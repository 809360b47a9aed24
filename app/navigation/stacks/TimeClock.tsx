/*
 * Draws the "timeClock" stack with the default screen options, opened on a survey screen that has
 * neither header nor content.
 */
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';

/** Nothing leads here yet. */
export function TimeClock() {
  return (
    <StackOfScreens
      stack="timeClock"
      initialRouteName="TIME_CLOCK_SURVEY_SCREEN"
      options={useDefaultScreenOptions()}
    />
  );
}
