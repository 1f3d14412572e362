import { useState } from 'react';
import type { GetListingBasicsQuery, GetListingBasicsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { useHostAnalyticsStore } from './hostAnalyticsStore';
import { useListingStore } from './listingStore';

/**
 * What screens that load no listing must know of one of the host's: its kind for their words, its country for their
 * sums. Known at once for the selected one. The server is asked only where a link has led to another.
 */
export function useListingBasics(listingId: string | number | null | undefined) {
  const id = `${listingId ?? ''}`;
  const promoted = useHostAnalyticsStore(({ selectedListing }) => selectedListing);
  const managed = useListingStore(({ selectedListing }) => selectedListing);
  const selected = [promoted, managed].find((listing) => listing?.id === id);
  // Stays known while the host selects another one on top.
  const [last, setLast] = useState(selected);
  if (selected && selected !== last) setLast(selected);
  const known = last?.id === id ? last : undefined;
  const { data, loading, reload } = useQuery(getListingBasics, {
    variables: { id: Number(id) },
    skip: !id || !!known,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const listing = known ?? data?.myPool;
  return {
    listingType: readListingType(listing),
    /** Until it is known, a sum would be in the phone's money. */
    countryCode: listing?.country_code,
    hasFailed: !listing && !loading,
    retry: reload,
  };
}

const getListingBasics: TypedDocumentNode<GetListingBasicsQuery, GetListingBasicsQueryVariables> = gql`
  query getListingBasics($id: Int!) {
    myPool(id: $id) {
      id
      country_code
      listingType { id name }
    }
  }
`;
