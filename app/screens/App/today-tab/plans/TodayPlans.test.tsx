/*
 * Tests the bookings on Home against the demo backend: which list opens, under which title, and
 * when it is loaded again. `Plans` takes one real booking from the query and puts it in lists of
 * the wanted totals, so each case needs only counts and perhaps a status. It draws `TodayPlans`
 * and `TodayPlansEmpty` together, because the first tells the second through the store whether to
 * show. `refetch` is shared by all tests, so those that count its calls clear it after the first
 * drawing.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState } from 'react-native';
import { useQuery } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { initPusher } from '@/core/realtime/initPusher';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { guestBookingsList } from '@/domain/reservations/reservationForCard';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { type BookingsData, summarize } from './summarize';
import { TodayPlans } from './TodayPlans';
import { TodayPlansEmpty } from './TodayPlansEmpty';

const refetch = jest.fn(async () => {});

/**
 * The totals that the lists claim, whatever number of bookings they carry.
 */
type Counts = Record<'today' | 'upcoming' | 'past', number>;
type Props = { counts: Counts; status?: BookingStatuses };

/** The demo guest's booking of today, in as many lists as there are to be bookings in. */
function Plans({ counts, status }: Props) {
  const { data } = useQuery(guestBookingsList, { variables: { count: 1 } });
  const booking = data?.today.data[0];
  if (!booking) return null;
  // A total of 5 still carries a single booking, as with a query for `count: 1`; a total of 0
  // carries none. Without a status the booking keeps its own.
  const list = (total: number) => ({
    data: total ? [{ ...booking, status: status ?? booking.status }] : [],
    paginatorInfo: { total },
  });
  const bookings = { today: list(counts.today), upcoming: list(counts.upcoming), past: list(counts.past) };
  return (
    <>
      <TodayPlans bookingsData={bookings as BookingsData} refetchBookings={refetch} />
      <TodayPlansEmpty />
    </>
  );
}

/**
 * The offset is written out, so this is the same instant in whatever time zone the tests run.
 */
const now = () => new Date('2027-06-21T12:00-07:00');
const draw = (props: Props) => renderWithApp(<Plans {...props} />, { as: 'guest', now });

const { Completed, CancelledAdminHost, Pending, PreApproved } = BookingStatuses;

// Each row gives counts, status, title, selected tab and button. Rows two and three differ only in
// status: a pending booking counts as a plan, a pre-approved one does not. The row with a single
// upcoming booking expects a button without a number.
test.each([
  [{ today: 2, upcoming: 5, past: 9 }, undefined, "You've got plans!", 'Today', /^View all bookings \(2\)$/],
  [{ today: 2, upcoming: 0, past: 0 }, Pending, "You've got plans!", 'Today', /\(2\)$/],
  [{ today: 2, upcoming: 0, past: 0 }, PreApproved, 'Your bookings', 'Today', /\(2\)$/],
  [
    { today: 0, upcoming: 1, past: 9 },
    undefined,
    'Your upcoming bookings',
    'Upcoming',
    /^View all bookings\s*$/,
  ],
  [{ today: 0, upcoming: 0, past: 3 }, Completed, "Let's rebook places you love", 'Book again', /\(3\)$/],
  [{ today: 0, upcoming: 0, past: 3 }, CancelledAdminHost, 'Your bookings', 'Book again', /\(3\)$/],
])('%j, the last with status %s: "%s"', async (counts, status, title, tab, button) => {
  await draw({ counts, status });
  await screen.findByText(title);
  expect(screen.getByRole('tab', { name: tab })).toBeSelected();
  expect(screen.getByTestId('reservation-card')).toBeOnTheScreen();
  expect(screen.getByText(button)).toBeOnTheScreen();
});

test('a booking is shown also where nobody tells how many there are', () => {
  // Without `paginatorInfo` there is no total, so the length of `data` counts, here 1.
  const list = { data: [{}], paginatorInfo: null };
  const bookings = { today: list, upcoming: list, past: list } as unknown as BookingsData;
  expect(summarize(bookings).today.amountOfBookings).toBe(1);
});

test('a press on a list shows it, and the button opens it whole', async () => {
  // Navigation is replaced, so the presses are only recorded and Home stays on the screen for the
  // next one.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  const track = watchEvents();
  await draw({ counts: { today: 0, upcoming: 2, past: 1 } });

  // Today's list is empty here, which brings up the notice with its link.
  await userEvent.press(await screen.findByRole('tab', { name: 'Today' }));
  expect(screen.getByText('Your bookings')).toBeOnTheScreen();
  await userEvent.press(screen.getByText("discover nearby Lagunex's"));
  await userEvent.press(screen.getByRole('tab', { name: 'Book again' }));
  await userEvent.press(screen.getByText(/^View all bookings/));

  expect(navigate.mock.calls as unknown).toEqual([
    ['GuestView', { screen: 'ExploreTab' }],
    ['Dips', { status: 'past' }],
  ]);
  expect(track).toHaveBeenCalledWith('guestPressedReservation', {});
  navigate.mockRestore();
});

const Tabs = createBottomTabNavigator<Record<'Home' | 'Explore', undefined>>();
/**
 * Set by `Home` on each render, so that a test can swap the counts from outside, as fresh lists
 * would.
 */
