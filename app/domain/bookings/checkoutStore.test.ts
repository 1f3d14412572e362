/*
 * Drives the checkout store through its own actions and reads the state back after each run. The
 * cases pin what starting a checkout, ticking amenities and resetting leave behind, since later
 * steps of a booking read the same state.
 */
import type { CheckoutAmenity } from './checkoutRecords';
import { checkoutStore } from './checkoutStore';

const checkout = () => checkoutStore.getState();
const amenity = (id: string, active: boolean) => ({ id, active }) as CheckoutAmenity;

// The store is shared by the tests of this module, so the state is replaced whole, not merged.
beforeEach(() => checkoutStore.setState(checkoutStore.getInitialState(), true));

test('a new checkout empties the former offer, and counts its guests only when told to', () => {
  checkout().updateBookingConfig({ adults: 8, children: 4, infants: 2, pets: 1 });
  checkout().setCustomPrice(120);

  checkout().initializeStore({ bookingConfig: { adults: 6 }, listingId: '4' });

  // The 15 is 8 + 4 + 2 + 1 from the earlier party: `initializeStore` sets the config but leaves
  // the count alone.
  expect(checkout()).toMatchObject({ totalGuests: 15, customPrice: undefined, bookingConfig: { adults: 6 } });
});

test('choosing amenities writes into the given records, and into copies of frozen ones', () => {
  // Writing `active` on the frozen record would throw, so it must be copied, while the plain one
  // keeps its identity.
  const [frozen, plain] = [Object.freeze(amenity('1', false)), amenity('2', true)];
  checkout().initializeStore({ bookingConfig: { adults: 1 }, amenities: [frozen, plain] });
  const before = checkout().amenities;

  checkout().updateAmenities(['1']);

  expect(checkout().amenities).toEqual([amenity('1', true), amenity('2', false)]);
  expect(checkout().amenities).not.toBe(before);
  expect(checkout().amenities[1]).toBe(plain);
});

test('a reset leaves nothing but the custom price', () => {
  checkout().initializeStore({
    bookingConfig: { adults: 4 },
    listingId: '4',
    amenities: [amenity('1', true)],
    customPrice: 120,
    promoCode: { id: '1', name: 'SUN', discountType: 'percent', discountValue: 10, discountPercent: 10 },
  });
  // Makes `totalGuests` 4, so that the reset has a count to clear.
  checkout().updateBookingConfig({ adults: 4 });
  checkout().updateAmenitiesActive(['1']);
  checkout().setApplyCredits(true);
  checkout().setIsUsingKlarna(true);
  checkout().setPaymentMethod({ id: '8', last4: '4242' });
  checkout().setReasonForBooking({ id: '1', label: 'Party', icon: 'party_booking_reason' });
  checkout().setMessageForHost('Hello');

  checkout().resetStore();

  expect(checkout()).toEqual({ ...checkoutStore.getInitialState(), customPrice: 120 });
});
