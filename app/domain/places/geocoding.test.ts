/*
 * Checks how address components become a short address, and then the two lookups, from a postal
 * code to a place and from a position back to the code, against the sandbox's place service.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { Region } from '@/core/localization/Region';
import { getShortAddress } from './addressParts';
import { getLocationFromLatLong } from './getLocationFromLatLong';
import { getLocationFromPostalCode } from './getLocationFromPostalCode';

/**
 * The short name defaults to the long one. The states pass both, since only a short name of fewer
 * than three letters is added to the town: "CA" is, "NSW" is not.
 */
const part = (type: string, long_name: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [type, 'political'],
});
const NSW = part('administrative_area_level_1', 'New South Wales', 'NSW');
const CALIFORNIA = part('administrative_area_level_1', 'California', 'CA');

test.each([
  ['Los Angeles, CA', [part('country', 'United States'), CALIFORNIA, part('locality', 'Los Angeles')]],
  ['Sydney', [part('locality', 'Sydney'), NSW]],
  ['Inyo County, CA', [part('administrative_area_level_2', 'Inyo County'), CALIFORNIA]],
  ['California', [CALIFORNIA, part('country', 'United States')]],
])('in short, the address is %s', (expected, components) => {
  expect(getShortAddress(components)).toBe(expected);
});

test('a postal code leads to its place, and the place to its postal code', async () => {
  await connectToSandbox();
  const { lat, lng, shortAddress } = await getLocationFromPostalCode(' 90026');
  expect(shortAddress).toBe('Los Angeles, CA');
  expect(await getLocationFromLatLong(lat, lng)).toMatchObject({
    postalCode: '90026',
    shortAddress: 'Los Angeles, CA',
    components: { city: 'Los Angeles', state: 'CA', country: 'United States' },
  });
});

// Separators become blanks, so "90026|country:US" is asked for as "90026 country US" and cannot
// add a second country. "|" leaves nothing, and is rejected without asking the service.
test.each([
  ['00000', Region.US],
  ['90026', Region.AU],
  ['90026|country:US', Region.AU],
  ['|', Region.US],
])('"%s" is no postal code of %s', async (text, region) => {
  await connectToSandbox();
  await expect(getLocationFromPostalCode(text, region)).rejects.toThrow(`is invalid on the region ${region}`);
});
