/*
 * Draws the celebration of a booking: two faint confetti drawings laid over the corners below the
 * top inset, and a CardStage with the booking and its title. The picture's load event is passed
 * straight up through onImageLoaded. Without onDone, CardStage gets no button, so the parent has
 * to move on by itself.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { CardStage } from './CardStage';
import { ConfirmedTitle } from './ConfirmedTitle';
import { getStyles } from './getStyles';

const CONFETTI = { width: 144, height: 180 };

type Props = {
  booking: ConfirmedBooking;
  onImageLoaded(): void;
  /** Where no invitation follows. */
  onDone?(): void;
};

export function CelebrationCard({ booking, onImageLoaded, onDone }: Props) {
  const { confettiLeft, confettiRight } = getStyles(useSafeAreaInsets());

  return (
    <>
      <LagunexSvg icon="ConfettiLeft" {...CONFETTI} style={confettiLeft} />
      <LagunexSvg icon="ConfettiRight" {...CONFETTI} style={confettiRight} />
      <CardStage
        booking={booking}
        title={<ConfirmedTitle {...booking} />}
        onImageLoaded={onImageLoaded}
        button={onDone && { text: 'See your booking', onPress: onDone }}
      />
    </>
  );
}
