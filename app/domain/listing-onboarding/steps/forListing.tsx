import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';

export type ListingStepProps = { listingId: string | number | undefined };

/**
 * A step for the listing in onboarding. For another one it begins anew, or the answers of the first would be saved
 * for it. A step that is being left keeps its listing, though the onboarding has forgotten it.
 */
export function forListing(Step: ComponentType<ListingStepProps>) {
  return function ListingStep() {
    const current = useOnboardingListingId();
    const isFocused = useIsFocused();
    const [listingId, setListingId] = useState(current);
    if (isFocused && listingId !== current) setListingId(current);
    return <Step key={listingId} listingId={listingId} />;
  };
}
