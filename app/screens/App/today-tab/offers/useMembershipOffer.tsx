import { useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import type { SummerPassOfferProps } from './SummerPassOffer';

const SummerPassOffer = lazyPiece<SummerPassOfferProps>(() => require('./SummerPassOffer').SummerPassOffer);

/**
 * The membership offer behind Home's card, for whoever outlives the page with that card: the page begins anew when a
 * visitor signs in on the way to paying.
 */
export function useMembershipOffer() {
  const [presses, setPresses] = useState(0);
  const [canOpen, setCanOpen] = useState(false);

  return {
    open: () => setPresses((count) => count + 1),
    /** Until the sheets have come, the press would seem to do nothing. */
    isOpening: presses > 0 && !canOpen,
    sheets: presses > 0 && <SummerPassOffer presses={presses} onReady={() => setCanOpen(true)} />,
  };
}

export type MembershipOffer = ReturnType<typeof useMembershipOffer>;
