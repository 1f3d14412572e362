import { type ActorRefFrom, assign, emit, fromPromise, sendTo, setup } from 'xstate';
import { convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { categoriesConstants, DEFAULT_GUEST_COUNTS } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { getKeptUseCaseSlugs } from '@/domain/search/categories/keptUseCases';
import { countListings, mergeFindASpaceSearchInput } from '@/domain/search/count/countListings';
import { COUNT_PAUSE_MS } from '@/domain/search/count/filterMachine';
import { reconnection } from '@/domain/search/count/reconnection';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { filtersBeforeMove } from '@/domain/search/default-search/mapStart';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { ANY_TIME, getThisSaturday, withoutPastDays } from '@/domain/search/searchDates';
import type { SearchPlace } from '@/domain/search/searchPlace';
import { type ForecastEntry, type WeatherReport, weatherMachine } from '@/domain/weather/weatherMachine';
import { NO_DAYS } from './day/searchDays';
import type { FindASpaceSearchParams, PanelEvent } from './FindASpaceParams';
import { positionOf } from './positionOf';

type Setup = {
  input: FindASpaceSearchParams;
  /** The place of the search as it stands. */
  location: SearchPlace;
  client: GraphQLClient;
  extraParams?: DynamicSearchInput;
  /** Shown in the place of the address, which a moved map no longer fits. */
  mapLocation?: string;
};

type Context = Setup & {
  initialInput: FindASpaceSearchParams;
  /** The Saturday that "this weekend" means in both inputs. */
  thisSaturday: string;
  /** The place that the guest has picked on this screen. */
  pickedPlace?: PickedPlace;
  /** The latest count. Unset when it failed: an older one would promise what the search does not find. */
  total?: number;
  /** The latest forecast, and the place that it is for. */
  forecast?: { days: ForecastEntry[]; position: ReturnType<typeof positionOf> };
};

type PickedPlace = { address: string; latitude: number; longitude: number };

type Update = { type: 'update'; meta?: TrackedPanel; data: FindASpaceSearchParams };

type Event =
  | { type: PanelEvent | 'next' | 'reconnected' }
  /** Takes the edits back. */
  | { type: 'reset' }
  /** Empties the search that the screen was opened with: of its party only what the screen asks for. */
  | { type: 'empty'; asksForParty: boolean }
  /** Some days or hours may be over by now. */
  | { type: 'time passed' }
  /** Explore has chosen its first space type, or a link another one. */
  | { type: 'space type changed' }
  | Update
  | { type: 'location changed'; data: PickedPlace }
  | WeatherReport;

const ANY_DAY_AND_TIME: FindASpaceSearchParams = { ...NO_DAYS, ...ANY_TIME, suggestedTime: undefined };

const asOfNow = ({ input, initialInput, thisSaturday }: Context) => ({
  input: withoutPastDays(input, thisSaturday),
  // Taking the edits back must not bring a day back that is over.
  initialInput: withoutPastDays(initialInput, thisSaturday),
  thisSaturday: getThisSaturday(),
});

/**
 * The search that a guest puts together on the find-a-space screen, its open panel, its count and its
 * weather. A field to clear stands in an "update" without a value. Each region has its own transitions,
 * because one at the top would restart them all.
 */
export const findASpaceMachine = setup({
  types: {
    context: {} as Context,
    events: {} as Event,
    input: {} as Setup,
    /** Tells the panels to drop what only they know. */
    emitted: {} as { type: 'reset' },
  },
  actors: {
    search: fromPromise(({ input }: { input: Context }) => countFor(input)),
    weather: weatherMachine,
    reconnection,
  },
  actions: {
    'track update': (_, { meta, data }: Update) => trackSearchEdit(meta, data),
    loadWeather: sendTo('weather', ({ context }) => ({ type: 'load weather', input: positionOf(context) })),
  },
}).createMachine({
  id: 'find a space',
  context: ({ input }) => ({ ...input, initialInput: input.input, thisSaturday: getThisSaturday() }),
  invoke: { id: 'weather', src: 'weather' },
  type: 'parallel',
  states: {
    count: {
      initial: 'searching',
      states: {
        searching: {
          invoke: {
            src: 'search',
            input: ({ context }) => context,
            onDone: { target: 'idle', actions: assign({ total: ({ event }) => event.output }) },
            // The button works without a number.
            onError: { target: 'idle', actions: assign({ total: undefined }) },
          },
        },
        'waiting to search': { after: { [COUNT_PAUSE_MS]: 'searching' } },
        idle: {
          invoke: { src: 'reconnection' },
          on: { reconnected: { guard: ({ context }) => context.total === undefined, target: 'searching' } },
        },
      },
      on: {
        update: {
          target: '.waiting to search',
          actions: [
            assign({ input: ({ context, event }) => ({ ...context.input, ...event.data }) }),
            { type: 'track update', params: ({ event }) => event },
          ],
        },
        'location changed': {
          target: '.waiting to search',
          actions: assign(({ context, event: { data } }) => {
            const { address, ...center } = data;
            return {
              input: { ...context.input, ...center, center, distance: reachAround(address) },
              pickedPlace: data,
            };
          }),
        },
        'time passed': [
          {
            guard: ({ context }) => asOfNow(context).input !== context.input,
            target: '.waiting to search',
            actions: assign(({ context }) => asOfNow(context)),
          },
          { actions: assign(({ context }) => asOfNow(context)) },
        ],
        'space type changed': '.searching',
        reset: {
          target: '.searching',
          actions: [
            assign(({ context: { initialInput, input } }) => ({
              // The space type belongs to the filter store, and stays as picked.
              input: { ...initialInput, isFromFilter: input.isFromFilter },
              pickedPlace: undefined,
            })),
            emit({ type: 'reset' }),
          ],
        },
        empty: {
          target: '.searching',
          actions: [
            assign(({ context, event }) => {
              const party = event.asksForParty && DEFAULT_GUEST_COUNTS;
              const input = { ...context.input, ...ANY_DAY_AND_TIME, ...party };
              // Later edits are taken back to here, not to what was searched before.
              return { input, initialInput: input };
            }),
            emit({ type: 'reset' }),
          ],
        },
      },
    },
    panel: {
      initial: 'none',
      states: {
        none: {},
        'space type': { on: { 'select space type': 'none', next: 'location' } },
        location: { on: { 'select location': 'none', next: 'day' } },
        day: { on: { 'select day': 'none', next: 'time' } },
        time: { on: { 'select time': 'none', next: 'guests' } },
        guests: { on: { 'select guests': 'none', next: 'none' } },
      },
      on: {
        'select space type': '.space type',
        'select location': '.location',
        'select day': '.day',
        'select time': '.time',
        'select guests': '.guests',
      },
    },
    forecast: {
      entry: 'loadWeather',
      on: {
        'location changed': { actions: 'loadWeather' },
        reset: { guard: ({ context }) => context.pickedPlace !== undefined, actions: 'loadWeather' },
        'weather loaded': {
          actions: assign(({ context, event }) => ({
            forecast: { days: event.data.tenDay, position: positionOf(context) },
          })),
        },
      },
    },
  },
});

export type FindASpaceActor = ActorRefFrom<typeof findASpaceMachine>;

const HAWAII = /\bhawai[ʻ'’]?i\b|,\s*HI\b/i;

const reachAround = (address: string) =>
  HAWAII.test(address)
    ? categoriesConstants.defaultSearchDistanceInMilesForHawaii
    : categoriesConstants.defaultSearchDistanceInMiles;

function countFor({ client, input, extraParams, pickedPlace }: Context) {
  // A new place is searched as far as before the guest moved the map.
  const selectedFilters = pickedPlace ? filtersBeforeMove() : searchFilterStore.getState().selectedFilters;
  const { selectedSpaceType } = useCategoryStore.getState();
  const spaceType = input.isFromFilter
    ? selectedFilters[FilterSpaceTypeKey]
    : selectedSpaceType?.space_type.slug;
  return countListings(client, mergeFindASpaceSearchInput(input, extraParams), selectedFilters, {
    spaceType,
    useCases: getKeptUseCaseSlugs(spaceType),
  });
}

/** The other panels either report by themselves or have nothing to report. */
type TrackedPanel = 'guests' | 'time' | 'spaceType';

const toHours = (time?: string) => time && convertTimeStringToNumber(time, { unit: 'hours and minutes' });

function trackSearchEdit(panel: TrackedPanel | undefined, edit: FindASpaceSearchParams) {
  if (panel === 'guests') {
    const { adults, children, infants, pets } = edit;
    SegmentService.client?.userFindASpaceScreenEditWho({
      ...{ adults, children, infants, pets },
      adultGuests: adults,
      childGuests: children,
      infantGuests: infants,
      petGuests: pets,
    });
  }
  if (panel === 'time') {
    const { start_time, end_time, flexibleDuration, flexibleStartRangeHours } = edit;
    SegmentService.client?.userFindASpaceScreenEditTime({
      startTime: toHours(start_time),
      endTime: toHours(end_time),
      flexibleDuration,
      flexibleStartRangeHours,
    });
  }
}
