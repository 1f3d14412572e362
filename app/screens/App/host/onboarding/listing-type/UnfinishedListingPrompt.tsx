/*
 * Looks for an unfinished listing among the host's own and presents a sheet about it, in the
 * second generation only. The sheet is always rendered, and an effect opens it through its ref
 * once the screen has focus and a listing is found.
 */
import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { IncompleteListing } from '@/domain/hosting/unfinished/IncompleteListing';
import { findIncompleteListing } from '@/domain/listings/ListingStatus';

/** Asks whoever is about to list another space whether to finish the one that they have begun. */
export function UnfinishedListingPrompt() {
  const sheet = useRef<SheetHandle>(null);
  const isSecondGeneration = useOnboardingV2();
  const isFocused = useIsScreenFocused();
  const { data: listings } = useMyPools({ fetchPolicy: 'cache-first' });
  const unfinished = findIncompleteListing(listings);
  const unfinishedId = unfinished?.id;

  // Depends on the id, not the listing, so refreshed data for the same listing does not open the
  // sheet again. Regaining focus does.
  useEffect(() => {
    if (!isSecondGeneration || !isFocused || !unfinishedId) return;
    // Read at this moment, not subscribed to: lifting the suppression later does not open the
    // sheet by itself.
    if (!onboardingStore.getState().isIncompleteListingPromptSuppressed()) sheet.current?.present();
  }, [isSecondGeneration, isFocused, unfinishedId]);

  return (
    <IncompleteListing
      sheetRef={sheet}
      listings={listings}
      listingId={unfinishedId}
      listingType={unfinished?.listingType.name}
    />
  );
}
