import { type Ref, useImperativeHandle, useState } from 'react';
import type { SeasonalModalHandle } from './SeasonalModalHandle';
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
  const [openings, setOpenings] = useState(0);

  useImperativeHandle(ref, () => ({
    present() {
      setOpenings((count) => count + 1);
      setIsVisible(true);
    },
    dismiss: () => setIsVisible(false),
  }));

  const leaveFor = (next?: () => void) => {
    // While the screen slides out, a key can still reach its buttons.
    if (!isVisible) return;
    setIsVisible(false);
    next?.();
  };
  const close = () => leaveFor(onClose);

  return (
    <WorldCupChecklist
      // Each opening begins with nothing ticked.
      key={openings}
      title={TITLE}
      listingId={listingId}
      isOpen={isVisible}
      onSaved={(optIn) => leaveFor(optIn ? onConfirm : onCantAccommodate)}
      onClose={close}
    />
  );
}
