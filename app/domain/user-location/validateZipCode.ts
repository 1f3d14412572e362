import { Localization } from '@/core/localization/Localization';
import { getLocationFromPostalCode } from '@/domain/places/getLocationFromPostalCode';
import { PlaceServiceFailure } from '@/domain/places/placeService';

/**
 * Valid is what the geocoder knows as a postal code of the phone's region, if it can be asked at all. Never rejects.
 */
export async function validateZipCode(postalCode: string) {
  const region = Localization().getRegion();
  let isRefused = false;
  const location = await getLocationFromPostalCode(postalCode, region).catch((error) => {
    isRefused = !(error instanceof PlaceServiceFailure);
    return undefined;
  });
  return { isValid: !!(location?.lat && location.lng), isRefused, location };
}
