import { useSearchStore } from '@/core/stores/searchStore';
import { searchAddress, searchCentre } from '@/domain/search/searchPlace';

/** The place where Explore searches, which a moved map takes along. */
export function useQuickFilterLocation() {
  const cached = useSearchStore((state) => state.cachedLocation);
  const { latitude, longitude } = searchCentre(cached);
  const address = searchAddress(cached);
  return { address, latitude, longitude, currentLatitude: latitude, currentLongitude: longitude };
}
