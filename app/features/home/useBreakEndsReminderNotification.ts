import { addMinutes, differenceInMinutes } from 'date-fns';
import { useEffect, useState } from 'react';
import { PunchTimes } from '#/features/time_clock/PunchTimes';
import type { FullTimeCard, Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { localNotifications } from '#/platform/localNotifications';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

type Punched = Pick<FullTimeCard, 'punches'>;
type Allowance = Pick<Shift, 'breakDuration'> | null | undefined;

/** A minute before the break is used up, unless that is now or has passed. */
export function breakReminderTime({ punches }: Punched, shift: Allowance, now: Date): Date | undefined {
  const breakStart = punches.findLast(({ punchType }) => punchType === 'CLOCK_OUT')?.atTime ?? now;
  const taken = PunchTimes.completedBreakMinutes(punches) + differenceInMinutes(now, breakStart);
  const remaining = (shift?.breakDuration ?? 0) - taken;
  return remaining > 1 ? addMinutes(now, remaining - 1) : undefined;
}

const ignore = () => {};

/** For what shows during a break: the reminder is set when it appears, and cancelled when it goes. */
export function useBreakEndsReminderNotification(timeCard: Punched, shift?: Allowance): void {
  const { id } = CurrentUserHooks.useCurrentUser();
  const [at] = useState(() => breakReminderTime(timeCard, shift, new Date()));
  useEffect(() => {
    if (!at) return undefined;
    const title = t('today_shift_item.break_ends');
    const body = t('today_shift_item.break_ends_body');
    localNotifications.schedule({ id, channelId: 'shifts', title, body, at }).catch(ignore);
    return () => void localNotifications.cancel(id).catch(ignore);
  }, [id, at]);
}
