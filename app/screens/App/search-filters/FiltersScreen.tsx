import { type RouteProp, useRoute } from '@react-navigation/native';
import { useActorRef } from '@xstate/react';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { ScreenLayout } from '@/components';
import { createPendingCalls } from '@/core/debounce';
import { useApolloClient } from '@/core/graphql/hooks';
import type { RootStackParamList } from '@/core/navigation/routes';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { useAllSearchFiltersStore } from '@/domain/search/allSearchFiltersStore';
import { filterMachine } from '@/domain/search/count/filterMachine';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useSearchFilterStore } from '@/domain/search/searchFilterStore';
import { useRefreshSearchFilters } from '@/domain/search/useRefreshSearchFilters';
import { createFilterEdits } from './createFilterEdits';
import { FiltersFooter } from './FiltersFooter';
import { FiltersHeader } from './FiltersHeader';
import { FiltersList } from './FiltersList';
import { FiltersStandIn } from './FiltersStandIn';
import { getShownFilters } from './generations';

/** Every filter that the server knows for the chosen space type, and how many listings they leave. */
export function FiltersScreen({ generation }: { generation: SearchGeneration }) {
  const { params } = useRoute<RouteProp<RootStackParamList, 'CategoriesFiltersScreen'>>();
  const { input, extraParams, location, histogramData, onChange } = params;
  const client = useApolloClient();
  const counter = useActorRef(filterMachine, { input: { input, client, location, extraParams } });
  const [pendingEdits] = useState(createPendingCalls);
  const [edits] = useState(() => createFilterEdits({ generation, counter, pendingEdits, onChange }));
  // Going back by the system is no answer either: Explore's pills read the same store.
  useEffect(() => edits.discard, [edits]);

  const { loading, retry } = useRefreshSearchFilters(true);
  // The pressed choice shows at once, and the list of its filters right after.
  const spaceType = useDeferredValue(
    useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey]),
  );
  const definitions = useAllSearchFiltersStore((state) => state.searchFiltersForSpaceType(spaceType));
  const filters = getShownFilters(generation, definitions);
  const hasFilters = filters.length > 0;

  const hadFilters = useRef(hasFilters);
  useEffect(() => {
    // A count without them knew neither what was chosen before nor their defaults.
    if (hasFilters && !hadFilters.current) counter.send({ type: 'updateWithoutTrackingImmediate' });
    hadFilters.current = hasFilters;
  }, [hasFilters, counter]);

  return (
    <PendingCallsContext value={pendingEdits}>
      <ScreenLayout
        preset="fixed"
        hideHeader
        footer={
          <FiltersFooter
            generation={generation}
            counter={counter}
            edits={edits}
            pendingEdits={pendingEdits}
            hasFilters={hasFilters}
            isLoading={loading && !hasFilters}
          />
        }
      >
        <FiltersHeader onClose={edits.close} />
        {hasFilters ? (
          <FiltersList
            generation={generation}
            filters={filters}
            spaceType={spaceType}
            location={location}
            histogramData={histogramData}
            onFilterChange={edits.change}
          />
        ) : (
          <FiltersStandIn isLoading={loading} onRetry={retry} />
        )}
      </ScreenLayout>
    </PendingCallsContext>
  );
}
