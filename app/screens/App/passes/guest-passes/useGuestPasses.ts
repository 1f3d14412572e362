import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ActiveOrExpired } from '@/core/enums/passes';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useQuery } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { guestPassesOldQuery } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { isReplaced } from '@/domain/passes/passStates';

/** The signed-in guest's passes. What was listed stays there while it loads anew, with the sheets in it. */
export function useGuestPasses(activeOrExpired: ActiveOrExpired) {
  const userId = useUserStore((state) => state.user?.id);
  const isFocused = useIsScreenFocused();
  const wasLeft = useRef(false);
  const { data, error, reload } = useQuery(guestPassesOldQuery, {
    variables: { activeOrExpired },
    // Every time: a pass that ends moves from one list to the other.
    fetchPolicy: 'cache-and-network',
    skip: !userId,
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });

  const listOf = (period: ActiveOrExpired) => `${userId} ${period}`;
  const list = listOf(activeOrExpired);
  const [lists, setLists] = useState<Record<string, readonly GuestPass[] | undefined>>({});
  if (data && lists[list] !== data.guestPasses) setLists({ ...lists, [list]: data.guestPasses });
  const passes = data?.guestPasses ?? lists[list];
  const hasFailed = !passes && !!error;

  const refresh = useEffectEvent(reload);
  // Back from a booking or a purchase.
  useEffect(() => {
    if (isFocused && wasLeft.current) refresh();
    if (!isFocused) wasLeft.current = true;
  }, [isFocused]);
  useEffect(() => onReconnect(() => refresh()), []);

  return {
    /** Absent until they have come. */
    passes: userId ? passes : NOBODYS,
    hasFailed,
    /** Whether the guest holds another one for the same listing, so that this one needs no renewal. */
    isReplaced: (guestPass: GuestPass) => isReplaced(guestPass, lists[listOf('ACTIVE')]),
    retry: reload,
  };
}

const NOBODYS: readonly GuestPass[] = [];
