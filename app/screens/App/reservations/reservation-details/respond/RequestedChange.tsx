/*
 * Shows the requested changes as rows of label and value, followed by the reason in quotes. The
 * rows come from describeChange, which is told which side is looking.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { describeChange } from './describeChange';

/** What is asked for, and why, so that nobody answers unseen. */
export function RequestedChange({ reservation, isHost }: { reservation: Reservation; isHost: boolean }) {
  const note = reservation.booking_update_request?.reschedule_reason_message;
  // The labels serve as React keys, so no two rows may share one.
  const rows = describeChange(reservation, isHost);
  // A reason without rows still gets its card, and so do rows without a reason. An empty reason
  // counts as none; below, !!note keeps it from being rendered as bare text outside a Text, which
  // React Native does not allow.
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

const styles = StyleSheet.create({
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
