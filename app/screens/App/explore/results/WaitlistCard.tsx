import { DEFAULT_LOCATION } from '@/core/notifications/todayTabStore';
import { useSearchStore } from '@/core/stores/searchStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchCentre } from '@/screens/App/explore/search/buildSearchInput';
import { SpaceTypeSubscription } from '@/screens/App/explore/waitlist/SpaceTypeSubscription';

/** The waitlist of the current search. */
export function WaitlistCard({ isEmptyList = false }: { isEmptyList?: boolean }) {
  const cached = useSearchStore((state) => state.cachedLocation);
  const searchInput = useListingSearchStore((state) => state.searchInput?.input);
  const location = { ...searchCentre(cached), address: cached?.address ?? DEFAULT_LOCATION.address };
  return <SpaceTypeSubscription isEmptyList={isEmptyList} location={location} searchInput={searchInput} />;
}
