/*
 * Tells the guest that the host has been asked, and what happens next. It puts an InfoCard under
 * the booking on the same CardStage as the celebration, and its button calls leave. Nothing here
 * is timed, so the guest decides when to go.
 */
import { Text } from 'korvane';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { CardStage } from './CardStage';
import { formatAnswerDeadline } from './formatAnswerDeadline';
import { getStyles } from './getStyles';
import { InfoCard, type InfoRow } from './InfoCard';

type Props = { booking: ConfirmedBooking; leave(): void };

/** The host has only been asked, so there is nothing to celebrate yet. */
export function RequestSent({ booking, leave }: Props) {
  const { confirmedBookingTitle } = getStyles(useSafeAreaInsets());
  // Worked out once, as it counts from the present: with a limit of 24 hours, each later render
  // would otherwise push the deadline further back.
  const [deadline] = useState(() => formatAnswerDeadline(booking, Date.now()));

  const rows: InfoRow[] = [
    { icon: 'DollarCircle', text: 'Nothing is charged before your host says yes.' },
    { icon: 'NotificationBell', text: "We'll let you know as soon as there is an answer." },
  ];
  // A booking without an expirationLimit has no deadline and keeps two rows. The array is new on
  // each render, so the row is not added twice.
  if (deadline) rows.unshift({ icon: 'TimerClock', text: `Your host can answer until ${deadline}.` });

  return (
    <CardStage
      booking={booking}
      title={
        <Text role="heading" weight="extrabold" style={confirmedBookingTitle}>
          Request sent
        </Text>
      }
      button={{ text: 'See your request', onPress: leave }}
    >
      <InfoCard header="What happens next" rows={rows} />
    </CardStage>
  );
}
