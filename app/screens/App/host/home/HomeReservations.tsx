/*
 * Draws the reservations section of the host's home: status tabs, a list, and a link to the full
 * list. The chosen status, the bookings and their reload all come from `home`, while partnerships
 * are fetched here and matched to each booking. The list's place shows one of four things: a
 * loading card, a failure with a retry, an empty card or the bookings.
 */
import { presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ReservationStatusCard } from '@/domain/hosting/reservation-card/ReservationStatusCard';
import { EmptyListCard } from '@/domain/hosting/reservations/EmptyListCard';
import { findPartnership } from '@/domain/hosting/reservations/findPartnership';
import { LoadingListCard } from '@/domain/hosting/reservations/LoadingListCard';
import { ReservationStatusTabs } from '@/domain/hosting/reservations/ReservationStatusTabs';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import type { HostHome } from './useHostHome';

/**
 * `onContactSupport` is only handed on to the cards; whoever draws this section decides what it
 * opens.
 */
type Props = { home: HostHome; onContactSupport(): void };

/** The next few bookings, or the latest ones, with the way to all of them. */
export function HomeReservations({ home, onContactSupport }: Props) {
  // The status belongs to `home`, so the tabs, the empty card and the link below go by the same
  // choice.
  const { status, setStatus, reservations, refresh } = home;
  const navigation = useAppNavigation();
  const { partnerships } = useActivePartnerships();

  // The order counts. Loading hides whatever the last request left, and failure is looked at
  // before emptiness, so that a failed load without rows offers a retry instead of saying that
  // there are no bookings.
  function drawList() {
    if (reservations.loading) return <LoadingListCard />;
    if (reservations.hasFailed) {
      return <LoadFailure message="We couldn't load your reservations." onRetry={refresh} />;
    }
    if (reservations.data.length === 0) return <EmptyListCard status={status} />;
    // Each card gets the same `refresh` as the retry above, so a card can have the whole list
    // loaded again.
    return reservations.data.map((reservation) => (
      <ReservationStatusCard
        key={reservation.id}
        reservation={reservation}
        navigation={navigation}
        refetch={refresh}
        partnership={findPartnership(partnerships, reservation)}
        onContactSupport={onContactSupport}
      />
    ));
  }

  // Only the cards' place changes with the state of the list. The tabs and the link stay, so the
  // host can pick another status while one is loading or has failed.
  return (
    <View style={styles.section}>
      <Text role="heading" preset="title-3" weight="bold">
        Reservations
      </Text>
      <ReservationStatusTabs status={status} setStatus={setStatus} />
      <View style={styles.cards}>{drawList()}</View>
      <Touchable
        role="link"
        onPress={() => navigation.navigate('HostAllReservationsScreen', { status })}
        style={styles.link}
      >
        <Text weight="semibold" color="secondary" style={styles.viewAllReservationsText}>
          View all reservations
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: presets[2],
    paddingVertical: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  cards: { gap: presets[3], marginTop: presets[1] },
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  viewAllReservationsText: { textDecorationLine: 'underline' },
});
