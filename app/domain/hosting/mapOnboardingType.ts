import type { ListingTypeName } from '@/core/enums/listing';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';

/** The listing type as analytics names it, when a listing is edited and when its type is chosen. */
export function mapOnboardingType(type: ListingTypeName) {
  const tracked = mapListingTypeToTrackingProperty(type);
  return { editTrack: tracked, selectTrack: tracked };
}
