import { act, fireEvent, screen } from '@testing-library/react-native';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import * as app from './app';

export type WalletAnswer = 'approve' | 'cancel' | 'decline';

/** A fresh button that pays takes no touch at first. */
const FRESH_MS = 900;

/** Presses the wallet's own button, once it is there, and waits for the last word about the payment. */
export async function pressWallet(walletAnswer: WalletAnswer) {
  simulator.set({ walletAnswer });
  await act(async () => stripeStore.getState().setStripeKey('pk_us'));
  await app.wait(FRESH_MS);
  const button = screen.queryByLabelText('Pay with Google Pay');
  if (!button) return;
  await act(async () => void fireEvent.press(button));
  await waitForPayment();
}

export const waitForPayment = () =>
  app.settle(
    () =>
      new Promise<void>((resolve) => {
        const check = ({ isPaying }: { isPaying: boolean }) => {
          if (!isPaying) resolve();
        };
        usePaymentLock.subscribe(check);
        check(usePaymentLock.getState());
      }),
  );
