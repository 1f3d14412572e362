import { countGuests } from '@/domain/reservations/countGuests';
import type { BookedParty } from '@/domain/reservations/readParty';
import type { BookingInvite } from './BookingInvite';

type Invited = BookedParty & { bookingInvites?: readonly BookingInvite[] | null };

/** How far a party has come together. Whoever made the booking is in none of these. */
export function countInvites({ bookingInvites, ...party }: Invited) {
  const invites = bookingInvites ?? [];
  const invited = invites.length;
  const guestsCount = countGuests(party);
  const joined = invites.filter(({ acceptedAt }) => acceptedAt).length;
  const otherAdults = Math.max(0, (party.adult_guests ?? 0) - 1);
  const isOvercrowded = joined > otherAdults;
  return {
    joined,
    invited,
    /** The adults who can join. Whoever has stays, also when the party becomes smaller. */
    adultPlaces: Math.max(joined, otherAdults),
    /** More have joined than other adults are booked by now. */
    isOvercrowded,
    /** Children and pets take one each, too, but bring no other adult along. */
    isFull: otherAdults === 0 || isOvercrowded || invited >= guestsCount - 1,
  };
}
