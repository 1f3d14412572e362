/** Greets, once, the guest who has just bought a pass on the way into a booking. */
export function ListingPoolPassPurchaseSuccessOverlay() {
  return null;
}
