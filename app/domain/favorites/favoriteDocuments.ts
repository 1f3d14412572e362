/*
 * Holds the GraphQL documents that read and change favourite lists, built from nested fragments so
 * that the operations agree on the fields of a list. The plain query and all the mutations spread
 * the full record, because their answers go into the favourites store. The two queries for a
 * single list take a date, times and a party instead, and page through or count its listings. An
 * interpolated fragment brings its own nested fragments along, so an operation names only the
 * outermost ones it spreads.
 */
import type {
  AddListingToFavCollectionsMutation,
  AddListingToFavCollectionsMutationVariables,
  CreateFavCollectionMutation,
  CreateFavCollectionMutationVariables,
  DeleteFavCollectionMutation,
  DeleteFavCollectionMutationVariables,
  FavCollectionCountQuery,
  FavCollectionCountQueryVariables,
  FavCollectionQuery,
  FavCollectionQueryVariables,
  FavCollectionsQuery,
  FavCollectionsQueryVariables,
  RemoveListingFromFavCollectionsMutation,
  RemoveListingFromFavCollectionsMutationVariables,
  RemoveUsersFromFavCollectionMutation,
  RemoveUsersFromFavCollectionMutationVariables,
  UpdateFavCollectionMutation,
  UpdateFavCollectionMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listCardFragment } from '@/domain/search-records/searchPoolFragments';

/** All documents ask for it whole. A friend whom one of them brings would else be incomplete for the others. */
const favoriteList = gql`
  fragment favoriteList on FavCollection {
    id
    owner_name
    owner_id
    is_owner
    name
    invite_url
    share_url
    collaborators: collaboratorUsers {
      id
      img_url
      firstname
      email
    }
    listing_count
  }
`;

/**
 * The full record of the store: it adds the cover and the listing ids to the shared fields. A
 * field added to `FavCollection` has to be asked for here as well. Without `listing_ids`, a loaded
 * list would break the check whether a heart is filled, which calls `includes` on it; a merged
 * change would leave the old ids standing.
 */
const favoriteCollection = gql`
  fragment favoriteCollection on FavCollection {
    ...favoriteList
    cover_image_url
    listing_ids
  }
  ${favoriteList}
`;

/**
 * Only the list that shows them asks for them, and no change of the lists: they are priced for a day and a party, and
 * the cache keeps one price a listing.
 */
const favoritedListings = gql`
  fragment favoritedListings on FavCollection {
    listings(
      first: $first
      page: $page
      date: $date
      start: $start
      end: $end
      adults: $adults
      children: $children
      infants: $infants
      pets: $pets
    ) {
      data {
        ...card
        __typename
      }
      paginatorInfo {
        count
        currentPage
        perPage
        hasMorePages
        total
      }
    }
  }
  ${listCardFragment}
`;

/**
 * Takes no variables and brings the lists in one go. `loadLists` replaces the stored lists with
 * the answer, and a change that failed or crossed another is checked against it.
 */
export const getFavoriteCollections: TypedDocumentNode<FavCollectionsQuery, FavCollectionsQueryVariables> =
  gql`
  query favCollections {
    favCollections {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;

/** Has neither the cover nor `listing_ids`, so it is no record for the favourites store. */
export const getFavoriteCollection: TypedDocumentNode<FavCollectionQuery, FavCollectionQueryVariables> = gql`
  query favCollection(
    $id: Int!
    $first: Int
    $page: Int
    $date: Date
    $start: String
    $end: String
    $adults: Int
    $children: Int
    $infants: Int
    $pets: Int
  ) {
    favCollection(id: $id) {
      ...favoriteList
      ...favoritedListings
      __typename
    }
  }
  ${favoriteList}
  ${favoritedListings}
