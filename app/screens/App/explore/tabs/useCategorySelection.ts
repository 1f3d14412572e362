/*
 * Keeps the chosen category in step between the category store, the search filters and incoming
 * links, and gives the strip its tabs. The render derives the selection from the store, and an
 * effect does the writing once there are space types. It copies the choice to the filters, then
 * uses up a waiting link, and on the entry screen settles the default.
 */
import { useEffect, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { SearchSpaceType } from '@/domain/search/categories';
import { DefaultSpaceTypeSlug, ENTRY_DEFAULT_SPACE_TYPE_SLUG } from '@/domain/search/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import { setSearchSpaceType } from '@/domain/search/setSearchSpaceType';
import { chooseCategory } from './categoryChoices';

const withoutAllSpaces = (list: SearchSpaceType[]) =>
  list.filter(({ space_type }) => space_type.slug !== DefaultSpaceTypeSlug);
const findBySlug = (list: SearchSpaceType[], slug?: string) =>
  list.find(({ space_type }) => space_type.slug === slug);

/** The categories on offer and the chosen one, wherever it was chosen: here, by a link or on another screen. */
export function useCategorySelection({ isEntry }: { isEntry: boolean }) {
  const [spaceTypes, selectedSpaceType, deepLinkSpaceType] = useCategoryStore(
    useShallow((state) => [state.spaceTypes, state.selectedSpaceType, state.deepLinkSpaceType] as const),
  );
  // Only once, or the guest could not clear the entry screen's tab.
  const [owesDefault, setOwesDefault] = useState(isEntry);

  const categories = withoutAllSpaces(spaceTypes);
  const selectedSlug = selectedSpaceType?.space_type.slug;

  useEffect(() => {
    // Before the first answer no slug can be matched, so a link or a default waits for it.
    if (spaceTypes.length === 0) return;
    const find = (slug?: string) => findBySlug(withoutAllSpaces(spaceTypes), slug);

    const { selectedFilters, updateSingleFilter } = searchFilterStore.getState();
    if (selectedSlug && selectedSlug !== selectedFilters[FilterSpaceTypeKey]) {
      updateSingleFilter(FilterSpaceTypeKey, selectedSlug);
    }

    if (deepLinkSpaceType) {
      // Cleared first, so that the link is followed once; a slug without a tab is dropped and
      // chooses nothing.
      useCategoryStore.getState().setDeepLinkSpaceType(undefined);
      if (find(deepLinkSpaceType)) chooseCategory(deepLinkSpaceType);
    }

    if (!owesDefault) return;
    if (selectedSlug || deepLinkSpaceType) return setOwesDefault(false);
    // A link can have named its category before there were tabs.
    const searchedSlug = useListingSearchStore.getState().searchInput?.input.space_type_slug;
    // A searched "tennis" wins if it has a tab; "moon" without one falls back to the entry
    // default. If that has no tab either, the default stays owed until the list changes.
    const due = find(searchedSlug ?? undefined) ?? find(ENTRY_DEFAULT_SPACE_TYPE_SLUG);
    if (due) {
      setOwesDefault(false);
      setSearchSpaceType(due.space_type.slug);
    }
  }, [spaceTypes, selectedSlug, deepLinkSpaceType, owesDefault]);

  // While the default is owed, its tab is already shown as chosen, so the strip need not appear
  // without a choice first.
  const shownSlug = selectedSlug ?? (owesDefault ? ENTRY_DEFAULT_SPACE_TYPE_SLUG : undefined);
  return { categories, selection: findBySlug(categories, shownSlug) };
}
