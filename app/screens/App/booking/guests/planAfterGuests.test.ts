/*
 * Checks which step follows the choice of the party, and what that step is handed. The plan helper
 * lays the varying params over one fixed visit, wraps the extras in a small listing and calls
 * planAfterGuests, so a table row states just what differs. The first table settles which
 * destination wins when several could apply, the second the active flags of the extras.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { planAfterGuests } from './planAfterGuests';

const WIFI = { id: '1', price_amount: 0, enable: true };
const SAUNA = { id: '2', price_amount: 20, enable: true };
const SWITCHED_OFF = { id: '3', price_amount: 20, enable: false };
const offer = { availablePasses: [{ id: '4', hoursPerMonth: 8 }] };
const visit = { selectedDate: '2031-07-05', startTime: 20, endTime: 24 };
const party = { adults: 2, children: 1, infants: 0, pets: 0 };

function plan(received: object, extras: object[], isReservation = false) {
  const listing = { id: '9', enabled_premium_amenities: extras } as BookedListing;
  return planAfterGuests({ ...visit, ...received } as BookingFlowParams, listing, party, isReservation);
}

// Noon on the day before the visit, so that 5 July lies ahead whenever the tests run.
beforeEach(() => jest.useFakeTimers({ now: new Date('2031-07-04T12:00:00') }));
afterEach(() => jest.useRealTimers());

// The first row also has a pass on offer and a paid extra, and the second a paid extra, so the
// order of the checks is tested along with the destinations.
test.each([
  ["a partner's listing", { isPartnershipListing: true, ...offer }, [SAUNA], false, 'SelectDateTimeScreen'],
  ['a pass on offer, also for a request', offer, [SAUNA], true, 'SelectMembershipScreen'],
  ['paid extras', {}, [WIFI, SAUNA], true, 'SelectPremiumAmenitiesScreen'],
  ['a request, whose paid extra is switched off', {}, [SWITCHED_OFF], true, 'SendMessageToHost'],
  ['an instant booking', {}, [WIFI, SWITCHED_OFF], false, 'BookingDetailsScreen'],
])('after the party, with %s', (_case, received, extras, isReservation, screen) => {
  const upsellPassInfo = { hostPass: { id: '4' } };
  const next = plan({ ...received, upsellPassInfo }, extras, isReservation);
  expect(next.screen).toBe(screen);
  expect(next.params).toMatchObject({ ...visit, ...party, isReservation, upsellPassInfo });
});

test.each([
  ['what is free comes along, and nothing that is switched off', undefined, [true, false]],
  ['an extra that was declined stays so', [{ ...WIFI, active: false }, SWITCHED_OFF], [false, false]],
])('at the checkout, %s', (_case, premiumAmenities, active) => {
  // With isReservation left at false and no paid extra switched on, nothing stops the plan before
  // the checkout.
  const { params } = plan({ premiumAmenities }, [WIFI, SWITCHED_OFF]);
  expect(params.premiumAmenities?.map((amenity) => amenity.active)).toEqual(active);
});
