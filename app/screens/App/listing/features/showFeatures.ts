/*
 * Tells whether either feature list has an entry; missing, null and empty lists count as none.
 */
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';
import { getFeatureLists } from './getFeatureLists';

export function showFeatures(details?: AdditionalDetails | null): boolean {
  const { spaceFeatures, features } = getFeatureLists(details);
  return !!spaceFeatures?.length || !!features?.length;
}
