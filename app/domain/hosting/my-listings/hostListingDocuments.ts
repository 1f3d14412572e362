/*
 * Holds the GraphQL operations for reading a host's listings and for choosing one of them. The
 * reads of `myPoolsQuery` differ in how much they ask for, from the whole shared fragment down to
 * an id and a status.
 */
import type {
  MyActivePoolsQuery,
  MyActivePoolsQueryVariables,
  MyActivePoolsWithImagesQuery,
  MyActivePoolsWithImagesQueryVariables,
  MyCalendarListingsQuery,
  MyCalendarListingsQueryVariables,
  MyPoolsQuery,
  MyPoolsQueryVariables,
  SelectedListingQuery,
  SelectedListingQueryVariables,
  SelectListingMutation,
  SelectListingMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { myPrivateListing } from './myPrivateListing';

/**
 * The fragment is appended after the query because a document that spreads a fragment must also
 * define it.
 */
export const myPools: TypedDocumentNode<MyPoolsQuery, MyPoolsQueryVariables> = gql`
  query myPools {
    myPoolsQuery {
      ...MyPrivateListing
    }
  }
  ${myPrivateListing}
`;

/** The calendar's own, so that it can be asked for anew by its name. */
export const myListings: TypedDocumentNode<MyCalendarListingsQuery, MyCalendarListingsQueryVariables> = gql`
  query myCalendarListings {
    myPoolsQuery {
      ...MyPrivateListing
    }
  }
  ${myPrivateListing}
`;

/**
 * The status is there for `useMyActivePools`, which filters on it; dropping it would leave nothing
 * to tell live listings by.
 */
export const myActivePools: TypedDocumentNode<MyActivePoolsQuery, MyActivePoolsQueryVariables> = gql`
  query myActivePools {
    myPoolsQuery {
      id
      status
    }
  }
`;

export const myActivePoolsWithImages: TypedDocumentNode<
  MyActivePoolsWithImagesQuery,
  MyActivePoolsWithImagesQueryVariables
> = gql`
  query myActivePoolsWithImages {
    myPoolsQuery {
      id
      status
      images {
        id
        url
        cover
      }
    }
  }
`;

export const selectedListingQuery: TypedDocumentNode<SelectedListingQuery, SelectedListingQueryVariables> =
  gql`
  query selectedListing {
    selectedListingQuery {
      ...MyPrivateListing
    }
  }
  ${myPrivateListing}
`;

/**
 * A GraphQL `Int` variable does not accept a string, so a listing's id such as '1' has to be made
 * a number first. The answer carries no listing, so the cached selection does not change by
 * itself.
 */
export const selectListingMutation: TypedDocumentNode<SelectListingMutation, SelectListingMutationVariables> =
  gql`
  mutation selectListing($listingId: Int!) {
    selectListing(listingId: $listingId) {
      success
    }
  }
`;
