import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { monitoring } from '@/platform/monitoring';
import { askForReviewIfDue } from './askForReviewIfDue';
import type { FavoritedFrom } from './favoritedFrom';
import { useFavoritesStore } from './favoritesStore';
import { trackFavoriteEvents } from './favoriteTracking';
import { addToLists } from './listChanges';

/**
 * Adds to the list that was chosen last, or to the given one. Gives the list that now holds the listing; nothing
 * where none was chosen yet, or the server did not take it.
 */
export async function quickAddToLastList(
  listingId: number,
  favoritedFrom: FavoritedFrom,
  collectionId = findLastList()?.id,
) {
  if (collectionId === undefined) return undefined;

  const { done, error } = await addToLists(listingId, [collectionId], favoritedFrom);
  if (!done) {
    const errors = JSON.stringify(isServerRefusal(error) ? error.errors : [getErrorMessage(error)]);
    monitoring.log('warn', 'Quick add to favorites failed', { listingId, collectionId, errors });
    return undefined;
  }

  trackFavoriteEvents(favoritedFrom, String(listingId), [collectionId], []);
  void askForReviewIfDue();
  return useFavoritesStore.getState().collections.find(({ id }) => id === collectionId);
}

function findLastList() {
  const { collections, lastSelectedCollectionId, hasCompletedFavoriteSelectionThisSession } =
    useFavoritesStore.getState();
  if (!hasCompletedFavoriteSelectionThisSession) return undefined;
  return collections.find(({ id }) => id === lastSelectedCollectionId);
}
