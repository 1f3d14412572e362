import { areDatesTheSame } from '@/components/utils/time/serverTimes';
import { isDeepEqual } from '@/core/isDeepEqual';
import { haveSameIds } from '@/domain/booking-changes/haveSameIds';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Guests = Record<'adult_guests' | 'children_guests' | 'infant_guests' | 'pet_guests', number | null>;

type Changed = Guests &
  Pick<
    Reservation,
    'start_datetime_utc' | 'end_datetime_utc' | 'current_premium_amenities' | 'last_change_request'
  >;

const listParty = ({ adult_guests, children_guests, infant_guests, pet_guests }: Guests) => [
  adult_guests,
  children_guests,
  infant_guests,
  pet_guests,
];

/** What is different since the latest change. */
export function readLastChange({ last_change_request: before, ...booking }: Changed) {
  const isSameTime =
    areDatesTheSame(booking.start_datetime_utc, before?.start_datetime) &&
    areDatesTheSame(booking.end_datetime_utc, before?.end_datetime);
  const guests = before ? listParty(before) : [];
  return {
    dateTimeChanged: !isSameTime,
    guestsChanged: guests.some((count) => count !== null) && !isDeepEqual(guests, listParty(booking)),
    amenitiesChanged:
      !!before?.premium_amenities &&
      !haveSameIds(before.premium_amenities, booking.current_premium_amenities ?? []),
  };
}
