/*
 * Defines the people filter and turns it into what others need: a yes or no, a sentence for the
 * screen and variables for the users query. The sentence is built from the phrase for the working
 * status, with the user state inside it and the schedule's name around it. The query variables
 * come from a hook, because they also depend on the current workspace and user.
 */
import { SharedUtils } from '#/core/SharedUtils';
import { CalendarDay } from '#/core/time/CalendarDay';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { UsersQueryVariables } from '#/graphql/SharedOperations.generated';
import { inSentence, t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

export type WorkingStatus = 'All' | 'WorkingToday' | 'OffToday';
export type UserState = 'ACTIVE' | 'MISSING_INFO' | 'DEACTIVATED';
export type PeopleFilterCondition = {
  workingStatus: WorkingStatus;
  schedule?: Schedule;
  userState?: UserState;
};

const emptyCondition: PeopleFilterCondition = { workingStatus: 'All' };

/**
 * A key that is present but undefined counts the same as a missing one.
 */
const isFiltering = ({ workingStatus, schedule, userState }: PeopleFilterCondition) =>
  workingStatus !== 'All' || !!schedule || !!userState;

const stateKeys = { ACTIVE: 'active', MISSING_INFO: 'missing_info', DEACTIVATED: 'archived' } as const;
const phraseKeys = { All: 'all_employees', WorkingToday: 'working_today', OffToday: 'off_today' } as const;

const stateLabel = (userState: UserState) => t(stateKeys[userState]);

/** "Archived employees off today" */
function employeesPhrase(workingStatus: WorkingStatus, userState?: UserState): string {
  const state = userState ? inSentence(stateLabel(userState)) : '';
  // Without a state the phrase has a gap where the word would stand. The replacement closes one
  // double space, the trim removes a gap at either end, and the first letter is capitalised last,
  // when it is settled which word comes first.
  const phrase = t(`people_screen.people_tab.${phraseKeys[workingStatus]}`, { state });
  return SharedUtils.StringEx.capitalize(phrase.replace('  ', ' ').trim());
}

function buildFilterMessage(scheduleName: string, workingStatus: WorkingStatus, userState?: UserState) {
  const employees = employeesPhrase(workingStatus, userState);
  // A schedule is worth a sentence by itself: "R&D" with 'All' gives "All employees of R&D".
  if (scheduleName)
    return t('people_screen.people_tab.filter_message', { employees, schedule: scheduleName });
  return isFiltering({ workingStatus, userState }) ? employees : undefined;
}

const renderFilterMessage = (text: string) => (
  <GridLayout.Row style={{ marginTop: Spacing.s2 }}>
    <Nork__UI_Text.Title3 color="secondaryLabel">{text}</Nork__UI_Text.Title3>
  </GridLayout.Row>
);

function useVariablesFromFilterCondition(condition: PeopleFilterCondition): UsersQueryVariables {
  const { workingStatus, schedule, userState } = condition;
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const buildScheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable();
  // A chosen schedule replaces the user's own set of schedules. That set can be undefined, and if
  // no filter is on either, the query goes out without a `filter`.
  const scheduleIds = schedule ? [schedule.id] : buildScheduleIds('all');
  if (!scheduleIds && !isFiltering(condition)) return {};

  // The day is that of the workspace's time zone, which can differ from the phone's.
  const today = () => CalendarDay.toWire(CalendarDay.inZone(new Date(), timezone)).toISOString();
  // 'MISSING_INFO' is a choice of this filter but is asked for as a data state, so it goes to
  // `userDataStates` and leaves `userStates` undefined.
  return {
    filter: {
      scheduleIds,
      workingOnDate: workingStatus === 'WorkingToday' ? today() : undefined,
      offOnDate: workingStatus === 'OffToday' ? today() : undefined,
      userStates: userState && userState !== 'MISSING_INFO' ? [userState] : undefined,
      userDataStates: userState === 'MISSING_INFO' ? ['EMAIL_MISSING'] : undefined,
    },
  };
}

export const PeopleFilterHelpers = {
  emptyCondition,
  isFiltering,
  stateLabel,
  employeesPhrase,
  buildFilterMessage,
  renderFilterMessage,
  useVariablesFromFilterCondition,
};
