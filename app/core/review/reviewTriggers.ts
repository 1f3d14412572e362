import { storage } from '@/platform/storage';

/** The moments that may prompt once on a device, and the key that remembers each. */
export const REVIEW_TRIGGER_KEYS = {
  APP_VISITS: 'review-triggered-by-app-visits',
  FAVORITES: 'review-triggered-by-favorites',
} as const;

export type ReviewTrigger = keyof typeof REVIEW_TRIGGER_KEYS;

const VISIT_COUNT_KEY = 'app-visit-count';
const VISITS_NEEDED = 3;
const FAVORITES_NEEDED = 3;

export async function getAppVisitCount() {
  return Number.parseInt((await storage.getItem(VISIT_COUNT_KEY)) ?? '', 10) || 0;
}

export async function incrementAppVisitCount() {
  const count = (await getAppVisitCount()) + 1;
  await storage.setItem(VISIT_COUNT_KEY, String(count));
  return count;
}

export async function hasTriggerBeenUsed(trigger: ReviewTrigger) {
  return (await storage.getItem(REVIEW_TRIGGER_KEYS[trigger])) === 'true';
}

export const markTriggerAsUsed = (trigger: ReviewTrigger) =>
  storage.setItem(REVIEW_TRIGGER_KEYS[trigger], 'true');

export async function shouldTriggerReviewForVisits() {
  return (await getAppVisitCount().catch(() => 0)) >= VISITS_NEEDED && isAvailable('APP_VISITS');
}

/** Takes the number of distinct listings in all of the user's favourite lists. */
export async function shouldTriggerReviewForFavorites(count: number) {
  return count >= FAVORITES_NEEDED && isAvailable('FAVORITES');
}

// Storage that cannot be read costs a prompt, never the save or the start that asked.
const isAvailable = async (trigger: ReviewTrigger) => !(await hasTriggerBeenUsed(trigger).catch(() => true));
