import { millisecondsInMinute } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import { toIsoTime, toSqlTime } from '@/components/utils/time/serverTimes';
import type { EditBookingContextValue, TimeEdits } from '@/domain/booking-changes/EditBookingValue';
import type { Wish } from '@/domain/booking-changes/sending/usePaidChange';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { CheckInStep } from '@/screens/App/check-in/checkInSteps';

export type PendingEdits = Pick<
  EditBookingContextValue,
  'pendingAmenityEdits' | 'pendingGuestEdits' | 'pendingTimeEdits'
> & {
  /** As booked. */
  bookingConfig?: TimeEdits;
};

/** Adds to the end that the guest has chosen so far. */
export function extend({ bookingConfig, pendingTimeEdits }: PendingEdits, minutes: number): TimeEdits {
  const { selectedDate, startTime, endTime = 0 } = { ...bookingConfig, ...pendingTimeEdits };
  return { selectedDate, startTime, endTime: endTime + minutes / 60 };
}

/** The booking as the guest wants it. */
export function withEdits(booking: Reservation, edits: PendingEdits): Reservation {
  const { bookingConfig, pendingGuestEdits: guests, pendingTimeEdits } = edits;
  const booked = bookingConfig?.endTime ?? 0;
  const added = Math.round(((pendingTimeEdits?.endTime ?? booked) - booked) * 60);
  const end = readSql(booking.end_datetime_utc) + added * millisecondsInMinute;
  return {
    ...booking,
    ...(guests && {
      adult_guests: guests.adults,
      children_guests: guests.children,
      infant_guests: guests.infants,
      pet_guests: guests.pets,
    }),
    ...(added && { end_datetime_utc: toSqlTime(end) }),
  };
}

const CHANGEABLE = [
  'end_datetime_utc',
  'adult_guests',
  'children_guests',
  'infant_guests',
  'pet_guests',
] as const;

/**
 * Whether anything here is not booked yet. Extras count from their own step on, and booked ones can't be given back.
 */
export function hasChanges(step: CheckInStep, booking: Reservation, edits: PendingEdits): boolean {
  if (step !== 'details' && step !== 'amenities') return false;
  const wanted = withEdits(booking, edits);
  if (CHANGEABLE.some((field) => wanted[field] !== booking[field])) return true;
  const booked = booking.current_premium_amenities.map(({ id }) => id);
  return step === 'amenities' && !!edits.pendingAmenityEdits?.some((id) => !booked.includes(id));
}

/** What the server is asked for. It is given no start: the stay may have begun. */
export function getWish(booking: Reservation, edits: PendingEdits): Wish {
  const wanted = withEdits(booking, edits);
  const { pendingAmenityEdits, pendingTimeEdits } = edits;
  return {
    adult_guests: wanted.adult_guests,
    child_guests: wanted.children_guests,
    infant_guests: wanted.infant_guests,
    pet_guests: wanted.pet_guests,
    ...(pendingAmenityEdits?.length && { pool_premium_amenity_ids: pendingAmenityEdits }),
    ...(pendingTimeEdits && {
      end_datetime: toIsoTime(wanted.end_datetime_utc, wanted.poolPrivate.time_zone),
    }),
  };
}
