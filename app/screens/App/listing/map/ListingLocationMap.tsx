type Props = { distance?: number };

export function ListingLocationMap(_props: Props) {
  return null;
}
