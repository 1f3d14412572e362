/**
 * Picks the amount to show and the one to compare it with, taking full prices before plain ones.
 * Without a discounted price both are the same, and without a pass both are undefined.
 */
type Money = { amount: number } | null;

type PricedPass = {
  price?: Money;
  fullPrice?: Money;
  discountedPrice?: Money;
  discountedFullPrice?: Money;
  upsellDiscount?: { discountAmount?: Money } | null;
};

/** In cents. */
export function getPassDiscountDetails(pass: PricedPass | null | undefined) {
  const compareToPriceAmount = (pass?.fullPrice ?? pass?.price)?.amount;
  const discounted = (pass?.discountedFullPrice ?? pass?.discountedPrice)?.amount;
  return {
    displayedPriceAmount: discounted ?? compareToPriceAmount,
    compareToPriceAmount,
    discountAmount: pass?.upsellDiscount?.discountAmount?.amount ?? 0,
  };
}
