/*
 * Closes an account in three stages: it winds up what the user has going with others, removes what
 * is stored under their id, and last overwrites the fields of their record. `callOff` settles one
 * booking at a time for whichever side is leaving. The overwriting comes last because earlier
 * steps still read the record: its avatar path, for one, leads to the uploaded file.
 */
import { randomUUID } from 'node:crypto';
import { cancelBooking, compensate } from '../booking/moveBooking';
import { NO_REFUND, planHostCancellation } from '../booking/planRefund';
import { endOffer, openOfferFor } from '../booking/specialOffers';
import { removeInvites } from '../booking-invites/bookingInvites';
import type { Context } from '../context';
import { type Booking, BookingStatus, isAhead, isInquiry, isPaid } from '../data/Booking';
import { ListingStatus } from '../data/Listing';
import { bookingsOfGuest, bookingsOfHost, listingsOfHost } from '../data/lookups';
import { deletedAddress, type User } from '../data/User';
import { uploadedFilesOf } from '../data/uploadedFiles';
import type { World } from '../data/World';
import { eraseFavoritesOf } from '../favorites/favoriteLists';
import { premiumsOf } from '../membership/Premium';
import { endPassesOf } from '../passes/cancelPass';
import { deviceOwnersOf } from '../resolvers/deviceTokens';
import { passwordResetsOf } from './passwordResets';
import { providerLinksOf } from './providerLinks';
import { waitlistsOf } from './waitlists';

/** Says nothing of the person. Whatever else a user has goes with them. */
type KeptField =
  | 'id'
  | 'country'
  | 'createdAt'
  | 'heardAboutUs'
  | 'interests'
  | 'acceptedChatRules'
  | 'ratedApp'
  | 'blockedUserIds'
  | 'identityVerified'
  | 'isHost'
  | 'isProHost'
  | 'selectedListingId';

/** The record stays, with nothing of the person in it: other people's bookings, reviews and rooms point at it. */
export function eraseUser({ world, now, closeSessions }: Context, user: User): void {
  for (const booking of bookingsOfGuest(world, user.id)) callOff(world, booking, 'guest', now());
  for (const booking of bookingsOfHost(world, user.id)) callOff(world, booking, 'host', now());
  endPassesOf(world, user.id, now());
  for (const premium of premiumsOf(world)) if (premium.userId === user.id) premium.status = 'EXPIRED';
  for (const listing of listingsOfHost(world, user.id)) listing.status = ListingStatus.Deactivated;

  closeSessions(user);
  eraseFavoritesOf(world, user.id);
  removeInvites(world, ({ joined }) => joined?.userId === user.id);
  passwordResetsOf(world).delete(user.id);
  waitlistsOf(world).delete(user.id);
  for (const owners of [deviceOwnersOf(world), providerLinksOf(world)]) {
    // Both maps lead from a token to its owner, so a user's entries are found by value, and there
    // may be several. Deleting the entry at hand does not disturb the walk.
    for (const [token, ownerId] of owners) if (ownerId === user.id) owners.delete(token);
  }
  if (user.avatarPath) uploadedFilesOf(world).delete(user.avatarPath);

  // `satisfies` holds this list against `User`: a new required field does not compile until it is
  // blanked here or named in `KeptField`. With an empty password, `opensWith` refuses every
  // attempt.
  Object.assign(user, {
    firstName: 'Former member',
    lastName: '',
    email: deletedAddress(randomUUID()),
    phone: '',
    password: '',
    postalCode: null,
    postalCodeSource: null,
    birthday: null,
    identityCheck: null,
    bio: null,
    avatarPath: null,
    facebookId: null,
    marketingOptInAt: null,
    referralToken: '',
    membership: null,
    credit: 0,
    memberCredit: 0,
    cards: [],
    payoutAccountId: null,
  } satisfies Omit<User, KeptField>);
}

/**
 * A guest who leaves forfeits what they paid, unless the host has called it off before; the guests of a host who leaves
 * get it back.
 */
function callOff(world: World, booking: Booking, by: 'guest' | 'host', at: Date): void {
  // Credits would end with the account.
  if (by === 'guest' && booking.cancellation?.compensation === 'NotSelected')
    compensate(world, booking, 'FullRefund', at);
  if (!isAhead(booking, at)) return;
  // An inquiry ends without a refund plan. Its open offer is declined if the guest leaves and
  // withdrawn if the host does; only without an offer is the inquiry itself set to expired here.
  if (isInquiry(booking)) {
    const offer = openOfferFor(world, booking.id);
    if (offer) endOffer(world, offer, by === 'guest' ? 'declined' : 'withdrawn', at);
    else booking.status = BookingStatus.InquiryExpired;
    return;
  }
  // The host's plan also serves a guest's booking that is not paid yet, while `by` still records
  // that the guest ended it.
  const plan =
    by === 'guest' && isPaid(booking) ? { ...NO_REFUND, isForfeited: true } : planHostCancellation(booking);
  cancelBooking(world, booking, { by, at, reason: 'The account was deleted.' }, plan);
}
