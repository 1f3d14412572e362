/*
 * Counts the distinct listings over all stored lists and, if the review trigger agrees, requests
 * the review after a short delay.
 */
import { shouldTriggerReviewForFavorites } from '@/core/review/reviewTriggers';
import { requestReviewForTrigger } from '@/core/review/useAppstoreReview';
import { useFavoritesStore } from './favoritesStore';

const PROMPT_DELAY_MS = 500;

export async function askForReviewIfDue() {
  // The set counts a listing once however many lists hold it: [1, 2] and [2, 3] give 3.
  const saved = new Set(useFavoritesStore.getState().collections.flatMap((list) => list.listing_ids));
  if (await shouldTriggerReviewForFavorites(saved.size)) {
    setTimeout(() => requestReviewForTrigger('FAVORITES'), PROMPT_DELAY_MS);
  }
}
