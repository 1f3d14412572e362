/*
 * Picks the view for a bookings list without rows from the `hasFailed` and `loading` flags that
 * the reservations hook returns.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ListNotice } from '@/components';
import { EmptyListCard } from '@/domain/hosting/reservations/EmptyListCard';
import { LoadingListCard } from '@/domain/hosting/reservations/LoadingListCard';
import type { useMyReservations } from '@/domain/hosting/reservations/useMyReservations';

type Props = {
  /**
   * Taken from the card's own props, so the two can't drift apart.
   */
  status: Parameters<typeof EmptyListCard>[0]['status'];
  reservations: ReturnType<typeof useMyReservations>;
};

/** In the place of a host's bookings: they are on their way, could not be had, or there are none. */
export function HostReservationsEmpty({ status, reservations: { loading, hasFailed, fetch } }: Props) {
  // Tested first, so the notice wins over the placeholders when both flags are set.
  if (hasFailed)
    return (
      <ListNotice
        picture="ErrorNetwork"
        title="We couldn't load your reservations"
        action="Try again"
        onPress={fetch}
      />
    );
  if (!loading) return <EmptyListCard status={status} />;
  // The second and third placeholder are hidden from screen readers, so loading is met once.
  return (
    <View style={styles.cards}>
      <LoadingListCard />
      <View aria-hidden style={styles.cards}>
        <LoadingListCard />
        <LoadingListCard />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: presets[3] } });
