import { type Context, use } from 'react';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

type HostFlow = {
  reservation: { id: string } & NonNullable<Parameters<typeof getBookingPassTrackingAttributes>[0]>;
  guestPass?: GuestPass | null;
};

/** What the steps of declining or cancelling share, and what their events tell of the booking. */
export function useHostFlow<Flow extends HostFlow>(context: Context<Flow | undefined>) {
  const flow = use(context);
  if (!flow) throw new Error('This step stands outside its flow.');
  const { reservation, guestPass } = flow;
  return {
    ...flow,
    tracked: {
      bookingId: Number(reservation.id),
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    },
  };
}
