/*
 * Defines the mutation that sends a guest's question; its answer brings the ids of booking and
 * room, and the message itself.
 */
import type { BookingInquiryMutation, BookingInquiryMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const bookingInquiry: TypedDocumentNode<BookingInquiryMutation, BookingInquiryMutationVariables> = gql`
  mutation bookingInquiry($data: BookingInquiryInput!) {
    bookingInquiry(data: $data) {
      booking_id
      room_id
      message { id message }
    }
  }
`;
