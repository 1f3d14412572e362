import { passToUse } from '@/domain/booking-entry/passToUse';
import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import type { OwnCheckout } from '@/domain/bookings/checkoutStore';
import { startingAmenities } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { CheckoutParams } from './CheckoutParams';

/** Puts the booking, as the earlier steps have made it, into the store from which the checkout works. */
export function startCheckout(checkout: OwnCheckout, listing: BookedListing, params: CheckoutParams) {
  const bookingConfig = toBookingConfig(params);
  const isSpecialOffer = params.mode === 'special_offer_checkout';
  const store = checkout.getState();
  const bookingId = params.bookingId === undefined ? undefined : Number(params.bookingId);
  // An offer is opened from its conversation, so no earlier step has begun the booking.
  const isReturn = !!store.customPrice && store.bookingId === bookingId;
  if (isSpecialOffer && !isReturn) store.beginBooking();
  store.initializeStore({
    bookingConfig,
    listingId: listing.id,
    bookingId,
    // An offer may have none, and then the listing's free ones are no part of it.
    amenities: isSpecialOffer ? params.premiumAmenities : startingAmenities(listing, params.premiumAmenities),
    // The price of an earlier offer must not stay for this booking, nor a promo code for an offer.
    customPrice: isSpecialOffer ? params.customPrice : undefined,
    promoCode: isSpecialOffer ? undefined : params.promoInfo,
    selectedPass: passToUse(params),
    withoutPass: params.withoutPass,
  });
  store.updateBookingConfig(bookingConfig);
}
