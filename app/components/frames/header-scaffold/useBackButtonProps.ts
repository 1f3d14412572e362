import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { usePlace } from '@/core/navigation/places';
import { isStep } from '@/core/onboarding/goesOnWithListing';
import { useOnboardingEnteredFrom } from '@/core/onboarding/onboardingStore';
import { BACK_LABEL, SAVE_AND_EXIT_LABEL } from './leftLabels';

/** The left caption of an onboarding step: one that the manage hub opened only leads back to it. */
export function useBackButtonProps() {
  const enteredFrom = useOnboardingEnteredFrom();
  const { route } = usePlace();
  const isFromManageV2Listing =
    enteredFrom === EnteredFrom.HostExistingListingManagementV2 ||
    enteredFrom === EnteredFrom.PerformanceTips;

  return {
    leftType: isFromManageV2Listing ? BACK_LABEL : SAVE_AND_EXIT_LABEL,
    leftPreset: 'secondary',
    isFromManageV2Listing,
    /** Whether the screen changes a finished listing. */
    isEditor: isFromManageV2Listing || !isStep(route?.name),
    enteredFrom,
  } as const;
}
