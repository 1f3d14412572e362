/*
 * Answers autocomplete, details and geocoding requests from the sandbox's own tables. The path
 * selects a route, the fault switch may replace its answer, and otherwise the route's function
 * searches and shapes the places it finds. No table of ids is kept: an id is the encoded address,
 * which giveDetails decodes and searches for again. Changing how addresses are written therefore
 * changes the ids too.
 */
import type { World } from '../data/World';
import { type Reply, reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { findArea } from './describePlace';
import { findPlaces } from './findPlaces';
import { houseAt, places, toPostalCode } from './gazetteer';
import { describe, formatAddress, nameOf, type Place, stateName } from './Place';
import type { CountryCode } from './tables/regions';
import { countryNames } from './tables/regions';

const MAX_PREDICTIONS = 5;

type Answer = { status: string; [field: string]: unknown };

/**
 * Goes out with HTTP status 200 like any route's answer; only the status field in the body tells
 * of the error.
 */
const invalid = (error_message: string): Answer => ({ status: 'INVALID_REQUEST', error_message });

/** How a country writes its codes, and how much of one names the town at least. */
const forms: Partial<Record<CountryCode, [form: RegExp, townLength: number]>> = {
  US: [/^(\d{5})(-?\d{4})?$/, 3],
  CA: [/^([A-Z]\d[A-Z]\d[A-Z]\d)$/, 2],
  AU: [/^(\d{4})$/, 2],
  NZ: [/^(\d{4})$/, 2],
};

const plain = (code: string) => code.toUpperCase().replace(/\s/g, '');

/** The tables hold few codes a town; any other of it begins like the one that is most alike. Words find nothing. */
function findPostalCode(typed: string, country = 'US'): Place[] {
  // A country without a form leaves the pattern unset, so the search ends with an empty list.
  const [form, townLength = 0] = forms[country.toUpperCase() as CountryCode] ?? [];
  // Only the first group is kept: "90210-1234" becomes "90210".
  const code = form?.exec(plain(typed))?.[1];
  if (!code) return [];
  const startsWith = (start: string) =>
    places.find(
      (place) =>
        place.type === 'postal_code' &&
        place.country === country.toUpperCase() &&
        plain(place.postalCode ?? '').startsWith(start),
    );
  let town: Place | undefined;
  // Tries the longest start first, so an exact code beats a similar one. For the US, "90210" is
  // tried as 90210, 9021 and 902, then given up.
  for (let length = code.length; !town && length >= townLength; length--) {
    town = startsWith(code.slice(0, length));
  }
  // Puts back the space that plain() took out: "K1A0B1" becomes "K1A 0B1".
  const written = country.toUpperCase() === 'CA' ? code.replace(/^.{3}/, '$& ') : code;
  // A copy, so the table's own entry keeps its code. Position and city remain those of the entry
  // found.
  return town ? [{ ...town, postalCode: written }] : [];
}

/** `operation` is the name that the fault switch knows a path by. */
const routes = new Map([
  ['/maps/api/place/autocomplete/json', { operation: 'placeAutocomplete', answer: complete }],
  ['/maps/api/place/details/json', { operation: 'placeDetails', answer: giveDetails }],
  ['/maps/api/geocode/json', { operation: 'geocode', answer: geocode }],
]);

/** The place service, in its vendor's format. Any key will do. */
export async function answerPlaces(
  { faults, world }: Pick<Marketplace, 'faults' | 'world'>,
  path: string,
  query: URLSearchParams,
): Promise<Reply> {
  // Looked up before the fault switch is asked, so an unknown path gets its 404 without meeting a
  // fault.
  const route = routes.get(path);
  if (!route) return reply(404, { status: 'NOT_FOUND' });
  const failure = await faults.meet(route.operation);
  if (!failure) return reply(200, route.answer(world, query));
  // A fault that names no status is still sent as 200, with UNKNOWN_ERROR in the body unless it
  // brings a body of its own.
  const { status = 200, message, body = { status: 'UNKNOWN_ERROR', error_message: message } } = failure;
  return reply(status, body);
}

function complete(world: World, query: URLSearchParams): Answer {
  const input = query.get('input');
  if (!input) return invalid('The input is missing.');
  // Countries are filtered before the cut to five, so places elsewhere don't use up the
  // predictions.
  const predictions = findPlaces(world, input)
    .filter(within(query))
    .slice(0, MAX_PREDICTIONS)
    .map((place) => {
      const description = describe(place);
      const main_text = nameOf(place);
      const secondary_text = description.slice(main_text.length).replace(/^[, ]+/, '');
      return {
        description,
        place_id: idOf(place),
        structured_formatting: { main_text, secondary_text },
        types: typesOf(place),
      };
    });
  return { status: statusOf(predictions), predictions };
}

function giveDetails(world: World, query: URLSearchParams): Answer {
  const id = query.get('place_id');
  if (!id) return invalid('The place_id is missing.');
  const place = findPlaces(world, Buffer.from(id, 'base64url').toString())[0];
  // Decoding accepts loose input and the search may return something merely similar, so the place
  // found must encode to the very same id.
  if (!place || idOf(place) !== id) return { status: 'NOT_FOUND' };
  // Without fields the whole result is given. Names are matched exactly against the top-level
  // keys, and unknown ones are ignored.
  const fields = query.get('fields')?.split(',');
  const details = Object.entries({ name: nameOf(place), ...toResult(place) });
  return {
    status: 'OK',
    result: Object.fromEntries(details.filter(([name]) => !fields || fields.includes(name))),
  };
}

function geocode(world: World, query: URLSearchParams): Answer {
  const [position, address] = [query.get('latlng'), query.get('address')];
  const [postalCode] = componentsOf(query, 'postal_code');
  if (!position && !address && !postalCode) return invalid('The address, components or latlng are missing.');
  // A position goes before an address, and an address before a postal code. This local list hides
  // the imported table of the same name.
  const places = position
    ? findAround(position)
    : address
      ? findPlaces(world, address).filter(within(query)).slice(0, 1)
      : findPostalCode(postalCode ?? '', componentsOf(query, 'country')[0]);
  // Only an unreadable position leaves the list unset. An empty list passes on and becomes
  // ZERO_RESULTS.
  if (!places) return invalid('The latlng is not a position.');
  return { status: statusOf(places), results: places.map(toResult) };
}

/** The house first, then what it lies in. Unset when the text is not a position. */
function findAround(latlng: string): Place[] | undefined {
  // A missing part becomes NaN, as does one that doesn't start with a number.
  const [latitude = Number.NaN, longitude = Number.NaN] = latlng.split(',').map(Number.parseFloat);
  // Written as a negation because comparisons with NaN are false: "12" has no longitude and is
  // turned down here, where "> 180" would let it through.
  if (!(Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180)) return undefined;
  const area = findArea({ latitude, longitude });
  if (!area) return [];
  const house = houseAt({ latitude, longitude }, area);
  return [...(house ? [house] : []), area.place, toPostalCode(area)];
}

const statusOf = (found: unknown[]) => (found.length > 0 ? 'OK' : 'ZERO_RESULTS');

/** The values of "country:au|country:nz" by their name. */
const componentsOf = (query: URLSearchParams, name: string) =>
  (query.get('components') ?? '').split('|').flatMap((component) => {
    const [key, value] = component.split(':');
    return key === name && value ? [value] : [];
  });

/**
 * Reads the countries once and returns the test for each place. Several countries are
 * alternatives, and none at all lets every place pass.
 */
function within(query: URLSearchParams) {
  const countries = componentsOf(query, 'country').map((code) => code.toUpperCase());
  return ({ country }: Place) => countries.length === 0 || countries.includes(country);
}

/** Stands for the address itself, so it means the same place after every start. */
const idOf = (place: Place) => Buffer.from(formatAddress(place)).toString('base64url');

const typesOf = ({ type }: Place) =>
  type === 'street_address' || type === 'route' || type === 'postal_code' ? [type] : [type, 'political'];

function toResult(place: Place) {
  const { type, latitude, longitude } = place;
  return {
    address_components: toComponents(place),
    formatted_address: formatAddress(place),
    geometry: {
      location: { lat: latitude, lng: longitude },
      location_type: type === 'street_address' ? 'ROOFTOP' : 'APPROXIMATE',
    },
    place_id: idOf(place),
    types: typesOf(place),
  };
}

function toComponents(place: Place) {
  const { houseNumber, street, neighbourhood, city, state, postalCode, country } = place;
  // Gives a list of one or none, so that spreading it leaves out parts the place doesn't have. The
  // long name repeats the short one unless given, as it is for state and country.
  const part = (short_name: string | undefined, types: string[], long_name = short_name) =>
    short_name ? [{ long_name, short_name, types }] : [];
  return [
    ...part(houseNumber, ['street_number']),
    ...part(street, ['route']),
    ...part(neighbourhood, ['neighborhood', 'political']),
    ...part(city, ['locality', 'political']),
    ...part(state, ['administrative_area_level_1', 'political'], stateName(place)),
    ...part(country, ['country', 'political'], countryNames[country][1]),
    ...part(postalCode, ['postal_code']),
  ];
}
