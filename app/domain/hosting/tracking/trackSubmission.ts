/*
 * Sends the analytics event for a listing handed in for review, built from the listing passed in
 * and from the onboarding store.
 */
import { metaFormatters } from '@/components/utils/address/metaFormatters';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { mapOnboardingType } from '@/domain/hosting/mapOnboardingType';

type Listing = {
  id: string;
  city: string;
  state: string;
  country_code: string;
  zip_code: string | null;
  listingType?: { name: ListingTypeName };
};

/** The host wants the listing in onboarding to go live. */
export function trackSubmission(listing?: Listing | null) {
  // Read at the moment of the call, without subscribing to the store.
  const { listingId, listingType, enteredFrom } = onboardingStore.getState();
  const { getCity, getCountryCode, getPostalCode, getState } = metaFormatters;
  const country = listing?.country_code;
  // The listing's own id wins over the store's and goes out under two names, `listingId` and
  // `poolId`.
  const id = listing?.id ?? listingId;
  // For the type the order is reversed: the store's comes first, then the listing's, then `pool`.
  SegmentService.client?.hostSubmittedListingForReview({
    globalListingType: mapOnboardingType(listingType || listing?.listingType?.name || ListingType.pool)
      .editTrack,
    pressedSaveExit: false,
    listingCityMetaFormat: getCity(listing?.city),
    listingCountryCode: getCountryCode(country),
    listingStateMetaFormat: getState(listing?.state),
    listingZipcodeMetaFormat: getPostalCode(listing?.zip_code ?? '', country),
    enteredFrom,
    listingId: id,
    poolId: id,
  });
}
