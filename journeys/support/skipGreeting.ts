import { offerPopups } from '../../sandbox/accounts/popups';
import { listingById } from '../../sandbox/data/lookups';
import type { World } from '../../sandbox/data/World';
import { skippedReviewsOf } from '../../sandbox/resolvers/reviews';

/** As for people who have closed what Home greets them with, so that a journey can start at once. */
export function skipGreeting(world: World) {
  for (const { id } of world.users) offerPopups(world, id, []);
  for (const { id, guestId, listingId } of world.bookings) {
    for (const userId of [guestId, listingById(world, listingId).hostId])
      skippedReviewsOf(world).push({ bookingId: id, userId });
  }
}
