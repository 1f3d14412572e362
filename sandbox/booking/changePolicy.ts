import { holdsItsTime, isInquiry } from '../data/Booking';
import type { CancellationPolicy, Listing } from '../data/Listing';
import { listingById } from '../data/lookups';
import { untilTheStart } from '../data/tables/policies';
import type { World } from '../data/World';

/** It counts for who books from now on. */
export function changePolicy(world: World, listing: Listing, policy: Readonly<CancellationPolicy>): void {
  for (const booking of world.bookings)
    if (booking.listingId === listing.id && !isInquiry(booking))
      booking.formerPolicy ??= listing.cancellationPolicy;
  listing.cancellationPolicy = policy;
}

type Pair = { hostId: number; guestId: number };

/** For a guest whom their host has blocked: nothing but cancelling is left to them. */
export function freeFromPolicy(world: World, { hostId, guestId }: Pair, now: Date): void {
  for (const booking of world.bookings)
    if (
      booking.guestId === guestId &&
      listingById(world, booking.listingId).hostId === hostId &&
      holdsItsTime(booking) &&
      booking.start > now
    )
      booking.formerPolicy = untilTheStart;
}
