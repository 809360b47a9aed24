import { useApolloClient } from '@apollo/client/react';
import { FlashMessage } from '#/core/FlashMessage';
import { NextShiftsQuery, nextShiftsVariables } from '#/features/time_clock/NextShiftsOperations';
import { openTimeCardsVariables, TimeCardsQuery } from '#/features/time_clock/TimeCardsOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { overtime } from '#/rules/overtime';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/**
 * For whoever is about to clock in. Where they are still clocked in to another time card, the same hours would count
 * twice: the function that this gives then says so, leads there, and answers true.
 *
 * It looks into the cache, also for punches that still wait, and leaves out shifts that were forgotten: of those nobody
 * can clock out any more.
 */
export function useRunningCardFirst() {
  const { cache } = useApolloClient();
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  const { autoClockOutAfterShiftEndTimeDuration: limit } =
    CurrentWorkspaceHooks.useCurrentWorkspace().settings;

  function isRunning({ state, shiftId }: FullTimeCard): boolean {
    if (state !== 'CLOCKED_IN') return false;
    if (!shiftId) return true;
    const shift = CacheRecords.readFragment(cache, Shift, shiftId);
    return shift !== undefined && !overtime.isForgotten(shift, new Date(), limit);
  }

  function findRunning(timeCardId?: string): FullTimeCard | undefined {
    const open = CacheRecords.readQuery(cache, TimeCardsQuery, openTimeCardsVariables(userId));
    const next = CacheRecords.readQuery(cache, NextShiftsQuery, nextShiftsVariables(userId));
    const cards = [
      ...(open?.timeCards.edges ?? []).map((edge) => edge?.node),
      ...(next?.shifts.edges ?? []).map((edge) => edge?.node?.timeCard),
    ];
    return cards.find((card) => card && card.id !== timeCardId && isRunning(card)) ?? undefined;
  }

  return (timeCardId?: string): boolean => {
    const running = findRunning(timeCardId);
    if (!running) return false;
    const description = t('timeclock.clocked_in_elsewhere');
    FlashMessage.showCustomMessage({ type: 'warning', message: t('warning'), description });
    if (running.shiftId) navigate('SHIFT_DETAILS_SCREEN', { id: running.shiftId });
    else navigate('TIMECARD_DETAILS_SCREEN', { id: running.id });
    return true;
  };
}
