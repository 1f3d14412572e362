import type { GraphQLClient } from '@/core/graphql/clientRef';
import { waitOutOutage } from '@/core/graphql/connectionStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { isPaying } from '@/domain/payments/paymentLock';
import { awaitedPayment, forgetPayment, mayStillArrive, restoredPayment } from './awaitedPayment';
import { describeBooked } from './describeBooked';
import { findAwaited } from './lostAnswer';

const NOT_PAID = 'Your last payment was interrupted, and nothing was charged.';
const UNKNOWN = 'Your last payment was interrupted, and we cannot tell yet whether you are booked.';

const tell = (type: 'ERROR' | 'INFO' | 'API_SUCCESS', text1: string) =>
  showToast({ type: ToastTypes[type], text1, visibilityTime: 10_000 });

/** Ends, at the next start, a payment in whose middle the app was closed, and says how it went. Never rejects. */
export async function settleInterruptedPayment(client: GraphQLClient) {
  await restoredPayment;
  const awaited = awaitedPayment.getState();
  if (!(awaited.stay || awaited.bookingId) || isPaying()) return;

  const finding = await findAwaited(client);
  // The user has signed out or paid again meanwhile.
  if (awaitedPayment.getState() !== awaited || isPaying()) return;
  // Else the next start asks again, or the next booking before it.
  if (finding.outcome === 'unknown') {
    if (await waitOutOutage()) await settleInterruptedPayment(client);
    return;
  }
  if (finding.outcome === 'free' && mayStillArrive(awaited)) return tell('ERROR', UNKNOWN);

  forgetPayment();
  if (finding.outcome !== 'booked') return tell('INFO', NOT_PAID);
  const terms = describeBooked(finding.booking);
  const isRequest = finding.booking.status === BookingStatuses.Pending;
  tell(
    'API_SUCCESS',
    isRequest
      ? `Your last request went through: ${terms}. Nothing is charged before your host says yes.`
      : `Your last payment went through: ${terms}.`,
  );
}
