import { useSubmit } from '@/components';
import { PremiumType } from '@/core/enums/membership';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { paymentContext } from '@/domain/payments/paymentContext';
import { payOnce } from '@/domain/payments/paymentLock';
import { switchToNivloPass } from '@/screens/App/memberships/manage/manageDocuments';
import { findRunningPremium } from '@/screens/App/memberships/purchase/findRunningPremium';
import { refetchPremiumQueries } from '@/screens/App/memberships/purchase/premiumRefetchQueries';

/** Trades a running membership for a Nivlo pass. */
export function useSwitchToNivlo(onSwitched: () => void) {
  const client = useApolloClient();

  async function isSwitched() {
    const answer = await client
      .mutate({ mutation: switchToNivloPass, context: paymentContext })
      .catch((error: unknown) => ({ data: undefined, error }));
    if (!answer.error || isServerRefusal(answer.error)) return readMutationAnswer(answer).done;
    return !!(await findRunningPremium(client, PremiumType.NIVLO));
  }

  return useSubmit(() =>
    payOnce(async () => {
      const hasSignedOut = watchSession();
      const isDone = await isSwitched();
      if (isDone) await refetchPremiumQueries(client);
      if (hasSignedOut()) return;
      if (isDone) onSwitched();
      else showError('Error switching to nivlo pass');
    }),
  );
}
