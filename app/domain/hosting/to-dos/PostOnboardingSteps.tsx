import { Fragment, useEffect, useEffectEvent } from 'react';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { PostOnboardingCard } from './PostOnboardingCard';
import { StepRow } from './StepRow';
import type { PostOnboardingStep } from './toDoDocuments';
import type { StepPager } from './useStepPager';

type Props = { steps: readonly PostOnboardingStep[]; pager: StepPager; singleListingMode?: boolean };

export function PostOnboardingSteps({ steps, pager, singleListingMode }: Props) {
  const hasMemberships = useFeatureFlag(FeatureFlags.MEMBERSHIPS, { onlyProd: true });

  // The tabs' dots go once nothing is left to do.
  const finished = steps.every(({ isCompleted }) => isCompleted) && steps.map(({ id }) => id).join();
  const refreshUserStatus = useEffectEvent(useRefreshUserStatus());
  useEffect(() => {
    if (finished !== false) void refreshUserStatus();
  }, [finished]);

  return (
    <StepRow pager={pager}>
      {steps.map((step) =>
        step.postOnboardingStep.name === 'Membership' && !hasMemberships ? (
          <Fragment key={step.id} />
        ) : (
          <PostOnboardingCard key={step.id} step={step} singleListingMode={singleListingMode} />
        ),
      )}
    </StepRow>
  );
}
