import { geolocation } from '@/platform/geolocation';

export const checkLocationPermissions = () => geolocation.checkPermission();

/** Asks the person, where the system still lets us. */
export const requestLocationPermissions = () => geolocation.requestPermission();

export const askForPermission = async () => (await requestLocationPermissions()) === 'granted';
