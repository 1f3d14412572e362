/*
 * Defines the query behind the conversation list and derives the row's type from its answer. Each
 * item joins the latest message, the other participant and the booking between the two.
 */
import type {
  BookingChatFragment,
  ConversationListQuery,
  ConversationListQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { messageEntityFragment, participantFragment } from '@/screens/App/messages/records/messageEntity';

/** The booking between the two people, in the list's own words. */
export type BookingChat = BookingChatFragment;

type Answer = ConversationListQuery['conversationList'];
/**
 * The answer is a union, and only this member carries the items; Extract picks it by its
 * __typename, and [number] takes the type of one element.
 */
export type ConversationListItem = Extract<
  Answer,
  { __typename: 'ConversationListResponse' }
>['conversationListItems'][number];

const bookingChatFragment: TypedDocumentNode<BookingChatFragment> = gql`
  fragment BookingChat on ConversationListItemBooking {
    bookingId
    guestId
    hostId
    status
    startDateUtc
    localStartDate
    listingTimeZone
    canGuestReview
    canHostReview
  }
`;

/**
 * An answer of another type matches no inline fragment and brings no items. The fragments are
 * appended because each spread needs its definition in the same document.
 */
export const conversationListQuery: TypedDocumentNode<ConversationListQuery, ConversationListQueryVariables> =
  gql`
    query conversationList($input: ConversationListInput!) {
      conversationList(input: $input) {
        ... on ConversationListResponse {
          conversationListItems {
            message { ...MessageEntity }
            participant { ...UserEntity }
            bookingForChat { ...BookingChat }
          }
        }
      }
    }
    ${messageEntityFragment}
    ${participantFragment}
    ${bookingChatFragment}
  `;
