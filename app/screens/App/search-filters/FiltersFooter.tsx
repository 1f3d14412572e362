/*
 * Draws a button that clears the filters and one that applies them, labelled with the number of
 * matching listings. That number comes from the `counter` machine, the number of active filters
 * from the store, and `pendingEdits` tells whether a change is still waiting. The footer decides
 * only what is shown; both presses go straight to `edits`.
 */
import { useSelector } from '@xstate/react';
import pluralize from 'pluralize';
import { useSyncExternalStore } from 'react';
import type { ActorRefFrom } from 'xstate';
import type { PendingCalls } from '@/core/debounce';
import { CountButton } from '@/domain/search/count/CountButton';
import type { filterMachine } from '@/domain/search/count/filterMachine';
import { SearchFooter } from '@/domain/search/count/SearchFooter';
import { showListingsLabel } from '@/domain/search/count/showListingsLabel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useSearchFilterStore } from '@/domain/search/searchFilterStore';
import type { FilterEdits } from './createFilterEdits';

type Props = {
  generation: SearchGeneration;
  counter: ActorRefFrom<typeof filterMachine>;
  edits: FilterEdits;
  pendingEdits: PendingCalls;
  hasFilters: boolean;
  isLoading: boolean;
};

/**
 * In `v1` a total of 1 gives `Show 1 listing` and 0 gives `Show 0 listings`. An unknown total
 * takes the shared label in both generations.
 */
const getLabel = (generation: SearchGeneration, total?: number) =>
  generation === 'v2' || total === undefined
    ? showListingsLabel(total)
    : `Show ${pluralize('listing', total, true)}`;

export function FiltersFooter({ generation, counter, edits, pendingEdits, hasFilters, isLoading }: Props) {
  const activeCount = useSearchFilterStore((state) => state.activeFilterCount());
  const isCounting = useSelector(counter, (state) => state.matches('searching'));
  // Both functions are passed without their object, so they must not rely on `this`.
  const isEditing = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting);
  // The last count says nothing of a change that is still to be counted, nor of filters that are not known.
  const total = useSelector(counter, (state) =>
    state.matches('idle') && !state.context.hasFailed ? state.context.total : undefined,
  );

  return (
    <SearchFooter
      clearLabel={activeCount > 0 ? `Clear filters (${activeCount})` : 'Clear'}
      onClear={edits.clear}
    >
      <CountButton
        label={getLabel(generation, hasFilters && !isEditing ? total : undefined)}
        isCounting={isCounting || isLoading}
        onPress={edits.apply}
      />
    </SearchFooter>
  );
}
