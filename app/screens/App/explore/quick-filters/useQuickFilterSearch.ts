/*
 * Keeps a counting machine in step with the search for as long as the calling component is
 * mounted. The machine starts from the present search and place; after that, changes in either
 * store reach it as 'update' events. The hook returns the actor itself, so a caller has to
 * subscribe to it to render what it counts.
 */
import { useActorRef } from '@xstate/react';
import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { searchStore } from '@/core/stores/searchStore';
import { filterMachine } from '@/domain/search/count/filterMachine';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchCentre } from '@/domain/search/searchPlace';

/** Counts what Explore would find, while a sheet is open. It follows the search, whoever changes that. */
export function useQuickFilterSearch() {
  const client = useApolloClient();
  // The input is read only when the actor is created, which is why later changes must be sent as
  // events.
  const counter = useActorRef(filterMachine, {
    input: { input: getCountInput(), client, location: {}, extraParams: { optInSearchV2: true } },
  });

  // Subscribing to the stores directly sends updates without rendering the component again.
  useEffect(() => {
    const follow = () => {
      // A stopped or finished actor takes no more events, so the status is checked before each
      // one.
      if (counter.getSnapshot().status === 'active') counter.send({ type: 'update', value: getCountInput() });
    };
    const stops = [
      useListingSearchStore.subscribe((now, before) => now.searchInput !== before.searchInput && follow()),
      searchStore.subscribe((now, before) => now.cachedLocation !== before.cachedLocation && follow()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [counter]);

  return counter;
}

/** Names every field that a search may lose again: the count merges a change over what it knows. */
function getCountInput(): DynamicSearchInput {
  // Before the first search there is no input, and the fields below are then undefined while the
  // centre is still given.
  const input = useListingSearchStore.getState().searchInput?.input ?? {};
  return {
    adults: input.adults,
    children: input.children,
    infants: input.infants,
    pets: input.pets,
    date: input.date,
    start_time: input.start_time,
    end_time: input.end_time,
    flexibleStartDate: input.flexibleStartDate,
    flexibleEndDate: input.flexibleEndDate,
    flexibleDuration: input.flexibleDuration,
    flexibleStartRangeHours: input.flexibleStartRangeHours,
    weekend: input.weekend,
    ...searchCentre(searchStore.getState().cachedLocation),
  };
}
