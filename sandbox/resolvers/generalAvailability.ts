import { orBaseError, type Resolvers, refuse, requireUser } from '../context';
import { type AvailabilityInput, saveAvailability } from '../general-availability/saveAvailability';
import { usualSeason } from '../general-availability/usualSeason';
import { findOwnListing } from '../onboarding/progress';

export const resolvers: Resolvers = {
  Query: {
    listingSeasonalAvailability(_root, { data }: { data: { listingId: number } }, { world, viewer }) {
      const listing = findOwnListing(world, viewer?.id, data.listingId);
      return listing && usualSeason(listing);
    },
  },

  Mutation: {
    setGeneralListingAvailability(_root, { input }: { input: AvailabilityInput }, context) {
      const { id } = requireUser(context);
      return orBaseError(() => {
        const listing = findOwnListing(context.world, id, input.listingId);
        if (!listing) refuse("We couldn't find this listing among yours.");
        else saveAvailability(listing, input, context.now());
        return { __typename: 'SetGeneralListingAvailabilityResponse', result: { succeeded: true } };
      });
    },
  },
};
