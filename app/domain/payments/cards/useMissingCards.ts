import { useEffect, useState } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from './getUserPaymentMethods';

const knownCards = () => userStore.getState().paymentMethods;

/**
 * Asks for the saved cards as a checkout opens that knows of none: they may have failed to load at the sign-in. Says
 * whether it still waits for them. Several at once make one request.
 */
export function useMissingCards() {
  const client = useApolloClient();
  const [isAsking, setIsAsking] = useState(() => knownCards().length === 0);

  useEffect(() => {
    const atStart = knownCards();
    if (atStart.length > 0) return;
    // The answer knows nothing of a card that is saved meanwhile.
    const isStillWanted = () => knownCards() === atStart;
    void getUserPaymentMethods(client, { isStillWanted }).then(() => setIsAsking(false));
  }, [client]);

  return isAsking;
}
