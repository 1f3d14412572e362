/*
 * Builds the top of the reservation details from a single reservation: city and date, a heading
 * for its state, the photo, a link to the listing, the times, and a pending change. The heading
 * and the badge on the photo are settled together, so that the state is not told twice. Dates and
 * times are written in the listing's time zone, whatever the zone of the device. Whether the
 * viewer is the host comes from the reservation context, while whether they booked is passed in.
 */
import { colors, Icon, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, ResponsiveImage } from '@/components';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { HelperService } from '@/domain/bookings/HelperService';
import { PartnershipBadge } from '@/domain/partnerships/PartnershipBadge';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { describeStatus } from '@/domain/reservations/status/describeStatus';
import { StatusBadge } from '@/domain/reservations/status/StatusBadge';
import { CancelledBooking } from '@/screens/App/reservations/reservation-details/cancelled/CancelledBooking';
import { makeStatusChecker } from '@/screens/App/reservations/reservation-details/makeStatusChecker';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { getHeaderTitle } from './getHeaderTitle';
import { UpdatesRequested } from './UpdatesRequested';

type Props = {
  reservation: Reservation;
  /**
   * Handed on to `UpdatesRequested`, which appears only for the host and for the person who
   * booked. Invited friends do not see a pending change here.
   */
  refetch(): void;
  /** The viewer made the booking. */
  isPrime: boolean;
  isPartnershipReservation: boolean;
};

/** Where a booking stands, where and when it takes place, and a change that waits for its answer. */
export function ReservationDetailsHeader({ reservation, refetch, isPrime, isPartnershipReservation }: Props) {
  // `isHost` picks the wording of the title and hides the "Not booked yet" hint from hosts.
  const { isHost, guestPass } = useReservationContext();
  const { poolPrivate: listing, start_datetime_utc } = reservation;
  const isIn = makeStatusChecker(reservation.status);
  // A guest's approved booking has no title, for example. Its status label then becomes the
  // heading, and the photo carries no badge, which would repeat the same word.
  const title = getHeaderTitle(reservation, isHost);
  // Without a title, a booking goes by the name that its badge has elsewhere.
  const heading = title ?? describeStatus(reservation).label;
  // Written for the listing's zone, so a late evening start is not moved to the next day for a
  // viewer elsewhere. If the city is missing, the date stands alone without the bullet.
  const date = writeInstant(start_datetime_utc, 'Thursday, July 04, 2024', listing.time_zone);

  return (
    <View style={styles.header}>
      <View style={styles.words}>
        <Text preset="subheadline" weight="semibold" color="secondary">
          {[listing.city, date].filter(Boolean).join(' • ')}
        </Text>
        <Text
          role="heading"
          // Reads the new state out after an answer.
          aria-live="polite"
          preset="title-3"
          weight="bold"
        >
          {heading}
        </Text>
        {!isHost && isStillToBook(reservation) && (
          <Text color="secondary">Not booked yet. You can book it in your chat with the host.</Text>
        )}
      </View>
      {isIn('CANCELLED') && (
        <CancelledBooking reservation={reservation} isPartnershipReservation={isPartnershipReservation} />
      )}
      <Photo
        reservation={reservation}
        isPartnership={isPartnershipReservation}
        hasBadge={!!title && isIn('UPCOMING')}
      />
      <ListingLink {...listing} />
      {!!reservation.end_datetime_utc && <StayTimes {...reservation} zone={listing.time_zone} />}
      {HelperService.isEditedBooking(reservation) && (isHost || isPrime) && (
        <UpdatesRequested reservation={reservation} refetch={refetch} guestPass={guestPass} />
      )}
    </View>
  );
}

/** A host's yes, or their offer, holds until its day is over. */
function isStillToBook({ status, start_datetime_utc, poolPrivate: { time_zone } }: Reservation) {
  // Compares days and not moments, both in the listing's zone. A booking that started at 9:00
  // still counts at 15:00 on the same day, and stops counting at the listing's midnight.
  const isAhead = toDayInZone(start_datetime_utc, time_zone) >= toDayInZone(Date.now(), time_zone);
  return status === BookingStatuses.PreApproved && isAhead;
}

