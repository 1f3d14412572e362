import { simulator } from '@/platform/simulator';
import {
  DEFAULT_POSITION_OPTIONS,
  type Geolocation,
  type LocationPermission,
  type Position,
  PositionError,
} from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** Where the phone is, once the permission is given; "no-fix" is a phone in a cellar. */
    position: Position['coords'] | 'no-fix';
    /** Unset, it is granted on a phone that was given a `position`, and not yet asked for on any other. */
    locationPermission: LocationPermission;
    /** What the person answers when asked; they agree unless told otherwise. */
    locationAnswer: LocationPermission;
  }
}

/** Among the sandbox's listings. */
const LOS_ANGELES = { latitude: 34.0869, longitude: -118.2702 };

const permission = () =>
  simulator.get('locationPermission') ?? (simulator.get('position') ? 'granted' : 'denied');

export const geolocation: Geolocation = {
  checkPermission: async () => permission(),
  async requestPermission() {
    if (permission() === 'denied') {
      simulator.record('geolocation', 'requestPermission');
      simulator.set({ locationPermission: simulator.get('locationAnswer') ?? 'granted' });
    }
    return permission();
  },
  getCurrentPosition(onPosition, onError, options) {
    const position = permission() === 'granted' && (simulator.get('position') ?? LOS_ANGELES);
    if (position === 'no-fix') {
      const timeout = options?.timeout ?? DEFAULT_POSITION_OPTIONS.timeout;
      setTimeout(
        () => onError({ code: PositionError.TIMEOUT, message: 'Location request timed out' }),
        timeout,
      );
      return;
    }
    queueMicrotask(() =>
      position
        ? onPosition({ coords: position })
        : onError({ code: PositionError.PERMISSION_DENIED, message: 'Location permission denied' }),
    );
  },
};
