/*
 * Decides whether the signed-in user may be asked for a store review, shows the prompt and records
 * the outcome. Both requests run inside `attempt`, pass `isEligible` and end in `prompt`; a
 * trigger must also be unused on this device. A "later" stores a date that holds back further
 * prompts, while an "ok" is sent to the server and then written to the user store. The sending
 * flag lives in a shared store, so all users of the hook see the same `loading`.
 */
import { clientRef } from '@/core/graphql/clientRef';
import type { SetAppRatingMutation, SetAppRatingMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { createDeviceStore } from '@/core/stores/createDeviceStore';
import { userStore } from '@/core/stores/userStore';
import { monitoring } from '@/platform/monitoring';
import { storage } from '@/platform/storage';
import { hasTriggerBeenUsed, markTriggerAsUsed, type ReviewTrigger } from './reviewTriggers';
import { StoreService } from './StoreService';

/** Why somebody is asked, as the remote log tells it. */
export const REVIEW_REASONS = {
  APP_VISITS: 'app_visits',
  FAVORITES: 'favorites',
  BOOKING_CONFIRMATION: 'booking_confirmation',
  INQUIRY_SENT: 'inquiry_sent',
  GUEST_REVIEW_SUBMITTED: 'guest_review_submitted',
} as const;

type ReviewReason = (typeof REVIEW_REASONS)[keyof typeof REVIEW_REASONS];

const POSTPONED_UNTIL_KEY = 'one-day-app-store-review-date';
const DAY_MS = 24 * 60 * 60_000;

const useIsSendingRating = createDeviceStore(() => false);

/** Asks for a review in the store. The requests never reject, and call `done` however they end. */
export function useAppstoreReview() {
  return { requestReview, requestReviewForTrigger, loading: useIsSendingRating() };
}

function requestReview(reason: ReviewReason, done?: () => void) {
  return attempt(done, async () => {
    if (await isEligible()) await prompt(reason);
  });
}

/** A trigger that comes while the user may not be asked is kept for another time. */
export function requestReviewForTrigger(trigger: ReviewTrigger, done?: () => void) {
  return attempt(done, async () => {
    if ((await hasTriggerBeenUsed(trigger)) || !(await isEligible())) return;
    // Marked before the prompt, so a prompt that fails still uses the trigger up and does not
    // return at the next occasion.
    await markTriggerAsUsed(trigger);
    await prompt(REVIEW_REASONS[trigger]);
  });
}

async function attempt(done: (() => void) | undefined, request: () => Promise<void>) {
  await request().catch(() => {});
  done?.();
}

async function isEligible() {
  const { user } = userStore.getState();
  // `show_app_rate` reopens the question for somebody who has already rated; without a user there
  // is nobody to ask.
  if (!user || (user.android_rated && !user.show_app_rate)) return false;
  // With nothing stored the date is NaN, which means no wait. After a "later" on Monday at noon,
  // Tuesday noon is stored and the next prompt can come from Wednesday noon.
  const postponedUntil = Date.parse((await storage.getItem(POSTPONED_UNTIL_KEY)) ?? '');
  // A day on top of the day that was stored: prompts are two days apart.
  return Number.isNaN(postponedUntil) || Date.now() - postponedUntil >= DAY_MS;
}

async function prompt(reason: ReviewReason) {
  // Starts before the store's flow opens, since the user may sign out while it is open and the
  // rating would then land in another session.
  const hasSignedOut = watchSession();

  const response = await StoreService.requestReview();
  monitoring.log('info', 'App store review offered', { reason, response, platform: 'android' });

  if (response === 'later') {
    await storage.setItem(POSTPONED_UNTIL_KEY, new Date(Date.now() + DAY_MS).toISOString());
  } else if (!hasSignedOut()) {
    await sendRating();
    // Asked again because the mutation takes time as well. If it fails, the error skips this line
    // and the user stays unrated.
    if (!hasSignedOut()) userStore.getState().updateUser({ android_rated: true, show_app_rate: false });
  }
}

export const setAppRating: TypedDocumentNode<SetAppRatingMutation, SetAppRatingMutationVariables> = gql`
  mutation setAppRating($data: appRatedIntut!) {
    setAppRated(data: $data) {
      status
    }
  }
`;

async function sendRating() {
  useIsSendingRating.setState(true);
  try {
    const data = { platform: 'android', status: true };
    const { context } = ownErrors;
    await clientRef.client?.mutate({ mutation: setAppRating, variables: { data }, context });
  } finally {
    // In `finally`, or a failed request would leave `loading` on for good.
    useIsSendingRating.setState(false);
  }
}
