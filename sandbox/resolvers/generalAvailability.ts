/*
 * Shows the season of a host's own listing and saves its general availability. Both resolvers
 * begin with findOwnListing, but only the mutation refuses when it finds nothing; the query passes
 * the empty result on.
 */
import { orBaseError, type Resolvers, refuse } from '../context';
import { findOwnListing } from '../data/access';
import { type AvailabilityInput, saveAvailability } from '../general-availability/saveAvailability';
import { describeSeason } from '../general-availability/season';
import { tellingMembers } from '../passes/tellingMembers';

export const resolvers: Resolvers = {
  Query: {
    listingSeasonalAvailability(_root, { data }: { data: { listingId: number } }, context) {
      const listing = findOwnListing(context, data.listingId);
      return listing && describeSeason(listing);
    },
  },

  Mutation: {
    setGeneralListingAvailability(_root, { input }: { input: AvailabilityInput }, context) {
      const listing = findOwnListing(context, input.listingId);
      // The refusal and the save both run inside this callback, so orBaseError handles either
      // failure.
      return orBaseError(() => {
        if (!listing) refuse("We couldn't find this listing among yours.");
        else tellingMembers(listing, context, () => saveAvailability(listing, input, context.now()));
        return { __typename: 'SetGeneralListingAvailabilityResponse', result: { succeeded: true } };
      });
    },
  },
};
