import { ListingPoolPassPurchaseSuccessSheet } from './ListingPoolPassPurchaseSuccessSheet';
import { useListingPoolPassPurchaseSuccessSheet } from './useListingPoolPassPurchaseSuccessSheet';

/** Greets, once, the guest who has just bought a pass on the way into a booking. */
export function ListingPoolPassPurchaseSuccessOverlay() {
  const { sheetRef, passType, dismiss } = useListingPoolPassPurchaseSuccessSheet();
  if (!passType) return null;
  return (
    <ListingPoolPassPurchaseSuccessSheet
      sheetRef={sheetRef}
      passType={passType}
      onRedeemFirstSwim={dismiss}
      onClose={dismiss}
    />
  );
}
