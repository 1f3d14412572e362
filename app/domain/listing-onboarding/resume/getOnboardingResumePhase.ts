import { OnboardingScreenName } from '@/core/enums/onboarding';
import { findOpenIndex, type OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';

export type OnboardingPhase = 1 | 2 | 3;

/** In which of the three parts of listing a space the host is. An intro belongs to the part that it opens. */
export function getOnboardingResumePhase(steps?: readonly OnboardingScreenEntry[] | null): OnboardingPhase {
  if (!steps?.length) return 1;
  const current = steps[findOpenIndex(steps)] ?? steps.at(-1);
  const order = current?.onboardingScreen.order ?? 0;
  const startOf = (name: OnboardingScreenName) =>
    steps.find(({ onboardingScreen }) => onboardingScreen.name === name)?.onboardingScreen.order ?? Infinity;

  if (order < startOf(OnboardingScreenName.V2_SpaceShowcaseIntro)) return 1;
  return order < startOf(OnboardingScreenName.V2_BookingSetupIntro) ? 2 : 3;
}
