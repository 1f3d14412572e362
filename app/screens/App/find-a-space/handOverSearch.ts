import type { SnapshotFrom } from 'xstate';
import { searchStore } from '@/core/stores/searchStore';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import { spaceTypesBarVisibilityStore } from '@/domain/search/spaceTypesBarVisibilityStore';
import type { FindASpaceParams } from './FindASpaceParams';
import type { findASpaceMachine } from './findASpaceMachine';
import { selectLocation, selectLocationChanged, selectSearchParams } from './findASpaceSelectors';

/** The caller comes last: Explore searches as soon as it has the new input, and reads the rest from the stores. */
export function handOverSearch(
  snapshot: SnapshotFrom<typeof findASpaceMachine>,
  onChange: FindASpaceParams['onChange'],
) {
  const slug = searchFilterStore.getState().selectedFilters[FilterSpaceTypeKey];
  const { spaceTypes, setSelectedSpaceType } = useCategoryStore.getState();
  setSelectedSpaceType(spaceTypes.find(({ space_type }) => space_type.slug === slug));

  const { spaceTypesBarHidden, setSpaceTypesBarHidden } = spaceTypesBarVisibilityStore.getState();
  if (spaceTypesBarHidden) setSpaceTypesBarHidden(!!slug);

  const place = selectLocation(snapshot);
  const hasMoved = selectLocationChanged(snapshot);
  // The opening place is the search's own. Written again, it would pass for a new one and end a move of the map.
  if (hasMoved) {
    searchStore.getState().setCachedLocation({
      address: place.address,
      currentLatitude: place.latitude,
      currentLongitude: place.longitude,
      manualSearch: true,
    });
  }

  onChange({ ...selectSearchParams(snapshot), space_type_slug: slug }, place, hasMoved);
}