`;

/**
 * Asks for the total alone, under the same filters as the list's own query but without `$page`,
 * and leaves out the cards, so that a count can be had without loading any listing.
 */
export const getFavoriteCollectionCount: TypedDocumentNode<
  FavCollectionCountQuery,
  FavCollectionCountQueryVariables
> = gql`
  query favCollectionCount(
    $id: Int!
    $date: Date
    $start: String
    $end: String
    $adults: Int
    $children: Int
    $infants: Int
    $pets: Int
    $first: Int
  ) {
    favCollection(id: $id) {
      id
      listings(
        date: $date
        start: $start
        end: $end
        adults: $adults
        children: $children
        infants: $infants
        pets: $pets
        first: $first
      ) {
        paginatorInfo {
          total
        }
      }
    }
  }
`;

/**
 * The answer has to be the whole set of lists and not just the new one, since `createList`
 * replaces the stored lists with it. `$listingIds` may be left out, which `createList` does when
 * no listing is given; `$from` is required.
 */
export const createFavoriteCollection: TypedDocumentNode<
  CreateFavCollectionMutation,
  CreateFavCollectionMutationVariables
> = gql`
  mutation createFavCollection($name: String!, $listingIds: [Int!], $from: FavoriteFrom!) {
    createFavCollection(name: $name, listingIds: $listingIds, from: $from) {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;

/**
 * `$name` is required, while `$listingIds` is optional: `renameList` sends only the id and the
 * name. As with creating, the answer replaces all the stored lists.
 */
export const updateFavoriteCollection: TypedDocumentNode<
  UpdateFavCollectionMutation,
  UpdateFavCollectionMutationVariables
> = gql`
  mutation updateFavCollection($id: Int!, $name: String!, $listingIds: [Int!]) {
    updateFavCollection(id: $id, name: $name, listingIds: $listingIds) {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;

/**
 * Answers with lists that replace the stored ones, so the deleted list goes from the store by
 * being absent from them.
 */
export const deleteFavoriteCollection: TypedDocumentNode<
  DeleteFavCollectionMutation,
  DeleteFavCollectionMutationVariables
> = gql`
  mutation deleteFavCollection($id: Int!) {
    deleteFavCollection(id: $id) {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;

/**
 * Puts one listing into several lists at once. The answer is merged into the store by list id: if
 * it brings list 4, the stored list 4 takes the new `listing_ids` and count, and the others stay
 * as they are.
 */
export const addListingToFavoriteCollections: TypedDocumentNode<
  AddListingToFavCollectionsMutation,
  AddListingToFavCollectionsMutationVariables
> = gql`
  mutation addListingToFavCollections($collectionIds: [Int!]!, $listingId: Int!, $from: FavoriteFrom!) {
    addListingToFavCollections(collectionIds: $collectionIds, listingId: $listingId, from: $from) {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;

/**
 * The counterpart of adding, merged by id in the same way. It takes no `$from`, so the origin of
 * the heart reaches only the tracking.
 */
export const removeListingFromFavoriteCollections: TypedDocumentNode<
  RemoveListingFromFavCollectionsMutation,
  RemoveListingFromFavCollectionsMutationVariables
> = gql`
  mutation removeListingFromFavCollections($collectionIds: [Int!]!, $listingId: Int!) {
    removeListingFromFavCollections(collectionIds: $collectionIds, listingId: $listingId) {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;

/**
 * Answers with a single list, unlike the other mutations, so `removeFriends` wraps it in an array
 * before merging. `leaveList` sends the same document with the user's own id and reads only the
 * list's id from the answer, to drop that list from the store.
 */
export const removeUsersFromFavCollection: TypedDocumentNode<
  RemoveUsersFromFavCollectionMutation,
  RemoveUsersFromFavCollectionMutationVariables
> = gql`
  mutation removeUsersFromFavCollection($collectionId: Int!, $userIds: [Int!]!) {
    removeUsersFromFavCollection(collectionId: $collectionId, userIds: $userIds) {
      ...favoriteCollection
    }
  }
  ${favoriteCollection}
`;
