type Props = { listingId: string };

export function ListingAdditionalInfo(_props: Props) {
  return null;
}
