import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { createContext, use } from 'react';
import type { HostCancelRequestReservation } from '@/domain/hosting/decline/toHostCancelRequestReservation';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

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

/** What the screens of declining a request share. */
export const DeclineReservation = createContext<Value | undefined>(undefined);

export function useDeclineReservationContext() {
  const value = use(DeclineReservation);
  if (!value) throw new Error('This screen stands in ReservationDetailsHostDeclineReservation.');
  const pass = getBookingPassTrackingAttributes(value.reservation, value.guestPass);
  return { ...value, tracked: { bookingId: value.state.booking_id, ...pass } };
}
