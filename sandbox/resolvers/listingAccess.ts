import { orRefusal, type Resolvers, refuse } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import { noteAnswers } from '../data/answers';
import type { Listing } from '../data/Listing';
import { houseRules } from '../data/tables/policies';
import { describeRules } from '../listing-access/describeRules';
import { type AccessInput, saveAccess } from '../listing-access/saveAccess';

type RulesInput = {
  listing_id: number;
  rules: ({ id: string; is_allowed: boolean } | null)[];
  additional_rules_text?: string | null;
};

const LONGEST_TEXT = 2000;

export const resolvers: Resolvers = {
  Mutation: {
    saveListingAccessInstruction: (_root, { data }: { data: AccessInput }, context) =>
      orRefusal('POOL_DATA_NOT_SAVED', () => {
        saveAccess(requireOwnListing(context, data.pool_id), data, context);
        return { status: 'POOL_DATA_SAVED' };
      }),

    updateListingRules(_root, { listing_id, rules, additional_rules_text: text }: RulesInput, context) {
      const listing = findOwnListing(context, listing_id);
      if (!listing) return null;
      if (text && text.length > LONGEST_TEXT) refuse('Please keep your rules shorter.');
      for (const change of rules) {
        const rule = houseRules.find(({ id }) => `${id}` === change?.id);
        if (rule && change) listing.rules.allows[rule.slug] = change.is_allowed;
      }
      if (typeof text === 'string') listing.rules.additional = text.trim() || null;
      noteAnswers(context.world, listing, ['v2_allowed_activities']);
      return { rules: describeRules(listing), additional_rules_text: listing.rules.additional };
    },
  },

  MyPool: {
    entry_method: ({ arrival }: Listing) => arrival.entryMethod,
    host_interaction_setting: ({ arrival }: Listing) => arrival.greeting,
    share_access_timing: ({ arrival }: Listing) => arrival.toldWhen,
  },
};
