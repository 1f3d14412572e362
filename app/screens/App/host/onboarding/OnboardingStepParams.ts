export type OnboardingStepParams = {
  /** Set if the host has come from the step before, so that the progress bar grows. */
  isAdvancingScreen?: boolean;
};
