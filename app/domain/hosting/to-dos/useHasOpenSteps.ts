import { useUserStore } from '@/core/stores/userStore';
import { useToDoStore } from './toDoStore';

/** Whether the server knows of first steps of a listing that were not finished on this device. */
export function useHasOpenSteps() {
  const unfinished = useUserStore(({ user }) => user?.incomplete_post_onboarding_step_listing_ids);
  const boarded = useToDoStore((state) => state.boardedListings);
  return !!unfinished?.some((listingId) => !boarded.some(({ id }) => id === String(listingId)));
}
