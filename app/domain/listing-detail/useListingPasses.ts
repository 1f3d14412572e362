/*
 * Runs two queries about a listing's passes and merges them into one result: a summary, and one
 * for the number of guests in the booking config, which waits for the feature flag. One reader
 * shapes both what is rendered and what a reload resolves to, so the two have the same form.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import {
  availableListingPassesFromQuery,
  availableListingPassesFromQueryV2,
  guestPassFromListingPassesQuery,
  passesForListing,
  passesForListingVariables,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';

/** What the host sells by the month, and what the guest holds of it. */
export function useListingPasses(id: number | undefined, config: BookingConfig, skip: boolean) {
  const { getFeatureFlag } = useFeatureFlags();
  const isOn = getFeatureFlag(FeatureFlags.POOL_PASSES_GUEST);

  // The 0 only fills the variable: without an id the query is skipped.
  const summary = useQuery(passesForListing, {
    variables: passesForListingVariables(id ?? 0),
    fetchPolicy: 'network-only',
    skip: skip || !id,
    context: ownErrors.context,
  });
  const forParty = useQuery(passesForListingWithV2AvailablePasses, {
    variables: passesForListingVariablesV2(id ?? 0, sumGuests(config)),
    fetchPolicy: 'network-only',
    skip: skip || !id || !isOn,
    context: ownErrors.context,
  });

  // A new party size leaves the second query without data for a while, so its former passes stay
  // on view until the answer comes.
  const read = (all: typeof summary.data, ofParty: typeof forParty.data) => ({
    availablePasses: availableListingPassesFromQuery(all),
    availablePassesV2: isOn ? availableListingPassesFromQueryV2(ofParty ?? forParty.previousData) : undefined,
    guestPass: guestPassFromListingPassesQuery(ofParty ?? all),
  });

  return {
    ...read(summary.data, forParty.data),
    loadingPasses: summary.loading || (isOn && forParty.loading),
    async reloadPasses() {
      // The answers are read from the refetches themselves, because summary and forParty in this
      // closure still hold what the render saw.
      const [all, ofParty] = await Promise.all([summary.refetch(), isOn ? forParty.refetch() : undefined]);
      return read(all.data, ofParty?.data);
    },
  };
}
