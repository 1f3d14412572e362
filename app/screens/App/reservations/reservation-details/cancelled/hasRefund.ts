import { type Refunded, readRefund } from '@/domain/reservations/readRefund';

/** Whether anything went back to the card or as credits. */
export function hasRefund(reservation: Refunded) {
  const { card, credits } = readRefund(reservation);
  return card > 0 || credits > 0;
}
