import { useApolloClient } from '@apollo/client/react';
import { FlashMessage } from '#/core/FlashMessage';
import { readAcceptedShifts } from '#/features/time_clock/NextShiftsOperations';
import { openTimeCardsVariables, TimeCardsQuery } from '#/features/time_clock/TimeCardsOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { type FullShift, Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { overtime } from '#/rules/overtime';
import { nearestOpen } from '#/rules/stateByClock';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/**
 * For whoever is about to clock in. Where they are still clocked in to another time card, the same hours would count
 * twice, and where their shift is over and the next one open, they would be missed there: the function that this gives
 * then says so, leads there, and answers true.
 *
 * It looks into the cache, also for punches that still wait, and leaves out shifts that were forgotten: of those nobody
 * can clock out any more.
 */
export function useOtherCardFirst() {
  const { cache } = useApolloClient();
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  const { autoClockOutAfterShiftEndTimeDuration: limit } =
    CurrentWorkspaceHooks.useCurrentWorkspace().settings;

  function isRunning({ state, shiftId, punches }: FullTimeCard, others: FullShift[]): boolean {
    if (state !== 'CLOCKED_IN') return false;
    if (!shiftId) return true;
    const shift = CacheRecords.readFragment(cache, Shift, shiftId);
    if (!shift || shift.state === 'UNFINISHED') return false;
    return overtime.isAtWork({ shift, punches, others, limit }, new Date());
  }

  return ({ timeCard, shift }: { timeCard?: FullTimeCard; shift?: FullShift } = {}): boolean => {
    const open = CacheRecords.readQuery(cache, TimeCardsQuery, openTimeCardsVariables(userId));
    const shifts = readAcceptedShifts(cache, userId);
    const cards = [
      ...(open?.timeCards.edges ?? []).flatMap((edge) => edge?.node ?? []),
      ...shifts.flatMap((each) => each.timeCard ?? []),
    ];
    const others = shifts.filter(overtime.isUnworked);
    const running = cards.find((card) => card.id !== timeCard?.id && isRunning(card, others));
    const isOver = shift && +shift.endTime <= Date.now();
    // Whoever ends a break in their next shift goes on with the clock on which they work it.
    const isElsewhere = (due: FullShift) =>
      !timeCard || !overtime.isWorkedOn({ punches: timeCard.punches, shift }, due);
    const other = running ?? (isOver && nearestOpen(others.filter(isElsewhere), new Date())?.timeCard);
    if (!other) return false;
    const description = t(running ? 'timeclock.clocked_in_elsewhere' : 'timeclock.next_shift_is_open');
    FlashMessage.showCustomMessage({ type: 'warning', message: t('warning'), description });
    if (other.shiftId) navigate('SHIFT_DETAILS_SCREEN', { id: other.shiftId });
    else navigate('TIMECARD_DETAILS_SCREEN', { id: other.id });
    return true;
  };
}
