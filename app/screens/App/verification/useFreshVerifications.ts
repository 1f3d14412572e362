import { useEffect, useEffectEvent, useState } from 'react';
import type { IdVerificationStatus } from '@/core/graphql/generated';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';
import { hasBooked } from '@/domain/account/hasBooked';
import { getMyVerifications } from './verificationDocuments';

/** Brings the stored user's verifications up to date whenever the status changes. Says whether it has once. */
export function useFreshVerifications(status: IdVerificationStatus | undefined): boolean {
  const [load] = useLazyQuery(getMyVerifications, {
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  const [hasLoaded, setHasLoaded] = useState(false);

  const refresh = useEffectEvent(async () => {
    // Nothing more can come for somebody who has taken both steps.
    const isDone = status === 'VERIFIED' || status === 'PENDING';
    if (!isDone || !hasBooked(userStore.getState().user)) {
      const hasSignedOut = watchSession();
      const { data } = await load();
      if (data?.meQuery && !hasSignedOut()) userStore.getState().updateUser(data.meQuery);
    }
    setHasLoaded(true);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new status is a reason to ask again
  useEffect(() => void refresh(), [status]);

  return hasLoaded;
}
