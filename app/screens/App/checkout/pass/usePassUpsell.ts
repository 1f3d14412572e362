import { useEffect, useState } from 'react';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { whyNoTrial } from '@/domain/passes/booking/getAvailableMemberships';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/**
 * The pass whose trial begins with the booking. The guest may change to another of the host's. While the booking as it
 * stands is none to begin with, there is no pass, but the reason.
 */
export function usePassUpsell(received: UpsellPassInfo | undefined, guestPass: GuestPass | null | undefined) {
  const [chosen, setChosen] = useState(received?.hostPass ? received : undefined);
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const setHasPassUpsell = useCheckoutStore((state) => state.setHasPassUpsell);
  const whyNot = chosen && whyNoTrial(chosen.hostPass, guestPass, bookingConfig);
  const upsellPassInfo = whyNot ? undefined : chosen;

  const hasPassUpsell = !!upsellPassInfo;
  useEffect(() => setHasPassUpsell(hasPassUpsell), [hasPassUpsell, setHasPassUpsell]);

  const changePass = (hostPass: HostPassV2) =>
    setChosen(
      (info) =>
        info && {
          ...info,
          hostPass,
          passPricing: info.allPassesPricing.find(({ id }) => String(id) === String(hostPass.id)),
        },
    );
  return { upsellPassInfo, whyNot, changePass };
}
