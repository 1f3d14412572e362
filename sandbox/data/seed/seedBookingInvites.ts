/*
 * Gives upcoming bookings their invited companions. Friends are the guests whom the demo guest has
 * referred, so referrals and bookings must be in the world beforehand. Two bookings are looked
 * for, and where one is not found its invites are left out.
 */
import { addInvite } from '../../booking-invites/bookingInvites';
import { referralsOf } from '../../referrals/Referral';
import { type Booking, BookingStatus } from '../Booking';
import { demoUser, listingById, userById } from '../lookups';
import { losAngeles } from '../tables/metros';
import { DAY, HOUR, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';

const join = (world: World, { id, createdAt }: Booking, { id: userId, firstName, lastName }: User) =>
  addInvite(world, {
    bookingId: id,
    firstName,
    lastName,
    joined: { userId, at: shifted(createdAt, 20 * HOUR) },
  });

/** The demo guest brings friends to the demo pool, and comes along to somebody else's. */
export function seedBookingInvites(world: World): void {
  const guest = demoUser(world, 'guest');
  const host = demoUser(world, 'host');
  const friends = referralsOf(world)
    .filter(({ referrerId, invitedTo }) => referrerId === guest.id && invitedTo === 'GUEST')
    .map(({ userId }) => userById(world, userId));
  const hostOf = ({ listingId }: Booking) => listingById(world, listingId).hostId;
  // Starting more than two days ahead is required as well as being confirmed, so a booking about
  // to begin is passed over.
  const isAhead = ({ status, start }: Booking) =>
    status === BookingStatus.Confirmed && start > shifted(world.createdAt, 2 * DAY);

  const own = world.bookings.find(
    (booking) => booking.guestId === guest.id && hostOf(booking) === host.id && isAhead(booking),
  );
  // The first friend's invite stays open and the rest have joined: of three friends, two come
  // along and one has yet to answer. Without friends nothing is added, even if the booking exists.
  const [undecided, ...joined] = friends;
  if (own && undecided) {
    const { firstName, lastName } = undecided;
    for (const friend of joined) join(world, own, friend);
    addInvite(world, { bookingId: own.id, firstName, lastName, joined: null });
  }

  const other = world.bookings.find((booking) => {
    const { type, timeZone } = listingById(world, booking.listingId);
    const isPoolNearby = type === 'pool' && timeZone === losAngeles.timeZone;
    // Neither side of this booking may be a demo user, or the demo guest could end up invited to
    // their own booking.
    const isTheirs = ![booking.guestId, hostOf(booking)].some((id) => id === guest.id || id === host.id);
    return isPoolNearby && isTheirs && isAhead(booking) && booking.party.adults > 3;
  });
  if (other) join(world, other, guest);
}
