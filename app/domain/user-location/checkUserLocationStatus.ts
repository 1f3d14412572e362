import { checkLocationPermissions } from '@/core/localization/locationPermissions';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import type { LocationPermission } from '@/platform/geolocation/types';

export type LocationStatus = {
  /** The guest is to be asked where they are: by the screen "UserLocation". */
  promptUser: boolean;
  locationPermission: LocationPermission;
};

/** Whether Home has a place to show, or can find one by itself. */
export async function checkUserLocationStatus(): Promise<LocationStatus> {
  const { latitude, longitude, address } = useTodayTabStore.getState().location ?? {};
  if (latitude && longitude && address) return { promptUser: false, locationPermission: 'granted' };

  const locationPermission = await checkLocationPermissions();
  return { promptUser: locationPermission !== 'granted', locationPermission };
}
