import { createDeviceStore } from '@/core/stores/createDeviceStore';
import { holdRestart } from '@/core/updates/restartHold';

/** Whether a payment runs, from the press on its button to the last word about it. A sign-out does not end one. */
export const usePaymentLock = createDeviceStore(() => ({ isPaying: false }));

export const isPaying = () => usePaymentLock.getState().isPaying;

/**
 * Runs a payment, unless one is running: then the press that wanted another counts for nothing. Every button
 * that pays goes through here, whatever it pays with. The app does not restart meanwhile.
 */
export async function payOnce(pay: () => Promise<unknown>) {
  if (isPaying()) return;
  usePaymentLock.setState({ isPaying: true });
  const letRestart = holdRestart();
  try {
    await pay();
  } finally {
    usePaymentLock.setState({ isPaying: false });
    letRestart();
  }
}
