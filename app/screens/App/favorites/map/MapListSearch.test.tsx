/*
 * Exercises the favourites list and its map through the whole `MapListSearch`, from pin presses
 * and map drags to the tracking events they cause. `show` renders `Screen` and hands back a
 * function that changes its props later, as a new search result would. Time is faked, so delays
 * pass only through `wait` or the helpers. Most lookups must include hidden elements, because the
 * map lies out of reach until the sheet is lowered.
 */
import { NavigationContext } from '@react-navigation/native';
import { comeToFront } from '@testing/comeToFront';
import { mapMoves, markerDrawings } from '@testing/maps';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle, useState } from 'react';
import { ReportedDistanceUnit } from '@/core/analytics/plan/enums';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { searchStore } from '@/core/stores/searchStore';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { simulator } from '@/platform/simulator';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { MapListSearch, type MapListSearchProps } from './MapListSearch';

const collection = { id: 3, name: 'Sunny', owner_id: 1, is_owner: true, collaborators: [{ id: 8 }] };
/**
 * What tracking is expected to make of `collection`: the owner's id becomes `alphaUserId`, and the
 * collaborators' ids become `betaUserIds`.
 */
const LIST = {
  ...{ alphaUserId: 1, betaUserIds: [8], favoriteCollectionName: 'Sunny' },
  ...{ isAlphaUserId: true, favoriteCollectionId: 3 },
};
/**
 * The index decides what tells the listings apart: number 2 lies at latitude 34.2, costs $42 and
 * has 10 percent off. Only number 1 is new, and number 0 has no discount. The null distance forces
 * one to be calculated.
 */
const listings = [0, 1, 2].map((index) =>
  searchListing(
    {
      ...{ id: `${index}`, title: `Pool ${index}`, latitude_rounded: 34 + index / 10, distance: null },
      is_new: index === 1,
    },
    { discounted_price: 40 + index, featured_promo_code_percent: 5 * index },
  ),
);

type Change = (props: Partial<MapListSearchProps>) => void;

function Screen({ first, ref }: { first: Partial<MapListSearchProps>; ref: Ref<Change> }) {
  const [props, setProps] = useState(first);
  // Without a dependency list the handle is renewed after each render, so successive changes build
  // on the current props and not on the first ones.
  useImperativeHandle(ref, () => (next) => setProps({ ...props, ...next }));
  return (
    <MapListSearch
      fitToPins
      loading={false}
      listings={listings}
      collection={collection}
      hasMore={false}
      onEnd={() => {}}
      {...props}
    />
  );
}

/**
 * The async variant also lets promises settle between timers, and `act` applies the state updates
 * that result.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function show(first: Partial<MapListSearchProps> = {}) {
  const change = createRef<Change>();
  await renderWithApp(<Screen first={first} ref={change} />);
  return (props: Partial<MapListSearchProps>) => act(async () => change.current?.(props));
}

// In a test the sheet never moves, so the map stays under it.
const covered = { includeHiddenElements: true };
const map = () => screen.getByTestId('map', covered);
const pin = (index: number) => screen.getByLabelText(`Pool ${index}, $${40 + index}`, covered);
/**
 * Titles of the cards in view. One that is on its way out is `aria-hidden` and does not count. The
 * title is the button's label up to the first comma, so "Pool 1, Pasadena" gives "Pool 1".
 */
const cards = () =>
  screen
    .queryAllByTestId('selected-listing-card', covered)
    .filter(({ props }) => !props['aria-hidden'])
    .map((card) => card.findAllByProps({ role: 'button' })[0]?.props['aria-label'].split(',')[0]);

beforeEach(() => {
  // The clock stands before the 4 July that a test selects, so that day lies ahead whenever the
  // tests run.
  jest.useFakeTimers({ now: new Date('2031-07-01T12:00') });
  mapMoves.mockClear();
  searchStore.getState().setCachedLocation({ currentLatitude: 34, currentLongitude: -118.14 });
});
afterEach(() => jest.useRealTimers());

test('a pin brings up its card, which leads to the listing on the day that the list is narrowed to', async () => {
  const track = watchEvents();
  const change = await show();
  // The map is deferred behind a placeholder, so there are no pins to press until this time has
  // passed.
  await wait(2000);
  // Forgets the first drawing of the pins, so that just the redraws caused by selection are
  // counted below.
  markerDrawings.mockClear();

  fireEvent.press(pin(1));
  expect(cards()).toEqual(['Pool 1']);
  expect(screen.getByText('New listing', covered)).toBeTruthy();
  fireEvent.press(pin(2));
  expect(cards()).toEqual(['Pool 2']);
  // Pool 1 is drawn on being selected and again on losing the selection to Pool 2, which is drawn
  // once. Pool 0 is missing because its memo comparison held.
  expect(markerDrawings.mock.calls.flat()).toEqual(['Pool 1, $41', 'Pool 1, $41', 'Pool 2, $42']);

  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  // The date is set after the card was drawn, yet has to reach the details screen, since the card
  // reads the store at the press.
  act(() => {
    useFindSpaceStore.getState().setSelectedDate('2031-07-04');
    useFindSpaceStore.getState().promoteFilters();
  });
  // The map's card comes before the list's.
  fireEvent.press(screen.getAllByLabelText(/^Pool 2, Pasadena/, covered)[0] as never);
  expect(track).toHaveBeenCalledWith('userPressedFavoriteListMapView', LIST);
  expect(navigate).toHaveBeenCalledWith('PoolDetailsLong', {
    ...{ poolId: '2', distance: expect.closeTo(13.8, 0), fromScreen: 'FindPool', isSearched: true },
    ...{ selectedDate: '2031-07-04', adults: 2, children: 0, infants: 0, pets: 0 },
  });

  fireEvent.press(map());
  expect(cards()).toEqual([]);

  // The selected listing drops out and returns. Its id must have been forgotten meanwhile, or the
  // card would come back unasked.
  fireEvent.press(pin(2));
  await change({ listings: listings.slice(0, 2) });
  await change({ listings });
  expect(cards()).toEqual([]);
});

