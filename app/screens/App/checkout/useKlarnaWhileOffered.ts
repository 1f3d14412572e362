import { useEffect } from 'react';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';

/** Without its row, a guest could not take back the choice of Klarna, and would still pay with it. */
export function useKlarnaWhileOffered(isOffered: boolean) {
  const isUsingKlarna = useCheckoutStore((state) => state.isUsingKlarna);

  useEffect(() => {
    if (isUsingKlarna && !isOffered) checkoutStore.getState().setIsUsingKlarna(false);
  }, [isUsingKlarna, isOffered]);
}
