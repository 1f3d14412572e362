import { useEffect, useRef } from 'react';
import { useTurn } from '@/components/sheet/queue/useTurn';
import type { SheetHandle } from '@/components/sheet/SheetHandle';

/**
 * For a sheet that comes by itself: draw it once `hasCome`, and it opens. One that is not due gives way to the next.
 */
export function useRisingSheet(isDue: boolean | undefined, giveWay: () => void) {
  const sheet = useRef<SheetHandle>(null);
  const hasCome = useTurn(isDue, giveWay);

  useEffect(() => {
    if (hasCome) sheet.current?.present();
  }, [hasCome]);

  return { sheet, hasCome };
}
