import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { StepsCompleted } from './StepsCompleted';
import { StepsFailure } from './StepsFailure';
import { useFinalStep } from './useFinalStep';
import { useListingSteps } from './useListingSteps';

/** The first steps of a listing, and the panel that closes them. */
export function PostOnboardingList({ listingId }: { listingId: string }) {
  const { steps, hasFailed, isOver, reload } = useListingSteps(listingId);
  const shown = steps?.filter(({ postOnboardingStep }) => postOnboardingStep.isDisplayed);
  const finalStep = shown?.every(({ isCompleted }) => isCompleted)
    ? steps?.find(({ isCompleted }) => !isCompleted)
    : undefined;
  const completeFinalStep = useFinalStep(finalStep);

  if (isOver) return null;
  if (hasFailed) return <StepsFailure onRetry={reload} />;
  if (finalStep) return <StepsCompleted step={finalStep} onLeave={completeFinalStep} />;
  return <StepsList isLoading={!shown} steps={shown} allStepsCompleted={false} />;
}
