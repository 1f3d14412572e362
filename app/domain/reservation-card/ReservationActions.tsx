/*
 * Shows the main buttons under a reservation and carries out their presses. The reservation is
 * boiled down to a few flags, `chooseActions` turns these into a list of actions, and each becomes
 * an `ActionButton` in a shared row. A press leads to a conversation, the listing, the change
 * review or the reservation itself.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { STAYS } from '@/domain/bookings/statusGroups';
import { isLiveOrPaused } from '@/domain/listings/ListingStatus';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { getLiveReservationStatus } from '@/domain/reservations/status/getLiveReservationStatus';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { ActionButton } from './ActionButton';
import { ButtonRow } from './ButtonRow';
import { checkIn, chooseActions, type ReservationAction, reviewChanges } from './chooseActions';
import { openReservation } from './openReservation';

type Props = { reservation: ReservationForCard; showCheckIn: boolean; isPartnership: boolean };

export function ReservationActions({ reservation, showCheckIn, isPartnership }: Props) {
  const navigation = useAppNavigation();
  const { isAttendee } = usePostBookingInvite({ reservation });
  const { id, status, poolPrivate, swimmer_review, booking_update_request } = reservation;
  // A rating is due only for a status in `STAYS`, without a review, once the end has passed. The
  // end is judged by time, so a stay that ended three hours ago counts even if its status hasn't
  // moved on.
  const actions = chooseActions({
    status,
    isRatingDue: STAYS.includes(status) && !swimmer_review && getLiveReservationStatus(reservation).didEnd,
    hasChangeRequest: !!booking_update_request?.requested_by.id,
    showCheckIn,
    isPartnership,
    isGone: !poolPrivate.id,
    // Another server may not tell the status.
    isVisible: poolPrivate.status == null || isLiveOrPaused(poolPrivate),
    isAttendee,
  });
  // This return must stay below the hooks above. Without it, a card with no actions would still
  // hold an empty row.
  if (actions.length === 0) return null;

  function press(action: ReservationAction) {
    // `checkIn` and `reviewChanges` are compared by identity, so `chooseActions` has to hand out
    // these very objects, not copies. Both presses send the same event.
    if (action === checkIn || action === reviewChanges)
      SegmentService.client?.guestPressedReviewChangesFromHost({ bookingId: id });
    // Handled ahead of the switch and returns, because the review opens as a screen nested in the
    // edit flow rather than by the action's `type`.
    if (action === reviewChanges) {
      const screen = 'EditBookingReviewChangesScreen';
      // Opens a new flow: one that lies further down in the stack belongs to another booking.
      navigation.navigate('EditBookingScreen', { bookingId: Number(id), screen }, { pop: false });
      return;
    }
    const { user: host } = poolPrivate;
    switch (action.type) {
      case 'messageOtherParty':
        navigation.navigate('ConversationScreen', {
          receivers: [{ id: String(host.id), firstName: host.firstname, lastName: '', imageUrl: '' }],
        });
        break;
      case 'rebook':
        navigation.navigate('PoolDetailsLong', { poolId: poolPrivate.id, isSearched: false });
        break;
      case 'rate':
        openReservation(id, { goToReview: true });
        break;
      case 'seeDetails':
        openReservation(id);
    }
  }

  // The label doubles as the key, so two actions in one row must not share a `cta`. Only check-in
  // gets the accent background and its icon on the right.
  return (
    <View style={styles.actions}>
      <ButtonRow>
        {actions.map((action) => (
          <ActionButton
            key={action.cta}
            action={action}
            onPress={() => press(action)}
            {...(action === checkIn && { iconInRight: true, backgroundColor: colors['background-accent'] })}
          />
        ))}
      </ButtonRow>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { marginHorizontal: presets[3] },
});
