/*
 * Holds the typed mutation that sends a booking and selects what its answer brings back: a status,
 * a message, the booking and the secret for its payment.
 */
import type { BookPoolMutation, BookPoolMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * The secret is read as clientSecret, not under its field name in the schema.
 */
export const bookPool: TypedDocumentNode<BookPoolMutation, BookPoolMutationVariables> = gql`
  mutation bookPool($data: BookPoolInput!) {
    bookPool(data: $data) {
      status
      message
      booking_id
      clientSecret: payment_client_secret
      booking {
        id
        is_instant_book
        booking_invites_experiment
        booking_invites_exp_cap_amount
        booking_invites_exp_per_guest_amount
        expiration_limit
        has_experiences
        reservation_price_total
        security_deposit { amount_minor }
        user: userPublic { id }
        poolPrivate { id user { id } }
      }
    }
  }
`;
