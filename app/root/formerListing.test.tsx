/*
 * Opens bookings and a conversation whose listings are all rejected, once as a guest and once as a
 * host. The bookings are reduced to one for each state they can be in within the sandbox's data.
 * Each page must say that the space is gone and offer support, but nothing that would lead to the
 * listing.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderAsync, screen } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { simulator } from '@/platform/simulator';
import { cancelBooking } from '../../sandbox/booking/moveBooking';
import { BookingStatus } from '../../sandbox/data/Booking';
import { ListingStatus } from '../../sandbox/data/Listing';
import { demoUser, listingById } from '../../sandbox/data/lookups';
import type { DemoRole } from '../../sandbox/demoAccounts';
import { App } from './App';

const FORMER = 'This space is no longer listed';

test.each<DemoRole>(['guest', 'host'])('a %s can read every booking whose listing is gone', async (role) => {
  simulator.set({ locationPermission: 'granted' });
  const { marketplace } = await connectToSandbox({
    as: role,
    isTerse: true,
    answers: { latestBookingPendingReview: null, getPopups: [] },
  });
  const { world } = marketplace;
  // Done before the app renders, so it never loads a listed version. The listings stay in the
  // world, which is why the host's bookings can still be looked up through them.
  for (const listing of world.listings) listing.status = ListingStatus.Rejected;
  localeStore.getState().setRegion('US');
  await renderAsync(<App />);
  await screen.findAllByText(new RegExp(FORMER));

  const { id } = demoUser(world, role);
  const bookings = world.bookings.filter(
    ({ guestId, listingId }) => (role === 'guest' ? guestId : listingById(world, listingId).hostId) === id,
  );
  const calledOff = bookings.find(({ status }) => status === BookingStatus.Confirmed);
  // Adds a booking called off by the host to the states. It has to happen before the map is built,
  // which reads the status and cancellation.
  if (calledOff) cancelBooking(world, calledOff, { by: 'host', at: new Date(), reason: 'Repairs' });
  // The key joins the status with whoever asked for a change or cancelled; with neither, it ends
  // in "undefined". Bookings with the same key overwrite each other, so the last one stands for
  // its state.
  const oneOfEachState = new Map(
    bookings.map(({ id, status, change, cancellation }) => [`${status} ${(change ?? cancellation)?.by}`, id]),
  );
  for (const bookingId of oneOfEachState.values()) {
    await act(async () =>
      RootNavigation.navigate('ReservationDetails', { bookingId, isHost: role === 'host' }),
    );
    await screen.findByText(FORMER);
    // Waits for the page's content first, because the absence checked next would also hold on a
    // page that is still loading.
    await screen.findByText('Contact support');
    for (const text of [
      'See listing',
      'Cancellation policy',
      'Space information',
      new RegExp(`^Your ${role}`),
    ])
      expect(screen.queryByText(text)).toBeNull();
    await act(async () => RootNavigation.goBack());
  }

  const other = demoUser(world, role === 'host' ? 'guest' : 'host');
  const receivers = [{ id: `${other.id}`, firstName: other.firstName, lastName: '', imageUrl: '' }];
  await act(async () => RootNavigation.navigate('ConversationScreen', { receivers }));
  await screen.findByText(FORMER);
  // Compares two booleans, so the button must be there for the host and missing for the guest.
  expect(screen.queryByText('View booking request') !== null).toBe(role === 'host');
});
