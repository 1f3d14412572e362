import type { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';
import { useTurn } from './useTurn';

export type PopupName = (typeof PopupNames)[keyof typeof PopupNames];

/** The turn of one of the server's popups, which each account sees once. */
export function usePopupTurn(name: PopupName, giveWay: () => void) {
  const isDue = useUserStore(({ userPopups, userSeenPopup }) => userPopups && !userSeenPopup(name));
  return useTurn(isDue, giveWay);
}
