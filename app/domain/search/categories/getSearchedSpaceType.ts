import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useCategoryStore } from './categoryStore';

/** The slug of what Explore searches, which has no tab yet before the first answer. None for all spaces. */
export const getSearchedSpaceType = () =>
  useCategoryStore.getState().selectedSpaceType?.space_type.slug ??
  useListingSearchStore.getState().searchInput?.input.space_type_slug;
