/*
 * Checks which screen `planNextStep` picks and which parameters it sends along. `plan` supplies
 * two adults and a pool, and each case overrides only what it is about, so that an earlier branch
 * does not catch it by accident.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { planNextStep } from './planNextStep';

const choice = { selectedDate: '2031-07-05', startTime: 20, endTime: 24 };
const pass = { id: '4', hoursPerMonth: 8 };
/**
 * It has a price above zero, which is enough for the extras step to be chosen although it is
 * switched off.
 */
const SWITCHED_OFF = { id: '1', price_amount: 20, enable: false };

/**
 * `received` is spread last, so a case can replace the two adults.
 */
const plan = (received: object, { isReservation = false, extras = [] as object[] } = {}) =>
  planNextStep(
    { adults: 2, pool: { id: '9', enabled_premium_amenities: extras }, ...received } as BookingFlowParams,
    choice,
    isReservation,
  );

// The clock stands at noon on the day before the visit, so the chosen day stays in the future
// whenever the tests run.
beforeEach(() => jest.useFakeTimers({ now: new Date('2031-07-04T12:00:00') }));

test.each([
  [
    'one adult, who may not have been asked yet',
    { adults: 1 },
    { extras: [SWITCHED_OFF] },
    'SelectGuestsScreen',
  ],
  ['an adult with a dog', { adults: 1, pets: 1 }, {}, 'BookingDetailsScreen'],
  [
    'paid extras, though switched off',
    {},
    { extras: [SWITCHED_OFF], isReservation: true },
    'SelectPremiumAmenitiesScreen',
  ],
  ['an instant booking with a pass on offer', { availablePasses: [pass] }, {}, 'SelectMembershipScreen'],
  [
    'a request, for which no pass is offered',
    { availablePasses: [pass] },
    { isReservation: true },
    'SendMessageToHost',
  ],
  [
    'a guest who holds a pass',
    { availablePasses: [pass], guestPass: { pass: { type: 'WEEKDAY' } } },
    {},
    'BookingDetailsScreen',
  ],
])('after the time, with %s', (_case, received, situation, screen) => {
  expect(plan(received, situation).screen).toBe(screen);
});

test('what was chosen before comes along, and no extra that was not, or that is switched off', () => {
  // The first has no `active` and comes out true, the second keeps its false, and the third loses
  // its true because it is not enabled.
  const premiumAmenities = [
    { id: '1', enable: true },
    { id: '2', enable: true, active: false },
    { id: '3', enable: false, active: true },
  ];
  const upsellPassInfo = { hostPass: pass };
  const { params } = plan({ premiumAmenities, upsellPassInfo });
  expect(params.premiumAmenities?.map(({ active }) => active)).toEqual([true, false, false]);
  expect(params).toMatchObject({ ...choice, adults: 2, upsellPassInfo, fromScreen: 'SelectDateTimeScreen' });
});