test('the map follows other listings, and only a drag by the guest is reported', async () => {
  const track = watchEvents();
  const moves = () => track.mock.calls.filter(([name]) => name === 'userMovedFavoriteListMap');
  const change = await show();
  await wait(2000);
  await change({ listings: listings.slice(1, 2) });

  // A lone listing spans nothing, so both deltas take the minimum of 0.01.
  const alone = { latitude: 34.1, longitude: -118.14, latitudeDelta: 0.01, longitudeDelta: 0.01 };
  expect(mapMoves).toHaveBeenLastCalledWith(alone);
  // No drag came before this, as when the map is moved by code, so nothing may be reported.
  fireEvent(map(), 'regionChangeComplete', alone, { isGesture: false });
  expect(moves()).toEqual([]);

  // Repeated drag events set one flag, which the first completed move reports and clears. The
  // second completed move then adds nothing, leaving a single event.
  for (const _ of [1, 2]) fireEvent(map(), 'panDrag');
  for (const _ of [1, 2]) fireEvent(map(), 'regionChangeComplete', alone, { isGesture: true });
  expect(moves()).toEqual([['userMovedFavoriteListMap', LIST]]);
});

test('listings count as seen once the list has rested for a second', async () => {
  const track = watchEvents();
  const seen = () => track.mock.calls.filter(([name]) => name === 'listListingImpression');
  await show({ listings: listings.map((listing) => ({ ...listing, country_code: 'CA' })) });
  // 900 ms falls short of the second, and the further 200 ms below take it to 1100.
  await wait(900);
  expect(seen()).toEqual([]);

  await wait(200);
  const payloads = seen().map(([, payload]) => payload);
  expect(payloads).toHaveLength(2);
  // A discount of 0 percent counts as no deal and leaves the amount undefined, whereas listing 1
  // has 5 × 1 = 5.
  expect(payloads[0]).toMatchObject({ orderInSearchResults: 0, hasDeal: false, amountOff: undefined });
  expect(payloads[1]).toMatchObject({
    ...{ listingId: '1', orderInSearchResults: 1, hourlyPrice: 41, hasDeal: true, amountOff: 5 },
    ...{ reportedDistance: expect.closeTo(6.9, 0), badgeName: 'quality', hasPass: false, passTypes: [] },
    reportedDistanceUnit: ReportedDistanceUnit.Kilometers,
  });
});

test('a listing is as far away as it is now, whatever an earlier search said, also after a drive', async () => {
  // The stored 99 would show up in the labels if it were preferred. The expected 6.91 miles are a
  // tenth of a degree of latitude.
  await show({ listings: [searchListing({ ...listings[1], distance: 99 })] });
  await wait(2000);
  fireEvent.press(pin(1));
  // The map's card, and the list's.
  const named = (words: RegExp) => screen.getAllByLabelText(words, covered);
  expect(named(/^Pool 1, Pasadena, 6\.91 mi away/)).toHaveLength(2);

  simulator.set({ position: { latitude: 32.7157, longitude: -117.1611 } });
  await comeToFront();
  await wait(0);
  expect(named(/^Pool 1, Pasadena, 111\.07 mi away/)).toHaveLength(2);
});

test('the list stays as it is under the filters, which count the while', async () => {
  // A navigation context that reports the screen as unfocused. `loading` counts only on a focused
  // screen, so the total stays up instead of the skeleton.
  const behind = { isFocused: () => false, addListener: () => () => {} };
  await renderWithApp(
    <NavigationContext value={behind as never}>
      <Screen first={{ loading: true }} ref={null} />
    </NavigationContext>,
  );
  expect(screen.getByText('3 listings')).toBeTruthy();
});

test('each time the sheet has been lowered counts as a look at the map', async () => {
  const track = watchEvents();
  await show();
  await settleSheets();
  fireEvent.press(screen.getByRole('button', { name: 'Map' }));
  await settleSheets();
  expect(track).toHaveBeenCalledWith('userEnteredFavoriteListMapView', LIST);
  // This time hidden elements are left out: the pin is found because the lowered sheet has
  // uncovered the map, and the list's title is not because the list is now out of reach.
  expect(screen.getByLabelText('Pool 1, $41')).toBeTruthy();
  expect(screen.queryByText('Pool 1')).toBeNull();
});

test('where nothing suits the filters, it says so in place of the list, and has no way to a map', async () => {
  // Three listings are loaded, but the texts must give the total over all pages.
  const change = await show({ total: 120, hasMore: true });
  expect(screen.getByText('120 listings')).toBeTruthy();
  expect(screen.getByText('Swipe up to see all 120 listings', covered)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Map' })).toBeTruthy();

  await change({ listings: [], total: 0, hasMore: false });
  expect(screen.getByText('0 listings')).toBeTruthy();
  expect(screen.getByText('Nothing in this area')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Map' })).toBeNull();
});
