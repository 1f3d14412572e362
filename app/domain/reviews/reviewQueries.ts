/*
 * Holds the GraphQL fragments and queries for reading reviews, and the types that screens use for
 * them. A base fragment has what all reviews from the two paged queries share, and the guest
 * fragment adds what belongs to a stay. The listing query uses the larger one, the user query only
 * the base. The types are derived from the generated query types, so they follow a change of the
 * fields once those are generated again.
 */
import type {
  GuestReviewFragment,
  HostReviewFragment,
  ListingReviewsPaginatedQuery,
  ListingReviewsPaginatedQueryVariables,
  UserReviewsPaginatedQuery,
  UserReviewsPaginatedQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { basicUserFragment } from '@/core/graphql/userFragments';

/** What both kinds of review have. */
export type UserReview = UserReviewsPaginatedQuery['userReviewsPaginated']['data'][number];

/** A review of a person knows nothing of a visit. */
export type AnyReview = UserReview & Partial<Omit<GuestReviewFragment, keyof UserReview>>;

/** The listing that reviews are of, as it comes with them. */
export type ReviewedListing = NonNullable<ListingReviewsPaginatedQuery['poolPublic']>;

/** Where reviews are read: on the listing's page, or by its host. */
export type ReviewsMode = 'pdp' | 'host-analytics';

/**
 * The server's `commenter` is renamed to `commentedBy`, and the cards read it under that name.
 */
const reviewFragment = gql`
  fragment Review on Review {
    id
    comment
    rating
    created_at
    commentedBy: commenter {
      id
      formatted_name
      img_url
      is_pro_host
    }
  }
`;

/**
 * A fragment that spreads another has to bring its definition along, hence the insertion at the
 * end. Fields added here are optional in `AnyReview`, so a card must cope without them.
 */
export const guestReviewFragment: TypedDocumentNode<GuestReviewFragment> = gql`
  fragment GuestReview on Review {
    ...Review
    is_repeated_guest
    booking_id
    host_response
    host_responded_at
    is_beta_guest
    bookingReasonChoice {
      id
      label
      icon
    }
  }
  ${reviewFragment}
`;

/** What a host wrote of a guest. */
export const hostReviewFragment: TypedDocumentNode<HostReviewFragment> = gql`
  fragment HostReview on ReviewByHost {
    comment
    commenter {
      firstname
      formatted_name
      img_url
      is_pro_host
      is_verified
    }
    created_at
    id
    rating
  }
`;

/**
 * One answer brings a page of reviews together with their listing, and `$id` serves both. Of the
 * paginator, `currentPage` gives the number of the next page, `hasMorePages` tells whether there
 * is one, and `total` is the count shown.
 */
export const listingReviewsPaginatedQuery: TypedDocumentNode<
  ListingReviewsPaginatedQuery,
  ListingReviewsPaginatedQueryVariables
> = gql`
  query listingReviewsPaginated($id: Int!, $first: Int!, $page: Int, $applyOrdering: Boolean) {
    poolPublic(id: $id) {
      id
      title
      reviewsCount
      rating
      user {
        ...BasicUser
      }
      time_zone
    }
    poolReviewsPaginated(pool_id: $id, first: $first, page: $page, apply_ordering: $applyOrdering) {
      data {
        ...GuestReview
      }
      paginatorInfo { count currentPage firstItem hasMorePages lastItem lastPage perPage total }
    }
  }
  ${basicUserFragment}
  ${guestReviewFragment}
`;

/**
 * Has no ordering argument and asks for no fields of a stay, so repeat guest, invitation and
 * host's answer are undefined in its rows.
 */
export const userReviewsPaginatedQuery: TypedDocumentNode<
  UserReviewsPaginatedQuery,
  UserReviewsPaginatedQueryVariables
> = gql`
  query userReviewsPaginated($user_id: Int!, $first: Int!, $page: Int) {
    userReviewsPaginated(user_id: $user_id, first: $first, page: $page) {
      data {
        ...Review
      }
      paginatorInfo { count currentPage firstItem hasMorePages lastItem lastPage perPage total }
    }
  }
  ${reviewFragment}
`;
