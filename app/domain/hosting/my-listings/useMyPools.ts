import { useEffect, useEffectEvent } from 'react';
import { type FetchPolicy, useLazyQuery } from '@/core/graphql/hooks';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { myPools } from '@/domain/hosting/hostListingDocuments';
import { isListingLive, isManagebleUnder } from '@/domain/listings/ListingStatus';

type Options = {
  /** While false, nothing is asked for. */
  fetchImmediately?: boolean;
  /** Narrows `data` alone. */
  filterActiveOnly?: boolean;
  fetchPolicy?: FetchPolicy;
};

/** The signed-in host's listings. */
export function useMyPools({
  fetchImmediately = true,
  filterActiveOnly = false,
  fetchPolicy = 'no-cache',
}: Options = {}) {
  const onboardingV2 = useOnboardingV2();
  const [run, { data, previousData, loading, called, error }] = useLazyQuery(myPools, {
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  const begin = useEffectEvent(() => void run());
  useEffect(() => {
    if (fetchImmediately) begin();
  }, [fetchImmediately]);

  // What was loaded stays when it cannot be renewed.
  const listings = (data ?? previousData)?.myPoolsQuery ?? [];
  return {
    /** Also before the first request has left. */
    loading: loading || (fetchImmediately && !called),
    data: filterActiveOnly ? listings.filter(isListingLive) : listings,
    inactive: listings.filter((listing) => !isListingLive(listing)),
    manageable: listings.filter(isManagebleUnder(onboardingV2)),
    error,
    /** Never rejects: a failure is in `error`. */
    refetch: async () => {
      await run();
    },
    called,
  };
}
