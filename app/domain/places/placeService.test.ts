/*
 * Checks the place service from typed text to address, first against a sandbox and then against a
 * `fetch` that fails in three ways. The sandbox tests cover the results and the number of
 * requests, the last one what a failure may reveal.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { config } from '@/core/config';
import { Region } from '@/core/localization/Region';
import { getPlaceAutocompletions, getPlaceDetails, reverseGeocode } from './placeService';

const replaceFetch = (fetch: (address: string) => Promise<unknown>) => Object.assign(globalThis, { fetch });

test('a typed address leads to its details, and a position to its address', async () => {
  await connectToSandbox();
  // The spaces at the ends are trimmed, and `&` has to be encoded: sent raw, it would end the
  // `input` parameter.
  const [first] = await getPlaceAutocompletions({ addressInput: ' 1420 sunset & ' });
  expect(first?.description).toBe('1420 Sunset Boulevard, Los Angeles, CA, USA');
  const details = await getPlaceDetails({ placeID: first?.place_id ?? '', fields: ['geometry'] });
  // The zeros only satisfy the types. Without a geometry in the answer, the next expectation fails
  // anyway.
  const { lat = 0, lng = 0 } = details?.geometry?.location ?? {};
  expect(details).toEqual({ geometry: { location: { lat, lng }, location_type: 'ROOFTOP' } });
  expect(await reverseGeocode(lat, lng)).toEqual({
    address: '1420 Sunset Boulevard, Los Angeles, CA 90026, USA',
  });
  expect(await reverseGeocode(0, 0)).toBeUndefined();
});

test('a region keeps other countries out, and a blank text asks nothing', async () => {
  const { fetch } = await connectToSandbox();
  expect(await getPlaceAutocompletions({ addressInput: 'Los Angeles', region: Region.AU })).toEqual([]);
  expect(fetch).toHaveBeenCalledTimes(1);
  // Trimmed to nothing, the text returns an empty list before any request, so the count stays at
  // 1.
  expect(await getPlaceAutocompletions({ addressInput: '  ' })).toEqual([]);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test.each([
  ['a dead line', async (address: string) => Promise.reject(new Error(`No ${address}`))],
  ['a page in place of an answer', async (address: string) => ({ json: () => JSON.parse(address) })],
  [
    'a refusal',
    async (address: string) => ({ json: async () => ({ status: 'REQUEST_DENIED', error_message: address }) }),
  ],
])('%s rejects without giving the key away', async (_what, fetch) => {
  jest.replaceProperty(config, 'GOOGLE_APIKEY_ANDROID', 'our-key');
  const addresses: string[] = [];
  replaceFetch((address) => {
    addresses.push(address);
    return fetch(address);
  });
  // Turns the rejection into a value. Had the call succeeded, a list would arrive here and fail
  // the `Error` check.
  const failure = await getPlaceAutocompletions({ addressInput: 'Austin' }).catch((error: Error) => error);
  // Without this, the absence of the key below would prove nothing.
  expect(addresses[0]).toContain('key=our-key');
  expect(failure).toBeInstanceOf(Error);
  expect(`${failure} ${(failure as Error).stack} ${(failure as Error).cause}`).not.toContain('our-key');
  jest.restoreAllMocks();
});
