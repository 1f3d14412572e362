/*
 * Drives the header inside a real native stack over a sandbox marketplace, so that presses run
 * through navigation, analytics and the simulated phone. `open` renders the stack, walks to the
 * listing's screen and returns the event spy, and the tests then press buttons and read the spy,
 * the simulator or the open routes. The last table checks `solidityBetween` by itself, without
 * rendering.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderInListing } from '@testing/renderInListing';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSharedValue } from 'react-native-reanimated';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import { simulator } from '@/platform/simulator';
import { type Branch, showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { ListingScreenHeader } from './ListingScreenHeader';
import { solidityBetween } from './solidityBetween';

const Stack = createNativeStackNavigator();
const Empty = () => null;

/**
 * Stands in for the listing's page: it takes the loaded listing from the context and gives the
 * header a scroll offset that stays at 0. A `status` passed in replaces the listing's own, which
 * lets a test reach a state without a record for it.
 */
function Page({ listingId, status }: { listingId: string; status?: ListingStatus }) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const scrollY = useSharedValue(0);
  if (!listing?.id) return null;
  const shown = { ...listing, status: status ?? listing.status };
  return (
    <CollectionsDialogs>
      <ListingScreenHeader preferPasses {...{ listingId, scrollY }} listing={shown} threshold={320} />
    </CollectionsDialogs>
  );
}

/**
 * Reads the id from a newly made marketplace, so it relies on the showcase having the same ids
 * there as in the one the test renders.
 */
const idOf = (branch: Branch) => String(showcaseOf(createMarketplace().world)[branch].id);

/**
 * Nothing may be pressed before this resolves, since `Page` renders no header until the listing
 * has loaded.
 */
async function open(listingId: string, status?: ListingStatus) {
  const track = watchEvents();
  await renderInListing(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={Empty} />
      <Stack.Screen name="Invite" component={Empty} />
      <Stack.Screen name="PoolDetailsLong">
        {() => <Page listingId={listingId} status={status} />}
      </Stack.Screen>
    </Stack.Navigator>,
    { listingId, as: 'guest' },
  );
  // Two steps make a stack of three: GuestView, Invite, PoolDetailsLong. The double press test
  // needs that depth, for with only one screen below, a second step back would have nowhere to go
  // and would go unnoticed.
  act(() => RootNavigation.navigate('Invite'));
  act(() => RootNavigation.navigate('PoolDetailsLong', { poolId: listingId }));
  await screen.findByRole('button', { name: 'Go back' });
  return track;
}

test('shares the link of a hidden listing, and says when the phone cannot', async () => {
  const listingId = idOf('stealth');
  const track = await open(listingId);
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));

  // The link ends in `booking=membership` because `Page` passes `preferPasses`.
  const tracking = `utm_source=pdp_share_button&utm_medium=app&utm_campaign=${listingId}`;
  await waitFor(() =>
    expect(simulator.calls('share')).toEqual([
      expect.objectContaining({
        details: {
          message: expect.stringMatching(`/pooldetails/s${listingId}\\?${tracking}&booking=membership$`),
        },
      }),
    ]),
  );
  const event = { listingId, searchId: '', globalListingType: expect.any(String) };
  expect(track).toHaveBeenCalledWith('userPressedToSharePLP', event);

  // From here the simulated share sheet fails, so the second press must end in a message on the
  // screen.
  simulator.set({ shareAnswer: 'failed' });
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(await screen.findByText(/could be shared/)).toBeTruthy();
});

test('a paused listing can still be saved', async () => {
  const listingId = idOf('paused');
  const track = await open(listingId);
  fireEvent.press(screen.getByRole('button', { name: 'Save to favorites' }));
  expect(await screen.findByText('Add to list')).toBeTruthy();
  expect(track).toHaveBeenCalledWith('userPressedToFavorite', expect.objectContaining({ listingId }));
});

// The status is forced on an ordinary listing. Only "Go back" is left, because the header offers
// the heart and the share button just for live or paused listings.
test('a listing that waits for approval can only be left', async () => {
  await open('1', ListingStatus.AwaitingApproval);
  const [share, heart] = ['Share', 'Save to favorites'].map((name) => screen.queryByRole('button', { name }));
  expect([share, heart]).toEqual([null, null]);
});

// Both presses land in one `act`, before the screen has had a chance to go away. One step back
// leaves two routes, while two steps would leave only GuestView.
test('a double press goes back one screen', async () => {
  await open('1');
  const back = screen.getByRole('button', { name: 'Go back' });
  act(() => {
    fireEvent.press(back);
    fireEvent.press(back);
  });
  expect(RootNavigation.openRoutes().map(({ name }) => name)).toEqual(['GuestView', 'Invite']);
});

// Columns are from, to, offset and the expected result. At 260 between 240 and 320 it is 20 / 80 =
// 0.25. With equal bounds the two early returns answer first, so there is no division by zero.
test.each([
  [240, 320, 200, 0],
  [240, 320, 260, 0.25],
  [240, 320, 400, 1],
  // The photos screen: white as soon as anything has moved, but not while it is pulled down.
  [0, 0, 0, 0],
  [0, 0, -20, 0],
  [0, 0, 1, 1],
])('between %d and %d, at %d, the bar is %d white', (from, to, offset, expected) => {
  expect(solidityBetween(from, to, offset)).toBe(expected);
});
