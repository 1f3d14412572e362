/*
 * Renders the result card inside a sideways list, within the app's providers and on fake timers,
 * and checks what it draws, says, opens and reports. The card's props come from a small store, so
 * a test can change them while the card stays mounted, as a recycling list would. `show` fills
 * that store and mounts the card; later calls of `inputs.setState` merge into it. The search,
 * favourites and partnership stores are set directly where a test depends on them.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, View } from 'react-native';
import { createStore, useStore } from 'zustand';
import { Swipeable } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { SpaceEmblem } from '@/domain/listing-onboarding/SpaceEmblem';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { StaticListViewCard, type StaticListViewCardProps } from './StaticListViewCard';

/**
 * The card's width and also the length of one page when a test swipes. It lies below the card's
 * limit of 330, so the card is drawn compact.
 */
const WIDTH = 300;
// The card's label speaks for what lies on the photo.
const HIDDEN = { includeHiddenElements: true };

type Inputs = Partial<StaticListViewCardProps>;

/**
 * What a test sets here overrides the defaults in `Carousel`, which subscribes to it.
 */
const inputs = createStore<Inputs>(() => ({}));

/** In a sideways list, which must not take the photos' scrolling over. */
function Carousel() {
  // The store's values come last and so win. A key that a test leaves out keeps its default:
  // position 3, for instance, or the badge name "quality".
  const props = {
    listing: searchListing(),
    position: 3,
    badgeName: 'quality',
    shrinkTo: WIDTH,
    ...useStore(inputs),
  };
  return (
    <CollectionsDialogs>
      <FlatList horizontal data={[props]} renderItem={({ item }) => <StaticListViewCard {...item} />} />
    </CollectionsDialogs>
  );
}

/**
 * Moves the fake clock inside `act`, so that state set by timers and promises is rendered before
 * the next line of the test.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function show(props: Inputs, options?: SandboxOptions) {
  // `true` replaces the whole state instead of merging, so no props are left over from the test
  // before.
  inputs.setState(props, true);
  const app = await renderWithApp(<Carousel />, options);
  await wait(100);
  return app;
}

/**
 * Finds the card's button by its spoken label, which begins with the listing's title.
 */
const card = () => screen.getByRole('button', { name: /^Palm Court/ });
/**
 * Gives the texts in the order of the tree, so what lies on the photo comes before the words below
 * it. A text built from several pieces has several children, hence the `join`.
 */
const drawnTexts = () => screen.getAllByText(/./, HIDDEN).map(({ children }) => children.join(''));
const drawnPhotos = () =>
  screen
    .queryAllByTestId('listing-photo')
    .map(({ props }) => /(\w+)\.jpg/.exec(JSON.stringify(props.source))?.[1]);

// Microtasks and `nextTick` stay real, so promises can settle without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.restoreAllMocks();
  useListingSearchStore.setState({ searchInput: undefined });
});

/**
 * The line of facts of the unchanged sample listing, with two spaces on either side of the dot.
 */
const FACTS = 'Pasadena  •  2.5 mi away  •  8 guests';

// Name, props and the texts expected. "Everything" takes the larger of 10 and 15 percent as its
// deal and rounds 4.87 to 4.9. The Australian listing turns 2.5 miles into 4.02 km (2.5 × 1.609).
// In "next to nothing" a rating of 5 without a review count is not shown.
test.each<[string, Inputs, string[]]>([
  [
    'everything',
    {
      listing: searchListing(
        { is_quality: true, rating: 4.87, review_count: 12, default_instant_booking: true },
        { price: 80, featured_promo_code_percent: 10, grand_opening_discount_percent: 15 },
      ),
    },
    [
      'Top Lagunex',
      '$80/hr',
      '$60/hr',
      'Palm Court',
      FACTS,
      '4.9 (12)',
      'Instant book',
      'Deal – Extra 15% OFF',
    ],
  ],
  [
    'a listing abroad, by the day',
    { listing: searchListing({ country_code: 'AU', max_guests: 1 }, { pricing_scheme: 'DAILY' }) },
    ['AUD $60/day', 'Palm Court', 'Pasadena  •  4.02 km away  •  1 guest'],
  ],
  [
    'next to nothing, but the price',
    {
      listing: searchListing(
        { cover_image_url: null, city: null, distance: null, max_guests: 0, rating: 5 },
        { discounted_price: null },
      ),
    },
    ['$60/hr', 'Palm Court'],
  ],
  [
    'NEW before an award',
    { listing: searchListing({ is_new: true, is_quality: true, badges: ['pets'] }) },
    ['NEW', '$60/hr', 'Palm Court', FACTS],
  ],
  [
    'an award before quality',
    { listing: searchListing({ is_quality: true, badges: ['pets'] }) },
    ['Award Winning', '$60/hr', 'Palm Court', FACTS],
  ],
  [
    'no quality badge unless asked',
    { listing: searchListing({ is_quality: true }), badgeName: 'none' },
    ['$60/hr', 'Palm Court', FACTS],
  ],
])('shows %s', async (_, props, texts) => {
  await show(props);
  // Compares the full list, so an extra, missing or misplaced text fails too.
  expect(drawnTexts()).toEqual(texts);
});

