/*
 * Lists what can be done from a conversation: its booking on top, then actions, then support. The
 * rows hold no logic of their own; they run the callbacks that the owner of the sheet passes in.
 * Two presses close the sheet here before they go on, the booking's and the help center's; the
 * other rows call their callback alone, so closing is left to whoever passes it.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type IconName, LagunexSvg } from '@/components';
import { LAGUNEX_ZENDESK } from '@/core/constants';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { BookingDisplayData } from '@/screens/App/messages/booking/conversationBookingUtils';
import { ConversationDetailsBookingCard, type ShownBooking } from './ConversationDetailsBookingCard';

type Props = {
  /**
   * The card is drawn when both this and `bookingDisplayData` are there; with one of them null or
   * undefined, the section goes and the actions stay.
   */
  booking?: ShownBooking | null;
  bookingDisplayData?: BookingDisplayData | null;
  canCreateSpecialOffer: boolean;
  onCreateSpecialOffer(): void;
  onCTAPress(): void;
  /**
   * Run by the row that reads `Block`.
   */
  onReport(): void;
  onMarkAsUnread(): void;
  dismissSheet(): void;
};

/** The booking of a conversation, and what else can be done from there. */
export function ConversationDetailsSheetContent({
  booking,
  bookingDisplayData,
  canCreateSpecialOffer,
  onCreateSpecialOffer,
  onCTAPress,
  onReport,
  onMarkAsUnread,
  dismissSheet,
}: Props) {
  const navigation = useAppNavigation();

  return (
    <View style={styles.content}>
      <Text role="heading" preset="title-3" weight="bold">
        Details
      </Text>
      {booking && bookingDisplayData && (
        <View style={styles.booking}>
          <ConversationDetailsBookingCard
            booking={booking}
            bookingDisplayData={bookingDisplayData}
            onBookingCTAPress={() => {
              // The sheet is told to close before the callback runs, so that it doesn't stay over
              // whatever that opens.
              dismissSheet();
              onCTAPress();
            }}
          />
        </View>
      )}
      <Text role="heading" weight="bold" style={styles.heading}>
        Conversation actions
      </Text>
      {canCreateSpecialOffer && (
        <Row icon="Sparkle" text="Send special offer" onPress={onCreateSpecialOffer} />
      )}
      <Row icon="MarkUnread" text="Mark as unread" onPress={onMarkAsUnread} />
      <Text role="heading" weight="bold" style={styles.heading}>
        Support
      </Text>
      <Row icon="Flag" text="Block" onPress={onReport} />
      <Row
        icon="MessageQuestion"
        text="Visit help center"
        onPress={() => {
          dismissSheet();
          navigation.navigate('WebViewComponent', { url: LAGUNEX_ZENDESK, testID: 'helpCenter' });
        }}
      />
    </View>
  );
}

type RowProps = { icon: IconName; text: string; onPress(): void };

/**
 * A row is at least 48 high though its icon is 21, which leaves the finger enough to hit.
 */
const Row = ({ icon, text, onPress }: RowProps) => (
  <Touchable onPress={onPress} pressedOpacity={0.5} style={styles.row}>
    <LagunexSvg icon={icon} width={21} height={21} color={colors['gray-blue']} />
    <Text>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  booking: { marginVertical: presets[3] },
  heading: { marginTop: presets[3], marginBottom: presets[1] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
});
