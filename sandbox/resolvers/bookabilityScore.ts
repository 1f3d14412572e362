/*
 * Scores a listing for its host as of now. Ownership is checked first, so nobody else's request
 * reaches the scoring.
 */
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import { scoreListing } from '../hosting/scoreListing';

export const resolvers: Resolvers = {
  Query: {
    listingBookabilityScore(_root, { input }: { input: { listingId: string } }, context) {
      const listing = requireOwnListing(context, input.listingId);
      return scoreListing(context.world, listing, context.now());
    },
  },
};
