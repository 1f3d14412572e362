/*
 * Tests the filters screen through the rendered app: what is applied, what is dropped on leaving,
 * how the button's count behaves and what a failed request does. `openFilters` fills the stores,
 * starts the app and navigates to a route with a mocked `onChange`. The tests then press and slide
 * by accessible role and look at that mock, the stores and the recorded requests. Many await
 * `countedButton` first, so that the opening count is over before they change anything.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootRoutes } from '@/core/navigation/routes';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { COUNT_PAUSE_MS } from '@/domain/search/count/filterMachine';
import { endMapMove } from '@/domain/search/default-search/mapStart';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { CategoriesFiltersScreen } from './CategoriesFiltersScreen';
import { CategoriesFiltersScreenExperiment } from './CategoriesFiltersScreenExperiment';

type Route = 'CategoriesFiltersScreen' | 'CategoriesFiltersScreenExperiment';

const Stack = createNativeStackNavigator();
const Explore = () => null;
const losAngeles = { latitude: 34.05, longitude: -118.24 };
const spaceTypes = ['pool', 'tennis'].map((slug, id) => ({
  space_type: { id, slug, name: slug, listing_type: slug },
  listing_count: 9,
}));

const selected = () => searchFilterStore.getState().selectedFilters;
/**
 * The async `act` lets the promises and state updates that a press sets off settle before the test
 * goes on.
 */
const press = (role: 'button' | 'checkbox' | 'radio', name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
/**
 * Moves a slider by one step, as a screen reader would: `increment` takes a minimum of 40 to 41.
 */
const slide = (name: string, actionName: 'increment' | 'decrement') =>
  act(async () =>
    fireEvent(screen.getByRole('adjustable', { name }), 'accessibilityAction', {
      nativeEvent: { actionName },
    }),
  );
const raise = (name: string) => slide(name, 'increment');
/**
 * Resolves only when the button names a number and is no longer busy, so `Show listings` does not
 * match.
 */
const countedButton = () => screen.findByRole('button', { name: /^Show \d+ listings?$/, busy: false });

/**
 * The stores are filled before the app is rendered, so the screen finds the selection when it
 * opens. The app starts on `GuestView`, which leaves a route to return to when the filters close.
 */
async function openFilters(
  stored: SelectedFilters = {},
  {
    route = 'CategoriesFiltersScreenExperiment' as Route,
    failing = '',
    histogramData = undefined as HistogramData | undefined,
  } = {},
) {
  useCategoryStore.setState({ spaceTypes, selectedSpaceType: spaceTypes[0] });
  // `stored` is spread last, so a test can replace the pool too.
  searchFilterStore.setState({ selectedFilters: { space_type: 'pool', ...stored } });

  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Explore} />
      <Stack.Screen name="CategoriesFiltersScreen" component={CategoriesFiltersScreen} />
      <Stack.Screen name="CategoriesFiltersScreenExperiment" component={CategoriesFiltersScreenExperiment} />
    </Stack.Navigator>,
    // A visitor is offered the older screen's widgets.
    { as: route === 'CategoriesFiltersScreen' ? undefined : 'guest' },
  );
  // Set after the app has started and before the navigation, so that the screen's own request
  // meets the fault.
  if (failing) app.marketplace.faults.fail({ operation: failing, times: 1 });
  const onChange = jest.fn<void, Parameters<RootRoutes[Route]['onChange']>>();
  const input = { ...losAngeles, adults: 3, space_type_slug: 'pool', filters: [] };
  await act(async () =>
    app.navigation.navigate(route, { input, location: losAngeles, histogramData, onChange }),
  );

  // Looks at the first call only, and gives `undefined` if there was none or the filter was not
  // handed back.
  const valuesOf = (key: string) =>
    onChange.mock.calls[0]?.[0].filters?.find(({ filter_key }) => filter_key === key)?.values;
  return { ...app, onChange, valuesOf, isOpen: () => app.navigation.getCurrentRoute()?.name === route };
}

// Drops what an earlier test left in this store. The selection and the categories are set by
// `openFilters` itself.
beforeEach(() => useAllSearchFiltersStore.getState().reset());

