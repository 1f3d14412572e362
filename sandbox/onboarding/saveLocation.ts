/*
 * Looks up a typed address and stores it with its time zone on the listing. Each check stands
 * before the first write, so a refused address leaves the old one in place.
 */
import { type Context, refuse } from '../context';
import { type Country, countries } from '../data/countries';
import type { Listing } from '../data/Listing';
import { findPlaces } from '../places/findPlaces';
import { timeZoneOf } from '../places/timeZoneOf';

/**
 * Only own keys count: with `in`, an inherited name such as 'toString' would pass.
 */
const isServed = (country: string): country is Country => Object.hasOwn(countries, country);

/** Finds the address on the map: the app sends no position. */
export function saveLocation(listing: Listing, fullAddress: string, { world, region }: Context): void {
  const place =
    findPlaces(world, fullAddress)[0] ??
    refuse('We couldn’t find this address. Please choose one from the list.');
  const { city = '', state = '' } = place;
  const { street, postalCode } = place;
  if (!street || !postalCode) refuse('Please choose an address with a street.');
  const country = isServed(place.country) ? place.country : refuse('Lagunex isn’t in this country yet.');
  if (countries[country].endpoint !== region) refuse('This address is in another country than your account.');

  // The filter drops a missing house number, so the street gets no leading space. Without a
  // neighbourhood the city stands in, which may be empty.
  listing.address = {
    street: [place.houseNumber, street].filter(Boolean).join(' '),
    neighbourhood: place.neighbourhood ?? city,
    city,
    state,
    postalCode,
    country,
    latitude: place.latitude,
    longitude: place.longitude,
  };
  listing.timeZone = timeZoneOf({ country, state });
}
