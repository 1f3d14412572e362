/*
 * Turns the pending edits of a booking into the input of the change mutation, or into undefined
 * when there is nothing to send. The party is written in full from `config`, even if one count
 * changed, while times go in only with pending time edits. Payment fields are added for a guest
 * and left out for a host.
 */
import { toExactIsoTime } from '@/components/utils/time/serverTimes';
import type { EditBookingInput } from '@/core/graphql/generated';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { isWallet } from '@/domain/payments/pseudoSources';
import type { EditBookingContextValue, TimeEdits } from './EditBookingValue';
import type { BookingInfo } from './editBookingDocuments';
import { haveSameIds } from './haveSameIds';
import { readPeriod } from './readConfigs';

type Edits = Pick<
  EditBookingContextValue,
  | 'booking'
  | 'pendingGuestEdits'
  | 'pendingTimeEdits'
  | 'filteredPendingAmenityEdits'
  | 'hostDiscount'
  | 'currentUserIsHost'
  | 'selectedPaymentMethod'
> & { config?: BookingConfig };

/** What the edits ask of the server. Nothing while they leave the booking as it is. */
export function buildChangeInput(edits: Edits): EditBookingInput | undefined {
  const { booking, config, pendingGuestEdits, pendingTimeEdits, filteredPendingAmenityEdits: ids } = edits;
  if (!booking || !config) return undefined;
  // Unset ids mean untouched amenities, while an empty list is an edit that removes all the booked
  // ones.
  const changesAmenities =
    ids &&
    !haveSameIds(
      ids.map((id) => ({ id })),
      booking.current_premium_amenities,
    );
  // Guest and time edits count by being there, even when they equal the booked values.
  if (!changesAmenities && !pendingGuestEdits && !pendingTimeEdits) return undefined;

  const { selectedPaymentMethod: method } = edits;
  // A wallet's id, such as "google-pay", names no stored payment source, so the flag goes out in
  // its place.
  const paysOnPhone = isWallet(method);
  return {
    booking_id: Number(booking.id),
    adult_guests: config.adults,
    child_guests: config.children,
    infant_guests: config.infants,
    pet_guests: config.pets,
    ...(pendingTimeEdits && writeTimes(booking, pendingTimeEdits)),
    pool_premium_amenity_ids: ids,
    host_discount: edits.hostDiscount,
    ...(!edits.currentUserIsHost && {
      payment_source_id: paysOnPhone ? undefined : method?.id,
      is_apple_google_pay: paysOnPhone,
    }),
  };
}

/** The times by the listing's clocks: "2031-07-04T09:30:00.000-07:00". */
function writeTimes(booking: BookingInfo, edits: TimeEdits) {
  // An end of 24.5 on July 4 is written as 00:30 on July 5. Without a period, no time fields are
  // sent.
  const period = readPeriod(booking, edits);
  const write = (instant: number) => toExactIsoTime(instant, booking.pool.time_zone);
  return period && { start_datetime: write(period.start), end_datetime: write(period.end) };
}
