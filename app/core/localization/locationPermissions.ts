/*
 * Checks or requests the location permission, and passes each answer through `heed`, so that a
 * grant lets the next request for a position ask the phone again.
 */
import { geolocation } from '@/platform/geolocation';
import type { LocationPermission } from '@/platform/geolocation/types';
import { forgetRefusal } from './getUserLocation';

export const checkLocationPermissions = () => geolocation.checkPermission().then(heed);

/** Asks the person, where the system still lets us. */
export const requestLocationPermissions = () => geolocation.requestPermission().then(heed);

export const askForPermission = async () => (await requestLocationPermissions()) === 'granted';

function heed(permission: LocationPermission) {
  // Any other answer leaves the remembered refusal alone, which spares the phone pointless
  // questions.
  if (permission === 'granted') forgetRefusal();
  return permission;
}
