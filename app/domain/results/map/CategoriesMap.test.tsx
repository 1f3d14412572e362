/*
 * Checks how the results map opens, draws its pins and trades moves with the search. The tests
 * drive the real stores under fake timers: they press or settle a mocked map, advance the clock,
 * and then read the stores, the recorded map moves, the marker drawings and the tracked events.
 * The stores outlive a test, so beforeEach puts them back to a search at START with one distance
 * filter. The last tests call the distance filter's function directly, without a map.
 */
import { mapMoves, markerDrawings } from '@testing/maps';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef, type Ref, useImperativeHandle, useState } from 'react';
import { searchStore } from '@/core/stores/searchStore';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { CategoriesProvider } from '@/domain/results/CategoriesProvider';
import { resetMapPosition } from '@/domain/search/default-search/mapStart';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { LatLng } from '@/platform/maps/types';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { CategoriesMap } from './CategoriesMap';
import { applyViewportMilesToDistanceFilter } from './viewportDistance';

type Props = ComponentProps<typeof CategoriesMap>;

const START = { latitude: 33.5, longitude: -112 };
const EAST = { latitude: 33.5, longitude: -111.8 };
const AUSTIN = { latitude: 30.27, longitude: -97.74 };
const DISTANCE: SearchFilter = {
  id: 1,
  filter_key: 'distance',
  type: 'MAP',
  label: 'Distance',
  default_value: '30',
  min_value: 1,
  max_value: 50,
  unit: 'miles',
  choices: [],
};

const search = () => useListingSearchStore.getState();
const map = () => screen.getByTestId('map');
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The default span is ten times that of zoomedIn, 10 / 54.6 against 1 / 54.6, as their factors 2
 * and 0.2 in CategoriesMap demand.
 */
const around = (centre: LatLng, span = 10 / 54.6) => ({
  ...centre,
  latitudeDelta: span,
  longitudeDelta: span,
});
/**
 * Plays the end of a camera move. With isGesture false it stands for a move that the map does not
 * put down to a finger.
 */
const settle = (centre: LatLng, span?: number, isGesture = true) =>
  fireEvent(map(), 'regionChangeComplete', around(centre, span), { isGesture });
const distance = () => searchFilterStore.getState().selectedFilters.distance;
/**
 * Replaces the whole list by one entry. Without arguments, that entry has no filters at all.
 */
const defineFilters = (...search_filters: SearchFilter[]) =>
  useAllSearchFiltersStore.getState().setAllSearchFilters([{ search_filters }]);
const cache = ({ latitude, longitude }: LatLng) =>
  searchStore.getState().setCachedLocation({ currentLatitude: latitude, currentLongitude: longitude });

/**
 * Renames the cached fields so that a test can compare them with START or EAST as they are.
 */
function cached() {
  const location = searchStore.getState().cachedLocation;
  return { latitude: location?.currentLatitude, longitude: location?.currentLongitude };
}

/**
 * Sets both places the map reads its centre from: the input, and the cached location that counts
 * once the guest has moved the map.
 */
function searchAt(centre: LatLng) {
  cache(centre);
  search().setSearchInput({ input: centre });
}

type Change = (props: Props | null) => void;

/**
 * Hands its setter out through the ref, so a test can change the map's props, or remove the map
 * with null, while the providers around it stay mounted.
 */
function Screen({ first, ref }: { first: Props; ref: Ref<Change> }) {
  const [props, setProps] = useState<Props | null>(first);
  useImperativeHandle(ref, () => setProps);
  return <CategoriesProvider>{props && <CategoriesMap {...props} />}</CategoriesProvider>;
}

async function show(first: Props = { isUncovered: true }) {
  const change = createRef<Change>();
  await renderWithApp(
    <CollectionsDialogs favoritedFrom="search">
      <Screen first={first} ref={change} />
    </CollectionsDialogs>,
  );
  // Lets the map's first layout pass, with the extra follow that it brings. The moves made so far
  // are then forgotten, so a test sees only those it causes itself.
  await wait(200);
  mapMoves.mockClear();
  return (props: Props | null) => act(async () => change.current?.(props));
}

beforeEach(() => {
  jest.useFakeTimers();
  mapMoves.mockClear();
  markerDrawings.mockClear();
  // The true replaces the state instead of merging into it, so no selection or original location
  // is left from the test before. The search at START has to come after this.
  useListingSearchStore.setState(useListingSearchStore.getInitialState(), true);
  searchFilterStore.getState().reset();
  defineFilters(DISTANCE);
  searchAt(START);
});

afterEach(() => jest.useRealTimers());

