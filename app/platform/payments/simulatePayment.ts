import { device } from '@/platform/device';
import { simulator } from '@/platform/simulator';
import type { WalletAnswer } from './showPaymentPanel';
import type { PaymentOutcome } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** How a person answers Google Pay, Klarna and their bank. Unset, a browser asks and a test approves. */
    walletAnswer: WalletAnswer;
  }
}

type Payment = {
  wallet: 'Google Pay' | 'Klarna' | 'Your bank';
  clientSecret: string;
  /** What the wallet is told beside the secret. */
  details: object;
};

/** The processor's published test methods. */
const TEST_METHODS = { approve: 'pm_card_visa', decline: 'pm_card_visa_chargeDeclined' };

/** The wallet's sheet, and then the processor's verdict. */
export async function simulatePayment({ wallet, clientSecret, details }: Payment): Promise<PaymentOutcome> {
  // Never the secret: whoever has it can pay.
  simulator.record('payments', 'confirm', { wallet, ...details });
  const intent = `${device.sandboxOrigin()}/cards/v1/payment_intents/${clientSecret.split('_secret_')[0]}`;

  const answer = simulator.get('walletAnswer') ?? (await ask(wallet, intent, clientSecret));
  if (answer === 'cancel') return { error: { message: 'The payment was canceled.' } };

  try {
    const response = await fetch(`${intent}/confirm`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams({
        client_secret: clientSecret,
        payment_method: TEST_METHODS[answer],
        'payment_method_data[type]': wallet === 'Klarna' ? 'klarna' : 'card',
      }).toString(),
    });
    const { error } = await response.json();
    return error ? { error: { message: error.message || 'The payment did not go through.' } } : {};
  } catch {
    return { error: { message: 'The payment service could not be reached.' } };
  }
}

async function ask(wallet: string, intent: string, clientSecret: string): Promise<WalletAnswer> {
  if (!globalThis.document) return 'approve';
  const { showPaymentPanel } = await import('./showPaymentPanel');
  return showPaymentPanel(wallet, await readAmount(intent, clientSecret));
}

/** As the processor shows it to whoever holds the secret. */
async function readAmount(intent: string, clientSecret: string) {
  try {
    const response = await fetch(`${intent}?client_secret=${encodeURIComponent(clientSecret)}`);
    const { amount, currency }: { amount?: number; currency?: string } = await response.json();
    if (!amount || !currency) return undefined;
    return (amount / 100).toLocaleString('en-US', { style: 'currency', currency });
  } catch {
    return undefined;
  }
}
