export function ListingStickers() {
  return null;
}
