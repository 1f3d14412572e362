/*
 * Checks what the change events report, first with new values given and then with none, where an
 * open change in `edited_fields` is the one source of edits.
 */
import type { BookingInfo } from './editBookingDocuments';
import { getEditBookingEventProperties } from './eventPropertyHelpers';

/**
 * 02:00 UTC on July 5 is 10 pm on July 4 in New York, which is why the original date below is the
 * 4th.
 */
const booking = {
  id: '7',
  start_datetime_utc: '2031-07-05 02:00:00',
  end_datetime_utc: '2031-07-05 04:00:00',
  adult_guests: 2,
  children_guests: 1,
  infant_guests: 0,
  pet_guests: 0,
  reservation_price_total: 120.5,
  current_premium_amenities: [{ id: '3' }],
  pool: {
    time_zone: 'America/New_York',
    enabled_premium_amenities: [
      { id: '4', title: 'Towels', price_type: 'PerGuest', price_amount: 0, amenity: { name: 'Towels' } },
    ],
  },
} as unknown as BookingInfo;

// Id 99 belongs to no amenity of the booking or the listing: it is counted in `newNumberAmenities`
// but gets no entry in `newAmenities`.
test('the events of a change tell the booking and the new values', () => {
  const config = { selectedDate: '2031-07-06', startTime: 9.5, endTime: 24, adults: 4 };
  expect(getEditBookingEventProperties(booking, config, ['4', '99'])).toMatchObject({
    bookingId: '7',
    originalDate: 'Jul 4',
    originalGuestsFullList: '2 adults, 1 child',
    hasBookingDateEdit: true,
    hasBookingTimeEdit: true,
    hasGuestCountEdit: true,
    newStartTime: '9:30 AM',
    newEndTime: '12:00 AM',
    newNumberAmenities: 2,
    newAmenities: [{ amenityName: 'Towels', isFee: false, isPreSelected: true, isCustomAmenity: false }],
  });
});

test('without new values, only an open change counts as an edit', () => {
  const edits = (edited_fields?: object) => {
    const properties = getEditBookingEventProperties({ ...booking, edited_fields } as BookingInfo);
    return [properties?.hasBookingDateEdit, properties?.hasBookingTimeEdit, properties?.hasGuestCountEdit];
  };
  expect(edits()).toEqual([false, false, false]);
  // An open change of the end alone is an edit of the time, not of the date.
  expect(edits({ end_datetime: '2031-07-05T05:00:00Z' })).toEqual([false, true, false]);
  expect(edits({ pet_guests: 1 })).toEqual([false, false, true]);
});
