/*
 * Compares a booking with the edits proposed for it and words the difference for the host. Edited
 * values are laid over the booked ones, and the result is set against the booking to tell whether
 * guests, dates or amenities would change. lookOfChange passes the outcome on to the card and
 * picks its button by changeRequestedByUser.
 */
import { readIso, readSql } from '@/components/utils/time/readTime';
import { Localization } from '@/core/localization/Localization';
import { countGuests } from '@/domain/reservations/countGuests';
import { formatVisit } from './formatVisit';
import type { HostReservation } from './HostReservation';

const GUEST_FIELDS = ['adult_guests', 'children_guests', 'infant_guests', 'pet_guests'] as const;

/** A change that waits for its answer, in a host's words. */
export function getReservationChangeDetails(reservation: HostReservation) {
  const { user, poolPrivate, edited_fields: edited, current_premium_amenities } = reservation;
  const changeRequestedByUser = reservation.booking_update_request?.requested_by?.id === user.id;

  // An edited 0 counts as 0; only a missing value falls back to the booked one. With 4 adults and
  // 2 children booked and children edited to 3, the total is 7.
  const newGuestsTotal = GUEST_FIELDS.reduce(
    (total, field) => total + (edited?.[field] ?? reservation[field]),
    0,
  );

  const amenities = current_premium_amenities ?? [];
  const added = amenities.filter(({ is_pending_approval }) => is_pending_approval);

  const [start, end] = [readSql(reservation.start_datetime_utc), readSql(reservation.end_datetime_utc)];
  // The edits come as ISO text and the booking in SQL form. Both are read into numbers first, so
  // an edit to the same moment is no change.
  const newStart = edited?.start_datetime ? readIso(edited.start_datetime) : start;
  const newEnd = edited?.end_datetime ? readIso(edited.end_datetime) : end;
  const wantsToChangeDate = newStart !== start || newEnd !== end;

  return {
    changeRequestedByUser,
    statusLabel: changeRequestedByUser
      ? `${user.formatted_name} is requesting a change`
      : 'You requested changes',
    newGuestsTotal,
    wantsToChangeGuests: newGuestsTotal > 0 && newGuestsTotal !== countGuests(reservation),
    wantsToChangeAmenities: added.length > 0,
    addedAmenityIds: added.map(({ amenity }) => amenity.id),
    newAmenitiesTotal: amenities.length,
    wantsToChangeDate,
    newDateLabel: wantsToChangeDate ? formatVisit(newStart, newEnd, poolPrivate.time_zone) : undefined,
    newTotal: `Earning ${Localization(poolPrivate.country_code).formatCurrency(edited?.host_can_earn ?? 0)}`,
  };
}
