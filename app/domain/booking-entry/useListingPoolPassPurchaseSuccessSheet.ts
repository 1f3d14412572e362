import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type { PassType } from '@/core/enums/passes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { BookingFlowParams } from './BookingFlowParams';

type Purchase = Pick<BookingFlowParams, 'openPoolPassPurchaseSuccess' | 'purchasedPassType' | 'guestPass'> & {
  /** The listing's page has the guest's pass under this name. */
  purchasedPass?: GuestPass;
};

/**
 * Reads from the screen's parameters that a pass was just bought, and then clears them, so that the sheet opens once.
 */
export function useListingPoolPassPurchaseSuccessSheet() {
  const navigation = useNavigation();
  const purchase = useRoute().params as Purchase | undefined;
  const sheetRef = useRef<SheetHandle>(null);
  const [passType, setPassType] = useState<PassType>();

  // The guest may have gone on to another screen while the pass was being paid.
  const isNews = useIsScreenFocused() && purchase?.openPoolPassPurchaseSuccess === true;
  const bought = purchase?.purchasedPassType;
  useEffect(() => {
    if (!isNews || !bought) return;
    setPassType(bought);
    const isTold: Purchase = { openPoolPassPurchaseSuccess: false, purchasedPassType: undefined };
    navigation.setParams(isTold as never);
  }, [isNews, bought, navigation]);

  // `passType` mounts the sheet, which can only be presented after that.
  useEffect(() => {
    if (!passType) return;
    const frame = requestAnimationFrame(() => sheetRef.current?.present());
    return () => cancelAnimationFrame(frame);
  }, [passType]);

  const dismiss = () => setPassType(undefined);
  const space = (purchase?.guestPass ?? purchase?.purchasedPass)?.pass.listing?.listingType?.name;
  return { sheetRef, passType, space, dismiss };
}
