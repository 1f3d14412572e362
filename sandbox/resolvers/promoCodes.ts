/*
 * Lets hosts list, create, feature and withdraw promo codes, and lets users check whether a code
 * can be redeemed. Mutations run inside orBaseError, which turns a refusal into a BaseError
 * answer, while the queries build theirs by hand. The Promocode resolvers at the end translate a
 * stored code into the fields of the schema, working out those that depend on the time when they
 * are asked for.
 */
import { attempt, type Context, type Resolvers, refuse, requireUser } from '../context';
import { findOwnListing, findVisibleListing, NOT_FOUND, requireOwnListing } from '../data/access';
import type { PromoCode } from '../data/Listing';
import { listingsOfHost } from '../data/lookups';
import {
  type CodeInput,
  canBeFeatured,
  codesOf,
  createCode,
  featureCode,
  isValid,
  unfeature,
} from '../marketing/promoCodes';
import { isExpired, isSpent } from '../pricing/promos';
import { readPromoCode } from '../pricing/readPromoCode';

type Input = { promocodeName: string; listingId: string };
/**
 * A stored code doesn't say which listing it belongs to, so the queries add the id.
 */
type Answered = PromoCode & { listingId: number };
type OfCode = { promoCodeId: string; featureText?: string | null };

/** One of the host's own, with the listing that it is for. */
function findOwnCode({ promoCodeId }: OfCode, context: Context) {
  const host = requireUser(context);
  for (const listing of listingsOfHost(context.world, host.id)) {
    const code = codesOf(context.world, listing).find(({ id }) => id === Number(promoCodeId));
    if (code) return { listing, code };
  }
  return refuse("We couldn't find this promo code among yours.");
}

/**
 * The work is passed as a function so that a refusal inside it, such as that of findOwnCode,
 * happens where attempt can catch it.
 */
const orBaseError = <Answer extends object>(act: () => Answer) =>
  attempt(act, (message) => ({ __typename: 'BaseError', message }));

export const resolvers: Resolvers = {
  Query: {
    hostListingPromocodes(_root, { input }: { input: { listingId: string } }, context) {
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return { __typename: 'BaseError', message: NOT_FOUND.message };
      // Codes with a guestId are left out of the host's list. The others are copied, so that
      // adding listingId doesn't alter the stored ones.
      const promocodes = codesOf(context.world, listing)
        .filter(({ guestId }) => !guestId)
        .map((code) => ({ ...code, listingId: listing.id }));
      return { __typename: 'GetListingPromocodesResponse', promocodes };
    },

    canRedeemPromocode(_root, { input }: { input: Input }, context) {
      requireUser(context);
      const listing = findVisibleListing(context, Number(input.listingId));
      if (!listing) return { __typename: 'BaseError', message: 'Listing not found.' };
      // No answer means the code is unknown. A known code that can't be used comes back with a
      // reason, for example that it has expired.
      const answer = readPromoCode(input.promocodeName, listing, context);
      if (!answer) return { __typename: 'PromocodeNotFoundError', message: "We don't know this promo code." };
      // The reason decides everything: with one, canRedeem is false and the promo is withheld.
      // Without one, the guest gets a copy with the listing's id.
      const { promo, reason } = answer;
      return {
        __typename: 'CanRedeemPromocodeResponse',
        canRedeem: !reason,
        promoCode: reason ? null : { ...promo, listingId: listing.id },
        reason,
      };
    },
  },

  Mutation: {
    createListingPromocode: (_root, { input }: { input: CodeInput & { listingId: string } }, context) =>
      orBaseError(() => {
        // Ownership is settled first, so nothing is created for a listing of someone else.
        const listing = requireOwnListing(context, input.listingId);
        const result = createCode(context.world, listing, input, context.now());
        return { __typename: 'CreateListingPromocodeResponse', result };
      }),

    activateFeaturedPromoCode: (_root, { input }: { input: OfCode }, context) =>
      orBaseError(() => {
        const { listing, code } = findOwnCode(input, context);
        // A null text is passed on as undefined, so that null and a missing text are treated
        // alike.
        featureCode(context.world, listing, code, input.featureText ?? undefined, context.now());
        return { __typename: 'ActivateFeaturedPromoCodeResponse', result: { succeeded: true } };
      }),

    deactivateFeaturedPromoCode: (_root, { input }: { input: OfCode }, context) =>
      orBaseError(() => {
        // The comparison below is by identity, so findOwnCode has to return the stored object and
        // not a copy.
        const { listing, code } = findOwnCode(input, context);
        // Asked again, or for one that another has replaced, there is nothing left to do.
        if (listing.featuredPromo === code) unfeature(context.world, listing);
        return { __typename: 'DeactivateFeaturedPromoCodeResponse', result: { succeeded: true } };
      }),
  },

  Promocode: {
    expirationDate: ({ redeemBy }: Answered) => redeemBy,
    // Calls the clock when the field is resolved, so the same code can change its answer from one
    // query to the next.
    isExpired: (code: Answered, _args, { now }) => isExpired(code, now()),
    // Goes by the code alone, without the clock that isValid gets.
    isFeaturedPromo: (code: Answered) => canBeFeatured(code),
    isValid: (code: Answered, _args, { now }) => isValid(code, now()),
    maxRedemptionsReached: (code: Answered) => isSpent(code),
    redemptionCount: ({ timesRedeemed }: Answered) => timesRedeemed,
    redemptionRuleLimit: ({ usesPerGuest }: Answered) => usesPerGuest,
    name: ({ code }: Answered) => code,
    // Stored codes carry a percentage, so the type is fixed.
    discountType: () => 'percent',
    discountPercent: ({ percentOff }: Answered) => percentOff,
  },
};
