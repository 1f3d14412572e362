import type { GuestPass } from '@/domain/passes/passFragments';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = Pick<
  Reservation,
  'id' | 'status' | 'poolPrivate' | 'guest_pass_id' | 'reservation_price_total' | 'paymentBreakdown'
> & {
  reservation: Reservation;
  isHost: boolean;
  /** Somebody whom the booker invited. */
  isAttendee: boolean;
  pricingSummary: Pick<
    PricingSummaryResult,
    'sections' | 'hostEarnings' | 'guestTotal' | 'loading' | 'reservationDiscounts'
  >;
  guestPass?: GuestPass | null;
  guestPassName?: string | null;
  hasToAcceptChanges?: boolean;
};

/** What the guest pays or the host earns, and the receipt behind it. */
export function ReservationDetailsPriceBreakdown(_props: Props) {
  return null;
}
