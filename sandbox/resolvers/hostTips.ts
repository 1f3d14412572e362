import { type Context, type Resolvers, refuse } from '../context';
import { findOwnListing } from '../data/access';
import { marketingTips, performanceTips } from '../hosting/hostTips';

type OfListing = { data: { listing_id: number } };

const ownListing = (context: Context, { data }: OfListing) =>
  findOwnListing(context, data.listing_id) ?? refuse("We couldn't find this listing among yours.");

export const resolvers: Resolvers = {
  Query: {
    performanceTips: (_root, args: OfListing, context) => performanceTips(ownListing(context, args), context),
    marketingTips: (_root, args: OfListing, context) => marketingTips(ownListing(context, args), context),
  },
};
