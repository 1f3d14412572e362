/*
 * Puts two popups into one turn of the sheet queue. Local state says which of them is up: closing
 * the introduction swaps in the offer, while leaving it by a button calls the queue's own
 * onDismiss, so the offer is skipped.
 */
import { useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { usePopupTurn } from '@/components/sheet/queue/useTurn';
import { PopupNames } from '@/core/popups/PopupNames';
import type { NivloModalProps } from './NivloModal';

const NivloModal = lazyPiece<NivloModalProps>(() => require('./NivloModal').NivloModal);
const SummerPassPopup = lazyPiece<QueuedSheetProps>(() => require('./SummerPassPopup').SummerPassPopup);

/** The introduction of the Nivlos, and then the membership offer, unless the introduction has led elsewhere. */
export function LagunexPremiumOneTime({ onDismiss }: QueuedSheetProps) {
  // Also set when the introduction is not due, since usePopupTurn gets the same onClose. A guest
  // who has seen it goes straight on to the offer.
  const [isIntroduced, setIsIntroduced] = useState(false);

  return isIntroduced ? (
    <Offer onDismiss={onDismiss} />
  ) : (
    <Introduction onClose={() => setIsIntroduced(true)} onLeave={onDismiss} />
  );
}

function Introduction(props: NivloModalProps) {
  return usePopupTurn(PopupNames.NIVLO, props.onClose) && <NivloModal {...props} />;
}

function Offer(props: QueuedSheetProps) {
  return usePopupTurn(PopupNames.SUMMER_PASS, props.onDismiss) && <SummerPassPopup {...props} />;
}
