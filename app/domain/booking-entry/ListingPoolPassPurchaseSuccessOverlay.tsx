import { ListingPoolPassPurchaseSuccessSheet } from './ListingPoolPassPurchaseSuccessSheet';
import { useListingPoolPassPurchaseSuccessSheet } from './useListingPoolPassPurchaseSuccessSheet';

/** Greets, once, the guest who has just bought a pass. A step of a booking is where they redeem it already. */
export function ListingPoolPassPurchaseSuccessOverlay({ onRedeem }: { onRedeem?(): void }) {
  const { sheetRef, passType, space, dismiss } = useListingPoolPassPurchaseSuccessSheet();
  if (!passType) return null;
  return (
    <ListingPoolPassPurchaseSuccessSheet
      sheetRef={sheetRef}
      passType={passType}
      space={space}
      onRedeemFirstSwim={() => {
        dismiss();
        onRedeem?.();
      }}
      onClose={dismiss}
    />
  );
}
