type Props = { listingId: string };

export function ListingReviews(_props: Props) {
  return null;
}
