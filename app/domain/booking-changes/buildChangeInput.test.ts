/*
 * Follows the edits of one New York booking from its stored UTC times to the input for the server.
 * The first test reads the booking and an open change into clock values, the table builds inputs
 * from edits, and the last test covers which amenities are on offer. Expected values build on
 * `booked`, `party` and `everybody`, which have to match the sample booking.
 */
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { buildChangeInput } from './buildChangeInput';
import type { BookingInfo } from './editBookingDocuments';
import { offerAmenities } from './offerAmenities';
import { readBookedConfig, readRequestedConfig } from './readConfigs';

type Edits = Partial<Parameters<typeof buildChangeInput>[0]>;

const amenity = (id: string) => ({ id }) as BookingInfo['current_premium_amenities'][number];

/** In New York, from 7:15 pm until midnight. */
const booking = {
  id: '7',
  start_datetime_utc: '2031-07-04 23:15:00',
  end_datetime_utc: '2031-07-05 04:00:00',
  adult_guests: 2,
  children_guests: 1,
  infant_guests: 0,
  pet_guests: 3,
  current_premium_amenities: [amenity('2'), amenity('10')],
  pool: { time_zone: 'America/New_York' },
} as BookingInfo;
/**
 * 23:15 UTC is 19:15 in New York in July, hence 19.25. The end, 04:00 UTC on the 5th, is midnight
 * there and reads as 24 on the 4th, not as 0 on the 5th.
 */
const booked = { selectedDate: '2031-07-04', startTime: 19.25, endTime: 24 };
const party = { adults: 2, children: 1, infants: 0, pets: 3 };

/**
 * Lays the pending edits over the booked values, later spreads winning. The remaining edits come
 * after `currentUserIsHost`, so a case can turn the host into a guest.
 */
function build({ pendingGuestEdits, pendingTimeEdits, ...edits }: Edits) {
  const config: BookingConfig = { ...booked, ...party, ...pendingGuestEdits, ...pendingTimeEdits };
  return buildChangeInput({
    booking,
    config,
    pendingGuestEdits,
    pendingTimeEdits,
    currentUserIsHost: true,
    ...edits,
  });
}

test('reads the booked times to the minute, and an end at midnight or after it as one of that day', () => {
  expect(readBookedConfig(booking)).toEqual({ ...booked, ...party });
  const ask = (change: object) => readRequestedConfig(booking, change as BookingInfo['edited_fields']);
  // 04:30 UTC is half past midnight in New York, so the end counts on to 24.5 and the date stays
  // the 4th. No new start was asked for, so `startTime` is missing.
  expect(ask({ end_datetime: '2031-07-05T04:30:00Z' })).toEqual({
    ...party,
    selectedDate: '2031-07-04',
    endTime: 24.5,
  });
  expect(ask({ adult_guests: 5 })).toEqual({ ...party, adults: 5 });
  expect(readRequestedConfig(booking, null)).toBeUndefined();
});

/**
 * The input says `child_guests` where the booking says `children_guests`.
 */
const everybody = { adult_guests: 2, child_guests: 1, infant_guests: 0, pet_guests: 3 };

test.each<[string, Edits, object | undefined]>([
  ['no edit', {}, undefined],
  ['the same amenities in another order', { filteredPendingAmenityEdits: ['10', '2'] }, undefined],
  [
    'no amenities any more',
    { filteredPendingAmenityEdits: [] },
    { ...everybody, pool_premium_amenity_ids: [] },
  ],
  [
    'a larger party',
    { pendingGuestEdits: { ...party, adults: 9 }, filteredPendingAmenityEdits: ['10', '2'] },
    { ...everybody, adult_guests: 9, pool_premium_amenity_ids: ['10', '2'] },
  ],
  [
    'a half hour past midnight, with a discount',
    { pendingTimeEdits: { ...booked, endTime: 24.5 }, hostDiscount: 15 },
    {
      ...everybody,
      host_discount: 15,
      start_datetime: '2031-07-04T19:15:00.000-04:00',
      end_datetime: '2031-07-05T00:30:00.000-04:00',
    },
  ],
  [
    'a whole day, from midnight to midnight',
    { pendingTimeEdits: { selectedDate: '2031-07-06', startTime: 0, endTime: 24 } },
    {
      ...everybody,
      start_datetime: '2031-07-06T00:00:00.000-04:00',
      end_datetime: '2031-07-07T00:00:00.000-04:00',
    },
  ],
  [
    "a guest's card",
    { pendingGuestEdits: party, currentUserIsHost: false, selectedPaymentMethod: { id: '4' } },
    { ...everybody, payment_source_id: '4', is_apple_google_pay: false },
  ],
  [
    "a guest's wallet",
    { pendingGuestEdits: party, currentUserIsHost: false, selectedPaymentMethod: { id: 'google-pay' } },
    { ...everybody, is_apple_google_pay: true },
  ],
])('with %s asks for what it must', (_, edits, input) => {
  // `toEqual` takes a key that holds undefined for a missing one, so the cases needn't list fields
  // left unset, such as a wallet's `payment_source_id`.
  expect(build(edits)).toEqual(input && { booking_id: 7, ...input });
});

test.each([
  ['that is known', ['5'], ['2', '11', '5']],
  ['not answered yet', undefined, ['2', '11', '5', '10']],
])('for a start %s offers what is booked and what can be had', (_, atStart, ids) => {
  // Booked ones come first: 2 isn't repeated, and 11 stays though it isn't enabled. 12 awaits
  // approval and is left out both times, while 10 goes once the answer for the start lacks it.
  const offer = offerAmenities({
    enabled: [...['2', '5', '10'].map(amenity), { ...amenity('12'), is_pending_approval: true }],
    atStart: atStart?.map(amenity),
    // The host has stopped selling the last one.
    current: ['2', '11'].map(amenity),
  });
  expect(offer.map(({ id }) => id)).toEqual(ids);
});
