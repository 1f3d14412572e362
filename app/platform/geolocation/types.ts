export const PositionError = {
  PERMISSION_DENIED: 1,
  POSITION_UNAVAILABLE: 2,
  TIMEOUT: 3,
  PLAY_SERVICE_NOT_AVAILABLE: 4,
  SETTINGS_NOT_SATISFIED: 5,
  INTERNAL_ERROR: -1,
} as const;

export type Position = { coords: { latitude: number; longitude: number } };
export type PositionFailure = { code: number; message: string };
type PositionOptions = { enableHighAccuracy?: boolean; timeout?: number; maximumAge?: number };

export const DEFAULT_POSITION_OPTIONS = { enableHighAccuracy: false, timeout: 20_000, maximumAge: 600_000 };

/** "denied" may still be asked for; "blocked" can only be changed in the system's settings. */
export type LocationPermission = 'granted' | 'denied' | 'blocked';

export type Geolocation = {
  /** Never asks. Android itself doesn't know "blocked" before it has been asked. */
  checkPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Never asks for permission: without it the answer is `PERMISSION_DENIED`. */
  getCurrentPosition(
    onPosition: (position: Position) => void,
    onError: (failure: PositionFailure) => void,
    options?: PositionOptions,
  ): void;
};
