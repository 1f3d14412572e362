/*
 * Runs the label, the live flags and the check-in question against one frozen moment. The bookings
 * are made by `stay`, in minutes from that moment, so a case reads as a distance and not as a
 * date. The device stands in Sydney while the listing is in New York, so a day taken from the
 * wrong zone shows up as a wrong label.
 */
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { simulator } from '@/platform/simulator';
import { describeStatus } from './describeStatus';
import { getLiveReservationStatus } from './getLiveReservationStatus';
import { hasToCheckIn } from './hasToCheckIn';

/**
 * 3 PM in New York, and 5 AM on July 5 in Sydney.
 */
const NOW = '2031-07-04T19:00:00Z';
const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(NOW) });
  userStore.setState({ user: { id: '1' } as never });
  // Where it is the next morning already.
  simulator.set({ timeZone: 'Australia/Sydney' });
});
afterEach(() => simulator.set({ timeZone: undefined }));

/** In New York, from and to so many minutes from now. */
function stay(from: number, to: number, more: object = {}) {
  // Gives the form of the server's times, UTC without a mark: 30 becomes `2031-07-04 19:30:00`.
  const write = (minutes: number) =>
    new Date(Date.parse(NOW) + minutes * MINUTE).toISOString().slice(0, 19).replace('T', ' ');
  return {
    status: BookingStatuses.Confirmed,
    start_datetime_utc: write(from),
    end_datetime_utc: write(to),
    poolPrivate: { time_zone: 'America/New_York' },
    user: { id: '1' },
    ...more,
  };
}

// The second case starts one minute too late for the countdown. A request is named before the
// status, even on a pending booking, and an approved one reads as expired once its time is over.
test.each([
  [stay(30, 90), 'Starts in'],
  [stay(61, 180), 'Today'],
  // At 9 PM there, which is tomorrow in UTC.
  [stay(6 * 60, 8 * 60), 'Today'],
  [stay(18 * 60, 20 * 60), 'Jul 05'],
  [stay(0, 180), 'Live'],
  [stay(-120, 10), 'Ends in'],
  [stay(-120, -1), 'Completed • Jul 04'],
  [stay(48 * 60, 50 * 60), 'Jul 06'],
  [stay(30, 90, { booking_update_request: { requested_by: { id: '9' } } }), 'Awaiting guest approval'],
  [stay(30, 90, { booking_update_request: { requested_by: { id: '1' } } }), 'Awaiting host approval'],
  [
    stay(30, 90, { status: BookingStatuses.Pending, booking_update_request: { requested_by: { id: '9' } } }),
    'Awaiting guest approval',
  ],
  [stay(30, 90, { status: BookingStatuses.CancelledAdminHost }), 'Canceled • Jul 04'],
  [stay(30, 90, { status: BookingStatuses.Approved }), 'Approved'],
  [stay(-120, -1, { status: BookingStatuses.Approved }), 'Expired'],
])('%j reads "%s"', (reservation, label) => {
  expect(describeStatus(reservation).label).toBe(label);
});

// At its first moment a stay is live and no longer about to start. At its last it is neither live
// nor ended.
test('both ends of a stay are told apart by the second, and a record without times is in no state', () => {
  expect(getLiveReservationStatus(stay(0, 60))).toMatchObject({
    startsWithinTheNextHour: false,
    isLive: true,
  });
  expect(getLiveReservationStatus(stay(-60, 0))).toMatchObject({ isLive: false, didEnd: false });
  // The six stands for the number of flags, so a new flag has to be counted here too.
  expect(Object.values(getLiveReservationStatus({}))).toEqual(Array(6).fill(false));
});

// The second and third cases sit on the edges: exactly 24 hours ahead is too early, one minute
// after the start too late.
test.each([
  [stay(5 * 60, 6 * 60), true],
  [stay(24 * 60, 25 * 60), false],
  [stay(-1, 60), false],
  [stay(60, 90, { checked_in_at: '2031-07-04 10:00:00' }), false],
  [stay(60, 90, { user: { id: '2' } }), false],
  [stay(60, 90, { booking_special_offer: { status: 'Accepted' } }), false],
  [stay(60, 90, { booking_special_offer: { status: 'Declined' } }), true],
  [stay(60, 90, { status: BookingStatuses.Pending }), false],
])('%j asks for a check-in: %s', (reservation, isDue) => {
  expect(hasToCheckIn(reservation)).toBe(isDue);
  // A partnership never asks for it, not even where the same booking otherwise would.
  expect(hasToCheckIn(reservation, true)).toBe(false);
});
