import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useOnboardingEnteredFrom } from '@/core/onboarding/onboardingStore';
import { BACK_LABEL, SAVE_AND_EXIT_LABEL } from './leftLabels';

/** The left caption of an onboarding step: one that the manage hub opened only leads back to it. */
export function useBackButtonProps() {
  const enteredFrom = useOnboardingEnteredFrom();
  const isFromManageV2Listing =
    enteredFrom === EnteredFrom.HostExistingListingManagementV2 ||
    enteredFrom === EnteredFrom.PerformanceTips;

  return {
    leftType: isFromManageV2Listing ? BACK_LABEL : SAVE_AND_EXIT_LABEL,
    leftPreset: 'secondary',
    isFromManageV2Listing,
    enteredFrom,
  } as const;
}
