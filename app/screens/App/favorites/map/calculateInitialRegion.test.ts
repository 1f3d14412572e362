/*
 * Checks the centre and extent of the region worked out for one or two listings.
 */
import { calculateInitialRegion } from './calculateInitialRegion';

// Two apart: latitudes span 0.2 × 1.5 = 0.3, longitudes 0.4 × 1.2 = 0.48. On one parallel the
// latitude span is 0 and becomes 0.01.
test.each([
  ['one listing', [[34, -118.4]], [34, -118.4, 0.01, 0.01]],
  [
    'two apart',
    [
      [34, -118.4],
      [34.2, -118],
    ],
    [34.1, -118.2, 0.3, 0.48],
  ],
  [
    'two on one parallel',
    [
      [-31.9, 115.8],
      [-31.9, 115.9],
    ],
    [-31.9, 115.85, 0.01, 0.12],
  ],
])('%s', (_, places, expected) => {
  const listings = places.map(([latitude_rounded = 0, longitude_rounded = 0]) => ({
    latitude_rounded,
    longitude_rounded,
  }));
  const { latitude, longitude, latitudeDelta, longitudeDelta } = calculateInitialRegion(listings);
  const region = [latitude, longitude, latitudeDelta, longitudeDelta];
  // Floating-point sums miss the round decimals slightly, hence the tolerance.
  expect(region).toEqual(expected.map((each) => expect.closeTo(each, 8)));
});
