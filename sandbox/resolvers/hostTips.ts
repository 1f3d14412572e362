/*
 * Answers both tip queries in the same way: `requireOwnListing` first turns the given id into a
 * listing of the caller's, from which the tips are worked out.
 */
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import { marketingTips, performanceTips } from '../hosting/hostTips';

type OfListing = { data: { listing_id: number } };

export const resolvers: Resolvers = {
  Query: {
    performanceTips: (_root, { data }: OfListing, context) =>
      performanceTips(requireOwnListing(context, data.listing_id), context),
    marketingTips: (_root, { data }: OfListing, context) =>
      marketingTips(requireOwnListing(context, data.listing_id), context),
  },
};
