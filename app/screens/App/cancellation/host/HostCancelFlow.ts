/*
 * Defines what the host's cancellation screens share: their routes with params, and a context with
 * the reservation and the actions that leave the flow. Screens read it through useHostCancelFlow,
 * and useHostFlow adds to it, such as the `tracked` that CancellationReason uses.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { createContext } from 'react';
import { useHostFlow } from '@/domain/hosting/cancel-steps/useHostFlow';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';

export type HostCancelRoutes = {
  TryRescheduling: undefined;
  RescheduleInstead: undefined;
  CancellationNotice: undefined;
  CancellationReason: undefined;
  /**
   * The chosen reason travels as a param, so a step in between must pass it on.
   */
  ContactGuest: { selectedReason: string };
  LeaveANote: { selectedReason: string };
};
export type HostCancelProps<Name extends keyof HostCancelRoutes> = StackScreenProps<HostCancelRoutes, Name>;

type Flow = {
  reservation: Reservation;
  /** Without its listing, a booking has no other days. */
  mayReschedule: boolean;
  guestPass?: GuestPass | null;
  close(): void;
  /** Call it once the booking is cancelled. */
  closeAfterCancel(): void;
  reschedule(): void;
  contact(): void;
};

export const HostCancelFlowContext = createContext<Flow | undefined>(undefined);
export const useHostCancelFlow = () => useHostFlow(HostCancelFlowContext);
