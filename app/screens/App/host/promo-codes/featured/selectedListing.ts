/*
 * Reads the selected listing from the store outside of React, so callers get its state at that
 * moment and no updates.
 */
import { GlobalListingType } from '@/core/analytics/plan/enums';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';

/** The host's selected listing, unless the codes at hand are another one's. */
export function findSelectedListing(listingId: string) {
  const { selectedListing } = hostAnalyticsStore.getState();
  return selectedListing?.id === String(listingId) ? selectedListing : undefined;
}

export function trackedListingType(listingId: string) {
  // Falls back to `Other` when another listing is selected or the type is missing.
  const type = findSelectedListing(listingId)?.listingType?.name;
  return type ? mapListingTypeToTrackingProperty(type) : GlobalListingType.Other;
}
