import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { chosenOf } from '@/domain/bookings/chosenAmenities';
import { useGuestPassPricing } from '@/domain/passes/booking/useGuestPassPricing';

/** How far a pass covers the booking as it now stands in the checkout. */
export function useCheckoutPassPricing(guestPassId: string | undefined, listingTimezone?: string | null) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);

  return useGuestPassPricing({
    bookingConfig,
    guestPassId,
    amenities: chosenOf(amenities),
    fetchPolicy: 'cache-and-network',
    listingTimezone,
  });
}
