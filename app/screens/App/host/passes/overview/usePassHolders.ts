import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActiveOrExpired } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { passHoldersQuery } from '@/domain/passes/hostPassDocuments';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';

const PERIODS = { Active: ActiveOrExpired.ACTIVE, Expired: ActiveOrExpired.EXPIRED } as const;

export type HoldersSegment = keyof typeof PERIODS;

/** Who holds a listing's pass of one type, or has held it. */
export function usePassHolders({ listingID, passType }: Pick<PassSetupParams, 'listingID' | 'passType'>) {
  const [segment, setSegment] = useState<HoldersSegment>('Active');
  const { data, error, reload } = useQuery(passHoldersQuery, {
    variables: { input: { listingId: listingID, passType, activeOrExpired: PERIODS[segment] } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const holders = data?.passHolders;

  const [activeCount, setActiveCount] = useState<number>();
  if (segment === 'Active' && holders && holders.length !== activeCount) setActiveCount(holders.length);

  const refreshOnReturn = useEffectEvent(reload);
  const isFocused = useIsScreenFocused();
  const wasLeft = useRef(false);
  // The host may have ended somebody's pass.
  useEffect(() => {
    if (isFocused && wasLeft.current) refreshOnReturn();
    if (!isFocused) wasLeft.current = true;
  }, [isFocused]);

  return {
    segment,
    setSegment,
    /** Absent until they have come. */
    holders,
    hasFailed: !holders && !!error,
    /** By the latest answer about them, also while the expired ones are shown. */
    activeCount,
    refresh: reload,
  };
}
