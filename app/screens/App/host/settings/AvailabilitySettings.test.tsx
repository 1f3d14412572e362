/*
 * Runs the availability hub in a real native stack against the sandbox marketplace, whose faults
 * stall or fail a chosen operation. `openHub` starts the app as a host, and the tests then move by
 * navigation or by pressing buttons. They check what is on the screen along with the listing,
 * onboarding and to-do stores, because the hub writes to state that other screens share. The order
 * of steps matters in most of them: a fault has to be set before the request that it should hit.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { selectedListingQuery } from '@/domain/hosting/my-listings/hostListingDocuments';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { clipboard } from '@/platform/clipboard';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { AvailabilitySettings } from './AvailabilitySettings';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Stands in for the screens around the hub. It prints its route's name, so that a test can see by
 * the text where the host has arrived.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

async function openHub(params?: object) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="AvailabilitySettings" component={AvailabilitySettings} />
      <Stack.Screen name="ListingStatus" component={Elsewhere} />
      <Stack.Screen name="Onboarding_V2_AvailabilitySettings" component={Elsewhere} />
      <Stack.Screen name="Onboarding_V2_BookingPreferences" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // With parameters, the hub opens on top of `HostView`. Without them the test stays on `HostView`
  // and can set its faults before the hub sends a first request.
  if (params)
    await act(async () => app.navigation.dispatch(CommonActions.navigate('AvailabilitySettings', params)));
  return app;
}

/**
 * Waits for the button to appear, then presses it inside an async `act`, so that promises started
 * by the press can settle before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.press(button));
};

test('a row that its host was asked to look at again is done once pressed, for this listing alone', async () => {
  const app = await openHub({ listingId: 1, isEditing: true });
  const badge = { needsReview: true, listingId: '1' };
  // The second badge belongs to listing 2 while the hub shows listing 1, so only one REVIEW may
  // appear, although two rows share that wake-up step.
  const badges = {
    Availability: badge,
    ReviewAdvancedAvailabilitySettings: { ...badge, listingId: '2', isWakeUp: true },
  };
  act(() => useToDoStore.getState().setBadges(badges));
  expect(screen.getAllByText('REVIEW')).toHaveLength(1);

  await press(/^Availability Settings/);
  // The first press has left the hub, and its rows ignore a press while it is not focused, so the
  // test has to go back before the second one.
  await act(async () => app.navigation.goBack());
  await press('Reservation settings');
  expect(onboardingStore.getState().listingId).toBe('1');
  // Only the badge of the pressed row turns to false. The one of listing 2 must survive the press
  // on "Reservation settings".
  await waitFor(() => expect(useToDoStore.getState().badges).toEqual({ ...badges, Availability: false }));
  expect(app.sent('completeListingPostOnboardingStep')).toHaveLength(1);
  expect(app.sent('updateListingWakeupChecklist')).toHaveLength(0);
});

test('a listing that does not load is never taken for the selected one', async () => {
  const operation = 'getListingDetailsForAvailabilityScreen';
  const { marketplace, navigation } = await openHub({ listingId: 1 });
  // Listing 1 has to be the selected one first. Otherwise there would be no wrong listing for the
  // hub to fall back on when listing 2 fails.
  await waitFor(() => expect(listingStore.getState().selectedListingId).toBe('1'));
  marketplace.faults.fail({ operation, times: 1 });
  // The forward has to wait for the listing, so the failed load holds it back until the retry
  // succeeds.
  await act(async () => navigation.setParams({ listingId: 2, forwardScreen: 'ListingStatus' }));

  await press('Try again');
  await screen.findByText('ListingStatus');
  // The id is the string of the loaded listing, not the number 2 that the route was given.
  expect(navigation.getCurrentRoute()?.params).toEqual({ listingId: '2' });
});

test('a listing that loads once the host has gone on to another one does not become the selected one', async () => {
  const { marketplace, navigation } = await openHub();
  // Holds back listing 1 until the host has moved on to listing 2, so that the answer arrives
  // while the hub lies beneath another screen.
  marketplace.faults.stall({ operation: 'getListingDetailsForAvailabilityScreen' });
  await act(async () => navigation.navigate('AvailabilitySettings', { listingId: 1 }));
  await act(async () => navigation.navigate('ListingStatus', { listingId: '2' }));
  listingStore.getState().setSelectedListingId('2');
  marketplace.faults.clear();
  const { title } = listingById(marketplace.world, 1);
  // The hub is covered by `ListingStatus` here, so its title is found only if hidden elements
  // count.
  await screen.findByText(title, { includeHiddenElements: true });
  expect(listingStore.getState().selectedListingId).toBe('2');
});

test('without a listing in its link, the hub waits for the one that the server remembers, and keeps to it', async () => {
  const { marketplace, client, navigation } = await openHub();
  const host = demoUser(marketplace.world, 'host');
  // The server remembers listing 2, and its answer is stalled, so the hub has no id yet and must
  // show the loader rather than an error.
  host.selectedListingId = 2;
  marketplace.faults.stall({ operation: 'selectedListing' });
  await act(async () => navigation.navigate('AvailabilitySettings', { isEditing: true }));
  expect(await screen.findByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  marketplace.faults.clear();
  await screen.findByText(listingById(marketplace.world, 2).title);

  // Now the server, the store and the cache all move on to listing 1. The open hub must still edit
  // listing 2, or the host would change another listing than the one they read about.
  host.selectedListingId = 1;
  listingStore.getState().setSelectedListingId('1');
  await act(() => client.query({ query: selectedListingQuery, fetchPolicy: 'network-only' }));
  // Screens hear of a change in the cache a moment later.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await press('Reservation settings');
  // The type has to follow the id, as both are handed to the onboarding step.
  expect(onboardingStore.getState()).toMatchObject({ listingId: '2', listingType: 'pickleball' });
});

test('a hub that could not ask for its listing asks again', async () => {
  const { marketplace, navigation } = await openHub();
  // It is the question of which listing to use that fails here, not the request for its details.
  // The hub has no id then and shows `NoListingChosen`.
  marketplace.faults.fail({ operation: 'selectedListing', times: 9, status: 503 });
  await act(async () => navigation.navigate('AvailabilitySettings', { isEditing: true }));
  await screen.findByText('Your listing did not load.');
  marketplace.faults.clear();
  await press('Try again');
  await screen.findByRole('button', { name: 'Reservation settings' });
});

test('the link for other calendars is copied, and only its host becomes known', async () => {
  const track = watchEvents();
  await openHub({ listingId: 1 });
  await press('Sync to external calendar');
  // Rejects the first copy only. The second press reaches the real `copy`, since a spy calls
  // through once its single answer is used up.
  const copy = jest.spyOn(clipboard, 'copy').mockRejectedValueOnce(new Error('Not allowed.'));
  await press(/^Copy the link/);
  await screen.findByText('Could not copy the link');
  await press(/^Copy the link/);
  await screen.findByRole('button', { name: 'Link copied!' });

  const [link = ''] = copy.mock.lastCall ?? [];
  expect(link).toMatch(/\.ics$/);
  // `origin` drops the path, so the event tells which server the calendar comes from but not the
  // link itself.
  const calendarURL = new URL(link).origin;
  expect(track.mock.calls.filter(([name]) => name === 'hostPressedExportCalendarCopyLink')).toEqual([
    ['hostPressedExportCalendarCopyLink', { calendarURL, listingId: 1 }],
  ]);
});

test('the row for other calendars stands while its link loads, and a press asks again for one that did not', async () => {
  const { marketplace, navigation } = await openHub();
  const FAILURE = 'The link for your calendars did not load. Please try again.';
  // Matches the busy state as well as the name, so finding the row also proves whether it is
  // loading.
  const row = (busy: boolean) => screen.findByRole('button', { name: 'Sync to external calendar', busy });
  marketplace.faults.stall({ operation: 'getCalendarLink' });
  await act(async () => navigation.navigate('AvailabilitySettings', { listingId: 1 }));
  expect(await row(true)).toHaveTextContent('Sync to external calendar');

  marketplace.faults.clear();
  marketplace.faults.fail({ operation: 'getCalendarLink' });
  // Another listing id gives `SyncOption` a new key, which mounts it afresh and asks for the link
  // of listing 2.
  await act(async () => navigation.setParams({ listingId: 2 }));
  await row(false);
  await press('Sync to external calendar');
  await screen.findByText(FAILURE);

  marketplace.faults.clear();
  marketplace.faults.stall({ operation: 'getCalendarLink' });
  await press('Sync to external calendar');
  expect(await row(true)).toHaveTextContent('Sync to external calendar');
  // The old failure has to go while the new request is still stalled, not just when the link
  // arrives.
  await waitFor(() => expect(screen.queryByText(FAILURE)).toBeNull());
  marketplace.faults.clear();
  await screen.findByRole('button', { name: /^Copy the link http.*ics$/ });
});
