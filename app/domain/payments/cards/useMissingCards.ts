import { useEffect, useState } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import { areCardsMissing, getUserPaymentMethods } from './getUserPaymentMethods';

/**
 * Asks for the saved cards as a checkout opens that knows of none: they may have failed to load at the sign-in. Says
 * whether it still waits for them. Several at once make one request.
 */
export function useMissingCards() {
  const client = useApolloClient();
  const [isAsking, setIsAsking] = useState(areCardsMissing);

  useEffect(() => {
    if (!areCardsMissing()) return setIsAsking(false);
    const atStart = userStore.getState().paymentMethods;
    // The answer knows nothing of a card that is saved meanwhile.
    const isStillWanted = () => userStore.getState().paymentMethods === atStart;
    void getUserPaymentMethods(client, { isStillWanted }).then(() => setIsAsking(false));
  }, [client]);

  return isAsking;
}
