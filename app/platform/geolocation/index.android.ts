/*
 * Answers questions about permission and position with Expo's location kit. `getCurrentPosition`
 * turns the promise of `locate` into callbacks, and `locate` checks the permission before it
 * starts the search and its timer.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {
  DEFAULT_POSITION_OPTIONS,
  type Geolocation,
  type LocationPermission,
  type Position,
  PositionError,
  type PositionFailure,
} from './types';

const failure = (code: number, message: string): PositionFailure => ({ code, message });

function toPermission({ granted, canAskAgain }: LocationPermissionResponse): LocationPermission {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

async function locate({ enableHighAccuracy, timeout, maximumAge }: typeof DEFAULT_POSITION_OPTIONS) {
  if (!(await getForegroundPermissionsAsync()).granted) {
    throw failure(PositionError.PERMISSION_DENIED, 'Location permission denied');
  }
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  // An old position will do if it is young enough, by default ten minutes (600,000 ms). Only
  // without one is a new fix sought, and then without a dialog about settings.
  const fix = getLastKnownPositionAsync({ maxAge: maximumAge }).then(
    (known) => known ?? getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }),
  );

  // The kit has no time limit of its own, and indoors a fix may never come.
  return new Promise<Position>((resolve, reject) => {
    const timer = setTimeout(
      () => reject(failure(PositionError.TIMEOUT, 'Location request timed out')),
      timeout,
    );
    // Whichever comes first settles the promise, and the other has no effect. A timeout doesn't
    // stop the search itself.
    fix.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

export const geolocation: Geolocation = {
  // Only a request can tell "blocked": a permission given "only this time" looks the same once it has run out.
  checkPermission: async () => ((await getForegroundPermissionsAsync()).granted ? 'granted' : 'denied'),
  requestPermission: () => requestForegroundPermissionsAsync().then(toPermission),
  getCurrentPosition(onPosition, onError, options) {
    // `locate` throws plain objects for a refusal or a timeout, and these keep their code. The
    // kit's own errors have none that fits, so they become `POSITION_UNAVAILABLE`.
    locate({ ...DEFAULT_POSITION_OPTIONS, ...options }).then(onPosition, (error: Error | PositionFailure) =>
      onError(error instanceof Error ? failure(PositionError.POSITION_UNAVAILABLE, error.message) : error),
    );
  },
};
