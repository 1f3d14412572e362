export function ListingFeatures() {
  return null;
}
