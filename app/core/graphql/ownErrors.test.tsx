// Alone: what it starts goes on for as long as the app lives.
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderAsync, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { simulator } from '@/platform/simulator';
import { App } from '@/root/App';
import type { DemoRole } from '../../../sandbox/demoAccounts';

/**
 * Also what two of the guest's screens are expected to show; the others have words of their own.
 */
const REASON = 'The marketplace is out swimming.';

/**
 * A screen to open, and a text that must be on it once its requests have failed.
 */
type Case = [route: keyof RootStackParamList, params: object | undefined, tells: string];

const forGuests: Case[] = [
  ['GuestView', { screen: 'ExploreTab' }, "Our suggestions didn't load"],
  ['GuestView', { screen: 'ForYouTab' }, "We couldn't load your lists"],
  ['GuestView', { screen: 'ChatTab' }, "We couldn't load your messages"],
  ['GuestView', { screen: 'ProfileTab' }, 'Payment methods'],
  ['Dips', { status: 'upcoming' }, "We couldn't load your bookings"],
  ['ReservationDetails', { bookingId: 1 }, REASON],
  ['GuestVerification', undefined, 'There was an error getting your verifications'],
  ['PoolDetailsLong', { poolId: '1' }, REASON],
];

const forHosts: Case[] = [
  ['HostView', { screen: 'HostTab' }, 'Your earnings did not load.'],
  ['HostView', { screen: 'ProTab' }, 'There was an issue loading Pro tab. Please try again.'],
  ['HostView', { screen: 'ManageTab' }, 'Your settings did not load.'],
  ['HostAllReservationsScreen', { status: 'Upcoming' }, "We couldn't load your reservations"],
  ['CalendarScreen', undefined, 'This month did not load.'],
];

test.each<[DemoRole, Case[]]>([
  ['guest', forGuests],
  ['host', forHosts],
])('each screen of a %s tells that it did not load, and no toast says it again', async (role, cases) => {
  simulator.set({ locationPermission: 'granted' });
  const { marketplace } = await connectToSandbox({
    as: role,
    answers: { latestBookingPendingReview: null, getPopups: [] },
  });
  localeStore.getState().setRegion('US');
  await renderAsync(<App />);
  // Navigation has to be ready before the loop below can open a screen.
  await waitFor(() => expect(whereabouts.hasFirstScreen()).toBe(true));
  // Spied on only now, so a toast from the start of the app does not count.
  const toast = jest.spyOn(Toast, 'show');

  // Set after the start, so the app comes up with a marketplace that answers, and only what the
  // screens ask from here on fails.
  marketplace.faults.fail({ message: REASON });
  for (const [route, params, tells] of cases) {
    // The cast is needed because the list mixes routes, and the compiler can't match each one with
    // its params.
    await act(async () => RootNavigation.navigate(...([route, params] as never)));
    // The same text may be found more than once, which `findByText` would take for an error.
    expect((await screen.findAllByText(tells)).length).toBeGreaterThan(0);
    // `tells` stands on both sides only so that a mismatch names the screen. The calls are not
    // cleared between cases, so a late toast from one screen still fails at the next.
    expect([tells, toast.mock.calls]).toEqual([tells, []]);
  }
});
