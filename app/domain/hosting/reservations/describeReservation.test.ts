/*
 * Checks how a booking is put into words for its host. One confirmed booking serves as the base,
 * and each case overrides a few of its fields. The time is passed in through the context, so no
 * clock is faked. The listing lies seven hours behind UTC, which puts its evening and the UTC date
 * on different days and shows up any label made in the wrong zone.
 */
import { colors } from 'korvane';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { describeReservation } from './describeReservation';
import type { HostReservation } from './HostReservation';

const now = Date.parse('2024-06-02T03:00:00Z');
/**
 * Empty earnings stand for an amount that isn't known; the test of the accept label fills them in.
 */
const context = { earnings: '', isPartnership: false, now };

/** In Los Angeles, where it is 8 PM on 1 June. */
const reservation: HostReservation = {
  id: '12',
  status: BookingStatuses.Confirmed,
  start_datetime_utc: '2024-06-02 05:00:00',
  end_datetime_utc: '2024-06-02 07:00:00',
  created_at: '2024-06-01 10:00:00',
  adult_guests: 2,
  children_guests: 1,
  infant_guests: 0,
  pet_guests: 1,
  user: { id: '7', firstname: 'Anna', formatted_name: 'Anna L.' },
  guest_last_name: 'Ross',
  poolPrivate: {
    id: '3',
    title: 'Olive Grove',
    time_zone: 'America/Los_Angeles',
    country_code: 'US',
  },
};
/**
 * Ended days before now while still confirmed, which reads differently from a booking marked as
 * completed.
 */
const past = { start_datetime_utc: '2024-05-30 05:00:00', end_datetime_utc: '2024-05-30 07:00:00' };
/**
 * Began an hour before now and, with the end of the base booking, lasts four more.
 */
const running = { start_datetime_utc: '2024-06-02 02:00:00' };
/**
 * The id equals that of the booking's guest, which makes the change the guest's.
 */
const byGuest = {
  edited_fields: { host_can_earn: 120 },
  booking_update_request: { requested_by: { id: '7' } },
};
/**
 * Any other id counts as the host's side. The empty object still stands for a waiting change;
 * null, in a case below, means that it has ended.
 */
const byHost = { edited_fields: {}, booking_update_request: { requested_by: { id: '2' } } };

// Distances count from 03:00 UTC, so a start at 05:00 is "in 2 hours". That is 10 PM on the same
// day at the listing and reads "Hosting Soon", while 08:00 is 1 AM on the next day there and reads
// "Upcoming". In the last case, 05:00 UTC on 30 May is still May 29.
test.each<[Partial<HostReservation>, info: string, status: string, action: string | undefined]>([
  [{}, 'Anna Ross in 2 hours', 'Hosting Soon', undefined],
  [{ start_datetime_utc: '2024-06-05 05:00:00' }, 'Anna Ross in 3 days', 'Upcoming', undefined],
  // After midnight there.
  [{ start_datetime_utc: '2024-06-02 08:00:00' }, 'Anna Ross in 5 hours', 'Upcoming', undefined],
  [running, "You're hosting Anna Ross", 'Currently Hosting', undefined],
  [past, 'You hosted Anna Ross', 'Recently Completed', undefined],
  [{ ...past, status: BookingStatuses.Completed }, 'You hosted Anna Ross', 'Completed', undefined],
  [{ status: BookingStatuses.Pending }, 'Anna Ross sent a request', 'Pending', 'approveReservation'],
  [{ ...running, ...byGuest }, 'Anna L. is requesting a change', 'Pending', 'approveEditReservation'],
  [byHost, 'You requested changes', 'Pending', 'cancelEditReservation'],
  // What is left of a change that has ended takes no request away.
  [
    { ...byHost, edited_fields: null, status: BookingStatuses.Pending },
    'Anna Ross sent a request',
    'Pending',
    'approveReservation',
  ],
  // The host's answer to a request.
  [
    { ...byHost, status: BookingStatuses.Pending },
    'You requested changes',
    'Pending',
    'cancelEditReservation',
  ],
  [
    { status: BookingStatuses.Cancelled, cancelled_by: 7 },
    'Anna Ross cancelled this reservation',
    'Cancelled',
    undefined,
  ],
  [
    { status: BookingStatuses.Cancelled, cancelled_by: 2, cancelled_by_role: 'Host' },
    'You cancelled on Anna Ross',
    'Cancelled',
    undefined,
  ],
  // By support, for whichever reason.
  [
    { status: BookingStatuses.CancelledAdmin, cancelled_by_role: 'Admin' },
    'This reservation was cancelled',
    'Cancelled',
    undefined,
  ],
  [
    { ...past, status: BookingStatuses.CancelledAdminHost },
    'This reservation was cancelled',
    'Cancelled',
    undefined,
  ],
  // By support, on behalf of the guest.
  [
    { ...past, status: BookingStatuses.CancelledAdminGuest },
    'Anna Ross cancelled this reservation',
    'Cancelled',
    undefined,
  ],
  [{ status: BookingStatuses.Declined }, "You declined Anna Ross' request", 'Declined', undefined],
  [
    { status: BookingStatuses.Expired, guest_last_name: null },
    "Anna's request has expired",
    'Expired',
    undefined,
  ],
  // Its guest has yet to pay.
  [{ status: BookingStatuses.Approved }, 'Anna Ross in 2 hours', 'Hosting Soon', undefined],
  [{ ...past, status: BookingStatuses.Approved }, "Anna Ross' request has expired", 'Expired', undefined],
  // Nobody comes, whenever it would have been.
  [{ status: BookingStatuses.PaymentFailed }, 'Anna Ross', 'Payment failed', undefined],
  [{ ...past, status: BookingStatuses.RejectedForAbuse }, 'Anna Ross', 'Canceled • May 29', undefined],
])('%j reads "%s"', (changes, infoLabel, statusLabel, requestAction) => {
  // Overrides replace whole fields, so a case with its own edited_fields loses those spread before
  // it.
  const view = describeReservation({ ...reservation, ...changes }, context);
  expect(view).toMatchObject({ infoLabel, statusLabel });
  // Compared on its own, so that a view without the field also passes where no action is expected.
  expect(view.requestAction).toBe(requestAction);
});

