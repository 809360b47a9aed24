import { addSeconds } from 'date-fns';
import { useEffect, useState } from 'react';
import type { FullTimeCard, Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { localNotifications } from '#/platform/localNotifications';
import { PunchTimes } from '#/rules/PunchTimes';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

type Punched = Pick<FullTimeCard, 'punches'>;
type Allowance = Pick<Shift, 'breakDuration'> | null | undefined;

/** When the timer beside it comes to its last minute, unless that is now or has passed. */
export function breakReminderTime({ punches }: Punched, shift: Allowance, now: Date): Date | undefined {
  const breakStart = punches.findLast(({ punchType }) => punchType === 'CLOCK_OUT')?.atTime ?? now;
  const secondsLeft = (shift?.breakDuration ?? 0) * 60 - PunchTimes.totalsOf(punches).breakSeconds;
  const lastMinute = addSeconds(breakStart, secondsLeft - 60);
  return lastMinute > now ? lastMinute : undefined;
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
