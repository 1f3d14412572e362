import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useCategoryStore } from './categoryStore';

/**
 * Use cases belong to a space type: they survive only the choice of a first one. Without a slug, all spaces.
 * Ask before the search changes. The tab is no measure, since some screens have moved it by then.
 */
export function keepsUseCases(slug?: string | null) {
  const searched = useListingSearchStore.getState().searchInput?.input.space_type_slug;
  return !searched || slug === searched;
}

/** What is left of the picked use cases once this space type is searched. */
export const getKeptUseCaseSlugs = (slug?: string | null) =>
  keepsUseCases(slug) ? useCategoryStore.getState().getSelectedUseCaseSlugs() : [];
