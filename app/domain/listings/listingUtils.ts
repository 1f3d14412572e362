/*
 * Gathers the listing helpers in one object, so that a caller needs a single import. Apart from
 * `isPool`, the entries are the imported functions themselves, so a change to their behavior
 * belongs in their own modules.
 */
import type { ListingTypeName } from '@/core/enums/listing';
import { ListingType } from '@/core/enums/listing';
import { calculateDistanceFromPoint } from './calculateDistanceFromPoint';
import { getUserFriendlyListingStatus } from './getUserFriendlyListingStatus';
import { childrenPolicy, petsPolicy, restroomPolicy } from './listingPolicies';
import { arenaForListingType } from './type-names/arenaForListingType';
import { mapListingTypeToTrackingProperty } from './type-names/mapListingTypeToTrackingProperty';

/** What screens say about a listing. */
export const listingUtils = {
  // Matches one type exactly; a court, a backyard or an unknown name gives false.
  isPool: (type: ListingTypeName) => type === ListingType.pool,
  getUserFriendlyListingStatus,
  arenaForListingType,
  mapListingTypeToTrackingProperty,
  calculateDistanceFromPoint,
  childrenPolicy,
  petsPolicy,
  restroomPolicy,
};
