/*
 * Lays out the page of a single trade: the overview on top, the requests below it, all in one
 * scroll view that can be pulled to refresh. The caller runs the query and passes its status, and
 * `QueryView` hands the loaded trade to the function inside. The kind picks the texts, while the
 * requests are left to the caller, because offers and swaps hold them differently.
 */
import type { ReactNode } from 'react';
import { type TradeKind, TradeOverview } from '#/features/shift_requests/TradeOverview';
import type { FullShiftOffer, FullShiftSwap } from '#/graphql/fragments/shifts.generated';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { QueryView } from '#/ui/status/QueryView';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * `Item` ties the query to `children`, so the caller's function gets the exact type of its own
 * trade and can read its requests without a cast.
 */
type Props<Item> = {
  kind: TradeKind;
  query: QueryStatus & { item: Item | undefined };
  /** Renders the requests. */
  children: (trade: Item) => ReactNode;
};

/** What the pages of an offer and of a swap share. */
export function TradePage<Item extends FullShiftOffer | FullShiftSwap>({
  kind,
  query,
  children,
}: Props<Item>) {
  // The same query serves the first load and the pull to refresh, so a refetch updates the
  // overview and the requests together.
  const { refetch, refetching } = query;
  return (
    <QueryView query={query} empty={<Nork__UI_ErrorScreen errorType="cannot_load" message="" />}>
      {(trade) => (
        <PageScrollView
          style={NorkStyles.flex}
          contentContainerStyle={{ paddingBottom: Spacing.s6 }}
          refreshControl={
            <Nork__UI_RefreshControl refreshing={refetching} onRefresh={() => void refetch()} />
          }
        >
          <TradeOverview
            kind={kind}
            headline={t(`shift_${kind}_details_screen.headline`, { employeeName: trade.requester.name })}
            note={<Nork__UI_Label.ShiftRequestStateLabel state={trade.state} />}
            shift={trade.shift}
            requester={trade.requester}
            onPressShift={() => navigate.push('SHIFT_DETAILS_SCREEN', { id: trade.shift.id })}
          />
          {children(trade)}
        </PageScrollView>
      )}
    </QueryView>
  );
}
