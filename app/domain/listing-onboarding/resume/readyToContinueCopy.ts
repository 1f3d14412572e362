import type { OnboardingPhase } from './getOnboardingResumePhase';

/** What whoever comes back to a listing reads of the part that they are in. */
export const READY_TO_CONTINUE_COPY: Record<OnboardingPhase, { stepLabel: string; description: string }> = {
  1: {
    stepLabel: 'Step 1 of 3',
    description: "In this first step we'll ask about your space and gather all the fun details about it",
  },
  2: {
    stepLabel: 'Step 2 of 3',
    description: "Add 5 or more photos plus a title and description -- we'll help you out",
  },
  3: {
    stepLabel: 'Step 3 of 3',
    description: "Choose when guests can book, who can book and name your price. We'll take care of the rest",
  },
};
