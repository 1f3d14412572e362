import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { createContext } from 'react';
import { useHostFlow } from '@/domain/hosting/cancel-steps/useHostFlow';
import type { HostCancelRequestReservation } from '@/domain/hosting/decline/toHostCancelRequestReservation';
import type { GuestPass } from '@/domain/passes/passFragments';

export type DeclineRoutes = { Landing: undefined; SelectReason: undefined; SendMessage: undefined };
export type DeclineProps<Name extends keyof DeclineRoutes> = NativeStackScreenProps<DeclineRoutes, Name>;

export type DeclineState = {
  booking_id: number;
  /** The label of the chosen reason. */
  decline_reason?: string;
};

type Value = {
  reservation: HostCancelRequestReservation;
  guestPass?: GuestPass | null;
  state: DeclineState;
  setState(state: DeclineState): void;
  afterChange?: () => void;
  /** Leaves the request as it is. */
  leave(): void;
};

export const DeclineReservation = createContext<Value | undefined>(undefined);
export const useDeclineReservationContext = () => useHostFlow(DeclineReservation);
