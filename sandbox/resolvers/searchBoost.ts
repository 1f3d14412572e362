/*
 * Lets a host read the state of a listing's boost and start it. Both operations first pass through
 * `requireOwnListing`, then take the status from the same `boostStatus` check at the context's
 * time, so what the query shows as available is what the mutation accepts.
 */
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import { speakOf } from '../data/speakOf';
import { utcText } from '../data/time';
import { boost, boostedAt, boostPreReqs, boostStatus } from '../hosting/searchBoosts';

type OfListing = { listing_id: number };

export const resolvers: Resolvers = {
  Query: {
    searchBoost(_root, { listing_id }: OfListing, context) {
      const { world } = context;
      const listing = requireOwnListing(context, listing_id);
      // Fills placeholders such as `{space}` to suit the listing's type, so a court's host reads
      // "Open your court for bookings".
      const speak = (text: string) => speakOf(listing.type, text);
      const usedAt = boostedAt(world, listing);
      const status = boostStatus(world, listing, context.now());
      const preReqs = boostPreReqs(world, listing);
      const [next, ...later] = preReqs.filter(({ completed }) => !completed);
      // A single missing step is named. For several, the host is told to complete the space.
      const step = later.length === 0 ? next?.name : 'Complete your {space}';
      // With no step missing, `step` is undefined and this general wish takes over. The text uses
      // it only when the boost is not available, for example while one is running.
      const wish = step ?? 'Open your {space} for bookings';
      return {
        status,
        preReqs: {
          userFacingDescription: speak(
            status === 'available'
              ? 'Appear higher in the search for two weeks'
              : `${wish}, and appear higher in the search for two weeks`,
          ),
          items: preReqs.map(({ name, description, completed }) => ({
            name: speak(name),
            description: speak(description),
            completed,
          })),
        },
        usedAt: usedAt && utcText(usedAt),
      };
    },
  },

  Mutation: {
    useSearchBoost(_root, { listing_id }: OfListing, context) {
      const listing = requireOwnListing(context, listing_id);
      // The status is checked before boosting, so a repeated call changes nothing and answers with
      // `success: false`, not an error.
      const success = boostStatus(context.world, listing, context.now()) === 'available';
      if (success) boost(context.world, listing, context.now());
      return { success, status: success ? 'Your boost has begun' : 'This listing has no boost to use' };
    },
  },
};
