import { useState } from 'react';
import { type FetchPolicy, useQuery } from '@/core/graphql/hooks';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { isListingLive, isManagebleUnder } from '@/domain/listings/ListingStatus';
import { myPools } from './hostListingDocuments';

type Options = {
  /** While false, only `refetch` asks for anything. */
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
  const [isAskedFor, setIsAskedFor] = useState(false);
  const called = fetchImmediately || isAskedFor;
  const { data, previousData, loading, error, refetch } = useQuery(myPools, {
    skip: !called,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });

  // What was loaded stays when it cannot be renewed.
  const answer = data ?? previousData;
  const listings = answer?.myPoolsQuery ?? [];
  return {
    loading,
    /** Whether the lists are known. Before that, they are empty. */
    hasLoaded: !!answer,
    data: filterActiveOnly ? listings.filter(isListingLive) : listings,
    inactive: listings.filter((listing) => !isListingLive(listing)),
    manageable: listings.filter(isManagebleUnder(onboardingV2)),
    error,
    /** Never rejects: a failure is in `error`. */
    refetch: async () => {
      if (called) await refetch().catch(() => undefined);
      else setIsAskedFor(true);
    },
    called,
  };
}
