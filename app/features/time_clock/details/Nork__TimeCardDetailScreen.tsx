/*
 * Shows one time card, looked up by the id in the route. The query view passes the loaded card to
 * the content component, which puts details, timeline and timesheet into one scrolling page. The
 * bottom part stays outside that page, so it does not scroll away with the rest.
 */
import { Nork__TimeCardDetailScreen_Timesheet } from '#/features/shifts/Nork__TimeCardDetailScreen_Timesheet';
import { Nork__ShiftDetailsScreen_BottomTimeCard } from '#/features/time_clock/clock_card/Nork__ShiftDetailsScreen_BottomTimeCard';
import { Nork__TimeCardDetailScreen_Details } from '#/features/time_clock/details/Nork__TimeCardDetailScreen_Details';
import { Nork__TimeCardDetailScreen_Timeline } from '#/features/time_clock/timeline/Nork__TimeCardDetailScreen_Timeline';
import { useTimeCard } from '#/features/time_clock/useTimeCard';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { QueryView } from '#/ui/status/QueryView';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { timeCard: FullTimeCard; refetch: () => void; refetching: boolean };

function TimeCardContent({ timeCard, refetch, refetching }: Props) {
  // One answer, 'viewTimeline', decides over timeline and timesheet together, so they appear or
  // vanish as a pair. Details and bottom part are shown whatever the policy says.
  const can = PolicyHooks.useNorkTimeCardPolicy(timeCard);
  return (
    <>
      <PageScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: Spacing.s6 }}
        refreshControl={<Nork__UI_RefreshControl refreshing={refetching} onRefresh={() => void refetch()} />}
      >
        <Nork__TimeCardDetailScreen_Details timeCard={timeCard} />
        {can('viewTimeline') && (
          <>
            <Nork__TimeCardDetailScreen_Timeline timeCard={timeCard} />
            <Nork__TimeCardDetailScreen_Timesheet timeCard={timeCard} />
          </>
        )}
      </PageScrollView>
      <Nork__ShiftDetailsScreen_BottomTimeCard timeCard={timeCard} />
    </>
  );
}

/** The page of a time card that belongs to no shift. */
export function Nork__TimeCardDetailScreen() {
  const { id } = useRouteParams<'TIMECARD_DETAILS_SCREEN'>();
  // Card, refetch and refetching come from this one query, so pulling the page down reloads the
  // very card that is shown, and the spinner follows that same request.
  const query = useTimeCard(id, { refreshes: true });
  return (
    <QueryView query={query}>
      {(timeCard) => (
        <TimeCardContent timeCard={timeCard} refetch={query.refetch} refetching={query.refetching} />
      )}
    </QueryView>
  );
}
