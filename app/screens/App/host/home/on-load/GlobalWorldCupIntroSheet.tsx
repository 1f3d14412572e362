import { useEffect, useRef } from 'react';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { useTurn } from '@/components/sheet/queue/useTurn';
import { delay } from '@/core/delay';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { WorldCupFlow, type WorldCupFlowHandle } from '@/domain/hosting/seasonal/WorldCupFlow';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';

/** The time that the flow's own screens need to slide away. */
const LEAVE_MS = 300;

/** Invites the listing that the host works on to the World Cup collection. Without one, it comes another time. */
export function GlobalWorldCupIntroSheet({ onDismiss }: QueuedSheetProps) {
  const flow = useRef<WorldCupFlowHandle>(null);
  const { serverListingId } = useHostSelectedListing({ skip: false });
  const listingId = useListingStore(({ selectedListingId }) => selectedListingId) ?? serverListingId;
  const hasCome = useTurn(listingId ? true : undefined, onDismiss);
  const { setPopupValue } = useSeePopup();

  useEffect(() => {
    if (hasCome) flow.current?.presentIntro();
  }, [hasCome]);

  function finish() {
    // If this fails, the invitation only comes once more.
    setPopupValue(PopupNames.WORLD_CUP).catch(() => {});
    void delay(LEAVE_MS).then(onDismiss);
  }

  return hasCome && <WorldCupFlow ref={flow} listingId={listingId} onFlowComplete={finish} />;
}
