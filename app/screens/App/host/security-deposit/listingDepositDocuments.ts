import type {
  GetMyListingSecurityDepositQuery,
  GetMyListingSecurityDepositQueryVariables,
  SavePoolSecurityDepositMutation,
  SavePoolSecurityDepositMutationVariables,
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
      security_deposit_min_guests
      security_deposit_minor
      max_guests
    }
  }
`;

/** With the listing's id alone, it has no deposit any more. */
export const saveSecurityDeposit: TypedDocumentNode<
  SavePoolSecurityDepositMutation,
  SavePoolSecurityDepositMutationVariables
> = gql`
  mutation savePoolSecurityDeposit($data: PoolSecurityDepositInput!) {
    savePoolSecurityDeposit(data: $data) {
      succeeded
    }
  }
`;
