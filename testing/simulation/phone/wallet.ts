import { act, fireEvent, screen } from '@testing-library/react-native';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import * as app from './app';
import { untilPaid } from './untilPaid';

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
  await app.settle(untilPaid);
}
