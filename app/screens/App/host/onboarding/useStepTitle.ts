import { useState } from 'react';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useDeprecatedOnboardingStore } from '@/core/onboarding/onboardingStore';

/**
 * The step's title, as the server has it. The path of steps is missing if a link has opened the step, and once the host
 * has left the onboarding.
 */
export function useStepTitle(screenName: OnboardingScreenName, standIn: string): string {
  const current = useDeprecatedOnboardingStore(
    ({ onboardingPath }) =>
      onboardingPath.find(({ onboardingScreen }) => onboardingScreen.name === screenName)?.onboardingScreen
        .title,
  );
  const [title, setTitle] = useState(current);
  if (current && current !== title) setTitle(current);
  return title || standIn;
}
