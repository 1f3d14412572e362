import { isInquiry } from '../data/Booking';
import type { CancellationPolicy, Listing } from '../data/Listing';
import type { World } from '../data/World';

/** It counts for who books from now on. */
export function changePolicy(world: World, listing: Listing, policy: Readonly<CancellationPolicy>): void {
  for (const booking of world.bookings)
    if (booking.listingId === listing.id && !isInquiry(booking))
      booking.formerPolicy ??= listing.cancellationPolicy;
  listing.cancellationPolicy = policy;
}
