import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { PurchaseSource } from '@/core/enums/membership';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { LagunexSummerPassSheets } from '@/screens/App/memberships/offer/LagunexSummerPassSheets';
import type { OnLoadSheetProps } from './OnLoadSheetProps';
import { useTurn } from './useTurn';

/** The membership offer with its purchase. However the guest leaves it, they have seen it. */
export function SummerPassPopup({ onDismiss }: OnLoadSheetProps) {
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);
  const home = useNavigation();
  const { setPopupValue } = useSeePopup();
  const { loading, shouldShowSummerPass, summerPassProps } = useSummerPass();
  // A purchase ends the offer, but not the sheets that tell of it.
  const hasCome = useTurn(loading ? undefined : shouldShowSummerPass, onDismiss);

  useEffect(() => {
    if (hasCome) offerSheet.current?.present();
  }, [hasCome]);

  function finish() {
    // A sheet steps aside for the saved cards and the terms, and comes back.
    if (!home.isFocused()) return;
    // Left unmarked, it only comes once more.
    setPopupValue(PopupNames.SUMMER_PASS).catch(() => {});
    onDismiss();
  }

  return (
    hasCome && (
      <LagunexSummerPassSheets
        summerPassSheetRef={offerSheet}
        confirmSubscriptionSheetRef={confirmSheet}
        boughtSheetRef={boughtSheet}
        summerPassProps={summerPassProps}
        purchaseSource={PurchaseSource.POPUP}
        onDismiss={finish}
      />
    )
  );
}
