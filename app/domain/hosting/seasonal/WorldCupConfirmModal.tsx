import { type Ref, useImperativeHandle, useState } from 'react';
import { ModalView } from '@/components';
import type { SeasonalModalHandle } from './SeasonalModalHandle';
import { useWorldCupAnswer } from './useWorldCupAnswer';
import { WorldCupChecklist } from './WorldCupChecklist';

const TITLE = 'Confirm your Lagunex has the following:';

type Props = {
  ref: Ref<SeasonalModalHandle>;
  listingId?: number;
  /** The listing has joined. */
  onConfirm(): void;
  onCantAccommodate(): void;
  onClose?(): void;
};

/** Asks a host whether guests could watch the games at their place. */
export function WorldCupConfirmModal({ ref, listingId, onConfirm, onCantAccommodate, onClose }: Props) {
  const [isVisible, setIsVisible] = useState(false);

  useImperativeHandle(ref, () => ({
    present: () => setIsVisible(true),
    dismiss: () => setIsVisible(false),
  }));

  const leaveFor = (next?: () => void) => {
    // While the screen slides out, a key can still reach its buttons.
    if (!isVisible) return;
    setIsVisible(false);
    next?.();
  };
  const close = () => leaveFor(onClose);
  const answer = useWorldCupAnswer({
    listingId,
    isOpen: isVisible,
    onSaved: (optIn) => leaveFor(optIn ? onConfirm : onCantAccommodate),
  });

  return (
    <ModalView isVisible={isVisible} animation="slideUp" accessibilityLabel={TITLE} onRequestClose={close}>
      <WorldCupChecklist {...answer} title={TITLE} onClose={close} />
    </ModalView>
  );
}
