import { delayWithValue } from '@/core/delay';
import { checkLocationPermissions } from '@/core/localization/locationPermissions';
import { userStore } from '@/core/stores/userStore';
import type { LocationPermission } from '@/platform/geolocation/types';
import { getCurrentPosition } from './getCurrentPosition';
import { awaitHomePlace, findHomePosition, hasHomePlace } from './homePlace';
import { settleForPostalCode } from './settleForPostalCode';
import { storePostalCode } from './storePostalCode';
import { validateZipCode } from './validateZipCode';

/** The launch screen stays until the answer is there. A geocoder that takes longer has refused no postal code. */
const PATIENCE_MS = 4000;
const TOO_LATE = { isRefused: false };

export type LocationStatus = {
  /** The guest is to be asked where they are: by the screen "UserLocation". */
  promptUser: boolean;
  locationPermission: LocationPermission;
};

/** Whether Home has a place to show, or can find one by itself, which it then begins to. */
export const checkUserLocationStatus = () => awaitHomePlace(check());

async function check(): Promise<LocationStatus> {
  const zipcode = userStore.getState().user?.zipcode;
  // A postal code that they have given stays theirs, wherever they are now.
  const source = zipcode ? undefined : 'GEOLOCATION';

  const position = findHomePosition();
  if (position) {
    if (!hasHomePlace()) void storePostalCode(position, source);
    return { promptUser: false, locationPermission: 'granted' };
  }

  const locationPermission = await checkLocationPermissions().catch((error) => {
    void settleForPostalCode();
    throw error;
  });
  const isRefused = async (postalCode: string) =>
    (await Promise.race([validateZipCode(postalCode), delayWithValue(PATIENCE_MS, TOO_LATE)])).isRefused;
  const promptUser = locationPermission !== 'granted' || (!!zipcode && (await isRefused(zipcode)));
  if (!promptUser) getCurrentPosition(source);
  return { promptUser, locationPermission };
}
