import { useCategoryStore } from '@/domain/search/categoryStore';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchFilterStore } from '@/domain/search/searchFilterStore';

/** A search can name its categories before their records are known: after a link, or a sign-out. */
export function selectSearchedCategories() {
  const { space_type_slug: slug, use_case_slugs: slugs } =
    useListingSearchStore.getState().searchInput?.input ?? {};
  const categories = useCategoryStore.getState();

  const spaceType = categories.spaceTypes.find((each) => each.space_type.slug === slug);
  if (spaceType && !categories.selectedSpaceType) {
    categories.setSelectedSpaceType(spaceType);
    searchFilterStore.getState().updateSingleFilter(FilterSpaceTypeKey, slug);
  }

  const useCases = categories.useCases.filter((each) => slugs?.includes(each.use_case.slug));
  if (useCases.length > categories.selectedUseCases.length) categories.setSelectedUseCases(useCases);
}
