import { useEffect } from 'react';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { MAP_AREA, useHasMapMoved } from '@/domain/search/defaultSearch/mapStart';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import type { FindASpaceParams } from './FindASpaceParams';
import { FindASpaceProvider } from './FindASpaceProvider';
import { FindASpaceScreenImpl } from './FindASpaceScreenImpl';

type Props = FindASpaceParams & { generation: SearchGeneration };

/** One visit: its search lives as long as the screen. */
export function FindASpace({ input, extraParams, location, ...rest }: Props) {
  const hasMapMoved = useHasMapMoved();
  useEffect(() => putBackSpaceType, []);
  // Left from a former visit, it would pass for a choice made on this one.
  const opening = { ...input, isFromFilter: undefined };

  return (
    <FindASpaceProvider
      input={opening}
      extraParams={extraParams}
      location={location}
      mapLocation={hasMapMoved ? MAP_AREA : undefined}
    >
      <FindASpaceScreenImpl {...rest} />
    </FindASpaceProvider>
  );
}

/** Explore's bar and filters read the type that was picked here, but only "Show" has it searched. */
function putBackSpaceType() {
  const searched = useCategoryStore.getState().selectedSpaceType?.space_type.slug;
  const { selectedFilters, updateSingleFilter } = searchFilterStore.getState();
  if (selectedFilters[FilterSpaceTypeKey] !== searched) updateSingleFilter(FilterSpaceTypeKey, searched);
}
