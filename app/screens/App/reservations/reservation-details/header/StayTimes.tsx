/*
 * Draws the start and end of a stay as two labelled times with an arrow between them. Both times
 * go through `writeTime` with the same zone, so they can be compared at a glance.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { writeTime } from '@/components/utils/time/writeTime';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/**
 * `zone` is the listing's and may be missing or null; it is passed to `writeTime` as it comes.
 */
type Props = Pick<Reservation, 'start_datetime_utc' | 'end_datetime_utc'> & { zone?: string | null };

/** From when to when, on the listing's clocks. */
export const StayTimes = ({ start_datetime_utc, end_datetime_utc, zone }: Props) => (
  <View style={styles.band}>
    <Moment label="Check-in" time={writeTime(start_datetime_utc, zone)} />
    <LagunexSvg icon="ArrowRight" aria-hidden width={20} height={20} color={colors['icon-secondary']} />
    <Moment label="Checkout" time={writeTime(end_datetime_utc, zone)} />
  </View>
);

/**
 * Grouped with `accessible`, so that a screen reader reads label and time as one item.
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
 * Both moments have `flex: 1` and so get equal widths, which keeps the arrow centered however long
 * the times are.
 */
const styles = StyleSheet.create({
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
