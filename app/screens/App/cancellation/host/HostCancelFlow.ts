import type { StackScreenProps } from '@react-navigation/stack';
import { createContext, use } from 'react';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import type { Reservation } from '@/domain/reservations/reservationDetails';

export type HostCancelRoutes = {
  TryRescheduling: undefined;
  RescheduleInstead: undefined;
  CancellationNotice: undefined;
  CancellationReason: undefined;
  ContactGuest: { selectedReason: string };
  LeaveANote: { selectedReason: string };
};
export type HostCancelProps<Name extends keyof HostCancelRoutes> = StackScreenProps<HostCancelRoutes, Name>;

type Flow = {
  reservation: Reservation;
  guestPass?: GuestPass | null;
  close(): void;
  /** The booking is cancelled. */
  closeAfterCancel(): void;
  reschedule(): void;
  contact(): void;
};

/** What the steps of a host's cancellation share. */
export const HostCancelFlowContext = createContext<Flow | undefined>(undefined);

export function useHostCancelFlow() {
  const flow = use(HostCancelFlowContext);
  if (!flow) throw new Error('A step of cancelling stands in HostCancelReservation.');
  const { reservation, guestPass } = flow;
  return {
    ...flow,
    tracked: {
      bookingId: Number(reservation.id),
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    },
  };
}
