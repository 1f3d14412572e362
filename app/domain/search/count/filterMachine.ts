import { assign, fromPromise, setup } from 'xstate';
import { SegmentService } from '@/core/analytics/SegmentService';
import { debounce } from '@/core/debounce';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { getKeptUseCaseSlugs } from '@/domain/search/categories/keptUseCases';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import type { SearchViewport } from '@/domain/search/listingSearchStore';
import { degreesFromMiles } from '@/domain/search/mapGeometry';
import type { SearchPlace } from '@/domain/search/searchPlace';
import { countListings, mergeFindASpaceSearchInput } from './countListings';
import type { QuickFilterPreview } from './QuickFilterPreview';
import { reconnection } from './reconnection';

export const COUNT_PAUSE_MS = 500;

type EditedSearch = DynamicSearchInput & SearchViewport;

type Setup = {
  /** The search being edited. Its filters are the stores', read when a count starts. */
  input: EditedSearch;
  client: GraphQLClient;
  location: SearchPlace & { longitudeDelta?: number };
  /** Further fields of the search. Those of `input` go before them. */
  extraParams?: DynamicSearchInput;
};

type Context = Setup & {
  initialInput: EditedSearch;
  locationChanged?: boolean;
  /** The latest count. A failed one leaves it as it was. */
  total?: number;
  /** The last count failed: `total` is that of an earlier search. */
  hasFailed?: boolean;
  /** Counted in place of what the stores hold. */
  preview?: QuickFilterPreview | null;
};

type Event =
  | { type: 'distance changed'; value?: number }
  /** `meta` names the edit for analytics. */
  | { type: 'update'; value: EditedSearch & ReportedEdit; meta?: string }
  | { type: 'reset' }
  | { type: 'updateWithoutTracking' }
  | { type: 'updateWithoutTrackingImmediate' }
  | { type: 'setPreview'; preview: QuickFilterPreview }
  | { type: 'clearPreview' }
  | { type: 'reconnected' };

function countFor({ client, input, extraParams, preview }: Context) {
  const search = mergeFindASpaceSearchInput(input, extraParams);
  const selectedFilters = preview?.selectedFilters ?? searchFilterStore.getState().selectedFilters;
  const party = {
    adults: preview?.adults ?? search.adults,
    children: preview?.children ?? search.children,
    infants: preview?.infants ?? search.infants,
    pets: preview?.pets ?? search.pets,
  };
  const spaceType = selectedFilters[FilterSpaceTypeKey];
  return countListings(client, { ...search, ...party }, selectedFilters, {
    spaceType,
    useCases: preview?.useCaseSlugs ?? getKeptUseCaseSlugs(spaceType),
  });
}

/**
 * Counts the listings that an edited search would find: at its start, and half a second after the last change.
 * Write a change to the stores first, and then send the event.
 */
export const filterMachine = setup({
  types: { context: {} as Context, events: {} as Event, input: {} as Setup },
  actors: { search: fromPromise(({ input }: { input: Context }) => countFor(input)), reconnection },
}).createMachine({
  id: 'filter.ui',
  context: ({ input }) => ({ ...input, initialInput: input.input }),
  initial: 'searching',
  states: {
    searching: {
      invoke: {
        src: 'search',
        input: ({ context }) => context,
        onDone: { target: 'idle', actions: assign({ total: ({ event }) => event.output, hasFailed: false }) },
        // The button works without a number.
        onError: { target: 'idle', actions: assign({ hasFailed: true }) },
      },
    },
    'waiting to search': { after: { [COUNT_PAUSE_MS]: 'searching' } },
    idle: {
      invoke: { src: 'reconnection' },
      on: { reconnected: { guard: ({ context }) => !!context.hasFailed, target: 'searching' } },
    },
  },
  on: {
    'distance changed': {
      target: '.waiting to search',
      actions: [
        assign(({ context, event: { value } }) => ({
          input: { ...context.input, distance: value },
          locationChanged: true,
          location:
            value === undefined
              ? context.location
              : { ...context.location, longitudeDelta: degreesFromMiles(2 * value) },
        })),
        ({ event }) => trackDistance(event.value),
      ],
    },
    update: {
      target: '.waiting to search',
      actions: [
        assign({ input: ({ context, event }) => ({ ...context.input, ...event.value }) }),
        ({ event }) => trackEdit(event.meta, event.value),
      ],
    },
    reset: { target: '.searching', actions: assign({ input: ({ context }) => context.initialInput }) },
    updateWithoutTracking: '.waiting to search',
    updateWithoutTrackingImmediate: '.searching',
    setPreview: { actions: assign({ preview: ({ event }) => event.preview }) },
    clearPreview: { actions: assign({ preview: null }) },
  },
});

const QUIET_MS = 500;

/** The fields of an edit that have a report of their own, chosen by the edit's name. */
type ReportedEdit = {
  amenities?: string[];
  pool_type?: string;
  high_price?: number;
  low_price?: number;
  water_system?: string;
};

const REPORTS: Record<string, (edit: ReportedEdit) => void> = {
  amenities: ({ amenities }) => SegmentService.client?.userSelectedPopularFilter({ amenities }),
  'pool type': ({ pool_type }) => SegmentService.client?.userEditedPoolType({ poolType: pool_type }),
  price: ({ high_price, low_price }) =>
    SegmentService.client?.userEditedFilterPrice({ highPrice: high_price, lowPrice: low_price }),
  'water system': ({ water_system }) =>
    SegmentService.client?.userEditedWaterType({ waterType: water_system }),
};

// One for the whole app: the report of a closed screen still goes out.
const trackDistance = debounce(
  (maxDistance?: number) => SegmentService.client?.userEditedFilterDistance({ maxDistance }),
  QUIET_MS,
);

const trackEdit = debounce((name: string | undefined, edit: ReportedEdit) => {
  REPORTS[name ?? '']?.(edit);
}, QUIET_MS);
