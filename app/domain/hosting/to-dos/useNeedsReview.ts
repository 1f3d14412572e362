import { isReviewDue } from './isReviewDue';
import { type ReviewBadges, useToDoStore } from './toDoStore';

/** Says whether a listing's host is to look again at any of these. */
export function useNeedsReview(listingId: string | number | null | undefined) {
  const badges = useToDoStore((state) => state.badges);
  return (...names: (keyof ReviewBadges)[]) => names.some((name) => isReviewDue(badges?.[name], listingId));
}
