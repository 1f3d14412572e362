export function ListingPremiumFeatures() {
  return null;
}