describe('opening', () => {
  test('under the sheet it waits two seconds', async () => {
    await show({ isUncovered: false });
    // With the 200 ms that show has already waited this makes 1900, and the next 100 complete the
    // two seconds.
    await wait(1700);
    expect(screen.queryByTestId('map')).toBeNull();

    await wait(100);
    expect(map().props.initialRegion).toEqual(around(START));
  });

  test('lowering the sheet ends the wait for good', async () => {
    const change = await show({ isUncovered: false });
    await change({ isUncovered: true });
    // Less than two seconds have passed here, so the map is there only because the lowered sheet
    // was remembered.
    await change({ isUncovered: false });

    expect(map()).toBeTruthy();
  });

  test.each([
    ['the input', () => cache(EAST), START],
    ['where the guest had moved it', () => [search().storeOriginalLocation(), cache(EAST)], EAST],
    [
      'the cached location without an input',
      () => [useListingSearchStore.setState({ searchInput: undefined }), cache(EAST)],
      EAST,
    ],
    [
      'Los Angeles without either',
      () => [useListingSearchStore.setState({ searchInput: undefined }), searchStore.getState().reset()],
      { latitude: 34.0522342, longitude: -118.2436849 },
    ],
  ])('it opens on %s', async (_, arrange, centre) => {
    // The arrays in the table serve only to run two calls in order: the original location has to
    // be stored while the cache still holds START.
    arrange();
    // zoomedIn skips the wait for the map, so the region can be read straight away.
    await show({ zoomPreset: 'zoomedIn' });

    expect(map().props.initialRegion).toEqual(around(centre, 1 / 54.6));
  });
});

describe('pins', () => {
  // All six share the default coordinate and differ in id, title and price, from $40 to $45.
  const pins = Array.from({ length: 6 }, (_, index) =>
    searchListing({ id: `${index}`, title: `Pool ${index}` }, { discounted_price: 40 + index }),
  );
  const pin = (index: number) => screen.getByRole('button', { name: `Pool ${index}, $${40 + index}` });
  // Empties the record as it reads it, so each call gives just the drawings since the one before.
  const drawn = () => markerDrawings.mock.calls.splice(0).map(([label]) => label);

  test('a selection redraws two pins, and a further page only its own', async () => {
    const change = await show({ isUncovered: true, pins: pins.slice(0, 4) });
    fireEvent.press(pin(1));
    // Throws away the first drawing of the four pins and the selection of pin 1.
    drawn();

    fireEvent.press(pin(3));
    expect(drawn()).toEqual(['Pool 1, $41', 'Pool 3, $43']);
    expect(search().selectedListing).toMatchObject({ listing: pins[3], position: 3 });

    // The first four keep their listing objects, positions and coordinates, which is what lets the
    // memo skip them.
    await change({ isUncovered: true, pins });
    expect(drawn()).toEqual(['Pool 4, $44', 'Pool 5, $45']);

    fireEvent.press(map());
    expect(search().selectedListing).toBeUndefined();
  });

  test('listings on one spot stand apart, also from those next to it', async () => {
    // The seventh listing lies 0.004 degrees north of the six that share a spot, close enough for
    // the spread ones to run into it.
    await show({ isUncovered: true, pins: [...pins, searchListing({ latitude_rounded: 34.154 })] });
    const spots: LatLng[] = screen.getAllByTestId('map-pin').map(({ props }) => props.coordinate);
    // Compares each spot with those before it: seven spots give 21 distances, in degrees.
    const gaps = spots.flatMap((a, index) =>
      spots.slice(0, index).map((b) => Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude)),
    );

    // The first listing of a shared spot keeps its true place.
    expect(spots[0]).toEqual({ latitude: 34.15, longitude: -118.14 });
    expect(Math.min(...gaps)).toBeGreaterThan(0.002);
  });

  test('each list of pins is reported, priced as shown', async () => {
    const track = watchEvents();
    const abroad = searchListing(
      { id: '9', country_code: 'CA', latitude_rounded: 43.6, longitude_rounded: -79.4 },
      { price: 1200, discounted_price: null },
    );
    await show({ isUncovered: true, pins: [abroad, ...pins.slice(0, 1)] });

    expect(screen.getByRole('button', { name: 'Palm Court, CAD $1,200' })).toBeTruthy();
    // Without a discounted price the full 1200 counts, so the average is (1200 + 40) / 2 = 620.
    // The amounts are not converted between currencies.
    expect(track).toHaveBeenCalledWith('mapLoaded', {
      ...{ latMinimum: 34.15, latMaximum: 43.6, lngMinimum: -118.14, lngMaximum: -79.4 },
      ...{ numPinsDisplayed: 2, searchId: '', minPrice: 40, avgPrice: 620, maxPrice: 1200 },
    });
  });
});

