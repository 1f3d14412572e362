import { type Resolvers, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import type { FeaturedPromo } from '../data/Listing';
import { readPromoCode } from '../pricing/readPromoCode';

type Input = { promocodeName: string; listingId: string };
type Answered = FeaturedPromo & { listingId: number };

export const resolvers: Resolvers = {
  Query: {
    canRedeemPromocode(_root, { input }: { input: Input }, context) {
      requireUser(context);
      const listing = findVisibleListing(context, Number(input.listingId));
      if (!listing) return { __typename: 'BaseError', message: 'Listing not found.' };
      const answer = readPromoCode(input.promocodeName, listing, context);
      if (!answer) return { __typename: 'PromocodeNotFoundError', message: "We don't know this promo code." };
      const { promo, reason } = answer;
      return {
        __typename: 'CanRedeemPromocodeResponse',
        canRedeem: !reason,
        promoCode: reason ? null : { ...promo, listingId: listing.id },
        reason,
      };
    },
  },

  Promocode: {
    name: ({ code }: Answered) => code,
    discountType: () => 'percent',
    discountPercent: ({ percentOff }: Answered) => percentOff,
  },
};
