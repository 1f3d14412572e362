import type { StackScreenProps } from '@react-navigation/stack';
import { createContext, use } from 'react';
import type { Reason } from '@/components';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import type { HostCancelRequestReservation } from './toHostCancelRequestReservation';

export type DeclineRoutes = {
  DeclineRequestConfirm: undefined;
  DeclineRequestConsequences: undefined;
  DeclineRequestReason: undefined;
  DeclineRequestMessage: { selectedReason: Reason };
  DeclineRequestScore: undefined;
};
export type DeclineProps<Name extends keyof DeclineRoutes> = StackScreenProps<DeclineRoutes, Name>;

type Flow = {
  reservation: HostCancelRequestReservation;
  guestPass?: GuestPass;
  /** Keeps the sheet open until the answer has come. */
  setDeclining(isDeclining: boolean): void;
  dismissSheet(): void;
  onApproveInstead(): void;
  /** A decline was sent: whoever opened the sheet hears of it once it has gone. */
  deferAfterChangeUntilSheetDismiss(): void;
  refreshReservation(): void;
};

/** What the steps of declining a request share. */
export const DeclineFlowContext = createContext<Flow | undefined>(undefined);

export function useDeclineFlow() {
  const flow = use(DeclineFlowContext);
  if (!flow) throw new Error('A step of declining stands in HostCancelRequest.');
  const { reservation, guestPass } = flow;
  return {
    ...flow,
    tracked: {
      bookingId: Number(reservation.id),
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    },
  };
}
