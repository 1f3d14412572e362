/*
 * Turns the tables of towns, metros and parks into areas once, at load, and spreads these into the
 * flat list of places that text searches go through. Streets share the middle point of their area,
 * and houses are laid out along them by number. `toHouse` goes from a number to a point, and
 * `houseAt` goes back from a point to a number.
 */
import { metros } from '../data/tables/metros';
import type { Position } from '../search/positions';
import type { Place } from './Place';
import { type CountryCode, states } from './tables/regions';
import { streetsByPlace } from './tables/streets';
import { parks, towns } from './tables/towns';

/** A town or a part of one, with what lies in it. */
export interface Area {
  place: Place;
  postalCode: string;
  streets: string[];
}

/** In degrees, from the middle of an area to either end of its streets. */
const HALF_STREET = 0.02;
/**
 * House numbers are spread evenly around this one: 1500 stands in the middle of a street and 3000
 * at its north or east end.
 */
const MIDDLE_NUMBER = 1500;

type Row = readonly [name: string, city: string, postalCode: string, latitude: number, longitude: number];

function toArea(
  [name, city, postalCode, latitude, longitude]: Row,
  state: string,
  country: CountryCode,
): Area {
  // A row of `towns` may leave out its city, which then defaults to the name and makes it a
  // locality.
  const isTown = name === city;
  return {
    place: {
      type: isTown ? 'locality' : 'neighborhood',
      neighbourhood: isTown ? undefined : name,
      city,
      state,
      country,
      latitude,
      longitude,
    },
    postalCode,
    streets: streetsByPlace[name] ?? [country === 'US' || country === 'CA' ? 'Main Street' : 'High Street'],
  };
}

const countries = Object.keys(towns) as CountryCode[];

/**
 * The order counts: at equal distance `findArea` keeps the earlier area. It also reduces without a
 * start value, so an empty list would throw.
 */
export const areas: Area[] = [
  ...countries.flatMap((country) =>
    (towns[country] ?? []).map(([name, state, postalCode, latitude, longitude, city = name]) =>
      toArea([name, city, postalCode, latitude, longitude], state, country),
    ),
  ),
  ...metros.flatMap(({ neighbourhoods, state, country }) =>
    neighbourhoods.map(([name, city, postalCode, latitude, longitude]) =>
      toArea([name, city, postalCode, latitude, longitude], state, country),
    ),
  ),
  ...parks.map(([name, state, postalCode, latitude, longitude]): Area => {
    // Without a city, a park is named by `describePlace` anywhere within reach, not just within 3
    // miles.
    const place: Place = { type: 'park', neighbourhood: name, state, country: 'US', latitude, longitude };
    return { place, postalCode, streets: [] };
  }),
];

const wholeStates = Object.entries(states).flatMap(([country, names]) =>
  Object.entries(names).map(([state, [, latitude, longitude]]): Place => {
    const type = 'administrative_area_level_1';
    return { type, state, country: country as CountryCode, latitude, longitude };
  }),
);

/**
 * Has to stand above `places`, which calls it while loading; `toStreet` is a hoisted function and
 * may come later.
 */
export const toPostalCode = ({ place, postalCode }: Area): Place => ({
  ...place,
  type: 'postal_code',
  neighbourhood: undefined,
  postalCode,
});

/** The best known first. */
export const places: Place[] = [
  ...areas.map(({ place }) => place),
  ...wholeStates,
  ...areas.flatMap((area) => area.streets.map((street) => toStreet(area, street))),
  ...areas.map(toPostalCode),
];

function toStreet({ place, postalCode }: Area, street: string): Place {
  return { ...place, type: 'route', street, postalCode };
}

/** Every second street runs north. */
const runsNorth = ({ street = '' }: Place) => street.length % 2 === 0;

/**
 * A number above 3000 keeps its text but stays at the street's end. 1420 is 80 below the middle,
 * so on Sunset Boulevard, with its 16 characters, it lies 80 / 1500 * 0.02 = 0.00107 degrees
 * south.
 */
export function toHouse(street: Place, houseNumber: string): Place {
  const steps = Math.min(Number.parseInt(houseNumber, 10), 2 * MIDDLE_NUMBER) - MIDDLE_NUMBER;
  const along = (steps / MIDDLE_NUMBER) * HALF_STREET;
  return {
    ...street,
    type: 'street_address',
    houseNumber,
    latitude: street.latitude + (runsNorth(street) ? along : 0),
    longitude: street.longitude + (runsNorth(street) ? 0 : along),
  };
}

/** The house of an area's first street that is nearest; none in a park. */
export function houseAt({ latitude, longitude }: Position, area: Area): Place | undefined {
  const [name] = area.streets;
  if (!name) return undefined;
  const street = toStreet(area, name);
  const along = runsNorth(street) ? latitude - street.latitude : longitude - street.longitude;
  // Undoes the sum in `toHouse`: 0.0103 degrees past the middle gives 1500 * 1.515, about 2273.
  // Points beyond an end get the last house there.
  const number = Math.round(MIDDLE_NUMBER * (1 + along / HALF_STREET));
  return toHouse(street, `${Math.min(Math.max(number, 1), 2 * MIDDLE_NUMBER)}`);
}
