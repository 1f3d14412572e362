import { ListingType } from '@/core/enums/listing';
import { arenaForListingType } from '@/core/listings/helpers/arenaForListingType';
import { calculateDistanceFromPoint } from '@/core/listings/helpers/calculateDistanceFromPoint';
import { childrenPolicy, petsPolicy, restroomPolicy } from '@/core/listings/helpers/listingPolicies';
import type { ListingTypeName } from '@/core/listings/helpers/listingTypeWords';
import { mapListingTypeToTrackingProperty } from '@/core/listings/helpers/mapListingTypeToTrackingProperty';
import { getUserFriendlyListingStatus } from './getUserFriendlyListingStatus';

/** What screens say about a listing. It stands here, not in core, because a status has a colour of the theme. */
export const listingUtils = {
  isPool: (type: ListingTypeName) => type === ListingType.pool,
  getUserFriendlyListingStatus,
  arenaForListingType,
  mapListingTypeToTrackingProperty,
  calculateDistanceFromPoint,
  childrenPolicy,
  petsPolicy,
  restroomPolicy,
};
