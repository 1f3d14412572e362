export type OnboardingStepParams = {
  /** The step was reached by moving forward, so its progress bar grows. */
  isAdvancingScreen?: boolean;
};
