/*
 * Reads the device's position once or continuously and reduces it to latitude and longitude. A
 * single reading races against a timer; a watch is guarded by a flag, because its subscription
 * arrives later than the function that ends it.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  watchPositionAsync,
} from 'expo-location';

export type Position = { lat: number; long: number };

export type PositionFacility = {
  /** One reading of high accuracy, or a known one that is young enough. Fails when there is none in time. */
  get: (options: { timeout: number; maximumAge: number }) => Promise<Position>;
  /** Calls back with each new reading until the result is called. */
  watch: (onPosition: (position: Position) => void, onError: (error: unknown) => void) => () => void;
};

const toPosition = ({ coords }: LocationObject): Position => ({
  lat: coords.latitude,
  long: coords.longitude,
});

async function read(maximumAge: number): Promise<Position> {
  // A known position must be accurate to 50 metres as well as young enough; otherwise a new one is
  // measured.
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge, requiredAccuracy: 50 });
  return toPosition(known ?? (await getCurrentPositionAsync({ accuracy: Accuracy.High })));
}

export const position: PositionFacility = {
  get({ timeout, maximumAge }) {
    return new Promise((resolve, reject) => {
      // A timeout doesn't stop the reading, but whatever it brings later no longer changes the
      // settled promise.
      const timer = setTimeout(() => reject(new Error(`No position within ${timeout} ms`)), timeout);
      read(maximumAge)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },
  watch(onPosition, onError) {
    let isWatching = true;
    const subscription = watchPositionAsync(
      { accuracy: Accuracy.High },
      (reading) => isWatching && onPosition(toPosition(reading)),
      (reason) => isWatching && onError(new Error(reason)),
    );
    subscription.catch((error) => isWatching && onError(error));
    return () => {
      isWatching = false;
      // The watch may be ended before the subscription exists, so removal waits for it, and the
      // flag silences readings until then. A failed start leaves nothing to remove.
      subscription.then(
        ({ remove }) => remove(),
        () => {},
      );
    };
  },
};
