import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { planAfterMembership } from './planAfterMembership';

const SAUNA = { id: '1', price_amount: 20, enable: true };
const TOWELS = { id: '2', price_amount: 0, enable: true };
const instant = { loading: false, isInstant: true };
const offer = { hostPass: { id: '7' } } as UpsellPassInfo;

const plan = (extras: object[], check = instant, received: BookingFlowParams = {}) =>
  planAfterMembership(
    received,
    { id: '9', enabled_premium_amenities: extras } as BookedListing,
    offer,
    check,
  );

test.each([
  ['paid extras', [SAUNA], instant, 'SelectPremiumAmenitiesScreen'],
  ['paid extras that are switched off', [{ ...SAUNA, enable: false }], instant, 'BookingDetailsScreen'],
  ['a host who is asked', [TOWELS], { loading: false, isInstant: false }, 'SendMessageToHost'],
  ['an answer that is still out', [], { loading: true, isInstant: false }, 'BookingDetailsScreen'],
])('after the offer, with %s', (_what, extras, check, screen) => {
  const next = plan(extras, check, { adults: 3, isReservation: true });
  expect(next.screen).toBe(screen);
  expect(next.params).toMatchObject({ adults: 3, upsellPassInfo: offer });
  expect(next.params.isReservation).toBe(check.loading ? undefined : !check.isInstant);
});

test('an extra that cannot be had is not booked', () => {
  const { premiumAmenities } = plan([TOWELS, { ...SAUNA, enable: false }]).params;
  expect(premiumAmenities?.map(({ id, active }) => [id, active])).toEqual([
    ['2', true],
    ['1', false],
  ]);
});
