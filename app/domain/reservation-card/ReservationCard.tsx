/*
 * Draws one booking of the guest as a card: pictures with the status over them, the words about
 * day, hours and guests, then what can be done. An absent booking ends in `ReservationCard`, so
 * `Card` and its hooks run only with one in hand. `Card` passes the object from
 * `useReservationNow` to the pictures, the words and the actions alike, so that they speak of the
 * same moment. Partnership and check-in are worked out once there, and decide which of the lower
 * parts appear.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { isValidImageUri, moderateScale, poolDefaultImage, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { countGuests } from '@/domain/reservations/countGuests';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { hasToCheckIn } from '@/domain/reservations/status/hasToCheckIn';
import { StatusBadge } from '@/domain/reservations/status/StatusBadge';
import { useReservationNow } from '@/domain/reservations/status/useReservationNow';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { openReservation } from './openReservation';
import { ReservationActionLiveAction } from './ReservationActionLiveAction';
import { ReservationActions } from './ReservationActions';
import { ReservationCancelledByHost } from './ReservationCancelledByHost';
import { ReservationMembershipBadge } from './ReservationMembershipBadge';

type Props = {
  reservation?: ReservationForCard | null;
  /** A change made from the card has succeeded: load the booking anew. */
  onFinishEditBooking(): void;
};

/** One of the guest's bookings, with what can be done about it now. It follows the clock by itself. */
export const ReservationCard = ({ reservation, onFinishEditBooking }: Props) =>
  reservation ? <Card reservation={reservation} onFinishEditBooking={onFinishEditBooking} /> : null;

/**
 * The booking as it was handed in stays inside `props`, which leaves the name `reservation` to the
 * one that follows the clock. Anything added here should read the latter, or it falls behind the
 * other parts.
 */
function Card({ onFinishEditBooking, ...props }: Props & { reservation: ReservationForCard }) {
  const reservation = useReservationNow(props.reservation);
  const listingType = reservation.poolPrivate.listingType?.name;
  // The selector answers with a plain boolean, which stays equal from one store state to the next
  // while the answer stands. A listing type without a partnership, or a partnership without an
  // `id`, counts as none.
  const isPartnership = usePartnershipStore(
    (state) => !!findPartnership(state.activePartnerships, listingType)?.id,
  );
  // Works in two places: it asks `ReservationActions` for the check-in button, and it takes the
  // live action off the card. The note about a host's cancellation depends on the partnership
  // alone.
  const isCheckInDue = hasToCheckIn(reservation, isPartnership);

  // The actions stand beside the `Touchable`, not within it, so a press on one of them is not also
  // a press on the booking.
  return (
    <View testID="reservation-card" style={styles.card}>
      <Touchable onPress={() => openReservation(reservation.id)} style={styles.booking}>
        <Pictures reservation={reservation} />
        <Words reservation={reservation} />
      </Touchable>
      <ReservationActions
        reservation={reservation}
        showCheckIn={isCheckInDue}
        isPartnership={isPartnership}
      />
      {!isPartnership && !isCheckInDue && !!reservation.poolPrivate.id && (
        // A list draws its next booking in the same row: the sheets of this one go with it.
        <ReservationActionLiveAction
          key={reservation.id}
          reservation={reservation}
          onFinishEditBooking={onFinishEditBooking}
        />
      )}
      {!isPartnership && <ReservationCancelledByHost reservation={reservation} />}
    </View>
  );
}

/**
 * A missing or unusable cover gives way to the default picture, while an unusable avatar is left
 * out. The avatar comes last and hangs over the lower edge, so this box must not clip what it
 * holds.
 */
function Pictures({ reservation }: { reservation: ReservationForCard }) {
  const picture = findCover(reservation.poolPrivate.images)?.url;
  const avatar = reservation.user.img_url;

  return (
    <View style={styles.pictures}>
      {isValidImageUri(picture, 'ReservationCard.listing') ? (
        <ResponsiveImage source={picture} defaultSource={poolDefaultImage} containerStyle={styles.picture} />
      ) : (
        <Image source={poolDefaultImage} style={styles.picture} />
      )}
      <View style={styles.status}>
        <StatusBadge reservation={reservation} />
      </View>
      {isValidImageUri(avatar, 'ReservationCard.avatar') && (
        <ResponsiveImage source={avatar} containerStyle={styles.avatar} />
      )}
    </View>
  );
}

/** "Saturday, July 5", with the year of another year. */
function describeDay(start: string, zone: Zone) {
  // The second argument is a sample of the wanted form: '2024' asks for the year alone.
  const year = writeInstant(start, '2024', zone);
  // Both years are read in the listing's zone. A start at 02:00 UTC on January 1, 2026 is still
  // December 31, 2025 in Los Angeles, so no year is added while it is 2025 there.
  const isThisYear = year === writeInstant(Date.now(), '2024', zone);
  return `${writeInstant(start, 'Thursday, July 4', zone)}${isThisYear ? '' : `, ${year}`}`;
}

/**
 * Without an end the hours drop out before the join, so no bullet is left over: the line is then
 * just "4 guests", or "1 guest" for one.
 */
function Words({ reservation }: { reservation: ReservationForCard }) {
  // Two people are called `user`: the booking's is who booked, the listing's is who hosts.
  const { poolPrivate, start_datetime_utc: start, end_datetime_utc: end, user: friend } = reservation;
  const { title, time_zone: zone, user: host } = poolPrivate;
  // An attendee reads who invited them in place of who hosts, even where the host's name is
  // missing. For others, a missing name removes the line.
  const { isAttendee } = usePostBookingInvite({ reservation });

  return (
    <View style={styles.words}>
      <Text preset="headline" weight="bold" numberOfLines={2}>
        {title}
      </Text>
      {/* The badge of a request or an inquiry names no day. */}
      <Text preset="subheadline" weight="semibold">
        {describeDay(start, zone)}
      </Text>
      <Text preset="subheadline" color="secondary">
        {[
          // A question may name only its day.
          end && `${writeTime(start, zone)} - ${writeTime(end, zone)}`,
          pluralize('guest', countGuests(reservation), true),
        ]
          .filter(Boolean)
          .join(' • ')}
      </Text>
      {(isAttendee || !!host.firstname) && (
        <Text preset="caption" color="secondary">
          {isAttendee ? `Invited by ${friend.firstname}` : `Hosted by ${host.firstname}`}
        </Text>
      )}
      <ReservationMembershipBadge reservation={reservation} />
    </View>
  );
}

/**
 * Half of the avatar hangs below the pictures, and `words` begins with the same half as padding.
 * At a scaled size of 40, 20 hang down and the text starts 20 plus `presets[2]` below the edge.
 */
const AVATAR = moderateScale(40);
/**
 * The card does not clip its content, so the picture and the touchable round their own upper
 * corners by the same number.
 */
const CORNER = moderateScale(16);

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    paddingBottom: presets[3],
    borderRadius: CORNER,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  booking: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  pictures: { aspectRatio: 3 },
  picture: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  status: { position: 'absolute', right: presets[3], bottom: presets[3] },
  avatar: {
    position: 'absolute',
    left: presets[3],
    bottom: -AVATAR / 2,
    width: AVATAR,
    height: AVATAR,
    borderWidth: 2,
    borderRadius: radius.full,
    borderColor: colors.white,
    overflow: 'hidden',
  },
  words: { gap: 2, paddingTop: AVATAR / 2 + presets[2], paddingHorizontal: presets[3] },
});
