import type { GetListingTypeQuery, GetListingTypeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { useHostAnalyticsStore } from './hostAnalyticsStore';
import { useListingStore } from './listingStore';

/**
 * What kind of space one of the host's listings is, for the words of screens that load no listing. Known at once for
 * the selected one. The server is asked only where a link has led to another.
 */
export function useListingType(listingId: string | number | null | undefined) {
  const id = `${listingId ?? ''}`;
  const promoted = useHostAnalyticsStore(({ selectedListing }) => selectedListing);
  const managed = useListingStore(({ selectedListing }) => selectedListing);
  const selected = [promoted, managed].find((listing) => listing?.id === id);
  const { data } = useQuery(getListingType, {
    variables: { id: Number(id) },
    skip: !id || !!selected,
    context: ownErrors.context,
  });
  return readListingType(selected ?? data?.myPool);
}

const getListingType: TypedDocumentNode<GetListingTypeQuery, GetListingTypeQueryVariables> = gql`
  query getListingType($id: Int!) {
    myPool(id: $id) {
      id
      listingType { id name }
    }
  }
`;
