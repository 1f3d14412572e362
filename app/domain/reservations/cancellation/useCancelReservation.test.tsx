/*
 * Runs `useCancelReservation` against the sandbox as a host whose booking is called off before
 * their own request gets an answer. The hook must then learn the outcome from the booking itself.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useQuery } from '@/core/graphql/hooks';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { cancelBooking } from '../../../../sandbox/booking/moveBooking';
import { bookingById } from '../../../../sandbox/data/lookups';
import { useCancelReservation } from './useCancelReservation';

// Only the host's row is `done`: the booking names the caller's own side, so the lost request
// counts as a success. The admin's role is neither guest nor host and reads as support.
test.each([
  { by: 'guest', cancelledBy: 'guest', status: BookingStatuses.Cancelled, done: false },
  { by: 'host', cancelledBy: 'host', status: BookingStatuses.Cancelled, done: true },
  { by: 'admin', cancelledBy: 'support', status: BookingStatuses.CancelledAdminGuest, done: false },
] as const)(
  'a host learns that the $cancelledBy has cancelled meanwhile; by their own hand: $done',
  async ({ by, cancelledBy, status, done }) => {
    const { client, marketplace } = await connectToSandbox({ as: 'host' });
    const booking = bookingById(marketplace.world, 1);
    const variables = { bookingId: booking.id, bookingID: String(booking.id) };
    // Both hooks share one client, so the page can show what the cancelling loads.
    const { result } = renderHook(
      () => ({ cancel: useCancelReservation(), page: useQuery(reservationDetails, { variables }) }),
      {
        wrapper: ({ children }: { children: ReactNode }) => (
          <GraphQLProvider client={client}>{children}</GraphQLProvider>
        ),
      },
    );
    const shownStatus = () => result.current.page.data?.reservationDetails?.status;
    // The page has to show the old status first, or the last check would not prove a change.
    await waitFor(() => expect(shownStatus()).toBe(BookingStatuses.Confirmed));

    // Changes the sandbox's data directly, so the client still believes the booking confirmed when
    // it cancels.
    cancelBooking(marketplace.world, booking, { by, at: marketplace.now(), reason: 'Rain' });
    booking.status = status;
    marketplace.faults.lose({ operation: 'cancelReservation', hangUp: true });
    const answer = await act(() =>
      result.current.cancel({ booking_id: booking.id, cancel_reason: 'Repairs' }),
    );
    expect(answer).toMatchObject({ done, cancelledBy });
    // The test never reloads the page itself: the new status comes from what the hook fetches
    // after the failure.
    await waitFor(() => expect(shownStatus()).toBe(status));
  },
);
