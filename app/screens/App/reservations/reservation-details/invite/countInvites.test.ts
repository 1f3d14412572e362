/*
 * Checks the counts for one set of invitations, two accepted and one open, against parties of
 * shrinking size.
 */
import type { BookingInvite } from './BookingInvite';
import { countInvites } from './countInvites';

const invite = (acceptedAt: string | null) => ({ acceptedAt }) as BookingInvite;
const bookingInvites = [invite('2027-06-20'), invite('2027-06-21'), invite(null)];

// Five adults leave four places for others, so three invitations leave one free. Two adults leave
// a single place, but two have joined, hence overcrowded.
test.each([
  [5, { joined: 2, invited: 3, adultPlaces: 4, isOvercrowded: false, isFull: false }],
  [4, { joined: 2, invited: 3, adultPlaces: 3, isOvercrowded: false, isFull: true }],
  [3, { joined: 2, invited: 3, adultPlaces: 2, isOvercrowded: false, isFull: true }],
  // Room for children invites nobody.
  [2, { joined: 2, invited: 3, adultPlaces: 2, isOvercrowded: true, isFull: true }, 4],
])('of a party of %i adults', (adult_guests, counts, children_guests = 0) => {
  const party = { adult_guests, children_guests, infant_guests: 0, pet_guests: 0 };
  expect(countInvites({ ...party, bookingInvites })).toEqual(counts);
});
