import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { useGuestPassPricing } from '@/domain/passes/useGuestPassPricing';

/** How far a pass covers the booking as it now stands in the checkout. */
export function useCheckoutPassPricing(guestPassId: string | undefined, listingTimezone?: string | null) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);

  return useGuestPassPricing({
    bookingConfig,
    guestPassId,
    amenities: amenities.filter(({ active }) => active),
    fetchPolicy: 'cache-and-network',
    listingTimezone,
  });
}

export type PassCoverage = Omit<ReturnType<typeof useGuestPassPricing>, 'loading' | 'data'>;
