type Props = { listingId: string };

export function ReportListing(_props: Props) {
  return null;
}
