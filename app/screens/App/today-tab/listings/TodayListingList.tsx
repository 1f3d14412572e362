type Props = { searchType: 'popular' | 'new' | 'favorites' };

/** A row of pools around the guest's place. */
export function TodayListingList({ searchType }: Props) {
  void searchType;
  return null;
}
