/*
 * Checks with tables of cases which screen and parameters follow the extras, and which extras are
 * ticked at first. The fixtures are partial objects cast to the full types, so the compiler does
 * not point out a field that they lack.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { listFirstChoice } from './listFirstChoice';
import { planAfterAmenities } from './planAfterAmenities';

const amenities = [
  { id: '1', active: true },
  { id: '2', active: false },
] as CheckoutAmenity[];
/**
 * `fromScreen` is not 'Summary' here, so the cases with this pass count as new bookings and keep
 * both extras.
 */
const pass = { upsellPassInfo: { hostPass: { id: '4' } }, fromScreen: 'SelectMembershipScreen' };

// The last column is not compared as a whole: only whether it has `upsellPassInfo` matters.
test.each([
  ['a request, with the pass', { ...pass }, 3, true, 'SendMessageToHost', { ...pass, fromScreen: undefined }],
  [
    'a pass, also where its trial has to wait for a smaller party',
    { ...pass },
    11,
    false,
    'BookingDetailsScreen',
    pass,
  ],
  ['a booking being changed', { fromScreen: 'Summary' }, 3, false, 'Summary', {}],
  ['a new booking', { fromScreen: 'SelectGuestsScreen' }, 3, false, 'BookingDetailsScreen', {}],
])('after the extras, with %s', (_case, received, guests, isReservation, screen, handedOn) => {
  // One of the party is a pet: 3 guests become 2 adults and 1 pet.
  const next = planAfterAmenities(
    received as BookingFlowParams,
    { adults: guests - 1, pets: 1 },
    amenities,
    isReservation,
  );
  expect(next.screen).toBe(screen);
  expect(next.params.upsellPassInfo).toEqual('upsellPassInfo' in handedOn ? pass.upsellPassInfo : undefined);
  // A new booking goes on with all extras, and a change hands back the chosen ones alone.
  expect(next.params.premiumAmenities).toEqual(screen === 'Summary' ? amenities.slice(0, 1) : amenities);
});

const offered = [
  { id: 'wifi', price_amount: 0, enable: true },
  { id: 'towels', price_amount: 0, enable: true },
  { id: 'sauna', price_amount: 20, enable: true },
  { id: 'grill', price_amount: 5, enable: true },
] as CheckoutAmenity[];
const [, towels, sauna, grill] = offered;
/**
 * Towels were declined and the sauna taken, while the grill is marked active but no longer
 * enabled, so no case expects it. Wifi is missing here, so being free adds it in a new booking
 * only.
 */
const earlier = [{ ...towels, active: false }, sauna, { ...grill, enable: false, active: true }];

test.each([
  ['a new booking takes what is free', {}, ['wifi', 'towels']],
  ['an earlier choice is kept', { premiumAmenities: earlier }, ['wifi', 'sauna']],
  ['a change adds nothing', { premiumAmenities: earlier, fromScreen: 'Summary' }, ['sauna']],
])('%s', (_case, received, ids) => {
  expect(listFirstChoice(offered, received as BookingFlowParams)).toEqual(ids);
});
