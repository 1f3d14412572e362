import { useEffect, useEffectEvent, useState } from 'react';
import type { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';
import { useIsInFront } from './useIsInFront';

const PATIENCE_MS = 10_000;

/**
 * Whether a sheet may show: from the moment at which it is due and Home is in front, and then until it is closed.
 * One that is not due gives way, and so does one that cannot tell (`undefined`) for too long.
 */
export function useTurn(isDue: boolean | undefined, giveWay: () => void) {
  const isInFront = useIsInFront();
  const [turn, setTurn] = useState<'awaited' | 'here' | 'past'>('awaited');
  if (turn === 'awaited' && isDue && isInFront) setTurn('here');

  const pass = useEffectEvent(() => {
    setTurn('past');
    giveWay();
  });
  useEffect(() => {
    if (turn !== 'awaited' || isDue) return;
    const timer = setTimeout(() => pass(), isDue === false ? 0 : PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [turn, isDue]);

  return turn === 'here';
}

export type PopupName = (typeof PopupNames)[keyof typeof PopupNames];

/** The turn of one of the server's popups, which each account sees once. */
export function usePopupTurn(name: PopupName, giveWay: () => void) {
  const isDue = useUserStore(({ userPopups, userSeenPopup }) => userPopups && !userSeenPopup(name));
  return useTurn(isDue, giveWay);
}