let change: (counts: Counts) => void;

function Home() {
  const [counts, setCounts] = useState({ today: 0, upcoming: 0, past: 3 });
  change = setCounts;
  return <Plans counts={counts} />;
}

test('the list is chosen anew for who comes back to another one, and stays while they are there', async () => {
  // Holds the latest reload open until the test ends it, which keeps the guest arriving for as
  // long as the test needs.
  let endLoading = () => {};
  refetch.mockImplementation(
    () =>
      new Promise((resolve) => {
        endLoading = resolve;
      }),
  );
  const { navigation } = await renderWithApp(
    <Tabs.Navigator>
      <Tabs.Screen name="Home" component={Home} />
      <Tabs.Screen name="Explore">{() => null}</Tabs.Screen>
    </Tabs.Navigator>,
    { as: 'guest', now },
  );
  const shows = (tab: string, title: string) => {
    expect(screen.getByRole('tab', { name: tab })).toBeSelected();
    expect(screen.getByText(title)).toBeOnTheScreen();
  };
  // Runs within `act`, so the effects of the change of focus are done before the next check.
  const goTo = (tab: 'Home' | 'Explore') => act(async () => navigation.navigate(tab as never));
  const choose = (tab: string) => userEvent.press(screen.getByRole('tab', { name: tab }));
  await screen.findByText("Let's rebook places you love");

  await choose('Book again');
  await goTo('Explore');
  await goTo('Home');
  // The past list is still the first one with bookings, so nothing is chosen anew.
  shows('Book again', "Let's rebook places you love");
  // The fresh lists come after the guest.
  await act(async () => change({ today: 0, upcoming: 1, past: 3 }));
  // The reload is still open, so the guest counts as arriving and the new first list takes over.
  shows('Upcoming', 'Your upcoming bookings');

  // They choose for themselves before the next ones are there.
  await choose('Book again');
  // The press has ended the arrival. Today is now the first list with bookings, but the guest
  // keeps theirs.
  await act(async () => change({ today: 1, upcoming: 1, past: 3 }));
  shows('Book again', "Let's rebook places you love");

  await goTo('Explore');
  await goTo('Home');
  // The change held back before takes effect once they have been away.
  shows('Today', "You've got plans!");
  await act(async () => endLoading());
  await act(async () => change({ today: 0, upcoming: 1, past: 4 }));
  // The arrival is over, so the tab stays although its list is now empty; only the title follows.
  shows('Today', 'Your bookings');
  refetch.mockImplementation(async () => {});
});

test('a guest without any booking gets the notice alone', async () => {
  await draw({ counts: { today: 0, upcoming: 0, past: 0 } });
  await screen.findByText('No plans yet..');
  // `TodayPlans` draws nothing for empty lists, so there are no pills.
  expect(screen.queryByRole('tab')).toBeNull();
  expect(useTodayTabStore.getState().showEmptyPlans).toBe(true);
});

const credits = () => userStore.getState().user?.credit_balance;

test('an open Home loads its bookings and credits once for all that has just happened to them', async () => {
  // Started before drawing, so that messages published on the channel can reach the page.
  initPusher();
  const { marketplace } = await draw({ counts: { today: 1, upcoming: 0, past: 0 } });
  await screen.findByText("You've got plans!");
  // Forgets the calls made while the page was first drawn; only those caused by the messages
  // should count.
  refetch.mockClear();
  // The demo world counts in hundredths: 8150 there becomes a balance of 81.5 in the store.
  demoUser(marketplace.world, 'guest').credit = 8150;
  const tellOfStep = () =>
    marketplace.channels.publish('private-chat.1', 'message.created', { message: { automated: true } });
  await act(async () => {
    tellOfStep();
    tellOfStep();
  });
  // Allows more than the default second, as the reload need not follow a message at once.
  await waitFor(() => expect(refetch).toHaveBeenCalled(), { timeout: 3000 });
  expect(refetch).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(credits()).toBe(81.5));
});

test('who comes back to the app gets fresh bookings and credits, but not in the middle of a payment', async () => {
  // Stands in for the system: the listeners for `change` are collected here, and `comeBack` tells
  // them that the app is active.
  const listeners = new Set<(state: 'active') => void>();
  const listen = jest.spyOn(AppState, 'addEventListener').mockImplementation((event, listener) => {
    if (event === 'change') listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  const { marketplace } = await draw({ counts: { today: 1, upcoming: 0, past: 0 } });
  await screen.findByText("You've got plans!");
  refetch.mockClear();
  demoUser(marketplace.world, 'guest').credit = 8150;
  // Goes through a copy, so listeners that come or go during the calls do not alter the round.
  const comeBack = () => act(async () => [...listeners].forEach((listener) => void listener('active')));

  await act(async () => usePaymentLock.setState({ isPaying: true }));
  await comeBack();
  expect(refetch).not.toHaveBeenCalled();
  // The same return now has to reload, which shows that the payment alone held it back. It also
  // frees the lock for later tests.
  await act(async () => usePaymentLock.setState({ isPaying: false }));
  await comeBack();
  expect(refetch).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(credits()).toBe(81.5));
  listen.mockRestore();
});
