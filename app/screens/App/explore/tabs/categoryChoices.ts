/*
 * Carries out the presses on the strip. Both kinds of press give a light haptic tick; a category
 * then goes to the search and to analytics through chooseCategory, while a use case goes to the
 * category store. The current choice is not kept here but read from the store at the moment of the
 * press.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import type { SearchUseCase } from '@/domain/search/categories/categories';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { haptics } from '@/platform/haptics';
import { categoriesToMarkAsNew, dismissNewBadge } from './newBadge';

const selectedSlug = () => useCategoryStore.getState().selectedSpaceType?.space_type.slug;

/** Without a slug, all spaces. */
export function chooseCategory(slug: string | undefined, { keepsUseCases = true } = {}) {
  setSearchSpaceType(slug);
  // The use cases live in two stores, so both are cleared together; otherwise the search could
  // still filter by slugs that are no longer selected.
  if (!keepsUseCases) {
    useCategoryStore.getState().setSelectedUseCases();
    useListingSearchStore.getState().setSingleSearchInput('use_case_slugs');
  }
  SegmentService.client?.userPressedCategoryTab({ isListView: true, tabName: slug ?? 'none' });
}

/** A second press clears the choice. */
export function pressCategory(slug: string, options: { keepsUseCases: boolean }) {
  if (categoriesToMarkAsNew.includes(slug)) dismissNewBadge({ category: slug, isHomePage: true });
  haptics.trigger('impactLight', TIC_OPTIONS);
  // With "pool" chosen, pressing "pool" passes undefined, which means all spaces.
  chooseCategory(slug === selectedSlug() ? undefined : slug, options);
}

export function pressUseCase(useCase: SearchUseCase) {
  haptics.trigger('impactLight', TIC_OPTIONS);
  useCategoryStore.getState().selectUseCase(useCase);
  // A collection's title must not stay over the results of another search.
  useCategoriesEntryStore.getState().setSelectedCollection(undefined);
}
