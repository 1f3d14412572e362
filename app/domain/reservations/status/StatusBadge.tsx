/*
 * Draws a small pill with a coloured dot and a label, both in the colour that `describeStatus`
 * chose. When that result carries a `countdownTo`, `Timer` writes the label and ticks by itself;
 * otherwise the label is plain text.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { type DescribedReservation, describeStatus } from './describeStatus';
import { Timer } from './Timer';

/** Where a booking stands, over its listing's picture. It follows its record, and the clock only in a countdown. */
export function StatusBadge({ reservation }: { reservation: DescribedReservation }) {
  // Worked out during render, and nothing here schedules another one, so a label changes its
  // wording when the parent renders again.
  const { label, color, countdownTo } = describeStatus(reservation);

  return (
    <View style={styles.badge}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      {countdownTo ? (
        <Timer time={countdownTo} label={label} color={color} />
      ) : (
        <Text preset="caption" weight="bold" style={[styles.label, { color }]}>
          {label}
        </Text>
      )}
    </View>
  );
}

const DOT = moderateScale(6);

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching it across the parent.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: 100,
    backgroundColor: colors.white,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  label: { textTransform: 'uppercase' },
});
