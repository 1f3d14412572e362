/*
 * Turns a picked suggestion into a `SelectedLocation`: it fetches the place's details by id, then
 * sorts the address components into fields by their first type. A failing request rejects, whereas
 * a place without position or address gives undefined.
 */
import { getPlaceDetails, type PlacePrediction } from '@/domain/places/placeService';
import type { SelectedLocation } from './SelectedLocation';

const FIELDS = ['place_id', 'name', 'address_components', 'formatted_address', 'geometry'] as const;

/** Looks a suggestion up. Unset where the service knows no address or no position for it. */
export async function getComponentFromSuggestion({
  place_id: placeID,
}: PlacePrediction): Promise<SelectedLocation | undefined> {
  const details = await getPlaceDetails({ placeID, fields: [...FIELDS] });
  const position = details?.geometry?.location;
  if (!position || !details.formatted_address) return undefined;

  const location: SelectedLocation = { ...position, description: details.formatted_address };
  for (const component of details.address_components ?? []) {
    const { long_name, short_name } = component;
    switch (component.types[0]) {
      case 'street_number':
        location.street_number = long_name;
        break;
      case 'route':
        location.route = long_name;
        break;
      case 'locality':
        location.locality = long_name;
        location.cityFullDetail = component;
        break;
      // Shares `cityFullDetail` with `locality`, so whichever comes later in the list wins. With a
      // sublocality after the locality, `getCity` names the sublocality, while `locality` keeps
      // its own name.
      case 'sublocality':
        location.cityFullDetail = component;
        break;
      case 'administrative_area_level_1':
        location.administrative_area_level_1 = long_name;
        location.stateFullDetail = component;
        break;
      case 'country':
        location.countryFullDetail = component;
        break;
      case 'postal_code':
        // An empty code becomes undefined, the same as one that is missing.
        location.postal_code = short_name || undefined;
        break;
    }
  }
  return location;
}
