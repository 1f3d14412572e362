import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
} from 'expo-location';
import { DEFAULT_POSITION_OPTIONS, type Geolocation, PositionError, type PositionFailure } from './types';

const failure = (code: number, message: string): PositionFailure => ({ code, message });

async function locate({ enableHighAccuracy, timeout, maximumAge }: typeof DEFAULT_POSITION_OPTIONS) {
  if (!(await getForegroundPermissionsAsync()).granted) {
    throw failure(PositionError.PERMISSION_DENIED, 'Location permission denied');
  }
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known;

  // The kit has no time limit of its own, and indoors a fix may never come.
  const tooLate = new Promise<never>((_, reject) =>
    setTimeout(() => reject(failure(PositionError.TIMEOUT, 'Location request timed out')), timeout),
  );
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  return Promise.race([getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }), tooLate]);
}

export const geolocation: Geolocation = {
  getCurrentPosition(onPosition, onError, options) {
    locate({ ...DEFAULT_POSITION_OPTIONS, ...options }).then(onPosition, (error: Error | PositionFailure) =>
      onError(error instanceof Error ? failure(PositionError.POSITION_UNAVAILABLE, error.message) : error),
    );
  },
};
