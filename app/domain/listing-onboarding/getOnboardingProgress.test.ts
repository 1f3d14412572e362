/*
 * Checks the percentage for lists whose first steps are completed. With none of 30 done, one still
 * counts, and 100 / 30 gives 3.3.
 */
import type { OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';
import { getOnboardingProgress } from './getOnboardingProgress';

test.each([
  [0, 0, 0],
  [0, 30, 3.3],
  [14, 27, 52],
  [30, 30, 100],
])('%i of %i steps are %f percent', (done, all, percent) => {
  const steps = Array.from(
    { length: all },
    (_, index) =>
      ({ isCompleted: index < done, onboardingScreen: { order: index + 1 } }) as OnboardingScreenEntry,
  );
  expect(getOnboardingProgress(steps)).toBe(percent);
});
