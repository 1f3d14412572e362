import { FavoriteFrom } from '@/core/enums/search';
import { clientRef } from '@/core/graphql/clientRef';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import {
  addListingToFavoriteCollections,
  createFavoriteCollection,
  deleteFavoriteCollection,
  removeListingFromFavoriteCollections,
  removeUsersFromFavCollection,
  updateFavoriteCollection,
} from './favoriteDocuments';
import { type FavoritedFrom, getFavoriteFromGraphQL } from './favoritedFrom';
import { useFavoritesStore } from './favoritesStore';

// Each change goes to the server, and its answer into the store. None rejects: a failure is told to the person.

const NOT_SAVED = "We couldn't update your favorites. Please try again.";

type Outcome = { done: boolean; error?: unknown };

async function send<Data extends object, Variables extends Record<string, unknown>>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  store: (data: Data) => void,
): Promise<Outcome> {
  const hasSignedOut = watchSession();
  const answer: { data?: Data; error?: unknown } | undefined = await clientRef.client
    ?.mutate({ mutation, variables })
    .catch((error) => ({ error }));
  const { data, error } = answer ?? {};
  if (hasSignedOut()) return { done: false, error };

  if (data && readMutationAnswer({ data, error }).done) {
    store(data);
    return { done: true };
  }
  if (!isServerRefusal(error)) showError(NOT_SAVED);
  return { done: false, error };
}

const favorites = () => useFavoritesStore.getState();

export const addToLists = (listingId: number, collectionIds: number[], favoritedFrom?: FavoritedFrom) =>
  send(
    addListingToFavoriteCollections,
    { collectionIds, listingId, from: getFavoriteFromGraphQL(favoritedFrom) },
    (data) => favorites().updateMultipleCollections(data.addListingToFavCollections),
  );

export const removeFromLists = (listingId: number, collectionIds: number[]) =>
  send(removeListingFromFavoriteCollections, { collectionIds, listingId }, (data) =>
    favorites().updateMultipleCollections(data.removeListingFromFavCollections),
  );

/** The server counts every new list as made from the search, wherever its heart stood. */
export const createList = (name: string, listingId?: number) =>
  send(
    createFavoriteCollection,
    { name, from: FavoriteFrom.SEARCH, ...(listingId ? { listingIds: [listingId] } : {}) },
    (data) => favorites().setCollections(data.createFavCollection),
  );

export const renameList = (id: number, name: string) =>
  send(updateFavoriteCollection, { id, name }, (data) =>
    favorites().setCollections(data.updateFavCollection),
  );

export const deleteList = (id: number) =>
  send(deleteFavoriteCollection, { id }, (data) => favorites().setCollections(data.deleteFavCollection));

export const removeFriends = (collectionId: number, userIds: number[]) =>
  send(removeUsersFromFavCollection, { collectionId, userIds }, (data) =>
    favorites().updateMultipleCollections([data.removeUsersFromFavCollection]),
  );

/** The answer is the list as a stranger sees it, so it is not kept among the user's own. */
export const leaveList = (collectionId: number, userId: number) =>
  send(removeUsersFromFavCollection, { collectionId, userIds: [userId] }, (data) =>
    favorites().removeCollection(data.removeUsersFromFavCollection.id),
  );
