import { createContext, use } from 'react';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { Cancellation } from './CancelRoutes';

export type CancellationValue = {
  booking: Reservation;
  /** Nobody has paid for the booking yet. */
  isUnpaid: boolean;
  paidWithKlarna: boolean;
  klarnaFee?: number;
  passEvent: object;
  leave(): void;
  track(event: Cancellation['event'], isCredit?: boolean, refundAmount?: number): void;
  /** Leads back to the page of the cancelled booking. `beforeLeaving` runs after the opener was told. */
  finish(beforeLeaving?: () => void): void;
};

export const CancellationContext = createContext<CancellationValue | undefined>(undefined);

/** What the steps of one cancellation share. */
export function useCancellation(): CancellationValue {
  const value = use(CancellationContext);
  if (!value) throw new Error('This step stands in no cancellation.');
  return value;
}
