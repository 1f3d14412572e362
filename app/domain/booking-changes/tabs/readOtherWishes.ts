import { isDeepEqual } from '@/core/isDeepEqual';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { findAmenityChange } from './findAmenityChange';

/** What the open change asks for besides another time, as edits. What it leaves alone is none. */
export function readOtherWishes(edit: EditBookingContextValue) {
  const party = partyOf(edit.requestedBookingConfig ?? {});
  const { added, removed, after } = findAmenityChange(edit);
  return {
    guests: isDeepEqual(party, partyOf(edit.bookingConfig ?? {})) ? undefined : party,
    amenities: added.length + removed.length > 0 ? after.map(({ id }) => id) : undefined,
  };
}
