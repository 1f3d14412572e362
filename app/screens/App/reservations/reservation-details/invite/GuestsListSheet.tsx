import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { BookingInvite } from './BookingInvite';
import { GuestsList } from './GuestsList';

type Props = {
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
/** In points: what a single guest and the button take, also on a low screen. */
const LOWEST = 300;

/** Who was invited to a booking. Whoever made it can take invitations back. */
export function GuestsListSheet({ forwardRef, onInvite, ...list }: Props) {
  const sheet = useSheetHandle(forwardRef);
  const screen = useWindowDimensions().height;
  const rest = list.isPrime ? REST.prime : REST.attendee;
  const height = Math.min(rest + ROW * list.invitees.length, HIGHEST);
  const isLow = list.isPrime && (height * screen) / 100 < LOWEST;

  function invite() {
    sheet.current?.dismiss();
    onInvite();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={[isLow ? LOWEST : `${height}%`]}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel="Guests"
    >
      <GuestsList {...list} onInvitePress={invite} onRemoved={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}
