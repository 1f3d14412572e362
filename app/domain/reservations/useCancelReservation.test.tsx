/*
 * Plays a cancellation that the server refuses because the booking was called off in the meantime.
 * The hook and a page's query run side by side on one client, so what the hook loads anew after
 * the refusal can reach the page.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useQuery } from '@/core/graphql/hooks';
import { BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import { ReservationStatuses } from './ReservationStatuses';
import { reservationDetails } from './reservationDetails';
import { useCancelReservation } from './useCancelReservation';

test('who comes too late to cancel sees what the other side has done', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'host' });
  const booking = bookingById(marketplace.world, 1);
  const variables = { bookingId: booking.id, bookingID: String(booking.id) };
  // Both live in one component and under one provider, as they share the cache.
  const { result } = renderHook(
    () => ({ cancel: useCancelReservation(), page: useQuery(reservationDetails, { variables }) }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <GraphQLProvider client={client}>{children}</GraphQLProvider>
      ),
    },
  );
  const status = () => result.current.page.data?.reservationDetails?.status;
  // The old status has to be on the page first, or the change at the end would prove nothing.
  await waitFor(() => expect(status()).toBe(ReservationStatuses.CONFIRMED));

  // Changed in the sandbox's own data, so the client hears nothing of it.
  booking.status = BookingStatus.Cancelled;
  const answer = await act(() => result.current.cancel({ booking_id: booking.id, cancel_reason: 'Repairs' }));
  expect(answer).toEqual({ done: false, message: "This booking can't be cancelled." });
  // The hook does not wait for its reload, so the answer comes before the new status.
  await waitFor(() => expect(status()).toBe(ReservationStatuses.CANCELLED));
});
