/*
 * Shows a card that moves through three stages, kept as readGuideStatus in the reservation
 * context. It first invites to the guide, then thanks for reading, and is gone once closed.
 * Opening the guide only navigates; the card itself sets no status but Hidden, when the thanks are
 * closed.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Button, colors, IconButton, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { joinLastWords } from '@/components/utils/text/joinLastWords';
import { readSql } from '@/components/utils/time/readTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReadGuide } from '@/domain/bookings/reservationGuide';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import Check from './pictures/read-check.svg';
import type { ReservationGuideParams } from './ReservationGuideParams';

const PICTURE = 48;

const INVITATIONS = {
  host: {
    heading: 'Get ready to host!',
    text: 'Read these important tips to hosting an amazing Lagunex experience.',
  },
  guest: {
    heading: 'Check this out before your reservation!',
    text: 'We put together important tips and reminders to get the most out of today.',
  },
};
const THANKS = { heading: 'Thanks for reading!', text: 'Be safe and have lots of fun.' };

/** Invites to the guide before a stay, and gives thanks for reading it. */
export function ReservationDetailsReadGuide(props: ReservationGuideParams) {
  // These props are exactly what the guide's screen takes, so they are handed on whole when it
  // opens.
  const { isHost, reservation } = props;
  const { readGuideStatus, updateReadGuide } = useReservationContext();
  const navigation = useNavigation<NavigationProp<{ ReservationGuide: ReservationGuideParams }>>();
  // Worked out on each render, so a card already on screen stays past the end of the visit until
  // something renders it again.
  const isOver = readSql(reservation.end_datetime_utc) < Date.now();
  // Stands below the hooks, which have to run on every render. Any state but Confirmed hides the
  // card, the thanks included.
  if (readGuideStatus === ReadGuide.Hidden || reservation.status !== BookingStatuses.Confirmed || isOver)
    return null;

  // The reservation has its id as a string, and the events are sent a number: "41" becomes 41.
  const bookingId = Number.parseInt(reservation.id, 10);
  const isRead = readGuideStatus === ReadGuide.ThanksForReading;
  // Once the guide is read, host and guest get the same words.
  const { heading, text } = isRead ? THANKS : INVITATIONS[isHost ? 'host' : 'guest'];

  function read() {
    SegmentService.client?.[isHost ? 'hostPressedReadGuideButton' : 'guestPressedReadGuideButton']({
      bookingId,
    });
    navigation.navigate('ReservationGuide', props);
  }

  // Hides the card through the context, so that other readers of the status learn of it too, and
  // then sends the event of the reader's role.
  function close() {
    updateReadGuide(ReadGuide.Hidden);
    const event = isHost ? 'hostPressedCloseThanksForReading' : 'guestPressedCloseThanksForReading';
    SegmentService.client?.[event]({ bookingId });
  }

  // The button and the cross never show together: the first belongs to the invitation, the second
  // to the thanks.
  return (
    <View style={styles.card}>
      <Check aria-hidden width={PICTURE} height={PICTURE} />
      <View style={styles.words}>
        <Text role="heading" preset="headline" style={isRead && styles.besideClose}>
          {heading}
        </Text>
        <Text preset="subheadline" color="secondary">
          {joinLastWords(text)}
        </Text>
        {!isRead && (
          <Button size="sm" buttonStyle="capsule" onPress={read} style={styles.button}>
            Read guide
          </Button>
        )}
      </View>
      {isRead && (
        <View style={styles.close}>
          <IconButton size="xs" icon="x" accessibilityLabel="Close" variant="tertiary" onPress={close} />
        </View>
      )}
    </View>
  );
}

/**
 * The cross is placed over the card's corner and takes no room in the row, so besideClose keeps
 * the heading from running under it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: presets[1] },
  button: { alignSelf: 'flex-start', marginTop: presets[2] },
  besideClose: { paddingRight: presets[5] },
  close: { position: 'absolute', top: presets[2], right: presets[2] },
});
