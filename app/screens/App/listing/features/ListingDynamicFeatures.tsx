/*
 * Reads the details from the listing context, turns them into feature lists and leaves the drawing
 * to `Features`.
 */
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { Features } from './Features';
import { getFeatureLists } from './getFeatureLists';

export function ListingDynamicFeatures() {
  const { additionalDetails } = ListingDetailContext.useListingDetailContext();
  return <Features {...getFeatureLists(additionalDetails)} />;
}
