import { useEffect, useEffectEvent, useState } from 'react';
import { Logger } from '@/core/logging/Logger';

type Options = {
  initialListingId?: string;
  /** Any value that is another one for each link. */
  linkHandlingID?: unknown;
  allManageableLength: number;
  /** False where it cannot be selected. */
  applyListingSelection(listingId: string): Promise<boolean>;
};

/** Selects the listing that a link names: once for each link, so that the host can go on to another. */
export function useHostRouteListingSelection({
  initialListingId,
  linkHandlingID,
  allManageableLength,
  applyListingSelection,
}: Options) {
  const [handledLinkId, setHandledLinkId] = useState<unknown>();
  const isOpen = linkHandlingID !== undefined && linkHandlingID !== handledLinkId;
  const wantedId = isOpen ? initialListingId : undefined;

  const apply = useEffectEvent(applyListingSelection);
  // A listing that can't be selected yet is tried again when there are others. What the host picks stays.
  useEffect(() => {
    if (!wantedId || allManageableLength === 0) return;
    let isLate = false;
    apply(wantedId).then(
      (done) => {
        if (done && !isLate) setHandledLinkId(linkHandlingID);
      },
      (error: unknown) => {
        if (isLate) return;
        Logger.ddReport({
          name: 'useHostRouteListingSelection_applyListingSelection',
          message: 'Failed to apply route listing selection',
          stacktrace: error instanceof Error ? (error.stack ?? error.message) : String(error),
        });
      },
    );
    return () => {
      isLate = true;
    };
  }, [wantedId, linkHandlingID, allManageableLength]);
}
