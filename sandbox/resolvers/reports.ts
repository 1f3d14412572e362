/*
 * Takes reports about listings, from visitors too, and keeps them in a list that belongs to the
 * world.
 */
import type { Resolvers } from '../context';
import { findVisibleListing } from '../data/access';
import { areaState } from '../data/areaState';

interface Report {
  listingId: number;
  reason: string;
  /** Nobody, when a visitor reports. */
  reporterId: number | undefined;
  at: Date;
}

export const reportsOf = areaState((): Report[] => []);

export const resolvers: Resolvers = {
  Mutation: {
    reportListing(_root, { reason, listingId }: { reason: string; listingId: string }, context) {
      const listing = findVisibleListing(context, Number(listingId));
      // A listing the viewer can't see is answered like one that doesn't exist, without an error,
      // and nothing is stored.
      if (!listing) return { succeeded: false };
      reportsOf(context.world).push({
        listingId: listing.id,
        reason,
        reporterId: context.viewer?.id,
        at: context.now(),
      });
      return { succeeded: true };
    },
  },
};
