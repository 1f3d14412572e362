import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

/**
 * Selects the categories that the search names. After a link or a sign-out it names them before their records
 * are known.
 */
export function selectSearchedCategories() {
  const { space_type_slug: slug, use_case_slugs: slugs } =
    useListingSearchStore.getState().searchInput?.input ?? {};
  const categories = useCategoryStore.getState();

  const spaceType = categories.spaceTypes.find((each) => each.space_type.slug === slug);
  if (spaceType && !categories.selectedSpaceType) categories.setSelectedSpaceType(spaceType);

  const useCases = categories.useCases.filter((each) => slugs?.includes(each.use_case.slug));
  const { selectedUseCases } = categories;
  // Set again even if unchanged, which brings their waitlist back.
  categories.setSelectedUseCases(useCases.length > selectedUseCases.length ? useCases : selectedUseCases);
}
