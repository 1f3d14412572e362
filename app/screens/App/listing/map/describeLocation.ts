/*
 * Puts a listing's whereabouts into the two texts that the map views and their labels share.
 */
import { Localization } from '@/core/localization/Localization';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

export type ListingLocation = { place: string; note: string };

type Whereabouts = Pick<ListingRecord, 'city' | 'state' | 'country_code'>;

/** `distance` is in miles. */
export function describeLocation({ city, state, country_code }: Whereabouts, distance = 0): ListingLocation {
  // The country picks the unit. An unknown distance defaults to 0 and, like a negative one, adds
  // nothing to the note.
  const away = distance > 0 ? `${Localization(country_code).formatDistance(distance, 'short')} away · ` : '';
  // Empty parts are dropped before joining, so a city without a state has no trailing comma.
  return { place: [city, state].filter(Boolean).join(', '), note: `${away}Exact location after booking` };
}
