import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { useQuery } from '@/core/graphql/hooks';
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
  const { adults = 1, children = 0, infants = 0, pets = 0 } = config;

  const summary = useQuery(passesForListing, {
    variables: passesForListingVariables(id ?? 0),
    fetchPolicy: 'network-only',
    skip: skip || !id,
  });
  const forParty = useQuery(passesForListingWithV2AvailablePasses, {
    variables: passesForListingVariablesV2(id ?? 0, adults + children + infants + pets),
    fetchPolicy: 'network-only',
    skip: skip || !id || !isOn,
  });

  return {
    availablePasses: availableListingPassesFromQuery(summary.data),
    availablePassesV2: isOn ? availableListingPassesFromQueryV2(forParty.data ?? forParty.previousData) : undefined,
    guestPass: guestPassFromListingPassesQuery(forParty.data ?? summary.data),
    loadingPasses: summary.loading || (isOn && forParty.loading),
  };
}
