/*
 * Draws the accept and decline buttons of a request and ties them to what follows. Accepting goes
 * through `useAcceptRequest`; declining records the press and mounts the sheet. The sheet receives
 * the same `accept`, so a host who changes their mind there takes the same path as the button.
 */
import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { lazyPiece } from '@/components/lazyPiece';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import type { DeclineRequestSheetProps } from './DeclineRequestSheet';
import { useAcceptRequest } from './useAcceptRequest';

// Loaded with the first refusal, because Today draws these cards when the app starts.
const DeclineRequestSheet = lazyPiece<DeclineRequestSheetProps>(
  () => require('./DeclineRequestSheet').DeclineRequestSheet,
);

type Props = {
  reservation: ListedReservation;
  acceptLabel?: string;
  /** The label still lacks what the host would earn. */
  isPricing: boolean;
  refetch(): unknown;
};

/** The host's yes or no to a request. */
export function RequestAnswers({ reservation, acceptLabel, isPricing, refetch }: Props) {
  const [accept, isAccepting] = useAcceptRequest(reservation, refetch);
  // Mounting is what opens the sheet. `onClosed` sets this back to false, so the next press mounts
  // and opens it anew.
  const [isDeclining, setDeclining] = useState(false);

  function decline() {
    const bookingId = Number(reservation.id);
    const pass = getBookingPassTrackingAttributes(reservation);
    // Without an analytics client the event is skipped, and the sheet still opens.
    SegmentService.client?.hostPressedDeclineReservationRequest({ bookingId, ...pass });
    setDeclining(true);
  }

  // Declining is disabled while an acceptance is under way, so the two answers can't cross, and
  // while the price is still being worked out.
  return (
    <View style={styles.answers}>
      <Button
        preset="fullWidthPrimary"
        text={acceptLabel}
        loading={isAccepting || isPricing}
        onPress={accept}
      />
      <Button
        preset="fullWidthBare"
        text="Decline request"
        textStyle={styles.no}
        disabled={isAccepting || isPricing}
        onPress={decline}
      />
      {isDeclining && (
        <DeclineRequestSheet
          reservation={reservation}
          refetch={refetch}
          onApproveInstead={accept}
          onClosed={() => setDeclining(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The last button brings room of its own.
  answers: { gap: presets[1], marginBottom: -presets[2] },
  no: { color: colors['red-500'] },
});
