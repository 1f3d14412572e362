import { ListingType } from '@/core/enums/listing';
import type { CustomTypeNameQuery, CustomTypeNameQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';

type Listing = {
  id: string;
  listingType?: { name: ListingType } | null;
  /** Undefined where it has not been asked for. */
  custom_listing_type?: string | null;
};

/** What its host calls a custom space. The listing of an earlier booking doesn't say, so it is asked for. */
export function useCustomTypeName({ id, listingType, custom_listing_type: known }: Listing) {
  const { data } = useQuery(customTypeName, {
    variables: { id: Number(id) },
    skip: known !== undefined || listingType?.name !== ListingType.other,
    context: ownErrors.context,
  });
  return known ?? data?.poolPublic?.custom_listing_type;
}

const customTypeName: TypedDocumentNode<CustomTypeNameQuery, CustomTypeNameQueryVariables> = gql`
  query customTypeName($id: Int!) {
    poolPublic(id: $id) {
      id
      custom_listing_type
    }
  }
`;
