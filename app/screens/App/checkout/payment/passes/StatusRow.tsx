import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

export type Status = { type: 'success' | 'warning' | 'error'; row: string };

const ICONS: Record<Status['type'], { icon: IconName; color: string }> = {
  success: { icon: 'CheckThin', color: colors['accent-500'] },
  warning: { icon: 'Error', color: colors['text-secondary'] },
  error: { icon: 'ErrorCircled', color: colors['red-500'] },
};

/** One thing that a pass does or doesn't do for the booking. */
export function StatusRow({ row, type }: Status) {
  return (
    <View style={styles.row}>
      <LagunexSvg {...ICONS[type]} width={12} height={12} style={styles.icon} />
      <Text preset="caption" color="secondary" style={styles.text}>
        {row}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[1] },
  // Level with the first line of a text that wraps.
  icon: { marginTop: 3 },
  text: { flexShrink: 1 },
});
