/*
 * Runs the row of pills and its sheets against the real stores, with a fake marketplace that
 * records each request. A test presses pills and buttons by their accessible names, then reads
 * what reached the filter store and the search input. Time is faked, so the pause before a count
 * passes only when a test advances it. The stores outlive a test, which is why each test starts by
 * seeding them again.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Keyboard, TextInput } from 'react-native';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { COUNT_PAUSE_MS } from '@/domain/search/count/filterMachine';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { QuickFilters } from './QuickFilters';
import { QuickFilterTestIds } from './QuickFilterTestIds';

/**
 * A plain builder, not a hook. Each entry gets id 1, which does no harm as choices are told apart
 * by slug.
 */
const useCase = (slug: string, name: string) => ({ use_case: { id: 1, slug, name }, listing_count: 2 });
const pools = { space_type: { id: 1, slug: 'pool', name: 'Pools', listing_type: 'pool' }, listing_count: 9 };

const input = () => useListingSearchStore.getState().searchInput?.input;
/**
 * Values as the search input carries them, thus strings: a stored price of [31, 90] is read here
 * as ['31', '90'].
 */
const sent = (key: string) => input()?.filters?.find(({ filter_key }) => filter_key === key)?.values;
/**
 * Advances inside `act`, so that state changes made by timers and the promises behind them are
 * rendered before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Waits for the sheets after each press, since a press may open or close one and the next query
 * needs the settled screen.
 */
async function press(role: 'button' | 'checkbox', name: string | RegExp) {
  await act(async () => fireEvent.press(screen.getByRole(role, { name })));
  await settleSheets();
}

/**
 * Moves a slider by its accessibility action instead of a drag. One call is one step, which is 1
 * for the price. It doesn't wait for the count, so several calls can fall within one pause.
 */
const raise = (name: string) =>
  act(async () =>
    fireEvent(screen.getByRole('adjustable', { name }), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    }),
  );

function Explore() {
  useRefreshSearchFilters(true);
  return <QuickFilters />;
}

async function openExplore() {
  const { marketplace } = await renderWithApp(<Explore />);
  await settleSheets();
  // A function, so that each call filters the requests made up to that moment.
  const counts = () =>
    marketplace.requests.filter(({ operationName }) => operationName === 'dynamicSearchTotal');
  return { marketplace, counts };
}

beforeEach(() => {
  // The three that stay real let promises settle while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  useAllSearchFiltersStore.getState().reset();
  useCategoriesEntryStore.getState().clearEntryNavigation();
  // The search input and the selected filters are separate stores. The price is seeded only in the
  // second, so the input has no price until a commit writes the filters.
  useListingSearchStore.getState().setSearchInput({ input: { adults: 3, space_type_slug: 'pool' } });
  searchFilterStore.setState({ selectedFilters: { space_type: 'pool', price: [20, 90] } });
  useCategoryStore.setState({ selectedSpaceType: pools, useCases: [useCase('swim', 'Swim')] });
  useCategoryStore.getState().setSelectedUseCases([]);
});
afterEach(() => jest.useRealTimers());

test('a price is tried out, counted once, and becomes the search with "Show"', async () => {
  const { counts } = await openExplore();
  expect(counts()).toEqual([]);
  await press('button', 'Price: $20-$90/hr');
  // Opening the sheet asks for one count, before anything is changed.
  expect(counts()).toHaveLength(1);

  // Ten steps take the minimum from 20 to 30 within one pause, so they add a single request to the
  // first one.
  for (let step = 0; step < 10; step++) await raise('Price per hour, Minimum');
  await pass(COUNT_PAUSE_MS + 200);
  expect(counts()).toHaveLength(2);
  // The draft stands at 30 by now, but the store keeps 20 until the sheet is applied.
  expect(searchFilterStore.getState().selectedFilters.price).toEqual([20, 90]);

  // A drag that has just ended is not lost.
  await raise('Price per hour, Minimum');
  // Pressed without letting the pause pass: the eleventh step, from 30 to 31, may still be pending
  // and must be flushed before the commit.
  await press('button', 'Show pools');
  expect(searchFilterStore.getState().selectedFilters.price).toEqual([31, 90]);
  expect([sent('price'), input()?.adults]).toEqual([['31', '90'], 3]);
  expect(screen.getByRole('button', { name: 'Price: $31-$90/hr' })).toBeOnTheScreen();
  // "Clear" exists only in the sheet, so its absence shows that the sheet has closed.
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
});

