import { type Resolvers, refuse } from '../context';
import { findOwnListing } from '../data/access';
import type { ListingType } from '../data/Listing';
import { describeSetting, describeSettings } from '../listing-settings/describeSettings';
import type { Category } from '../listing-settings/Setting';
import { type Answer, saveSettings } from '../listing-settings/saveSettings';

interface SettingsInput {
  listingId?: string | null;
  listingType?: ListingType | null;
  category?: Category | null;
}

interface ListingTypeInput {
  pool_id: number;
  listing_type: ListingType;
  custom_listing_type?: string | null;
}

const NOT_FOUND = { __typename: 'ListingNotFoundError', message: 'Listing not found.' };
const LONGEST_TYPE = 50;

export const resolvers: Resolvers = {
  Query: {
    listingProperties(_root, { input }: { input: SettingsInput }, context) {
      const category = input.category ?? undefined;
      if (input.listingId) {
        const listing = findOwnListing(context, input.listingId);
        return listing ? describeSettings(context.world, listing.type, category, listing) : NOT_FOUND;
      }
      return input.listingType ? describeSettings(context.world, input.listingType, category) : NOT_FOUND;
    },
  },

  Mutation: {
    updateListingProperties(_root, { input }: { input: { listingId: string; values: Answer[] } }, context) {
      const { world } = context;
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return NOT_FOUND;
      const saved = saveSettings(world, listing, input.values);
      return {
        __typename: 'UpdateListingPropertiesResponse',
        properties: saved.map((setting) => describeSetting(world, listing.type, setting, listing)),
      };
    },

    saveListingType(_root, { data }: { data: ListingTypeInput }, context) {
      const listing = findOwnListing(context, data.pool_id) ?? refuse('Listing not found.');
      const customType = data.custom_listing_type?.trim();
      if (customType && data.listing_type !== 'other') refuse('Only a custom space has a name of its own.');
      if (customType && customType.length > LONGEST_TYPE)
        refuse(`The name of your space can have ${LONGEST_TYPE} characters at most.`);
      listing.type = data.listing_type;
      listing.details.customType =
        data.listing_type === 'other' ? customType || listing.details.customType : undefined;
      return { status: 'POOL_DATA_SAVED', message: 'Saved.' };
    },
  },
};
