/*
 * Runs the count machine on fake timers against a server worked by hand, so that a test decides
 * when time passes and in which order answers come. start returns the running machine and the list
 * of requests it has made. The tests send events or change the stores, and then look at the
 * requests and the machine's context. The stores outlive a single test, so the ones that shape a
 * request are set before each.
 */
import { watchEvents } from '@testing/watchEvents';
import { createActor } from 'xstate';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { connectionStore } from '@/core/graphql/connectionStore';
import { userStore } from '@/core/stores/userStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { filterMachine } from './filterMachine';

const place = { latitude: 34, longitude: -118 };
/**
 * The default is 'false', so setting this filter to true yields a value that has to be sent.
 */
const search_filters = [{ filter_key: 'deal', default_value: 'false' }] as SearchFilter[];

/** A server that answers when the test says so. */
function start(input: DynamicSearchInput = {}) {
  // Each request keeps its own handles, so an older one can be answered after a newer one was
  // sent, or not at all.
  const asked: { input: DynamicSearchInput; answer(total: number): Promise<void>; fail(): Promise<void> }[] =
    [];
  const query = ({ variables }: { variables: { input: DynamicSearchInput } }) =>
    new Promise((resolve, reject) => {
      // Advancing by 0 ms ends no pause but lets the promise callbacks run, so the machine has
      // taken in the answer once this is awaited.
      const settle = async (act: () => void) => {
        act();
        await jest.advanceTimersByTimeAsync(0);
      };
      asked.push({
        input: variables.input,
        answer: (total) => settle(() => resolve({ data: { dynamicSearch: { total } } })),
        fail: () => settle(() => reject(new Error('Down'))),
      });
    });
  // A count calls nothing on the client but query, so the rest is left out.
  const client = { query } as unknown as GraphQLClient;
  const machine = createActor(filterMachine, {
    input: { input: { ...place, ...input }, client, location: place, extraParams: { adults: 9, pets: 1 } },
  }).start();
  // A snapshot does not change after it is taken, so the context is read anew on each call.
  return { machine, asked, context: () => machine.getSnapshot().context };
}

// The fake clock has to be in place before a machine starts its pause. The space type stands in
// two stores, because the selected filter names it and the definitions are looked up by it.
beforeEach(() => {
  jest.useFakeTimers();
  useAllSearchFiltersStore.getState().setAllSearchFilters([{ space_type_slug: 'tennis', search_filters }]);
  searchFilterStore.setState({ selectedFilters: { space_type: 'tennis' } });
  useCategoryStore.getState().setSelectedUseCases([]);
  useListingSearchStore.setState({ searchInput: undefined });
});
afterEach(() => jest.useRealTimers());

test('counts at once, then once for all changes within half a second, and keeps the newest answer only', async () => {
  const { machine, asked, context } = start();
  expect(asked).toHaveLength(1);

  // Each event starts the pause over, so almost 1.5 seconds go by without a request, and 1 ms is
  // still left at the end.
  for (let change = 0; change < 3; change++) {
    machine.send({ type: 'updateWithoutTracking' });
    jest.advanceTimersByTime(499);
  }
  // This change comes after the last event and still reaches the request, since the filters are
  // read when the count starts.
  searchFilterStore.getState().updateSingleFilter('deal', true);
  expect(asked).toHaveLength(1);
  jest.advanceTimersByTime(1);
  expect(asked[1]?.input.filters).toEqual([{ filter_key: 'deal', values: ['true'] }]);

  // The second request is still open here. Entering the search again abandons it, so its 7 is
  // ignored and the total stays undefined until 5 arrives.
  machine.send({ type: 'updateWithoutTrackingImmediate' });
  expect(asked).toHaveLength(3);
  await asked[1]?.answer(7);
  expect(context().total).toBeUndefined();
  await asked[2]?.answer(5);
  expect(context().total).toBe(5);
});

