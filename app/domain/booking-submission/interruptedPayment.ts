import type { GraphQLClient } from '@/core/graphql/clientRef';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { createUserStore } from '@/core/stores/createUserStore';
import { persist } from '@/core/stores/persist';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { isPaying } from '@/domain/payments/paymentLock';
import { storage } from '@/platform/storage';
import { abandonPayment } from './abandonPayment';
import { findBooking } from './lostAnswer';

const KEY = 'awaited-payment';

/** The booking that a wallet is about to pay for. Android may end the app behind the wallet's sheet. */
export const awaitedPayment = createUserStore<{ bookingId?: number }>(() => ({}));

const restored = persist(awaitedPayment, {
  key: KEY,
  read: (text) => ({ bookingId: Number(JSON.parse(text)?.bookingId) || undefined }),
  write: (payment) => storage.setItem(KEY, JSON.stringify(payment)).catch(() => {}),
}).catch(() => {});

const NOT_PAID = 'Your last payment was interrupted, and nothing was charged.';
const PAID = 'Your last payment went through, and your booking is in place.';

/** Ends, at the next start, a payment in whose middle the app was closed, and says how it went. Never rejects. */
export async function settleInterruptedPayment(client: GraphQLClient) {
  await restored;
  const { bookingId } = awaitedPayment.getState();
  if (!bookingId || isPaying()) return;

  const hasSignedOut = watchSession();
  const isFree = await abandonPayment(client, bookingId);
  const finding = isFree ? undefined : await findBooking(client, ({ id }) => Number(id) === bookingId);
  // Without an answer, the next start asks again.
  if (hasSignedOut() || finding?.outcome === 'unknown') return;

  awaitedPayment.setState({ bookingId: undefined });
  const tell = (type: 'INFO' | 'API_SUCCESS', text1: string) =>
    showToast({ type: ToastTypes[type], text1, visibilityTime: 6000 });
  if (isFree) tell('INFO', NOT_PAID);
  if (finding?.outcome === 'booked') tell('API_SUCCESS', PAID);
}