type PhotoProps = { reservation: Reservation; isPartnership: boolean; hasBadge: boolean };

/**
 * The badge is laid over the photo only when there is one. Without a cover it takes its ordinary
 * place in the layout, as an absolute position would leave it hanging over an empty box.
 */
function Photo({ reservation, isPartnership, hasBadge }: PhotoProps) {
  const { images, listingType } = reservation.poolPrivate;
  // Takes the first image marked as cover. The list and its entries may be null, and if none is
  // marked no photo is shown, even where other images exist.
  const cover = images?.find((image) => image?.cover)?.url;

  return (
    <View>
      {isPartnership && <PartnershipBadge extraTop listingTypeId={Number(listingType?.id)} />}
      {!!cover && (
        <ResponsiveImage aria-hidden accessibilityLabel="" source={cover} containerStyle={styles.photo} />
      )}
      {hasBadge && (
        <View style={!!cover && styles.badgeOnPhoto}>
          <StatusBadge reservation={reservation} />
        </View>
      )}
    </View>
  );
}

function ListingLink({ id, title }: Pick<Reservation['poolPrivate'], 'id' | 'title'>) {
  const navigation = useAppNavigation();

  // The details screen expects search fields as well. Nobody searched here, so the distance is 0
  // and `isSearched` is false.
  const open = () =>
    navigation.navigate('PoolDetailsLong', {
      distance: 0,
      isSearched: false,
      poolId: id,
      fromScreen: 'ReservationDetails',
    });

  // Built once for both outcomes below: plain text, or the first line of the link.
  const name = (
    <Text preset="title-3" weight="bold">
      {title}
    </Text>
  );
  // Without an id there is no listing to open, so the title stays but cannot be pressed.
  if (!id) return name;

  return (
    <Touchable role="link" onPress={open} style={styles.link}>
      {name}
      <View style={styles.line}>
        <Text weight="semibold" color="blue">
          See listing
        </Text>
        <Icon name="caret-right" width={18} color="blue" />
      </View>
    </Touchable>
  );
}

/**
 * The header renders the times only when the booking has an end, so a start alone shows no band.
 */
type StayTimesProps = Pick<Reservation, 'start_datetime_utc' | 'end_datetime_utc'> & { zone?: string | null };

/** From when to when, on the listing's clocks. */
const StayTimes = ({ start_datetime_utc, end_datetime_utc, zone }: StayTimesProps) => (
  <View style={styles.band}>
    <Moment label="Check-in" time={writeTime(start_datetime_utc, zone)} />
    <LagunexSvg icon="ArrowRight" aria-hidden width={20} height={20} color={colors['icon-secondary']} />
    <Moment label="Checkout" time={writeTime(end_datetime_utc, zone)} />
  </View>
);

/**
 * `accessible` joins label and time into one element, so a screen reader says "Check-in" together
 * with its time and does not stop at each.
 */
const Moment = ({ label, time }: { label: string; time: string }) => (
  <View accessible style={styles.moment}>
    <Text preset="caption" color="secondary">
      {label}
    </Text>
    <Text preset="title-3">{time}</Text>
  </View>
);

/**
 * `photo` needs `overflow: 'hidden'` for its rounded corners to clip the image. `badgeOnPhoto` is
 * placed relative to the view around the photo, so the two must keep the same parent.
 */
const styles = StyleSheet.create({
  header: { gap: presets[3] },
  words: { gap: presets[1] },
  photo: { height: 215, borderRadius: moderateScale(16), overflow: 'hidden' },
  badgeOnPhoto: { position: 'absolute', left: presets[3], bottom: presets[3] },
  link: { gap: presets[1] },
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingVertical: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-tertiary'],
  },
  moment: { flex: 1, alignItems: 'center' },
});
