/*
 * Shows a person's own shifts and the open ones in two tabs that render the same list component.
 * Both tabs derive their days from one window hook; the first also takes a filter, kept in state
 * beside its sheet, and adds leave, availability and photos. The tab index lives in the exported
 * component and decides whether the first tab puts its buttons into the header and when a review
 * is asked for.
 */
import { addWeeks } from 'date-fns';
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { wholeDays } from '#/core/time/wholeDays';
import { MyScheduleHooks, type MyShiftsFilterRecord } from '#/features/shifts/my_schedule/MyScheduleHooks';
import { Nork__MyScheduleScreen_Empty } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen_Empty';
import { Nork__MyScheduleScreen_Filter } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen_Filter';
import { Nork__MyScheduleScreen_RightMoreButton } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen_RightMoreButton';
import { useOpenShifts } from '#/features/shifts/open_shifts/useOpenShifts';
import { EmployeeShiftsContent } from '#/features/shifts/sections/EmployeeShiftsContent';
import { type DayWindow, ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import { useRefreshOnFocus } from '#/features/team_schedule/useRefreshOnFocus';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { usePageTime } from '#/hooks/usePageTime';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { InAppReview } from '#/session/InAppReview';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';

const { MyShiftsFilter, buildFilterDescription } = Nork__MyScheduleScreen_Filter;

/** The rest of this week, and the three weeks after it. */
function useWindow(): DayWindow {
  const { start, end } = MyScheduleHooks.useOwnToday(usePageTime());
  // Starts on the earlier of the phone's and the company's today and ends by the later one, so
  // neither day is lost where they differ. With 10 June 2026 as the later one, it ends with the
  // week of 1 July.
  return useMemo(() => ({ start, end: ScheduleDays.weekWindow(addWeeks(end, 3)).end }), [start, end]);
}

function useSurveyOnOpening() {
  // The ref keeps the function from the first render, so the effect can run once on mount without
  // listing it as a dependency. `void` keeps its result from being returned as a cleanup.
  const offerSurvey = useRef(useSurveyOffer({ cancelOnUnmount: true }));
  useEffect(() => void offerSurvey.current(), []);
}

/**
 * Memoised so that opening or closing the filter sheet, which renders the parent again, leaves the
 * list alone while the filter is the same.
 */
const MyShiftsContent = memo(function MyShiftsContent({ filter }: { filter?: MyShiftsFilterRecord }) {
  useSurveyOnOpening();
  const days = useWindow();
  const query = MyScheduleHooks.useMySchedulesQuery(days.start, days.end, filter);
  const refresh = useRefreshOnFocus(query.refetch);
  const { items1: shifts, items2: leaves, items3: availabilities, items4: schedulePhotos } = query;
  // With a filter the first day is the date part of its start: "2026-06-10T…" gives "2026-06-10".
  // Otherwise it is the first day of the window.
  const besideShifts = useMemo(
    () => ({
      onLeaveDates: ScheduleDays.leaveDates(leaves, days),
      availabilityDates: ScheduleDays.availabilityDates(availabilities, days),
      schedulePhotos,
      firstDay: filter?.fromTime?.slice(0, 10) ?? CalendarDay.of(days.start),
    }),
    [leaves, availabilities, schedulePhotos, days, filter],
  );
  // Leave, availability and photos are dropped while particular states are filtered for; a filter
  // on time alone keeps them.
  return (
    <EmployeeShiftsContent
      query={query}
      shifts={shifts}
      hasMoreShifts={query.result.data?.shifts.pageInfo.hasNextPage}
      {...(!filter?.shiftStates?.length && besideShifts)}
      refetchOnPull={refresh}
      filterInfo={filter && buildFilterDescription(filter)}
      emptyScreen={<Nork__MyScheduleScreen_Empty filtering={!!filter} />}
    />
  );
});

function MyShifts({ isActive }: { isActive: boolean }) {
  const [filter, setFilter] = useState<MyShiftsFilterRecord>();
  const [isOpen, open, close] = Nork__Form_Modal.useVisible();
  // An inactive tab can stay mounted, so it passes `false` to take its buttons out of the header
  // while the open shifts are shown.
  useHeader({
    right: isActive && (
      <>
        <Nork__UI_Filters.FilterButton isFiltering={!!filter} onPress={open} />
        <Nork__MyScheduleScreen_RightMoreButton />
      </>
    ),
  });
  return (
    <>
      <MyShiftsContent filter={filter} />
      <MyShiftsFilter isOpen={isOpen} close={close} filter={filter} updateFilter={setFilter} />
    </>
  );
}

/**
 * Takes no props, so with `memo` a change of the tab index does not render it again.
 */
const OpenShifts = memo(function OpenShifts() {
  const { start, end } = useWindow();
  const query = useOpenShifts(wholeDays(start, end));
  return (
    <EmployeeShiftsContent
      query={query}
      shifts={query.items}
      emptyScreen={<Nork__MyScheduleScreen_Empty />}
    />
  );
});

/** One's own shifts and the open ones, in two tabs. It sets the buttons of the screen that shows it. */
export function MyScheduleScreenContent() {
  const [index, setIndex] = useState(0);
  const isReviewDue = InAppReview.useShouldAskForInAppReview();
  const askForReview = InAppReview.useAskForInAppReview();
  return (
    <TabViewBinding.NorkTabView
      lazy_
      routes={[
        { key: 'my-shifts', title: t('my_shifts') },
        { key: 'open-shifts', title: t('open_shifts_screen.title') },
      ]}
      renderScene={({ route }) =>
        route.key === 'my-shifts' ? <MyShifts isActive={index === 0} /> : <OpenShifts />
      }
      onTabIndexChange={(next) => {
        // Compares with the index before it is updated, so the review is asked for on coming back
        // from the open shifts and not when the first tab is merely reported again.
        if (next === 0 && index !== 0 && isReviewDue) void askForReview();
        setIndex(next);
      }}
    />
  );
}
