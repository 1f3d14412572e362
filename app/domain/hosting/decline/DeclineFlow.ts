import type { StackScreenProps } from '@react-navigation/stack';
import { createContext } from 'react';
import type { Reason } from '@/components';
import { useHostFlow } from '@/domain/hosting/cancel-steps/useHostFlow';
import type { GuestPass } from '@/domain/passes/passFragments';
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

export const DeclineFlowContext = createContext<Flow | undefined>(undefined);
export const useDeclineFlow = () => useHostFlow(DeclineFlowContext);
