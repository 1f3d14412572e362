import { useRef } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { userStore } from '@/core/stores/userStore';
import { getPaymentMethods } from '@/domain/payments/getUserPaymentMethods';

/** Loads the saved cards into the user store as the list that shows them appears. */
export function useFreshCards() {
  const listAtStart = useRef(userStore.getState().paymentMethods);

  const { loading, error, reload } = useQuery(getPaymentMethods, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted({ paymentSources }) {
      // An answer that was on its way while a card came or went knows nothing of it.
      const { paymentMethods, setPaymentMethods } = userStore.getState();
      if (paymentMethods === listAtStart.current) setPaymentMethods(paymentSources.paymentSources);
    },
  });

  function retry() {
    listAtStart.current = userStore.getState().paymentMethods;
    reload();
  }

  return { isLoading: loading, hasFailed: !!error, retry };
}
