/*
 * Asks the server what is still open for one listing and hands the answer to the to-do store as
 * badges. Which of the two queries runs depends on `are_post_onboarding_steps_completed`: their
 * `skip` conditions exclude each other, and without a listing both rest. Each turns its own kind
 * of answer into the same badge shape, keyed by the item's name, so readers of the store need not
 * know where a badge came from.
 */
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingPostOnboardingSteps, listingWakeupChecklist } from '@/domain/hosting/to-dos/toDoDocuments';
import { type ReviewBadge, type ReviewBadges, useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import type { ListingToManage } from './listingDetailDocuments';

/**
 * An empty list gives `undefined` rather than an empty object. If two entries share a name, the
 * later one wins.
 */
const toBadges = (entries: [string, ReviewBadge][]): ReviewBadges | undefined =>
  entries.length > 0 ? Object.fromEntries(entries) : undefined;

/**
 * Marks what the listing's host is to look at: its first steps, and once these are done, its wake-up checklist.
 * Returns the way to ask again.
 */
export function useReviewTags(listing: ListingToManage | undefined) {
  // The fallback is not sent, as both queries are skipped while there is no listing.
  const listingId = listing?.id ?? '';
  const isPastFirstSteps = !!listing?.are_post_onboarding_steps_completed;

  const steps = useQuery(listingPostOnboardingSteps, {
    variables: { input: { listingId } },
    skip: !listing || isPastFirstSteps,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted({ listingPostOnboardingSteps: answer }) {
      // Any other type of answer leaves the badges as they are.
      if (answer.__typename !== 'GetListingPostOnboardingStepsResponse') return;
      const badges = toBadges(
        answer.listingPostOnboardingSteps.map(({ isCompleted, postOnboardingStep: { name } }) => [
          name,
          { needsReview: !isCompleted, listingId },
        ]),
      );
      useToDoStore.getState().setBadges(badges);
    },
  });

  const checklist = useQuery(listingWakeupChecklist, {
    variables: { input: { listingIds: [listingId] } },
    skip: !isPastFirstSteps,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted({ listingWakeupChecklist: answer }) {
      const first = answer.__typename === 'WakeupChecklistResults' ? answer.checklist[0] : undefined;
      if (first?.__typename !== 'WakeupChecklist') return;
      const badges = toBadges(
        first.items.map(({ name, isCompleted }) => {
          // For stickers, `hasStickers` decides in place of the item's own flag: with
          // `isCompleted` true and `hasStickers` false, the item still needs a review.
          const isDone = name === WakeupChecklistItemName.ReviewStickers ? first.hasStickers : isCompleted;
          return [name, { needsReview: !isDone, listingId, isWakeUp: true }];
        }),
      );
      useToDoStore.getState().setBadges(badges);
    },
  });

  return () => {
    // Picks by the same flag as the `skip` conditions, so the query that is reloaded is the one
    // that is active.
    if (listing) (isPastFirstSteps ? checklist : steps).reload();
  };
}
