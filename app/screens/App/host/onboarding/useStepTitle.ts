import { useState } from 'react';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useDeprecatedOnboardingStore } from '@/core/onboarding/onboardingStore';

/** The server's question for a step. A link can open one without a path, and whoever leaves has none any more. */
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
