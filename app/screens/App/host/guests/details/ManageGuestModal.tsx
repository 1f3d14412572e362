import { useEffect, useRef, useState } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import type { GuestRow } from '@/screens/App/host/guests/manageGuestsDocuments';
import { GuestDetails } from './GuestDetails';

type Props = {
  /** Whose details are open, if any. */
  guest?: GuestRow['user'];
  onClose(): void;
};

/** All that the host knows about one guest, over the whole screen. */
export function ManageGuestModal({ guest, onClose }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The last guest stays drawn while the sheet closes.
  const [shown, setShown] = useState(guest);
  if (guest && guest !== shown) setShown(guest);

  useEffect(() => {
    if (guest) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [guest]);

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
      {shown && <GuestDetails key={shown.id} user={shown} close={() => sheet.current?.dismiss()} />}
    </BottomSheet>
  );
}
