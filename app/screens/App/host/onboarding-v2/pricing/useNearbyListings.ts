import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { DefaultSpaceTypeSlug } from '@/domain/search/categoriesConstants';
import { querySearch } from '@/domain/search/searchDocuments';

/** Spaces of its kind around a listing, and where that is. Nothing until then, nor where the search fails. */
export function useNearbyListings(listingId?: string | number) {
  const { region, selectedLocation, loading, isResolving } = useOnboardingRegion({ listingId });
  const { latitude, longitude } = region;
  const listingType = useOnboardingListingType() ?? 'pool';
  const space_type_slug = isPool(listingType) ? 'pool' : DefaultSpaceTypeSlug;
  const { data } = useQuery(querySearch, {
    variables: { input: { latitude, longitude, adults: 1, first: 50, page: 1, space_type_slug } },
    skip: !listingId || loading || isResolving,
    // Past the cache: it keeps one record a listing, but price and distance belong to the search.
    fetchPolicy: 'no-cache',
    context: ownErrors.context,
  });
  const listings = (data?.dynamicSearch.data ?? []).filter(
    ({ listing_type }) => listing_type === listingType,
  );
  return { listings, centre: { latitude, longitude }, selectedLocation };
}
