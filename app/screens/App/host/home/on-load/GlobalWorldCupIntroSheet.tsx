import { useEffect, useRef, useState } from 'react';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { useTurn } from '@/components/sheet/queue/useTurn';
import { delay } from '@/core/delay';
import type { ListingTypeName } from '@/core/enums/listing';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { WorldCupFlow, type WorldCupFlowHandle } from '@/domain/hosting/seasonal/WorldCupFlow';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';
import { isOnlyLive } from '@/domain/listings/ListingStatus';

/** The time that the flow's own screens need to slide away. */
const LEAVE_MS = 300;

/** Invites a pool or yard of the host's to the World Cup collection. Until their listings have loaded, it waits. */
export function GlobalWorldCupIntroSheet({ onDismiss }: QueuedSheetProps) {
  const flow = useRef<WorldCupFlowHandle>(null);
  const { isKnown, listing } = useSuitedListing();
  const hasCome = useTurn(isKnown ? !!listing : undefined, onDismiss);
  const { setPopupValue } = useSeePopup();

  // Whatever becomes of the listings meanwhile, the answer is for the one that was invited.
  const [invited, setInvited] = useState<HostListing>();
  if (hasCome && !invited && listing) setInvited(listing);

  useEffect(() => {
    if (hasCome) flow.current?.presentIntro();
  }, [hasCome]);

  function finish() {
    // If this fails, the invitation only comes once more.
    setPopupValue(PopupNames.WORLD_CUP).catch(() => {});
    void delay(LEAVE_MS).then(onDismiss);
  }

  return (
    hasCome && (
      <WorldCupFlow
        ref={flow}
        listingId={invited?.id}
        listingType={invited?.listingType?.name}
        onFlowComplete={finish}
      />
    )
  );
}

const POOLS_AND_YARDS: readonly ListingTypeName[] = ['pool', 'largeBackyard', 'pcBackyard'];

/** The listing that the host works on, or else their first live one where guests could watch the games. */
function useSuitedListing() {
  const { data: listings, loading, error } = useMyPools({ fetchPolicy: 'cache-and-network' });
  const { loadingServerSelection, resolveDefaultListingId } = useHostSelectedListing({ skip: false });
  const selectedId = useListingStore((state) => state.selectedListingId) ?? resolveDefaultListingId(listings);

  const candidates = [...listings.filter(({ id }) => id === selectedId), ...listings.filter(isOnlyLive)];
  return {
    isKnown: !loading && !error && !loadingServerSelection,
    listing: candidates.find(({ listingType }) => POOLS_AND_YARDS.includes(listingType?.name)),
  };
}
