import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, useSubmit } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { areDatesTheSame } from '@/components/utils/time/serverTimes';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Localization } from '@/core/localization/Localization';
import { getGuestsBreakdown } from '@/domain/bookings/guests/getGuestsBreakdown';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { isAsShown } from '@/domain/reservations/isAsShown';
import { approveEditReservation } from '@/domain/reservations/requestActions';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasAnsweredChange } from './hasAnsweredChange';
import { useReservationContext } from './ReservationDetailsContext';
import type { ReservationRoutes } from './ReservationRoutes';

const idsOf = (amenities: readonly { id: string }[] | null | undefined) =>
  amenities?.map(({ id }) => id) ?? [];

type Props = { reservation: Reservation; refresh(): Promise<Reservation | undefined> };

/** The answer to a change that the other side has asked for. A guest accepts it where its price is reviewed. */
export function RespondToChange({ reservation, refresh }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<ReservationRoutes>>();
  const { isHost, guestPass, afterChange } = useReservationContext();
  const client = useApolloClient();
  const [approve] = useMutation(approveEditReservation, ownErrors);
  const booked = idsOf(reservation.current_premium_amenities);
  const addedAmenityIds = idsOf(reservation.edited_fields?.premium_amenities).filter(
    (id) => !booked.includes(id),
  );

  const [accept, isAccepting] = useSubmit(async () => {
    const bookingId = Number(reservation.id);
    if (!isAsShown(reservation, await refresh())) return;
    const answer = await approve({ variables: { data: { booking_id: bookingId } } });
    // Also after a refusal: the change may have been taken back.
    await refresh();
    if (!(await hasAnsweredChange(client, answer, reservation, 'accepted'))) return;
    SegmentService.client?.hostRespondedReservationAdjustmentRequest({
      bookingId,
      amenitiesAdded: addedAmenityIds,
      isAccepted: true,
      bookingEditHistoryId: 0,
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    });
    afterChange?.();
  });

  return (
    <View style={styles.answers}>
      <RequestedChange reservation={reservation} isHost={isHost} />
      {isHost && (
        <Button preset="fullWidthPrimary" text="Accept changes" loading={isAccepting} onPress={accept} />
      )}
      <Button
        preset="fullWidthBare"
        text="Decline changes"
        textStyle={{ color: colors['red-500'] }}
        disabled={isAccepting}
        onPress={() => navigation.navigate('DeclineChanges', { addedAmenityIds })}
      />
    </View>
  );
}

/** What is asked for, and why, so that nobody answers unseen. */
function RequestedChange({ reservation, isHost }: { reservation: Reservation; isHost: boolean }) {
  const note = reservation.booking_update_request?.reschedule_reason_message;
  const rows = describeChange(reservation, isHost);
  if (rows.length === 0 && !note) return null;

  return (
    <View style={styles.card}>
      {rows.map(({ label, value }) => (
        <View key={label} accessible style={styles.row}>
          <Text preset="subheadline" color="secondary" style={styles.label}>
            {label}
          </Text>
          <Text preset="subheadline" weight="semibold" style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
      {!!note && (
        <Text preset="subheadline" color="secondary">
          “{note}”
        </Text>
      )}
    </View>
  );
}

const titlesOf = (amenities: Reservation['current_premium_amenities']) =>
  (amenities ?? [])
    .map(({ title }) => title)
    .sort()
    .join(', ');

/** What would be different after the change that waits for its answer, in the words of the reservation. */
function describeChange(reservation: Reservation, isHost: boolean) {
  const { edited_fields: wanted, poolPrivate: listing } = reservation;
  const rows: { label: string; value: string }[] = [];
  if (!wanted) return rows;

  const { start_datetime: start, end_datetime: end } = wanted;
  const isMoved =
    (!!start && !areDatesTheSame(reservation.start_datetime_utc, start)) ||
    (!!end && !areDatesTheSame(reservation.end_datetime_utc, end));
  if (isMoved) {
    const zone = listing.time_zone;
    const value = `${writeInstant(start, 'July 04, 2024', zone)}\n${writeTime(start, zone)} — ${writeTime(end, zone)}`;
    rows.push({ label: 'Date and time', value });
  }

  const { adult_guests, children_guests, infant_guests, pet_guests } = reservation;
  const now = [adult_guests, children_guests, infant_guests, pet_guests].map((count) => count ?? 0);
  const then = [wanted.adult_guests, wanted.children_guests, wanted.infant_guests, wanted.pet_guests].map(
    (count, index) => count ?? now[index] ?? 0,
  ) as Parameters<typeof getGuestsBreakdown>;
  if (then.some((count, index) => count !== now[index]))
    rows.push({ label: "Who's coming?", value: getGuestsBreakdown(...then) });

  const amenities = wanted.premium_amenities && titlesOf(wanted.premium_amenities);
  if (amenities != null && amenities !== titlesOf(reservation.current_premium_amenities))
    rows.push({ label: 'Amenities', value: amenities || 'None' });

  // The server's earnings are without the monitor already, but its totals lack the lifeguard, whom a new time cancels
  // unless they are there.
  const lifeguard = reservation.lifeguard?.price ?? 0;
  const isCancelled = isMoved && readSql(reservation.start_datetime_utc) > Date.now();
  const [before, after] = isHost
    ? [reservation.host_will_earn, wanted.host_can_earn]
    : [
        reservation.reservation_price_total + lifeguard,
        wanted.reservation_price_total + (isCancelled ? 0 : lifeguard),
      ];
  if (after != null && after !== before) {
    const value = Localization(listing.country_code).formatCurrency(after);
    rows.push({ label: isHost ? 'Your earnings' : 'Price', value });
  }
  return rows;
}

const styles = StyleSheet.create({
  answers: { gap: presets[3] },
  card: {
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
  },
  row: { flexDirection: 'row', gap: presets[3] },
  label: { flex: 2 },
  value: { flex: 3, textAlign: 'right' },
});
