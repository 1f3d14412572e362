import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { startingAmenities } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { CheckoutParams } from './CheckoutParams';

/** Puts the booking that the steps before have made into the store, which the checkout shows and changes. */
export function startCheckout(listing: BookedListing, params: CheckoutParams) {
  const bookingConfig = toBookingConfig(params);
  const isSpecialOffer = params.mode === 'special_offer_checkout';
  const store = checkoutStore.getState();
  // No step before has done it: an offer is opened from its conversation.
  if (isSpecialOffer) store.beginBooking();
  store.initializeStore({
    bookingConfig,
    listingId: listing.id,
    amenities: startingAmenities(listing, params.premiumAmenities),
    // An old offer's price must not price this booking, nor a code an offer.
    customPrice: isSpecialOffer ? params.customPrice : undefined,
    promoCode: isSpecialOffer ? undefined : params.promoInfo,
    selectedPass: isSpecialOffer || params.isPaidPartnership ? undefined : params.guestPass,
  });
  store.updateBookingConfig(bookingConfig);
  store.setHasPassUpsell(!!params.upsellPassInfo);
}
