import { useCallback, useEffect, useState } from 'react';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { type Permission, permissions } from '#/platform/permissions';
import { type Position, position } from '#/platform/position';
import { type WifiNetwork, wifi } from '#/platform/wifi';

/** "NotReady" while the phone is still reading. */
export type Reading<Value> =
  | { kind: 'PermissionDenied' }
  | { kind: 'NotAvailable' }
  | { kind: 'NotReady' }
  | ({ kind: 'Available' } & Value);

type SetReading<Value> = (change: Reading<Value> | ((before: Reading<Value>) => Reading<Value>)) => void;

const requestPermission = () =>
  permissions.requestLocation({
    title: t('permission.location_required'),
    message: t('permission.location_required_messgage'),
    buttonPositive: t('allow'),
  });

const refusals: Partial<Record<Permission, 'PermissionDenied' | 'NotAvailable'>> = {
  denied: 'PermissionDenied',
  blocked: 'PermissionDenied',
  unavailable: 'NotAvailable',
};

/**
 * Asks for the permission and reads, when the caller first shows and again on demand. `read` must never change, and
 * gives the function that ends it; what comes after that is dropped.
 */
function useReading<Value>(read: (set: SetReading<Value>) => () => void, permissionLog: string) {
  const [reading, setReading] = useState<Reading<Value>>({ kind: 'NotReady' });
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt reads again
  useEffect(() => {
    let isCurrent = true;
    let stop = () => {};
    const set: SetReading<Value> = (change) => {
      if (isCurrent) setReading(change);
    };
    set({ kind: 'NotReady' });
    requestPermission().then(
      (permission) => {
        console.log(permissionLog, permission);
        const refusal = refusals[permission];
        if (refusal) set({ kind: refusal });
        else if (isCurrent) stop = read(set);
      },
      (error) => {
        crashReports.report(error);
        set({ kind: 'NotAvailable' });
      },
    );
    return () => {
      isCurrent = false;
      stop();
    };
  }, [attempt, read, permissionLog]);

  return [reading, useCallback(() => setAttempt((before) => before + 1), [])] as const;
}

function readWifi(set: SetReading<WifiNetwork>) {
  wifi.read().then(
    (network) => set(network ? { kind: 'Available', ...network } : { kind: 'NotAvailable' }),
    (error) => {
      crashReports.report(error);
      set({ kind: 'NotAvailable' });
    },
  );
  return () => {};
}

/** One reading soon, and each later one as the phone moves. */
function readPosition(set: SetReading<Position>) {
  const succeed = (reading: Position) => set({ kind: 'Available', ...reading });
  position.get({ timeout: 20_000, maximumAge: 10_000 }).then(
    (reading) => {
      console.log('position', reading);
      succeed(reading);
    },
    (error) => {
      console.log('error getCurrentPosition', error);
      crashReports.report(error);
      // The watch may have found the phone meanwhile.
      set((before) => (before.kind === 'Available' ? before : { kind: 'NotAvailable' }));
    },
  );
  return position.watch(succeed, (error) => {
    console.log('error watchPosition', error);
    crashReports.report(error);
  });
}

/** What the time clock compares with a job site. Both need the permission for the location. */
export const ReadingHooks = {
  useCurrentWifi: () => useReading(readWifi, 'Get permssion result'),
  useCurrentLocation: () => useReading(readPosition, 'Get permission result'),
};
