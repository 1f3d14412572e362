import type { GetActivePartnershipsQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { isActivePartnership, type Partnership } from './Partnership';
import { getActivePartnerships } from './partnershipDocuments';
import { usePartnershipStore } from './partnershipStore';

const programmesIn = (answer: GetActivePartnershipsQuery): Partnership[] =>
  answer.getActivePartnerships?.filter(isActivePartnership) ?? [];

/** The running programmes. Any number of callers share one request, and none while the store is fresh. */
export function useActivePartnerships(skip = false, listingTypeId?: number) {
  const isValid = usePartnershipStore((state) => state.isValid());
  const stored = usePartnershipStore((state) => state.activePartnerships);

  const { data, loading } = useQuery(getActivePartnerships, {
    fetchPolicy: 'cache-and-network',
    skip: skip || isValid,
    notifyOnNetworkStatusChange: true,
    // Nobody asked for a promotion, so nobody is told that it failed.
    context: { skipGenericErrorHandler: true },
    // Not the cached answer: storing it would skip the query before the server has spoken.
    onCompleted: (answer) => usePartnershipStore.getState().setActivePartnerships(programmesIn(answer)),
  });

  const partnerships = data ? programmesIn(data) : stored;
  const partnershipForListingTypeId = partnerships.find((each) => each.listingTypeId === listingTypeId);
  return { partnerships, loading, partnershipForListingTypeId };
}
