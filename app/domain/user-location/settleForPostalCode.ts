import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { awaitHomePlace, hasHomePlace, homePlaceRequest } from './homePlace';
import { validateZipCode } from './validateZipCode';

/**
 * Where the phone's position is not to be had, the place of the profile's postal code is that of Home. A guest without
 * one is shown no other: Home goes on asking for it.
 */
export async function settleForPostalCode() {
  const zipcode = userStore.getState().user?.zipcode;
  if (!zipcode || hasHomePlace()) return;
  const isLate = homePlaceRequest.begin();
  const { isValid, location } = await awaitHomePlace(validateZipCode(zipcode));
  if (isLate() || !isValid || !location) return;

  const { lat: latitude, lng: longitude, shortAddress: address } = location;
  useTodayTabStore.getState().setLocation({ latitude, longitude, address });
}
