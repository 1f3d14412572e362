/*
 * Runs `describeParking` over the mixes of spaces, options and context, from a full answer to none
 * at all.
 */
import { describeParking } from './describeParking';

const ON_SITE = 'Up to 3 cars on site.';
const NONE = 'No parking available on site.';

// Zero spaces and an unknown number differ: zero says "No parking" unless there are options, while
// unknown with only a context keeps the title "Parking" and has no subtitle.
test.each([
  [{ numberOfParkingSpaces: 1 }, 'Parking', 'Up to 1 car on site.', false],
  [{ numberOfParkingSpaces: 3, parkingContext: 'By the gate' }, 'Parking', ON_SITE, true],
  [
    { numberOfParkingSpaces: 3, parkingOptions: ['Street'] },
    'Parking',
    `${ON_SITE} More options available.`,
    true,
  ],
  [{ numberOfParkingSpaces: 0, parkingOptions: ['Street'] }, 'Parking', 'Nearby parking available.', true],
  [{ numberOfParkingSpaces: 0, parkingOptions: [], parkingContext: 'Come by bus' }, 'No parking', NONE, true],
  [{ numberOfParkingSpaces: 0, parkingOptions: null, parkingContext: '' }, 'No parking', NONE, false],
  [{ parkingOptions: ['Street'] }, 'Parking', 'Nearby parking available.', true],
  [{ parkingContext: 'Come by bus' }, 'Parking', undefined, true],
])('%j: %s', (details, title, subtitle, hasMore) => {
  // `toEqual` ignores undefined properties, so the row without a subtitle matches a result that
  // lacks the key.
  expect(describeParking(details)).toEqual({ title, subtitle, hasMore });
});

test('of parking that nobody has told of, nothing is said', () => {
  expect(describeParking({ numberOfParkingSpaces: null, parkingOptions: [], parkingContext: '' })).toBeNull();
});
