/*
 * Asks the place service what lies at a position and makes one address of its results. The words
 * come from the first result that is not a plus code, but the postal code may come from another
 * one.
 */
import { Logger } from '@/core/logging/Logger';
import { findPart, getShortAddress } from './addressParts';
import { askPlaceService } from './placeService';

/** What is at a position. Rejects where nothing is known, or nobody answers. */
export async function getLocationFromLatLong(latitude: number, longitude: number) {
  try {
    const query = { latlng: `${latitude},${longitude}`, components: '' };
    const { results = [] } = await askPlaceService('geocode', query);
    const place = results.find(({ types }) => !types?.includes('plus_code'));
    if (!place) throw new Error('There is no address at this position.');

    const addressComponents = place.address_components ?? [];
    const part = (type: string) => findPart(addressComponents, type);
    // Searches the results in their order, since the chosen place may have no postal code of its
    // own. So the outer postalCode can be filled while the one in components is undefined.
    const codes = results.map((result) => findPart(result.address_components, 'postal_code')?.long_name);
    return {
      postalCode: codes.find(Boolean) ?? '',
      address: place.formatted_address ?? '',
      addressComponents,
      components: {
        streetNumber: part('street_number')?.long_name,
        streetName: part('route')?.long_name,
        city: part('locality')?.long_name,
        state: part('administrative_area_level_1')?.short_name,
        country: part('country')?.long_name,
        postalCode: part('postal_code')?.long_name,
      },
      shortAddress: getShortAddress(addressComponents),
    };
  } catch (error) {
    // The error thrown above for a missing place passes through here too, so it is reported before
    // the caller gets it.
    Logger.ddReport(error);
    throw error;
  }
}