test.each<Route>(['CategoriesFiltersScreen', 'CategoriesFiltersScreenExperiment'])(
  '%s hands back what was chosen, and closes once',
  async (route) => {
    const events = watchEvents();
    const { onChange, valuesOf, isOpen } = await openFilters({ deal: true }, { route });
    await countedButton();
    await press('checkbox', 'Restroom');
    await act(async () => fireEvent.press(screen.getByRole('switch', { name: 'Instant book' })));

    // The stored deal, the restroom and instant book make 3; the space type is not counted.
    expect(screen.getByRole('button', { name: 'Clear filters (3)' })).toBeOnTheScreen();
    expect(events).toHaveBeenCalledWith('userUpdatedFilters', {
      updatedFilterName: 'must_have',
      updatedFilterValue: ['restroom'],
    });

    const apply = await countedButton();
    // Both presses go into one `act`, so the second comes before the screen has had time to close.
    await act(async () => {
      fireEvent.press(apply);
      fireEvent.press(apply);
    });
    expect(onChange).toHaveBeenCalledTimes(1);
    expect(onChange.mock.calls[0]?.[0]).toMatchObject({ adults: 3, space_type_slug: 'pool' });
    // Switches are stored as booleans but handed back as lists of text, so `true` becomes
    // `['true']`.
    expect([valuesOf('must_have'), valuesOf('instant_book'), valuesOf('deal')]).toEqual([
      ['restroom'],
      ['true'],
      ['true'],
    ]);
    expect(isOpen()).toBe(false);
  },
);

test('a price that was dragged a moment ago is applied with the rest', async () => {
  const { valuesOf } = await openFilters({ price: [40, 90] });
  await countedButton();
  await raise('Price per hour, Minimum');
  // Pressed while the new price is still waiting out its pause, so applying has to take it in
  // first. The name is matched loosely, since no number is shown at that moment.
  await press('button', /^Show/);
  expect(valuesOf('price')).toEqual(['41', '90']);
  expect(selected().price).toEqual([41, 90]);
});

test('the button names no number while a price is set, and names it again when the price is what it was', async () => {
  await openFilters({ price: [40, 90] });
  await countedButton();
  await raise('Price per hour, Minimum');
  expect(screen.getByRole('button', { name: 'Show listings' })).toBeOnTheScreen();
  // Goes back from 41 to 40, the price that the opening count was made with.
  await slide('Price per hour, Minimum', 'decrement');
  await countedButton();
});

test('another space type brings its own filters, and keeps a price that is still being dragged', async () => {
  const { onChange, valuesOf } = await openFilters({ price: [40, 90], water_system: 'saltwater' });
  await countedButton();
  await raise('Price per hour, Minimum');
  await press('radio', 'Tennis');
  // `water_system` goes with the pools, while the price passes over to tennis as 41, although its
  // change was still waiting.
  expect(selected()).toEqual({ price: [41, 90], space_type: 'tennis' });

  await press('checkbox', 'Clay');
  fireEvent.press(await countedButton());
  expect(onChange.mock.calls[0]?.[0].space_type_slug).toBe('tennis');
  expect([valuesOf('space_type'), valuesOf('court_surface')]).toEqual([['tennis'], ['clay']]);
  // Applying also moves the category to tennis, the second of the two.
  expect(useCategoryStore.getState().selectedSpaceType).toBe(spaceTypes[1]);
});

test('the price reaches as far as the results of the space type that they are for', async () => {
  // The histogram ends at 60 and belongs to the pools that were searched, so it bounds the price
  // only while pools are chosen. For tennis the slider reaches 300.
  await openFilters({}, { histogramData: { data_points: [], x_min: 0, x_max: 60, y_max: 0 } });
  const dearest = async () =>
    (await screen.findByRole('adjustable', { name: 'Price per hour, Maximum' })).props.accessibilityValue
      .text;
  const ofPools = await dearest();
  await press('radio', 'Tennis');
  const ofCourts = await dearest();
  await press('radio', 'Pools');
  expect([ofPools, ofCourts, await dearest()]).toEqual(['$60+', '$300+', '$60+']);
});

test('Close puts back what the screen found, also the filters of a space type that was left', async () => {
  const { onChange, isOpen } = await openFilters({ price: [40, 90], water_system: 'saltwater' });
  await countedButton();
  const opening = selected();
  await press('radio', 'Tennis');
  // Leaves a change waiting at the moment of closing; it must not reach the store once the old
  // values are back.
  await raise('Price per hour, Minimum');
  await press('button', 'Close');

  expect(selected()).toEqual(opening);
  expect(isOpen()).toBe(false);
  expect(onChange).not.toHaveBeenCalled();
});

