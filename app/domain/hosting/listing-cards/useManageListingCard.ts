import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { ManageListingCard } from './ManageListingCard';
import { ManageListingCardV2 } from './ManageListingCardV2';

/** The card of the generation in force. */
export const useManageListingCard = () => (useOnboardingV2() ? ManageListingCardV2 : ManageListingCard);
