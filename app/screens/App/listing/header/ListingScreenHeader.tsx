import type { SharedValue } from 'react-native-reanimated';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';

type Props = {
  listingId: string;
  scrollY: SharedValue<number>;
  /** The offset at which the bar is solid. */
  threshold: number;
  listing?: ListingRecord | EmptyListing;
  preferPasses?: boolean;
};

export function ListingScreenHeader(_props: Props) {
  return null;
}
