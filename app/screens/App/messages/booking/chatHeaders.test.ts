/*
 * Checks how a special offer becomes the input of the checkout and the header of a chat. The
 * checkout must take the offer's own times, while the header keeps the day and hours of the
 * booking, both read in the listing's time zone.
 */
import type { SpecialOfferFragment } from '@/core/graphql/generated';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type InquiredBooking, specialOfferToCheckout, specialOfferToHeader } from './chatHeaders';

/**
 * In July Los Angeles is seven hours behind UTC, so this runs from 19:00 on the 4th to the
 * midnight that ends it.
 */
const booking = {
  start_datetime_utc: '2031-07-05 02:00:00',
  end_datetime_utc: '2031-07-05 07:00:00',
  poolPrivate: { time_zone: 'America/Los_Angeles' },
} as InquiredBooking;

const offerOf = (status: string, start: string, end: string) =>
  ({
    booking_id: '7',
    status,
    start_datetime_utc: start,
    end_datetime_utc: end,
    special_offer_price: 90,
    child_guests: 2,
    premiumAmenities: [{ id: '3', poolPremiumAmenity: { id: '30', title: 'Grill', enable: false } }],
  }) as unknown as SpecialOfferFragment;

test('an offer is taken at its own times, by the clocks of the listing', () => {
  const checkout = (start: string, end: string) =>
    specialOfferToCheckout(offerOf('Pending', start, end), booking);
  // 20:20 UTC is 13:20 at the listing, expected as 13.3 hours. The amenity is switched off in the
  // offer and must still come out enabled.
  expect(checkout('2031-07-05T20:20:00.000Z', '2031-07-05T22:00:00.000Z')).toMatchObject({
    bookingId: 7,
    selectedDate: '2031-07-05',
    startTime: 13.3,
    endTime: 15,
    children: 2,
    customPrice: 90,
    premiumAmenities: [{ id: '30', active: true, enable: true }],
  });
  // The end is 00:00 at the listing, which reads as hour 0 and is turned into 24.
  expect(checkout('2031-07-06T03:00:00.000Z', '2031-07-06T07:00:00.000Z')).toMatchObject({
    selectedDate: '2031-07-05',
    startTime: 20,
    endTime: 24,
  });
});

test.each([
  ['Accepted', 'Approved'],
  ['Canceled', 'Cancelled'],
  ['Declined', 'Declined'],
  ['Expired', 'Expired'],
  ['Pending', 'Pending'],
  ['Whatever', 'Empty'],
] as const)('the header of an offer that is %s shows the day of the booking', (status, code) => {
  // August here against July in the booking shows which of the two the header reads.
  const offer = offerOf(status, '2031-08-01T20:00:00.000Z', '2031-08-01T22:00:00.000Z');
  expect(specialOfferToHeader(offer, booking)).toMatchObject({
    status: BookingStatuses[code],
    dateString: 'Jul 4',
    start: 19,
    end: 24,
    guests: { children: 2 },
    hostPayout: 90,
    amenitiesCount: 1,
  });
});
