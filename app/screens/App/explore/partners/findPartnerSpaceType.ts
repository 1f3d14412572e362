import type { Partnership } from '@/domain/partnerships/Partnership';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';

/** The programme's category among those that the search offers. */
export const findPartnerSpaceType = ({ listingTypeName }: Partnership) =>
  useCategoryStore
    .getState()
    .spaceTypes.find(({ space_type }) => space_type.listing_type === listingTypeName);
