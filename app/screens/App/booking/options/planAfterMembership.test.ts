/*
 * Checks which screen follows the choice of a membership and what it is given. A small listing is
 * built from its extras alone, and each case varies those extras and whether the host has to be
 * asked.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { planAfterMembership } from './planAfterMembership';

const SAUNA = { id: '1', price_amount: 20, enable: true };
const TOWELS = { id: '2', price_amount: 0, enable: true };
const offer = { hostPass: { id: '7' } } as UpsellPassInfo;

const plan = (extras: object[], isReservation?: boolean, received: BookingFlowParams = {}) =>
  planAfterMembership(
    received,
    { id: '9', enabled_premium_amenities: extras } as BookedListing,
    offer,
    isReservation,
  );

test.each([
  ['paid extras', [SAUNA], false, 'SelectPremiumAmenitiesScreen'],
  ['paid extras that are switched off', [{ ...SAUNA, enable: false }], false, 'BookingDetailsScreen'],
  ['a host who is asked', [TOWELS], true, 'SendMessageToHost'],
  ['an answer that is not known', [], undefined, 'BookingDetailsScreen'],
])('after the offer, with %s', (_what, extras, isReservation, screen) => {
  // The received parameters claim a reservation in every case, which shows that the answer passed
  // separately replaces them, even when it is undefined.
  const next = plan(extras, isReservation, { adults: 3, isReservation: true });
  expect(next.screen).toBe(screen);
  expect(next.params).toMatchObject({ adults: 3, upsellPassInfo: offer, isReservation });
});

test('an extra that cannot be had is not booked', () => {
  // The paid extra is switched off, so the plan goes straight to the checkout, where the starting
  // extras are filled in. The free one starts active.
  const { premiumAmenities } = plan([TOWELS, { ...SAUNA, enable: false }]).params;
  expect(premiumAmenities?.map(({ id, active }) => [id, active])).toEqual([
    ['2', true],
    ['1', false],
  ]);
});
