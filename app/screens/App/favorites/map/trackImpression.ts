/*
 * Reports one listing card as seen, together with its distance, its better discount and the
 * selected day.
 */
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import type { SearchPool } from '@/domain/search/SearchPool';
import { aboutOffer, distanceUnitIn, trackListingImpression } from '@/domain/search/searchTracking';
import { distanceOf } from './distanceOf';

/** The guest saw the card, the `index`th of the list. */
export function trackImpression(listing: SearchPool, index: number, searchId: string) {
  const { featured_promo_code_percent, grand_opening_discount_percent } = listing.pricing;
  // The larger discount counts: null and 20 give 20, while two nulls give 0, which is passed on as
  // undefined.
  const deal = Math.max(featured_promo_code_percent ?? 0, grand_opening_discount_percent ?? 0);
  // Read through getState, as this is a plain function and cannot call the hook.
  const day = useFindSpaceStore.getState().searchFilters?.selectedDate;

  trackListingImpression(
    { listing: { ...listing, distance: distanceOf(listing) }, orderInSearchResults: index, searchId },
    {
      ...aboutOffer(listing, day, deal || undefined),
      badgeName: 'quality',
      reportedDistanceUnit: distanceUnitIn(listing.country_code),
    },
  );
}
