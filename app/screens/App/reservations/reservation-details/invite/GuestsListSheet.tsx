import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { BookingInvite } from './BookingInvite';
import { GuestsList } from './GuestsList';

export type GuestsListSheetProps = {
  forwardRef: Ref<SheetHandle>;
  invitees: readonly BookingInvite[];
  /** The booking's id. */
  reservationId: string;
  /** Opens the sheet that invites more. */
  onInvite(): void;
  /** Whoever looks made the booking. */
  isPrime: boolean;
};

/** In hundredths of the screen. */
const ROW = 10;
const HIGHEST = 90;
const REST = { prime: 30, attendee: 22 };

/** Who was invited to a booking. Whoever made it can take invitations back. */
export function GuestsListSheet({ forwardRef, onInvite, ...list }: GuestsListSheetProps) {
  const sheet = useSheetHandle(forwardRef);
  const height = (list.isPrime ? REST.prime : REST.attendee) + ROW * list.invitees.length;

  function invite() {
    sheet.current?.dismiss();
    onInvite();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={[`${Math.min(height, HIGHEST)}%`]}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel="Guests"
    >
      <GuestsList {...list} onInvitePress={invite} onRemoved={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}
