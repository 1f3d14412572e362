/*
 * Answers from the details alone, before rendering, whether there are facts to show;
 * `ListingFeatures` uses it to decide on the section. The conditions repeat those in the drawing
 * components, so a change there belongs here as well.
 */
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';
import { hasSpaceUseOrAda } from './hasSpaceUseOrAda';

function hasOwnCharacteristics(details: AdditionalDetails): boolean {
  switch (details.__typename) {
    case 'PoolListing':
      // Measures count in pairs: a length of 30 with a width of 0 is no size.
      return !!(
        details.waterSystem ||
        (details.poolWidth && details.poolLength) ||
        (details.poolShallowEndSize && details.poolDeepEndSize)
      );
    case 'HomeListing':
      return !!details.spaceArea;
    case 'PickleballCourtListing':
      return !!(details.courtCount || details.courtSize || details.netType);
    case 'TennisCourtListing':
      return !!(details.courtCount || details.courtSurface);
    case 'BasketballCourtListing':
      return !!(details.courtCount || details.courtSize || details.courtSurface);
    default:
      return false;
  }
}

/** Whether `ListingCharacteristics` draws anything. */
export const hasListingCharacteristics = (details?: AdditionalDetails | null): boolean =>
  !!details?.__typename &&
  details.__typename !== 'Listing' &&
  (hasOwnCharacteristics(details) || hasSpaceUseOrAda(details));
