/** What the events of a host's special price tell, in whole units of the currency. */
export const getTrackingAttributes = (
  price: number,
  specialPrice: number | undefined,
  bookingId: number,
) => ({
  originalPrice: Math.trunc(price),
  specialOfferPrice: Math.trunc(specialPrice ?? 0),
  bookingId,
});
