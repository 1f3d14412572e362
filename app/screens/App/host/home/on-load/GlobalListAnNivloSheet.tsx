import { useEffect, useEffectEvent } from 'react';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { ListAnNivloSheet } from '@/domain/listing-availability/off-season/ListAnNivloSheet';
import { useRisingSheet } from './useRisingSheet';

/** Invites every host to list a warm space for the winter. It comes once, whatever the host then does. */
export function GlobalListAnNivloSheet({ onDismiss }: QueuedSheetProps) {
  const { sheet, hasCome } = useRisingSheet(true, onDismiss);
  const { setPopupValue } = useSeePopup();

  // If this fails, the sheet only comes once more.
  const markShown = useEffectEvent(() => void setPopupValue(PopupNames.LIST_AN_NIVLO).catch(() => {}));
  useEffect(() => {
    if (hasCome) markShown();
  }, [hasCome]);

  return hasCome && <ListAnNivloSheet sheetRef={sheet} isGlobal onDismiss={onDismiss} />;
}