test('the day is the listing’s, wherever the phone is', () => {
  // 05:00 to 07:00 UTC is 10 PM to midnight at the listing. The total counts everyone, pets too: 2
  // + 1 + 0 + 1 = 4.
  expect(describeReservation(reservation, context)).toMatchObject({
    dateLabel: 'June 01, 2024 • 10:00 PM - 12:00 AM',
    totalGuests: 4,
    color: colors['accent-700'],
  });
});

test('a request is open for its hours or until the visit begins, and a waiting list for good', () => {
  const request = { ...reservation, status: BookingStatuses.Pending };
  // Called without hours, it leaves the limit undefined, which falls back to 24.
  const expiryOf = (hours?: number) =>
    describeReservation({ ...request, expiration_limit: hours }, { ...context, earnings: '$120' });
  // 10:00 plus 12 hours is 22:00, well before the visit, so the limit decides.
  expect(expiryOf(12)).toMatchObject({
    expiresOn: new Date('2024-06-01T22:00:00Z'),
    acceptRequestLabel: 'Accept for $120',
  });
  // 10:00 plus 18 hours is 04:00 on the next day, an hour before the visit begins.
  expect(expiryOf(18)).toMatchObject({ expiresOn: new Date('2024-06-02T04:00:00Z') });
  // 24 hours would last until 10:00.
  expect(expiryOf()).toMatchObject({ expiresOn: new Date('2024-06-02T05:00:00Z') });
  // A request at a partnership listing is a place on the waiting list: it gets the time of joining
  // instead of an expiry. 04:05 UTC is 9:05 PM on the day before.
  const waiting = describeReservation(
    { ...request, created_at: '2024-06-02 04:05:00' },
    { ...context, isPartnership: true },
  );
  expect([waiting.expiresOn, waiting.joinedAt]).toEqual([undefined, 'June 1, 2024 • 9:05 PM']);
});

test('a change says what it touches', () => {
  // Names just the adults and the start. The other guests and the end have to come from the
  // booking itself.
  const changed = {
    ...reservation,
    ...byGuest,
    edited_fields: { host_can_earn: 120, adult_guests: 4, start_datetime: '2024-06-02T06:00:00.000Z' },
  };
  // 4 adults, 1 child and 1 pet make 6. The start moves to 06:00 UTC, 11 PM there, and the end
  // stays at midnight. The amount is taken from the change, as the context has no earnings.
  expect(describeReservation(changed, context).reservationChangeDetails).toMatchObject({
    wantsToChangeGuests: true,
    newGuestsTotal: 6,
    wantsToChangeDate: true,
    newDateLabel: 'June 01, 2024 • 11:00 PM - 12:00 AM',
    newTotal: 'Earning $120',
  });
});
