/*
 * Holds back the prompt about an unfinished listing until a deadline. Both setters write the same
 * field, so the latest call decides, even if it brings the deadline nearer. Callers can ask
 * whether the hold is on without changing it, or take it, which ends it at once.
 */
import { createUserStore } from '@/core/stores/createUserStore';

export const SUPPRESS_INCOMPLETE_LISTING_PROMPT_TTL_MS = 15_000;
export const SUPPRESS_INCOMPLETE_LISTING_AFTER_RESUME_MS = 30 * 60_000;

type PromptState = {
  suppressIncompleteListingPromptUntilMs?: number;
  setSuppressIncompleteListingPromptOnce(): void;
  setSuppressIncompleteListingPromptAfterResume(): void;
  isIncompleteListingPromptSuppressed(): boolean;
  /** Whether the prompt is held back; if so, the hold is used up. */
  takeSuppressIncompleteListingPromptOnce(): boolean;
  reset(): void;
};

/**
 * The deadline is fixed when the setter is called: a hold of 15,000 set at 1,000 ends at 16,000.
 */
const suppressedFor = (ms: number) => ({ suppressIncompleteListingPromptUntilMs: Date.now() + ms });

/** Whether hosts may be asked to go on with an unfinished listing, wherever they are. */
export const incompleteListingPromptStore = createUserStore<PromptState>((set, get) => ({
  suppressIncompleteListingPromptUntilMs: undefined,
  setSuppressIncompleteListingPromptOnce: () => set(suppressedFor(SUPPRESS_INCOMPLETE_LISTING_PROMPT_TTL_MS)),
  setSuppressIncompleteListingPromptAfterResume: () =>
    set(suppressedFor(SUPPRESS_INCOMPLETE_LISTING_AFTER_RESUME_MS)),
  isIncompleteListingPromptSuppressed() {
    const deadline = get().suppressIncompleteListingPromptUntilMs;
    // The deadline itself still counts as held back; no deadline means no hold.
    return deadline !== undefined && Date.now() <= deadline;
  },
  takeSuppressIncompleteListingPromptOnce() {
    // An expired deadline is left in place, as it has no effect any more.
    if (!get().isIncompleteListingPromptSuppressed()) return false;
    set({ suppressIncompleteListingPromptUntilMs: undefined });
    return true;
  },
  reset: () => set({ suppressIncompleteListingPromptUntilMs: undefined }),
}));
