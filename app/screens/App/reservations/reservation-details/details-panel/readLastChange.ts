/*
 * Compares a booking as it is now with the values kept from before its latest change, and gives
 * one flag each for time, guests and extras. Without such a change, all three are false.
 */
import { areDatesTheSame } from '@/components/utils/time/serverTimes';
import { haveSameIds } from '@/domain/booking-changes/haveSameIds';
import type { Reservation } from '@/domain/reservations/reservationDetails';

const GUESTS = ['adult_guests', 'children_guests', 'infant_guests', 'pet_guests'] as const;

type Changed = Pick<
  Reservation,
  | (typeof GUESTS)[number]
  | 'start_datetime_utc'
  | 'end_datetime_utc'
  | 'current_premium_amenities'
  | 'last_change_request'
>;

/**
 * The two sides may write the same instant differently, so they are not compared as strings.
 */
const isMoved = (now: string, before?: string | null) => !!before && !areDatesTheSame(now, before);

/** What is different since the latest change. What that doesn't name is as it was. */
export function readLastChange({ last_change_request: before, ...booking }: Changed) {
  // A count of 0 is a named value: from 0 pets to 1 is a change. So is an empty list of extras,
  // which differs from a booking that now has some.
  return {
    dateTimeChanged:
      isMoved(booking.start_datetime_utc, before?.start_datetime) ||
      isMoved(booking.end_datetime_utc, before?.end_datetime),
    guestsChanged: GUESTS.some((group) => before?.[group] != null && before[group] !== booking[group]),
    amenitiesChanged:
      !!before?.premium_amenities &&
      !haveSameIds(before.premium_amenities, booking.current_premium_amenities ?? []),
  };
}
