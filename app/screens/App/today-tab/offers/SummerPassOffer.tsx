/*
 * Draws the summer pass sheets and opens the first of them whenever the parent's count of presses
 * goes up. On mount it reports that it is ready, then answers the press that brought it in.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { PurchaseSource } from '@/core/enums/membership';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { LagunexSummerPassSheets } from '@/screens/App/memberships/offer/LagunexSummerPassSheets';

export type SummerPassOfferProps = {
  /** How often the offer has been asked for: each further time opens it. */
  presses: number;
  /** Once the offer can open. */
  onReady(): void;
};

export function SummerPassOffer({ presses, onReady }: SummerPassOfferProps) {
  const { summerPassProps } = useSummerPass();
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);

  // Calls the latest onReady without depending on it, so a parent that passes a new function on
  // each render does not cause another report.
  const report = useEffectEvent(onReady);
  useLayoutEffect(() => report(), []);

  // Runs on mount too, so a first count of 1 opens the sheet at once. A count, unlike a flag,
  // changes again from 1 to 2 after the sheet was closed.
  useEffect(() => {
    if (presses > 0) offerSheet.current?.present();
  }, [presses]);

  return (
    <LagunexSummerPassSheets
      summerPassSheetRef={offerSheet}
      confirmSubscriptionSheetRef={confirmSheet}
      boughtSheetRef={boughtSheet}
      summerPassProps={summerPassProps}
      purchaseSource={PurchaseSource.OTHER}
    />
  );
}
