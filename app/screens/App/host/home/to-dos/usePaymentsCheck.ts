import { useEffect, useEffectEvent } from 'react';
import { useUserStore } from '@/core/stores/userStore';

const DELAYS_MS = [1000, 5000, 20_000, 60_000];

/** The server takes a moment to see a new payout account, so an open step is looked up again a few times. */
export function usePaymentsCheck(isOpen: boolean, reload: () => void) {
  // Both, since the account has an id before it has a bank account.
  const account = useUserStore(
    ({ user }) => user?.stripe_id && `${user.stripe_id} ${user.stripe_account_onboard}`,
  );
  const check = useEffectEvent(reload);

  useEffect(() => {
    if (!isOpen || !account) return;
    const timers = DELAYS_MS.map((delay) => setTimeout(() => check(), delay));
    return () => timers.forEach(clearTimeout);
  }, [isOpen, account]);
}
