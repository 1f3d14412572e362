/*
 * Shows the two ends of a time range side by side, each a caption above a formatted time, with a
 * joining word between them. Text sizes come from the chosen layout, and the times are given in
 * minutes.
 */
import { StyleSheet, View } from 'react-native';
import { timeFilter } from '../../copy/filters/timeFilter';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { formatMinutesToTimeLabel } from './formatMinutesToTimeLabel';
import type { TimeFilterLayout } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';

type Props = { from: number; to: number; layoutVariant: TimeFilterLayout };

export function ClockRange({ from, to, layoutVariant }: Props) {
  const { caption, clockSize } = TIME_LAYOUTS[layoutVariant];
  // Shared by both times and the word between, so that all three sit on one line at the same size.
  const clock = { variant: 'title', weight: 'bold', fontSize: clockSize } as const;

  // Being accessible as a whole, the caption and its time are read out as one element.
  const drawEnd = (name: string, minutes: number) => (
    <View accessible style={styles.end}>
      <Typography {...caption} color="text-secondary">
        {name}
      </Typography>
      <Typography {...clock}>{formatMinutesToTimeLabel(minutes)}</Typography>
    </View>
  );

  return (
    <View style={styles.row}>
      {drawEnd(timeFilter.specific.checkIn, from)}
      <Typography {...clock}>{timeFilter.specific.to}</Typography>
      {drawEnd(timeFilter.specific.checkOut, to)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  // Equal shares, so that the word between them stands still while the times change.
  end: { flex: 1, alignItems: 'center', gap: presets[1] },
});
