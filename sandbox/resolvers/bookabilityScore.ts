import { type Resolvers, refuse } from '../context';
import { findOwnListing } from '../data/access';
import { scoreListing } from '../hosting/scoreListing';

export const resolvers: Resolvers = {
  Query: {
    listingBookabilityScore(_root, { input }: { input: { listingId: string } }, context) {
      const listing =
        findOwnListing(context, input.listingId) ?? refuse("We couldn't find this listing among yours.");
      return scoreListing(context.world, listing, context.now());
    },
  },
};
