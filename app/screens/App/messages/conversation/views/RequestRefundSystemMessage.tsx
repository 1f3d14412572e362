import { presets, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { SystemNotice } from './SystemNotice';

type Person = { id?: string | number | null };
type Listing = { user?: Person | null };

type Reservation = {
  id: string | number;
  status?: number;
  status_name?: string | null;
  /** The guest. */
  user?: Person | null;
  pool?: Listing | null;
  poolPrivate?: Listing | null;
};

type Props = { icon?: string; message: string; reservation?: Reservation | null };

/** A guest asks for a refund. Only the host finds the way to make it. */
export function RequestRefundSystemMessage({ icon, message, reservation }: Props) {
  const viewerId = useUserStore((state) => state.user?.id);
  const ownerId = (reservation?.pool ?? reservation?.poolPrivate)?.user?.id;
  const isOwner = viewerId != null && ownerId != null && String(viewerId) === String(ownerId);

  return (
    <SystemNotice icon={icon} message={message}>
      {isOwner && reservation && (
        <Text
          role="link"
          preset="subheadline"
          color="dark-gray"
          onPress={() => startRefund(reservation)}
          style={styles.link}
        >
          Tap here to initiate refund
        </Text>
      )}
    </SystemNotice>
  );
}

function startRefund(reservation: Reservation) {
  SegmentService.client?.hostPressedInitiateRefund({
    bookingId: Number(reservation.id ?? 0),
    bookingStatus: reservation.status_name,
    enteredFrom: 'ConversationScreen',
    guestId: Number(reservation.user?.id ?? 0),
  });
  RootNavigation.navigate('InitiateRefund', { reservation });
}

const styles = StyleSheet.create({
  // As high as a fingertip, in the room that a line takes.
  link: {
    marginVertical: -presets[2],
    paddingTop: 12,
    paddingBottom: 12,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
