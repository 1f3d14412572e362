import type {
  GetMyListingSecurityDepositQuery,
  GetMyListingSecurityDepositQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type DepositListing = NonNullable<GetMyListingSecurityDepositQuery['poolPublic']>;

/** The amount is in cents. There is a deposit where the number of guests is above 0. */
export const getMyListingSecurityDeposit: TypedDocumentNode<
  GetMyListingSecurityDepositQuery,
  GetMyListingSecurityDepositQueryVariables
> = gql`
  query getMyListingSecurityDeposit($id: Int!) {
    poolPublic(id: $id) {
      id
      country_code
      security_deposit_min_guests
      security_deposit_minor
      max_guests
    }
  }
`;
