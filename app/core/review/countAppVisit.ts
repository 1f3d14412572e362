import { incrementAppVisitCount, shouldTriggerReviewForVisits } from './reviewTriggers';
import { requestReviewForTrigger } from './useAppstoreReview';

const PROMPT_DELAY_MS = 2000;

let isCounted = false;

/** Counts this run of the app, once, and asks a returning visitor for a review. Never rejects. */
export async function countAppVisit() {
  if (isCounted) return;
  isCounted = true;
  await incrementAppVisitCount().catch(() => {});
  if (await shouldTriggerReviewForVisits()) {
    setTimeout(() => requestReviewForTrigger('APP_VISITS'), PROMPT_DELAY_MS);
  }
}
