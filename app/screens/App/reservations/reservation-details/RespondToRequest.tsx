import { colors, presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type SheetHandle, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { reasonForBookingForTrack } from '@/domain/bookings/reasons/reasonForBookingForTrack';
import { HostCancelRequest } from '@/domain/hosting/decline/HostCancelRequest';
import { toHostCancelRequestReservation } from '@/domain/hosting/decline/toHostCancelRequestReservation';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { isAsShown } from '@/domain/reservations/isAsShown';
import { approveReservationMutation } from '@/domain/reservations/requestActions';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasArrived } from './hasArrived';

type Props = {
  reservation: Reservation;
  guestPass?: GuestPass;
  isHost: boolean;
  refresh(): Promise<Reservation | undefined>;
  afterChange?: () => void;
};

/** The host's yes or no to a request. */
export function RespondToRequest({ reservation, guestPass, isHost, refresh, afterChange }: Props) {
  const declineSheet = useRef<SheetHandle>(null);
  const [approve] = useMutation(approveReservationMutation, ownErrors);
  const bookingId = Number(reservation.id);
  const pass = getBookingPassTrackingAttributes(reservation, guestPass);

  const [accept, isAccepting] = useSubmit(async () => {
    if (isHost) {
      const bookingReason = reasonForBookingForTrack[reservation.bookingReasonChoice?.icon ?? ''];
      SegmentService.client?.hostPressedAcceptReservationRequest({ bookingId, bookingReason, ...pass });
    }
    if (!isAsShown(reservation, await refresh())) return;
    const answer = await approve({ variables: { data: { booking_id: bookingId } } });
    // Also after a refusal: the request may have expired, or the guest has taken it back.
    const latest = await refresh();
    const isConfirmed = latest?.status === BookingStatuses.Confirmed;
    if (hasArrived(answer, isConfirmed, { mayBeAnything: true })) afterChange?.();
  });

  function decline() {
    if (isHost) SegmentService.client?.hostPressedDeclineReservationRequest({ bookingId, ...pass });
    declineSheet.current?.present();
  }

  return (
    <View style={styles.answers}>
      <Button preset="fullWidthPrimary" text="Accept request" loading={isAccepting} onPress={accept} />
      <Button
        preset="fullWidthBare"
        text="Decline request"
        textStyle={{ color: colors['red-500'] }}
        disabled={isAccepting}
        onPress={decline}
      />
      <HostCancelRequest
        forwardRef={declineSheet}
        reservation={toHostCancelRequestReservation(reservation)}
        guestPass={guestPass}
        afterChange={afterChange}
        onApproveInstead={accept}
        refresh={refresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: presets[2] } });
