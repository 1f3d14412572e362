/*
 * Brings people into the party of a booking. Deciding later keeps a place under a name, and
 * joining fills that place or a free one with an account. Both find the place in the same way,
 * which also refuses when the party is full.
 */
import { type Context, refuse } from '../context';
import type { Booking } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { findAccount, joinByReferral, type Newcomer, requireName } from '../referrals/joinByReferral';
import { addInvite, type BookingInvite, hasJoined, hasRoom, invitesOf } from './bookingInvites';

type Name = Pick<Newcomer, 'firstName' | 'lastName'>;

/**
 * “Ann Lee” and “ann lee ” are the same person here.
 */
const simplified = ({ firstName, lastName }: Name) => `${firstName} ${lastName}`.trim().toLowerCase();

/** The place that is kept for somebody who wanted to decide later. Anybody else needs a free one. */
function findPlace(world: World, booking: Booking, name: Name): BookingInvite | undefined {
  const kept = invitesOf(world, booking).find(
    (invite) => !invite.joined && simplified(invite) === simplified(name),
  );
  if (!kept && !hasRoom(world, booking))
    refuse('This party is full. Ask your friend to make room for one more.');
  return kept;
}

export function decideLater(booking: Booking, named: Name, { world }: Context): void {
  const name = requireName(named);
  if (!findPlace(world, booking, name)) addInvite(world, { ...name, bookingId: booking.id, joined: null });
}

/** Brings along somebody who has the booking's link: with the account that they have, or with a new one. */
export function joinBooking(booking: Booking, newcomer: Newcomer, context: Context): User {
  const { world, now } = context;
  const known = findAccount(world, newcomer);
  // Comes before the search for a place: whoever opens the link again gets their account back,
  // even if the party is full by now, and takes no second place.
  if (known && hasJoined(world, booking, known.id)) return known;
  if (known?.id === booking.guestId) refuse('This is your own booking. Send the link to your friends!');
  if (known?.id === listingById(world, booking.listingId).hostId)
    refuse('You are the host here, so you are there anyway.');

  // Has to come before the account is made, or a full party would leave a new account behind. It
  // goes by the name that was typed, not by that of a known account.
  const place = findPlace(world, booking, newcomer);
  const user = known ?? joinByReferral(userById(world, booking.guestId), 'GUEST', newcomer, context);
  const { firstName, lastName } = user;
  const invite = place ?? addInvite(world, { firstName, lastName, bookingId: booking.id, joined: null });
  invite.joined = { userId: user.id, at: now() };
  return user;
}
