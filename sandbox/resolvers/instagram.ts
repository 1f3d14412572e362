/*
 * Links a listing to an Instagram username and serves pictures for it. The link is an entry in
 * what `instagramNamesOf` returns, keyed by listing id: connecting sets it, deleting removes it,
 * and the remaining fields read it. The photos depend on the link being there, not on the name.
 */
import { randomUUID } from 'node:crypto';
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import type { Listing } from '../data/Listing';
import { utcText } from '../data/time';
import { instagramNamesOf, redeemConsent } from '../instagram/instagramAccounts';
import { listingPicturePath } from '../pictures/urls';

const SHOWN_PHOTOS = 6;
/**
 * Added to each index, so the six pictures are numbers 10 to 15.
 */
const OWN_PHOTOS = 10;

type OfListing = { listing_id: number };
type ConnectInput = OfListing & { access_code: string; redirect_uri: string };

export const resolvers: Resolvers = {
  Mutation: {
    connectInstagramAccount(_root, { listing_id, access_code, redirect_uri }: ConnectInput, context) {
      const { id } = requireOwnListing(context, listing_id);
      // Ownership is settled before the code is redeemed, and a redemption that throws leaves any
      // earlier link in place.
      const username = redeemConsent(context.world, access_code, redirect_uri, context.now());
      instagramNamesOf(context.world).set(id, username);
      return true;
    },

    deleteInstagramConnection(_root, { listing_id }: OfListing, context) {
      // Deleting a link that was never made still gets a confirmation.
      instagramNamesOf(context.world).delete(requireOwnListing(context, listing_id).id);
      return { confirmation_code: randomUUID(), deleted_at: utcText(context.now()) };
    },
  },

  MyPool: {
    has_instagram_connection: ({ id }: Listing, _args, { world }) => instagramNamesOf(world).has(id),
    instagram_username: ({ id }: Listing, _args, { world }) => instagramNamesOf(world).get(id),
  },

  PoolPublic: {
    instagram_photos({ id, type }: Listing, _args, { world, origin }) {
      if (!instagramNamesOf(world).has(id)) return [];
      // The same place, at other hours than on the listing's own photos.
      return Array.from({ length: SHOWN_PHOTOS }, (_, index) => ({
        id: `${id}-${index}`,
        url: origin + listingPicturePath(type, id, OWN_PHOTOS + index),
      }));
    },
  },
};
