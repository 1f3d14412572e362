/*
 * Links a settings row to the badges of the first step and the wake-up item that it stands for.
 * The row shows a mark while either badge is due for this listing, and `completeReview` settles
 * each due one with its own mutation. A badge turns false only after the server has accepted, and
 * the store then redraws the rows.
 */
import { WakeupChecklistItemName } from '@/core/enums/manage';
import type { PostOnboardingStepName } from '@/core/enums/onboarding';
import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { isReviewDue } from './isReviewDue';
import {
  completeListingPostOnboardingStep,
  listingPostOnboardingSteps,
  updateListingWakeupChecklist,
} from './toDoDocuments';
import { type ReviewBadge, type ReviewBadges, useToDoStore } from './toDoStore';

type Names = { postOnboardingStep?: PostOnboardingStepName; wakeUpItem?: WakeupChecklistItemName };

/** Whether a row of a listing's settings is still to be looked at, and how to say that its host has. */
export function useReviewBadges(listingId: string | number | null | undefined, names: Names) {
  const client = useApolloClient();
  const badges = useToDoStore((state) => state.badges);
  const [completeStep] = useRepeatableMutation(completeListingPostOnboardingStep);
  const [updateChecklist] = useRepeatableMutation(updateListingWakeupChecklist);

  // Gives none, one or two due badges. A name that was not passed, a badge already false and one
  // of another listing all fall out here.
  const open = [names.postOnboardingStep, names.wakeUpItem].flatMap((name) => {
    const badge = name && badges?.[name];
    return isReviewDue(badge, listingId) ? [{ name: name as keyof ReviewBadges, badge }] : [];
  });

  // Sends the badge's own listing id, which is a string, while the hook's may be a number.
  async function isTicked(name: WakeupChecklistItemName, { listingId: id }: ReviewBadge) {
    const input = { listingId: id, items: [{ name, isCompleted: true }] };
    const checklist = (await updateChecklist({ variables: { input } })).data?.updateListingWakeupChecklist;
    // An error type and a missing answer both count as not done.
    if (checklist?.__typename !== 'WakeupChecklist') return false;
    useToDoStore.getState().updateSingleCheckList(checklist);
    // Looking at the stickers does not order them, so their badge stays.
    return name !== WakeupChecklistItemName.ReviewStickers;
  }

  async function isCompleted(name: string, { listingId: id }: ReviewBadge) {
    const input = { listingId: id, postOnboardingStepName: name };
    const { done } = readMutationAnswer(await completeStep({ variables: { input } }));
    // Open lists of steps do not see the mutation's result by themselves. Nobody waits for the
    // refetch, so the badge goes at once.
    if (done) void refetchOpenQueries(client, [listingPostOnboardingSteps]);
    return done;
  }

  /** A failure leaves the badge as it was: the next press tries again. */
  async function complete(name: keyof ReviewBadges, badge: ReviewBadge) {
    const isDone = badge.isWakeUp
      ? await isTicked(name as WakeupChecklistItemName, badge)
      : await isCompleted(name, badge);
    if (!isDone) return;
    // Read again after the wait, because two completions can run side by side. Spreading the
    // `badges` of the last render would bring back the one that the other has just cleared. If
    // another listing's badge has taken the place meanwhile, it is left alone.
    const { badges: latest, setBadges } = useToDoStore.getState();
    if (isReviewDue(latest?.[name], badge.listingId)) setBadges({ ...latest, [name]: false });
  }

  return {
    needsReview: open.length > 0,
    completeReview() {
      // Works on the badges that were due at the last render, and starts them together without
      // waiting.
      for (const { name, badge } of open) void complete(name, badge);
    },
  };
}
