/*
 * Declares the mutation that sends one `AddPaymentSourceInput` and reads back a status, a message
 * and the payment sources, whose snake_case fields are renamed by aliases.
 */
import type { AddPaymentSourceMutation, AddPaymentSourceMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const addPaymentSource: TypedDocumentNode<
  AddPaymentSourceMutation,
  AddPaymentSourceMutationVariables
> = gql`
  mutation addPaymentSource($data: AddPaymentSourceInput!) {
    addPaymentSource(data: $data) {
      status
      message
      paymentSources: payment_sources {
        id
        brand
        last4
        type
        isDefault: is_default
        expirationDate: expiration_date
        postalCode: postal_code
      }
    }
  }
`;
