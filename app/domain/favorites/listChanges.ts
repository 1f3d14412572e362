import { FavoriteFrom } from '@/core/enums/search';
import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import { waitOutOutage } from '@/core/graphql/connectionStore';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { atSignOut } from '@/core/stores/createUserStore';
import { tellRefusal, tellUndone, UNCERTAIN } from '@/core/toast/tellRefusal';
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
  store(data: Data): void;
  /** Whether the lists show it. */
  isIn(lists: FavCollection[]): boolean;
  /** It says how something is to be, and never "one more". */
  isRepeatable?: boolean;
};

/** Grows with each change that is sent, and with each that is answered. */
let news = 0;

/** What may have been done although nobody could tell. Asked for again, it is looked for first. */
const doubts = new Map<string, (lists: FavCollection[]) => boolean>();
atSignOut(() => doubts.clear());

async function send<Data extends object, Variables extends Record<string, unknown>>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { store, isIn, isRepeatable = false }: Change<Data>,
): Promise<Outcome> {
  const hasSignedOut = watchSession();
  const key = JSON.stringify(variables);
  const wasDone = doubts.get(key);
  if (wasDone) {
    const lists = await loadLists();
    if (!lists) {
      if (!hasSignedOut()) tellUndone({ done: false, message: UNCERTAIN });
      return { done: false };
    }
    doubts.delete(key);
    if (wasDone(lists)) return { done: true };
  }

  const change = ++news;
  // Over a newer change, a late repetition would undo it.
  const context = { ...ownErrors.context, mayRepeat: () => isRepeatable && news === change };
  const answer: { data?: Data; error?: unknown } =
    (await clientRef.client?.mutate({ mutation, variables, context }).catch((error) => ({ error }))) ?? {};
  const { data, error } = answer;
  const isLatest = news === change;
  news += 1;
  if (hasSignedOut()) return { done: false, error };

  if (data && readMutationAnswer(answer).done) {
    // With another change on its way, the answer need not tell of both.
    const lists = isLatest ? undefined : await renewLists();
    if (!lists && !hasSignedOut()) store(data);
    return { done: true };
  }
  // A friend may have deleted a list, and a lost answer may have been a yes.
  const lists = await renewLists();
  if (lists && isIn(lists)) return { done: true };
  if (hasSignedOut()) return { done: false, error };
  if (mayStillHappen(error) && !isRepeatable) doubts.set(key, isIn);
  tellRefusal(answer);
  return { done: false, error };
}

/** If they don't come, they are asked for once more, after an outage when it is over. */
async function renewLists() {
  const lists = await loadLists();
  if (!lists) void waitOutOutage().then(loadLists);
  return lists;
}

/** Gives the lists as they are after every change that was answered. */
export async function loadLists(): Promise<FavCollection[] | undefined> {
  const hasSignedOut = watchSession();
  const isCurrent = watchLists();
  const { client } = clientRef;
  const answer = client && (await askServer(client, getFavoriteCollections, {}));
  if (!answer || hasSignedOut()) return undefined;
  if (!isCurrent()) return loadLists();
  favorites().setCollections(answer.favCollections);
  return answer.favCollections;
}

/** Call it before a question: what it returns tells whether nothing has changed the lists since. */
export function watchLists() {
  const asOf = news;
  return () => asOf === news;
}

const favorites = () => useFavoritesStore.getState();

export const addToLists = (listingId: number, collectionIds: number[], favoritedFrom?: FavoritedFrom) =>
  send(
    addListingToFavoriteCollections,
    { collectionIds, listingId, from: getFavoriteFromGraphQL(favoritedFrom) },
    {
      store: (data) => favorites().updateMultipleCollections(data.addListingToFavCollections),
      isIn: (lists) => collectionIds.every((id) => holds(lists, id, listingId)),
      isRepeatable: true,
    },
  );

export const removeFromLists = (listingId: number, collectionIds: number[]) =>
  send(
    removeListingFromFavoriteCollections,
    { collectionIds, listingId },
    {
      store: (data) => favorites().updateMultipleCollections(data.removeListingFromFavCollections),
      isIn: (lists) => !collectionIds.some((id) => holds(lists, id, listingId)),
      isRepeatable: true,
    },
  );

/** The server counts every new list as made from the search, wherever its heart stood. */
export function createList(name: string, listingId?: number) {
  const known = favorites().collections.map(({ id }) => id);
  return send(
    createFavoriteCollection,
    { name, from: FavoriteFrom.SEARCH, ...(listingId ? { listingIds: [listingId] } : {}) },
    {
      store: (data) => favorites().setCollections(data.createFavCollection),
      isIn: (lists) =>
        lists.some(
          (list) =>
            !known.includes(list.id) &&
            list.name === name.trim() &&
            (!listingId || holds([list], list.id, listingId)),
        ),
    },
  );
}

export const renameList = (id: number, name: string) =>
  send(
    updateFavoriteCollection,
    { id, name },
    {
      store: (data) => favorites().setCollections(data.updateFavCollection),
      isIn: (lists) => lists.some((list) => list.id === id && list.name === name.trim()),
      isRepeatable: true,
    },
  );

export const deleteList = (id: number) =>
  send(
    deleteFavoriteCollection,
    { id },
    { store: (data) => favorites().setCollections(data.deleteFavCollection), isIn: isWithout(id) },
  );

export const removeFriends = (collectionId: number, userIds: number[]) =>
  send(
    removeUsersFromFavCollection,
    { collectionId, userIds },
    {
      store: (data) => favorites().updateMultipleCollections([data.removeUsersFromFavCollection]),
      isIn: (lists) =>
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
      store: (data) => favorites().removeCollection(data.removeUsersFromFavCollection.id),
      isIn: isWithout(collectionId),
    },
  );

const holds = (lists: FavCollection[], id: number, listingId: number) =>
  lists.some((list) => list.id === id && list.listing_ids.includes(listingId));

const isWithout = (id: number) => (lists: FavCollection[]) => !lists.some((list) => list.id === id);
