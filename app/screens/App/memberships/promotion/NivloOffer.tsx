import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { LagunexPremiumSheets } from '@/screens/App/memberships/sell/LagunexPremiumSheets';

type Props = {
  /** How often the offer has been asked for: each time opens it. */
  requests: number;
  onRefresh(): void;
};

/** The season's offers leave the Nivlo pass out, so it has its own. */
export function NivloOffer({ requests, onRefresh }: Props) {
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);

  useEffect(() => {
    if (requests > 0) offerSheet.current?.present();
  }, [requests]);

  return (
    <LagunexPremiumSheets
      nivloMode
      touchpointScreen="upsell"
      checkoutSheetRef={offerSheet}
      confirmSubscriptionSheetRef={confirmSheet}
      boughtSheetRef={boughtSheet}
      onRefresh={onRefresh}
    />
  );
}
