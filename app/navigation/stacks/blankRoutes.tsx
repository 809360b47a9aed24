/*
 * Defines four routes with empty pages and adds their names to the application's route parameters.
 * Those marked "everyTab" are part of each stack whose name ends in "Tab"; the survey screen is
 * the one on which the "timeClock" stack opens.
 */
import { ScrollView } from 'react-native';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { Spacing } from '#/ui/theme/Spacing';

type Params = {
  SHIFTS_HOME_SCREEN: NoParams;
  ANNOUNCEMENTS_SCREEN: NoParams;
  ANNOUNCEMENT_DETAILS_SCREEN: NoParams;
  TIME_CLOCK_SURVEY_SCREEN: NoParams;
};

/**
 * Merges these names into the shared interface, so that they count as routes wherever it is used.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

function Nork__ShiftsHomeScreen() {
  return <ScrollView contentContainerStyle={{ paddingVertical: Spacing.s6 }} />;
}

const NullComponent = () => null;

/** Empty pages, which belong to no feature and to which nothing leads. */
export const blankRoutes: RouteTable<Params> = {
  SHIFTS_HOME_SCREEN: {
    stacks: ['everyTab'],
    // A function that returns the component, not the component itself: the stack calls it when it
    // needs the screen.
    screen: () => Nork__ShiftsHomeScreen,
    title: 'shift_plural',
    ground: 'systemGroupedBackground',
  },
  ANNOUNCEMENTS_SCREEN: { stacks: ['everyTab'], screen: () => NullComponent, title: 'announcement' },
  ANNOUNCEMENT_DETAILS_SCREEN: { stacks: ['everyTab'], screen: () => NullComponent, title: 'announcement' },
  TIME_CLOCK_SURVEY_SCREEN: { stacks: ['timeClock'], screen: () => NullComponent, header: 'hidden' },
};
