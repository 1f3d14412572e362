import { useEffectEvent, useLayoutEffect } from 'react';
import { updateOpenSteps } from '@/domain/booking-entry/updateOpenSteps';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/**
 * Hands what is changed in the checkout back to the earlier steps, so that a guest who returns to them finds it there.
 */
export function useHandBackChanges(guestPass: GuestPass | null | undefined, upsellPassInfo?: UpsellPassInfo) {
  const checkout = useOwnCheckout();
  const handBack = useEffectEvent(() => {
    const { bookingConfig, amenities, promoCode, withoutPass } = checkout.getState();
    updateOpenSteps(checkout, {
      ...bookingConfig,
      premiumAmenities: amenities,
      promoInfo: promoCode,
      guestPass,
      withoutPass,
      upsellPassInfo,
      // Asked anew, since it depends on the party and the time.
      isReservation: undefined,
    });
  });
  useLayoutEffect(() => () => handBack(), []);
}
