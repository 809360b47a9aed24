/*
 * Puts a shift's page together: a scrolling part with details, timeline, timesheet and claims, and
 * below it at most one action that stays in place. The route's id goes to the query, and
 * `QueryView` hands the loaded shift to `ShiftContent`, which passes it down to each section. What
 * appears depends on the policy for this shift and on who is looking. The scroll position is set
 * once, when the timeline has been laid out and has punches to send again.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { Nork__ShiftDetailsScreen_BottomButtons } from '#/features/shifts/details/Nork__ShiftDetailsScreen_BottomButtons';
import { Nork__ShiftDetailsScreen_ClaimDetails } from '#/features/shifts/details/Nork__ShiftDetailsScreen_ClaimDetails';
import { Nork__ShiftDetailsScreen_Details } from '#/features/shifts/details/Nork__ShiftDetailsScreen_Details';
import { Nork__ShiftDetailsScreen_Timesheet } from '#/features/shifts/details/Nork__ShiftDetailsScreen_Timesheet';
import { useShift } from '#/features/shifts/useShift';
import { Nork__ShiftDetailsScreen_BottomTimeCard } from '#/features/time_clock/clock_card/Nork__ShiftDetailsScreen_BottomTimeCard';
import { Nork__ShiftDetailsScreen_Timeline } from '#/features/time_clock/timeline/Nork__ShiftDetailsScreen_Timeline';
import { SyncRetryButton } from '#/features/time_clock/timeline/SyncRetryButton';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { QueryView } from '#/ui/status/QueryView';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** The one next step that the person can take: the first that applies. */
function BottomAction({ shift }: { shift: FullShift }) {
  const { PublishButton, ClaimButton, ApproveRejectButtons, ReassignButton } =
    Nork__ShiftDetailsScreen_BottomButtons;
  // The order of the checks below decides, since several can be true at once. Moving one changes
  // which button people see.
  const can = PolicyHooks.useNorkShiftPolicy(shift);
  const me = CurrentUserHooks.useCurrentUser();
  // The policy may still allow a claim while the person's own request is pending. Requests by
  // others, or one that was canceled or rejected, don't count.
  const hasAsked = shift.shiftClaimRequests.some(
    ({ state, requester }) => state === 'PENDING' && requester.id === me.id,
  );

  if (can('publish')) return <PublishButton shiftId={shift.id} />;
  if (can('claim') && !hasAsked) return <ClaimButton shiftId={shift.id} />;
  // One right is enough to show the pair, as both answers share one bar.
  if (can('confirm') || can('reject')) return <ApproveRejectButtons shiftId={shift.id} />;
  // Somebody who holds the shift and may also reassign it falls through to the time card. For an
  // owner's own late shift, reassigning is then found only in the menu.
  if (can('reassign') && shift.assignee?.id !== me.id) return <ReassignButton shiftId={shift.id} />;
  // Without a time card there is nothing at the bottom.
  return (
    shift.timeCard && <Nork__ShiftDetailsScreen_BottomTimeCard timeCard={shift.timeCard} shift={shift} />
  );
}

/** Who comes because punches are stuck finds the button that sends them again, and needn't look for it. */
function useStartAtStuckPunches({ timeCard }: FullShift) {
  const scrollView = useRef<PageScrollView>(null);
  // A ref keeps the value of the first render, so punches that get stuck later don't move the
  // page. This needs a loaded shift at mounting, which `QueryView` provides.
  const isDue = useRef(SyncRetryButton.isNeeded(timeCard ?? null));
  // The timeline's position is known only after layout, because the details above it vary in
  // height.
  function placeTimeline({ nativeEvent }: LayoutChangeEvent) {
    if (isDue.current) scrollView.current?.scrollTo({ y: nativeEvent.layout.y, animated: false });
    // Cleared after the first layout, whether or not it scrolled. Layout events come again when
    // the content changes size, and would otherwise pull the reader back.
    isDue.current = false;
  }
  return [scrollView, placeTimeline] as const;
}

type ContentProps = { shift: FullShift; refetch: () => void; refetching: boolean };

/**
 * The bottom action stands outside the scroll view, so it stays in sight while the sections move.
 * The timeline and the timesheet hang on the same right.
 */
function ShiftContent({ shift, refetch, refetching }: ContentProps) {
  const can = PolicyHooks.useNorkShiftPolicy(shift);
  const [scrollView, placeTimeline] = useStartAtStuckPunches(shift);
  return (
    <>
      <PageScrollView
        ref={scrollView}
        style={NorkStyles.flex}
        contentContainerStyle={{ paddingBottom: Spacing.s6 }}
        showsVerticalScrollIndicator={false}
        refreshControl={<Nork__UI_RefreshControl refreshing={refetching} onRefresh={() => void refetch()} />}
      >
        <Nork__ShiftDetailsScreen_Details shift={shift} />
        {can('viewTimeline') && (
          <View onLayout={placeTimeline}>
            <Nork__ShiftDetailsScreen_Timeline shift={shift} />
          </View>
        )}
        {/* A shift that has changed may have got its timesheet: the key asks for it again. */}
        {can('viewTimeline') && <Nork__ShiftDetailsScreen_Timesheet key={+shift.updatedAt} shift={shift} />}
        <Nork__ShiftDetailsScreen_ClaimDetails shiftClaimRequests={shift.shiftClaimRequests} />
      </PageScrollView>
      <BottomAction shift={shift} />
    </>
  );
}

export function Nork__ShiftDetailsScreen() {
  const { id } = useRouteParams<'SHIFT_DETAILS_SCREEN'>();
  const query = useShift(id, { refreshes: true });
  return (
    <QueryView query={query}>
      {(shift) => <ShiftContent shift={shift} refetch={query.refetch} refetching={query.refetching} />}
    </QueryView>
  );
}
