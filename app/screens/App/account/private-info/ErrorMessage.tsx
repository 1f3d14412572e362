/*
 * Shows an error with an alert icon, or nothing when there is no message, and passes the text on
 * to be announced.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';

export function ErrorMessage({ message, id }: { message?: string; id?: string }) {
  // Stays above the early return: hooks must run in the same order on every render, with or
  // without a message.
  useAnnouncement(message);
  if (!message) return null;

  return (
    <View style={styles.row}>
      <LagunexSvg icon="Alert" color={colors['red-500']} width={18} height={18} />
      <Text id={id} role="alert" preset="caption" color="secondary" style={styles.message}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[1] },
  message: { flex: 1 },
});
