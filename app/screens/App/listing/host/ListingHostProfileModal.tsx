type Props = { visible: boolean; onClose(): void; listingId: string };

export function ListingHostProfileModal(_props: Props) {
  return null;
}
