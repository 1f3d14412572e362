import { useSubmit } from '@/components';
import { useLazyQuery } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { getReferralsQuery } from '@/domain/referrals/getReferralsQuery';
import { toHistory } from './toHistory';

/** Gives the action that opens the history with what is true now. A failure leaves it closed, to be tried again. */
export function useOpenReferralHistory(setLoading: (isLoading: boolean) => void) {
  const [load] = useLazyQuery(getReferralsQuery, { fetchPolicy: 'network-only' });
  const [openHistory] = useSubmit(async (isInFront) => {
    setLoading(true);
    const { data } = await load();
    setLoading(false);
    if (data && isInFront()) {
      RootNavigation.navigate('ReferralHistoryScreen', { referrals: data.getReferrals.map(toHistory) });
    }
  });
  return openHistory;
}
