/*
 * Asks the payment kit whether this phone can use Google Pay, once per publishable key, and keeps
 * the answer in state.
 */
import { useEffect, useState } from 'react';
import { isProduction } from '@/core/config';
import { useStripeStore } from '@/domain/payments/stripeStore';
import { payments } from '@/platform/payments';

/** Undefined until the payment kit has started for the user's country and has answered. */
export function useGooglePaySupport() {
  const stripeKey = useStripeStore((state) => state.stripeKey);
  const [isSupported, setIsSupported] = useState<boolean>();

  useEffect(() => {
    if (!stripeKey) return;
    // An answer that arrives after unmounting or after a change of key is dropped. A failed
    // question counts as no support.
    let isWanted = true;
    const keep = (answer: boolean) => isWanted && setIsSupported(answer);
    payments.isGooglePaySupported({ isTest: !isProduction }).then(keep, () => keep(false));
    return () => {
      isWanted = false;
    };
  }, [stripeKey]);

  return isSupported;
}
