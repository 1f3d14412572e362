import { useEffect, useEffectEvent, useState } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { getStripeLink } from '@/domain/hosting/payouts/getStripeLink';

const CHECKS = 4;
const PAUSE_MS = 300;

const isLinkedByNow = () => userStore.getState().userHasStripeConnectedAccount();

/**
 * Whether the host can be paid, and the way to Stripe while they can't. The link is for one visit: undefined while a
 * new one is on its way, empty where none came.
 */
export function usePayoutAccount() {
  const isLinked = useUserStore((state) => state.userHasStripeConnectedAccount());
  const [link, setLink] = useState<string>();
  const request = useLatestRequest();

  async function fetchLink() {
    const isLate = request.begin();
    setLink(undefined);
    const fresh = await getStripeLink();
    if (!isLate()) setLink(fresh ?? '');
  }

  async function renewLink() {
    const isLate = request.begin();
    setLink(undefined);
    // Else the account that the last link has opened would be opened again.
    await refreshUserCache();
    if (!isLate() && !isLinkedByNow()) await fetchLink();
  }

  const beginWithLink = useEffectEvent(renewLink);
  useEffect(() => {
    if (!isLinked) void beginWithLink();
  }, [isLinked]);

  /** Stripe tells the server in its own time, so it may take a few questions. */
  const [checkAccount, isChecking] = useSubmit(async (isInFront) => {
    for (let check = 1; check <= CHECKS; check++) {
      if (check > 1) await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      await refreshUserCache();
      if (!isInFront() || isLinkedByNow()) return;
    }
    showError('Error fetching your Stripe account, please try again');
    await fetchLink();
  });

  return { isLinked, link, renewLink, checkAccount, isChecking };
}
