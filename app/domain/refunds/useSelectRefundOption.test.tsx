/*
 * Checks how a refund choice is settled when the server's answer never arrives. The sandbox drops
 * the connection on the mutation, so the hook has to read the booking again, and the compensation
 * recorded there decides `done`.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { compensate } from '../../../sandbox/booking/moveBooking';
import { useSelectRefundOption } from './useSelectRefundOption';

test.each([
  { chosen: 'FullRefund', elsewhere: undefined, done: true },
  { chosen: 'FullRefund', elsewhere: 'Credits110', done: false },
  { chosen: 'Credits110', elsewhere: 'FullRefund', done: false },
] as const)(
  'without an answer to $chosen, a record of $elsewhere confirms it: $done',
  async ({ chosen, elsewhere, done }) => {
    const { client, marketplace } = await connectToSandbox({ as: 'guest' });
    const { world, faults } = marketplace;
    const booking = world.bookings.find(
      ({ guestId, cancellation }) => guestId === 1 && cancellation?.compensation === 'NotSelected',
    );
    if (!booking) throw new Error('No refund waits for a choice.');
    // With a choice recorded beforehand, the reread booking holds that one: asked for FullRefund,
    // it shows Credits110, so `done` is false. Without it, `done` can only be true if the sandbox
    // carried out the mutation before hanging up.
    if (elsewhere) compensate(world, booking, elsewhere, marketplace.now());
    faults.lose({ operation: 'selectRefundOption', times: 1, hangUp: true });

    const { result } = renderHook(useSelectRefundOption, {
      wrapper: ({ children }: { children: ReactNode }) => (
        <GraphQLProvider client={client}>{children}</GraphQLProvider>
      ),
    });
    const ids = { bookingId: booking.id, bookingHostCancellationId: booking.id };
    const answer = await act(() => result.current({ ...ids, compensation: chosen }));
    expect(answer.done).toBe(done);
  },
);
