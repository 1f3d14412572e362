/*
 * Words the number of results, such as "3 pools", with the noun taken from the listing type and
 * put in the plural by count.
 */
import pluralize from 'pluralize';
import type { ListingTypeName } from '@/core/enums/listing';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { DEFAULT_SPACE_TYPE } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { SearchPool } from '@/domain/search-records/SearchPool';

export const getListingCountLabel = (count: number, listingType: ListingTypeName) =>
  pluralize(arenaForListingType(listingType), count, true);

/** Without a space type the results are pools, unless there are others among them. */
export function useListingCountLabel(count: number, listings: readonly SearchPool[]) {
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type);
  const { listing_type } = spaceType ?? DEFAULT_SPACE_TYPE;
  // A chosen space type settles the noun without a look at the listings. Otherwise a single
  // listing of another type than the default is enough to drop the type, while an empty list keeps
  // it.
  const isMixed = !spaceType && listings.some((listing) => listing.listing_type !== listing_type);
  return getListingCountLabel(count, isMixed ? undefined : listing_type);
}
