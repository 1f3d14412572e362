/*
 * Invites a guest to check in with a sheet that opens by itself, and leads on to the check-in
 * screen. One effect presents it, at most once in a row for the same booking, and takes it back
 * when another question comes first. A second effect closes it when the screen loses focus or the
 * check-in is no longer due. A ref carries what was already handled from one render to the next.
 */
import { radius } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Button, LagunexSvg, ResponsiveImage, type SheetHandle } from '@/components';
import { findCover } from '@/components/image/findCover';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasToCheckIn } from '@/domain/reservations/status/hasToCheckIn';
import { ArrivalSheet } from './ArrivalSheet';
import { SheetWords } from './SheetWords';

type Props = {
  reservation: Reservation;
  isPartnership: boolean;
  /** The page below has a question that comes first. The invitation follows its answer. */
  isOutranked: boolean;
};

/** Presents itself to a guest who is due to check in, once for each booking. */
export function CheckInSheet({ reservation, isPartnership, isOutranked }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const navigation = useAppNavigation();
  // A ref, since writing it must not cause a render. It starts as undefined, which equals the key
  // of an outranked page, so such a page does nothing at first.
  const shownFor = useRef<string>(undefined);
  const picture = findCover(reservation.poolPrivate.images);

  const isFocused = useIsScreenFocused();
  const isDue = hasToCheckIn(reservation, isPartnership);
  // Runs after every render on purpose; the comparison with `shownFor` is what stops repeats.
  useEffect(() => {
    // Booking 42 outside a partnership gives '42 false'. Being outranked gives undefined, which
    // clears the memory, so the invitation can return after the answer.
    const visit = isOutranked ? undefined : `${reservation.id} ${isPartnership}`;
    // Leaves before anything is remembered while the screen is out of focus, so the invitation
    // isn't used up unseen.
    if (!isFocused || shownFor.current === visit) return;
    shownFor.current = visit;
    if (!visit) sheet.current?.dismiss();
    else if (isDue) sheet.current?.present();
  });

  // Whoever was quicker has opened the check-in, or another screen, from the page below.
  const isNeeded = isFocused && isDue;
  useEffect(() => {
    if (!isNeeded) sheet.current?.dismiss();
  }, [isNeeded]);

  function checkIn() {
    // Closed first, so the sheet doesn't remain over the page when the guest comes back.
    sheet.current?.dismiss();
    navigation.navigate('CheckInScreen', { reservation });
  }

  return (
    <ArrivalSheet sheetRef={sheet} accessibilityLabel="Check in">
      <LagunexSvg icon="Confetti" />
      <SheetWords
        title="It's time to check in."
        message="Take a quick minute to review your reservation details. Let's go, fun awaits!"
      />
      {!!picture?.url && (
        <ResponsiveImage
          aria-hidden
          accessibilityLabel=""
          source={picture.url}
          containerStyle={styles.picture}
        />
      )}
      <Button preset="fullWidthBlue" text="Check in now" onPress={checkIn} />
    </ArrivalSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'stretch', height: 180, borderRadius: radius.lg, overflow: 'hidden' },
});
