import { useEffect, useRef, useState } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { GuestDetails } from './GuestDetails';

type Props = {
  /** Whose details are open, if any. */
  userId?: string;
  onClose(): void;
};

/** All that the host knows about one guest, over the whole screen. */
export function ManageGuestModal({ userId, onClose }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // Drawn on while the sheet sinks.
  const [shownId, setShownId] = useState(userId);
  if (userId && userId !== shownId) setShownId(userId);

  useEffect(() => {
    if (userId) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [userId]);

  return (
    <BottomSheet
      isModal
      rawContent
      forwardRef={sheet}
      accessibilityLabel="Guest details"
      snapPoints={['100%']}
      backdropBehavior="close"
      onClose={onClose}
    >
      {shownId && <GuestDetails key={shownId} userId={shownId} close={() => sheet.current?.dismiss()} />}
    </BottomSheet>
  );
}
