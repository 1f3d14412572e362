/*
 * Stores, per world, which listings their hosts have opted in to third-party sites, and reports it
 * on MyPool.
 */
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import { areaState } from '../data/areaState';
import type { Listing } from '../data/Listing';

/** The listings that may appear on other sites. */
const sharedListingsOf = areaState(() => new Set<number>());

export const resolvers: Resolvers = {
  Mutation: {
    setThirdPartyAddressOptIn(_root, args: { listingId: number; isOptedIn: boolean }, context) {
      const { id } = requireOwnListing(context, args.listingId);
      // Runs only after the ownership check. Repeating the same choice changes nothing, since a
      // Set ignores it.
      sharedListingsOf(context.world)[args.isOptedIn ? 'add' : 'delete'](id);
      return true;
    },
  },

  MyPool: {
    is_third_party_address_opted_in: ({ id }: Listing, _args, { world }) => sharedListingsOf(world).has(id),
  },
};
