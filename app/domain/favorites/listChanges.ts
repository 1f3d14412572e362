import { FavoriteFrom } from '@/core/enums/search';
import { clientRef } from '@/core/graphql/clientRef';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  addListingToFavoriteCollections,
  createFavoriteCollection,
  deleteFavoriteCollection,
  getFavoriteCollections,
  removeListingFromFavoriteCollections,
  removeUsersFromFavCollection,
  updateFavoriteCollection,
} from './favoriteDocuments';
import { type FavoritedFrom, getFavoriteFromGraphQL } from './favoritedFrom';
import { type FavCollection, useFavoritesStore } from './favoritesStore';

// Each change goes to the server, and its answer into the store. None rejects: a failure is told to the person.

type Outcome = { done: boolean; error?: unknown };

type Change<Data> = {
  /** The ids of the lists that it changes. */
  of: number[];
  store(data: Data): void;
  /** For what may not be sent twice: whether the lists show that it was done. */
  isDone?(lists: FavCollection[]): boolean;
};

/** Grows with each change that is sent, and with each that is answered. */
let news = 0;
/** The latest change of each list: sent again, an older one would undo it. */
const latest = new Map<number, number>();

async function send<Data extends object, Variables extends Record<string, unknown>>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { of, store, isDone }: Change<Data>,
): Promise<Outcome> {
  const hasSignedOut = watchSession();
  const change = ++news;
  for (const id of of) latest.set(id, change);
  const mayRepeat = () => !isDone && of.every((id) => latest.get(id) === change);
  const context = { ...ownErrors.context, mayRepeat };
  const answer: { data?: Data; error?: unknown } =
    (await clientRef.client?.mutate({ mutation, variables, context }).catch((error) => ({ error }))) ?? {};
  const { data, error } = answer;
  if (hasSignedOut()) return { done: false, error };

  if (data && readMutationAnswer(answer).done) {
    news += 1;
    store(data);
    return { done: true };
  }
  // A friend may have deleted a list, and a lost answer may have been a yes.
  const loading = loadLists();
  const lists = isDone && mayStillHappen(error) ? await loading : undefined;
  if (lists && isDone?.(lists)) return { done: true };
  if (!hasSignedOut()) tellRefusal(answer);
  return { done: false, error };
}

async function loadLists(): Promise<FavCollection[] | undefined> {
  const hasSignedOut = watchSession();
  const asOf = news;
  const answer = await clientRef.client
    ?.query({
      query: getFavoriteCollections,
      fetchPolicy: 'network-only',
      context: { ...ownErrors.context, queryDeduplication: false },
    })
    .catch(() => undefined);
  if (!answer?.data || hasSignedOut()) return undefined;
  if (asOf !== news) return loadLists();
  favorites().setCollections(answer.data.favCollections);
  return answer.data.favCollections;
}

const favorites = () => useFavoritesStore.getState();

export const addToLists = (listingId: number, collectionIds: number[], favoritedFrom?: FavoritedFrom) =>
  send(
    addListingToFavoriteCollections,
    { collectionIds, listingId, from: getFavoriteFromGraphQL(favoritedFrom) },
    {
      of: collectionIds,
      store: (data) => favorites().updateMultipleCollections(data.addListingToFavCollections),
    },
  );

export const removeFromLists = (listingId: number, collectionIds: number[]) =>
  send(
    removeListingFromFavoriteCollections,
    { collectionIds, listingId },
    {
      of: collectionIds,
      store: (data) => favorites().updateMultipleCollections(data.removeListingFromFavCollections),
    },
  );

/** The server counts every new list as made from the search, wherever its heart stood. */
export function createList(name: string, listingId?: number) {
  const { collections, hasLoadedCollections } = favorites();
  const isNew = ({ id, is_owner }: FavCollection) =>
    is_owner && !collections.some((known) => known.id === id);
  return send(
    createFavoriteCollection,
    { name, from: FavoriteFrom.SEARCH, ...(listingId ? { listingIds: [listingId] } : {}) },
    {
      of: [],
      store: (data) => favorites().setCollections(data.createFavCollection),
      isDone: (lists) => hasLoadedCollections && lists.some(isNew),
    },
  );
}

export const renameList = (id: number, name: string) =>
  send(
    updateFavoriteCollection,
    { id, name },
    { of: [id], store: (data) => favorites().setCollections(data.updateFavCollection) },
  );

export const deleteList = (id: number) =>
  send(
    deleteFavoriteCollection,
    { id },
    {
      of: [id],
      store: (data) => favorites().setCollections(data.deleteFavCollection),
      isDone: isWithout(id),
    },
  );

export const removeFriends = (collectionId: number, userIds: number[]) =>
  send(
    removeUsersFromFavCollection,
    { collectionId, userIds },
    {
      of: [collectionId],
      store: (data) => favorites().updateMultipleCollections([data.removeUsersFromFavCollection]),
      isDone: (lists) =>
        lists.some(
          ({ id, collaborators }) =>
            id === collectionId && !collaborators.some((friend) => userIds.includes(friend.id)),
        ),
    },
  );

/** The answer is the list as a stranger sees it, so it is not kept among the user's own. */
export const leaveList = (collectionId: number, userId: number) =>
  send(
    removeUsersFromFavCollection,
    { collectionId, userIds: [userId] },
    {
      of: [collectionId],
      store: (data) => favorites().removeCollection(data.removeUsersFromFavCollection.id),
      isDone: isWithout(collectionId),
    },
  );

const isWithout = (id: number) => (lists: FavCollection[]) => !lists.some((list) => list.id === id);
