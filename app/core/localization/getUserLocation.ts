import { AppState } from 'react-native';
import { appStore, type UserLocation } from '@/core/stores/appStore';
import { geolocation } from '@/platform/geolocation';
import { PositionError } from '@/platform/geolocation/types';
import { monitoring } from '@/platform/monitoring';

/** Every request waits for the position, the one that opens the first screen too. */
const LONGEST_WAIT_MS = 2000;

const NOWHERE: UserLocation = { 'x-geo-lat': null, 'x-geo-long': null };

let waiting: Promise<void> | undefined;
let isRefused = false;

/**
 * The position that requests carry. The phone is asked for the first one, and at each return to the app. Until it
 * answers then, and also if it can't, the former position serves.
 */
export async function getUserLocation(): Promise<Omit<UserLocation, 'error'>> {
  if (!appStore.getState().userLocation) {
    waiting ??= askDevice();
    await waiting;
  }
  const { error, ...position } = appStore.getState().userLocation ?? NOWHERE;
  return position;
}

AppState.addEventListener('change', (state) => {
  if (state === 'active') void askDevice();
});

/** For whoever sees that the permission is there: the next request then asks the phone again. */
export function forgetRefusal() {
  if (isRefused) appStore.setState({ userLocation: undefined });
  isRefused = false;
}

function askDevice() {
  return new Promise<void>((stopWaiting) => {
    const timer = setTimeout(stopWaiting, LONGEST_WAIT_MS);
    const remember = (location: UserLocation, wasRefused = false) => {
      clearTimeout(timer);
      waiting = undefined;
      const { userLocation: former, setUserLocation } = appStore.getState();
      if (!location.error || !former || former.error) {
        isRefused = wasRefused;
        setUserLocation(location);
      }
      stopWaiting();
    };
    geolocation.getCurrentPosition(
      ({ coords }) => remember({ 'x-geo-lat': coords.latitude, 'x-geo-long': coords.longitude }),
      (error) => {
        const wasRefused = error.code === PositionError.PERMISSION_DENIED;
        remember({ ...NOWHERE, error: true }, wasRefused);
        if (!wasRefused) {
          monitoring.log('info', 'User location was not provided', { error });
        }
      },
    );
  });
}
