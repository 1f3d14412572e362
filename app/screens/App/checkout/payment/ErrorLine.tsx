/*
 * Shows an error message beside an icon, fading in when it mounts and out when it unmounts.
 */
import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutDown } from 'react-native-reanimated';
import { LagunexSvg } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';

const MOVE_MS = 200;

/**
 * Mount it only while there is a message. One that changes in place swaps its text without a new
 * fade.
 */
export function ErrorLine({ message }: { message: string }) {
  return (
    <Animated.View
      entering={FadeInUp.duration(MOVE_MS)}
      exiting={FadeOutDown.duration(MOVE_MS)}
      style={styles.line}
    >
      <LagunexSvg icon="ErrorCircled" width={18} height={18} color={colors['red-500']} />
      <FieldError message={message} style={styles.message} />
    </Animated.View>
  );
}

/**
 * The message takes the width that the icon leaves, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  message: { flex: 1 },
});
