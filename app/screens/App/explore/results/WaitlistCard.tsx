/*
 * Joins the place and input of the current search from two stores and hands them to the waitlist's
 * subscription form, which follows both as they change.
 */
import { useSearchStore } from '@/core/stores/searchStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchAddress, searchCentre } from '@/domain/search/searchPlace';
import { SpaceTypeSubscription } from '@/screens/App/explore/waitlist/SpaceTypeSubscription';

/** The waitlist of the current search. */
export function WaitlistCard({ isEmptyList = false }: { isEmptyList?: boolean }) {
  const cached = useSearchStore((state) => state.cachedLocation);
  const searchInput = useListingSearchStore((state) => state.searchInput?.input);
  // With `||` an empty address also becomes undefined, so the form gets a text or nothing.
  const location = { ...searchCentre(cached), address: searchAddress(cached) || undefined };
  return <SpaceTypeSubscription isEmptyList={isEmptyList} location={location} searchInput={searchInput} />;
}
