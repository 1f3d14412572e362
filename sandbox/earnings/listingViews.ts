import type { Context } from '../context';
import { areaState } from '../data/areaState';
import type { Listing } from '../data/Listing';
import { DAY, shifted } from '../data/time';
import type { World } from '../data/World';

interface View {
  listingId: number;
  /** Nothing for a visitor. */
  viewerId: number | undefined;
  at: Date;
}

const viewsOf = areaState((): View[] => []);

/** Each person counts once a day. */
export function countView(listing: Listing, { world, viewer, now }: Context): void {
  if (viewer?.id === listing.hostId) return;
  const since = shifted(now(), -DAY);
  const isKnown = viewsOf(world).some(
    ({ listingId, viewerId, at }) => listingId === listing.id && viewerId === viewer?.id && at > since,
  );
  if (!isKnown) viewsOf(world).push({ listingId: listing.id, viewerId: viewer?.id, at: now() });
}

/** Of the time before the world began only the bookings are known: each stands for those who had looked. */
const viewsBehind = (bookingId: number) => 14 + (bookingId % 9);

export function countViews(world: World, listingId: number, since: Date): number {
  const seen = viewsOf(world).filter((view) => view.listingId === listingId && view.at >= since).length;
  return world.bookings
    .filter(
      (each) => each.listingId === listingId && each.createdAt >= since && each.createdAt <= world.createdAt,
    )
    .reduce((sum, { id }) => sum + viewsBehind(id), seen);
}
