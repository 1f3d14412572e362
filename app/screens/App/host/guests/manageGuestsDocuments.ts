/*
 * Holds the typed queries for a host's guests: the list that comes in pages, and the details of
 * one guest.
 */
import type {
  GetManageGuestQuery,
  GetManageGuestQueryVariables,
  GetManageGuestsQuery,
  GetManageGuestsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * One entry of the list, taken from the query's own type so that it follows the fields selected
 * there.
 */
export type GuestRow = GetManageGuestsQuery['manageGuests']['data'][number];

/**
 * useGuestPages joins pages by `user.id` and goes on while `hasMoreItems` is true, so both must
 * stay selected.
 */
export const getManageGuests: TypedDocumentNode<GetManageGuestsQuery, GetManageGuestsQueryVariables> = gql`
  query getManageGuests($input: ManageGuestsInput!) {
    manageGuests(input: $input) {
      data {
        bookingCount
        isFavorite
        lastVisit
        totalSpent
        passType
        passHolderLabel
        user { id firstname img_url }
      }
      paginatorInfo { count offset hasMoreItems total }
    }
  }
`;

/**
 * The reviews' fields are those that toPanelReview reads, `reason` and `reasonIcon` among them.
 */
export const getManageGuest: TypedDocumentNode<GetManageGuestQuery, GetManageGuestQueryVariables> = gql`
  query getManageGuest($input: GuestInput!) {
    guestDetails(input: $input) {
      isFavorite
      note
      recentReviews { id comment rating name profileImage reason reasonIcon relativeTime }
      stats { label value }
      user { id firstname img_url description }
    }
  }
`;
