import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { DefaultSpaceTypeSlug, resolveEntrySpaceTypeSlug } from '@/domain/search/categoriesConstants';
import { useCategoriesEntryStore } from '@/domain/search/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { NO_HAND_OVER } from '@/domain/search/defaultSearch/resetSearchToDefault';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import { setSearchSpaceType } from '@/domain/search/setSearchSpaceType';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { selectSearchedCategories } from './selectSearchedCategories';

const ALL_USE_CASES = 'all';

/** Applies the category that Explore was opened on. The search waits while `isPending`, and calls `finish` after. */
export function useHandOver() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<GuestTabRoute, 'ExploreTab'>>();
  const spaceType =
    params?.initialTab || (params?.comingFromHomePage ? resolveEntrySpaceTypeSlug() : undefined);
  const useCase = params?.initialUseCase || undefined;
  // Each press brings parameters of its own, also where it asks for the same as the last.
  const asked = spaceType || useCase ? params : undefined;
  const [applied, setApplied] = useState<object>();

  useLayoutEffect(() => {
    if (asked?.comingFromHomePage && asked.initialTab) clearFilters();
    if (asked) apply(spaceType, useCase);
    setApplied(asked);
  }, [asked, spaceType, useCase]);

  function finish() {
    if (!asked) return;
    dropUnknown(spaceType, useCase);
    navigation.setParams(NO_HAND_OVER as never);
  }

  return { isPending: Boolean(asked) && asked !== applied, finish };
}

/** They would leave out some of what Home's picture promises. When the guest comes, and with whom, stays the same. */
function clearFilters() {
  searchFilterStore.getState().resetSelectedFilters();
  useListingSearchStore.getState().setSingleSearchInput('filters', undefined);
}

function apply(spaceType?: string, useCase?: string) {
  useCategoriesEntryStore.getState().setSelectedCollection(undefined);
  if (spaceType) setSearchSpaceType(spaceType === DefaultSpaceTypeSlug ? undefined : spaceType);
  useCategoryStore.getState().setSelectedUseCases([]);
  const slugs = useCase && useCase !== ALL_USE_CASES ? [useCase] : undefined;
  useListingSearchStore.getState().setSingleSearchInput('use_case_slugs', slugs);
  selectSearchedCategories();
}

/** A slug that has no tab or chip would narrow the search with no way to take it back. */
function dropUnknown(spaceType?: string, useCase?: string) {
  const { spaceTypes, useCases } = useCategoryStore.getState();
  const { searchInput, setSingleSearchInput } = useListingSearchStore.getState();
  const { space_type_slug, use_case_slugs } = searchInput?.input ?? {};

  if (spaceType === space_type_slug && !spaceTypes.some((each) => each.space_type.slug === spaceType))
    setSearchSpaceType(undefined);
  if (
    useCase &&
    use_case_slugs?.includes(useCase) &&
    !useCases.some((each) => each.use_case.slug === useCase)
  )
    setSingleSearchInput('use_case_slugs', undefined);
}
