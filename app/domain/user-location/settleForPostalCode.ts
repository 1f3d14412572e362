import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { awaitHomePlace, findHomePosition, homePlaceRequest } from './homePlace';
import { validateZipCode } from './validateZipCode';

/**
 * Where the phone's position can't be had, Home takes the place of the profile's postal code. Without a postal code
 * Home has no place, and goes on asking for one.
 */
export async function settleForPostalCode() {
  const zipcode = userStore.getState().user?.zipcode;
  if (!zipcode || findHomePosition()) return;
  const isLate = homePlaceRequest.begin();
  const { isValid, location } = await awaitHomePlace(validateZipCode(zipcode));
  if (isLate() || !isValid || !location) return;

  const { lat: latitude, lng: longitude, shortAddress: address } = location;
  useTodayTabStore.getState().setLocation({ latitude, longitude, address });
}
