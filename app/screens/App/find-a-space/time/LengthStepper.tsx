import { IconButton, presets, Typography } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { SWIM_LENGTH } from '@/core/constants';

const { min, max, step } = SWIM_LENGTH;

type Props = { hours: number; onChange(hours: number): void };

export function LengthStepper({ hours, onChange }: Props) {
  return (
    <View style={styles.row}>
      <Typography weight="bold" style={styles.label}>
        How long?
      </Typography>
      <IconButton
        icon="minus"
        size="sm"
        accessibilityLabel="Shorter"
        disabled={hours <= min}
        onPress={() => onChange(Math.max(min, hours - step))}
      />
      <Typography weight="bold" aria-live="polite" style={styles.hours}>
        {pluralize('hour', hours, true)}
      </Typography>
      <IconButton
        icon="plus"
        size="sm"
        accessibilityLabel="Longer"
        disabled={hours >= max}
        onPress={() => onChange(Math.min(max, hours + step))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  label: { flex: 1 },
  hours: { minWidth: 80, textAlign: 'center' },
});
