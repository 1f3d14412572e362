/*
 * Checks how an address becomes a geo link, and which link is opened with and without a maps app.
 */
import { renderHook } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { geoAddress, useMapActions } from './useMapActions';

// Spaces, commas, slashes and accents stay. A bare `#` would start a fragment and cut '7, Reno'
// off the query.
test.each([
  ['2418 Larkmere Drive, Los Angeles, CA 90027', '2418 Larkmere Drive, Los Angeles, CA 90027'],
  ['12 Rue de l’Été, Apt. 3/4', '12 Rue de l’Été, Apt. 3/4'],
  ['5 Elm St #7, Reno', '5 Elm St %237, Reno'],
  ['Pine & Oak + 4th, 100% Rd', 'Pine %26 Oak %2B 4th, 100%25 Rd'],
])('%s is looked for as %s', (address, query) => {
  expect(geoAddress(address)).toBe(`geo:0,0?q=${query}`);
});

test.each([
  ['the maps app', true, 'geo:0,0?q=1 Bay Rd, Reno'],
  [
    'the web page where there is none',
    false,
    'https://www.google.com/maps/dir/?api=1&destination=39.5,-119.8',
  ],
])('opens %s', async (_app, hasMapsApp, link) => {
  simulator.set({ hasMapsApp });
  const { result } = renderHook(() =>
    useMapActions({ address: '1 Bay Rd, Reno', displayName: 'Bay Pool', lat: 39.5, lon: -119.8 }),
  );
  await result.current.launchNativeMapsApp();
  // The last recorded call counts, so earlier ones can't disturb the result.
  expect(simulator.calls('links', 'open').at(-1)?.details).toBe(link);
});
