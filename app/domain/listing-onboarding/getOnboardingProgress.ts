import type { OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';

/** How far a listing has come, in percent. Small shares keep a decimal, so that the first steps count too. */
export function getOnboardingProgress(steps?: readonly OnboardingScreenEntry[] | null) {
  if (!steps?.length) return 0;
  const done = steps[steps.findLastIndex(({ isCompleted }) => isCompleted)]?.onboardingScreen.order ?? 1;
  const all = steps.at(-1)?.onboardingScreen.order ?? 1;
  return Number(((100 * done) / all).toPrecision(2));
}