test.each([
  {
    clears: false,
    price: [40, 90] as number[] | undefined,
    filters: [{ filter_key: 'price', values: ['40', '90'] }],
  },
  { clears: true, price: undefined, filters: undefined },
])(
  'going back by the system drops the edits, and the search stays with the filters (cleared: $clears)',
  async ({ clears, price, filters }) => {
    const { navigation } = await openFilters({ price: [40, 90] });
    // Sets a running search with the same price, to show that going back leaves it alone or, after
    // Clear, takes the price out.
    useListingSearchStore
      .getState()
      .setSearchInput({ input: { adults: 3, filters: [{ filter_key: 'price', values: ['40', '90'] }] } });
    await countedButton();
    if (clears) await press('button', /^Clear filters/);
    await press('checkbox', 'Restroom');
    await act(async () => navigation.goBack());

    // `toEqual` treats an `undefined` property like a missing one, so the cleared case fits a
    // selection without a price.
    expect(selected()).toEqual({ space_type: 'pool', price });
    expect(useListingSearchStore.getState().searchInput?.input).toEqual({ adults: 3, filters });
  },
);

test('a new place that ends a move of the map searches no filter that is only being chosen', async () => {
  const { navigation } = await openFilters({ distance: 49 });
  const search = useListingSearchStore.getState();
  const filters = [{ filter_key: 'distance', values: ['49', 'mi'] }];
  search.setSearchInput({ input: { adults: 3, filters } });
  // Records that the distance was widened from nothing to 49. Ending the move takes the distance
  // out of the selection and leaves the search with 30 `mi`.
  useListingSearchStore.setState({ originalLocation: { widened: { from: undefined, to: 49 } } });
  act(endMapMove);
  // Chosen after the move has ended and never applied, so it may show up neither in the selection
  // nor in the search.
  await press('checkbox', 'Restroom');
  await act(async () => navigation.goBack());
  expect(selected()).toEqual({ space_type: 'pool' });
  expect(useListingSearchStore.getState().searchInput?.input.filters).toEqual([
    { filter_key: 'distance', values: ['30', 'mi'] },
  ]);
});

test('Clear returns to the defaults of the space type that Explore shows, and Close keeps that', async () => {
  await openFilters({ price: [40, 90], deal: true });
  await countedButton();
  await press('radio', 'Tennis');
  await press('button', /^Clear filters/);
  // Tennis was only picked on the screen and not applied, so Clear goes back to the pool.
  expect(selected()).toEqual({ space_type: 'pool' });
  expect(screen.getByRole('button', { name: 'Clear' })).toBeOnTheScreen();

  await press('button', 'Close');
  expect(selected()).toEqual({ space_type: 'pool' });
});

test('a number that a change has overtaken is not promised, and a failed count leaves the button free', async () => {
  const { marketplace, onChange } = await openFilters();
  await countedButton();
  // Set after the opening count, so that the fault hits the count that follows the checkbox.
  marketplace.faults.fail({ operation: 'dynamicSearchTotal', times: 1 });
  await press('checkbox', 'Restroom');
  expect(screen.getByRole('button', { name: 'Show listings' })).toBeOnTheScreen();

  const counts = () =>
    marketplace.requests.filter(({ operationName }) => operationName === 'dynamicSearchTotal');
  // One count is for the opening and one for the checkbox. The timeout of twice `COUNT_PAUSE_MS`
  // leaves room for the pause before the second.
  await waitFor(() => expect(counts()).toHaveLength(2), { timeout: 2 * COUNT_PAUSE_MS });
  // After the failure the button names no number, so `countedButton` would wait in vain here.
  fireEvent.press(await screen.findByRole('button', { name: /^Show/, busy: false }));
  expect(onChange).toHaveBeenCalled();
});

test('filters that did not load are said so, can be asked for again, and are counted then', async () => {
  // The fault strikes once, so "Try again" gets the filters.
  const { marketplace } = await openFilters({ deal: true }, { failing: 'spaceTypeSearchFilters' });
  await screen.findByText("We couldn't load the filters");
  await press('button', 'Try again');
  await screen.findByText('Price per hour');
  await countedButton();
  // Read after the number has appeared, so the last request is the count made with the loaded
  // filters; it must carry the stored deal.
  const counts = marketplace.requests.filter(({ operationName }) => operationName === 'dynamicSearchTotal');
  expect(counts.at(-1)?.variables).toMatchObject({
    input: { filters: expect.arrayContaining([{ filter_key: 'deal', values: ['true'] }]) },
  });
});
