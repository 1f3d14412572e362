/*
 * Lists the cancellation policies and lets a host change a listing's policy or its stealth mode.
 * Both mutations settle ownership before they write; stealth mode is set on the record directly,
 * while a policy goes through changePolicy.
 */
import { changePolicy } from '../booking/changePolicy';
import { orRefusal, type Resolvers, refuse } from '../context';
import { findOwnershipProblem, requireOwnListing } from '../data/access';
import type { CancellationPolicy } from '../data/Listing';
import { cancellationPolicies, notChill } from '../data/tables/policies';

type StealthInput = { listingId: string; stealthMode: boolean };
type PolicyInput = { pool_id: string; pool_cancellation_id: string };

export const resolvers: Resolvers = {
  Query: {
    cancellationPolicies: () => [...Object.values(cancellationPolicies), notChill],
  },

  Mutation: {
    // The reason is for the company's own eyes, so it is left unread.
    setListingStealthMode(_root, { listingId, stealthMode }: StealthInput, context) {
      // The problem is returned as the answer itself, so requireOwnListing below runs after
      // ownership has been established.
      const problem = findOwnershipProblem(context, listingId);
      if (problem) return problem;
      requireOwnListing(context, listingId).stealth = stealthMode;
      return { __typename: 'MutationResult', succeeded: true };
    },

    savePoolCancellationPolicy: (_root, { data }: { data: PolicyInput }, context) =>
      orRefusal('POOL_DATA_NOT_SAVED', () => {
        const listing = requireOwnListing(context, data.pool_id);
        // The listing's present policy is added to the choices, so a host can save it again even
        // when it has left the table.
        const offered = [...Object.values(cancellationPolicies), listing.cancellationPolicy];
        const policy =
          offered.find(({ id }) => id === Number(data.pool_cancellation_id)) ??
          refuse('This policy is no longer on offer.');
        changePolicy(context.world, listing, policy);
        return { status: 'POOL_DATA_SAVED' };
      }),
  },

  CancellationPolicy: {
    // A policy without the flag counts as active.
    active: ({ isRetired = false }: CancellationPolicy) => !isRetired,
  },
};
