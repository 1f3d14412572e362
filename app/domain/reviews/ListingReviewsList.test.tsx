/*
 * Runs the review strip against the sandbox marketplace, whose world the tests read for expected
 * counts and change to add reviews. The first two tests go through renderList, which mocks
 * navigation and waits for the cards; the last two mount a real stack, because they depend on
 * screens opening and coming back.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { reviewsOfListing } from '../../../sandbox/data/ratings';
import type { DemoRole } from '../../../sandbox/demoAccounts';
import { ListingReviewsList } from './ListingReviewsList';
import type { ReviewsMode } from './reviewQueries';

// The demo host, whose id some answers write as a number.
const HOST = { id: 2, img_url: null };

const Stack = createNativeStackNavigator<RootStackParamList>();
const HostsList = () => <ListingReviewsList listingId={1} listingHost={HOST} mode="host-analytics" />;

async function renderList(mode: ReviewsMode, as?: DemoRole) {
  const track = watchEvents();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { marketplace } = await renderWithApp(
    <ListingReviewsList listingId={1} listingHost={HOST} mode={mode} />,
    { as },
  );
  // The button is drawn together with the cards, so once it is found the tests can query the cards
  // without waiting.
  const showAll = await screen.findByRole('button', { name: /^Show all/ });
  const count = reviewsOfListing(marketplace.world, 1).length;
  return { track, navigate, showAll, count };
}

// renderList replaces RootNavigation.navigate with a mock that goes nowhere; this puts the real
// one back for the next test.
afterEach(() => jest.restoreAllMocks());

// A reply needs both the host-analytics mode and the listing's host as the user: one row has both,
// the others lack at least one.
test.each<[ReviewsMode, DemoRole | undefined, boolean]>([
  ['host-analytics', 'host', true],
  ['host-analytics', 'guest', false],
  ['pdp', 'host', false],
  ['pdp', undefined, false],
])('in %s, %s may answer: %s', async (mode, as, mayReply) => {
  await renderList(mode, as);
  expect(screen.queryAllByRole('button', { name: /Leave a public response|You replied/ }).length > 0).toBe(
    mayReply,
  );
});

test('leads a host to the answer, and to all reviews', async () => {
  const { track, navigate, showAll, count } = await renderList('host-analytics', 'host');
  const [reply] = screen.getAllByRole('button', { name: /Leave a public response/ });
  // getAllByRole throws when nothing matches, so the first item exists; the cast is for the type
  // alone.
  fireEvent.press(reply as NonNullable<typeof reply>);
  expect(track).toHaveBeenCalledWith(
    'hostPerfPressedLeaveReply',
    expect.objectContaining({ hostId: 2, listingId: 1, bookingId: expect.any(Number) }),
  );
  expect(navigate).toHaveBeenCalledWith('RespondToReview', {
    review: expect.objectContaining({ host_response: null }),
    listingData: expect.objectContaining({ id: '1', reviewsCount: count }),
  });

  // The number stands in the label only above one, so this needs a sandbox listing with several
  // reviews.
  expect(showAll).toHaveAccessibleName(`Show all ${count} reviews`);
  fireEvent.press(showAll);
  expect(navigate).toHaveBeenLastCalledWith('ListingReviews', {
    listingId: '1',
    enteredFrom: 'host-analytics',
  });
});

test('asks for the latest when it opens, and when a host comes back to it', async () => {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView" component={HostsList} />
      <Stack.Screen name="ListingReviews" component={HostsList} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world } = marketplace;
  // Counts the reviews at the moment of the call, so after writeOne it waits for the new number,
  // which the strip can get only by asking again.
  const showsAll = () =>
    screen.findByRole('button', { name: `Show all ${reviewsOfListing(world, 1).length} reviews` });
  const writeOne = () => {
    const [review] = reviewsOfListing(world, 1);
    // The growing length gives the copies different ids.
    if (review) world.reviews.push({ ...review, id: 900 + world.reviews.length });
  };
  await showsAll();

  writeOne();
  act(() => navigation.navigate('ListingReviews', { listingId: '1' }));
  expect(await showsAll()).toBeOnTheScreen();

  // Written after the second screen has loaded. HostView stayed mounted beneath it, so going back
  // must trigger the reload by itself.
  writeOne();
  act(() => navigation.goBack());
  expect(await showsAll()).toBeOnTheScreen();
});

test('reviews that did not load can be asked for again', async () => {
  const onDataLoaded = jest.fn();
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="SplashScreen">{() => null}</Stack.Screen>
      <Stack.Screen name="PoolDetailsLong">
        {() => <ListingReviewsList listingId={1} mode="pdp" onDataLoaded={onDataLoaded} />}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  // The fault must be set before the list mounts and sends its query, hence the empty first
  // screen.
  marketplace.faults.fail({ operation: 'listingReviewsPaginated' });
  act(() => navigation.navigate('PoolDetailsLong', { poolId: '1' }));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // False on mount, while the query runs, then true on the failure: an error counts as an answer
  // too.
  expect(onDataLoaded.mock.calls).toEqual([[false], [true]]);

  marketplace.faults.clear();
  fireEvent.press(retry);
  await screen.findByRole('button', { name: /^Show all/ });
});