describe("the guest's moves", () => {
  test('several pans become one search, half a second after the last; back undoes them', async () => {
    const track = watchEvents();
    await show();
    const startsWhenSearchMoved: unknown[] = [];
    // Notes the original location at each write to the search store. One entry in the end proves
    // both that there was one search and that the original location was stored before it.
    const stop = searchStore.subscribe(() => startsWhenSearchMoved.push(search().originalLocation));

    settle(AUSTIN);
    await wait(400);
    // The drag marks the next settle as the guest's, which is why EAST counts although isGesture
    // is false.
    fireEvent(map(), 'panDrag');
    settle(EAST, 1.2, false);
    await wait(499);
    expect([cached(), distance()]).toEqual([START, undefined]);

    await wait(1);
    stop();
    // Half of 1.2 × 54.6 is 32.76 miles, in line with the 33 held here.
    expect([cached(), distance()]).toEqual([EAST, 33]);
    expect(startsWhenSearchMoved).toEqual([{ originalLatitude: 33.5, originalLongitude: -112 }]);
    expect(track).toHaveBeenCalledWith(
      'userMovedMap',
      expect.objectContaining({ centerPoint: EAST, distance: 33 }),
    );
    // A search that came from the map must not move the map in turn.
    expect(mapMoves).not.toHaveBeenCalled();

    // Leaves a pan pending, so that the reset has to drop it as well as undo the finished search.
    settle(AUSTIN);
    await act(async () => resetMapPosition());
    expect(mapMoves.mock.calls).toEqual([[around(START)]]);
    await wait(1000);
    expect([cached(), distance()]).toEqual([START, undefined]);
  });

  // A span of 1.1 comes to 30.03 miles from the centre, against a default distance of 30, and
  // changes nothing; 1.2 comes to 32.76 and widens it. The last centre is 0.0002 degrees off
  // START, too little to count as a new place.
  test.each([
    ['its own first layout', EAST, 1.2, false, undefined],
    ['a zoom in', START, 0.05, true, undefined],
    ['a zoom out within the distance', START, 1.1, true, undefined],
    ['a zoom out beyond it', { ...START, latitude: 33.5002 }, 1.2, true, 33],
  ])('%s moves no search', async (_, centre, span, isGesture, widened) => {
    const track = watchEvents();
    await show();
    settle(centre, span, isGesture);
    // Read without any wait: a wider distance is set at once, while a new centre waits half a
    // second.
    expect(distance()).toBe(widened);

    await wait(1000);
    expect(cached()).toEqual(START);
    expect(track.mock.calls.some(([name]) => name === 'userMovedMap')).toBe(widened !== undefined);
  });

  test('a move is dropped with the map', async () => {
    const change = await show();
    settle(EAST);
    // Unmounting runs the effect's cleanup, which cancels what the follower still has pending.
    await change(null);
    await wait(1000);

    expect(cached()).toEqual(START);
  });

  // The pan's own search goes out at 500 ms. A new centre is still ignored 800 ms after that, and
  // followed after 1000.
  test.each([
    [300, []],
    [1300, []],
    [1500, [[around(AUSTIN)]]],
  ])('a new centre %d ms after a pan moves the map to %j', async (ms, moves) => {
    await show();
    settle(EAST);
    await wait(ms);
    await act(async () => searchAt(AUSTIN));
    await wait(200);

    expect(mapMoves.mock.calls).toEqual(moves);
  });
});

// The miles become the filter's unit and are held between its default and its maximum. So 12 miles
// rise to 30, 40 miles are 64.37 km and stored as 64, and 60 miles are 96.56 km and cut to 80. The
// event gives the stored value back in miles: 64 km are 39.77.
test.each([
  ['miles', 50, 70, 50, 50],
  ['miles', 50, 12, 30, 30],
  ['km', 80, 40, 64, 39.77],
  ['km', 80, 60, 80, 49.71],
])('a filter in %s up to %d, asked for %d miles, holds %d', (unit, max_value, miles, stored, reported) => {
  const track = watchEvents();
  defineFilters({ ...DISTANCE, unit, max_value });

  expect(applyViewportMilesToDistanceFilter(miles)).toBe(true);
  expect(search().searchInput?.input.filters).toEqual([
    { filter_key: 'distance', values: [`${stored}`, unit] },
  ]);
  expect(track.mock.calls).toEqual([
    ['userEditedFilterDistance', { maxDistance: expect.closeTo(reported, 1) }],
  ]);
});

test('a space type without a distance filter is left alone', () => {
  const track = watchEvents();
  defineFilters();

  // False tells the caller that nothing was written, and no event goes out either.
  expect(applyViewportMilesToDistanceFilter(40)).toBe(false);
  expect([distance(), track.mock.calls]).toEqual([undefined, []]);
});
