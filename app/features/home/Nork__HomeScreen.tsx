/*
 * Holds back the home for one timer tick behind a full-screen spinner, then picks the manager or
 * the employee variant from the viewer's roles.
 */
import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HomeHooks } from '#/features/home/HomeHooks';
import { Nork__HomeScreen_Employee } from '#/features/home/overview/Nork__HomeScreen_Employee';
import { Nork__HomeScreen_Manager } from '#/features/home/overview/Nork__HomeScreen_Manager';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';

/** Chooses the home by the person's roles, once the tabs around it have rendered. */
export function Nork__HomeScreen() {
  const { isOwner, isScheduleManager, isPayrollAdmin } = CurrentUserHooks.useViewer();
  HomeHooks.useNavigateToWorkspaceMetadataScreens();
  const [isReady, setReady] = useState(false);
  // Without a delay the timer fires once the current work is done, so the spinner gets its render
  // first. Clearing it keeps a quick unmount from setting state afterwards.
  useEffect(() => {
    const timer = setTimeout(() => setReady(true));
    return () => clearTimeout(timer);
  }, []);

  if (!isReady) {
    return (
      <SafeAreaView>
        <Nork__UI_LoadingSpinner fullScreen />
      </SafeAreaView>
    );
  }
  // Any one of the three roles is enough for the manager home.
  return isOwner || isScheduleManager || isPayrollAdmin ? (
    <Nork__HomeScreen_Manager />
  ) : (
    <Nork__HomeScreen_Employee />
  );
}
