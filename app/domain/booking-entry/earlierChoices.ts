import type { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { BookingFlowParams } from './BookingFlowParams';

type Checkout = ReturnType<typeof checkoutStore.getState>;

/**
 * What a guest who has been in the checkout of this very booking has chosen there. It holds on every way back into it.
 */
export function earlierChoices(
  { listingId, bookingId, customPrice, bookingConfig, amenities, promoCode, withoutPass }: Checkout,
  listing: { id: string },
  inquiryId?: number,
): BookingFlowParams | undefined {
  // The terms of a special offer are its host's.
  if (listingId !== listing.id || bookingId !== inquiryId || customPrice) return undefined;
  return { ...bookingConfig, premiumAmenities: amenities, promoInfo: promoCode, withoutPass };
}
