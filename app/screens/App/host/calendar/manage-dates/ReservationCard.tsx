/*
 * Shows one reservation of the schedule as a card with the guest's first name, the size of the
 * party, the time and the avatar. If navigateToBooking is set, the card has an arrow and opens the
 * booking, handing onReservationChange on to that screen.
 */
import { Card, colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components/avatar/UserAvatar';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { formatUnavailability } from '@/screens/App/host/calendar/formatUnavailabilityDate';
import type { ScheduleEvent } from '@/screens/App/host/calendar/scheduleDocuments';

type Props = {
  reservation: ScheduleEvent;
  selectedListing: HostListing | null;
  /** A press opens the booking. */
  navigateToBooking: boolean;
  /** Called after each change of the booking there. */
  onReservationChange?(): void;
};

export function ReservationCard({
  reservation,
  selectedListing,
  navigateToBooking,
  onReservationChange,
}: Props) {
  const { bookingId, bookingGuest, totalGuests } = reservation;
  // Takes the text before the first space, so "Ana Maria Silva" gives "Ana". A missing guest gives
  // an empty string rather than an error.
  const [firstName] = (bookingGuest?.fullName ?? '').split(' ');
  // The guest who booked is counted in the total: 3 guests give "and 2 others" and a "+2" circle.
  // A missing total counts as 1, which hides both.
  const others = (totalGuests ?? 1) - 1;

  function open() {
    // Without a booking id there is nothing to open, so the press does nothing and isn't tracked.
    if (!bookingId) return;
    SegmentService.client?.hostPressedViewReservation({ bookingId: Number(bookingId) });
    RootNavigation.navigate('ReservationDetails', {
      bookingId,
      isHost: true,
      afterChange: onReservationChange,
    });
  }

  // Built once and wrapped below, so the card looks the same with or without a press, apart from
  // the arrow.
  const content = (
    <Card style={styles.card}>
      <View style={styles.words}>
        <Text preset="subheadline" weight="semibold">
          {others > 0 ? `${firstName} and ${pluralize('other', others, true)}` : firstName}
        </Text>
        <Text preset="subheadline" color="secondary">
          {formatUnavailability(reservation, selectedListing?.time_zone)}
        </Text>
      </View>
      <View style={styles.party}>
        {others > 0 && (
          <View style={[styles.guest, styles.others]}>
            <Text preset="subheadline-small" weight="bold" color="white">{`+${others}`}</Text>
          </View>
        )}
        <UserAvatar profileImg={bookingGuest?.avatar} style={styles.guest} />
      </View>
      {navigateToBooking && (
        <LagunexSvg icon="ArrowRight" width={ARROW} height={ARROW} color={colors['text-primary']} />
      )}
    </Card>
  );
  return navigateToBooking ? <Touchable onPress={open}>{content}</Touchable> : content;
}

/**
 * Avatar and number share this size, so that the two circles overlap evenly.
 */
const CIRCLE = 44;
const ARROW = 14;

/**
 * The number comes first in the markup and so lies beneath the avatar, at its right. The negative
 * margin pulls it 12 points under the picture, and the left padding moves the digits towards the
 * part that stays visible.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  words: { flex: 1, gap: 2 },
  // Reversed, so that the picture overlaps the number.
  party: { flexDirection: 'row-reverse' },
  guest: {
    width: CIRCLE,
    height: CIRCLE,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radius.full,
  },
  others: {
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -12,
    paddingLeft: 6,
    backgroundColor: colors['accent-950'],
  },
});
