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
  const { data } = useQuery(getListingBasics, {
    variables: { id: Number(id) },
    skip: !id || !!selected,
    context: ownErrors.context,
  });
  const listing = selected ?? data?.myPool;
  return { listingType: readListingType(listing), countryCode: listing?.country_code };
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
