import { Region } from '@/core/localization/Region';
import { findPart, getShortAddress } from './addressParts';
import { askPlaceService } from './placeService';

type PostalCodeLocation = { lat: number; lng: number; address: string; shortAddress: string };

/** Rejects for what is no postal code of the region. */
export async function getLocationFromPostalCode(
  postalCode: string,
  region: Region = Region.US,
): Promise<PostalCodeLocation> {
  // Either character would begin a further condition of the query.
  const code = postalCode.replace(/[|:]/g, ' ').trim();
  const components = `country:${region}|postal_code:${code}`;
  const { results } = code ? await askPlaceService('geocode', { components }) : {};

  const [place] = results ?? [];
  const position = place?.geometry?.location;
  // For a code that it doesn't know, the service may answer with the whole country.
  if (!position || !findPart(place.address_components, 'postal_code')) {
    throw new Error(`Postal code ${postalCode} is invalid on the region ${region}`);
  }
  return {
    ...position,
    address: place.formatted_address ?? '',
    shortAddress: getShortAddress(place.address_components) || code,
  };
}
