/*
 * Checks the search for places from outside, through the JSON endpoints for maps and through
 * GraphQL queries, and once by calling `findPlaces` itself. Many cases go there and back: a text
 * leads to a place, or a point to an address, and the result is fed in again. All tests share one
 * marketplace, so whatever a test changes in it has to be used up before the next one runs.
 */
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { answerPlaces } from './answerPlaces';
import { findPlaces } from './findPlaces';
import { places } from './gazetteer';
import { describe as describeInWords, formatAddress } from './Place';

const marketplace = createMarketplace({ now: new Date('2031-07-04T19:00Z') });
const { world } = marketplace;

/**
 * The cast checks nothing: each endpoint fills only some of these fields, so a test must read
 * those of the one it called.
 */
async function request(path: string, query: Record<string, string>) {
  const reply = await answerPlaces(marketplace, `/maps/api/${path}/json`, new URLSearchParams(query));
  return reply.body as {
    status: string;
    predictions: { description: string; place_id: string }[];
    result: Record<string, unknown>;
    results: { formatted_address: string; address_components: { short_name: string; types: string[] }[] }[];
  };
}

const suggest = async (input: string, components = '') =>
  (await request('place/autocomplete', { input, components })).predictions.map((each) => each.description);

// Each row has the typed text, a limit to a country, and the first suggestion. Words match by
// their beginnings, so "silver la" fits Silver Lake; "blvd" is spelled out before matching, and
// accents are dropped on both sides. A leading number before other words is tried as a house
// number.
test.each([
  ['silver la', '', 'Silver Lake, Los Angeles, CA, USA'],
  ['LOS ANGELES ca', '', 'Los Angeles, CA, USA'],
  ['montréal', '', 'Montreal, QC, Canada'],
  ['cancun', '', 'Cancún, Mexico'],
  ['hawaii', '', 'Hawaii, USA'],
  ['yellowst', '', 'Yellowstone National Park, WY, USA'],
  ['1420 sunset', '', '1420 Sunset Boulevard, Los Angeles, CA, USA'],
  ['12 sunset blvd, los angeles', '', '12 Sunset Boulevard, Los Angeles, CA, USA'],
  ['90026', '', 'Los Angeles, CA 90026, USA'],
  ['90071', '', 'Los Angeles, CA 90071, USA'],
  ['bondi', 'country:au', 'Bondi NSW, Australia'],
  ['los angeles', 'country:au', undefined],
  ['asdfgh', '', undefined],
])('"%s" %s suggests %s first', async (input, components, expected) => {
  const suggestions = await suggest(input, components);
  // With no suggestions the first is undefined, which is what the rows without a match expect.
  expect(suggestions[0]).toBe(expected);
  expect(suggestions.length).toBeLessThanOrEqual(5);
});

// Texts are compared instead of objects, because `findPlaces` keeps just the first of several
// places with the same description.
test('every place is found by what it is called, and by its address', () => {
  const lost = places.filter(
    (place) =>
      describeInWords(findPlaces(world, describeInWords(place))[0] ?? place) !== describeInWords(place) ||
      formatAddress(findPlaces(world, formatAddress(place))[0] ?? place) !== formatAddress(place),
  );
  // Comparing the addresses with an empty list, not just their count, makes a failure print which
  // places were lost.
  expect(lost.map(formatAddress)).toEqual([]);
});

// The id from the first reply is all that the second request gets to go on. The whole result is
// compared, so a field that wasn't asked for would fail it. The parts also show Echo Park, which
// the suggestion's own text leaves out.
test('a suggestion leads to the fields that are asked for', async () => {
  const { predictions } = await request('place/autocomplete', { input: '1420 Sunset' });
  const place_id = predictions[0]?.place_id ?? '';
  const { status, result } = await request('place/details', { place_id, fields: 'address_components,name' });
  expect([status, result]).toEqual([
    'OK',
    {
      name: '1420 Sunset Boulevard',
      address_components: [
        { long_name: '1420', short_name: '1420', types: ['street_number'] },
        { long_name: 'Sunset Boulevard', short_name: 'Sunset Boulevard', types: ['route'] },
        { long_name: 'Echo Park', short_name: 'Echo Park', types: ['neighborhood', 'political'] },
        { long_name: 'Los Angeles', short_name: 'Los Angeles', types: ['locality', 'political'] },
        { long_name: 'California', short_name: 'CA', types: ['administrative_area_level_1', 'political'] },
        { long_name: 'United States', short_name: 'US', types: ['country', 'political'] },
        { long_name: '90026', short_name: '90026', types: ['postal_code'] },
      ],
    },
  ]);
});

