import { useCallback, useEffect, useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { ClockHooks } from '#/core/time/ClockHooks';
import { NorkMutation } from '#/graphql/NorkMutation';
import { crashReports } from '#/platform/crashReports';
import { deviceFacts } from '#/platform/deviceFacts';
import { type Permission, permissions } from '#/platform/permissions';
import { LinkWithDeviceMutation } from '#/session/DeviceLink.generated';

const LinkWithDeviceNorkMutation = NorkMutation.Make({ Mutation: LinkWithDeviceMutation });

/** Gives the call after which the person's push messages come to the device with this push token. */
function useLinkWithDevice(): (token: string) => void {
  const [linkWithDevice] = LinkWithDeviceNorkMutation.use();
  const dispatch = AppStore.useDispatch();
  return useCallback(
    (token) => {
      dispatch(AppAction.NotificationPermission.SetRequested(true));
      const { model, osVersion, appVersion, buildVersion, os } = deviceFacts;
      linkWithDevice({
        variables: {
          input: { token, name: `${model}---${osVersion}`, appVersion, buildVersion, platform: os },
        },
        showFlashMessageOnError: false,
        onCompleted: (result) => console.log('Successfully register device token', result),
        showErrors: false,
        onError: (errors) => console.log('Failed to register device token', errors),
      });
    },
    [linkWithDevice, dispatch],
  );
}

/** Reads whether notifications may show, also when somebody comes back from the phone's settings, and on demand. */
function useCheckNotificationPermission() {
  const [status, setStatus] = useState<Permission>();
  const check = useCallback(
    () => void permissions.checkNotifications().then(setStatus, crashReports.report),
    [],
  );
  useEffect(check, [check]);
  ClockHooks.useAppStateChange(check);
  return [check, status] as const;
}

/** To whom the push messages for this device go. */
export const DeviceLink = {
  LinkWithDeviceMutation,
  LinkWithDeviceNorkMutation,
  useLinkWithDevice,
  useCheckNotificationPermission,
};
