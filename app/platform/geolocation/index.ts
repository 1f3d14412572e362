import { simulator } from '@/platform/simulator';
import { DEFAULT_POSITION_OPTIONS, type Geolocation, type Position, PositionError } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** Where the phone is, once the permission is given; "no-fix" is a phone in a cellar. */
    position: Position['coords'] | 'no-fix';
  }
}

export const geolocation: Geolocation = {
  getCurrentPosition(onPosition, onError, options) {
    const position = simulator.get('position');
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