test('a sheet that is cleared and closed changes nothing', async () => {
  await openExplore();
  const before = input();
  await press('button', /^Price/);
  await press('button', 'Clear');
  await press('button', 'Close');
  expect([input(), searchFilterStore.getState().selectedFilters.price]).toEqual([before, [20, 90]]);

  await press('button', /^Price/);
  await press('button', 'Clear');
  await pass(COUNT_PAUSE_MS + 200);
  await press('button', /^Show/);
  // The key is gone from the selected filters, yet the search still names the price, with the
  // value '0'.
  expect([sent('price'), searchFilterStore.getState().selectedFilters]).toEqual([
    ['0'],
    { space_type: 'pool' },
  ]);
});

test('without a count the sheet can still be applied, and a vibe ends the collection shown', async () => {
  const { marketplace } = await openExplore();
  useCategoriesEntryStore.getState().setSelectedCollection({ title: 'Warm water', search_input: {} });
  await press('button', 'Vibes');
  // Set only after the sheet has opened, so it is the count following the choice of "Swim" that
  // fails.
  marketplace.faults.fail({ operation: 'dynamicSearchTotal' });
  await press('checkbox', 'Swim');
  await pass(COUNT_PAUSE_MS + 200);
  await press('button', 'Show pools');
  expect(input()?.use_case_slugs).toEqual(['swim']);
  // The slugs went from none to 'swim', and a commit with changed slugs drops the selected
  // collection.
  expect(useCategoriesEntryStore.getState().selectedCollection).toBeUndefined();
});

test('a toggle changes the search at once, and shows only where its filter exists', async () => {
  await openExplore();
  await press('checkbox', 'Deals');
  // No sheet is involved. The filters are sent as a whole, so the seeded price goes along with the
  // deal.
  expect([sent('deal'), sent('price')]).toEqual([['true'], ['20', '90']]);
  await press('checkbox', 'Pet friendly');
  expect(sent('must_allow')).toEqual(['pets']);
  await press('checkbox', 'Deals');
  // Switching off removes the key; it doesn't store false.
  expect(searchFilterStore.getState().selectedFilters).not.toHaveProperty('deal');

  await act(async () =>
    useAllSearchFiltersStore
      .getState()
      .setAllSearchFilters([{ space_type_slug: 'pool', search_filters: [] }]),
  );
  // Guests need no filter and vibes need only use cases, so these two pills stay when the space
  // type has no filters.
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('a number that is still being typed is searched, with or without a keyboard on the screen', async () => {
  await openExplore();
  await press('button', /^Guests/);
  const box = screen.getByLabelText('Adults');
  const fields = screen.getByTestId(QuickFilterTestIds.guests);
  // The test renderer has no real focus, so the box is reported as focused by hand.
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(box as never);
  // The phone tells of the lost focus later.
  const dismiss = jest
    .spyOn(Keyboard, 'dismiss')
    .mockImplementation(() => focused.mockReturnValue(null as never));
  fireEvent(fields, 'focus');
  fireEvent.changeText(box, '8');

  // After the keyboard is dismissed no input counts as focused, but the box has not reported its
  // number yet. A second press in that gap must not apply the old 3 either.
  await press('button', /^Show/);
  await press('button', /^Show/);
  expect(input()?.adults).toBe(3);
  // The box comes first, because leaving it is what reports the 8; the blur of the fields around
  // it follows.
  await act(async () => {
    fireEvent(box, 'blur');
    fireEvent(fields, 'blur');
  });
  expect(input()?.adults).toBe(8);
  focused.mockRestore();
  dismiss.mockRestore();
});

// The choices on offer decide the checkboxes: 'infants' alone is enough for the children's box,
// while 'music' belongs to neither box.
test.each([
  [
    ['pets', 'children'],
    ['Must allow pets', 'Must allow children'],
  ],
  [['infants'], ['Must allow children']],
  [['music'], []],
])('where spaces can be asked to allow %j, a large party has %j', async (keys, boxes) => {
  // 20 adults make the party large enough for the checkboxes to show.
  useListingSearchStore.getState().setSearchInput({ input: { adults: 20, space_type_slug: 'pool' } });
  await openExplore();
  const choices = keys.map((key, id) => ({ id, key, label: key }));
  const mustAllow = {
    id: 1,
    filter_key: 'must_allow',
    type: 'MULTISELECT_PILLS',
    label: 'Must allow',
    choices,
  } as const;
  await act(async () =>
    useAllSearchFiltersStore
      .getState()
      .setAllSearchFilters([{ space_type_slug: 'pool', search_filters: [mustAllow] }]),
  );
  await press('button', /^Guests/);
  // The lists are compared in order, so the pets box must also come before the children's box.
  expect(screen.queryAllByRole('checkbox', { name: /^Must allow/ })).toEqual(
    boxes.map((name) => screen.getByRole('checkbox', { name })),
  );
});
