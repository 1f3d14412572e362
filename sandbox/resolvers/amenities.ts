/*
 * Lists the extras a host may offer, saves their choice as amenities or services, and shows a
 * listing's services. Both saves turn the input into the same kind of wish and leave the storing
 * to `saveAmenities`, once the listing has proved to be the host's own. They differ in how a
 * refusal gets out: one lets it through as an error, the other puts it into its answer.
 */
import { saveAmenities } from '../amenities/saveAmenities';
import { orRefusal, type Resolvers, requireUser } from '../context';
import { requireOwnListing } from '../data/access';
import { isHostService, type Listing, type ListingAmenity } from '../data/Listing';
import { amenities } from '../data/tables/amenities';
import { usualAmenities } from '../listing-settings/tags';
import type { Nullable } from '../search/Visit';

type Wish = { price_amount: number } & Nullable<{
  id: number;
  amenity_id: number;
  title: string;
  description: string;
  price_type: ListingAmenity['priceType'];
}>;
type Saving<Input> = { pool_id: number; data: Input[] };

const readWish = ({ price_amount, price_type, amenity_id, ...wish }: Wish) => ({
  id: wish.id,
  title: wish.title,
  description: wish.description,
  amenityId: amenity_id,
  price: price_amount,
  priceType: price_type,
});

export const resolvers: Resolvers = {
  Query: {
    premiumAmenities(_root, { listingId }: { listingId: string }, context) {
      const listing = requireOwnListing(context, listingId);
      const offered = listing.amenities.map(({ amenity }) => amenity.id);
      const usual = new Set<string>(usualAmenities(listing.type));
      // Filtering the table keeps its order and names nothing twice. What the listing offers
      // already stays in, even if it is unusual for its type.
      return Object.entries(amenities)
        .filter(([key, { amenity }]) => usual.has(key) || offered.includes(amenity.id))
        .map(([, { amenity }]) => amenity);
    },
  },

  Mutation: {
    saveListingPremiumAmenities(_root, { data, pool_id }: Saving<Wish & { enable: boolean }>, context) {
      const wishes = data.map((wish) => ({ ...readWish(wish), enabled: wish.enable }));
      const saved = saveAmenities(context.world, requireOwnListing(context, pool_id), wishes);
      return { status: 'success', pool_premium_amenity: saved };
    },

    saveListingHostServices(
      _root,
      { data, pool_id }: Saving<Wish & { advance_notice: number; is_service_enabled: boolean }>,
      context,
    ) {
      // Stands outside `orRefusal`, so somebody who is not signed in is refused with an error and
      // not through the answer's status.
      requireUser(context);
      const wishes = data.map((wish) => ({
        ...readWish(wish),
        enabled: wish.is_service_enabled,
        noticeHours: wish.advance_notice,
        isService: true,
      }));
      // The empty list comes first so that a successful save replaces it.
      return {
        pool_premium_amenity: [],
        ...orRefusal('error', () => ({
          status: 'success',
          pool_premium_amenity: saveAmenities(context.world, requireOwnListing(context, pool_id), wishes),
        })),
      };
    },
  },

  PoolPublic: {
    enabled_host_services(
      { hostId, amenities }: Listing,
      { include_disabled }: { include_disabled?: boolean | null },
      { viewer },
    ) {
      // Asking for disabled offers works for the listing's own host. Anybody else still gets just
      // the enabled ones.
      const hasAll = include_disabled && viewer?.id === hostId;
      return amenities.filter((offer) => isHostService(offer) && (hasAll || offer.enabled));
    },
  },
};
