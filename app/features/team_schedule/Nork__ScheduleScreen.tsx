import { useEffect, useState } from 'react';
import { MyScheduleScreenContent } from '#/features/shifts/my_schedule/MyScheduleScreenContent';
import { Nork__ShiftsScheduleScreen } from '#/features/team_schedule/Nork__ShiftsScheduleScreen';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

function MySchedule() {
  useHeader({ left: <Nork__UI_Text.Title2>{t('my_shifts')}</Nork__UI_Text.Title2> });
  return <MyScheduleScreenContent />;
}

/** The first screen of the schedule tab: the scheduler for those who manage shifts, their own shifts for all others. */
export function Nork__ScheduleScreen() {
  const can = PolicyHooks.useNorkGeneralPolicy();
  // The tab answers the press first; either body takes a while to mount.
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setReady(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  if (!isReady) return <Nork__UI_LoadingSpinner fullScreen />;
  return can('Shift_Manage') ? <Nork__ShiftsScheduleScreen /> : <MySchedule />;
}
