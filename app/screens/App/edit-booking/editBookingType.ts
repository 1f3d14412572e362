import type { EditBookingTypeQuery, EditBookingTypeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Whether the other side has to agree to a change. */
export const editBookingType: TypedDocumentNode<EditBookingTypeQuery, EditBookingTypeQueryVariables> = gql`
  query editBookingType($data: EditBookingInput!) {
    editBookingRequiresApproval(data: $data)
  }
`;
