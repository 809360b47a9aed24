/*
 * Builds an employee's home by handing HomeFrame the person's own sections in a fixed order, with
 * the get-started steps above them and two links below. The queries behind those sections drive
 * two more hooks: useIsFirstLoad decides from them whether the frame still counts as fetching, and
 * useHomeRefetch turns them into the refresh callback. The notification prompt sits beside the
 * frame inside AfterContent and draws nothing itself.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { AfterContent } from '#/core/AfterContent';
import { Nork__HomeScreen_EmployeeGetStartedSteps } from '#/features/home/get_started/Nork__HomeScreen_EmployeeGetStartedSteps';
import { useEmployeeSteps } from '#/features/home/get_started/useEmployeeSteps';
import { HomeFrame } from '#/features/home/overview/HomeFrame';
import { LinkRow } from '#/features/home/overview/LinkRow';
import { Nork__HomeScreen_YourTeam } from '#/features/home/overview/Nork__HomeScreen_YourTeam';
import { NotificationPrompts } from '#/features/home/overview/NotificationPrompts';
import { useHomeRefetch } from '#/features/home/overview/useHomeRefetch';
import { useIsFirstLoad, useOwnSections } from '#/features/home/overview/useOwnSections';
import { useTodayEvents } from '#/features/home/time_card/useTodayEvents';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';

/** The cards at the top load for themselves. A first load waits for them, or they would push the list down. */
const fromCache = { fetchPolicy: 'cache-first' } as const;

function Nork__HomeScreen_UpdateUnavailability() {
  return (
    <View>
      <Nork__UI_SeparatorLine marginLeft={0} />
      <LinkRow
        title={t('home_screen.update_availability')}
        icon="CalendarXIcon"
        description={t('home_screen.update_availability_desc')}
        onPress={() => navigate('MY_AVAILABILITY_SCREEN')}
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
    </View>
  );
}

export function Nork__HomeScreen_Employee() {
  const { queries, cardsShift, first, tasks, receivedRequests, pendingSync, thisWeek, sentRequests } =
    useOwnSections();
  const { schedule, received, timeCards, checklists } = queries;
  // Takes in the sent requests too, which are not picked out above, so a refresh and the first
  // load cover them as well.
  const all = Object.values(queries);
  // These three only hold back the first load. They are not part of `all`, so refetchAll does not
  // ask for them again.
  const cards = [cardsShift, useEmployeeSteps(fromCache), useTodayEvents(fromCache)];
  const isFetching = useIsFirstLoad(timeCards, [...all, ...cards]);
  const refetchAll = useHomeRefetch({ all, onFocus: [received, timeCards, checklists] });

  // The sections are memoized one by one in useOwnSections, so a render that changes none of them
  // hands HomeFrame the same array again.
  const sections = useMemo(
    () => [first, tasks, receivedRequests, pendingSync, thisWeek, sentRequests],
    [first, tasks, receivedRequests, pendingSync, thisWeek, sentRequests],
  );

  return (
    <>
      <AfterContent>
        <NotificationPrompts.Employee />
      </AfterContent>
      <HomeFrame
        sections={sections}
        isFetching={isFetching}
        onRefresh={refetchAll}
        header={<Nork__HomeScreen_EmployeeGetStartedSteps myShifts={schedule.items1} />}
        footer={
          <>
            <Nork__HomeScreen_YourTeam />
            <Nork__HomeScreen_UpdateUnavailability />
          </>
        }
      />
    </>
  );
}
