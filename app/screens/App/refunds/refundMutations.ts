import type {
  FullRefundMutation,
  FullRefundMutationVariables,
  SubmitRefundRequestMutation,
  SubmitRefundRequestMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** A guest asks the host for money back. */
export const submitRefundRequest: TypedDocumentNode<
  SubmitRefundRequestMutation,
  SubmitRefundRequestMutationVariables
> = gql`
  mutation submitRefundRequest($data: RequestRefundInput!) {
    requestRefund(data: $data) { succeeded message }
  }
`;

/** A host gives everything back. */
export const fullRefund: TypedDocumentNode<FullRefundMutation, FullRefundMutationVariables> = gql`
  mutation fullRefund($data: FullRefundInput!) {
    fullRefund(data: $data) { succeeded message refund_amount }
  }
`;
