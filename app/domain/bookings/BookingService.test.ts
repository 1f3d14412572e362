/*
 * Pins the rules for instant booking, the service charge, expiry, cancelling and pending changes.
 * The tests that depend on time spread their changes over one shared booking, so a table row names
 * only what differs. They freeze the clock with `setNow` before they call a rule, because the
 * rules read the current time on each call.
 */
import { BookingService } from './BookingService';
import { BookingStatuses } from './BookingStatuses';
import { HelperService } from './HelperService';

const { Pending, Approved, Confirmed, CancelledAdmin, Completed } = BookingStatuses;

/**
 * Expiry reads `date` and `to` on the local clock, while cancelling reads the start in UTC. A test
 * therefore has to set its clock in the same terms as the rule it asks.
 */
const booking = {
  status: Approved,
  booking_status: 'approved',
  date: '2024-07-04',
  from: '14:00:00',
  to: '16:00:00',
  start_datetime_utc: '2024-07-04 21:00:00',
  adult_guests: 4,
  children_guests: 2,
  infant_guests: 1,
  pet_guests: 3,
};

const setNow = (now: Date) => jest.useFakeTimers({ now });
afterEach(() => jest.useRealTimers());

// Pets fill the group like people do: six adults just fit min(6, 10) = 6, and one pet makes seven.
test.each([
  [6, 0, true],
  [6, 1, false],
  [7, 0, false],
])('%d adults and %d pets book instantly: %s', (adults, pets, isInstant) => {
  const listing = { default_instant_booking: true, instant_group_size: 6, max_guests: 10 };
  expect(BookingService.isInstant(listing, adults, 0, 0, pets)).toBe(isInstant);
  expect(BookingService.isInstant({ ...listing, default_instant_booking: false }, adults)).toBe(false);
});

test('a party of 15 pays the charge for large ones, babies and pets counted', () => {
  expect(BookingService.getServiceCharge(10, 2, 1, 1, 20, 45)).toBe(20);
  expect(BookingService.getServiceCharge(10, 2, 1, 2, 20, 45)).toBe(45);
});

// The hour that began at 16:00 ends at 17:00 local time, so 16:59 is still in time and 17:01 is
// not. Only the approved status expires; a confirmed booking stays open to updates.
test.each([
  [Approved, 16, 59, false],
  [Approved, 17, 1, true],
  [Confirmed, 17, 1, false],
])(
  'a booking of status %d whose last hour began at 16:00 has expired at %d:%d: %s',
  (status, hour, minute, has) => {
    setNow(new Date(2024, 6, 4, hour, minute));
    expect(BookingService.isExpiredBooking({ ...booking, status })).toBe(has);
    expect(HelperService.isAvailableToUpdate({ ...booking, status })).toBe(!has);
  },
);

// The last two rows part the two rules: an empty `booking_status` or a start half an hour ago
// stops the guest, but not the host, for whom the status alone decides.
test.each([
  [{ status: Pending }, true, false],
  [{ status: Confirmed }, true, true],
  [{ status: Completed }, false, false],
  [{ booking_status: '' }, false, true],
  [{ start_datetime_utc: '2024-07-04 20:00:00' }, false, true],
])('with %j the guest may cancel: %s, and the host: %s', (change, guest, host) => {
  setNow(new Date('2024-07-04T20:30:00Z'));
  const reservation = { ...booking, ...change };
  expect(BookingService.isAvailableToCancel(reservation)).toBe(guest);
  expect(BookingService.isAvailableToCancelByHost({ reservation })).toBe(host);
});

// An edited count of 0 is a real answer and wins over 4, while null and the empty text fall back
// to the booking. The end is therefore 16 from the booking, plus the added hour: 17.
test('a pending change shows over the booking, but for what it leaves open', () => {
  setNow(new Date(2024, 6, 1, 9));
  const edited_fields = {
    adult_guests: 0,
    children_guests: null,
    from: '02:30 PM',
    to: '',
    date: '2024-06-20',
  };
  expect(HelperService.getEditedFields({ ...booking, edited_fields }, true)).toEqual({
    adultCount: 0,
    childrenCount: 2,
    infantCount: 1,
    petCount: 3,
    startTime: 14.5,
    endTime: 17,
    // Its day has passed.
    date: new Date(2024, 6, 1),
  });
  expect(HelperService.isEditedBooking({ status: Approved, edited_fields })).toBe(true);
  // A server may leave its change open.
  expect(HelperService.isEditedBooking({ status: CancelledAdmin, edited_fields })).toBe(false);
});
