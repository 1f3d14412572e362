/*
 * Runs the host's bookings home inside real navigators, a bottom tab within a native stack, with
 * blank screens where its links lead. `openHome` renders it for a host, waits for its content and
 * adds two helpers: one follows a link by navigating to the tab with params, the other reads the
 * route in front. The tests then compare routes, selected tabs, stores, reported events and the
 * operations sent.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { HostReservationsScreen } from './HostReservationsScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Tab = createBottomTabNavigator<HostTabRoute>();
const Blank = () => null;

// One test starts this shared connection, which would otherwise stay open after the last of them.
afterAll(() => pusherConnection.stop());

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HostBookingsTab" component={HostReservationsScreen} />
  </Tab.Navigator>
);

async function openHome() {
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView" component={Tabs} />
      {(['ReservationDetails', 'HostBookingReview', 'HostAllReservationsScreen'] as const).map((name) => (
        <Stack.Screen key={name} name={name} component={Blank} />
      ))}
    </Stack.Navigator>,
    { as: 'host' },
  );
  await screen.findByText('View all reservations');
  return {
    ...app,
    // The awaited `act` lets the effects that use up the params run first, so `front` already
    // gives the route they lead to.
    follow: (params: HostTabRoute['HostBookingsTab']) =>
      act(async () => app.navigation.navigate('HostView', { screen: 'HostBookingsTab', params })),
    front: () => app.navigation.getCurrentRoute(),
  };
}

test('links to bookings are followed once, and leave nothing for the next', async () => {
  const events = watchEvents();
  const { follow, front, navigation } = await openHome();
  const viewed = () => events.mock.calls.filter(([name]) => name === 'hostPressedViewReservation');

  // A numeric id reaches the review screen as the string '42', and this way reports no event.
  await follow({ bookingId: 42, goToReview: true });
  expect(front()).toMatchObject({ name: 'HostBookingReview', params: { bookingPendingReviewOrId: '42' } });
  expect(viewed()).toEqual([]);
  act(() => navigation.goBack());

  // Here the string id goes on unchanged to the route, while the event gets the number 43.
  await follow({ bookingId: '43', openInitiateRefundModal: true });
  expect(front()).toMatchObject({
    name: 'ReservationDetails',
    params: { bookingId: '43', isHost: true, openInitiateRefundModal: true },
  });
  expect(viewed()).toMatchObject([[expect.anything(), { bookingId: 43 }]]);
  act(() => navigation.goBack());
  // The params must be empty again: the screen's effect depends on the id, so a second link to
  // booking 43 would change nothing if 43 were still there.
  expect(front()?.params).toMatchObject({
    bookingId: null,
    goToReview: false,
    openInitiateRefundModal: false,
  });

  // Whatever is not "past", in capitals or not, selects the upcoming tab. 'cancelled' stands
  // between the two spellings so that the last one has a tab to change.
  for (const [status, tab] of [
    ['PAST', 'Past'],
    ['cancelled', 'Pending & Upcoming'],
    ['past', 'Past'],
  ] as const) {
    await follow({ status });
    expect(screen.getByRole('tab', { name: tab })).toBeSelected();
    expect(front()?.params).toMatchObject({ status: null });
  }
  // The loop ended on the past tab, and the link takes that status along.
  fireEvent.press(screen.getByText('View all reservations'));
  expect(front()).toMatchObject({ name: 'HostAllReservationsScreen', params: { status: 'Past' } });
});

test('a home that loads late begins with the first listing, unless a link has selected another one', async () => {
  const { client, navigation } = await openHome();
  const stores = [listingStore, hostAnalyticsStore];
  const selected = () => stores.map((store) => store.getState().selectedListingId);
  expect(selected()).toEqual(['1', '1']);

  const court = (await client.query({ query: myPools })).data?.myPoolsQuery.find(({ id }) => id === '2');
  // Only one store learns of listing 2 here; the other still holds 1. The reset then mounts the
  // home anew, and its effect has to keep the choice and copy it to both.
  act(() => court && listingStore.getState().setSelectedListing(court));
  // As after a look at the guest's view.
  await act(async () => navigation.reset({ index: 0, routes: [{ name: 'HostView' }] }));
  await screen.findByText('View all reservations');
  expect(selected()).toEqual(['2', '2']);
});

test('a list that does not load says so, and can be asked for again', async () => {
  const { marketplace } = await openHome();
  // Set only after the home has loaded, so the fault hits the question for the past bookings. As
  // it holds for one time, the retry succeeds.
  marketplace.faults.fail({ operation: 'hostBookings', times: 1 });
  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));

  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findAllByTestId('host-reservation-card')).toHaveLength(3);
});

test('a host who comes back to it sees what has changed meanwhile, also what no news tells of', async () => {
  initPusher();
  pusherConnection.start();
  const { marketplace, navigation, sent } = await openHome();
  // The second question follows the connection.
  await waitFor(() => expect(sent('hostBookings')).toHaveLength(2));
  fireEvent.press(screen.getByText('View all reservations'));
  // The titles change on the server's side alone, with nothing sent over the connection, so only a
  // new question can bring them to the screen.
  for (const listing of marketplace.world.listings) listing.title = 'Duck Pond';
  act(() => navigation.goBack());
  expect(await screen.findAllByText('at Duck Pond')).toHaveLength(3);
  // Two questions from before leaving, and exactly one for the return.
  expect(sent('hostBookings')).toHaveLength(3);
});
