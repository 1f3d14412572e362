/** Of a host's special price, in whole units. */
export const getTrackingAttributes = (
  price: number,
  specialPrice: number | undefined,
  bookingId: number,
) => ({
  originalPrice: Math.trunc(price),
  specialOfferPrice: Math.trunc(specialPrice ?? 0),
  bookingId,
});
