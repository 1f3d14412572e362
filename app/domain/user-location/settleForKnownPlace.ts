import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { hasHomePlace, homePlaceRequest } from './homePlace';
import { validateZipCode } from './validateZipCode';

/**
 * Where the phone's position is not to be had, Home shows the place of the profile's postal code, or else the
 * default one, rather than nothing.
 */
export async function settleForKnownPlace() {
  if (hasHomePlace()) return;
  const isLate = homePlaceRequest.begin();
  const zipcode = userStore.getState().user?.zipcode;
  const { location } = zipcode ? await validateZipCode(zipcode) : {};
  if (isLate()) return;

  const { setLocation, setDefaultLocation } = useTodayTabStore.getState();
  if (!location) return setDefaultLocation();
  setLocation({ latitude: location.lat, longitude: location.lng, address: location.shortAddress });
}