test('tells a screen reader all of it at once, and no award while those are switched off', async () => {
  const listing = searchListing(
    { is_quality: true, badges: ['pets'], rating: 5, review_count: 1 },
    { price: 80 },
  );
  // With no feature flags the listing's "pets" badge earns no award, and the one place in the
  // corner falls to quality. That is why the label ends in "Top Lagunex".
  await show({ listing }, { answers: { featureFlagsForUser: [] } });
  expect(card()).toHaveAccessibleName(
    'Palm Court, Pasadena, 2.5 mi away, 8 guests, rated 5.0 in 1 review, $60/hr instead of $80/hr, Top Lagunex',
  );
});

test("the banner follows the searched day or its list's, and gives way to a partner's seal", async () => {
  // Sets the day of the search, which the card follows while it has no `collectionId`.
  const search = (date: string) =>
    act(() => useListingSearchStore.getState().setSearchInput({ input: { date } }));
  const banner = () => screen.queryByText('Next available date Jul 6', HIDDEN);
  await show({ listing: searchListing({ next_available_day: '2031-07-06' }) });

  // The searched day is itself the next available one, so there is nothing to announce. With July
  // 4, two days earlier, the banner appears.
  search('2031-07-06');
  expect(banner()).toBeNull();
  search('2031-07-04');
  expect(banner()).not.toBeNull();

  // Gives the favourites the available day. The card reads `searchFilters`, so the selected date
  // has to be promoted first. The banner stays, as the card still goes by the search's July 4.
  act(() => useFindSpaceStore.setState({ selectedDate: '2031-07-06' }));
  act(() => useFindSpaceStore.getState().promoteFilters());
  expect(banner()).not.toBeNull();
  // Now the card stands in a list of favourites and goes by July 6, so the banner goes.
  act(() => inputs.setState({ collectionId: 1 }));
  expect(banner()).toBeNull();
  // The key must be set to `undefined` outright, because this `setState` merges and leaving it out
  // would keep the 1.
  act(() => inputs.setState({ collectionId: undefined }));

  // Just the fields this test needs; the cast below covers the rest.
  const partnership = {
    listingTypeId: 9,
    listingTypeName: 'pool',
    listingHeroIcon: 'https://photos.test/seal.png',
  };
  act(() => usePartnershipStore.getState().setActivePartnerships([partnership as Partnership]));
  expect(banner()).toBeNull();
  expect(screen.getByTestId('partnership-badge', HIDDEN)).toBeOnTheScreen();
});

// Props and the navigation parameters they should lead to. Both rows give the card a distance of
// 9, but it is expected to travel along only from a list of favourites.
test.each<[string, Inputs, object]>([
  ["the search's", {}, { adults: 5, selectedDate: '2031-07-04', distance: undefined }],
  ["the list of favourites'", { collectionId: 4 }, { adults: 3, selectedDate: '2031-08-01', distance: 9 }],
])('opens the listing with %s day and party, and reports a double press once', async (_, props, params) => {
  // Replaced by an empty function, so the press is recorded and no screen opens.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  // The search and the favourites get different days and parties, so that a mix-up between the two
  // would show.
  useListingSearchStore.getState().setSearchInput({ input: { adults: 5, date: '2031-07-04' } });
  useFindSpaceStore.setState({ selectedDate: '2031-08-01', selectedGuests: { adults: 3 } });
  useFindSpaceStore.getState().promoteFilters();
  await show({ listing: searchListing({ distance: null }), overridenDistance: 9, ...props });
  const track = watchEvents();

  // The photo and the words are separate press targets that must lead to the same place.
  fireEvent.press(screen.getByTestId('listing-photo'));
  expect(navigate).toHaveBeenCalledWith(
    'PoolDetailsLong',
    expect.objectContaining({
      poolId: '7',
      fromScreen: 'FindPool',
      isSearched: true,
      prefer: 'onetime',
      ...params,
    }),
  );

  // No fake time has passed since the press on the photo, so the two count as a double press.
  // Nothing may be reported after 749 ms, and one event at 750.
  fireEvent.press(card());
  await wait(749);
  expect(track).not.toHaveBeenCalled();
  await wait(1);
  expect(track.mock.calls).toEqual([
    ['userPressedListing', expect.objectContaining({ listingId: '7', orderInSearchResults: 3 })],
  ]);
});

