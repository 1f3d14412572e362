/*
 * Shows a stay as a card with its picture, status, times and guests. All of this is read from the
 * updated reservation, so pending changes are visible before they are paid for. The booked
 * reservation is only handed on, with the callbacks, to the buttons that change the stay.
 */
import { Image } from 'expo-image';
import { presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { InviteesBubble, isValidImageUri, poolDefaultImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import { countGuests } from '@/domain/reservations/countGuests';
import { StatusBadge } from '@/domain/reservations/status/StatusBadge';
import { type CheckInUpdatesProps, ReservationCheckInUpdates } from './ReservationCheckInUpdates';

type Props = Pick<CheckInUpdatesProps, 'reservation' | 'updatedReservation'> & {
  /** Without it the booking is only shown. */
  updates?: Pick<CheckInUpdatesProps, 'onExtend' | 'onGuestsChanged'>;
};

/**
 * Only for the row of invitees. The number of guests beside it is counted from the reservation and
 * can be higher.
 */
const PLACES = 4;

/** A stay, with what the guest has changed so far. */
export function ReservationCheckInCard({ reservation, updatedReservation, updates }: Props) {
  const { poolPrivate: listing, bookingInvites, start_datetime_utc, end_datetime_utc } = updatedReservation;
  // A listing may have no cover. A picture that isn't a valid address is replaced by the default
  // one below.
  const picture = findCover(listing.images)?.url;
  // Times are written for the place of the pool, not for the guest's phone: an end of 2031-07-03
  // 00:00:00 in UTC is 17:00 on July 2 in Los Angeles.
  const zone = listing.time_zone;

  // 'Jul 04' gives the form of the date, while the day itself comes from the start of the stay. An
  // invite without an attendee is still passed on, just without a picture.
  return (
    <View style={styles.card}>
      <View>
        <Image
          source={isValidImageUri(picture) ? picture : poolDefaultImage}
          accessibilityLabel={listing.title}
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.badge}>
          <StatusBadge reservation={updatedReservation} />
        </View>
      </View>
      <View style={styles.row}>
        <Fact caption="Check-in" value={writeTime(start_datetime_utc, zone)} />
        <Text weight="bold" style={styles.day}>
          {writeInstant(start_datetime_utc, 'Jul 04', zone)}
        </Text>
        <Fact atEnd caption="Check-out" value={writeTime(end_datetime_utc, zone)} />
      </View>
      <View style={styles.row}>
        <Fact caption="Who's coming" value={pluralize('guest', countGuests(updatedReservation), true)} />
        <InviteesBubble
          fillUpTo={PLACES}
          invitees={bookingInvites.map(({ id, attendee }) => ({ id, img_url: attendee?.imgUrl }))}
        />
      </View>
      {updates && (
        <ReservationCheckInUpdates
          reservation={reservation}
          updatedReservation={updatedReservation}
          {...updates}
        />
      )}
    </View>
  );
}

/**
 * Each fact takes an equal share of the row, which keeps the day between them in the middle
 * however long the times are. The last one is aligned to the right edge.
 */
const Fact = ({ caption, value, atEnd }: { caption: string; value: string; atEnd?: boolean }) => (
  <View style={[styles.fact, atEnd && styles.atEnd]}>
    <Text preset="caption" color="secondary">
      {caption}
    </Text>
    <Text weight="bold">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: presets[3] },
  picture: { width: '100%', aspectRatio: 3, borderRadius: radius.lg },
  badge: { position: 'absolute', top: presets[2], left: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center' },
  fact: { flex: 1 },
  atEnd: { alignItems: 'flex-end' },
  day: { textAlign: 'center' },
});
