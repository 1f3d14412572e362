import { useState } from 'react';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';

/**
 * Whether the score is being introduced, and the setter of that. The introduction comes by itself once, while it is
 * due.
 */
export function useShouldShowVextaScoreModal() {
  const isDue = useUserStore((state) => !!state.user && !state.userSeenPopup(PopupNames.VEXTA_SCORE));
  const isInFront = useIsInFront();
  const [isShown, setIsShown] = useState(false);
  const [hasCome, setHasCome] = useState(false);

  if (hasCome && !isDue) setHasCome(false);
  if (!hasCome && isDue && isInFront) {
    setHasCome(true);
    setIsShown(true);
  }
  return [isShown, setIsShown] as const;
}
