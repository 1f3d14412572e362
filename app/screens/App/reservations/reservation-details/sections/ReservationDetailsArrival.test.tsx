/*
 * Checks what guests read about getting in: photos of the way, parking, restrooms, rules and ages.
 * Each test draws the section for a listing made of defaults and a few changes, with the
 * additional details passed separately, as they can still be unknown.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';
import { simulator } from '@/platform/simulator';
import { ReservationDetailsArrival } from './ReservationDetailsArrival';

/**
 * The addresses share one host name, which the test of the remote log searches for.
 */
const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    image_url: `https://pictures.test/${index}.jpg`,
  }));

/**
 * Children are allowed but infants are not, which gives the "Must be 2 or older." expected below.
 */
const pool = (changes: object) =>
  ({
    special_access_instruction: null,
    access_photos: [],
    rules: [],
    rule_settings: [],
    guests_children_allowed: true,
    guests_infants_allowed: false,
    pets_rule: 'NotInSpace',
    listingType: { name: 'pool' },
    ...changes,
  }) as unknown as Reservation['poolPrivate'];

const draw = (listing: object, additionalDetails?: ArrivalDetails, isPartnership = false) =>
  renderWithApp(<ReservationDetailsArrival pool={pool(listing)} {...{ additionalDetails, isPartnership }} />);

// The third picture carries the number and counts itself among the photos it stands for: of 4
// photos two show plainly, and the last says +2. With exactly 3 nothing is hidden, so there is no
// number.
test.each([
  [3, null],
  [4, '+2'],
  [6, '+4'],
])('of %i photos without a text, three show, and the last says %s', async (count, more) => {
  await draw({ access_photos: photos(count) });
  expect(screen.getByText('Access instructions')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(3);
  // Where no number is expected, the pattern looks for text that starts with a plus and must find
  // none.
  expect(screen.queryAllByText(more ?? /^\+/)).toHaveLength(more ? 1 : 0);

  // The label counts all photos and not just the three on show, and the viewer opens at the one
  // that was pressed.
  fireEvent.press(screen.getByRole('button', { name: `Photo 3 of ${count}` }));
  expect(await screen.findByText(`3 of ${count}`)).toBeOnTheScreen();
});

test('a photo of the way in that does not load leaves its address out of the remote log', async () => {
  await draw({ access_photos: photos(1) });
  fireEvent.press(screen.getByRole('button', { name: 'Photo 1 of 1' }));
  await screen.findByText('1 of 1');
  // The failure is brought about by calling each image's error handler by hand, with the viewer
  // open so that its images are included.
  for (const { props } of screen.UNSAFE_getAllByType(Image)) act(() => props.onError({ error: 'Not found' }));
  expect(JSON.stringify(simulator.calls('monitoring'))).not.toContain('pictures.test');
});

test('tells of parking and restrooms once they are known, and of rules where there are any', async () => {
  const details = {
    __typename: 'PoolListing',
    numberOfParkingSpaces: 2,
    restroomAccessType: 'PrivateRestroom',
  } as ArrivalDetails;
  // First without details: parking and restrooms stay out, while ages and pets, which come from
  // the listing itself, are told already.
  await draw({});
  expect(screen.queryByText('Access instructions')).toBeNull();
  expect(screen.getByText('Must be 2 or older.')).toBeOnTheScreen();
  expect(screen.getByText('Pets allowed on property (not in pool)')).toBeOnTheScreen();
  for (const absent of ['Parking', 'Restroom available', 'Rules'])
    expect(screen.queryByText(absent)).toBeNull();

  await draw({ rules: [{ name: 'No smoking' }] }, details);
  for (const present of ['Up to 2 cars on site', 'Private restroom on site', 'No smoking.'])
    expect(screen.getByText(present)).toBeOnTheScreen();
});

// Null and an empty list mean that there is no answer, so the section must not claim that parking
// or a restroom is missing.
test('what the host was never asked is not told as a no', async () => {
  await draw({}, { numberOfParkingSpaces: null, parkingOptions: [], restroomAccessType: null } as never);
  expect(screen.getByText('Space information')).toBeOnTheScreen();
  expect(screen.queryByText(/parking|restroom/i)).toBeNull();
});

// With children not allowed, the lowest age rises from 2 to 13, and to 21 for a partnership.
test.each([
  ['', 13],
  [" at a partner's", 21],
])('without children, guests%s are old enough', async (partner, age) => {
  await draw({ guests_children_allowed: false }, undefined, !!partner);
  expect(screen.getByText(`Must be ${age} or older.`)).toBeOnTheScreen();
});
