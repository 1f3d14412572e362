import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnboardingRegion } from '@/domain/listing-location/useOnboardingRegion';
import { querySearch } from '@/domain/search/searchDocuments';

/** What guests find around a listing, and where that is. Nothing until then, nor where the search fails. */
export function useNearbyListings(listingId?: string | number) {
  const { region, selectedLocation, loading, isResolving } = useOnboardingRegion({ listingId });
  const { latitude, longitude } = region;
  const { data } = useQuery(querySearch, {
    variables: { input: { latitude, longitude, adults: 1, first: 50, page: 1, space_type_slug: 'pool' } },
    skip: !listingId || loading || isResolving,
    // Past the cache: it keeps one record a listing, but price and distance belong to the search.
    fetchPolicy: 'no-cache',
    context: ownErrors.context,
  });
  return { listings: data?.dynamicSearch.data ?? [], centre: { latitude, longitude }, selectedLocation };
}
