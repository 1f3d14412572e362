import { GlobalListingType } from '@/core/analytics/plan/enums';
import type { ListingTypeName } from '@/core/enums/listing';

/** The tracking plan spells a type with a capital, and counts those it lacks as `Other`. */
export function mapListingTypeToTrackingProperty(type: ListingTypeName): GlobalListingType {
  const members = Object.entries(GlobalListingType);
  const match = members.find(([name]) => name.charAt(0).toLowerCase() + name.slice(1) === type);
  return match?.[1] ?? GlobalListingType.Other;
}
