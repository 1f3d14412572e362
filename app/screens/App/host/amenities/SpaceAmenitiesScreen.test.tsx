/*
 * Plays one host's visit to the amenities editor from a failed load to a finished save, against a
 * marketplace whose faults are set step by step. The steps build on each other: the same edits go
 * through a refused save, then two lost answers, and are stored in the end.
 */
import { renderEditor } from '@testing/renderEditor';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { ADDITIONAL_AMENITY_ID } from './AmenityItem';
import { SpaceAmenitiesScreen } from './SpaceAmenitiesScreen';

// Microtasks and nextTick stay real, so promises can settle while timers are faked. The void is
// there because a Jest hook may return nothing but a promise or undefined.
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => void jest.useRealTimers());

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

const type = (label: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

test('the host’s changes are saved, and what they did not touch stays as it is', async () => {
  const track = watchEvents();
  const { listing, marketplace } = await renderEditor('SpaceAmenities', SpaceAmenitiesScreen, {
    prepare: (_, { faults }) => faults.fail({ operation: 'getHostListingTypeAmenities', times: 1 }),
  });
  await settleSheets();
  // A deep copy, since the marketplace's listing is changed in place later on.
  const before = structuredClone(listing.amenities);
  expect(screen.queryByRole('button', { name: 'Save amenities' })).toBeNull();
  await press('Try again');

  await press('Towels, $2 per guest');
  type('Price, per guest', '0.5');
  expect(screen.getByRole('button', { name: 'Save amenity' })).toBeDisabled();
  type('Price, per guest', '12,5');
  await press('Save amenity');
  await press('+ Add your own amenity');
  expect(screen.getByRole('button', { name: 'Save amenity' })).toBeDisabled();
  type('Amenity name', 'Lemonade');
  await press('Save amenity');
  // The one event is for Towels, which was listed already. Lemonade had no row yet when its sheet
  // was saved.
  expect(track.mock.calls.filter(([event]) => event === 'hostAmenitiesAdded')).toHaveLength(1);

  marketplace.faults.fail({ operation: 'saveListingPremiumAmenities', times: 1 });
  await press('Save amenities');
  expect(screen.getByText('Error saving amenities')).toBeOnTheScreen();
  expect(listing.amenities).toEqual(before);
  expect(track).not.toHaveBeenCalledWith('hostAmenitiesEntered', expect.anything());

  // Two losses are needed, as the editor repeats a save without an answer once by itself.
  marketplace.faults.lose({ operation: 'saveListingPremiumAmenities', times: 2 });
  await press('Save amenities');
  expect(screen.getByText(UNCERTAIN)).toBeOnTheScreen();
  const fresh = { description: 'Fresh ones.' };
  // Stands for a change made elsewhere. The host only touched the price, so this description has
  // to survive the next save.
  for (const offer of listing.amenities) if (offer.amenity.name === 'Towels') Object.assign(offer, fresh);
  await press(/^Lemonade/);
  type('Amenity name', 'Iced tea');
  await press('Save amenity');
  await press('Save amenities');
  expect(await screen.findByText('HostView')).toBeOnTheScreen();
  expect(track).toHaveBeenCalledWith('hostAmenitiesEntered', expect.objectContaining({ id: listing.id }));
  const drink = {
    title: 'Iced tea',
    price: 0,
    enabled: true,
    amenity: { id: Number(ADDITIONAL_AMENITY_ID) },
  };
  // The arrays must match in length too, so a Lemonade left beside the Iced tea would fail here.
  // The typed "12,5" is stored as 1250.
  expect(listing.amenities).toMatchObject([
    ...before.map((offer) => (offer.amenity.name === 'Towels' ? { ...offer, ...fresh, price: 1250 } : offer)),
    drink,
  ]);
});