test('a failed count keeps the last one, does not stay busy, and is repeated after an outage', async () => {
  const { machine, asked, context } = start();
  await asked[0]?.answer(8);
  machine.send({ type: 'updateWithoutTrackingImmediate' });
  await asked[1]?.fail();
  expect([machine.getSnapshot().value, context().total]).toEqual(['idle', 8]);

  // Goes offline and back, which the idle machine hears as a reconnection.
  const endOutage = () => {
    connectionStore.setState({ status: 'offline' });
    connectionStore.getState().markConnected();
  };
  endOutage();
  await asked[2]?.answer(3);
  expect(context().total).toBe(3);
  // The last count succeeded, so this outage asks for nothing and the requests stay at three.
  endOutage();
  expect(asked).toHaveLength(3);
});

// In the last case the search's 4 adults beat the 9 beneath, the 1 pet comes from beneath, and
// children, named by neither, count as 0.
test.each([
  ['a day', { date: '2031-07-04' }, { date: '2031-07-04' }],
  [
    'a range, which goes before the day',
    { date: '2031-07-04', flexibleStartDate: '2031-07-03', flexibleEndDate: '2031-07-05' },
    { date: undefined, flexibleStartDate: '2031-07-03', flexibleEndDate: '2031-07-05' },
  ],
  ['its own party before the one beneath', { adults: 4 }, { adults: 4, pets: 1, children: 0 }],
])('counts %s', (_, input, expected) => {
  const { asked } = start(input);
  expect(asked[0]?.input).toMatchObject({ ...place, ...expected, space_type_slug: 'tennis', first: 1 });
});

test('use cases that are shown nowhere, as under "All" in the older tabs, are not counted', () => {
  const party = { use_case: { id: 1, slug: 'party', name: 'Party' }, listing_count: 1 };
  useCategoryStore.getState().setSelectedUseCases([party]);
  const { machine, asked } = start();
  searchFilterStore.getState().updateSingleFilter('space_type', undefined);
  machine.send({ type: 'updateWithoutTrackingImmediate' });
  // The first count runs under 'tennis' and carries the use case; the one after the space type is
  // taken away carries an empty list.
  expect(asked.map(({ input }) => input.use_case_slugs)).toEqual([['party'], []]);
});

test('a preview is counted in place of the stores, field by field', () => {
  userStore.getState().setUserExperimentGroups({ search_v2_group: true });
  const { machine, asked } = start({ adults: 4, children: 2 });
  const count = () => machine.send({ type: 'updateWithoutTrackingImmediate' });
  // Null falls back to the search, so adults stay 4, whereas 0 is a choice and replaces the 2
  // children. The empty filters replace those of the store as well.
  machine.send({
    type: 'setPreview',
    preview: { selectedFilters: {}, useCaseSlugs: ['party'], adults: null, children: 0 },
  });
  // Setting or clearing a preview starts no count, so each is followed by an event that does.
  count();
  expect(asked[1]?.input).toMatchObject({ adults: 4, children: 0, filters: [], use_case_slugs: ['party'] });
  machine.send({ type: 'clearPreview' });
  count();
  expect(asked[2]?.input).toMatchObject({ children: 2, space_type_slug: 'tennis', use_case_slugs: [] });
});

test('a distance moves the place, outlives a reset there, and is reported once', () => {
  const track = watchEvents();
  const { machine, context } = start();
  // The last value, 15, is doubled to a span of 30 miles before it is turned into degrees.
  for (const value of [5, 10, 15]) machine.send({ type: 'distance changed', value });
  machine.send({ type: 'reset' });
  // The reset restores the search alone, so the distance is gone from it while the moved location
  // stays.
  expect(context().input).toEqual(place);
  expect(context()).toMatchObject({ locationChanged: true, location: { longitudeDelta: 30 / 54.6 } });
  // The report waits for half a second of quiet, so three values make one event with the last of
  // them, and the reset does not call it off.
  jest.advanceTimersByTime(500);
  expect(track.mock.calls).toEqual([['userEditedFilterDistance', { maxDistance: 15 }]]);
});
