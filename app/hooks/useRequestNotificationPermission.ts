import { addMonths } from 'date-fns/addMonths';
import { useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { crashReports } from '#/platform/crashReports';
import { push } from '#/platform/push';
import { DeviceLink } from '#/session/DeviceLink';
import { NotificationOccasions } from '#/session/NotificationOccasions';

const { SetRequested, SetLastRequestedAt, ResetRequestedEvents } = AppAction.NotificationPermission;

/**
 * For the signed-in application. While notifications may not show, it asks for them once in a run, when an occasion
 * has been prepared. Where they may, it says whose device this is.
 */
export function useRequestNotificationPermission(): void {
  const [, status] = DeviceLink.useCheckNotificationPermission();
  const linkWithDevice = DeviceLink.useLinkWithDevice();
  const dispatch = AppStore.useDispatch();
  const { requested, data, lastRequestedAt } = AppStore.useSelector(
    NotificationOccasions.notificationPermissionStateSelector,
  );

  // After a month each occasion counts again.
  useEffect(() => {
    if (lastRequestedAt && new Date() > addMonths(lastRequestedAt, 1)) dispatch(ResetRequestedEvents());
  }, [lastRequestedAt, dispatch]);

  useEffect(() => {
    if (status !== 'denied' || requested || !data) return;
    const timer = setTimeout(() => {
      navigate(Routes.requestNotificationScreen);
      dispatch(SetRequested(true));
      dispatch(SetLastRequestedAt(new Date()));
    }, 500);
    return () => clearTimeout(timer);
  }, [status, requested, data, dispatch]);

  useEffect(() => {
    if (status !== 'granted' && status !== 'limited') return;
    dispatch(SetRequested(true));
    let isSignedIn = true;
    push.getToken().then((token) => {
      if (token && isSignedIn) linkWithDevice(token);
    }, crashReports.report);
    return () => {
      isSignedIn = false;
    };
  }, [status, linkWithDevice, dispatch]);
}
