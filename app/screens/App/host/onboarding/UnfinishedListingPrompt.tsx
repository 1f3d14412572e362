import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { findListingType } from '@/core/graphql/findListingType';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { incompleteListingPromptStore } from '@/core/onboarding/incompleteListingPromptStore';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { IncompleteListing } from '@/domain/hosting/unfinished/IncompleteListing';
import { findIncompleteListing } from '@/domain/listings/ListingStatus';

type Props = {
  /** Asks each time the screen gains focus. */
  isDue: boolean;
  /** Change this number to ask once more. */
  occasion?: number;
};

/** Asks a host who is about to list another space whether they want to finish the one that they have begun. */
export function UnfinishedListingPrompt({ isDue, occasion }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const isFocused = useIsScreenFocused();
  const { data: listings } = useMyPools({ fetchPolicy: 'cache-first' });
  const unfinished = findIncompleteListing(listings);
  const unfinishedId = unfinished?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: an occasion is a reason of its own
  useEffect(() => {
    if (!isDue || !isFocused || !unfinishedId) return;
    if (!incompleteListingPromptStore.getState().isIncompleteListingPromptSuppressed())
      sheet.current?.present();
  }, [isDue, isFocused, unfinishedId, occasion]);

  return (
    <IncompleteListing
      sheetRef={sheet}
      listings={listings}
      listingId={unfinishedId}
      listingType={findListingType(unfinished?.listingType)}
    />
  );
}
