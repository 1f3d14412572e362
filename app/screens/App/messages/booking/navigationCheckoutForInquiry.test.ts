/*
 * Follows an inquiry into the checkout and checks which screen opens first, with which values and
 * which alerts. A builder makes an inquiry from noon to 14:30 at a listing in Los Angeles, and a
 * helper runs the navigation at a chosen moment and returns the first call to navigate. Alerts are
 * read back from the simulator, which is reset after each test. The checkout store is shared as
 * well, but is reset only where a test does so itself.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { simulator } from '@/platform/simulator';
import type { InquiredBooking } from './chatHeaders';
import { navigationCheckoutForInquiry } from './navigationCheckoutForInquiry';

const { Empty, PreApproved, Confirmed } = BookingStatuses;
const extra = (id: string, price_amount: number, enable = true) => ({ id, price_amount, enable });
const FREE = extra('towels', 0);
const PAID = extra('grill', 20);

// Noon of 4 July at the listing is already the 5th in Sydney, where this machine may be.
const inquiry = (given: object = {}, extras = [FREE, PAID], advance_notice = 0) =>
  ({
    id: '7',
    status: Empty,
    start_datetime_utc: '2031-07-04 19:00:00',
    end_datetime_utc: '2031-07-04 21:30:00',
    adult_guests: 3,
    children_guests: 1,
    infant_guests: 0,
    pet_guests: 0,
    ...given,
    poolPrivate: {
      id: '5',
      time_zone: 'America/Los_Angeles',
      default_instant_booking: true,
      advance_notice,
      enabled_premium_amenities: extras,
    },
  }) as unknown as InquiredBooking;

async function follow(booking: InquiredBooking, { now = '2031-07-01T12:00Z', isHost = false } = {}) {
  // The clock is set before the call, because what opens depends on how the visit lies to now.
  jest.useFakeTimers({ now: new Date(now) });
  const navigate = jest.fn();
  await navigationCheckoutForInquiry(booking, { navigate, goBack: jest.fn() }, isHost);
  jest.useRealTimers();
  const [screen, params] = navigate.mock.calls[0] ?? [];
  return { screen, params, times: navigate.mock.calls.length };
}

const alerts = (part: 'message' | 'title' = 'title') =>
  simulator.calls('systemAlert').map(({ details }) => (details as Record<typeof part, string>)[part]);
// Recorded alerts would otherwise add up from test to test.
afterEach(() => simulator.reset());

const single = { adult_guests: 1, children_guests: 0 };

// A lone adult counts as a party not yet chosen, whereas one with a dog counts as chosen. Extras
// that are free or disabled leave nothing to choose. A start at 00:00 counts as no start, but an
// end at 00:00 is a real end.
test.each([
  ['all known, and extras to choose', inquiry(), 'SelectPremiumAmenitiesScreen'],
  ['all known', inquiry({}, [FREE, extra('bar', 50, false)]), 'BookingDetailsScreen'],
  ['until midnight', inquiry({ end_datetime_utc: '2031-07-05 07:00:00' }, []), 'BookingDetailsScreen'],
  ['one adult', inquiry(single), 'SelectGuestsScreen'],
  ['one adult with a dog', inquiry({ ...single, pet_guests: 1 }), 'SelectPremiumAmenitiesScreen'],
  ['no end', inquiry({ end_datetime_utc: null }), 'SelectDateTimeScreen'],
  ['from midnight on', inquiry({ start_datetime_utc: '2031-07-04 07:00:00' }), 'SelectDateTimeScreen'],
  ['booked meanwhile', inquiry({ status: Confirmed }), 'ReservationDetails'],
  ['no day', inquiry({ start_datetime_utc: '', end_datetime_utc: '' }), 'SelectDateTimeScreen'],
])('an inquiry goes on where something is missing: %s', async (_case, booking, screen) => {
  expect((await follow(booking)).screen).toBe(screen);
  expect(alerts()).toEqual([]);
});

// The visit starts at 19:00 UTC, noon at the listing. At that minute the inquiry still goes on,
// one minute later the time has passed. 06:59 UTC on the 5th is 23:59 on the 4th there, so the
// alert names the time; at 07:01 the day is over and it names the date.
test.each([
  ['2031-07-04T19:00Z', 'SelectPremiumAmenitiesScreen', []],
  ['2031-07-04T19:01Z', 'SelectDateTimeScreen', ['Initial Booking Time Has Passed']],
  ['2031-07-05T06:59Z', 'SelectDateTimeScreen', ['Initial Booking Time Has Passed']],
  ['2031-07-05T07:01Z', 'SelectDateTimeScreen', ['Initial Booking Date Has Passed']],
])('once the visit has begun it is chosen anew, and the guest is told why: %s', async (now, screen, told) => {
  expect((await follow(inquiry(), { now })).screen).toBe(screen);
  expect(alerts()).toEqual(told);
});

// With 24 hours of notice the last moment is 19:00 UTC on the 3rd. The pre-approved inquiry isn't
// held to it.
test.each([
  ['in time', Empty, '2031-07-03T19:00Z', 'SelectPremiumAmenitiesScreen', []],
  ['too late', Empty, '2031-07-03T19:01Z', 'SelectDateTimeScreen', [/^This host needs 24 hours of notice\./]],
  ['agreed', PreApproved, '2031-07-03T19:01Z', 'SelectPremiumAmenitiesScreen', []],
])('who asks too late for the notice of the host is told before the first step: %s', async (...row) => {
  const [, status, now, screen, told] = row;
  expect((await follow(inquiry({ status }, undefined, 24), { now })).screen).toBe(screen);
  expect(alerts('message')).toEqual(told.map((words) => expect.stringMatching(words)));
});

test('where it is too late for what was chosen since, the hours that the host has agreed to are still there', async () => {
  // 10:00 at the listing is 17:00 UTC, not quite 22 hours after the moment used below and so too
  // late for 24 hours of notice. The hours go back to the agreed 12 to 14.5, while the five adults
  // chosen since stay.
  const visit = { selectedDate: '2031-07-04', startTime: 10, endTime: 12, adults: 5 };
  checkoutStore.getState().initializeStore({ listingId: '5', bookingId: 7, bookingConfig: visit });
  const agreed = inquiry({ status: PreApproved }, undefined, 24);
  const { params } = await follow(agreed, { now: '2031-07-03T19:01Z' });
  expect(params).toMatchObject({ ...visit, startTime: 12, endTime: 14.5 });
  expect(alerts()).toEqual([]);
  checkoutStore.getState().resetStore();
});

test('a question about a day goes on with its hours, also on that day', async () => {
  // At 22:00 UTC it is 15:00 there, three hours after the start, yet without an end no alert comes
  // and the day is kept.
  const { screen, params } = await follow(inquiry({ end_datetime_utc: '' }), { now: '2031-07-04T22:00Z' });
  expect([screen, params.selectedDate, alerts()]).toEqual(['SelectDateTimeScreen', '2031-07-04', []]);
});

test('a host is not led into booking their own place', async () => {
  const { screen, params } = await follow(inquiry({ status: PreApproved }), { isHost: true });
  expect([screen, params]).toEqual(['ReservationDetails', { bookingId: 7, isHost: true }]);
});

test('an inquiry hands on what was asked, and no extra that costs money; nothing of an earlier booking stays', async () => {
  const store = checkoutStore.getState();
  // These stand for an earlier booking; the checkout has to start without them.
  store.setMessageForHost('To somebody else');
  store.setApplyCredits(true);
  store.setCustomPrice(5);

  const { params } = await follow(inquiry({ status: PreApproved }));
  // The free towels are taken along, while the grill at 20 waits to be chosen. The end of 14.5 is
  // 21:30 UTC, half past two there.
  expect(params).toMatchObject({
    bookingId: 7,
    instantOverride: '2031-07-04',
    selectedDate: '2031-07-04',
    startTime: 12,
    endTime: 14.5,
    adults: 3,
    children: 1,
    pool: { id: '5', isInstantBook: true },
    premiumAmenities: [
      { id: 'towels', active: true },
      { id: 'grill', active: false },
    ],
  });
  expect(checkoutStore.getState()).toMatchObject({
    messageForHost: undefined,
    applyCredits: false,
    customPrice: undefined,
  });
});
