/**
 * Test ids of the banners, kept as literal types by the const assertion.
 */
export const SmartPricingBannerTestIds = {
  offPeakPromo: 'off-peak-promo-banner',
  checkoutLongBooking: 'checkout-long-booking-banner',
  listingSameDayFloating: 'listing-same-day-floating-banner',
} as const;
