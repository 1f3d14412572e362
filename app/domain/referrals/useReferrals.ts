import { useEffect, useEffectEvent } from 'react';
import { useSubmit } from '@/components';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { getReferralsQuery } from './getReferralsQuery';

/** Asks anew whenever its screen comes to the front, for as long as somebody is signed in. */
export function useReferrals() {
  const userId = useUserStore(({ user }) => user?.id);
  const creditBalance = useUserStore(({ user }) => user?.credit_balance);
  const isFocused = useIsScreenFocused();
  const [load, { data, error, loading }] = useLazyQuery(getReferralsQuery, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });

  async function refresh() {
    if (!userStore.getState().user?.id) return;
    const hasSignedOut = watchSession();
    const askedAt = nextMoment();
    const { data: answer } = await load();
    if (answer?.meQuery && !hasSignedOut()) {
      userStore.getState().updateUser({ credit_balance: answer.meQuery.credit_balance }, askedAt);
    }
  }

  const [askAgain, isAskedFor] = useSubmit(refresh);
  // Whoever signs in elsewhere is yet to return.
  const begin = useEffectEvent(() => isFocused && refresh());
  useEffect(() => {
    if (userId) void begin();
  }, [userId]);
  useOnReturn(refresh);

  return {
    /** None while they are unknown. A visitor has invited nobody. */
    referrals: userId ? data?.getReferrals : [],
    /** The last known one, also while it is asked for. */
    creditBalance,
    hasFailed: !!error && !loading && !data,
    /** Until the credits are known, and whenever the user asks for them: what is known stands meanwhile. */
    loading: isAskedFor || (loading && creditBalance == null),
    refresh: askAgain,
  };
}
