/*
 * Gathers the selected space type, the use case that has a waitlist and the partnerships, and
 * works out whether the offer should be hidden. With no space type selected, the default one is
 * used.
 */
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { DEFAULT_SPACE_TYPE } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';

/** What a waitlist would be for, and whether there is one at all. */
export function useSubscriptionInfo() {
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type) ?? DEFAULT_SPACE_TYPE;
  const waitlistedUseCase = useCategoryStore((state) => state.waitlistedUseCase?.use_case);
  const { partnerships } = useActivePartnerships();

  // Hidden when neither source gives a waitlist: a use case is enough by itself, even if the space
  // type has no listing type to wait for.
  const hide = spaceType.waitlist_listing_type == null && !waitlistedUseCase;
  return { spaceType, waitlistedUseCase, partnerships, hide };
}