// A code must have the form of its country: 2026 is too short for the US, though it is Bondi Beach
// in Australia. A code in the right form also needs a known one that begins alike, with at least
// three digits in the US, so 00000 finds nothing. The reply carries the code as asked, in capitals
// and with its space for Canada: "m5h3t9" comes back as "M5H 3T9".
test.each<[Record<string, string>, string, string | undefined]>([
  [{ components: 'country:US|postal_code:90026' }, 'OK', 'Los Angeles, CA 90026, USA'],
  [{ components: 'country:US|postal_code:00000' }, 'ZERO_RESULTS', undefined],
  [{ components: 'country:AU|postal_code:90026' }, 'ZERO_RESULTS', undefined],
  [{ components: 'country:US|postal_code:2026' }, 'ZERO_RESULTS', undefined],
  [{ components: 'country:US|postal_code:Los Angeles' }, 'ZERO_RESULTS', undefined],
  [{ components: 'country:US|postal_code:2026|country:AU' }, 'ZERO_RESULTS', undefined],
  [{ components: 'country:US|postal_code: 90071 ' }, 'OK', 'Los Angeles, CA 90071, USA'],
  [{ components: 'country:CA|postal_code:m5h3t9' }, 'OK', 'Toronto, ON M5H 3T9, Canada'],
  [{ components: 'country:CA|postal_code:M5V 2T6' }, 'OK', 'Toronto, ON M5V 2T6, Canada'],
  [{ components: 'country:AU|postal_code:2026' }, 'OK', 'Bondi Beach NSW 2026, Australia'],
  [{ components: 'country:NZ|postal_code:1010' }, 'OK', 'Auckland, 1010, New Zealand'],
  [{ address: 'Hobart' }, 'OK', 'Hobart TAS, Australia'],
  [
    { latlng: '34.0869,-118.2702', components: '' },
    'OK',
    '2273 Silver Lake Boulevard, Los Angeles, CA 90026, USA',
  ],
  [{ latlng: '0,0' }, 'ZERO_RESULTS', undefined],
  [{ latlng: 'here' }, 'INVALID_REQUEST', undefined],
  [{}, 'INVALID_REQUEST', undefined],
])('geocoding %j answers %s: %s', async (query, status, address) => {
  const answer = await request('geocode', query);
  // A refused request may come without results, hence the optional steps; its address is then
  // undefined, as in the table.
  expect([answer.status, answer.results?.[0]?.formatted_address]).toEqual([status, address]);
});

test.each([
  [34.087, -118.27, '90026'],
  [43.65, -79.38, 'M5H 2N2'],
  [-33.87, 151.21, '2000'],
  [-36.85, 174.76, '1010'],
])('%d, %d lies in %s', async (latitude, longitude, postalCode) => {
  const { results } = await request('geocode', { latlng: `${latitude},${longitude}` });
  // The code may be in any of the results, so the components of all of them are searched in order.
  const components = results.flatMap(({ address_components }) => address_components);
  expect(components.find(({ types }) => types.includes('postal_code'))?.short_name).toBe(postalCode);
});

// The third point is too far from the middle of a neighbourhood for its name, so only the town is
// given. Auckland has no state, so its country stands in that spot.
test.each([
  [34.087, -118.27, 'Silver Lake, Los Angeles, CA'],
  [34.03, -118.49, 'Santa Monica, CA'],
  [34.15, -118.7, 'Los Angeles, CA'],
  [44.5, -110.6, 'Yellowstone National Park, WY'],
  [-36.85, 174.76, 'Auckland, New Zealand'],
])('the address at %d, %d is %s, and leads back there', async (lat, lng, address) => {
  const { data } = await ask<{ getAddress: string }>(
    marketplace,
    `{ getAddress(data: { lat: ${lat}, lng: ${lng} }) }`,
  );
  expect(data?.getAddress).toBe(address);
  const found = await ask<{ getCoords: { lat: number; lng: number } }>(
    marketplace,
    `{ getCoords(address: "${address}") { lat lng } }`,
  );
  // An address leads to the middle of its area, not to the point itself, so 0.2 degrees of
  // latitude, some 14 miles, are allowed. If no coordinates come back, 0 is used, which is too far
  // from every latitude above to pass.
  expect(Math.abs((found.data?.getCoords.lat ?? 0) - lat)).toBeLessThan(0.2);
});

// Both answers are plain nulls, so a client can tell "nothing there" from a failed query.
test('far from everything there is no address, and nonsense lies nowhere', async () => {
  const query = '{ getAddress(data: { lat: 0, lng: 0 }) getCoords(address: "asdfgh") { lat } }';
  expect((await ask(marketplace, query)).data).toEqual({ getAddress: null, getCoords: null });
});

test("a listing's address leads to its door", async () => {
  const { address } = world.listings[40] ?? { address: undefined };
  const text = `${address?.street}, ${address?.city}, ${address?.state} ${address?.postalCode}`;
  const { data } = await ask(marketplace, `{ getCoords(address: "${text}") { lat lng } }`);
  // The coordinates must be equal, with no tolerance: `findHouses` puts the doors of listings
  // before the houses it works out from a street, which would lie only roughly there.
  expect(data).toEqual({ getCoords: { lat: address?.latitude, lng: address?.longitude } });
});

test('it fails by name', async () => {
  // The fault is good for one call, and the request below uses it up.
  marketplace.faults.fail({ operation: 'placeAutocomplete', times: 1 });
  expect((await request('place/autocomplete', { input: 'Austin' })).status).toBe('UNKNOWN_ERROR');
});
