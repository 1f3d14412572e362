/*
 * Declares the mutation that buys a pass. Its answer is one of three types, told apart by
 * `__typename` in `readAnswer`: a payment still to be confirmed, a pass, or an error with a
 * message.
 */
import type { PurchasePassMutation, PurchasePassMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { guestPassFragment } from '@/domain/passes/passFragments';

/**
 * The fragment has to be appended, since both pass selections spread it.
 */
export const purchasePassMutation: TypedDocumentNode<PurchasePassMutation, PurchasePassMutationVariables> =
  gql`
  mutation purchasePass($input: PurchasePassInput!) {
    purchasePass(input: $input) {
      ... on PaymentIntentOutput {
        clientSecret
        guestPass { ...GuestPass }
      }
      ... on GuestPass { ...GuestPass }
      ... on PurchasePassError { message }
    }
  }
  ${guestPassFragment}
`;
