/*
 * Lets a host set the offer for guests who leave the checkout, and write to the fans of a listing.
 * Each request first checks that the listing is the viewer's own, then leaves the rules to the
 * marketing functions. Reading and updating the settings share `describeSettings`, so both answer
 * in the same shape.
 */
import { orRefusal, type Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import type { World } from '../data/World';
import { cartOffersOf, saveCartOffer } from '../marketing/abandonedCarts';
import { type AnnouncementInput, announceToFans } from '../marketing/announceToFans';

interface Settings {
  listingId: string;
  promoCodeAmountOff: number;
  promoCodeDaysExpiresIn: number;
  message: string;
  isActive: boolean;
}

function describeSettings(world: World, listingId: number) {
  const offer = cartOffersOf(world).get(listingId);
  // A listing without an offer gives `settings` undefined. The type is fixed because an offer
  // holds nothing but a percentage.
  return {
    settings: offer && {
      listingId,
      promoCodeAmountOff: offer.percentOff,
      promoCodeAmountOffType: 'Percent',
      promoCodeDaysExpiresIn: offer.days,
      message: offer.message,
      isActive: offer.isActive,
    },
  };
}

export const resolvers: Resolvers = {
  Query: {
    listingAbandonedCartSettings: (_root, { listingId }: { listingId: string }, context) =>
      describeSettings(context.world, requireOwnListing(context, listingId).id),
  },

  Mutation: {
    updateListingAbandonedCartSettings(_root, { input }: { input: Settings }, context) {
      const listing = requireOwnListing(context, input.listingId);
      const offer = {
        percentOff: input.promoCodeAmountOff,
        days: input.promoCodeDaysExpiresIn,
        message: input.message.trim(),
        isActive: input.isActive,
      };
      // Saved first and then read back, so the answer shows what is stored rather than what was
      // sent.
      saveCartOffer(context.world, listing, offer, context.now());
      return describeSettings(context.world, listing.id);
    },

    // Refusals come back with this status and the reason as the message, so the app can show them
    // beside the form.
    sendGroupMessage: (_root, { data }: { data: AnnouncementInput & { pool_id: string } }, context) =>
      orRefusal('SEND_GROUP_MESSAGE_ERROR', () => {
        announceToFans(context.world, requireOwnListing(context, data.pool_id), data, context.now());
        return { status: 'GROUP_MESSAGE_SENT' };
      }),
  },
};
