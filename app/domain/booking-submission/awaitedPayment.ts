import { createUserStore } from '@/core/stores/createUserStore';
import { persist } from '@/core/stores/persist';
import { paymentContext } from '@/domain/payments/paymentContext';
import { storage } from '@/platform/storage';
import type { Stay } from './Stay';
import type { Submission } from './Submission';

const KEY = 'awaited-payment';

type AwaitedPayment = {
  stay?: Stay;
  /** When the booking was sent, by the phone's clock. */
  sentAt?: number;
  /** Known once the server has answered, and a wallet is to pay. */
  bookingId?: number;
  /** Not stored, so it is missing after a restart. */
  submission?: Submission;
};

/**
 * The booking that has been sent, until its end is known. It outlives the app, which Android may close behind a
 * wallet's sheet, and the next press asks after it before it books anything.
 */
export const awaitedPayment = createUserStore<AwaitedPayment>(() => ({}));

export const restoredPayment = persist(awaitedPayment, {
  key: KEY,
  fields: ['stay', 'sentAt', 'bookingId'],
  read: (text) => JSON.parse(text) ?? undefined,
  write: (payment) => storage.setItem(KEY, JSON.stringify(payment)).catch(() => {}),
}).catch(() => {});

/**
 * The server may still be at work on what the app no longer waits for. Until then, that there is no booking proves
 * nothing.
 */
export function mayStillArrive({ sentAt = 0 }: AwaitedPayment) {
  // The clock may have been set meanwhile.
  return Math.abs(Date.now() - sentAt) < paymentContext.timeoutMs;
}

export const forgetPayment = () => awaitedPayment.setState(awaitedPayment.getInitialState(), true);
