import type {
  SelectRefundOptionMutation,
  SelectRefundOptionMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How a guest whose host has cancelled is paid back. */
export const selectRefundOption: TypedDocumentNode<
  SelectRefundOptionMutation,
  SelectRefundOptionMutationVariables
> = gql`
  mutation selectRefundOption($data: SelectHostCancellationCompensationInput!) {
    selectRefundOption: selectHostCancellationCompensation(data: $data) {
      status
      message
    }
  }
`;
