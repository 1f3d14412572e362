/*
 * Describes a listing for its own host: requireOwnListing comes first, and describePro gets the
 * listing it returns.
 */
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import { describePro } from '../marketing/describePro';

export const resolvers: Resolvers = {
  Query: {
    pro: (_root, { input }: { input: { listingId: string } }, context) =>
      describePro(requireOwnListing(context, input.listingId), context),
  },
};