// The parts are functions because nothing is on the screen yet when this table is built.
test.each([
  ['photo', () => screen.getByTestId('listing-photo')],
  ['words', card],
])('dims as a whole while a finger is on its %s', async (_, part) => {
  await show({});
  const whole = screen.getByTestId('listing-card');
  fireEvent(part(), 'pressIn');
  expect(whole).toHaveStyle({ opacity: 0.8 });
  fireEvent(part(), 'pressOut');
  expect(whole).not.toHaveStyle({ opacity: 0.8 });
});

describe('the photos', () => {
  const photo = (name: string) => `https://photos.test/${name}.jpg`;
  const listing = searchListing({
    video_thumbnail_url: photo('video'),
    image_urls: [photo('cover'), '', 'content://refused', photo('deck'), photo('grill')],
  });

  // Pages count from 0 here, so `swipeTo(1)` scrolls to x = 300, the second photo.
  function swipeTo(page: number) {
    const pager = screen.getByLabelText('Photos');
    const size = { width: WIDTH, height: 200 };
    // Nothing is laid out in a test, so the gallery has to be told its size before it is scrolled.
    fireEvent(screen.UNSAFE_getByType(Swipeable).findByType(View), 'layout', {
      nativeEvent: { layout: size },
    });
    const nativeEvent = {
      contentOffset: { x: page * WIDTH, y: 0 },
      contentSize: { ...size, width: 4 * WIDTH },
      layoutMeasurement: size,
    };
    // A real swipe sends both: scrolling as it moves and, at rest, the end of its momentum.
    fireEvent.scroll(pager, { nativeEvent });
    fireEvent(pager, 'momentumScrollEnd', { nativeEvent });
  }

  test('load as they come near, report a swipe, and start over silently for another listing', async () => {
    await show({ listing });
    const track = watchEvents();
    // React Native draws a list nested in another of the same direction as a plain view, which
    // could not scroll by itself. The host type proves that the photos kept a scroll view of their
    // own.
    expect(screen.getByLabelText('Photos').type).toBe('RCTScrollView');
    // At first just the cover is drawn; its neighbour follows within a second.
    expect(drawnPhotos()).toEqual(['cover']);
    await wait(1000);
    expect(drawnPhotos()).toEqual(['cover', 'video']);

    swipeTo(1);
    // The event counts photos from 1, so page 1 is reported as 2.
    expect(track).toHaveBeenLastCalledWith(
      'listingPhotoCarouselChanged',
      expect.objectContaining({
        listingId: '7',
        newPhotoUrl: photo('video'),
        orderInCarousel: 2,
        badgeName: 'quality',
      }),
    );

    // Watched from here on, so that the swipe above does not count.
    const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    // Same photos under another id: the change of listing alone must bring the gallery back to its
    // start.
    act(() => inputs.setState({ listing: { ...listing, id: '8' } }));
    expect(scroll).toHaveBeenCalledWith({ offset: 0, animated: false });
    expect(drawnPhotos()).toEqual(['cover']);
    await wait(1000);
    // Still the one event of the swipe, so the jump back was not reported as another.
    expect(track).toHaveBeenCalledTimes(1);
  });

  test("of a court give way to a court's emblem, not to a pool", async () => {
    // Without a cover there is no photo to show, which brings up the emblem.
    const court = { listing_type: 'tennisCourt', cover_image_url: null } as const;
    await show({ listing: searchListing(court) });
    expect(screen.UNSAFE_getByType(SpaceEmblem).props.type).toBe('tennisCourt');
    act(() => inputs.setState({ listing: searchListing({ ...court, listing_type: 'pool' }) }));
    expect(screen.UNSAFE_queryByType(SpaceEmblem)).toBeNull();
  });

  test('give way to the stand-in when they fail, which the next listing does not inherit', async () => {
    await show({});
    // A single photo gets no pager, hence no element labelled "Photos".
    expect(screen.queryByLabelText('Photos')).toBeNull();
    fireEvent(screen.getByTestId('listing-photo'), 'error', { nativeEvent: { error: '404' } });
    expect(screen.getByTestId('default-listing-photo')).toBeOnTheScreen();

    // The failure belonged to the former address, so a new one is tried afresh.
    act(() => inputs.setState({ listing: searchListing({ id: '8', cover_image_url: photo('other') }) }));
    expect(drawnPhotos()).toEqual(['other']);
  });
});
