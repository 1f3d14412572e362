import { Localization } from '@/core/localization/Localization';
import { getLocationFromPostalCode } from '@/domain/places/getLocationFromPostalCode';

/** Valid is what the geocoder knows as a postal code of the phone's region. Never rejects. */
export async function validateZipCode(postalCode: string) {
  const region = Localization().getRegion();
  const location = await getLocationFromPostalCode(postalCode, region).catch(() => undefined);
  return { isValid: !!(location?.lat && location.lng), location };
}
